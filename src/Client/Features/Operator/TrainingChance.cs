using static Veltrane.Client.ZVCUIOperatorInfoPopupSkill;

namespace Veltrane.Client;

/// <summary>One skill of the operator in training, and the chance that the chosen material gives it, or why it gives none.</summary>
public sealed class TrainingChance : Component
{
    public ZVCUIOperatorSkill m_Skill = null!;

    /// <summary>The material's skill that would take its place.</summary>
    public ZVCUIOperatorSkill m_Implant = null!;
    public SceneObject m_objChance = null!;
    public Label m_lbRate = null!;
    public Image m_imgGauge = null!;
    public Label m_lbReject = null!;
    public Animator m_Ani = null!;

    public static Color GetEnhanceSuccessfulRateColor(int rate) =>
        ZVCUtil.GetColor(
            rate switch
            {
                >= 100 => "#2467F0",
                >= 70 => "#4ABA24",
                >= 30 => "#FF9800",
                _ => "#D40000",
            }
        );

    public void ShowChance(ZVMOperatorSkill? skill, int rate, ZVMOperatorSkill? implant = null)
    {
        m_Skill.SetData(skill);
        m_lbReject.Text = "";
        m_objChance.Show();
        m_Implant.Object.SetActive(implant is not null);
        m_Implant.SetData(implant);
        (m_lbRate.Text, m_imgGauge.FillAmount) = ($"{rate}%", rate / 100f);
        m_imgGauge.Color = GetEnhanceSuccessfulRateColor(rate);
        Play(implant is null ? SLOT_ANI_TYPE.ENHANCE_LOOP : SLOT_ANI_TYPE.SKILL_ON);
    }

    public void ShowReject(ZVMOperatorSkill? skill, string rejectKey)
    {
        Play(
            !m_objChance.ActiveSelf ? SLOT_ANI_TYPE.NONE
            : m_Implant.Object.ActiveSelf ? SLOT_ANI_TYPE.SKILL_ON_OUT
            : SLOT_ANI_TYPE.ENHANCE_OUT
        );
        m_Skill.SetData(skill);
        m_objChance.Hide();
        m_lbReject.Text = ZVCStringTable.GetString(rejectKey);
    }

    void Play(SLOT_ANI_TYPE motion) => m_Ani.Play($"{motion}");
}
