/*
 * Shows a unit's skills and raises the selected one through the callback given to Init. SetData
 * fills the slots and hands a skill to SelectSkill, which updates the highlight, detail and costs.
 * NextLevel, Prices and the check for training all follow from the selected skill, so a change of
 * selection must be followed by UpdateCosts. After a level-up, SetData has to run with the new
 * record before OnSkillLevelUp plays the effects.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>Raises a unit's skills level by level. The unit's file embeds the same panel.</summary>
public sealed class ZVCUILabSkillTrain : Component
{
    ZVMUnitData? m_UnitData;
    /// <summary>
    /// Stands for one level of a skill, not the skill as a whole, so it has to be replaced once the
    /// level rises.
    /// </summary>
    ZVMUnitSkillTemplet? m_currentSkill;
    OnTrySkillTrain? dOnTrySkillTrain;
    int m_PlayVoiceSoundID;

    public List<UnitSkillSlot> m_lstSkillSlot = [];
    public SkillDetail m_Detail = null!;
    public List<ZVCUIItemCostSlot> m_lstCostItemUI = [];
    public ZVCUIItemCostSlot m_itemLimitBreak = null!;
    public SceneObject m_objMastered = null!;
    public ZVCUIComStateButton m_csbtnToSkillMenu = null!;

    public delegate void OnTrySkillTrain(long targetUnitUID, int skillID);

    /// <summary>0 for none.</summary>
    public int CurrentSkillID => m_currentSkill?.m_ID ?? 0;

    ZVMUnitSkillTemplet? NextLevel =>
        m_currentSkill is { } skill ? ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, skill.m_Level + 1) : null;

    /// <summary>
    /// Empty at the top level, which leaves no items to show or to offer.
    /// </summary>
    List<(int, int)> Prices => [.. NextLevel?.m_lstUpgradeReqItem.Select(static item => (item.ItemID, item.ItemCount)) ?? []];

    public void Init(OnTrySkillTrain onTrySkillTrain)
    {
        dOnTrySkillTrain = onTrySkillTrain;
        m_lstSkillSlot.ForEach(slot => slot.m_slot.Init(SelectSkill));
        ZVCUtil.SetBindFunction(m_csbtnToSkillMenu, StartTrain);
    }

    /// <summary>The selected skill stays so if the unit has it.</summary>
    public void SetData(ZVMUnitData? unitData)
    {
        m_UnitData = unitData;
        UnitSkillSlot.Fill(m_lstSkillSlot, unitData);
        var skills = UnitSkillSlot.Arrange(ZVMUnitSkillManager.GetUnitAllSkillTemplets(unitData)).OfType<ZVMUnitSkillTemplet>().ToList();
        // A trainer may have no skills; for other units an empty list is logged as an error.
        if (unitData is not null && skills.Count == 0 && !GrowthCandidates.IsTrainer(unitData))
        {
            Log.Error($"Unit have no skill. unitID : {unitData.m_UnitID}");
        }

        // Matched by ID because the level may have changed: with a skill selected at level 3 and
        // now at 4, this finds the entry for level 4. If the unit lacks the skill, the first one
        // is taken.
        SelectSkill(skills.Find(skill => skill.m_ID == CurrentSkillID) ?? skills.FirstOrDefault());
    }

    public void Cleanup() => SetData(null);

    /// <summary>
    /// Inventory changes affect costs and the button, so the selection and its detail are left
    /// alone.
    /// </summary>
    public void OnInventoryChange() => UpdateCosts();

    /// <summary>Called after the unit has been shown with its new level.</summary>
    public void OnSkillLevelUp(ZVMPacket_UNIT_SKILL_UPGRADE_ACK reply, GrowthBanner banner)
    {
        // Slots of other skills get false, so the effect shows on the raised skill alone.
        m_lstSkillSlot.ForEach(slot => slot.ShowEffect(slot.m_slot.CurrentSkillID == reply.skillID));
        var name = ZVMUnitSkillManager.GetSkillTemplet(reply.skillID, reply.skillLevel)?.GetSkillName() ?? "";
        // The reply holds the new level, and the old one is taken as one less: a reply of 4 shows
        // 3 and 4.
        banner.Play(name, isLevelUp: true, ("SI_PF_GROWTH_SKILL_LEVEL", reply.skillLevel - 1, reply.skillLevel));
        ZVCSoundManager.PlaySound("FX_UI_ACCOUNT_LEVEL_UP", 1, 0, 0);
        // Several levels in quick succession don't cut off the voice line; a new one starts when
        // the last has ended.
        if (!ZVCUIVoiceManager.IsPlayingVoice(m_PlayVoiceSoundID))
        {
            m_PlayVoiceSoundID = ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_GROWTH_SKILL, m_UnitData);
        }
    }

    /// <summary>For the tutorial's pointer.</summary>
    public SceneObject? GetSkillLevelSlotRect(int index) => m_lstSkillSlot.ElementAtOrDefault(index)?.m_slot.m_cbtnSlot?.Object;

    void SelectSkill(ZVMUnitSkillTemplet? skill)
    {
        // Set first, since the highlight, the prices and the check below read it.
        m_currentSkill = skill;
        m_lstSkillSlot.ForEach(slot => slot.m_slot.SetHighlight(slot.m_slot.CurrentSkillID == CurrentSkillID));
        m_Detail.SetData(m_UnitData, skill);
        UpdateCosts();
    }

    void UpdateCosts()
    {
        Bill.Show(m_lstCostItemUI, Prices);
        m_objMastered.SetActive(m_currentSkill is not null && NextLevel is null);
        // Without a next level the comparison with null is false, so the requirement is hidden.
        m_itemLimitBreak.Object.SetActive(NextLevel?.m_UnlockReqUpgrade > 0);
        if (NextLevel is { m_UnlockReqUpgrade: > 0 } next && ZVMUnitManager.GetUnitTempletBase(m_UnitData) is { } templet)
        {
            // Turns limit break levels into stars for display. If the subtraction gives 3, a skill
            // that needs limit break 2 asks for 5 stars, and a unit at limit break 1 has 4.
            var firstStars = templet.m_StarGradeMax - ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT;
            m_itemLimitBreak.SetData(
                ZVMMain.IMI_LIMITBREAK,
                firstStars + next.m_UnlockReqUpgrade,
                firstStars + m_UnitData!.m_LimitBreakLevel
            );
        }

        m_csbtnToSkillMenu.SetLock(CanTrainSkill() != NEC_OK);
    }

    ZVM_ERROR_CODE CanTrainSkill()
    {
        var user = ZVCScenManager.CurrentUserData();
        var code = ZVMUnitManager.CanGrowUnit(m_UnitData, user);
        // The order matters: the general check comes before the unit and user are taken as not
        // null, and a missing skill is caught before its ID is used.
        return code != NEC_OK ? code
            : m_currentSkill is null ? NEC_FAIL_UNIT_SKILL_NOT_EXIST
            : ZVMUnitSkillManager.CanTrainSkill(user!, m_UnitData, CurrentSkillID);
    }

    void StartTrain()
    {
        // Checked anew at the click, so the code reflects what the player holds at that moment.
        var code = CanTrainSkill();
        switch (code)
        {
            case NEC_OK:
                dOnTrySkillTrain?.Invoke(m_UnitData!.m_UnitUID, CurrentSkillID);
                break;
            case NEC_FAIL_UNIT_SKILL_NOT_ENOUGH_ITEM:
                // Opens the offer with the full price of the next level, the same list that
                // UpdateCosts shows.
                Bill.OfferMissing(Prices);
                break;
            case NEC_FAIL_UNIT_SKILL_NEED_LIMIT_BREAK or NEC_FAIL_WARFARE_DOING or NEC_FAIL_DIVE_DOING:
                ZVCPopupMessageManager.AddPopupMessage(code);
                break;
        }
    }
}
