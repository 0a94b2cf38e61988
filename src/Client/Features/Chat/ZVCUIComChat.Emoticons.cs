using System.Collections;

namespace Veltrane.Client;

// The picker that slides in over the messages.
public sealed partial class ZVCUIComChat
{
    const float SlideTime = 0.4f;

    List<int> m_lstEmoticon = [];
    int m_SelectedEmoticonID;
    bool m_bEmotionInitComplete;
    CellPool<ZVCPopupEmoticonSlotSD>? m_emoticons;

    /// <summary>The picker is sliding in or out.</summary>
    Routine? sliding;

    public ZVCPopupEmoticonSlotSD m_pfbEmoticon = null!;
    public ZVCUIComStateButton? m_btnEmotion;
    public Animator? m_aniBottom;
    public SceneObject m_objEmoticonSet = null!;
    public LoopingList? m_loopEmoticon;

    /// <summary>The picker is laid out anew, since another number of cells fits now.</summary>
    public void OnScreenResolutionChanged() => m_bEmotionInitComplete = false;

    void InitEmoticons()
    {
        ZVCUtil.SetBindFunction(m_btnEmotion, OnClickEmotion);
        if (m_loopEmoticon is not null)
        {
            m_emoticons = new(m_loopEmoticon, m_pfbEmoticon, ProvideDataEmoticon);
        }
    }

    void CloseEmoticonsAtOnce()
    {
        m_SelectedEmoticonID = 0;
        m_aniBottom?.Play("CONSORTIUM_CHAT_Bottom_CLOSE_IDLE");
        m_objEmoticonSet.Hide();
        m_btnEmotion?.UnLock();
    }

    void CloseEmoticons()
    {
        if (m_objEmoticonSet.ActiveSelf)
        {
            OnClickEmotion();
        }
    }

    void OnSelectIF() => CloseEmoticons();

    void OnClickEmotion()
    {
        m_SelectedEmoticonID = 0;
        if (m_btnEmotion is not { m_bLock: true })
        {
            sliding = StartRoutine(ToggleEmoticons());
        }
    }

    protected override void OnDeactivated()
    {
        if (sliding is { IsCompleted: false })
        {
            CloseEmoticonsAtOnce();
        }

        sliding = null;
    }

    IEnumerator ToggleEmoticons()
    {
        m_btnEmotion?.Lock();
        if (m_objEmoticonSet.ActiveSelf)
        {
            m_aniBottom?.Play("CONSORTIUM_CHAT_Bottom_CLOSE");
            yield return Wait.Seconds(SlideTime);
            m_objEmoticonSet.Hide();
        }
        else
        {
            m_objEmoticonSet.Show();
            m_aniBottom?.Play("CONSORTIUM_CHAT_Bottom_OPEN");
            ShowEmoticons();
            yield return Wait.Seconds(SlideTime);
        }

        m_btnEmotion?.UnLock();
    }

    void ShowEmoticons()
    {
        m_lstEmoticon = ZVCChatManager.GetEmoticons();
        m_loopEmoticon?.TotalCount = m_lstEmoticon.Count;
        if (!m_bEmotionInitComplete)
        {
            m_bEmotionInitComplete = true;
            m_loopEmoticon?.PrepareCells();
        }

        m_loopEmoticon?.Refresh();
    }

    void ProvideDataEmoticon(ZVCPopupEmoticonSlotSD slot, int index)
    {
        slot.StopSDAni();
        slot.SetClickEvent(OnClickEmoticonSlot);
        slot.SetClickEventForChange(null);
        slot.SetUI(m_lstEmoticon[index]);
        Mark(slot, isPicked: false);
    }

    void OnClickEmoticonSlot(ZVCUISlot.SlotData? slotData, bool bLocked)
    {
        m_SelectedEmoticonID = slotData?.ID ?? 0;
        foreach (var slot in m_emoticons?.Shown ?? [])
        {
            var isPicked = slot.GetEmoticonID() == m_SelectedEmoticonID;
            Mark(slot, isPicked);
            slot.Play(isPicked);
        }
    }

    static void Mark(ZVCPopupEmoticonSlotSD slot, bool isPicked)
    {
        slot.SetSelected(isPicked);
        slot.Reset_SD_Scale(isPicked ? 1.1f : 1);
    }
}
