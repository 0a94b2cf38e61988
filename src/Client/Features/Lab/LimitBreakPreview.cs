/*
 * Fills the before-and-after view of a unit's next limit break from the unit and the step that it
 * is given. SetData first shows one of two roots, or neither, and then fills the one in view. With
 * a step, it compares the unit's present level with the next; without one, it says which maximum
 * has been reached.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVMUnitLimitBreakManager;

namespace Veltrane.Client;

/// <summary>Stars, level cap and stats before and after a limit break, or word that there is none left.</summary>
public sealed class LimitBreakPreview : Component
{
    public SceneObject m_objNormalRoot = null!;
    public Label m_lbStep = null!;
    public ZVCUIComStarRank m_StarsBefore = null!;
    public ZVCUIComStarRank m_StarsAfter = null!;
    public SceneObject m_rtStarEffect = null!;
    public SceneObject m_objTranscendenceFxYellow = null!;

    /// <summary>For the last transcendence.</summary>
    public SceneObject m_objTranscendenceFxPurple = null!;
    public ZVCUIComTextUnitLevel m_lbMaxLevelBefore = null!;
    public Label m_lbMaxLevelAfter = null!;
    public Label m_lbGrowthInfo = null!;
    public GrowthFigures m_Figures = null!;

    /// <summary>Says at the last limit break that transcendence comes next.</summary>
    public SceneObject m_objTranscendenceHint = null!;
    public SceneObject m_objMaxLevelRoot = null!;
    public Label m_lbMaxLevel = null!;
    public ZVCUIComStarRank m_StarsMaxLevel = null!;

    public void SetData(ZVMUnitData? unit, ZVMLimitBreakTemplet? next)
    {
        // Both roots are set before the early return, so null for both arguments leaves the view
        // empty.
        m_objNormalRoot.SetActive(next is not null);
        m_objMaxLevelRoot.SetActive(unit is not null && next is null);
        if (unit is null || ZVMUnitManager.GetUnitTempletBase(unit) is not { } templet)
        {
            return;
        }

        if (next is null)
        {
            m_StarsMaxLevel.SetStarRank(unit);
            m_lbMaxLevel.Text = GetString(IsMaxLimitBreak(unit, true) ? "SI_PF_TRANSCENDENCE_MAX" : "SI_PF_LIMITBREAK_MAX");
            return;
        }

        var (level, stars, mostStars) = (unit.m_LimitBreakLevel, unit.GetStarGrade(), templet.m_StarGradeMax);
        // Counts steps beyond the ordinary maximum: a rank equal to it gives 0, one above gives 1,
        // and lower ranks give negative numbers.
        var transcendence = next.m_iLBRank - ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT;
        m_lbStep.Text =
            transcendence > 0
                ? GetString("SI_DP_LIMITBREAK_TRANSCENDENCE_LEVEL_ONE_PARAM", transcendence)
                : GetString("SI_PF_LIMITBREAK_STEP_ONE_PARAM", next.m_iLBRank);
        m_StarsBefore.SetStarRank(stars, mostStars, false);
        // The step on show leads to level + 1, so it is the last if nothing is found for level +
        // 2.
        var isLast = transcendence > 0 && GetLBInfo(level + 2) is null;
        // Stars stop at the unit's maximum: 4 of 6 becomes 5, but 6 of 6 stays 6. A transcendence
        // passes 0 to Mark in place of a new star.
        m_StarsAfter.SetStarRank(Math.Min(stars + 1, mostStars), mostStars, isLast);
        m_StarsAfter.Mark(transcendence > 0 ? 0 : stars + 1, m_rtStarEffect);
        m_objTranscendenceFxYellow.SetActive(transcendence > 0 && !isLast);
        m_objTranscendenceFxPurple.SetActive(isLast);
        m_lbMaxLevelBefore.SetText(GetString("SI_DP_LEVEL_ONE_PARAM", ZVCExpManager.GetUnitMaxLevel(unit)), unit);
        m_lbMaxLevelAfter.Text = GetString("SI_DP_LEVEL_ONE_PARAM", next.m_iMaxLevel);
        // The gain is a difference of multipliers in whole percent: from 1.1 to 1.2 shows 10.
        // Rounding hides the float remainder.
        var growth = MathF.Round((GetLimitBreakStatMultiplier(level + 1) - GetLimitBreakStatMultiplier(level)) * 100);
        m_lbGrowthInfo.Text = GetString("SI_DP_LIMITBREAK_GROWTH_INFO_ONE_PARAM", growth);
        // Exactly 0 means that this step reaches the ordinary maximum.
        m_objTranscendenceHint.SetActive(transcendence == 0);
        m_Figures.SetData(unit, static grown => grown.m_LimitBreakLevel++);
    }
}
