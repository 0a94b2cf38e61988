/*
 * Prepares the board and brings it on screen. MakeAhead can build the large parts over several
 * frames; Open resets the columns, reuses what is there and passes through AfterEnterCutscene.
 * With m_bIntro set, that hides the board and runs the film; both ways end in SetUIAfterMovie,
 * which shows the board, places the ship and starts the run again. Cutscenes come in between
 * through Tell, so later steps run as callbacks. The static flags decide which of these parts are
 * shown.
 */
using System.Collections;
using static Veltrane.Client.ZVCUIComVideoPlayer;

namespace Veltrane.Client;

// How the board is found: after a film when the dive begins, or as the player or a battle has left it.
public sealed partial class ZVCDiveGame
{
    const string SeenKey = "DIVE_GAME_INTRO_SKIP";
    const string Film = "Worldmap_Dive_Intro.mp4";

    /// <summary>The backdrop that is loaded. Only one is, since each is as large as the board.</summary>
    string m_BackdropName = "";
    /// <summary>
    /// Set while the film routine runs. IsShowing and Scan both test it, so it has to be null again
    /// before the dive can go on.
    /// </summary>
    Routine? m_coIntro;
    bool m_bWaitingMovie;
    /// <summary>
    /// 0 while there is no sound to stop.
    /// </summary>
    int m_introSoundUID;

    /// <summary>For the loading scene: a column or another large part in each frame, so that none has to make them all.</summary>
    public IEnumerator MakeAhead()
    {
        if (GetDiveTemplet() is not { } stage)
        {
            yield break;
        }

        ShowBackdrop(stage.GetCommonDifficultyData());
        yield return null;
        MakeShip();
        UpdateDiveGameUnitUI(bUsePrevDiedDeck: false);
        yield return null;
        m_ZVCDiveGameHUD.UpdateSquadListUI();
        yield return null;
        // One column a frame until AddColumn returns false. A jump asks for 1, another dive for
        // RandomSetCount + 1.
        while (
            m_ZVCDiveGameSectorSetMgr.AddColumn(ZVCDiveManager.IsDiveJump() ? 1 : stage.RandomSetCount + 1, sector => OnClickSector(sector))
        )
        {
            yield return null;
        }
    }

    public void Open()
    {
        // Without a running dive there is nothing to show, so it goes to the home scene instead.
        if (GetDiveGameData() is not { } dive || GetDiveTemplet() is not { } stage)
        {
            ZVCScenManager.GetScenManager()!.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
            return;
        }

        // A choice left from an earlier visit would make the next artifact answer play the
        // animation for that slot.
        m_LastSelectedArtifactSlotIndex = -1;
        UIOpened();
        CloseAllSectorLines();
        ShowBackdrop(stage.GetCommonDifficultyData());
        var depth = ZVCDiveManager.IsDiveJump() ? 1 : stage.RandomSetCount;
        m_ZVCDiveGameSectorSetMgr.Reset(depth, stage.SlotCount, sector => OnClickSector(sector));
        // Columns that a scan has yet to find must not appear now. The two flags choose a state
        // from before the scan, and without them the whole board is shown at once.
        if (m_bSectorAddEvent)
        {
            m_ZVCDiveGameSectorSetMgr.SetUIWhenAddSectorBeforeScan(dive);
        }
        else if (m_bSectorAddEventWhenStart)
        {
            m_ZVCDiveGameSectorSetMgr.SetUIWhenStartBeforeScan(dive);
        }
        else
        {
            m_ZVCDiveGameSectorSetMgr.SetUI(dive, bShowOpenAni: false);
        }

        m_Beast.LocalPosition = GetBossPos();
        MakeShip();
        (m_fElapsedTimeForSectorAddEvent, m_bRealSetSectorSets) = (0, false);
        // The entering cutscene belongs to a dive that has just begun. Coming back from a battle
        // skips it.
        if (m_bIntro && m_bSectorAddEventWhenStart)
        {
            Tell(stage.CutsceneDiveEnter, AfterEnterCutscene);
        }
        else
        {
            AfterEnterCutscene();
        }
    }

    /// <summary>A part of the story, for whoever has never cleared this depth; then, or else at once, what follows.</summary>
    static void Tell(string cutscene, Action then)
    {
        if (IsUntold(cutscene) && ZVCUICutScenPlayer.Instance is { } player)
        {
            player.LoadAndPlay(cutscene, 0, () => then());
        }
        else
        {
            then();
        }
    }

    /// <summary>
    /// An empty name, no current stage or no user data all count as told, since a null answer is
    /// not equal to false. The caller then goes straight on.
    /// </summary>
    static bool IsUntold(string cutscene) =>
        cutscene.Length > 0
        && GetDiveTemplet() is { StageID: var stage }
        && ZVCScenManager.CurrentUserData()?.CheckDiveHistory(stage) == false;

    void ShowBackdrop(bool isHard)
    {
        var name = isHard ? "ZVM_UI_DIVE_PROCESS_3D_BG_HURDLE" : "ZVM_UI_DIVE_PROCESS_3D_BG";
        // The same name keeps the loaded backdrop, so Open costs no second load after MakeAhead.
        if (m_BackdropName == name)
        {
            return;
        }

        m_Backdrop?.Object.Destroy();
        m_BackdropName = name;
        m_Backdrop = ZVCResourceUtility
            .GetOrLoadAssetResource<Layout>(Bundle, name)
            ?.Create(m_ZVM_UI_DIVE_PROCESS_3D_CONTENT)
            .GetComponent<DiveBackdrop>();
        m_Backdrop?.Object.MakeFirst();
    }

