namespace Veltrane.Client;

/// <summary>The tab that shows which modules a ship has, and leads to where they are set.</summary>
public sealed class ZVCUIShipInfoCommandModule : Component
{
    public ZVCUIComStateButton m_btnSetting = null!;
    public List<ZVCPopupShipCommandModuleSlot> m_lstModule = [];

    public void Init(Action onClickModuleSetting) => ZVCUtil.SetBindFunction(m_btnSetting, onClickModuleSetting);

    public void SetData(ZVMUnitData shipData)
    {
        foreach (var (index, module) in m_lstModule.Index())
        {
            module.SetData(shipData, index, selectedIndex: -1);
        }
    }
}
