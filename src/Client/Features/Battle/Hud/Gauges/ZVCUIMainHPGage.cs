/*
 * Eases one health share and spreads it over the pieces of the bar, while the figures and buffs
 * are written at once from the unit. SetMainGage only sets the target, and Update must run each
 * frame to move the bar and its pieces.
 */
namespace Veltrane.Client;

/// <summary>How a side's ship or boss stands: a bar in three pieces, its health in figures, and its buffs.</summary>
public sealed class ZVCUIMainHPGage : Component
{
    /// <summary>Seconds from empty to full.</summary>
    const float SwingTime = 3;

    /// <summary>
    /// Piece n runs from edge n to edge n + 1, so there must be one more edge than there are
    /// pieces.
    /// </summary>
    static readonly float[] CellEdges = [0, 0.3f, 0.6f, 1];

    readonly ZVMTrackingFloat m_Gage = new();

    public List<ZVCUIMainHPGageCell> m_listMainHPGageCell = [];
    public ZVCUIMainGageBuff m_ZVCUIMainGageBuff = null!;
    public Label m_lbHealth = null!;

    public void Init()
    {
        m_Gage.SetNowValue(0);
        m_listMainHPGageCell.ForEach(static cell => cell.Init());
        SetUnit(null);
    }

    public void SetMainGageVisible(bool bSet) => Object.SetActive(bSet);

    public bool IsVisibleMainGage() => Object.ActiveSelf;

    /// <param name="fHP">From 0 to 1.</param>
    public void SetMainGage(float fHP)
    {
        if (fHP != m_Gage.GetTargetValue())
        {
            // The time grows with the distance: from 1 to 0.4 takes 0.6 * 3 = 1.8 seconds.
            m_Gage.SetTracking(fHP, Math.Abs(fHP - m_Gage.GetNowValue()) * SwingTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        }
    }

    public void SetUnit(ZVMUnit? unit)
    {
        m_ZVCUIMainGageBuff.SetUnit(unit);
        m_lbHealth.Object.SetActive(unit is not null);
        if (unit is not null)
        {
            // Rounded up, so that a unit with 0.2 health left reads 1 and not 0.
            m_lbHealth.ShowShare((int)MathF.Ceiling(Math.Max(unit.GetNowHP(), 0)), (int)MathF.Ceiling(unit.GetMaxHP()));
        }
    }

    public void Update(float fDeltaTime)
    {
        m_Gage.Update(fDeltaTime);
        for (var index = 0; index < m_listMainHPGageCell.Count; index++)
        {
            var (from, to) = (CellEdges[index], CellEdges[index + 1]);
            // Turns the whole bar's share into this piece's own. At 0.45 the first piece is full,
            // the second is at (0.45 - 0.3) / 0.3 = 0.5, and the third is clamped to 0.
            m_listMainHPGageCell[index].SetMainGage(Math.Clamp((m_Gage.GetNowValue() - from) / (to - from), 0, 1));
            m_listMainHPGageCell[index].Update(fDeltaTime);
        }
    }
}