    void MakeShip()
    {
        // Made once and kept; later calls just show it again.
        m_ZVCDiveGameUnit ??= ZVCDiveGameUnit.GetNewInstance(m_ZVM_UI_DIVE_PROCESS_UNIT_LAYER);
        m_ZVCDiveGameUnit?.Object.Show();
    }

    void AfterEnterCutscene()
    {
        if (!m_bIntro)
        {
            SetUIAfterMovie();
            return;
        }

        Say(NPC_ACTION_TYPE.DIVE_START);
        // The flag is static and outlives the board, so it is dropped before the film starts.
        // Otherwise the next opening would play the film again.
        m_bIntro = false;
        m_ZVM_UI_DIVE_PROCESS_3D_CONTENT.Hide();
        m_ZVCDiveGameHUD.Close();
        // A film routine from an earlier opening must not run on beside the new one.
        m_coIntro?.Stop();
        m_coIntro = StartRoutine(DiveGameUIOpenProcess());
    }

    /// <summary>The first time the film ends by itself or by the back button, later by any press.</summary>
    IEnumerator DiveGameUIOpenProcess()
    {
        if (ZVCCamera.GetSubUICameraVideoPlayer() is { } video)
        {
            // Raised before Play, so that a message which arrives during that call is not
            // overwritten.
            m_bWaitingMovie = true;
            video.renderMode = VideoRenderMode.CameraNearPlane;
            video.SetPlaybackSpeed(MoviePlaySpeed);
            // Any message but PlayBegin ends the wait. Because of the &=, a later PlayBegin cannot
            // raise the flag again.
            video.Play(Film, bLoop: false, bPlaySound: false, message => m_bWaitingMovie &= message == eVideoMessage.PlayBegin);
            m_introSoundUID = ZVCSoundManager.PlaySound("FX_UI_DIVE_START_MOVIE_FRONT", 1, 0, 0);
            yield return Wait.NextFrame;
            // Read before the key is stored below, so the first showing cannot be skipped by a
            // press.
            var canSkip = StoredSettings.Store.GetInt(SeenKey, 0) == 1;
            yield return Wait.Until(() => !m_bWaitingMovie || (canSkip && Input.IsAnyPressed));
            StopFilm();
            ZVCSoundManager.PlaySound("FX_UI_DIVE_START_MOVIE_BACK", 1, 0, 0);
            // Stored after the wait, so a film whose routine was stopped halfway does not count as
            // seen.
            StoredSettings.Store.SetInt(SeenKey, 1);
        }

        (m_bWaitingMovie, m_coIntro) = (false, null);
        // Scan has held back while m_coIntro was set, so a new dive still has its flag here and
        // gets its starting cutscene.
        if (m_bSectorAddEventWhenStart)
        {
            Tell(GetDiveTemplet()?.CutsceneDiveStart ?? "", SetUIAfterMovie);
        }
        else
        {
            SetUIAfterMovie();
        }
    }

    void StopFilm()
    {
        ZVCCamera.GetSubUICameraVideoPlayer()?.Stop();
        // Clearing the id makes a second call harmless to whatever sound plays next.
        if (m_introSoundUID != 0)
        {
            ZVCSoundManager.StopSound(m_introSoundUID);
            m_introSoundUID = 0;
        }
    }

    void SetUIAfterMovie()
    {
        // This also runs as a callback of cutscenes, and the board may have been closed or the
        // dive ended meanwhile.
        if (GetDiveTemplet() is not { } stage || !IsOpen)
        {
            return;
        }

        // Both names must be filled, though the call takes just the file name. Otherwise the music
        // is left as it is.
        if (!string.IsNullOrWhiteSpace(stage.MusicBundleName) && !string.IsNullOrWhiteSpace(stage.MusicFileName))
        {
            ZVCSoundManager.PlayMusic(stage.MusicFileName, bLoop: true, 1, bForce: false, 0);
        }

        Object.Show();
        // Takes back what AfterEnterCutscene hid for the film. Scan does nothing until the HUD is
        // active.
        m_ZVM_UI_DIVE_PROCESS_3D_CONTENT.Show();
        m_ZVCDiveGameHUD.Open();
        m_ZVCDiveGameHUD.PlayIntro();
        m_ZVCDiveGameHUD.SetSelectedSquadSlot(NoDeck);
        InvalidSelectedSector();
        var hasLost = m_bReservedUnitDieShow;
        UpdateDiveGameUnitUI(bUsePrevDiedDeck: hasLost);
        // After a loss the ship appears where it was last seen, so that its end is shown there and
        // not at the position in the current data.
        m_ZVCDiveGameUnit?.Object.LocalPosition = hasLost ? m_lastGameUnitPos : GetPlayerPosByData();
        if (hasLost)
        {
            PlayPrevLeaderUnitDieAni();
        }
        else
        {
            OpenSectorLinesFromMyPos();
        }

        FlyIn();
        // What a scan or a loss still has to show goes on by itself.
        if (!hasLost && !m_bSectorAddEvent && !m_bSectorAddEventWhenStart)
        {
            Resume();
        }

        // Used up now, so the next opening does not show the same loss again. The deck index and
        // the kind of loss keep their values.
        m_bReservedUnitDieShow = false;
        ZVCTutorialManager.TutorialRequired(TutorialPoint.DiveStart);
    }
}
