namespace Veltrane.Client;

/// <summary>The season's bosses. The lobby opens only once the server has told how the player stands.</summary>
public sealed class ZVC_SCEN_FIERCE_BATTLE_SUPPORT() : ScreenScene<ZVCUIFierceBattleSupport>(ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT)
{
    bool isWaiting;

    /// <summary>The boss that the lobby opens on; 0 for the season's first.</summary>
    public int m_iReservationBossGroupID { get; set; }

    static ZVCScenManager? Scenes => ZVCScenManager.GetScenManager();

    /// <summary>The lobby, for messages that concern it: only while this is the current scene.</summary>
    ZVCUIFierceBattleSupport? Lobby => Scenes?.GetNowScenID() == Get_ZVM_SCEN_ID() ? ZVCUIFierceBattleSupport.OpenedInstance : null;

    public static void Leave()
    {
        Scenes?.Get_ZVC_SCEN_FIERCE_BATTLE_SUPPORT()?.m_iReservationBossGroupID = 0;
        ModeDoor.Leave(static () => Scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_WORLDMAP));
    }

    public override void ScenDataReq()
    {
        isWaiting = true;
        ZVCPacketSender.Send_ZVMPacket_FIERCE_DATA_REQ();
        base.ScenDataReq();
    }

    public override void ScenDataReqWaitUpdate()
    {
        if (!isWaiting || Scenes?.GetConnectGame().IsConnected != true)
        {
            base.ScenDataReqWaitUpdate();
        }
    }

    /// <summary>Called for a refusal, too: the lobby then says why it is closed.</summary>
    public void OnDataAnswered() => isWaiting = false;

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIFierceBattleSupport.Instance?.Open(m_iReservationBossGroupID);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.FierceLobby);
    }

    public override void DoAfterLogout() => m_iReservationBossGroupID = 0;

    public void ResetUI(int bossGroupID) => Lobby?.ResetUI(bossGroupID);

    public void RefreshLeaderBoard() => Lobby?.RefreshLeaderBoard();

    public void UpdatePointRewardRedDot() => Lobby?.UpdatePointRewardRedDot();

    public void OnRecv(ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_ACK sPacket)
    {
        if (sPacket.isAll)
        {
            Lobby?.OpenFierceRankingSideUI();
        }
        else
        {
            Lobby?.UpdateUI();
        }
    }
}
