namespace Veltrane.LocalServer;

/// <summary>Lets players begin behind the game's opening. A step that has been shown is completed like any mission.</summary>
sealed class Tutorials(GameServer server) : Feature(server)
{
    public override void OnSample(Player player, SamplePlayer sample) => PassOpening(player);

    static void PassOpening(Player player)
    {
        player.User.m_UserLevel = Math.Max(player.User.m_UserLevel, 2);
        foreach (var step in ZVMMissionManager.DicMissionId.Values.Where(static row => row.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.TUTORIAL))
        {
            player.User.m_MissionData.SetCompleteMissionData(step.m_MissionID);
        }
    }
}
