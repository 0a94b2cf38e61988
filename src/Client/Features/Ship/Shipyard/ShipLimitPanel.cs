/*
 * Sets stars and highest level side by side: the left from the record's copy of the ship, the
 * right from a preview of the step that the record currently describes, so a changed choice needs
 * another SetData.
 */
using static Veltrane.Client.ZVCUIShipInfoRepair;

namespace Veltrane.Client;

/// <summary>What a step does to a ship's stars and highest level.</summary>
public sealed class ShipLimitPanel : Component
{
    public ZVCUIComStarRank m_StarsBefore = null!;
    public ZVCUIComStarRank m_StarsAfter = null!;
    public Label m_lbLevelBefore = null!;
    public Label m_lbLevelAfter = null!;

    public void SetData(ShipRepairInfo info)
    {
        m_StarsBefore.SetStarRank(info.ShipData);
        m_StarsAfter.SetStarRank(info.Step.Preview());
        m_lbLevelBefore.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", info.iCurShipMaxLevel);
        m_lbLevelAfter.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", info.iNextShipMaxLevel);
    }
}
