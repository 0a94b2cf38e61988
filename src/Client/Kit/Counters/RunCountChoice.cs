namespace Veltrane.Client;

/// <summary>The switches for multiplying and skipping beside a start button, with their counters. They share one count.</summary>
public sealed class RunCountChoice : Component
{
    /// <summary>What one run takes, and how many there may be.</summary>
    public readonly record struct Terms(int ItemID, int ItemCount, int MostRuns);

    Func<bool, bool> mayChoose = static _ => false;
    Func<Terms> terms = static () => default;
    Action? changed;

    public ZVCUIComToggle m_tglMultiply = null!;
    public ZVCUIOperationMultiply m_ZVCUIOperationMultiply = null!;
    public ZVCUIComToggle m_tglSkip = null!;
    public ZVCUIOperationSkip m_ZVCUIOperationSkip = null!;

    /// <summary>Gives way to an open counter.</summary>
    public SceneObject m_objSummary = null!;

    public int Count { get; private set; } = 1;

    public bool IsSkip { get; private set; }

    /// <param name="mayChoose">Is told whether skipping is meant, and tells the player why not.</param>
    public void Init(Func<bool, bool> mayChoose, Func<Terms> terms, Action changed)
    {
        (this.mayChoose, this.terms, this.changed) = (mayChoose, terms, changed);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglMultiply, OnClickMultiply);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSkip, OnClickSkip);
        m_ZVCUIOperationMultiply.Init(SetCount, SwitchOff);
        m_ZVCUIOperationSkip.Init(SetCount, SwitchOff);
    }

    /// <summary>Goes back to one battle without reporting it.</summary>
    public void Offer(bool multiply, bool skip)
    {
        Reset();
        m_tglMultiply.Object.SetActive(multiply);
        m_tglSkip.Object.SetActive(skip);
    }

    public void SwitchOff()
    {
        Reset();
        changed?.Invoke();
    }

    void Reset()
    {
        (Count, IsSkip) = (1, false);
        m_tglMultiply.Select(false, bForce: true);
        m_tglSkip.Select(false, bForce: true);
        m_ZVCUIOperationMultiply.Object.Hide();
        m_ZVCUIOperationSkip.Object.Hide();
        m_objSummary.Show();
    }

    void OnClickMultiply(bool bSet)
    {
        var cost = ZVMRewardMultiplyTemplet.GetCostItem(ZVMRewardMultiplyTemplet.ScopeType.General);
        Choose(bSet, isSkip: false, m_ZVCUIOperationMultiply, cost?.MiscItemId ?? 0, cost?.MiscItemCount ?? 0);
    }

    void OnClickSkip(bool bSet) =>
        Choose(bSet, isSkip: true, m_ZVCUIOperationSkip, ZVMCommonConst.SkipCostMiscItemId, ZVMCommonConst.SkipCostMiscItemCount);

    void Choose(bool isOn, bool isSkip, OperationCounter counter, int extraID, int extraCount)
    {
        if (!isOn || !mayChoose(isSkip))
        {
            SwitchOff();
            return;
        }

        IsSkip = isSkip;
        var (run, least) = (terms(), isSkip ? 1 : 2);
        counter.Object.Show();
        m_objSummary.Hide();
        counter.SetData(extraID, extraCount, run.ItemID, run.ItemCount, least, least, run.MostRuns);
        // The counter has lowered it if the player cannot pay for that many.
        SetCount(Math.Clamp(counter.GetMaxCount(), 1, least));
    }

    void SetCount(int count)
    {
        Count = count;
        changed?.Invoke();
    }
}
