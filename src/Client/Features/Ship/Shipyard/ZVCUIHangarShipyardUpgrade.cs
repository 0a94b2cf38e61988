using static Veltrane.Client.ZVCUIShipInfoRepair;

namespace Veltrane.Client;

/// <summary>A ship's next form: one more star, and a higher level.</summary>
public sealed class ZVCUIHangarShipyardUpgrade : Component
{
    public ShipLimitPanel m_Limit = null!;
    public SceneObject m_objStarEffect = null!;

    public void UpdateShipData(ShipRepairInfo info)
    {
        Object.SetActive(info.eRepairState == RepairState.Upgrade);
        if (Object.ActiveSelf)
        {
            m_Limit.SetData(info);
            m_Limit.m_StarsAfter.Mark(info.iNextStar, m_objStarEffect);
        }
    }
}
