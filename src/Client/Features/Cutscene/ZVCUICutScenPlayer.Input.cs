using static Veltrane.Client.ZVCUIComVideoPlayer;

namespace Veltrane.Client;

// What leads from one cut to the next: time, clicks, keys and the buttons.
public sealed partial class ZVCUICutScenPlayer : IScroll
{
    bool IsAuto => m_AutoToggle.m_bChecked;

    bool IsHeld => m_logViewer.Object.ActiveSelf || m_CenterTalkBox.IsFadingOut;

    public void SetPause(bool bPause)
    {
        if (bPause)
        {
            m_CenterTalkBox.EndFadeOut();
            m_AutoToggle.Select(false);
        }

        m_ZVCUICutScenBGMgr.SetPause(bPause);
        m_ZVCUICutScenTitleMgr.SetPause(bPause);
        m_ZVCUICutScenUnitMgr.SetPause(bPause);
        m_ZVCUICutScenImgMgr.SetPause(bPause);
        m_ZVCUICutScenTalkBoxMgr.SetPause(bPause);
        SetGameobjectActive(m_SkipBtn, !bPause);
        SetGameobjectActive(m_AutoToggle, !bPause);
        SetGameobjectActive(m_LogBtn, !bPause);
        if (Video?.IsPlaying() == true)
        {
            Video.SetPlaybackSpeed(bPause ? 0 : 1);
        }
    }

    public void OnScroll(PointerEventData eventData)
    {
        if (!ZVCUIManager.IsTopmostUI(this) || !Input.HasWheelBegun)
        {
            return;
        }

        if (eventData.ScrollDelta.Y < 0)
        {
            OnClickedPlayer();
        }
        else if (eventData.ScrollDelta.Y > 0 && m_LogBtn.Object.IsActive)
        {
            OnClickLogBtn();
        }
    }

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        if (hotkey == HotkeyEventType.ShowHotkey)
        {
            ZVCUIComHotkeyDisplay.OpenInstance(m_trHotkeyHelpPosConfirm, HotkeyEventType.Confirm);
            ZVCUIComHotkeyDisplay.OpenInstance(m_trHotkeyHelpPosSkip, HotkeyEventType.Skip);
        }
        else if (hotkey == HotkeyEventType.Confirm)
        {
            OnClickedPlayer();
        }

        return hotkey == HotkeyEventType.Confirm;
    }

    protected override void OnFrame()
    {
        if (!m_bPlaying || IsHeld)
        {
            return;
        }

        if (m_cZVCUICutState.isVideoOver)
        {
            ApplyNextCut();
        }
        else if (IsCutFinished() && !m_PauseToggle.m_bChecked)
        {
            Linger(m_cZVCUICutState);
        }

        if (m_bPlaying && ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.Skip))
        {
            m_cZVCUICutState.m_bWaitClick = true;
            OnClickedPlayer();
        }
    }

    void BindControls()
    {
        ZVCUtil.SetToggleValueChangedDelegate(m_PauseToggle, SetPause);
        ZVCUtil.SetToggleValueChangedDelegate(m_AutoToggle, OnValueChangedAuto);
        ZVCUtil.SetBindFunction(m_LogBtn, OnClickLogBtn);
        ZVCUtil.SetBindFunction(m_SkipBtn, OnClickedSkip);
        ZVCUtil.SetBindFunction(m_ZVM_UI_CUTSCEN_PLAYER, OnClickedPlayer);
        m_LogBtn.SetHotkey(HotkeyEventType.Up);
        foreach (var (index, button) in m_aSelectionButtons.Index())
        {
            ZVCUtil.SetBindFunction(button, () => OnSelectionRoute(index));
        }
    }

    static void OnValueChangedAuto(bool bSet) => StoredSettings.Store.SetInt(ZVM_LOCAL_SAVE_CUTSCEN_AUTO, bSet ? 1 : 0);

    /// <summary>A finished cut stays until the click, or for its time.</summary>
    void Linger(ZVCUICutState state)
    {
        if (state.m_bWaitClick && !IsAuto)
        {
            PlayReservedSoundNMusic();
            m_ZVCUICutScenUnitMgr.StopCrash();
            return;
        }

        state.m_fElapsedTimeWithoutAutoCalc += Time.Delta;
        if (state.m_fElapsedTimeWithoutAutoCalc >= state.m_fWaitTime)
        {
            Advance();
        }
        else if (IsAuto && state.m_fElapsedTimeWithoutAutoCalc >= state.m_fWaitTime - state.m_fAddWaitTimeForAuto)
        {
            m_ZVCUICutScenUnitMgr.StopCrash();
        }
    }

    void OnClickedPlayer()
    {
        var state = m_cZVCUICutState;
        if (!m_bPlaying || IsHeld)
        {
            return;
        }

        if (m_PauseToggle.m_bChecked)
        {
            m_PauseToggle.Select(false);
        }
        else if (!state.m_bWaitSelection && (state.m_bWaitClick || !(state.m_bTitle || state.m_bTalk)))
        {
            var goesOn = !state.m_bWaitClick || IsCutFinished();
            if (!IsCutFinished())
            {
                FinishCut();
            }

            if (goesOn)
            {
                Advance();
            }
        }
    }

    void Advance()
    {
        if (m_CenterTalkBox.WaitForFadOut)
        {
            m_CenterTalkBox.StartFadeOut(ApplyNextCut);
        }
        else
        {
            ApplyNextCut();
        }
    }

    void FinishCut()
    {
        m_ZVCUICutScenTitleMgr.Finish();
        m_ZVCUICutScenTalkBoxMgr.Finish();
        ZVCUIFadeInOut.Finish();
        m_ZVCUICutScenUnitMgr.Finish();
        m_ZVCUICutScenImgMgr.Finish();
        m_ZVCUICutScenBGMgr.Finish();
    }

    void OnClickedSkip()
    {
        if (!m_cZVCUICutState.m_bPlayVideo)
        {
            Skip();
            return;
        }

        Video?.SetPlaybackSpeed(0);
        ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(
            "SI_PF_CUTSCENE_MOVIE_SKIP_TITLE",
            "SI_PF_CUTSCENE_MOVIE_SKIP_DESC",
            Skip,
            static () => Video?.SetPlaybackSpeed(1)
        );
    }

    void OnClickLogBtn()
    {
        m_CenterTalkBox.EndFadeOut();
        if (!m_bPlaying)
        {
            return;
        }

        SceneObject[] words = [m_objTopMenuParent, m_ZVCUICutScenTitleMgr.Object, m_ZVCUICutScenTalkBoxMgr.Object];
        var shown = words.Where(static one => one.ActiveSelf).ToList();
        m_logViewer.OpenUI(m_lstLog, () => shown.ForEach(static one => one.Show()), ZVMStageTemplet.Find(m_stageID));
        m_AutoToggle.Select(false);
        shown.ForEach(static one => one.Hide());
    }

    /// <summary>The next cut follows in the next frame: this may be called while the film's own is still being applied.</summary>
    void VideoPlayMessageCallback(eVideoMessage message)
    {
        m_cZVCUICutState.isVideoOver = message != eVideoMessage.PlayBegin;
        ShowMenu(forFilm: message == eVideoMessage.PlayBegin);
    }

    void ShowMenu(bool forFilm)
    {
        SetGameobjectActive(m_AutoToggle, !forFilm);
        SetGameobjectActive(m_LogBtn, !forFilm);
        SetGameobjectActive(m_PauseToggle, !forFilm);
        m_objTopMenuParent.SetActive(!forFilm || m_cZVCUICutState.m_bMovieSkipEnable);
    }
}
