/*
 * One table row that places a unit in a team-up. Its reader returns null for a row outside the
 * current contents version or with a missing column. Rows are not used singly:
 * ZVMCollectionTeamUpGroupTemplet loads them grouped by key and copies their values into one group
 * per team.
 */
namespace Veltrane.Model;

/// <summary>One unit of a team-up. The reward is that of the team's first row.</summary>
public sealed partial class ZVMCollectionTeamUpTemplet : IZVMTemplet
{
    int m_TeamID;
    string m_TeamName = "";
    int m_UnitID;
    string m_UnitStrID = "";
    int m_RewardCriteria;
    ZVM_REWARD_TYPE m_RewardType;
    int m_RewardID;
    int m_RewardValue;

    /// <summary>
    /// Shared by all rows of a team, so it identifies the group and not the row.
    /// </summary>
    public int Key => m_TeamID;

    public int TeamID => m_TeamID;

    public string TeamName => m_TeamName;

    public int UnitID => m_UnitID;

    public string UnitStrID => m_UnitStrID;

    /// <summary>How many units of the team a player must have collected.</summary>
    public int RewardCriteria => m_RewardCriteria;

    public ZVM_REWARD_TYPE RewardType => m_RewardType;

    public int RewardID => m_RewardID;

    public int RewardValue => m_RewardValue;

    public static ZVMCollectionTeamUpTemplet? LoadFromLUA(ZVMLua lua)
    {
        // Checked first, so that a row of another version is skipped before its columns are read.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMCollectionTeamUpTemplet();
        // The single & reads every column even after one has failed; one failure is enough to drop
        // the whole row, and with it that unit's place in the team.
        var complete =
            lua.GetData("m_TeamID", ref templet.m_TeamID)
            & lua.GetData("m_TeamName", ref templet.m_TeamName)
            & lua.GetData("m_UnitID", ref templet.m_UnitID)
            & lua.GetData("m_UnitStrID", ref templet.m_UnitStrID)
            & lua.GetData("m_RewardCriteria", ref templet.m_RewardCriteria)
            & lua.GetData("m_RewardType", out templet.m_RewardType)
            & lua.GetData("m_RewardID", ref templet.m_RewardID)
            & lua.GetData("m_RewardValue", ref templet.m_RewardValue);
        return complete ? templet : null;
    }
}
