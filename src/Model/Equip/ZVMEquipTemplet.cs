namespace Veltrane.Model;

/// <summary>One kind of equipment.</summary>
public sealed partial class ZVMEquipTemplet : IZVMTemplet
{
    public const int SocketCount = 3;

    public int m_ItemEquipID;
    public string m_ItemEquipStrID = "";
    public string m_ItemEquipName = "";
    public string m_ItemEquipDesc = "";
    public string m_ItemEquipIconName = "";
    public ZVM_ITEM_GRADE m_ZVM_ITEM_GRADE;
    public int m_ZVM_ITEM_TIER = 1;

    /// <summary>An accessory fits both places for one.</summary>
    public ITEM_EQUIP_POSITION m_ItemEquipPosition;

    /// <summary>Which units may wear it.</summary>
    public ZVM_UNIT_STYLE_TYPE m_EquipUnitStyleType;

    public int m_MaxEnchantLevel = 1;
    public List<OnRemoveItemData> m_OnRemoveItemList = [];

    /// <summary>The units that it is reserved to; empty: any of the style.</summary>
    public List<int> m_lstPrivateUnitID = [];

    public ZVM_STAT_TYPE m_StatType = ZVM_STAT_TYPE.NST_END;
    public ItemStatData m_StatData;

    /// <summary>From which the sub stats roll; 0: there is none.</summary>
    public int m_StatGroupID;
    public int m_StatGroupID_2;
    public ZVMEquipStatGroupTemplet?[] statGroups = new ZVMEquipStatGroupTemplet?[2];

    /// <summary>Enchant experience that it gives as material.</summary>
    public int m_FeedEXP;

    /// <summary>Credits, then the number of tuning materials, for one change.</summary>
    public int m_PrecisionReqResource;
    public int m_PrecisionReqItem;
    public int m_RandomStatReqResource;
    public int m_RandomStatReqItem;
    public int m_RandomSetReqResource;
    public int m_RandomSetReqItemID;
    public int m_RandomSetReqItemValue;

    /// <summary>The set options that it may carry, if any.</summary>
    public List<int>? m_lstSetGroup;

    public bool m_bItemFirstLock;

    /// <summary>Has sockets for a hidden option.</summary>
    public bool m_bRelic;
    public int potentialOptionGroupId;

    /// <summary>What each socket costs; null for all but relics.</summary>
    public List<MiscItemUnit>?[] socketReqResource = new List<MiscItemUnit>?[SocketCount];

    public bool m_bShowEffect;

    public int Key => m_ItemEquipID;

    public IReadOnlyList<ZVMEquipStatGroupTemplet?> StatGroups => statGroups;

    public IReadOnlyList<int>? SetGroupList => m_lstSetGroup;

    public IReadOnlyList<int> PrivateUnitList => m_lstPrivateUnitID;

    public ZVM_EQUIP_PRESET_TYPE PresetType { get; private set; }

    public ZVMPotentialOptionGroupTemplet? PotentialOptionGroupTemplet { get; private set; }

    /// <summary>Material for enchanting, in contrast, is worn by nobody.</summary>
    public bool IsEquipEnable => ZVMUnitTempletBase.IsUnitStyleType(m_EquipUnitStyleType);

    /// <summary>Smaller comes first in catalogues: enchant material, then the best.</summary>
    public (bool, int, int, int, int, int) CatalogueOrder =>
        (
            m_EquipUnitStyleType != ZVM_UNIT_STYLE_TYPE.NUST_ENCHANT,
            -m_ZVM_ITEM_TIER,
            -(int)m_ZVM_ITEM_GRADE,
            (int)m_EquipUnitStyleType,
            (int)m_ItemEquipPosition,
            m_ItemEquipID
        );

    public static ZVMEquipTemplet? Find(int key) => ZVMTempletContainer<ZVMEquipTemplet>.Find(key);

    /// <summary>Which equipment preset a unit of that style uses.</summary>
    public static ZVM_EQUIP_PRESET_TYPE UnitStyleToEquipPreset(ZVM_UNIT_STYLE_TYPE unitStyleType) =>
        unitStyleType switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_COUNTER => ZVM_EQUIP_PRESET_TYPE.NEPT_COUNTER,
            ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER => ZVM_EQUIP_PRESET_TYPE.NEPT_SOLDIER,
            ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC => ZVM_EQUIP_PRESET_TYPE.NEPT_MECHANIC,
            _ => ZVM_EQUIP_PRESET_TYPE.NEPT_INVLID,
        };

    public bool IsRelic() => m_bRelic;

    public int GetPotentialOptionGroupID() => potentialOptionGroupId;

    public List<MiscItemUnit>? GetSocketOpenResource(int socketIndex) => socketIndex < SocketCount ? socketReqResource[socketIndex] : [];
}
