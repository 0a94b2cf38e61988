/*
 * Describes one kind of equipment: its id, names, grade, tier, the unit style that may wear it and
 * its stats. Find looks a kind up in the shared templet container, and the stat groups lead to the
 * ranges from which an owned piece rolls its sub stats. A fixed mapping turns a unit style into
 * its equipment preset.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEquipTemplet : IZVMTemplet
{
    public int m_ItemEquipID;
    public string m_ItemEquipStrID = "";
    public string m_ItemEquipName = "";
    public string m_ItemEquipIconName = "";

    /// <summary>Which units may wear it.</summary>
    public ZVM_UNIT_STYLE_TYPE m_EquipUnitStyleType;
    public ZVM_ITEM_GRADE m_ZVM_ITEM_GRADE;
    public int m_ZVM_ITEM_TIER = 1;
    public ZVM_STAT_TYPE m_StatType = ZVM_STAT_TYPE.NST_END;
    public ItemStatData m_StatData;

    /// <summary>Has sockets for a hidden option.</summary>
    public bool m_bRelic;

    /// <summary>From which the two sub stats roll.</summary>
    public ZVMEquipStatGroupTemplet?[] statGroups = new ZVMEquipStatGroupTemplet?[2];

    public int Key => m_ItemEquipID;

    public static ZVMEquipTemplet? Find(int key) => ZVMTempletContainer<ZVMEquipTemplet>.Find(key);

    /// <summary>
    /// The same array as statGroups under a read-only type, so an entry assigned later shows here
    /// too. An entry is null until a group is assigned.
    /// </summary>
    public IReadOnlyList<ZVMEquipStatGroupTemplet?> StatGroups => statGroups;

    /// <summary>Which equipment preset a unit of that style uses.</summary>
    public static ZVM_EQUIP_PRESET_TYPE UnitStyleToEquipPreset(ZVM_UNIT_STYLE_TYPE unitStyleType) => unitStyleType switch
    {
        ZVM_UNIT_STYLE_TYPE.NUST_COUNTER => ZVM_EQUIP_PRESET_TYPE.NEPT_COUNTER,
        ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER => ZVM_EQUIP_PRESET_TYPE.NEPT_SOLDIER,
        ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC => ZVM_EQUIP_PRESET_TYPE.NEPT_MECHANIC,
        _ => ZVM_EQUIP_PRESET_TYPE.NEPT_INVLID,
    };

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
