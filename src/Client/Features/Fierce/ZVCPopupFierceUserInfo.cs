/*
 * Shows one player's season profile: the person and guild, a slot for each boss group, and the
 * squad, score and penalties of the chosen one. Open draws the person and then the bosses.
 * ShowBosses picks a first run and passes it to OnClickBossSlot, which also serves the clicks, so
 * both ways fill the same fields. The user's id is remembered so that callers can ask through
 * IsSameProfile whether this profile is already loaded.
 */
namespace Veltrane.Client;

/// <summary>How somebody has fought the season's bosses: the squads, the burdens that they took, and what it was worth.</summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_POPUP_FIERCE_BATTLE_INFO_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupFierceUserInfo : Popup<ZVCPopupFierceUserInfo>
{
    /// <summary>
    /// Filled by ShowCopies and handed to it again for the next profile, as are the penalty rows
    /// below.
    /// </summary>
    readonly List<ZVCUIFierceBattleBossListSlot> m_lstBossSlots = [];
    readonly List<ZVCUIFierceBattleSelfPenaltySumSlot> m_lstSumSlots = [];
    /// <summary>
    /// Set to 0 by ForgetProfile, which makes IsSameProfile fail for a real user.
    /// </summary>
    long m_lFierceUserUID;
    List<ZVMFierceProfileData> m_lstFierceProfile = [];

    public ZVCUIComStateButton m_csbtnClose = null!;
    public PointerTriggers m_evt = null!;
    public ZVCUISlotProfile m_ProfileSlot = null!;
    public Label m_lbLevel = null!;
    public Label m_lbUserName = null!;
    public Label m_lbUserCode = null!;
    public Label m_lbUserDesc = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_BadgeUI = null!;
    public Label m_lbGuildName = null!;
    public SceneObject m_rtBossSlotParents = null!;
    public ZVCUIFierceBattleBossListSlot m_pfbBossSlot = null!;
    public ShownSquad m_squad = null!;
    public Label m_ArmyOperationPower = null!;
    public Label m_ArmyAvgCost = null!;
    public Label m_lbBaseScore = null!;
    public Label m_lbBonus = null!;
    public Label m_lbTotalScore = null!;
    public SceneObject m_objNonePenalty = null!;
    public Label m_lbPenaltyTitle = null!;
    public ZVCUIFierceBattleSelfPenaltySumSlot m_pfbResultSlot = null!;
    public SceneObject m_rtResultSlotParent = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_FRIEND_INFO;

    /// <param name="fierceProfileData">None: whom it showed last.</param>
    public void Open(ZVMPacket_FIERCE_PROFILE_ACK? fierceProfileData)
    {
        if (fierceProfileData is not null)
        {
            ShowPerson(fierceProfileData);
            // Must be set before ShowBosses, which reads the runs from this field.
            m_lstFierceProfile = fierceProfileData.profileDatas;
            ShowBosses();
        }

        // A popup that is already open only gets its new content.
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public bool IsSameProfile(long userUID) => userUID == m_lFierceUserUID;

    /// <summary>The profile shown last may be out of date, so the next opening asks for it again.</summary>
    public void ForgetProfile() => m_lFierceUserUID = 0;

    protected override void InitUI()
    {
        m_ProfileSlot.Init();
        foreach (var (place, slot) in m_squad.m_lstUnit.Index())
        {
            slot.Init(place);
        }

        Bind(m_csbtnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_evt, Close);
    }

    void ShowPerson(ZVMPacket_FIERCE_PROFILE_ACK who)
    {
        var person = who.commonProfile;
        m_lFierceUserUID = person.userUid;
        m_ProfileSlot.SetProfiledata(person, null);
        m_lbUserName.Text = person.nickname ?? "";
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_FRIEND_INFO_LEVEL_ONE_PARAM", person.level);
        m_lbUserCode.Text = ZVCUtilString.GetFriendCode(person.friendCode);
        // The person wrote this text, so it goes through the chat filter before it is shown.
        m_lbUserDesc.Text = ZVCFilterManager.CheckBadChat(ZVCUtilString.GetWrittenText(who.friendIntro));
        // Hidden without a guild or with guild id 0. Badge and name are still overwritten, so
        // nothing of the person shown before remains.
        m_objGuild.SetActive(who.guildData is { guildUid: > 0 });
        m_BadgeUI.SetData(who.guildData?.badgeId ?? 0);
        m_lbGuildName.Text = who.guildData?.guildName ?? "";
    }

    void ShowBosses()
    {
        foreach (var (slot, run) in m_lstBossSlots.ShowCopies(m_lstFierceProfile, m_pfbBossSlot, m_rtBossSlotParents))
        {
            slot.SetData(run.fierceBossGroupId);
            slot.SetHasRecord(run.totalPoint > 0);
            // A group without points gets no click action. Each action holds the run of its own
            // slot, as the loop variable is new in every round.
            ZVCUtil.SetBindFunction(slot.m_csbtnBtn, run.totalPoint > 0 ? () => OnClickBossSlot(run) : null);
        }

        var current = ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr().CurBossGroupID;
        // Prefers the group selected in the season manager, if this person has points there, and
        // otherwise takes the first run with points.
        var first =
            m_lstFierceProfile.Find(run => run.fierceBossGroupId == current && run.totalPoint > 0)
            ?? m_lstFierceProfile.Find(static run => run.totalPoint > 0);
        // When no run has points, an empty one is shown, so the squad and scores of the last
        // person do not stay on screen.
        OnClickBossSlot(first ?? new());
    }

    void OnClickBossSlot(ZVMFierceProfileData run)
    {
        // Goes through all slots, so the mark also leaves the one chosen before.
        m_lstBossSlots.ForEach(slot => slot.OnClicked(slot.m_fierceBossGroupID == run.fierceBossGroupId));
        m_squad.Show(run.profileDeck);
        m_ArmyOperationPower.Text = $"{run.operationPower:N0}";
        m_ArmyAvgCost.Text = $"{run.profileDeck?.CalculateSummonCost() ?? 0:0.00}";
        // The total includes the penalty points: 12000 with 2000 from penalties leaves a base
        // score of 10000.
        m_lbBaseScore.Text = $"{run.totalPoint - run.penaltyPoint:N0}";
        m_lbTotalScore.Text = $"{run.totalPoint:N0}";
        // Ids without a templet are dropped, so they count neither for the bonus nor for the rows.
        var penalties = run.penaltyIds.Select(ZVMFiercePenaltyTemplet.Find).OfType<ZVMFiercePenaltyTemplet>().ToList();
        m_lbBonus.Text = ZVCUIFierceBattleSelfPenaltySumSlot.Describe(ZVCUIFierceBattleSelfPenaltySumSlot.BonusOf(penalties));
        m_objNonePenalty.SetActive(penalties.Count == 0);
        m_lbPenaltyTitle.Object.SetActive(penalties.Count > 0);
        // The last penalty's type decides the title for the whole list. An empty list falls to the
        // second text, but the title is hidden then.
        m_lbPenaltyTitle.Text = ZVCStringTable.GetString(
            penalties is [.., { FiercePenaltyType: FiercePenalty.BUFF }]
                ? "SI_PF_FIERCE_BATTLE_PENALTY_SUBTITLE_1"
                : "SI_PF_FIERCE_BATTLE_PENALTY_SUBTITLE_2"
        );
        foreach (var (row, penalty) in m_lstSumSlots.ShowCopies(penalties, m_pfbResultSlot, m_rtResultSlotParent))
        {
            row.SetData(penalty);
        }
    }
}
