using static Veltrane.Client.ZVCPopupEmoticonSetting.ZVC_POPUP_EMOTICON_SETTING_RIGHT_SIDE_PAGE;

namespace Veltrane.Client;

/// <summary>What the player has at hand in a match: four stickers and four phrases on the left, and on the right what could take their place.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EMOTICON", "ZVM_UI_EMOTICON_DECK_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupEmoticonSetting : Popup<ZVCPopupEmoticonSetting>
{
    public PointerTriggers m_etBG = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public List<ZVCPopupEmoticonSlotSD> m_lstZVCPopupEmoticonSlotSDLeft = [];
    public List<ZVCPopupEmoticonSlotComment> m_lstZVCPopupEmoticonSlotCommentLeft = [];
    public SceneObject m_objEmptyNotice = null!;
    public Label m_lbEmptyNotice = null!;
    public SceneObject m_objSDCollection = null!;
    public SceneObject m_objTextCollection = null!;

    public enum ZVC_POPUP_EMOTICON_SETTING_RIGHT_SIDE_PAGE
    {
        NPESRSP_NONE,
        NPESRSP_SD,
        NPESRSP_TEXT,
    }

    public override string MenuName => "PopupEmoticonSetting";

    /// <summary>For the arena's button: the player's emoticons may have to be asked for first.</summary>
    public static void AskAndOpen()
    {
        if (ZVCEmoticonManager.m_bReceivedEmoticonData)
        {
            Instance?.Open();
        }
        else
        {
            Arena?.SetWaitForEmoticon(true);
            ZVCPacketSender.Send_ZVMPacket_EMOTICON_DATA_REQ(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL);
        }
    }

    /// <param name="hasCome">What was asked for is there, and not refused.</param>
    public static void EndWait(bool hasCome)
    {
        if (Arena is { } arena && arena.IsWaitForEmoticon())
        {
            arena.SetWaitForEmoticon(false);
            if (hasCome)
            {
                Instance?.Open();
            }
        }
    }

    public void Open()
    {
        UIOpened();
        ShowPresets();
        UpdateCollections();
        OnClickLeftEmoticon(0);
        SetRightSidePage(NPESRSP_NONE, "SI_DP_EMOTICON_SELECT_SLOT");
        ForgetChoices();
    }

    /// <summary>The emoticon manager has been updated already.</summary>
    public void OnRecv(ZVMPacket_EMOTICON_ANI_CHANGE_ACK sPacket)
    {
        if (!Exists("ANI", sPacket.presetIndex, sPacket.emoticonId, ZVCEmoticonManager.m_lstAniPreset))
        {
            return;
        }

        m_RightSideSelectedEmoticonIDSD = -1;
        var slot = m_lstZVCPopupEmoticonSlotSDLeft[sPacket.presetIndex];
        slot.StopSDAni();
        slot.SetUI(sPacket.emoticonId);
        slot.PlayChangeEffect();
        UpdateCollections();
        slot.SetSelected(false);
        m_lstZVCPopupEmoticonSlotSDLeft[(sPacket.presetIndex + 1) % ZVCEmoticonManager.m_lstAniPreset.Count].SetSelected(true);
        m_lvsrSD.Show(m_lstSDCollectionExceptPreset.Count, fromFirst: true);
    }

    /// <inheritdoc cref="OnRecv(ZVMPacket_EMOTICON_ANI_CHANGE_ACK)"/>
    public void OnRecv(ZVMPacket_EMOTICON_TEXT_CHANGE_ACK sPacket)
    {
        if (!Exists("TEXT", sPacket.presetIndex, sPacket.emoticonId, ZVCEmoticonManager.m_lstTextPreset))
        {
            return;
        }

        m_RightSideSelectedEmoticonIDComment = -1;
        var slot = m_lstZVCPopupEmoticonSlotCommentLeft[sPacket.presetIndex];
        slot.SetUI(sPacket.emoticonId);
        slot.PlayChangeEffect();
        UpdateCollections();
        slot.SetSelected(false);
        var next = m_lstZVCPopupEmoticonSlotCommentLeft[(sPacket.presetIndex + 1) % ZVCEmoticonManager.m_lstTextPreset.Count];
        next.SetSelected(true);
        m_RightSidePreviewEmoticonIDComment = next.GetEmoticonID();
        ShowPhrases(fromFirst: true);
    }

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
        foreach (var slot in m_lstZVCPopupEmoticonSlotSDLeft)
        {
            slot.SetClickEvent((data, _) => OnClickLeftEmoticon(data?.ID ?? 0));
        }

        m_lstZVCPopupEmoticonSlotCommentLeft.ForEach(slot => slot.SetClickEvent(OnClickLeftEmoticon));
        InitCollections();
    }

    static ZVC_SCEN_GAUNTLET_LOBBY? Arena =>
        ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY
            ? scenes.Get_ZVC_SCEN_GAUNTLET_LOBBY()
            : null;

    static bool Exists(string kind, int presetIndex, int emoticonId, List<int> preset)
    {
        if (presetIndex < 0 || presetIndex >= preset.Count)
        {
            Log.Error($"EMOTICON_{kind}_CHANGE_ACK preset index invalid, index : {presetIndex}");
            return false;
        }

        if (ZVMEmoticonTemplet.Find(emoticonId) is null)
        {
            Log.Error($"EMOTICON_{kind}_CHANGE_ACK emoticon ID is invalid, ID : {emoticonId}");
            return false;
        }

        return true;
    }

    void ShowPresets()
    {
        foreach (var (index, slot) in m_lstZVCPopupEmoticonSlotSDLeft.Index())
        {
            slot.Object.SetActive(index < ZVCEmoticonManager.m_lstAniPreset.Count);
            slot.SetUI(ZVCEmoticonManager.m_lstAniPreset.ElementAtOrDefault(index));
        }

        foreach (var (index, slot) in m_lstZVCPopupEmoticonSlotCommentLeft.Index())
        {
            slot.Object.SetActive(index < ZVCEmoticonManager.m_lstTextPreset.Count);
            slot.SetUI(ZVCEmoticonManager.m_lstTextPreset.ElementAtOrDefault(index));
        }
    }

    void OnClickLeftEmoticon(int emoticonID)
    {
        foreach (var slot in m_lstZVCPopupEmoticonSlotSDLeft)
        {
            var isPicked = slot.Object.ActiveSelf && slot.GetEmoticonID() == emoticonID;
            slot.SetSelected(isPicked);
            slot.Play(isPicked);
            if (isPicked)
            {
                var hasOthers = m_lstSDCollectionExceptPreset.Count > 0;
                SetRightSidePage(hasOthers ? NPESRSP_SD : NPESRSP_NONE, hasOthers ? "" : "SI_DP_EMOTICON_HAVE_NO_EMOTICON");
            }
        }

        foreach (var slot in m_lstZVCPopupEmoticonSlotCommentLeft)
        {
            var isPicked = slot.Object.ActiveSelf && slot.GetEmoticonID() == emoticonID;
            slot.SetSelected(isPicked);
            if (isPicked)
            {
                m_RightSidePreviewEmoticonIDComment = emoticonID;
                SetRightSidePage(NPESRSP_TEXT, m_lstCommentCollectionExceptPreset.Count > 0 ? "" : "SI_DP_EMOTICON_HAVE_NO_COMMENT");
            }
        }
    }

    void SetRightSidePage(ZVC_POPUP_EMOTICON_SETTING_RIGHT_SIDE_PAGE page, string noticeKey)
    {
        m_objEmptyNotice.SetActive(page != NPESRSP_SD);
        m_objSDCollection.SetActive(page == NPESRSP_SD);
        m_objTextCollection.SetActive(page == NPESRSP_TEXT);
        m_lbEmptyNotice.Text = noticeKey.Length == 0 ? "" : ZVCStringTable.GetString(noticeKey);
        if (page == NPESRSP_SD)
        {
            m_lvsrSD.Show(m_lstSDCollectionExceptPreset.Count, fromFirst: false);
        }
        else if (page == NPESRSP_TEXT)
        {
            ShowPhrases(fromFirst: false);
        }
    }
}
