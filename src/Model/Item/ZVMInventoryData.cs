namespace Veltrane.Model;

/// <summary>
/// The player's stock of everything but units: item counts, equipment by uid, skins. Records handed in are kept as they
/// are, not copied.
/// </summary>
public sealed partial class ZVMInventoryData : ISerializable
{
    /// <summary>The equipment cap.</summary>
    public int m_MaxItemEqipCount = 100;

    public Dictionary<int, ZVMItemMiscData> m_ItemMiscData = [];
    public Dictionary<long, ZVMEquipItemData> m_ItemEquipData = [];
    public HashSet<int> m_ItemSkinData = [];

    public delegate void OnMiscInventoryUpdate(ZVMItemMiscData itemData);

    /// <summary>The record is null after a removal.</summary>
    public delegate void OnEquipUpdate(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem);

    public delegate void OnRefreshDailyContents();

    public event OnMiscInventoryUpdate? dOnMiscInventoryUpdate;

    public event OnEquipUpdate? dOnEquipUpdate;

    public event OnRefreshDailyContents? dOnRefreshDailyContents;

    public IReadOnlyDictionary<int, ZVMItemMiscData> MiscItems => m_ItemMiscData;

    public IReadOnlyDictionary<long, ZVMEquipItemData> EquipItems => m_ItemEquipData;

    public IReadOnlyDictionary<long, ZVMEquipItemData> ItemEquipData => m_ItemEquipData;

    public IEnumerable<int> SkinIds => m_ItemSkinData;

    public void RefreshDailyContens() => dOnRefreshDailyContents?.Invoke();

    /// <summary>Skin 0 is the default look, which everybody has.</summary>
    public bool HasItemSkin(int skinID) => skinID == 0 || m_ItemSkinData.Contains(skinID);

    public int GetCountSkinItemTypes() => m_ItemSkinData.Count;

    public void InitItemSkin(int skinID) => m_ItemSkinData.Add(skinID);

    public void AddItemSkin(int skinID) => m_ItemSkinData.Add(skinID);

    public void AddItemSkin(IEnumerable<int> skinIDs) => m_ItemSkinData.UnionWith(skinIDs);
}
