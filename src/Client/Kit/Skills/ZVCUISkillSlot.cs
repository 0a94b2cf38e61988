using System.Numerics;

namespace Veltrane.Client;

/// <summary>A skill's icon with its level. Hyper skills have looks of their own.</summary>
public sealed class ZVCUISkillSlot : Component
{
    /// <summary>The skills of ships are bare signs; those of units have a ground that fills the slot.</summary>
    const float ShipSignScale = 0.65f;

    ZVMUnitSkillTemplet? m_CurrentSkillTemplet;
    bool m_bIsHyper;

    public ZVCUIComStateButton? m_cbtnSlot;
    public SceneObject? m_objEmpty;
    public SceneObject? m_objHyperEmpty;
    public SceneObject? m_objBorder;
    public SceneObject? m_objHighlighted;
    public SceneObject? m_objHyperHighlighted;
    public SceneObject? m_objNormalSkillLocked;
    public SceneObject? m_objHyperSkillLocked;
    public Image m_imgSkillIcon = null!;
    public Label? m_lbSkillLevel;
    public Image? m_imgNew;

    public delegate void OnClickSkillSlot(ZVMUnitSkillTemplet? skill);

    public int CurrentSkillID => m_CurrentSkillTemplet?.m_ID ?? 0;

    public void Init(OnClickSkillSlot? dOnClickSkillSlot)
    {
        ZVCUtil.SetBindFunction(m_cbtnSlot, () => dOnClickSkillSlot?.Invoke(m_CurrentSkillTemplet));
        m_objBorder?.Hide();
        Cleanup();
    }

    public void Cleanup() => SetData(null, bIsHyper: false);

    public void SetData(ZVMUnitSkillTemplet? skill, bool bIsHyper)
    {
        (m_CurrentSkillTemplet, m_bIsHyper) = (skill, bIsHyper);
        ShowOne(m_objEmpty, m_objHyperEmpty, skill is null);
        LockSkill(false);
        m_imgSkillIcon.Object.SetActive(skill is not null);
        ZVCUtil.SetGameobjectActive(m_lbSkillLevel, skill is not null);
        if (skill is null)
        {
            SetHighlight(false);
            return;
        }

        SetIcon(ZVCUtil.GetSkillIconSprite(skill), 1);
        ZVCUtil.SetLabelText(m_lbSkillLevel, ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", skill.m_Level));
    }

    public void SetShipData(ZVMShipSkillTemplet? skill, bool bLock)
    {
        SetIcon(ZVCUtil.GetSkillIconSprite(skill), ShipSignScale);
        m_imgSkillIcon.Object.Show();
        m_objHyperEmpty?.Hide();
        m_objHyperSkillLocked?.Hide();
        m_objNormalSkillLocked?.SetActive(bLock);
        SetHighlight(false);
        ZVCUtil.SetGameobjectActive(m_lbSkillLevel, false);
        ZVCUtil.SetGameobjectActive(m_imgNew, false);
    }

    public void LockSkill(bool bLock) => ShowOne(m_objNormalSkillLocked, m_objHyperSkillLocked, bLock);

    public void SetHighlight(bool bValue) => ShowOne(m_objHighlighted, m_objHyperHighlighted, bValue);

    void SetIcon(Sprite? icon, float scale)
    {
        m_imgSkillIcon.Sprite = icon;
        m_imgSkillIcon.Object.LocalScale = new Vector3(scale, scale, 1);
    }

    void ShowOne(SceneObject? normal, SceneObject? hyper, bool isShown)
    {
        normal?.SetActive(isShown && !m_bIsHyper);
        hyper?.SetActive(isShown && m_bIsHyper);
    }
}
