/*
 * Shows rewards as slots in a scrolling grid, revealing them one after another before the page
 * slides out. A derived page sets m_lstRewardSlotData, then runs FillUnseen, Reveal and
 * FinishProcess in that order; Init must have connected the list before. m_iLastIndex ties the
 * steps together: Reveal raises it, and ProvideData reads it whenever the list fills a cell, so
 * that scrolling does not uncover an entry too early. FinishProcess does not end the page at once,
 * but shows everything and leaves Hold, the closing animation and m_bFinished to a routine.
 */
using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A page with a grid of slots that appear one by one.</summary>
public abstract class ResultSlotPage : ZVCUIResultSubUIBase
{
    const string REWARD_SOUND_ASSET_NAME = "FX_UI_ITEM_RESULT_LISTUP";
    const float SLOT_APPEAR_DELAY = 0.1f;
    const float RowScrollTime = 0.4f;

    const int MostTrophies = 6;

    /// <summary>
    /// A slot is either here or in m_lstSlot; GetObject and ReturnObject move it between the two.
    /// </summary>
    readonly Stack<ZVCUIResultRewardSlot> m_stkSlotIdle = new();

    /// <summary>The last entry that has appeared; slots for those after it are transparent.</summary>
    int m_iLastIndex = -1;
    /// <summary>
    /// Set from the first FinishProcess until CleanUpData; calls in between are ignored, or they
    /// would start the wait for closing anew.
    /// </summary>
    bool bWaiting;

    public ZVCUIResultRewardSlot m_pfbSlot = null!;
    public LoopingList m_loopRewardList = null!;
    public SceneObject m_trIdleObjectRoot = null!;
    public OpacityGroup m_canvasGroup = null!;
    public Animator m_animator = null!;

    /// <summary>Plate and heading. A few gifts stand in the light without them.</summary>
    public Image m_imgPlate = null!;
    public List<SceneObject> m_lstFrame = [];
    public SceneObject m_objHalo = null!;

    /// <summary>The page is as high as its rows.</summary>
    public float m_fFrameHeight = 92;

    /// <summary>Nothing else is to be seen: the page stands in the middle.</summary>
    public bool IsAlone { get; set; }

    /// <summary>
    /// With the usual shelf, 30 entries need 5 rows of 7, but the table shows only 4 of 162 each:
    /// 92 + 4 * 162 = 740. The fifth row has to be scrolled to.
    /// </summary>
    public override float FilledHeight => m_fFrameHeight + (Math.Min(RowCount, Shelf.Rows) * Shelf.Cell.Y);

    /// <summary>The height of what lies above this page.</summary>
    protected virtual float Above => 0;

    /// <summary>How so many entries stand.</summary>
    protected virtual ResultShelf Shelf => ResultShelf.For(m_lstRewardSlotData.Count, IsAlone);

    /// <summary>
    /// Rounded up, and at least 1, so that an empty page keeps the height of one row.
    /// </summary>
    int RowCount => Math.Max((m_lstRewardSlotData.Count + Shelf.Columns - 1) / Shelf.Columns, 1);

    protected List<ZVCUISlot.SlotData> m_lstRewardSlotData { get; set; } = [];

    protected List<ZVCUIResultRewardSlot> m_lstSlot { get; } = [];

