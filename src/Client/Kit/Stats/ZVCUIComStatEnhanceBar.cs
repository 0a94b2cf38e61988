/*
 * Draws a stat as one bar and its coming growth as a second. SetData works out the figures for a
 * unit and passes the same number as current and next, so it shows no growth. A caller with a
 * higher value in mind goes to SetUIData directly.
 */
namespace Veltrane.Client;

/// <summary>A stat against the most that it can be at the unit's level.</summary>
public sealed class ZVCUIComStatEnhanceBar : Component
{
    public Label? m_lbStatCurrent;
    public Label? m_lbStatPlus;
    public Slider m_slStatEXP = null!;
    public Slider m_slStatEXPNew = null!;
    public SceneObject? m_objMax;
    public ZVCComStatInfoToolTip? m_StatInfoToolTip;

    public void SetData(ZVMUnitData? unitData, ZVM_STAT_TYPE statType)
    {
        m_StatInfoToolTip?.SetType(statType);
        if (unitData is not null && ZVMUnitManager.GetUnitStatTemplet(unitData.m_UnitID) is not null)
        {
            var current = (int)ZVMUnitStatManager.CalculateStat(statType, unitData, null);
            SetUIData(current, current, (int)ZVMUnitStatManager.GetMaxStat(statType, unitData, null, null));
            return;
        }

        if (unitData is not null)
        {
            Log.Error("Unit statTemplt Not Found! unitID : " + unitData.m_UnitID);
        }

        SetUIData(0, 0, 1);
    }

    public void SetUIData(int current, int next, int max)
    {
        // Keeps the divisions below from having 0 as divisor.
        max = max == 0 ? 1 : max;
        // Growth stops at the maximum: 80 now, 130 next and 100 at most give +20, with the bars at
        // 0.8 and 1.
        next = Math.Min(next, max);
        var (isMax, grows) = (current == max, next > current);
        m_lbStatCurrent?.Text = $"{current:N0}";
        m_lbStatPlus?.Text = $"{next - current:+0}";
        ZVCUtil.SetGameobjectActive(m_lbStatPlus, grows);
        m_objMax?.SetActive(isMax);
        m_slStatEXP.Value = (float)current / max;
        m_slStatEXP.Object.SetActive(!isMax);
        m_slStatEXPNew.Value = isMax ? 1 : (float)next / max;
        m_slStatEXPNew.Object.SetActive(isMax || grows);
    }
}
