/*
 * Fills the texts, role, skills, equipment and ban mark of the selected unit, ship or operator.
 * SetUnitData and SetOperatorData each store their own data and clear the other's, so at most one
 * of the two fields is set, and the skill button chooses its popup by that. Both reduce the skills
 * to a list of icon and level, which ShowSkills spreads over the slots. The two Update methods
 * redraw only if the changed data belongs to whoever is shown.
 */
using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

// The kind, skills and equipment of who is selected.
public sealed partial class ZVCDeckViewSide
{
    ZVMUnitData? m_UnitData;
    ZVMOperator? m_OperatorData;

    public Label m_lbUnitText = null!;

    /// <summary>Role and attack type, which only units have.</summary>
    public ZVCUIComStateButton m_csbtnRole = null!;
    public Image m_imgRole = null!;
    public Label m_lbRole = null!;
    public Image m_imgAttackType = null!;
    public Label m_lbAttackType = null!;
    public ZVCUIComStateButton m_csbtnSkills = null!;

    public List<DeckViewSkillIcon> m_SkillSlot = [];
    public SceneObject m_objEquipment = null!;

    /// <summary>By position.</summary>
    public List<DeckViewEquipIcon> m_lstEquip = [];
    public SceneObject m_objBan = null!;
    public Label m_lbBanLevel = null!;

    bool ShowsBans => ZVCUtil.CheckPossibleShowBan(m_DeckViewerMode);

    /// <summary>A unit or a ship.</summary>
    public void SetUnitData(ZVMUnitData? unitData, bool bForce = false)
    {
        // Null is ignored and does not clear, so the last details stay. An unknown kind also
        // returns before the fields change, which keeps them in step with what is drawn.
        if (unitData is null || (unitData == m_UnitData && !bForce) || ZVMUnitManager.GetUnitTempletBase(unitData.m_UnitID) is not { } kind)
        {
            return;
        }

        (m_UnitData, m_OperatorData) = (unitData, null);
        var isShip = kind.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP;
        UpdateRoleSlot(kind, isShip);
        // UnitSkills sorts on a bool, and false comes before true, so the leader skill leads; the
        // sort is stable and keeps the others in their given order.
        ShowSkills(isShip ? ShipSkills(kind) : UnitSkills(unitData), Palette.Text);
        BanMark.Show(BanMark.Of(kind, ShowsBans, ZVCUtil.CheckPossibleShowUpUnit(m_DeckViewerMode)), m_objBan, m_lbBanLevel);
        m_objEquipment.SetActive(!isShip);
        foreach (var (position, icon) in m_lstEquip.Index())
        {
            // The index is cast to the position, so the icons in m_lstEquip must stand in the
            // order of the enum's values.
            icon.SetData(unitData, (ITEM_EQUIP_POSITION)position);
        }
    }

    public void SetOperatorData(ZVMOperator? operatorData, bool bForce = false)
    {
        if (operatorData is null || (operatorData == m_OperatorData && !bForce))
        {
            return;
        }

        (m_UnitData, m_OperatorData) = (null, operatorData);
        // Clears what a unit may have left behind, since an operator has no style text, role or
        // equipment here.
        m_lbUnitText.Text = "";
        m_csbtnRole.Object.Hide();
        m_objEquipment.Hide();
        var ban = BanMark.Of(operatorData, ShowsBans);
        BanMark.Show(ban, m_objBan, m_lbBanLevel);
        ShowSkills(
            [OperatorSkill(operatorData.mainSkill), OperatorSkill(operatorData.subSkill)],
            ban is null ? Palette.Text : ZVCOperatorUtil.BAN_COLOR_RED
        );
    }

    /// <summary>
    /// Another unit's data is turned into null, which SetUnitData ignores: with uid 7 shown, an
    /// update for uid 9 does nothing. The force is needed because the data may be the very object
    /// already held, changed in place.
    /// </summary>
    public void UpdateUnitData(ZVMUnitData unitData) => SetUnitData(unitData.m_UnitUID == m_UnitData?.m_UnitUID ? unitData : null, true);

    public void UpdateOperatorData(ZVMOperator one) => SetOperatorData(one.uid == m_OperatorData?.uid ? one : null, true);

