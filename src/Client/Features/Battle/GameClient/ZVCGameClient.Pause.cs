using static Veltrane.Client.ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE;

namespace Veltrane.Client;

// The host pauses the battle; the panel opens when it has.
public sealed partial class ZVCGameClient
{
    ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE m_ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE;

    /// <summary>Otherwise others play too, and the battle runs on under the options.</summary>
    public bool CanPause => ZVCReplayMgr.IsPlayingReplay() || IsLocal || (IsPVE() && !IsGuildDungeon(GameType));

    /// <param name="bPauseEvent">A scripted event asks, and no panel opens.</param>
    public void Send_Packet_GAME_PAUSE_REQ(
        bool bPause,
        bool bPauseEvent = false,
        ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE eZVC_OPEN_POPUP_TYPE_AFTER_PAUSE = NOPTAP_GAME_OPTION_POPUP
    )
    {
        m_ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE = eZVC_OPEN_POPUP_TYPE_AFTER_PAUSE;
        SendToHost(new ZVMPacket_GAME_PAUSE_REQ { isPause = bPause, isPauseEvent = bPauseEvent });
    }

    /// <summary>Called by the pause button and the back key.</summary>
    public void UI_GAME_PAUSE()
    {
        if (ZVCReplayMgr.IsPlayingReplay())
        {
            ToggleReplayPause();
        }
        else if (CanPause)
        {
            AskToTogglePause();
        }
        else
        {
            var menu = IsWatching ? ZVC_GAME_OPTION_MENU_TYPE.OBSERVE : ZVC_GAME_OPTION_MENU_TYPE.NORMAL;
            ZVCUIGameOption.Instance?.Open(menu, Hud.RefreshClassGuide);
        }
    }

    /// <summary>Called when the program goes to the background.</summary>
    public void TrySendGamePauseEnableREQ()
    {
        if (!IsPause() && IsPVE())
        {
            Send_Packet_GAME_PAUSE_REQ(bPause: true);
        }
    }

    public void CancelPause()
    {
        if (ZVCReplayMgr.IsPlayingReplay())
        {
            UI_GAME_PAUSE();
            return;
        }

        Send_Packet_GAME_PAUSE_REQ(bPause: false);
        Hud.RefreshClassGuide();
    }

    public void OnRecv(ZVMPacket_GAME_PAUSE_ACK cPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        if (cPacket.errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            return;
        }

        SetPause(cPacket.isPause, cPacket.isPauseEvent);
        if (cPacket.isPauseEvent)
        {
            return;
        }

        if (cPacket.isPause)
        {
            OpenReservedPopupAfterPause();
        }
        else
        {
            Hud.ClosePause();
        }

        StartMusic();
    }

    public void OpenReservedPopupAfterPause()
    {
        if (m_ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE == NOPTATP_REPEAT_OPERATION_POPUP)
        {
            ZVCPopupRepeatOperation.Instance?.Open(CancelPause);
        }
        else if (GameType != ZVM_GAME_TYPE.NGT_DEV)
        {
            Hud.OpenPause(CancelPause);
        }
    }

    void SetPause(bool isPaused, bool isLesson)
    {
        if (isPaused)
        {
            LetGoOfField();
        }

        Hud.TogglePause(isPaused, isLesson);
        m_ZVMGameRuntimeData.m_bPause = isPaused;
    }

    void ToggleReplayPause()
    {
        // A decided match runs on to its end.
        if (!IsPause() && State is not (ZVM_GAME_STATE.NGS_START or ZVM_GAME_STATE.NGS_PLAY))
        {
            return;
        }

        var wasOpen = Hud.IsOpenPause();
        m_ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE = NOPTAP_GAME_OPTION_POPUP;
        OnRecv(new ZVMPacket_GAME_PAUSE_ACK { isPause = !IsPause() });
        if (wasOpen)
        {
            Hud.RefreshClassGuide();
        }
    }

    void AskToTogglePause()
    {
        // A lesson forbids a pause, but waits for the end of one that it has come upon.
        var isTeaching = ZVCGameEventManager.IsEventPlaying() && !Hud.IsOpenPause();
        if (State is not (ZVM_GAME_STATE.NGS_START or ZVM_GAME_STATE.NGS_PLAY) || isTeaching)
        {
            return;
        }

        if (Hud.IsOpenPause())
        {
            Hud.OnClickContinueOnPause();
            return;
        }

        ZVMPopUpBox.OpenWaitBox();
        Send_Packet_GAME_PAUSE_REQ(!IsPause());
    }
}
