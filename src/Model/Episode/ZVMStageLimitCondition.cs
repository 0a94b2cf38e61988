/*
 * Reads the unit styles, roles, grades and cost bounds of a stage's limit from a Lua table.
 * ZVMStageTemplet opens that table before it calls LoadFromLUA and closes it afterwards.
 */
namespace Veltrane.Model;

/// <summary>Who may not be brought to a stage. Kept with the stage; no rule asks it yet.</summary>
public sealed class ZVMStageLimitCondition
{
    public List<ZVM_UNIT_STYLE_TYPE> m_IgnoreUnitStyleType = [];
    public List<ZVM_UNIT_ROLE_TYPE> m_IgnoreUnitRollType = [];
    public List<ZVM_UNIT_GRADE> m_IgnoreUnitGrade = [];
    public byte m_IgnoreUnitCostOver;
    public byte m_IgnoreUnitCostLess;
    public byte m_IgnoreTeamCostOver;
    public byte m_IgnoreTeamCostLess;

    /// <summary>
    /// The results of the reads are not looked at, so a column that cannot be read is no error, and
    /// the answer is true in every case.
    /// </summary>
    public bool LoadFromLUA(ZVMLua lua)
    {
        lua.GetDataListEnum("m_IgnoreUnitStyleType", m_IgnoreUnitStyleType);
        lua.GetDataListEnum("m_IgnoreUnitRollType", m_IgnoreUnitRollType);
        lua.GetDataListEnum("m_IgnoreUnitGrade", m_IgnoreUnitGrade);
        lua.GetData("m_IgnoreUnitCostOver", ref m_IgnoreUnitCostOver);
        lua.GetData("m_IgnoreUnitCostLess", ref m_IgnoreUnitCostLess);
        lua.GetData("m_IgnoreTeamCostOver", ref m_IgnoreTeamCostOver);
        lua.GetData("m_IgnoreTeamCostLess", ref m_IgnoreTeamCostLess);
        return true;
    }
}
