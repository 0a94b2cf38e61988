/*
 * Colours two bars, switches them on and off, and fills them from a rate, with a flash when a bar
 * becomes full or stops being so. Both cool time setters go through Fill, which keeps no state of
 * its own: the bar's present fill tells it what was shown last.
 */
namespace Veltrane.Client;

/// <summary>The two thin bars below a unit's health that fill while its skill and its ultimate cool down.</summary>
public sealed class ZVCUIComSkillGauge : Component
{
    const string SKILL_COLOR_NORMAL = "#008FFF";
    const string SKILL_COLOR_FURY = "#FFB830";
    const string HYPER_COLOR_NORMAL = "#9900FF";
    const string HYPER_COLOR_FURY = "#FF7F1B";
    /// <summary>
    /// A rate from here on counts as full, so 0.9995 is enough for the flash.
    /// </summary>
    const float Full = 0.999f;

    public SceneObject m_UNIT_SKILL_GAGE = null!;
    public Image m_UNIT_GAGE_SKILL_BAR_Image = null!;
    public Animator m_UNIT_SKILL_GAGE_FX_Animator = null!;
    public SceneObject m_UNIT_HYPER_SKILL_GAGE = null!;
    public Image m_UNIT_GAGE_HYPER_SKILL_BAR_Image = null!;
    public Animator m_UNIT_HYPER_SKILL_GAGE_FX_Animator = null!;

    /// <param name="bIsFury">The unit's skills are charged by fighting instead of by time.</param>
    public void SetSkillType(bool bIsFury)
    {
        m_UNIT_GAGE_SKILL_BAR_Image.Color = ZVCUtil.GetColor(bIsFury ? SKILL_COLOR_FURY : SKILL_COLOR_NORMAL);
        m_UNIT_GAGE_HYPER_SKILL_BAR_Image.Color = ZVCUtil.GetColor(bIsFury ? HYPER_COLOR_FURY : HYPER_COLOR_NORMAL);
    }

    public SceneObject GetSkillGauge() => m_UNIT_SKILL_GAGE;

    public SceneObject GetHyperGauge() => m_UNIT_HYPER_SKILL_GAGE;

    public void SetActiveSkillGauge(bool bActive) => m_UNIT_SKILL_GAGE.SetActive(bActive);

    public void SetActiveHyperGauge(bool bActive) => m_UNIT_HYPER_SKILL_GAGE.SetActive(bActive);

    /// <param name="fSkillCollTimeRate">From 0, just used, to 1, ready.</param>
    public void SetSkillCoolTime(float fSkillCollTimeRate) =>
        Fill(m_UNIT_GAGE_SKILL_BAR_Image, m_UNIT_SKILL_GAGE_FX_Animator, fSkillCollTimeRate);

    public void SetHyperCoolTime(float fHyperSkillCollTimeRate) =>
        Fill(m_UNIT_GAGE_HYPER_SKILL_BAR_Image, m_UNIT_HYPER_SKILL_GAGE_FX_Animator, fHyperSkillCollTimeRate);

    static void Fill(Image bar, Animator flash, float rate)
    {
        // Plays only on a crossing: from 0.9 to 1 gives FULL, from 1 to 0 gives BASE, and from 1
        // to 1 nothing. With an inactive animator the bar is filled without a flash.
        if (flash.Object.IsActive && (rate >= Full) != (bar.FillAmount >= Full))
        {
            flash.Play(rate >= Full ? "FULL" : "BASE");
        }

        // Must follow the comparison above, which needs the old fill.
        bar.FillAmount = rate;
    }
}
