/*
 * Open fills the slots from the interval and waits with nothing chosen. A click or NextTab goes
 * through OnClickTrimSlot, which records the slot, fills the info panel and marks the other slots;
 * a second click on the same slot or the back button returns to the entry state. m_selectedIndex
 * counts in both m_trimSlot and m_trimIdList, so the list and the index are reset together.
 */
using static Veltrane.Client.ZVCUITrimSlot;

namespace Veltrane.Client;

/// <summary>The trims of the running period: a choice, and once one is chosen, what awaits the player there.</summary>
[ScreenLayout("ab_ui_trim", "AB_UI_TRIM", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUITrimMain : SingleScreen<ZVCUITrimMain>
{
    const int NoSlot = -1;

    readonly TrimCountdown countdown = new();

    /// <summary>In the order of the slots that show them.</summary>
    readonly List<int> m_trimIdList = [];
    int m_selectedIndex = NoSlot;

    public Animator? m_aniEnter;
    public Animator m_aniInfo = null!;
    public string m_aniInfo_01_to_02 = "";
    public string m_aniInfo_02_to_01 = "";
    public List<ZVCUITrimSlot> m_trimSlot = [];
    public ZVCUITrimMainInfo m_TrimMainInfo = null!;
    public Label m_lbRemainData = null!;
    public string m_bgmName = "";

    public override string MenuName => ZVCStringTable.GetString("SI_TRIM_MENU");

    public override string GuideTempletID => "ARTICLE_TRIM_INFO";

    public void Open(ZVMTrimIntervalTemplet? trimInterval)
    {
        if (trimInterval is null)
        {
            return;
        }

        m_trimIdList.Clear();
        // Empty places are dropped and the rest moves up: ids 5, 0, 7 fill slots 0 and 1, and a
        // third slot is hidden.
        m_trimIdList.AddRange(trimInterval.TrimSlot.Where(static id => id > 0));
        foreach (var (i, slot) in m_trimSlot.Index())
        {
            slot.SetActive(i < m_trimIdList.Count);
            slot.SetSlotState(SlotState.Default);
        }

        m_selectedIndex = NoSlot;
        FillSlots();
        countdown.Write(m_lbRemainData);
        if (m_bgmName.Length > 0)
        {
            ZVCSoundManager.PlayMusic(m_bgmName, bLoop: true, 1, bForce: false, 0);
        }

        UIOpened();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.TrimEntry);
    }

    /// <summary>Called when entries or records have changed.</summary>
    public void RefreshUI()
    {
        // Data may change while the screen is not shown; UnHide makes up for the skipped refresh.
        if (!Object.IsActive)
        {
            return;
        }

        FillSlots();
        if (m_selectedIndex != NoSlot)
        {
            m_TrimMainInfo.SetData(m_trimIdList[m_selectedIndex]);
        }
    }

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        if (hotkey != HotkeyEventType.NextTab)
        {
            return false;
        }

        if (m_trimIdList.Count > 0)
        {
            // NoSlot is -1, so the first press takes slot 0, and the last slot wraps round to 0.
            // With a single trim the next slot is the selected one, and the press drops the choice
            // again.
            var next = (m_selectedIndex + 1) % m_trimIdList.Count;
            OnClickTrimSlot(next, m_trimIdList[next]);
        }

        // The key counts as handled even with no trims to step through.
        return true;
    }

    public override void OnBackButton()
    {
        // With a trim chosen, going back only drops the choice; the screen is left when nothing is
        // chosen.
        if (m_selectedIndex != NoSlot)
        {
            SetToEntryState();
            return;
        }

        base.OnBackButton();
        ZVC_SCEN_TRIM.Leave();
    }

    public override void UnHide()
    {
        base.UnHide();
        RefreshUI();
        countdown.Write(m_lbRemainData);
    }

    public override void CloseInternal()
    {
        ZVCSoundManager.PlayScenMusic();
        m_trimIdList.Clear();
        m_selectedIndex = NoSlot;
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        foreach (var (i, slot) in m_trimSlot.Index())
        {
            slot.Init(i, OnClickTrimSlot);
        }

        m_TrimMainInfo.Init();
        m_aniEnter?.KeepsState = true;
        m_aniInfo.KeepsState = true;
    }

    protected override void OnFrame() => countdown.Update(m_lbRemainData);

    void FillSlots()
    {
        // Zip ends with the shorter list, so slots without a trim are not touched.
        foreach (var (slot, trimId) in m_trimSlot.Zip(m_trimIdList))
        {
            slot.SetData(trimId);
        }
    }

    void OnClickTrimSlot(int slotIndex, int trimId)
    {
        if (slotIndex == m_selectedIndex)
        {
            SetToEntryState();
            return;
        }

        // The transition plays only from the entry state; going from one trim to another just
        // swaps the content of the panel.
        if (m_selectedIndex == NoSlot)
        {
            m_aniInfo.Play(m_aniInfo_01_to_02);
        }

        m_selectedIndex = slotIndex;
        m_TrimMainInfo.SetData(trimId);
        foreach (var (i, slot) in m_trimSlot.Index())
        {
            slot.SetSlotState(i == slotIndex ? SlotState.Selected : SlotState.Disable);
        }
    }

    void SetToEntryState()
    {
        m_selectedIndex = NoSlot;
        m_trimSlot.ForEach(static slot => slot.SetSlotState(SlotState.Default));
        m_aniInfo.Play(m_aniInfo_02_to_01);
    }
}
