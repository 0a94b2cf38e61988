namespace Veltrane.Client;

public sealed partial class ZVCUIChangeLobby
{
    public SceneObject m_trBGRoot = null!;
    public ZVCUIComStateButton m_btnBackground = null!;
    public ZVCUIComStateButton m_btnBackClose = null!;
    public ZVCUIComStateButton m_btnJukeBox = null!;
    public Label m_lbMusicTitle = null!;
    public ScrollView m_ScrollRect = null!;
    public Animator m_aniBGList = null!;
    public ZVCUISlot m_pfbBGSlot = null!;

    readonly List<ZVCUISlot> m_listBGSlot = [];
    List<ZVCBackgroundTemplet> m_listBGTemplet = [];
    LobbyScenery scenery = null!;
    bool m_bOpenSelectBackground;

    void InitScenery()
    {
        scenery = new(m_trBGRoot, OnDragUnit);
        ZVCUtil.SetBindFunction(m_btnBackground, OpenSelectBackground);
        ZVCUtil.SetBindFunction(m_btnBackClose, CloseSelectBackground);
        ZVCUtil.SetBindFunction(m_btnJukeBox, OnOpenJukeBox);
        ZVCUtil.SetScrollHotKey(m_ScrollRect);
    }

    void OpenSelectBackground()
    {
        m_LobbyFace.Close();
        m_bOpenSelectBackground = true;
        m_aniBGList.Play("AB_UI_ZVM_UI_USER_INFO_BG_LIST_SCROLL_BASE");
    }

    void CloseSelectBackground()
    {
        m_bOpenSelectBackground = false;
        m_aniBGList.Play("AB_UI_ZVM_UI_USER_INFO_BG_LIST_SCROLL_OUTRO");
    }

    void UpdateBackground(int itemID)
    {
        m_currentBackgroundInfo.backgroundItemId = scenery.Show(itemID)?.m_ItemMiscID ?? 0;
        UpdateBGSlotList();
        UpdateBackgroundMusic();
    }

    void UpdateBGSlotList()
    {
        m_listBGSlot.ShowCopies(m_listBGTemplet.Count, m_pfbBGSlot, m_ScrollRect.Content!, static slot => slot.Init());
        foreach (var (index, slot) in m_listBGSlot.Index())
        {
            if (m_listBGTemplet.ElementAtOrDefault(index) is { m_ItemMiscID: var id })
            {
                slot.Object.Name = $"Place{id}";
                slot.SetMiscItemData(id, 1, false, false, true, (_, _) => UpdateBackground(id));
                slot.SetSelected(id == m_currentBackgroundInfo.backgroundItemId);
            }
        }
    }

    void UpdateBackgroundMusic()
    {
        var track = ZVCBGMInfoTemplet.Find(m_currentBackgroundInfo.backgroundBgmId);
        m_lbMusicTitle.Text = ZVCStringTable.GetString(track?.m_BgmNameStringID ?? "SI_DP_LOBBY_MUSIC_DEFAULT");
        if ((track?.m_BgmAssetID ?? ZVCBackgroundTemplet.Find(m_currentBackgroundInfo.backgroundItemId)?.m_Background_Music) is { } music)
        {
            // The jukebox may have left the same piece playing, but not looped.
            ZVCSoundManager.PlayMusic(
                music,
                bLoop: true,
                track?.BGMVolume ?? 1,
                bForce: ZVCSoundManager.GetAudioSource() is { Loop: false },
                0
            );
        }
    }

    void OnOpenJukeBox()
    {
        if (ZVCContentManager.IsContentsUnlocked(ContentsType.BASE_PERSONNAL))
        {
            ZVCUIJukeBox.Instance?.Open(bLobbyMusicSelectMode: true, m_currentBackgroundInfo.backgroundBgmId, OnConfirmChangeBGMInfo);
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_JUKEBOX_CONTENTS_UNLOCK);
        }
    }

    void OnConfirmChangeBGMInfo(int musicID)
    {
        m_currentBackgroundInfo.backgroundBgmId = musicID;
        UpdateBackgroundMusic();
    }
}
