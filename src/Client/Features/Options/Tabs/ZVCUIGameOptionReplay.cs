using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>Which match is being replayed, and the way out of it.</summary>
public sealed class ZVCUIGameOptionReplay : ZVCUIGameOptionContentBase
{
    public Label m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_TITLE = null!;
    public Label m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_SUB_TITLE = null!;
    public Label m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_DESC = null!;
    public ZVCUIComStateButton m_csbtnExit = null!;

    public override void Init() => Bind(m_csbtnExit, LeaveReplay);

    public override void SetContent()
    {
        m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_TITLE.Text = Text("SI_DP_GAUNTLET").ToUpperInvariant();
        m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_SUB_TITLE.Text = m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_DESC.Text = "";
        if (BattleStage.Game is { } game && ZVCReplayMgr.GetZVCReplaMgr()?.CurrentReplayData?.gameData is { } match)
        {
            var opponent = ZVCUtilString.GetUserNickname(match.GetEnemyTeamData(game.m_MyTeam)?.m_UserNickname, bOpponent: true);
            m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_SUB_TITLE.Text = KindOf(match.m_ZVM_GAME_TYPE);
            m_ZVM_UI_GAME_OPTION_REPLAY_TEXT_DESC.Text = $"{Text("SI_GAUNTLET_ASYNC_READY_VS")} {opponent}";
        }
    }

    static string KindOf(ZVM_GAME_TYPE type) =>
        type switch
        {
            NGT_PVP_RANK => Text("SI_DP_GAUNTLET_RANK_GAME"),
            NGT_ASYNC_PVP or NGT_PVP_STRATEGY or NGT_PVP_STRATEGY_REVENGE or NGT_PVP_STRATEGY_NPC => Text("SI_DP_GAUNTLET_ASYNC_GAME"),
            NGT_PVP_PRIVATE => Text("SI_DP_FRIEND_PVP"),
            NGT_PVP_LEAGUE => Text("SI_PF_LEAGUEMATCH"),
            _ => "",
        };

    static void LeaveReplay() =>
        ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(
            "SI_PF_OPTION_REPLAY_LEAVE_TITLE",
            "SI_PF_OPTION_REPLAY_LEAVE_DESC",
            OnClickLeaveReplayOkButton
        );

    static void OnClickLeaveReplayOkButton()
    {
        if (ZVCReplayMgr.IsPlayingReplay())
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.LeavePlaying();
        }
    }
}
