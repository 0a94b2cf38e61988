namespace Veltrane.Client;

/// <summary>Who is being worked on, and the button that chooses somebody else. Both are away while nobody is chosen.</summary>
public sealed class ZVCUIUnitInfoSummary : Component
{
    public ZVCUICharInfoSummary m_ZVCUICharInfoSummary = null!;
    public ZVCUIComStateButton m_ZVM_UI_UNIT_CHANGE = null!;

    public void InitUI()
    {
        m_ZVCUICharInfoSummary.Init(bShowLevel: true);
        Object.Hide();
    }

    public void LinkLab(Action onClickChange) => ZVCUtil.SetBindFunction(m_ZVM_UI_UNIT_CHANGE, onClickChange);

    public void SetData(ZVMUnitData? unitData)
    {
        m_ZVCUICharInfoSummary.SetData(unitData);
        Object.SetActive(unitData is not null);
    }
}