    /// <summary>
    /// A missing skill or an unknown template gives null, which hides its slot instead of leaving a
    /// blank icon.
    /// </summary>
    static (Sprite? Icon, int Level)? OperatorSkill(ZVMOperatorSkill? skill) =>
        skill is not null && ZVCOperatorUtil.GetSkillTemplet(skill.id) is { } templet
            ? (ZVCUtil.GetSkillIconSprite(templet), skill.level)
            : null;

    /// <summary>
    /// Level 0 makes the slot leave out the level text.
    /// </summary>
    static List<(Sprite? Icon, int Level)?> ShipSkills(ZVMUnitTempletBase kind) =>
        [.. ZVCUIShipInfoSummary.SkillsOf(kind).Select(static skill => (ZVCUtil.GetSkillIconSprite(skill), 0))];

    /// <summary>The unlocked skills, the leader skill first.</summary>
    static List<(Sprite? Icon, int Level)?> UnitSkills(ZVMUnitData unit) =>
        [
            .. ZVMUnitSkillManager
                .GetUnitAllSkillTemplets(unit)
                .Where(skill => !ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, unit.m_LimitBreakLevel))
                .OrderBy(static skill => skill.m_ZVM_SKILL_TYPE != ZVM_SKILL_TYPE.NST_LEADER)
                .Select(static skill => (ZVCUtil.GetSkillIconSprite(skill), skill.m_Level)),
        ];

    void InitBtn()
    {
        // The unit is read at the click and not at binding, so one binding serves every later
        // selection.
        ZVCUtil.SetBindFunction(
            m_csbtnRole,
            () => ZVCPopupUnitRoleInfo.Instance?.OpenPopup(ZVMUnitManager.GetUnitTempletBase(m_UnitData?.m_UnitID ?? 0))
        );
        ZVCUtil.SetBindFunction(m_csbtnSkills, OpenSkillInfoPopup);
    }

    void UpdateRoleSlot(ZVMUnitTempletBase kind, bool isShip)
    {
        var subStyle = kind.m_ZVM_UNIT_STYLE_TYPE_SUB;
        string[] words =
        [
            ZVCUtilString.GetUnitStyleName(kind.m_ZVM_UNIT_STYLE_TYPE),
            subStyle == ZVM_UNIT_STYLE_TYPE.NUST_INVALID ? "" : ZVCUtilString.GetUnitStyleName(subStyle),
            ZVCUtilString.GetUnitAbilityName(kind.m_UnitID),
        ];
        // Empty words are dropped before joining, so a kind without a sub style does not get a
        // double gap between the other two.
        m_lbUnitText.Text = string.Join("   ", words.Where(static word => word.Length > 0));
        m_csbtnRole.Object.SetActive(!isShip);
        // A ship's role button is hidden, so its old icons and texts can stay as they are.
        if (!isShip)
        {
            var target = kind.ShownTargetType;
            (m_imgRole.Sprite, m_lbRole.Text) = (GetOrLoadUnitRoleIcon(kind, bSmall: true), ZVCUtilString.GetRoleText(kind));
            (m_imgAttackType.Sprite, m_lbAttackType.Text) = (GetOrLoadUnitAttackTypeIcon(target), ZVCUtilString.GetAtkTypeText(target));
        }
    }

    void ShowSkills(List<(Sprite? Icon, int Level)?> skills, Color levelColor)
    {
        foreach (var (i, slot) in m_SkillSlot.Index())
        {
            // Past the end of the list this gives null and hides the slot: with two skills and
            // five slots, the last three disappear. Skills beyond the last slot are not shown.
            slot.SetData(skills.ElementAtOrDefault(i), levelColor);
        }
    }

    void OpenSkillInfoPopup()
    {
        // An operator is found by its own field; a unit and a ship share m_UnitData, so the kind
        // has to tell them apart below.
        if (m_OperatorData is not null)
        {
            ZVCUIOperatorPopUpSkill.Instance?.Open(m_OperatorData.uid);
        }
        else if (m_UnitData is { } unit && ZVMUnitManager.GetUnitTempletBase(unit.m_UnitID) is { } kind)
        {
            if (kind.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)
            {
                ZVCPopupSkillFullInfo.ShipInstance?.OpenForShip(unit.m_UnitID, unit.m_UnitUID);
            }
            else
            {
                var popup = ZVCPopupSkillFullInfo.UnitInstance;
                popup?.OpenForUnit(unit, kind.GetUnitName(), kind.m_StarGradeMax, unit.m_LimitBreakLevel, kind.IsRearmUnit);
            }
        }
    }
}
