/*
 * Keeps the options in one static dictionary: Add replaces an entry with the same key, and Find
 * gives null for an unknown one.
 */
namespace Veltrane.Model;

/// <summary>A hidden option that relics may carry.</summary>
public sealed partial class ZVMPotentialOptionTemplet
{
    static readonly Dictionary<int, ZVMPotentialOptionTemplet> options = [];

    public int optionKey;

    /// <summary>
    /// Starts as three empty slots, so readers must allow for null.
    /// </summary>
    public ZVMPotentialSocketTemplet?[] sockets = new ZVMPotentialSocketTemplet?[3];

    public static ZVMPotentialOptionTemplet? Find(int optionKey) => options.GetValueOrDefault(optionKey);

    public static void Add(ZVMPotentialOptionTemplet option) => options[option.optionKey] = option;

    public static void Drop() => options.Clear();
}
