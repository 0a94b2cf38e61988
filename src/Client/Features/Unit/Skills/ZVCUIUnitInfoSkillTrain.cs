/*
 * Lets the player pick a skill, shows what its next level costs and sends the request to train it.
 * SetData fills the slots and chooses a skill; SelectSkill stores it and refreshes the highlight,
 * the detail and the costs. The next level and the prices are worked out from the stored skill on
 * each use, so they can't go stale. CanTrainSkill decides both the button's lock and what a click
 * does. OnSkillLevelUp plays the effects once the new level is shown.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>Raises a unit's skills level by level: a tab of the unit's file, and a panel of the lab.</summary>
public sealed class ZVCUIUnitInfoSkillTrain : Component
{
    ZVMUnitData? m_UnitData;
    ZVMUnitSkillTemplet? m_SkillTemplet;
    /// <summary>
    /// The last voice played, so that quick level-ups don't talk over each other.
    /// </summary>
    int m_PlayVoiceSoundID;

    public List<UnitSkillSlot> m_lstSkillSlot = [];
    public SkillDetail m_Detail = null!;
    public List<ZVCUIItemCostSlot> m_lstCostItemUI = [];
    public ZVCUIItemCostSlot m_itemLimitBreak = null!;
    public SceneObject m_objMastered = null!;
    public ZVCUIComStateButton m_csbtnToSkillMenu = null!;

    /// <summary>
    /// The value -1 means that no skill is selected.
    /// </summary>
    public int SelectedSkillID => m_SkillTemplet?.m_ID ?? -1;

    /// <summary>
    /// Null without a selection and at the last level; UpdateCosts tells the two apart.
    /// </summary>
    ZVMUnitSkillTemplet? NextLevel =>
        m_SkillTemplet is { } skill ? ZVMUnitSkillManager.GetSkillTemplet(skill.m_ID, skill.m_Level + 1) : null;

    List<(int, int)> Prices => [.. NextLevel?.m_lstUpgradeReqItem.Select(static item => (item.ItemID, item.ItemCount)) ?? []];

    public void Init()
    {
        m_lstSkillSlot.ForEach(slot => slot.m_slot.Init(SelectSkill));
        ZVCUtil.SetBindFunction(m_csbtnToSkillMenu, OnClickSkillTrain);
    }

    /// <summary>The selected skill stays so if the unit has it.</summary>
    public void SetData(ZVMUnitData? unitData)
    {
        // Set before SelectSkill, which reads it for the detail and the costs.
        m_UnitData = unitData;
        UnitSkillSlot.Fill(m_lstSkillSlot, unitData);
        // Arrange puts a null first when there is no leader skill, and OfType drops it. The
        // default choice is thus the leader skill, or else the first of the others.
        var skills = UnitSkillSlot.Arrange(ZVMUnitSkillManager.GetUnitAllSkillTemplets(unitData)).OfType<ZVMUnitSkillTemplet>().ToList();
        // Searches by ID among the unit's present skills, so after training the selection moves to
        // the templet of the new level.
        SelectSkill(skills.Find(skill => skill.m_ID == SelectedSkillID) ?? skills.FirstOrDefault());
    }

    /// <summary>
    /// A null unit goes the usual way and leaves no skill selected.
    /// </summary>
    public void Clear() => SetData(null);

    public void OnInventoryChange() => UpdateCosts();

    /// <summary>After the unit has been shown with its new level.</summary>
    public void OnSkillLevelUp(ZVMPacket_UNIT_SKILL_UPGRADE_ACK reply, GrowthBanner banner)
    {
        // The other slots get false, which stops an effect still running from an earlier level-up.
        m_lstSkillSlot.ForEach(slot => slot.ShowEffect(slot.m_slot.CurrentSkillID == reply.skillID));
        var name = ZVMUnitSkillManager.GetSkillTemplet(reply.skillID, reply.skillLevel)?.GetSkillName() ?? "";
        // The reply carries the level reached, so 4 is announced as a step from 3 to 4.
        banner.Play(name, isLevelUp: true, ("SI_PF_GROWTH_SKILL_LEVEL", reply.skillLevel - 1, reply.skillLevel));
        ZVCSoundManager.PlaySound("FX_UI_ACCOUNT_LEVEL_UP", 1, 0, 0);
        if (!ZVCUIVoiceManager.IsPlayingVoice(m_PlayVoiceSoundID))
        {
            m_PlayVoiceSoundID = ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_GROWTH_SKILL, m_UnitData);
        }
    }

    /// <summary>For the tutorial's pointer.</summary>
    public SceneObject? GetSkillLevelSlotRect(int index) => m_lstSkillSlot.ElementAtOrDefault(index)?.m_slot.m_cbtnSlot?.Object;

    void SelectSkill(ZVMUnitSkillTemplet? skill)
    {
        // Comes first, because SelectedSkillID, NextLevel and Prices all read it.
        m_SkillTemplet = skill;
        m_lstSkillSlot.ForEach(slot => slot.m_slot.SetHighlight(slot.m_slot.CurrentSkillID == SelectedSkillID));
        m_Detail.SetData(m_UnitData, skill);
        UpdateCosts();
    }

    void UpdateCosts()
    {
        Bill.Show(m_lstCostItemUI, Prices);
        // Mastered means a selected skill with no further level; with no selection the mark stays
        // hidden.
        m_objMastered.SetActive(m_SkillTemplet is not null && NextLevel is null);
        // A missing next level compares as false here and hides the slot too.
        m_itemLimitBreak.Object.SetActive(NextLevel?.m_UnlockReqUpgrade > 0);
        if (NextLevel is { m_UnlockReqUpgrade: > 0 } next && ZVMUnitManager.GetUnitTempletBase(m_UnitData) is { } templet)
        {
            // Stars of a unit without a limit break. If the top grade were 6 and the maximum count
            // 3, that is 3, so a need of 2 with 1 done shows as 5 required and 4 reached.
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
        // The unit's own state is judged first, and the skill only if that passes; the later use
        // of user! relies on this order.
        var code = ZVMUnitManager.CanGrowUnit(m_UnitData, user);
        return code != NEC_OK ? code
            : m_SkillTemplet is null ? NEC_FAIL_UNIT_SKILL_NOT_EXIST
            : ZVMUnitSkillManager.CanTrainSkill(user!, m_UnitData, SelectedSkillID);
    }

    void OnClickSkillTrain()
    {
        // Judged anew at the click, as the state may have changed since the button was last drawn.
        var code = CanTrainSkill();
        switch (code)
        {
            case NEC_OK:
                ZVCPacketSender.Send_Packet_ZVMPacket_UNIT_SKILL_UPGRADE_REQ(m_UnitData!.m_UnitUID, SelectedSkillID);
                break;
            case NEC_FAIL_UNIT_SKILL_NOT_ENOUGH_ITEM:
                // Missing items lead to an offer for the same prices that the cost slots show.
                Bill.OfferMissing(Prices);
                break;
            // These codes are explained to the player; any not listed here end the click without a
            // message.
            case NEC_FAIL_UNIT_SKILL_NEED_LIMIT_BREAK or NEC_FAIL_WARFARE_DOING or NEC_FAIL_DIVE_DOING:
                ZVCPopupMessageManager.AddPopupMessage(code);
                break;
        }
    }
}
