/*
 * Loads the weights that a stat has for the unit roles and looks one up by role. LoadFromLUA fills
 * a row from columns named like the fields, and GetWeight picks the field for a role. A new role
 * needs a field, a column read and a switch arm together; without the arm it weighs 0.
 */
namespace Veltrane.Model;

/// <summary>How much a stat is worth to each role when equipment is chosen by itself.</summary>
public sealed class ZVCEquipAutoWeightTemplet : IZVMTemplet
{
    public ZVM_STAT_TYPE m_OptionWeight;
    /// <summary>
    /// GetWeight does not look at this field or at the two preferences after it; a caller that
    /// needs them has to read them itself.
    /// </summary>
    public ZVM_FIND_TARGET_TYPE m_OptionWeight_Exception;
    public float m_Prefer_Atk;
    public float m_Prefer_Def;
    public float NURT_DEFENDER;
    public float NURT_RANGER;
    public float NURT_STRIKER;
    public float NURT_SNIPER;
    public float NURT_SUPPORTER;
    public float NURT_TOWER;
    public float NURT_SIEGE;
    public float NURT_INVALID;

    /// <summary>
    /// Derived from the stat, so a row is found by its stat's number. A row without m_OptionWeight
    /// falls back to NST_HP and gets that key.
    /// </summary>
    public int Key => (int)m_OptionWeight;

    public static ZVCEquipAutoWeightTemplet LoadFromLUA(ZVMLua cZVMLua) =>
        new()
        {
            m_OptionWeight = cZVMLua.GetEnum("m_OptionWeight", ZVM_STAT_TYPE.NST_HP),
            m_OptionWeight_Exception = cZVMLua.GetEnum("m_OptionWeight_Exception", default(ZVM_FIND_TARGET_TYPE)),
            m_Prefer_Atk = cZVMLua.GetFloat("m_Prefer_Atk", 0),
            m_Prefer_Def = cZVMLua.GetFloat("m_Prefer_Def", 0),
            NURT_DEFENDER = cZVMLua.GetFloat("NURT_DEFENDER", 0),
            NURT_RANGER = cZVMLua.GetFloat("NURT_RANGER", 0),
            NURT_STRIKER = cZVMLua.GetFloat("NURT_STRIKER", 0),
            NURT_SNIPER = cZVMLua.GetFloat("NURT_SNIPER", 0),
            NURT_SUPPORTER = cZVMLua.GetFloat("NURT_SUPPORTER", 0),
            NURT_TOWER = cZVMLua.GetFloat("NURT_TOWER", 0),
            NURT_SIEGE = cZVMLua.GetFloat("NURT_SIEGE", 0),
            NURT_INVALID = cZVMLua.GetFloat("NURT_INVALID", 0),
        };

    /// <summary>
    /// NURT_INVALID has a weight of its own from the table, unlike a role missing from the switch,
    /// which gives 0.
    /// </summary>
    public float GetWeight(ZVM_UNIT_ROLE_TYPE unitRole) =>
        unitRole switch
        {
            ZVM_UNIT_ROLE_TYPE.NURT_INVALID => NURT_INVALID,
            ZVM_UNIT_ROLE_TYPE.NURT_STRIKER => NURT_STRIKER,
            ZVM_UNIT_ROLE_TYPE.NURT_RANGER => NURT_RANGER,
            ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER => NURT_DEFENDER,
            ZVM_UNIT_ROLE_TYPE.NURT_SNIPER => NURT_SNIPER,
            ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER => NURT_SUPPORTER,
            ZVM_UNIT_ROLE_TYPE.NURT_SIEGE => NURT_SIEGE,
            ZVM_UNIT_ROLE_TYPE.NURT_TOWER => NURT_TOWER,
            _ => 0,
        };
}
