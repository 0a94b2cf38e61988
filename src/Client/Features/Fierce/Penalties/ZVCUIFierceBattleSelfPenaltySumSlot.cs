/*
 * Shows one chosen penalty by group name, icon and effect, and holds the arithmetic and wording
 * for a whole set: BonusOf turns the summed rates into percent, and Describe puts the result into
 * words.
 */
namespace Veltrane.Client;

/// <summary>A burden or favour that somebody has taken.</summary>
public sealed class ZVCUIFierceBattleSelfPenaltySumSlot : Component
{
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;

    /// <summary>The bonus in percent of the score.</summary>
    public static float BonusOf(IEnumerable<ZVMFiercePenaltyTemplet> penalties) => penalties.Sum(static one => one.FierceScoreRate) * 0.01f;

    /// <summary>
    /// The key carries the sign, so the number goes in without it: -7.5 takes the minus text with
    /// 7.5, and 0 takes the plus text.
    /// </summary>
    public static string Describe(float bonus) =>
        ZVCStringTable.GetString(
            bonus < 0 ? "SI_PF_FIERCE_BATTLE_PENALTY_SCORE_MINUS" : "SI_PF_FIERCE_BATTLE_PENALTY_SCORE_PLUS",
            Math.Abs(bonus)
        );

    public void SetData(ZVMFiercePenaltyTemplet templet)
    {
        m_lbName.Text = ZVCStringTable.GetString(templet.PenaltyGroupName);
        if (templet.battleCondition is { } condition)
        {
            m_imgIcon.Sprite = ZVCUIFierceBattleSelfPenaltySlot.IconOf(condition.m_BCondIngameIcon);
            m_lbDesc.Text = condition.BattleCondDesc_Translated;
        }
    }
}
