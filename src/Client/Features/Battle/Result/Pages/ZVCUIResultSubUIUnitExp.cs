/*
 * Gives each unit a slot that animates its experience, and sizes the plate to the rows in use.
 * SetData fills the slots and hides the spare ones; the process then starts all shown slots
 * together and waits until each has finished. FinishProcess brings them to their end state,
 * whether they are still running or done.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>What each unit of the squad has learned.</summary>
public sealed class ZVCUIResultSubUIUnitExp : ZVCUIResultSubUIBase
{
    public SceneObject m_rtSlotsNormalRoot = null!;
    public Label m_lbBonusExp = null!;

    /// <summary>Height of the plate without its rows of units.</summary>
    public float m_fFrameHeight = 92;

    public enum UNIT_LOYALTY
    {
        None,
        Up,
        Down,
    }

    /// <summary>
    /// Looked up once and kept. Hidden slots are included, as SetData hides the spare ones and may
    /// need them again.
    /// </summary>
    List<ZVCUIResultUnitSlot> m_lstUnitSlotList =>
        field ??= m_rtSlotsNormalRoot.GetComponentsBelow<ZVCUIResultUnitSlot>(withInactive: true);

    IEnumerable<ZVCUIResultUnitSlot> Shown => m_lstUnitSlotList.Where(static slot => slot.Object.IsActive);

    /// <param name="cityLeader">Stands first, and only once.</param>
    public void SetData(List<UnitLevelupUIData> lstUnitLevelupData, int expBonusRate, UnitLevelupUIData? cityLeader = null)
    {
        if (cityLeader is not null)
        {
            var others = lstUnitLevelupData.Where(one => one.m_UnitData.m_UnitUID != cityLeader.m_UnitData.m_UnitUID);
            // Both the list and the leader's record are copied, so the caller's own stay
            // unchanged.
            lstUnitLevelupData = [cityLeader with { m_bIsLeader = true }, .. others];
        }

        ProcessRequired = lstUnitLevelupData.Count > 0;
        foreach (var (i, slot) in m_lstUnitSlotList.Index())
        {
            // Slots past the end of the list get null and hide; units past the last slot are not
            // shown.
            slot.SetData(lstUnitLevelupData.ElementAtOrDefault(i));
        }

        var grid = m_rtSlotsNormalRoot.GetComponent<GridGroup>()!;
        // Division rounded up: 7 units in 5 columns give (7 + 4) / 5 = 2 rows, and no units give
        // 0.
        var rows = (Math.Min(lstUnitLevelupData.Count, m_lstUnitSlotList.Count) + grid.Columns - 1) / grid.Columns;
        Object.SizeDelta = Object.SizeDelta with { Y = m_fFrameHeight + (rows * (grid.CellSize.Y + grid.Spacing.Y)) };
        m_lbBonusExp.Text = expBonusRate > 0 ? ZVCStringTable.GetString("SI_DP_RESULT_BONUS_EXP", expBonusRate) : "";
    }

    public override void FinishProcess()
    {
        base.FinishProcess();
        foreach (var slot in Shown)
        {
            slot.Finish();
        }
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        foreach (var slot in Shown)
        {
            slot.StartExpProcess();
        }

        // With no slot shown this holds at once.
        yield return Wait.Until(() => Shown.All(static slot => slot.ProgressFinished));
        FinishProcess();
    }

    public sealed record UnitLevelupUIData(
        ZVMUnitData m_UnitData,
        int m_iLevelOld,
        int m_iExpOld,
        int m_iLevelNew,
        int m_iExpNew,
        int m_iTotalExpGain,
        UNIT_LOYALTY m_loyalty,
        bool m_bIsLeader = false
    );
}
