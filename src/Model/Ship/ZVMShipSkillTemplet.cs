/*
 * Describes one ship skill, read from one table row. LoadFromLUA reads the shared columns and then
 * branches on the skill type: passive and leader skills get a list of stats, active ones the
 * columns about their use. A row of another type, or one lacking a required column, is logged and
 * gives null.
 */
namespace Veltrane.Model;

public sealed partial class ZVMShipSkillTemplet : IZVMTemplet
{
    const int MaxStatCount = 5;

    public int m_ShipSkillID;
    public string m_ShipSkillStrID = "";
    public string m_ShipSkillIcon = "";
    public string m_SkillName = "";
    public string m_SkillDesc = "";

    /// <summary>Shown where the ship is built.</summary>
    public string m_SkillBuildDesc = "";

    public ZVM_SKILL_TYPE m_ZVM_SKILL_TYPE;
    public ZVM_SHIP_SKILL_USE_TYPE m_ZVM_SHIP_SKILL_USE_TYPE = ZVM_SHIP_SKILL_USE_TYPE.NSSUT_ENEMY;

    /// <summary>The state that the ship takes when it uses the skill.</summary>
    public string m_UnitStateName = "";

    public bool m_bFullMap;
    public float m_fRange;
    public bool m_bEnemy = true;
    public bool m_bAir = true;
    public float m_fCooltimeSecond = 1;

    /// <summary>What a skill that is always on adds.</summary>
    public List<SkillStatData> m_lstSkillStatData = new(MaxStatCount);

    public int Key => m_ShipSkillID;

    public static ZVMShipSkillTemplet? LoadFromLUA(ZVMLua lua)
    {
        // The two descriptions are optional: a missing one becomes empty text and does not reject
        // the row.
        var skill = new ZVMShipSkillTemplet
        {
            m_SkillDesc = lua.GetString("m_SkillDesc", ""),
            m_SkillBuildDesc = lua.GetString("m_SkillBuildDesc", ""),
        };
        // The single & reads every column even after one has failed. With && an early miss would
        // leave the skill type at its default when the switch below relies on it.
        var complete =
            lua.GetData("m_ShipSkillID", ref skill.m_ShipSkillID)
            & lua.GetData("m_ShipSkillStrID", ref skill.m_ShipSkillStrID)
            & lua.GetData("m_ShipSkillIcon", ref skill.m_ShipSkillIcon)
            & lua.GetData("m_SkillName", ref skill.m_SkillName)
            & lua.GetData("m_ZVM_SKILL_TYPE", out skill.m_ZVM_SKILL_TYPE)
            & lua.GetData("m_ZVM_SHIP_SKILL_USE_TYPE", out skill.m_ZVM_SHIP_SKILL_USE_TYPE);
        switch (skill.m_ZVM_SKILL_TYPE)
        {
            case ZVM_SKILL_TYPE.NST_PASSIVE or ZVM_SKILL_TYPE.NST_LEADER:
                // Stats cannot make the row incomplete; a passive without any loads with an empty
                // list.
                skill.LoadStats(lua);
                break;
            case ZVM_SKILL_TYPE.NST_SHIP_ACTIVE:
                // &= keeps a failure from the shared columns, which a plain assignment would
                // overwrite.
                complete &= skill.LoadUse(lua);
                break;
            default:
                Log.Error($"ShipSkill Can't have skilltype {skill.m_ZVM_SKILL_TYPE}");
                return null;
        }

        if (complete)
        {
            return skill;
        }

        Log.Error($"ZVMShipSkillTemplet Load - {skill.m_ShipSkillID}");
        return null;
    }

    void LoadStats(ZVMLua lua)
    {
        // Columns are numbered from 1, and the first missing type ends the list: with types in
        // columns 1 and 3 only, just the first is read. A missing value or rate counts as 0.
        for (var i = 1; i <= MaxStatCount; i++)
        {
            var stat = lua.GetEnum($"m_ZVM_STAT_TYPE{i}", ZVM_STAT_TYPE.NST_END);
            if (stat == ZVM_STAT_TYPE.NST_END)
            {
                break;
            }

            m_lstSkillStatData.Add(new(stat, lua.GetFloat($"m_fStatValue{i}", 0), lua.GetFloat($"m_fStatRate{i}", 0)));
        }
    }

    bool LoadUse(ZVMLua lua) =>
        lua.GetData("m_UnitStateName", ref m_UnitStateName)
        & lua.GetData("m_bFullMap", ref m_bFullMap)
        & lua.GetData("m_fRange", ref m_fRange)
        & lua.GetData("m_bEnemy", ref m_bEnemy)
        & lua.GetData("m_bAir", ref m_bAir)
        & lua.GetData("m_fCooltimeSecond", ref m_fCooltimeSecond);
}
