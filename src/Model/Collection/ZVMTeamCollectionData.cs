/*
 * Remembers for one team-up whether its reward was taken.
 */
namespace Veltrane.Model;

public sealed partial class ZVMTeamCollectionData : ISerializable
{
    public int m_TeamID;

    /// <summary>The reward of this team was taken.</summary>
    public bool m_bReward;

    public ZVMTeamCollectionData() { }

    public ZVMTeamCollectionData(int teamID, bool reward)
    {
        m_TeamID = teamID;
        m_bReward = reward;
    }

    public int TeamID => m_TeamID;

    public bool Reward => m_bReward;

    /// <summary>
    /// Reads the same flag as Reward.
    /// </summary>
    public bool IsRewardComplete => m_bReward;

    /// <summary>
    /// Only sets the flag and hands nothing out; calling it again changes nothing.
    /// </summary>
    public void GiveReward() => m_bReward = true;
}
