namespace Veltrane.Model;

/// <summary>The player's stock of everything but units: item counts, equipment by uid, skins.</summary>
public sealed partial class ZVMInventoryData : ISerializable
{
    /// <summary>The equipment cap.</summary>
    public int m_MaxItemEqipCount = 100;

    public Dictionary<int, ZVMItemMiscData> m_ItemMiscData = [];
    public Dictionary<long, ZVMEquipItemData> m_ItemEquipData = [];
    public HashSet<int> m_ItemSkinData = [];
}
