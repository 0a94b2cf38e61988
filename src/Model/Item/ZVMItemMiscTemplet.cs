namespace Veltrane.Model;

/// <summary>Whatever is counted instead of owned piece by piece: money, materials, tickets, boxes, decoration.</summary>
public partial class ZVMItemMiscTemplet : IZVMTemplet
{
    public int m_ItemMiscID;
    public string m_ItemMiscStrID = "";
    public string m_ItemMiscName = "";
    public string m_ItemMiscIconName = "";
    public string m_ItemMiscDesc = "";
    public ZVM_ITEM_MISC_TYPE m_ItemMiscType;
    public ZVM_ITEM_MISC_SUBTYPE m_ItemMiscSubType;
    public ZVM_ITEM_GRADE m_ZVM_ITEM_GRADE;

    /// <summary>What opening it grants.</summary>
    public int m_RewardGroupID;

    /// <summary>Where the shop sells it.</summary>
    public string m_ShortCutShopTabID = "TAB_NONE";
    public int m_ShortCutShopIndex;

    public string m_BannerImage = "";
    public bool m_RandomBoxRatioBool;
    public string m_MorlenLogSubType = "";
    public string? m_OpenTag;

    /// <summary>Its meaning depends on the kind: for a contract the contract's id.</summary>
    public int m_typeValue;

    public bool m_ItemDropInfo;

    /// <summary>Products to offer to a player who lacks the item, if any.</summary>
    public List<int>? m_lstRecommandProductItemIfNotEnough;

    readonly List<int> customRewardGroupId = [];
    readonly List<ZVMCustomPackageGroupTemplet> customRewardTemplets = [];
    string? dateStrId;

    public virtual int Key => m_ItemMiscID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public string DebugName => $"[{m_ItemMiscID}]{m_ItemMiscStrID}";

    /// <summary>The groups of a custom package, from each of which the player picks one element.</summary>
    public IReadOnlyList<ZVMCustomPackageGroupTemplet> CustomPackageTemplets => customRewardTemplets;

    public MiscContractTemplet? MiscContractTemplet { get; private set; }

    /// <summary>When it is sold; only a server knows it.</summary>
    public ZVMIntervalTemplet? IntervalTemplet { get; private set; }

    public static IReadOnlyCollection<ZVMItemMiscTemplet> Values => ZVMTempletContainer<ZVMItemMiscTemplet>.Values;

    public static IReadOnlyCollection<ZVMOfficeInteriorTemplet> InteriorValues => ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Values;

    public static ZVMItemMiscTemplet? Find(int key) => ZVMTempletContainer<ZVMItemMiscTemplet>.Find(key);

    public static ZVMItemMiscTemplet? Find(string key) => ZVMTempletContainer<ZVMItemMiscTemplet>.Find(key);

    public static ZVMOfficeInteriorTemplet? FindInterior(int key) => ZVMOfficeInteriorTemplet.Find(key);
}
