namespace Veltrane.LocalServer;

/// <summary>Lets players begin behind the game's opening. A step that has been shown is completed like any mission.</summary>
sealed class Tutorials(GameServer server) : Feature(server)
{
    const int LevelAfterPrologue = 2;

    public override void OnNewPlayer(Player player)
    {
        if (Server.State<OpeningRule>().IsSkipped)
        {
            PassOpening(player);
        }
    }

    public override void OnSample(Player player, SamplePlayer sample) => PassOpening(player);

    /// <summary>Whether accounts that are made from now on begin with the prologue and the tutorials.</summary>
    [Command]
    static void Opening(GameServer server, bool isPlayed) => server.State<OpeningRule>().IsSkipped = !isPlayed;

    /// <summary>Lets the lesson of that number, such as a mode's first visit, be given again.</summary>
    [Command]
    static void Unlearn(Player player, int step) =>
        player.User.m_MissionData.RemoveMission(ZVMMissionManager.GetMissionTemplet(step)!.m_GroupId);

    static void PassOpening(Player player)
    {
        player.User.m_UserLevel = Math.Max(player.User.m_UserLevel, LevelAfterPrologue);
        foreach (var step in ZVMMissionManager.DicMissionId.Values.Where(IsStep))
        {
            player.User.m_MissionData.SetCompleteMissionData(step.m_MissionID);
        }

        static bool IsStep(ZVMMissionTemplet mission) => mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.TUTORIAL;
    }

    sealed class OpeningRule
    {
        public bool IsSkipped { get; set; }
    }
}
