/*
 * Previews what an offer would do to its unit. SetData redraws everything from the offer and keeps
 * no state, so it has to be called again after each change of the materials. Experience, loyalty
 * and stats are worked out separately, each from the same offer, and the unit itself stays as it
 * is.
 */
using static Veltrane.Client.NegotiationOffer;

namespace Veltrane.Client;

/// <summary>Level, experience, loyalty and stats as an offer would leave them.</summary>
public sealed class NegotiationPreview : Component
{
    public SceneObject m_objLevelPrev = null!;
    public Label m_lbLevelBefore = null!;
    public Label m_lbLevelAfter = null!;
    public SceneObject m_objAlreadyMaxLevel = null!;
    public Image m_imgExpBarAfter = null!;
    public Image m_imgExpBarAfterAdd = null!;
    public Label m_lbCurExpCount = null!;
    public Label m_lbEarnExpCount = null!;
    public Label m_lbLoyalityBefore = null!;
    public Image m_imgLoyalityBarBefore = null!;
    public Image m_imgLoyalityBarAfter = null!;
    public Label m_lbLoyaltyEarn = null!;
    public Label m_lbPermanentBonus = null!;
    public GrowthFigures m_Figures = null!;

    public void SetData(NegotiationOffer offer)
    {
        UpdateExpUI(offer);
        UpdateLoyaltyUI(offer);
        // ApplyTo is handed over as a method, for the figures to apply to a copy of the unit.
        m_Figures.SetData(offer.Unit, offer.ApplyTo);
    }

    void UpdateExpUI(NegotiationOffer offer)
    {
        var unit = offer.Unit;
        ZVCExpManager.CalculateFutureUnitExpAndLevel(unit, offer.Exp, out var level, out var exp);
        // The cap counts as reached once no experience is lacking, that is when WastedExp is 0 or
        // more.
        var (rises, reachesCap) = (level > unit.m_UnitLevel, offer.Maxed.Level);
        m_objLevelPrev.SetActive(!offer.IsAtMaxLevel);
        m_objAlreadyMaxLevel.SetActive(offer.IsAtMaxLevel);
        (m_lbLevelBefore.Text, m_lbLevelAfter.Text) = ($"{unit.m_UnitLevel}", $"{level}");
        m_lbLevelAfter.Color = rises ? Palette.Good : Palette.Muted;

        // The bar is that of the level which the offer reaches: what is there already in blue, the gain in green behind it.
        m_imgExpBarAfter.FillAmount = rises ? 0 : ZVCExpManager.GetUnitNextLevelExpProgress(unit);
        // At the cap there is no next level to measure against, so the bar is simply full and the
        // count below stays empty.
        m_imgExpBarAfterAdd.FillAmount = reachesCap ? 1 : ZVCExpManager.GetUnitNextLevelExpProgress(unit.m_UnitID, level, exp);
        m_lbCurExpCount.Text = reachesCap ? "" : $"{exp:N0} / {ZVCExpManager.GetRequiredUnitExp(unit.m_UnitID, level):N0}";
        // Only what still counts is shown as gain. If 300 are needed, an offer of 500 wastes 200
        // and gains 300; an offer of 200 has a waste of -100, which is raised to 0, and gains 200.
        var gain = offer.Exp - Math.Max(0, offer.WastedExp);
        m_lbEarnExpCount.Text = offer.IsAtMaxLevel ? "" : ZVCStringTable.GetString("SI_DP_EXP_PLUS_ONE_PARAM", $"{gain:N0}");
        m_lbEarnExpCount.Color =
            gain == 0 ? Palette.Muted
            : reachesCap ? Palette.Harm
            : Palette.Good;
    }

    void UpdateLoyaltyUI(NegotiationOffer offer)
    {
        // Whole division turns raw loyalty into shown points. The gain is the difference of the
        // rounded values, so it always agrees with them: at 100 a point, 250 to 340 reads as 2 to
        // 3 and +1.
        var (before, after) = (offer.Unit.loyalty / ZVMConst.Unit.LoyaltyPerPoint, offer.LoyaltyAfter / ZVMConst.Unit.LoyaltyPerPoint);
        m_lbLoyalityBefore.Text = $"{before} / {LOYALTY_MAX}";
        // Without the cast this would be a whole division, and the bar would stay empty until
        // loyalty is full.
        m_imgLoyalityBarBefore.FillAmount = (float)before / LOYALTY_MAX;
        m_imgLoyalityBarAfter.FillAmount = (float)after / LOYALTY_MAX;
        (m_lbLoyaltyEarn.Text, m_lbLoyaltyEarn.Color) = ($"+{after - before}", after > before ? Palette.Good : Palette.Muted);
        m_lbLoyaltyEarn.Object.SetActive(!offer.Unit.isPermanentContract);
        m_lbPermanentBonus.Object.SetActive(offer.Unit.isPermanentContract);
    }
}
