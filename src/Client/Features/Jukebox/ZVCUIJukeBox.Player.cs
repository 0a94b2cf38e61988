/*
 * Plays the chosen piece and keeps the slider, time labels and buttons in line with it. OnFrame
 * watches the running music and, at its end, repeats it or calls Step, which asks the list for a
 * neighbour and selects it. Dragging the slider pauses the music and letting go takes it up from
 * there. m_curMusicStatus says whether music should be running, while the play toggle holds what
 * the player wants, and the two differ during a drag.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIJukeBox
{
    /// <summary>Seconds before its end at which a piece counts as over.</summary>
    const float m_fTimeOffSet = 0.02f;

    public Label m_lbPlayTime = null!;
    public Label m_lbTotalTime = null!;
    public Slider m_sdProgressBar = null!;
    public PointerTriggers m_sdEvTrigger = null!;
    public ZVCUIComStateButton m_csbtnPrev = null!;
    public ZVCUIComStateButton m_csbtnNext = null!;
    public ZVCUIComToggle m_ctglPlayOrPause = null!;
    public ZVCUIComStateButton m_csbtnRepeat = null!;
    public SceneObject m_objRepeatNormal = null!;
    public SceneObject m_objRepeatTotal = null!;
    public SceneObject m_objRepeatSingle = null!;

    /// <summary>Turns while the music plays.</summary>
    public Animator m_Record = null!;

    REPEAT_STATUS m_curRepeatStatus;
    MUSIC_STATUS m_curMusicStatus;
    float m_fCurTotalTime;
    /// <summary>
    /// No real second is -1, so the first call of ShowTime writes the labels.
    /// </summary>
    int shownSecond = -1;

    public enum REPEAT_STATUS
    {
        NONE,
        TOTAL_REPEAT,
        SINGLE_REPEAT,
    }

    public enum MUSIC_STATUS
    {
        PAUSE,
        PLAY,
    }

    protected override void OnFrame()
    {
        MeasureNext();
        // Set before the early return, or the record would keep turning during a pause.
        m_Record.Speed = m_curMusicStatus == MUSIC_STATUS.PLAY ? 1 : 0;
        // While some other music is sounding, its time must not move this slider or end this
        // piece.
        if (m_curMusicStatus != MUSIC_STATUS.PLAY || !ZVCSoundManager.IsSameMusic(m_CurBGMInfoTemplet?.m_BgmAssetID ?? ""))
        {
            return;
        }

        // A piece of 180 seconds counts as over from 179.98, or as soon as the audio source is no
        // longer playing.
        var elapsed = ZVCSoundManager.GetMusicTime();
        // A frame can be longer than the last moment of a piece.
        if (elapsed < m_fCurTotalTime - m_fTimeOffSet && ZVCSoundManager.GetAudioSource() is { IsPlaying: true })
        {
            ShowTime(elapsed);
        }
        else if (m_curRepeatStatus == REPEAT_STATUS.SINGLE_REPEAT)
        {
            PlayMusic();
        }
        else
        {
            Step(forward: true);
        }
    }

    void InitPlayer()
    {
        ZVCUtil.SetBindFunction(m_csbtnPrev, OnClickPrevMusic);
        ZVCUtil.SetBindFunction(m_csbtnNext, OnClickNextMusic);
        ZVCUtil.SetBindFunction(m_csbtnRepeat, OnClickRepeat);
        ZVCUtil.SetHotkey(m_csbtnPrev, HotkeyEventType.Left);
        ZVCUtil.SetHotkey(m_csbtnNext, HotkeyEventType.Right);
        ZVCUtil.SetHotkey(m_ctglPlayOrPause, HotkeyEventType.Confirm);
        m_ctglPlayOrPause.OnValueChanged.Add(_ => GoOnFromSlider());
        // Pausing makes OnFrame return early, so it does not pull the slider away during the drag.
        // The toggle stays as it was, and GoOnFromSlider reads it on release to decide whether to
        // play on.
        m_sdEvTrigger.Add(PointerEventKind.PointerDown, _ => PauseMusic());
        m_sdEvTrigger.Add(PointerEventKind.Drag, _ => ShowTime(m_sdProgressBar.Value * m_fCurTotalTime));
        m_sdEvTrigger.Add(PointerEventKind.PointerUp, _ => GoOnFromSlider());
    }

    void OnClickPrevMusic() => Step(forward: false);

    void OnClickNextMusic() => Step(forward: true);

    /// <summary>
    /// Goes from NONE to TOTAL_REPEAT to SINGLE_REPEAT and back. It counts up, so the order of the
    /// enum members matters.
    /// </summary>
    void OnClickRepeat() => SetRepeat(m_curRepeatStatus == REPEAT_STATUS.SINGLE_REPEAT ? REPEAT_STATUS.NONE : m_curRepeatStatus + 1);

    void SetRepeat(REPEAT_STATUS status)
    {
        m_curRepeatStatus = status;
        m_objRepeatNormal.SetActive(status == REPEAT_STATUS.NONE);
        m_objRepeatTotal.SetActive(status == REPEAT_STATUS.TOTAL_REPEAT);
        m_objRepeatSingle.SetActive(status == REPEAT_STATUS.SINGLE_REPEAT);
    }

    void PlayMusic()
    {
        if (m_CurBGMInfoTemplet is not { } track)
        {
            return;
        }

        ZVCSoundManager.StopMusic();
        // Not looped, because OnFrame has to notice the end to apply the repeat mode.
        ZVCSoundManager.PlayMusic(track.m_BgmAssetID, bLoop: false, track.BGMVolume, bForce: true, 0);
        m_curMusicStatus = MUSIC_STATUS.PLAY;
        m_ctglPlayOrPause.Select(true, bForce: true);
    }

    void PauseMusic()
    {
        ZVCSoundManager.StopMusic();
        m_curMusicStatus = MUSIC_STATUS.PAUSE;
        ZVCUIPowerSaveMode.OpenedInstance?.SetFinishJukeBox(PowerSave.IsJukeBoxMode());
    }

    void GoOnFromSlider()
    {
        // Read first, since ShowTime writes to the slider.
        var part = m_sdProgressBar.Value;
        ShowTime(part * m_fCurTotalTime);
        if (m_ctglPlayOrPause.m_bChecked)
        {
            PlayMusic();
            // PlayMusic starts the piece afresh, so the position can only be set after it. It is
            // passed as a part of the whole, not in seconds: 0.25 of a 200-second piece shows 50
            // seconds and passes 0.25.
            ZVCSoundManager.SetChangeMusicTime(part);
        }
        else
        {
            PauseMusic();
        }
    }

    void Step(bool forward)
    {
        // With no piece to go to, the toggle is switched off as well, so the button agrees with
        // the silence.
        if (GetPlayMusicID(forward) is not (> 0 and var next))
        {
            m_ctglPlayOrPause.Select(false, bForce: true);
            PauseMusic();
            return;
        }

        OnSelectedMusic(next);
        // During a pause the new piece is only selected, not started.
        if (m_ctglPlayOrPause.m_bChecked)
        {
            PlayMusic();
        }
    }

    void ShowTime(float elapsed)
    {
        // A total of 0 would make this a division by zero, so the slider goes to the start.
        m_sdProgressBar.Value = m_fCurTotalTime > 0 ? elapsed / m_fCurTotalTime : 0;
        // The labels change once a second, not every frame. Zero is let through so that a new
        // piece shows its total even if second 0 was shown last. The rest is counted from whole
        // seconds to keep both labels in step: 50.7 of 200 seconds gives 00:50 and -02:30.
        if ((int)elapsed != shownSecond || elapsed == 0)
        {
            shownSecond = (int)elapsed;
            m_lbPlayTime.Text = Clock(elapsed);
            m_lbTotalTime.Text = "-" + Clock(m_fCurTotalTime - shownSecond);
        }
    }
}
