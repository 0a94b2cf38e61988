/*
 * Writes one stat's name, figure and tooltip, taking percent stats from the final value and others
 * from base plus bonus.
 */
namespace Veltrane.Client;

/// <summary>A line in the list of all of a unit's stats.</summary>
public sealed class ZVCUIUnitInfoDetailStatSlot : Component
{
    public Label m_STAT_NAME_01 = null!;
    public Label m_STAT_TEXT = null!;
    public ZVCComStatInfoToolTip m_InfoToolTip = null!;

    public void SetData(ZVM_STAT_TYPE eType, ZVMStatData statData)
    {
        var value = ZVMUnitStatManager.GetFinalStatForUIOutput(eType, statData);
        m_STAT_NAME_01.Text = ZVCUtilString.GetStatShortName(eType, value);
        // The negative name already tells the direction, so the minus is dropped: a percent stat
        // of -0.15 reads 15.0% under that name, and the tooltip explains the negative meaning.
        var isReversed = value < 0 && ZVCUtilString.IsNameReversedIfNegative(eType);
        value = isReversed ? -value : value;
        var (own, bonus) = (statData.GetStatBase(eType), statData.GetBaseBonusStat(eType));
        var share = ZVCUtil.GetStatPercentage(eType, own + bonus);
        var figure = ZVMUnitStatManager.IsPercentStat(eType) ? $"{value:0.0%}" : ZVCUIUnitStatSlot.TotalText(own, bonus);
        m_STAT_TEXT.Text = share == 0 ? figure : $"{figure} ({share:N2}%)";
        m_InfoToolTip.SetType(eType, isReversed);
    }
}
