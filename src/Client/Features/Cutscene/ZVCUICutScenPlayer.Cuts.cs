using static Veltrane.Client.ZVCCutTemplet;

namespace Veltrane.Client;

// How one row of a script comes onto the screen.
public sealed partial class ZVCUICutScenPlayer
{
    ZVCUICutState m_cZVCUICutState = new();
    int m_NextCutIndex;

    void ApplyNextCut()
    {
        PlayReservedSoundNMusic();
        m_ZVCUICutScenUnitMgr.Finish();
        ResetCutState();
        m_ZVCUICutScenTitleMgr.Close();
        if (m_ZVCCutScenTemplet?.m_listCutTemplet.ElementAtOrDefault(m_NextCutIndex) is not { } cut)
        {
            EndOfCutscene();
            return;
        }

        (cut.m_bLooseShake ? (Action)ZVCUIManager.StartLooseShake : ZVCUIManager.StopLooseShake)();
        if (ProcessCutsceneAction(cut))
        {
            return;
        }

        m_NextCutIndex++;
        (m_cZVCUICutState.m_bWaitClick, m_cZVCUICutState.m_fWaitTime) = (cut.m_bWaitClick, Math.Max(cut.m_fWaitTime, 0));
        var character = cut.m_CharStrID.Length > 0 ? ZVCCutScenManager.GetCutScenCharTempletByStrID(cut.m_CharStrID) : null;
        ApplyFilm(cut);
        ApplyTitle(cut);
        ApplyBackground(cut);
        ApplyFade(cut);
        ApplyCharacter(cut, character);
        ApplyTalk(cut, character);
        ApplyInset(cut);
        ApplySounds(cut);
        AddLog(cut, character);
    }

    bool IsCutFinished() =>
        m_cZVCUICutState is { m_bWaitSelection: false } state
        && (!state.m_bTitle || m_ZVCUICutScenTitleMgr.IsFinshed())
        && (!state.m_bFading || ZVCUIFadeInOut.IsFinshed())
        && (!state.m_bTalk || m_ZVCUICutScenTalkBoxMgr.IsFinished)
        && m_ZVCUICutScenUnitMgr.IsFinished()
        && m_ZVCUICutScenImgMgr.IsFinished()
        && m_ZVCUICutScenBGMgr.IsFinished()
        && !(state.m_bPlayVideo && Video?.IsPlayingOrPreparing() == true)
        && !(IsAuto && ZVCSoundManager.IsPlayingVoice(state.m_VoiceUID));

    void ResetCutState()
    {
        ZVCSoundManager.StopSound(m_cZVCUICutState.m_VoiceUID);
        if (m_cZVCUICutState.m_bPlayVideo)
        {
            Video?.InvalidateCallBack();
            Video?.SetPlaybackSpeed(1);
            Video?.Stop();
            ShowMenu(forFilm: false);
        }

        m_cZVCUICutState = new ZVCUICutState();
    }

    /// <returns>Whether the row is done with that, and nothing of it is shown.</returns>
    bool ProcessCutsceneAction(ZVCCutTemplet cut)
    {
        switch (cut.m_Action)
        {
            case eCutsceneAction.JUMP:
                JumpToMark(cut.m_ActionStrKey, otherwise: m_NextCutIndex + 1);
                return true;
            case eCutsceneAction.SELECT:
                return ProcessSelection();
            case eCutsceneAction.PLAY_MUSIC:
                PlayMusicFrom(cut.GetActionTokens());
                return false;
            default:
                return false;
        }
    }

    void JumpToMark(string? mark, int otherwise)
    {
        m_NextCutIndex = m_ZVCCutScenTemplet!.FindMark(mark);
        if (m_NextCutIndex < 0)
        {
            Log.Error($"Mark {mark} not found!!");
            m_NextCutIndex = otherwise;
        }
    }

    bool ProcessSelection()
    {
        if (ZVCCutScenManager.GetSelectionRoutes(m_ZVCCutScenTemplet!.m_CutScenID, m_NextCutIndex) is not { } options)
        {
            return false;
        }

        (m_cZVCUICutState.m_bWaitSelection, m_cZVCUICutState.m_lstSelectionMark) = (true, options);
        foreach (var (index, button) in m_aSelectionButtons.Index())
        {
            button.Object.SetActive(index < options.Count);
            button.SetTitleText(index < options.Count ? options[index].Label : "");
        }

        m_ZVCUICutScenTalkBoxMgr.m_goTalkNext.Hide();
        m_objSelectionRoot.Show();
        return true;
    }

