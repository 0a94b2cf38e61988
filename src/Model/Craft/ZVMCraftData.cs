namespace Veltrane.Model;

/// <summary>The player's molds and craft slots.</summary>
public sealed partial class ZVMCraftData : ISerializable
{
    /// <summary>Highest valid slot index; the first is 1.</summary>
    public static readonly int MAX_CRAFT_SLOT_DATA = 5;

    public Dictionary<int, ZVMMoldItemData> m_dicMoldItem = [];
    public Dictionary<byte, ZVMCraftSlotData> m_dicSlot = [];
}
