/*
 * Fills a fixed row of icons with a unit's buffs in the order of its buff dictionary, and hides
 * the icons left over; a null unit hides them all.
 */
namespace Veltrane.Client;

/// <summary>The first buffs of a ship or a boss, with the icons that units have above them.</summary>
public sealed class ZVCUIMainGageBuff : Component
{
    public List<ZVCUnitBuffIcon> m_liseCell = [];

    public void SetUnit(ZVMUnit? cUnit)
    {
        var slot = 0;
        if (cUnit is not null)
        {
            foreach (var buff in cUnit.GetUnitFrameData().m_dicBuffData.Values)
            {
                // A buff that the unit cast itself shows only if its templet affects the caster.
                // Skipped buffs use up no icon.
                if (slot < m_liseCell.Count && buff.m_ZVMBuffTemplet is { } templet && (templet.m_AffectMe || !IsCastBy(cUnit, buff)))
                {
                    // Buffs without a running clock show a full gauge; others show the share left,
                    // such as 0.4 for 4 of 10 seconds.
                    var isLasting = buff.m_fLifeTime == -1 || templet.m_bInfinity || buff.m_BuffSyncData.m_bRangeSon;
                    m_liseCell[slot++].GageSetBuffIconActive(true, buff, isLasting ? 1 : buff.m_fLifeTime / buff.GetLifeTimeMax());
                }
            }
        }

        for (; slot < m_liseCell.Count; slot++)
        {
            m_liseCell[slot].Object.Hide();
        }
    }

    static bool IsCastBy(ZVMUnit unit, ZVMBuffData buff) => buff.m_BuffSyncData.m_MasterGameUnitUID == unit.GetUnitDataGame().m_GameUnitUID;
}
