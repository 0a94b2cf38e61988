namespace Veltrane.Client;

// What the player owns and does not have at hand.
public sealed partial class ZVCPopupEmoticonSetting
{
    List<int> m_lstSDCollectionExceptPreset = [];
    List<int> m_lstCommentCollectionExceptPreset = [];
    int m_RightSideSelectedEmoticonIDSD = -1;
    int m_RightSideSelectedEmoticonIDComment = -1;
    int m_RightSidePreviewEmoticonIDComment = -1;
    CellPool<ZVCPopupEmoticonSlotSD>? m_lstSlotSD;
    CellPool<ZVCPopupEmoticonSlotComment>? m_lstSlotComment;

    public LoopingList m_lvsrSD = null!;
    public LoopingList m_lvsrComment = null!;
    public ZVCPopupEmoticonSlotSD m_pfbSD = null!;
    public ZVCPopupEmoticonSlotComment m_pfbComment = null!;
    public SceneObject m_objCommentPreview = null!;
    public SceneObject m_objCommentPreviewNone = null!;
    public ZVCGameHudEmoticonComment m_ZVCGameHudEmoticonCommentPreview = null!;

    void InitCollections()
    {
        m_lstSlotSD = new(m_lvsrSD, m_pfbSD, ProvideSDSlot);
        m_lstSlotComment = new(m_lvsrComment, m_pfbComment, ProvideCommentSlot);
        ZVCUtil.SetScrollHotKey(m_lvsrSD, this);
        ZVCUtil.SetScrollHotKey(m_lvsrComment, this);
    }

    void UpdateCollections()
    {
        m_lstSDCollectionExceptPreset = Others(ZVM_EMOTICON_TYPE.NET_ANI, ZVCEmoticonManager.m_lstAniPreset);
        m_lstCommentCollectionExceptPreset = Others(ZVM_EMOTICON_TYPE.NET_TEXT, ZVCEmoticonManager.m_lstTextPreset);
    }

    static List<int> Others(ZVM_EMOTICON_TYPE kind, List<int> preset) =>
        [
            .. ZVCEmoticonManager
                .m_hsEmoticonCollection.Where(id => ZVMEmoticonTemplet.Find(id)?.m_EmoticonType == kind && !preset.Contains(id))
                .Order(),
        ];

    void ForgetChoices()
    {
        m_RightSideSelectedEmoticonIDSD = m_RightSideSelectedEmoticonIDComment = m_RightSidePreviewEmoticonIDComment = -1;
        foreach (var slot in m_lstSlotSD?.Shown ?? [])
        {
            slot.StopSDAni();
        }
    }

    void ProvideSDSlot(ZVCPopupEmoticonSlotSD slot, int index)
    {
        slot.StopSDAni();
        slot.SetClickEvent((data, _) => OnClickRightSideSD(data?.ID ?? 0));
        slot.SetClickEventForChange(OnClickRightSideSDForChange);
        slot.SetUI(m_lstSDCollectionExceptPreset[index]);
        slot.SetSelectedWithChangeButton(slot.GetEmoticonID() == m_RightSideSelectedEmoticonIDSD);
    }

    void ProvideCommentSlot(ZVCPopupEmoticonSlotComment slot, int index)
    {
        slot.SetClickEvent(OnClickRightSideComment);
        slot.SetClickEventForChange(OnClickRightSideCommentForChange);
        slot.SetUI(m_lstCommentCollectionExceptPreset[index]);
        slot.SetSelected(slot.GetEmoticonID() == m_RightSideSelectedEmoticonIDComment);
    }

    void OnClickRightSideSD(int emoticonID)
    {
        m_RightSideSelectedEmoticonIDSD = emoticonID;
        foreach (var slot in m_lstSlotSD?.Shown ?? [])
        {
            var isPicked = slot.GetEmoticonID() == emoticonID;
            slot.SetSelectedWithChangeButton(isPicked);
            slot.Play(isPicked);
        }
    }

    void OnClickRightSideSDForChange(int emoticonID)
    {
        var place = m_lstZVCPopupEmoticonSlotSDLeft.FindIndex(static slot => slot.GetSelected());
        if (place >= 0)
        {
            ZVCPacketSender.Send_ZVMPacket_EMOTICON_ANI_CHANGE_REQ(place, emoticonID);
        }
    }

    void OnClickRightSideComment(int emoticonID)
    {
        m_RightSideSelectedEmoticonIDComment = m_RightSidePreviewEmoticonIDComment = emoticonID;
        ShowPhrases(fromFirst: false);
    }

    void OnClickRightSideCommentForChange(int emoticonID)
    {
        var place = m_lstZVCPopupEmoticonSlotCommentLeft.FindIndex(static slot => slot.GetSelected());
        if (place >= 0 && emoticonID == m_RightSideSelectedEmoticonIDComment)
        {
            ZVCPacketSender.Send_ZVMPacket_EMOTICON_TEXT_CHANGE_REQ(place, emoticonID);
        }
    }

    void ShowPhrases(bool fromFirst)
    {
        m_lvsrComment.Show(m_lstCommentCollectionExceptPreset.Count, fromFirst);
        var isPreviewed = m_RightSidePreviewEmoticonIDComment > 0;
        m_objCommentPreview.SetActive(isPreviewed);
        m_objCommentPreviewNone.SetActive(!isPreviewed);
        if (isPreviewed)
        {
            m_ZVCGameHudEmoticonCommentPreview.PlayPreview(m_RightSidePreviewEmoticonIDComment);
        }
    }
}
