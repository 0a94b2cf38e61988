namespace Veltrane.Client;

/// <summary>Picks how many runs of a stage are settled at once. Each takes the stage's entry and an extra item.</summary>
public abstract class OperationCounter(int guidePage) : Component, IScroll
{
    public delegate void OnCountUpdated(int newCount);

    public const int MAX_COUNT_MULTIPLY_AND_SKIP = ZVMStageTemplet.MostSkips;

    (int ID, int Count) extraCost = (0, 1);
    (int ID, int Count) entryCost = (0, 1);
    OnCountUpdated? m_dOnCountUpdated;
    Action? m_dOnClickEventClose;
    int m_currentCount;
    int m_MinCount;
    int m_MaxCount = MAX_COUNT_MULTIPLY_AND_SKIP;

    public SceneObject? m_objUnlock;
    public SceneObject? m_objLock;
    public ZVCUIItemCostSlot? m_ZVCUIItemCostSlot;
    public Label m_lbCount = null!;
    public ZVCUIComStateButton m_csbtnUp = null!;
    public ZVCUIComStateButton m_csbtnDown = null!;
    public ZVCUIComStateButton? m_btnInfo;
    public ZVCUIComStateButton? m_btnClose;

    public int Count => m_currentCount;

    public void Init(OnCountUpdated? onCountUpdated, Action? closeEvent)
    {
        (m_dOnCountUpdated, m_dOnClickEventClose) = (onCountUpdated, closeEvent);
        m_csbtnUp.BindStep(() => Change(m_currentCount + 1));
        m_csbtnUp.SetHotkey(HotkeyEventType.Plus);
        m_csbtnDown.BindStep(() => Change(m_currentCount - 1), OnClickDown);
        m_csbtnDown.SetHotkey(HotkeyEventType.Minus);
        ZVCUtil.SetBindFunction(m_btnInfo, () => ZVCUIPopUpGuide.Instance?.Open("ARTICLE_SYSTEM_SUPPORT_BATTLE", guidePage));
        ZVCUtil.SetBindFunction(m_btnClose, Close);
    }

    /// <summary>Sets the counter up without reporting the count.</summary>
    public void SetData(int costItemID, int costItemCount, int entryItemID, int entryItemCount, int currCount, int minCount, int maxCount)
    {
        (extraCost, entryCost) = ((costItemID, costItemCount), (entryItemID, entryItemCount));
        (m_currentCount, m_MinCount, m_MaxCount) = (currCount, minCount, maxCount);
        OnValueChanged(reports: false);
    }

    public void SetLockUI(bool bSet)
    {
        m_objLock?.SetActive(bSet);
        m_objUnlock?.SetActive(!bSet);
    }

    public int GetMaxCount() =>
        (int)Math.Min(Math.Min(MAX_COUNT_MULTIPLY_AND_SKIP, m_MaxCount), Math.Min(Affordable(entryCost), Affordable(extraCost)));

    public void OnScroll(PointerEventData eventData) => Change(m_currentCount + Input.WheelStep);

    static long Held(int itemID) => Holdings.Count(itemID);

    static long Affordable((int ID, int Count) cost) => cost is { ID: not 0, Count: not 0 } ? Held(cost.ID) / cost.Count : long.MaxValue;

    /// <summary>From the lowest count round to the highest.</summary>
    void OnClickDown() => Change(m_currentCount <= m_MinCount ? m_MaxCount : m_currentCount - 1);

    void Change(int count)
    {
        m_currentCount = count;
        OnValueChanged(reports: true);
    }

    void OnValueChanged(bool reports)
    {
        // Never more than the player can pay, be it fewer than the lowest count. And never none: with that the start would cost nothing
        // and pass every check, to be refused by the server.
        m_currentCount = Math.Max(1, Math.Min(Math.Max(m_currentCount, m_MinCount), GetMaxCount()));
        m_ZVCUIItemCostSlot?.Object.SetActive(extraCost is { ID: not 0, Count: not 0 });
        m_ZVCUIItemCostSlot?.SetData(extraCost.ID, extraCost.Count * m_currentCount, Held(extraCost.ID));
        m_lbCount.Text = $"{m_currentCount}";
        if (reports)
        {
            m_dOnCountUpdated?.Invoke(m_currentCount);
        }
    }

    void Close()
    {
        m_dOnClickEventClose?.Invoke();
        Object.Hide();
    }
}
