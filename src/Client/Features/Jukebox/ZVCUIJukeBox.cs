/*
 * Runs the jukebox screen from opening to closing, both for listening and for choosing a piece for
 * the player's home. Open resets the player controls, shows the whole list and selects a first
 * piece. OnSelectedMusic makes a piece current, and the favourite, dimming and save handlers then
 * work on that one. In selection mode, Choose closes the screen and passes the chosen ID to the
 * callback given to Open. CloseInternal ends the dimmed mode, restores the scene's music after
 * plain listening and records the pieces the player has as seen.
 */
namespace Veltrane.Client;

/// <summary>Plays the game's music, or lets the player pick a piece for his home.</summary>
[ScreenLayout("ab_ui_bgm", "AB_UI_BGM", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIJukeBox : SingleScreen<ZVCUIJukeBox>
{
    const string CoverBundle = "ab_ui_bgm_albumcover";

    public SceneObject m_objNewRedDot = null!;
    public Image m_imgCover = null!;
    public Label m_lbBGMTitle = null!;
    public ZVCUIComToggle m_ctglFavorite = null!;
    public ZVCUIComStateButton m_csbtnClear = null!;
    public ZVCUIComStateButton m_csbtnSaveMode = null!;
    public ZVCUIComStateButton m_csbtnSaveLobbyMusic = null!;

    OnMusicSelected? dOnMusicSelected;
    bool m_bLobbyMusicSelectMode;
    /// <summary>
    /// Null until OnSelectedMusic finds a row; the favourite and save handlers do nothing while it
    /// is.
    /// </summary>
    ZVCBGMInfoTemplet? m_CurBGMInfoTemplet;

    /// <param name="musicID">0: the background's own music.</param>
    public delegate void OnMusicSelected(int musicID);

    /// <summary>It was closed while it played on with the screen dimmed.</summary>
    [NotInLayout]
    public bool AlreadyJukeBoxMode { get; private set; }

    public override string MenuName => ZVCUtilString.GET_STRING_JUKEBOX_TITLE;

    static ZVCPowerSaveMode PowerSave => ZVCScenManager.GetScenManager()!.GetZVCPowerSaveMode();

    /// <param name="selectedMusicID">0: the first piece that the player has.</param>
    public void Open(bool bLobbyMusicSelectMode, int selectedMusicID = 0, OnMusicSelected? onMusicSelected = null)
    {
        (m_bLobbyMusicSelectMode, dOnMusicSelected, AlreadyJukeBoxMode) = (bLobbyMusicSelectMode, onMusicSelected, false);
        Object.Show();
        ZVCSoundManager.StopAllSound();
        PauseMusic();
        m_ctglPlayOrPause.Select(false, bForce: true);
        m_ctglRandom.Select(false, bForce: true);
        m_ctglTotalList.Select(true, bForce: true);
        SetRepeat(REPEAT_STATUS.NONE);

        // Gathered on opening, before CloseInternal records the pieces as seen, so that the red
        // dot can still tell which ones are new.
        m_lstNewOpendBGMKeys = [.. NewTracks()];
        m_objNewRedDot.SetActive(m_lstNewOpendBGMKeys.Count > 0);
        ShowList(LIST_TYPE.TOTAL);
        // With no piece open, FirstOrDefault gives 0. OnSelectedMusic ignores an ID that has no
        // row in the list.
        OnSelectedMusic(selectedMusicID != 0 ? selectedMusicID : OpenTracks().FirstOrDefault());

        foreach (var control in (Component[])[m_csbtnSaveMode, m_ctglRandom, m_csbtnRepeat])
        {
            control.Object.SetActive(!bLobbyMusicSelectMode);
        }

        m_csbtnClear.Object.SetActive(bLobbyMusicSelectMode);
        m_csbtnSaveLobbyMusic.Object.SetActive(bLobbyMusicSelectMode);
        UIOpened();
    }

    public override void CloseInternal()
    {
        m_curMusicStatus = MUSIC_STATUS.PAUSE;
        // Must be read before the next line switches the mode off, or it would come out false each
        // time.
        AlreadyJukeBoxMode = PowerSave.IsJukeBoxMode();
        PowerSave.SetJukeBoxMode(false);
        ZVCSoundManager.StopAllSound();
        // In selection mode the scene's music is not restarted here; the screen closes without
        // touching it.
        if (!m_bLobbyMusicSelectMode)
        {
            ZVCSoundManager.StopMusic();
            ZVCSoundManager.PlayScenMusic();
        }

        // An empty list is not written, so the stored record then stays as it was.
        if (OpenTracks().ToList() is { Count: > 0 } open)
        {
            Seen.Write(open);
        }

        ZVCUIOffice.OpenedInstance?.UpdateAlarm();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        InitList();
        InitPlayer();
        ZVCUtil.SetBindFunction(m_csbtnClear, OnClickClearLobbyMusic);
        ZVCUtil.SetBindFunction(m_csbtnSaveLobbyMusic, OnClickSaveLobbyMusic);
        ZVCUtil.SetBindFunction(m_csbtnSaveMode, OnClickSaveMode);
        m_ctglFavorite.OnValueChanged.Add(OnClickFavorite);
        if (!Tracks.Any())
        {
            Log.Error("[JukeBox:Init]Error - ZVCBGMInfoTempletis empty");
        }
    }

    void OnSelectedMusic(int musicID)
    {
        // An unknown ID leaves the current piece, its cover and its title untouched.
        if (m_lstBGMData.Find(row => row.Key == musicID) is not { } track)
        {
            return;
        }

        m_CurBGMInfoTemplet = track;
        var cover = ZVMAssetName.ParseBundleName(CoverBundle, track.m_BgmCoverIMGID);
        ZVCUtil.SetImageSprite(m_imgCover, ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(cover));
        m_ctglFavorite.Select(Favourites.Read().Contains(musicID), bForce: true);
        m_lbBGMTitle.Text = ZVCStringTable.GetString(track.m_BgmNameStringID);
        // A piece whose length can't be had keeps the total time of the piece before it.
        m_fCurTotalTime = LengthOf(track) ?? m_fCurTotalTime;
        ShowTime(0);
        // Keeps the title right when the piece changes while the dimmed screen is open;
        // OnClickSaveMode sets the first one.
        ZVCUIPowerSaveMode.OpenedInstance?.SetJukeBoxTitle(m_lbBGMTitle.Text);
        PointOut(track);
    }

    void OnClickFavorite(bool isOn)
    {
        if (m_CurBGMInfoTemplet is not { Key: var id })
        {
            return;
        }

        var marked = Favourites.Read();
        // Taking the ID out first keeps a piece that is marked twice from being listed twice. With
        // 3, 7 and 9 stored, marking 7 again still leaves three entries, and unmarking it leaves 3
        // and 9.
        marked.Remove(id);
        Favourites.Write(isOn ? [.. marked, id] : marked);
        m_LoopScroll.Refresh();
    }

    void OnClickSaveMode()
    {
        // Dimming is refused while the music is paused, with a message in its place.
        if (m_curMusicStatus == MUSIC_STATUS.PAUSE)
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_JUKEBOX_BLOCK_SLEEP_MODE);
            return;
        }

        // The jukebox mode is set before power saving is enabled, so it is already in force when
        // the dimmed screen comes up.
        PowerSave.SetJukeBoxMode(true);
        PowerSave.SetEnable(true);
        ZVCUIPowerSaveMode.Instance?.SetJukeBoxTitle(m_lbBGMTitle.Text);
    }

    void OnClickClearLobbyMusic() => Choose(0);

    void OnClickSaveLobbyMusic()
    {
        // One that was locked when the jukebox opened on it can still be the current one.
        if (m_CurBGMInfoTemplet is { } track && CheckOpenCond(track))
        {
            Choose(track.Key);
        }
    }

    void Choose(int musicID)
    {
        // The screen closes first, so the callback runs after CloseInternal has stopped the
        // sounds. An ID of 0 asks for the background's own music.
        Close();
        dOnMusicSelected?.Invoke(musicID);
    }
}
