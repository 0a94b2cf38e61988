/*
 * Shows a deck's operator with its name, skill combo and two skill lines. Init passes the select
 * callback to the slot and lets the panel button act as a click on that slot. Both SetData
 * overloads fill the slot, let ShowKind switch between the empty and the skill view, and only then
 * fill the skill lines. SetLock goes the same way without a kind, while Enable and Disable only
 * scale the anchor.
 */
namespace Veltrane.Client;

/// <summary>A deck's operator with both skills. It steps back while the ship is looked at.</summary>
public sealed class ZVCUIDeckViewOperator : Component
{
    const float ScaleSeconds = 0.3f;

    public SceneObject m_rectAnchor = null!;
    public float m_fSelectedScale = 1;
    public float m_fDeselectedScale = 0.7f;
    public ZVCUIComStateButton m_btnPanel = null!;
    public ZVCUIOperatorDeckSlot m_ZVM_UI_OPERATOR_DECK_SLOT = null!;
    public SceneObject m_objSelected = null!;
    public SceneObject m_objEmpty = null!;
    public SceneObject m_objSkills = null!;
    public Label m_lbName = null!;
    public ZVCUIOperatorSkill m_MainSkill = null!;
    public ZVCUIOperatorSkill m_SubSkill = null!;
    public ZVCUIOperatorTacticalSkillCombo m_SkillCombo = null!;

    /// <param name="onSelect">Gets 0 for an empty place.</param>
    public void Init(ZVCUIOperatorDeckSlot.OnSelectOperator onSelect)
    {
        m_ZVM_UI_OPERATOR_DECK_SLOT.Init(onSelect);
        ZVCUtil.SetBindFunction(m_btnPanel, m_ZVM_UI_OPERATOR_DECK_SLOT.OnClick);
    }

    /// <summary>Stays hidden for a player who cannot use operators yet.</summary>
    public void SetData(ZVMOperator? one, bool showsBans)
    {
        // Only this overload decides whether the whole panel is visible; the other one and SetLock
        // leave that as it is.
        Object.SetActive(!ZVCOperatorUtil.IsHide() && ZVCOperatorUtil.IsActive());
        m_ZVM_UI_OPERATOR_DECK_SLOT.SetData(one, showsBans);
        // Nobody is looked up as id 0, and ShowKind takes a null result as an empty place.
        ShowKind(ZVMUnitManager.GetUnitTempletBase(one?.id ?? 0));
        if (one is not null)
        {
            var isBanned = BanMark.Of(one, showsBans) is not null;
            m_MainSkill.SetData(one.mainSkill?.id ?? 0, one.mainSkill?.level ?? 0, isBanned);
            m_SubSkill.SetData(one.subSkill?.id ?? 0, one.subSkill?.level ?? 0, isBanned);
        }
    }

    /// <summary>An operator that a stage brings along has both skills at their highest levels.</summary>
    public void SetData(ZVMUnitTempletBase? kind, int level, int subSkillID)
    {
        m_ZVM_UI_OPERATOR_DECK_SLOT.SetData(kind, level);
        // Has to come before ShowAtBest, because ShowKind shows both skill lines again and would
        // undo the hiding of a line without a skill.
        ShowKind(kind);
        ShowAtBest(m_MainSkill, kind is null ? null : ZVCOperatorUtil.GetMainSkill(kind.m_UnitID));
        ShowAtBest(m_SubSkill, subSkillID == 0 ? null : ZVCOperatorUtil.GetSkillTemplet(subSkillID));
    }

    public void SetLock()
    {
        m_ZVM_UI_OPERATOR_DECK_SLOT.SetLock();
        ShowKind(null);
        // ShowKind(null) has just shown the empty mark, which a locked place must not have, so
        // this has to come after it.
        m_objEmpty.Hide();
    }

    public void SetSelectEffect(bool isOn) => m_objSelected.SetActive(isOn);

    public void Enable() => ScaleTo(m_fSelectedScale);

    public void Disable() => ScaleTo(m_fDeselectedScale);

    public void Close() => Object.Hide();

    static void ShowAtBest(ZVCUIOperatorSkill line, ZVMOperatorSkillTemplet? skill)
    {
        line.Object.SetActive(skill is not null);
        line.SetData(skill, skill?.m_MaxSkillLevel ?? 0, false);
    }

    void ShowKind(ZVMUnitTempletBase? kind)
    {
        m_objEmpty.SetActive(kind is null);
        m_objSkills.SetActive(kind is not null);
        // A stage operator without a sub skill may have hidden a line earlier, so both are shown
        // again for the next one.
        m_MainSkill.Object.Show();
        m_SubSkill.Object.Show();
        if (kind is not null)
        {
            m_lbName.Text = kind.GetUnitName();
            m_SkillCombo.SetData(kind.m_UnitID);
        }
    }

    void ScaleTo(float scale)
    {
        // Ends a scaling still under way, so that a quick Enable after Disable does not have two
        // tweens pulling at one anchor.
        Tweens.Stop(m_rectAnchor);
        m_rectAnchor.TweenScale(scale, ScaleSeconds).Eased(Ease.OutCubic);
    }
}
