using static Veltrane.Client.ZVCUIShipInfoRepair;

namespace Veltrane.Client;

/// <summary>A step beyond a ship's last form: a higher level, and a command module.</summary>
public sealed class ZVCUIHangarShipyardLimitBreak : Component
{
    public ShipLimitPanel m_Limit = null!;
    public Label m_lbModule = null!;

    public void UpdateShipData(ShipRepairInfo info)
    {
        Object.SetActive(info.eRepairState == RepairState.LimitBreak);
        if (Object.ActiveSelf)
        {
            m_Limit.SetData(info);
            m_lbModule.Text = ZVCStringTable.GetString("SI_PF_SHIP_INFO_01_SHIPYARD_MODULE_STEP_INFO", info.ShipData.m_LimitBreakLevel + 1);
        }
    }
}
