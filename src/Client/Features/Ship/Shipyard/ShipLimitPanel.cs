using static Veltrane.Client.ZVCUIShipInfoRepair;

namespace Veltrane.Client;

/// <summary>What an upgrade or a limit break does to a ship's stars and highest level, and the module that the latter brings.</summary>
public sealed class ShipLimitPanel : Component
{
    public ZVCUIComStarRank m_StarsBefore = null!;
    public ZVCUIComStarRank m_StarsAfter = null!;
    public Label m_lbLevelBefore = null!;
    public Label m_lbLevelAfter = null!;
    public Label m_lbModule = null!;

    public void UpdateShipData(ShipRepairInfo info)
    {
        var (before, after) = (info.ShipData, info.Step.Preview());
        Object.SetActive(info.eRepairState != RepairState.LevelUp);
        m_StarsBefore.SetStarRank(before);
        m_StarsAfter.SetStarRank(after);
        m_lbLevelBefore.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", ZVMShipManager.GetShipMaxLevel(before));
        m_lbLevelAfter.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", ZVMShipManager.GetShipMaxLevel(after));
        m_lbModule.Text =
            info.eRepairState == RepairState.LimitBreak
                ? ZVCStringTable.GetString("SI_PF_SHIP_INFO_01_SHIPYARD_MODULE_STEP_INFO", after.m_LimitBreakLevel)
                : "";
    }
}