    public void Init()
    {
        (m_loopRewardList.GetCell, m_loopRewardList.ReturnCell, m_loopRewardList.FillCell) = (GetObject, ReturnObject, ProvideData);
        m_loopRewardList.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_loopRewardList);
    }

    public void SetActiveLoopScrollList(bool bActivate) => m_loopRewardList.Enabled = bActivate;

    public override void FinishProcess()
    {
        if (!Object.IsActive || bWaiting)
        {
            return;
        }

        bWaiting = true;
        // Stops the revealing. This has to come before StartRoutine, or the closing would be
        // stopped as well.
        StopAllRoutines();
        ShowAllSlot();
        m_canvasGroup.CatchesHits = true;
        StartRoutine(WaitForCloseAnimation());
    }

    public override void Close()
    {
        base.Close();
        CleanUpData();
    }

    public virtual void CleanUpData() => (m_lstRewardSlotData, bWaiting) = ([], false);

    /// <summary>
    /// Called each time a cell is filled with an entry. Slots are reused for other entries, so an
    /// override has to clear a mark as well as set it.
    /// </summary>
    protected virtual void Mark(ZVCUIResultRewardSlot slot, int index) { }

    protected abstract IEnumerator Hold();

    /// <summary>Called when the page begins to slide out.</summary>
    protected virtual void Leaving() { }

    protected virtual void ShowAllSlot()
    {
        // Raised before the jump, so that cells filled on the way are already opaque.
        m_iLastIndex = m_lstRewardSlotData.Count - 1;
        foreach (var slot in m_lstSlot)
        {
            slot.Arrival = 1;
            slot.SetEffectEnable(true);
        }

        m_loopRewardList.JumpTo(Math.Max(m_iLastIndex, 0));
    }

    protected void FillUnseen()
    {
        (m_iLastIndex, m_canvasGroup.CatchesHits) = (-1, false);
        var grid = m_loopRewardList.Content!.GetComponent<GridGroup>()!;
        (grid.Columns, grid.CellSize) = (Shelf.Columns, Shelf.Cell);
        Object.SizeDelta = Object.SizeDelta with { Y = FilledHeight };
        // Alone, the page is moved by half the spare height: 500 in a parent of 900 gives -200.
        Object.AnchoredPosition = new(0, IsAlone ? (FilledHeight - Object.Parent!.Size.Y) / 2 : -Above);
        var isTrophy = IsAlone && m_lstRewardSlotData.Count <= MostTrophies;
        m_imgPlate.Enabled = !isTrophy;
        m_lstFrame.ForEach(part => part.SetActive(!isTrophy));
        m_objHalo.SetActive(isTrophy);
        m_loopRewardList.TotalCount = m_lstRewardSlotData.Count;
        m_loopRewardList.JumpTo(0);
        m_loopRewardList.Refresh(force: true);
    }

    protected IEnumerator Reveal()
    {
        yield return Wait.Seconds(0.2f);
        var (columns, rows) = (Shelf.Columns, Shelf.Rows);
        for (var index = 0; index < m_lstRewardSlotData.Count; index++)
        {
            // Scrolls at the first entry of each row below the visible ones: in a table of 7 by 4
            // at index 28, 35 and so on.
            if (index % columns == 0 && index >= columns * rows)
            {
                m_loopRewardList.ScrollTo(index, RowScrollTime, centered: true);
                yield return Wait.Seconds(SLOT_APPEAR_DELAY);
            }

            m_iLastIndex = index;
            var slot = m_loopRewardList.CellAt(index)?.GetComponent<ZVCUIResultRewardSlot>();
            slot?.SetEffectEnable(true);
            PlaySound(REWARD_SOUND_ASSET_NAME);
            for (var elapsed = 0f; elapsed < SLOT_APPEAR_DELAY; elapsed += Time.Delta)
            {
                slot?.Arrival = elapsed / SLOT_APPEAR_DELAY;
                yield return Wait.NextFrame;
            }

            slot?.Arrival = 1;
        }
    }

    IEnumerator WaitForCloseAnimation()
    {
        yield return Hold();
        yield return WaitWhilePaused();
        // The last page of an automatic run stays for the count-down: it counts as finished
        // without sliding out.
        if (!m_bWillPlayCountdown)
        {
            Leaving();
            yield return PlayCloseAnimation(m_animator);
        }

        m_bFinished = true;
    }

    SceneObject GetObject(int index)
    {
        if (!m_stkSlotIdle.TryPop(out var slot))
        {
            slot = m_pfbSlot.Copy(m_trIdleObjectRoot);
            slot.Init();
        }

        slot.Object.Show();
        m_lstSlot.Add(slot);
        return slot.Object;
    }

    void ReturnObject(SceneObject go)
    {
        var slot = go.GetComponent<ZVCUIResultRewardSlot>()!;
        go.Hide();
        go.SetParent(m_trIdleObjectRoot);
        m_lstSlot.Remove(slot);
        m_stkSlotIdle.Push(slot);
    }

    void ProvideData(SceneObject transform, int idx)
    {
        var slot = transform.GetComponent<ZVCUIResultRewardSlot>()!;
        slot.SetEffectEnable(false);
        slot.Arrival = idx <= m_iLastIndex ? 1 : 0;
        if (idx < m_lstRewardSlotData.Count)
        {
            slot.SetData(m_lstRewardSlotData[idx], idx);
            // Applies the arrival set above once more at this shelf's scale, since a reused slot
            // may still have that of another.
            slot.Fit(Shelf);
            Mark(slot, idx);
        }
    }
}
