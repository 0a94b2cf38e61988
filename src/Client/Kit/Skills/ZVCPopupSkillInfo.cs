namespace Veltrane.Client;

/// <summary>All about one skill: what it does, how often, and what each level adds.</summary>
public sealed partial class ZVCPopupSkillInfo : Component
{
    readonly List<ZVCUIComSkillLevelDetail> m_lstSkillLevelDetail = [];

    public ZVCUISkillSlot m_ZVCUISkillSlot = null!;
    public Label m_lbSkillName = null!;
    public Label m_lbSkillType = null!;
    public SceneObject m_objSkillLockRoot = null!;
    public List<SceneObject> m_lstObjSkillLockStar = [];
    public SceneObject m_objSkillCooldown = null!;
    public Image m_imgSkillCooldown = null!;
    public Label m_lbSkillCooldown = null!;
    public SceneObject m_objSkillAttackCount = null!;
    public Label m_lbSkillAttackCount = null!;
    public Label m_lbSkillDescription = null!;

    /// <summary>What scrolls: the description and the levels.</summary>
    public SceneObject m_rtSkillDescription = null!;
    public SceneObject m_rtSkillInfoPanel = null!;
    public ZVCUIComSkillLevelDetail m_pfbSkillLevelDetail = null!;
    public SceneObject? m_obj_LAYOUT;
    public SceneObject? m_obj_ZVM_UI_POPUP_SKILL_LV;
    public SceneObject? m_obj_ZVM_UI_POPUP_SHIP_SKILL_LV;
    public SceneObject? m_objLeaderSkillBG;
    public SceneObject? m_objDot;
    public SceneObject? m_objLeaderSkillIcon;

    public void InitUI()
    {
        Object.Hide();
        m_ZVCUISkillSlot.Init(null);
        Clear();
    }

    /// <param name="bIsFuryType">The unit's skills charge by its attacks, not by time.</param>
    public void OpenForUnit(ZVMUnitSkillTemplet? skillTemplet, int unitStarGradeMax, int unitLimitBreakLevel, bool bIsFuryType)
    {
        if (skillTemplet is not { m_ZVM_SKILL_TYPE: var type })
        {
            Log.Error("Skill Templet Null!!");
            return;
        }

        var isLocked = ZVMUnitSkillManager.IsLockedSkill(skillTemplet.m_ID, unitLimitBreakLevel);
        m_ZVCUISkillSlot.SetData(skillTemplet, type == ZVM_SKILL_TYPE.NST_HYPER);
        m_ZVCUISkillSlot.LockSkill(isLocked);
        m_lbSkillName.Text = skillTemplet.GetSkillName();
        (m_lbSkillType.Text, m_lbSkillType.Color) = (ZVCUtilString.GetSkillTypeName(type), ZVCUtil.GetSkillTypeColor(type));
        ZVCUtil.SetSkillUnlockStarRank(m_lstObjSkillLockStar, skillTemplet, unitStarGradeMax);
        ShowCooldown(skillTemplet.m_fCooltimeSecond, bIsFuryType);
        m_objSkillAttackCount.SetActive(skillTemplet.m_AttackCount >= 1);
        m_lbSkillAttackCount.Text = ZVCStringTable.GetString("SI_DP_SKILL_ATTACK_COUNT_ONE_PARAM", skillTemplet.m_AttackCount);
        m_lbSkillDescription.Text = (ZVMUnitSkillManager.GetSkillTemplet(skillTemplet.m_ID, 1) ?? skillTemplet).GetSkillDesc();
        UpdateUnitSkillDetail(skillTemplet);
        Show(isShip: false, isLocked, type == ZVM_SKILL_TYPE.NST_LEADER);
    }

    public void Clear()
    {
        m_lstSkillLevelDetail.ForEach(static row => row.Object.DestroyNow());
        m_lstSkillLevelDetail.Clear();
    }

    void ShowCooldown(float cooldown, bool isCount)
    {
        m_objSkillCooldown.SetActive(cooldown > 0);
        m_imgSkillCooldown.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            "AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX_SPRITE",
            isCount ? "ZVM_UI_COMMON_ICON_GAUNTLET_SMALL" : "ZVM_UI_COMMON_ICON_TIME"
        );
        m_lbSkillCooldown.Text = ZVCStringTable.GetString(isCount ? "SI_DP_COUNT_ONE_PARAM" : "SI_DP_TIME_SECOND_ONE_PARAM", cooldown);
    }

    void UpdateUnitSkillDetail(ZVMUnitSkillTemplet skill)
    {
        for (var level = 2; level <= ZVMUnitSkillManager.GetMaxSkillLevel(skill.m_ID); level++)
        {
            var row = m_pfbSkillLevelDetail.Object.Copy(m_rtSkillInfoPanel).GetComponent<ZVCUIComSkillLevelDetail>()!;
            row.Object.Show();
            row.SetData(skill.m_ID, skill.m_Level >= level, level);
            m_lstSkillLevelDetail.Add(row);
        }
    }

    void Show(bool isShip, bool isLocked, bool isLeader)
    {
        Object.Show();
        m_objSkillLockRoot.SetActive(isLocked);
        m_obj_LAYOUT?.SetActive(!isShip);
        m_obj_ZVM_UI_POPUP_SKILL_LV?.SetActive(!isShip);
        m_obj_ZVM_UI_POPUP_SHIP_SKILL_LV?.SetActive(isShip);
        m_objLeaderSkillBG?.SetActive(isLeader);
        m_objLeaderSkillIcon?.SetActive(isLeader);
        m_objDot?.SetActive(!isLeader);
        m_rtSkillDescription.AnchoredPosition = m_rtSkillDescription.AnchoredPosition with { Y = 0 };
    }
}