    void OnSelectionRoute(int index)
    {
        if (m_cZVCUICutState is { m_bWaitSelection: true, m_lstSelectionMark: var options })
        {
            m_objSelectionRoot.Hide();
            m_PauseToggle.Select(false);
            m_lstLog.Add(ZVCStringTable.GetString("SI_DP_CUTSCENE_LOG_SELECTION", options[index].Label));
            JumpToMark(options[index].Mark, otherwise: m_NextCutIndex + options.Count);
            ApplyNextCut();
        }
    }

    void ApplyFilm(ZVCCutTemplet cut)
    {
        if (cut.m_MovieName.Length == 0 || Video is not { } video)
        {
            Video?.Stop();
            return;
        }

        (m_cZVCUICutState.m_bPlayVideo, m_cZVCUICutState.m_bMovieSkipEnable) = (true, cut.m_bMovieSkipEnable);
        video.renderMode = VideoRenderMode.CameraFarPlane;
        video.SetPlaybackSpeed(1);
        video.Play(cut.m_MovieName, bLoop: false, bPlaySound: true, VideoPlayMessageCallback, bForcePlay: true);
    }

    void ApplyTitle(ZVCCutTemplet cut)
    {
        m_cZVCUICutState.m_bTitle = cut.m_Title.Length > 0 || cut.m_SubTitle.Length > 0;
        if (m_cZVCUICutState.m_bTitle)
        {
            // Each line takes the pace that is named after the other. Scripts rely on it.
            m_ZVCUICutScenTitleMgr.Open(
                cut.m_bTitleFadeOut,
                cut.m_fTitleFadeOutTime,
                cut.m_SubTitle,
                cut.m_Title,
                fSubTitleTypeCoolTime: cut.m_fTitleTalkTime,
                fTitleTypeCoolTime: cut.m_fSubTitleTalkTime
            );
        }
        else if (cut.m_bTitleClear)
        {
            m_ZVCUICutScenTitleMgr.ForceClear();
        }
    }

    void ApplyBackground(ZVCCutTemplet cut)
    {
        if (cut.m_FilterType != ZVC_CUTSCEN_FILTER_TYPE.NCFT_NONE)
        {
            ZVCCamera.SetEnableSepiaToneSubUILowCam(cut.m_FilterType == ZVC_CUTSCEN_FILTER_TYPE.NCFT_SEPIA);
        }

        if (cut.m_BGFileName == CutPictures.CLOSE_BG_RESERVED)
        {
            m_ZVCUICutScenBGMgr.CloseBG();
        }
        else if (cut.HasBackground || cut is { m_bGameObjectBGType: true, m_GameObjectBGAniName.Length: > 0 })
        {
            m_ZVCUICutScenBGMgr.Open(cut);
        }

        if (cut is { m_BGCrash: > 0, m_fBGCrashTime: > 0 })
        {
            m_ZVCUICutScenBGMgr.SetCrash(cut.m_BGCrash, cut.m_fBGCrashTime);
        }
        else
        {
            m_ZVCUICutScenBGMgr.SetAni(cut);
        }
    }

    void ApplyFade(ZVCCutTemplet cut)
    {
        m_cZVCUICutState.m_bFading = cut.m_fFadeTime > 0;
        if (m_cZVCUICutState.m_bFading && cut.m_bFadeIn)
        {
            ZVCUIFadeInOut.FadeIn(cut.m_fFadeTime, bWhite: cut.m_bFadeWhite);
        }
        else if (m_cZVCUICutState.m_bFading)
        {
            ZVCUIFadeInOut.FadeOut(cut.m_fFadeTime, bWhite: cut.m_bFadeWhite, fTimeOutForFadeOut: -1);
        }
        else if (cut.m_fFlashBangTime > 0)
        {
            ZVCUIFadeInOut.FadeIn(cut.m_fFlashBangTime, bWhite: true);
        }
    }

    void ApplyCharacter(ZVCCutTemplet cut, ZVCCutScenCharTemplet? character)
    {
        if (cut.m_bClear)
        {
            m_ZVCUICutScenUnitMgr.ClearUnit(cut);
        }
        else if (character is { m_PrefabStr.Length: > 0 })
        {
            m_ZVCUICutScenUnitMgr.SetUnit(character, cut);
        }
    }

    void ApplyInset(ZVCCutTemplet cut)
    {
        if (cut.m_ImageName.Length > 0)
        {
            m_ZVCUICutScenImgMgr.Open(cut.m_ImageName, cut.m_ImageOffsetPos, cut.m_fImageScale);
        }
        else
        {
            m_ZVCUICutScenImgMgr.Close();
        }
    }
}
