namespace Veltrane.Client;

/// <summary>Asks which grades an automatic selection may take. A part of the picker, which keeps the player's ticks.</summary>
public sealed class ZVCUIUnitSelectListRemovePopup : Component
{
    OnRemoveUnits? dOnRemoveUnits;

    public ZVCUIComToggle m_ctglSSR = null!;
    public ZVCUIComToggle m_ctglSR = null!;
    public ZVCUIComToggle m_ctglR = null!;
    public ZVCUIComToggle m_ctglN = null!;
    public SceneObject m_ENABLE = null!;
    public ZVCUIComToggle m_ctglSmart = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;

    public delegate void OnRemoveUnits(HashSet<ZVM_UNIT_GRADE> setUnitGrade, bool bSmart);

    public bool IsOpen => Object.ActiveSelf;

    /// <param name="bOperator">Also for trophies: neither has limit breaks to keep copies for.</param>
    public void Open(OnRemoveUnits onRemoveUnits, bool bOperator)
    {
        dOnRemoveUnits = onRemoveUnits;
        ZVCUtil.SetBindFunction(m_csbtnOK, OnOK);
        ZVCUtil.SetBindFunction(m_csbtnCancel, Close);
        m_ENABLE.SetActive(!bOperator);
        Object.Show();
    }

    public void Close()
    {
        dOnRemoveUnits = null;
        Object.Hide();
    }

    void OnOK()
    {
        ZVCUIComToggle[] byGrade = [m_ctglN, m_ctglR, m_ctglSR, m_ctglSSR];
        var grades = byGrade.Index().Where(static tick => tick.Item.m_bSelect).Select(static tick => (ZVM_UNIT_GRADE)tick.Index);
        dOnRemoveUnits?.Invoke([.. grades], m_ENABLE.ActiveSelf && m_ctglSmart.m_bSelect);
        Close();
    }
}
