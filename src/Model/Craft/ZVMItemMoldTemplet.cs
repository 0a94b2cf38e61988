namespace Veltrane.Model;

/// <summary>What a crafting slot can make: materials and time for one draw from a reward group.</summary>
public sealed partial class ZVMItemMoldTemplet : IZVMTempletEx
{
    public const int MAX_MATERIAL_COUNT = 3;

    public int m_MoldID;
    public string m_MoldStrID = "";
    public int m_RewardGroupID;
    public ZVM_CRAFT_TAB_TYPE m_TabType;
    public ZVM_ITEM_DROP_POSITION m_ContentType;

    // The tier, grade, style and position that the lists show for the result.
    public int m_Tier;
    public ZVM_ITEM_GRADE m_Grade;
    public ZVM_UNIT_STYLE_TYPE m_RewardEquipUnitType = ZVM_UNIT_STYLE_TYPE.NUST_ETC;
    public ITEM_EQUIP_POSITION m_RewardEquipPosition = ITEM_EQUIP_POSITION.IEP_NONE;

    /// <summary>Everybody can craft from it; others need the mold itself.</summary>
    public bool m_bPermanent;

    public string m_MoldName = "";
    public string m_MoldDesc = "";

    /// <summary>Minutes for one.</summary>
    public int m_Time;

    public string? m_OpenTag;
    public List<ZVMItemMoldMaterialData> m_MaterialList = [];
    public string m_MoldIconName = "";

    string? intervalId;

    public int Key => m_MoldID;

    public ZVMIntervalTemplet IntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    public bool HasDateLimit => IntervalTemplet.IsValid;

    public bool IsEquipMold =>
        m_TabType
            is ZVM_CRAFT_TAB_TYPE.MT_EQUIP
                or ZVM_CRAFT_TAB_TYPE.MT_EQUIP_PRIVATE
                or ZVM_CRAFT_TAB_TYPE.MT_EQUIP_RELIC
                or ZVM_CRAFT_TAB_TYPE.MT_EQUIP_RAID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static IReadOnlyCollection<ZVMItemMoldTemplet> Values => ZVMTempletContainer<ZVMItemMoldTemplet>.Values;

    public static ZVMItemMoldTemplet? Find(int key) => ZVMTempletContainer<ZVMItemMoldTemplet>.Find(key);
}
