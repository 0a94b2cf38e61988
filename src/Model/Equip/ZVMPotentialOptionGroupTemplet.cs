/*
 * Collects the hidden options that share a group id and registers the groups in the templet
 * container. LoadFromLua drops the old tables, reads the option rows and builds a group from each
 * distinct id. Validate then passes the check on to each option.
 */
namespace Veltrane.Model;

/// <summary>The hidden options that one kind of relic may get.</summary>
public sealed class ZVMPotentialOptionGroupTemplet(int groupId, IEnumerable<ZVMPotentialOptionTemplet> options) : IZVMTemplet
{
    public const string OpenTag = "EQUIP_POTENTIAL";

    readonly List<ZVMPotentialOptionTemplet> optionList = [.. options];

    public static bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    public static IReadOnlyCollection<ZVMPotentialOptionGroupTemplet> Values => ZVMTempletContainer<ZVMPotentialOptionGroupTemplet>.Values;

    public int Key => groupId;

    public IReadOnlyList<ZVMPotentialOptionTemplet> OptionList => optionList;

    public static ZVMPotentialOptionGroupTemplet? Find(int key) => ZVMTempletContainer<ZVMPotentialOptionGroupTemplet>.Find(key);

    /// <summary>
    /// Both tables are emptied before reading. Options register themselves by key while they load,
    /// so leftovers from an earlier load would make the same rows count as duplicates and be
    /// rejected.
    /// </summary>
    public static void LoadFromLua()
    {
        // The start may load the tables again.
        ZVMPotentialOptionTemplet.Drop();
        ZVMTempletContainer<ZVMPotentialOptionGroupTemplet>.Drop();
        ZVMTempletLoader
            .LoadCommonPath(
                "AB_SCRIPT",
                "LUA_ITEM_EQUIP_POTENTIAL_OPTION",
                "ITEM_EQUIP_POTENTIAL_OPTION",
                ZVMPotentialOptionTemplet.LoadFromLUA
            )
            .GroupBy(static option => option.groupId)
            .Select(static group => new ZVMPotentialOptionGroupTemplet(group.Key, group))
            .AddToContainer();
    }

    public void Validate()
    {
        // While the tag is closed the options are not visited, so their sockets do not get their
        // ApplyType from here either.
        if (!EnableByTag)
        {
            return;
        }

        if (optionList.Count == 0)
        {
            ZVMTempletError.Add("[ZVMPotentialOptionGroup] OptionList is Empty");
        }

        foreach (var option in optionList)
        {
            option.Validate();
        }
    }
}
