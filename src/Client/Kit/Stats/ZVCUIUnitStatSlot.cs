/*
 * Fills the labels and the growth gauge of a single stat. The overload that takes ZVMStatData
 * splits it into base and bonus and passes them to the other, which does the drawing. The unit
 * serves only the gauge, through GetEnhancePercent: without one the gauge is empty, but the
 * figures still appear.
 */
namespace Veltrane.Client;

/// <summary>One of a unit's stats: its total, how much of that is bonus, and how near it is to the most that the level allows.</summary>
public sealed class ZVCUIUnitStatSlot : Component
{
    public Label m_lbStatName = null!;
    public Label m_lbStatNumber = null!;
    public Label m_lbStatBonus = null!;
    public Label m_lbStatPlusPercentage = null!;
    public Image? m_imgEnhanceGauge;
    public SceneObject? m_goMaxBG;
    public ZVCComStatInfoToolTip? m_StatInfoToolTip;

    /// <summary>
    /// Divides the present stat by its maximum, both cut to whole numbers: 45 of 60 gives 0.75.
    /// fClampMin raises a low ratio, but not the 0 returned for a null unit, a stat beyond
    /// m_listStatEXP or a unit without stats.
    /// </summary>
    public static float GetEnhancePercent(ZVM_STAT_TYPE eStatType, ZVMUnitData? unitData, float fClampMin = 0)
    {
        if (
            unitData is null
            || (int)eStatType >= unitData.m_listStatEXP.Count
            || ZVMUnitManager.GetUnitStatTemplet(unitData.m_UnitID) is null
        )
        {
            return 0;
        }

        var now = (int)ZVMUnitStatManager.CalculateStat(eStatType, unitData, null);
        var most = (int)ZVMUnitStatManager.GetMaxStat(eStatType, unitData, null, null);
        // Reaching the maximum counts as full before any division, so 0 of 0 gives 1.
        return now < most ? Math.Clamp((float)now / most, fClampMin, 1) : 1;
    }

    /// <summary>Both parts lose their fractions, so that the total agrees with the bonus that stands beside it.</summary>
    public static string TotalText(float number, float modifier) => $"{(int)number + (int)modifier:N0}";

    public void SetStat(ZVM_STAT_TYPE eStatType, ZVMStatData baseStatData, ZVMUnitData? unitData) =>
        SetStat(eStatType, baseStatData.GetStatBase(eStatType), baseStatData.GetBaseBonusStat(eStatType), unitData);

    public void SetStat(ZVM_STAT_TYPE eStatType, float number, float modifier, ZVMUnitData? unitData)
    {
        var (total, growth) = (number + modifier, GetEnhancePercent(eStatType, unitData));
        m_imgEnhanceGauge?.FillAmount = growth;
        m_goMaxBG?.SetActive(growth >= 1);
        m_lbStatName.Text = ZVCUtilString.GetStatShortName(eStatType, total);
        m_StatInfoToolTip?.SetType(eStatType, total < 0);

        var effect = ZVCUtil.GetStatPercentage(eStatType, total);
        m_lbStatPlusPercentage.Text = effect == 0 ? "" : $"({effect:N2}%)";
        // Rests on the order of ZVM_STAT_TYPE: what comes after NST_EVADE is printed as a
        // percentage, so 0.15 reads +15%. A bonus of 0 prints nothing, as the third part of its
        // format is empty.
        var isRate = eStatType > ZVM_STAT_TYPE.NST_EVADE;
        m_lbStatBonus.Text = isRate ? $"{modifier:+#%;-#%;''}" : $"{(int)modifier:+#,0;-#,0;''}";
        m_lbStatBonus.Color = ZVCUtil.GetBonusColor(modifier);
        m_lbStatNumber.Text = isRate ? $"{total:+#%;-#%;0}" : TotalText(number, modifier);
    }
}
