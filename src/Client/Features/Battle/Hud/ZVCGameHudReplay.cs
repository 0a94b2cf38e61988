namespace Veltrane.Client;

/// <summary>For a recorded match: the viewer sets its pace, and may hide who played it.</summary>
public sealed class ZVCGameHudReplay : ZVCGameHud
{
    ZVM_TEAM_TYPE m_currentViewTeamType = ZVM_TEAM_TYPE.NTT_INVALID;
    bool m_bShowUserNickName = true;

    public override bool IsChangeGameSpeedVisible() => ZVCContentManager.IsContentsUnlocked(ContentsType.BATTLE_2X);

    public override bool IsAutoSkillVisible() => false;

    public override bool IsAutoRespawnVisible() => false;

    public override void SendGameSpeed2X()
    {
        var speed = NextSpeed;
        ZVCReplayMgr.GetZVCReplaMgr()?.SetPlayingGameSpeedType(speed);
        ChangeGameSpeedTypeUI(speed);
    }

    public void ChangeTeamDeck()
    {
        m_currentViewTeamType = m_currentViewTeamType == ZVM_TEAM_TYPE.NTT_INVALID ? MyTeam : OtherSide(m_currentViewTeamType);
        if (GameData?.GetTeamData(m_currentViewTeamType) is { } team)
        {
            ShowCardsOf(team);
        }
    }

    public void HideUserNickNames()
    {
        m_bShowUserNickName = !m_bShowUserNickName;
        ShowNames(m_bShowUserNickName);
        ShowNameSwitch();
    }

    protected override bool CheckLoadPause(ZVMGameData cZVMGameData) => true;

    protected override void InitUI_Replay()
    {
        Find("UI_HUD_REPLAY")?.Show();
        BindClick("NUF_GAME_HUD_REPLAY_CHANGE_TEAM", ChangeTeamDeck)?.Object.Hide();
        BindClick("NUF_GAME_HUD_UI_HIDE_USERNICKNAME", HideUserNickNames)
            ?.Object.SetActive(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.REPLAY_HIDE_NICKCNAME));
        ShowNameSwitch();
    }

    protected override void InitUI_NetworkStrength()
    {
        base.InitUI_NetworkStrength();
        Find("FX_UI_HUD_NETWORK_LEVEL")?.Hide();
    }

    void ShowNameSwitch()
    {
        Find("HIDE_USERNICKNAME_OFF")?.SetActive(m_bShowUserNickName);
        Find("HIDE_USERNICKNAME_ON")?.SetActive(!m_bShowUserNickName);
    }
}
