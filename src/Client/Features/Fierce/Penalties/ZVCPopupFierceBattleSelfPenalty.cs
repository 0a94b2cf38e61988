/*
 * Edits the set of penalties for the current boss and keeps it only when confirmed. Open reads the
 * stored keys from the season's data manager into chosen, the working copy from which the marks
 * and sums are drawn. A toggle goes through ChangeUI and UpdateUI, which rebuilds the groups of
 * that kind; a click on a step goes through OnClickPenalty and ShowChoice, which redraws marks,
 * sum rows and total. Changing the kind empties the working copy, so burdens and favours are not
 * mixed by clicking. OnClickConfirm hands the keys back to the manager.
 */
namespace Veltrane.Client;

/// <summary>
/// What the player takes upon the squad against a boss's nightmare form: burdens for more points, or favours for fewer. The choice stays on
/// the device until a battle starts.
/// </summary>
[ScreenLayout("ab_ui_zvm_ui_fierce_battle", "ZVM_UI_POPUP_FIERCE_BATTLE_PEN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupFierceBattleSelfPenalty : Popup<ZVCPopupFierceBattleSelfPenalty>
{
    const string Burdens = "SI_PF_FIERCE_BATTLE_PENALTY_SELECT_DEBUFF";
    const string Favours = "SI_PF_FIERCE_BATTLE_PENALTY_SELECT_BUFF";

    readonly List<ZVCUIFierceBattleSelfPenaltyContent> groups = [];
    readonly List<ZVCUIFierceBattleSelfPenaltySumSlot> sums = [];
    List<ZVMFiercePenaltyTemplet> chosen = [];

    /// <summary>None until the player has looked at one.</summary>
    FiercePenalty? kind;

    Action? m_dCallBack;

    public Image m_imgBoss = null!;
    public Label m_lbBossLv = null!;
    public Label m_lbBossName = null!;
    public List<Image> m_lstClearLevel = [];
    public Label m_lbSelectDesc = null!;
    public ZVCUIComToggle m_ctglBuff = null!;
    public ZVCUIComToggle m_ctglDeBuff = null!;
    public SceneObject m_objNoneSelected = null!;
    public ZVCUIFierceBattleSelfPenaltyContent m_pfbSlot = null!;
    public SceneObject m_rtSlotsParent = null!;
    public ZVCUIFierceBattleSelfPenaltySumSlot m_pfbResultSlot = null!;
    public SceneObject m_rtResultSlotParent = null!;
    public SceneObject m_objNoneResult = null!;
    public Label m_lbTotalPercent = null!;
    public Label m_lbTotalDesc = null!;
    public ZVCUIComStateButton m_csbtnReset = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;

    static ZVCFierceBattleSupportDataMgr Season => ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();

    /// <param name="callback">The choice has been kept.</param>
    public void Open(Action? callback)
    {
        m_dCallBack = callback;
        chosen = [.. Season.GetSelfPenalty().Select(ZVMFiercePenaltyTemplet.Find).OfType<ZVMFiercePenaltyTemplet>()];
        // Set before the toggles are: ChangeUI ignores the kind that is already current, whereas
        // with another kind a change raised by Select would empty the loaded choice. With nothing
        // stored the kind stays null and both toggles are off.
        kind = chosen.FirstOrDefault()?.FiercePenaltyType;
        m_ctglBuff.Select(kind == FiercePenalty.BUFF, bForce: true);
        m_ctglDeBuff.Select(kind == FiercePenalty.DEBUFF, bForce: true);
        ShowBoss();
        UpdateUI();
        UIOpened();
    }

    /// <summary>A choice half made is not thrown away by a slip of the key.</summary>
    public override void OnBackButton() { }

    protected override void InitUI()
    {
        Bind(m_csbtnConfirm, OnClickConfirm, HotkeyEventType.Confirm);
        Bind(m_csbtnReset, OnClickReset);
        Bind(m_csbtnCancel, Close);
        ZVCUtil.SetToggleValueChangedDelegate(m_ctglBuff, isOn => ChangeUI(isOn, FiercePenalty.BUFF));
        ZVCUtil.SetToggleValueChangedDelegate(m_ctglDeBuff, isOn => ChangeUI(isOn, FiercePenalty.DEBUFF));
    }

    /// <summary>
    /// Takes the rows of this kind whose battle condition is meant for these penalties, one list
    /// per group; a row without a condition fails the test. Within a group only the first row of
    /// each condition stays. GroupBy yields no empty groups, so the component of a group can read
    /// its title from the first entry.
    /// </summary>
    static List<List<ZVMFiercePenaltyTemplet>> GroupsOf(FiercePenalty kind) =>
        [
            .. ZVMFiercePenaltyTemplet
                .Values.Where(one =>
                    one.FiercePenaltyType == kind
                    && one.battleCondition?.m_UseContentsType == ZVMBattleConditionTemplet.USE_CONTENT_TYPE.UCT_FIERCE_PENALTY
                )
                .GroupBy(static one => one.PenaltyGroupID)
                .Select(static group => group.DistinctBy(static one => one.battleCondition).ToList()),
        ];

    void ShowBoss()
    {
        var (group, level) = (Season.CurBossGroupID, Season.GetPlayableLevel());
        m_imgBoss.Sprite = ZVCUIFierceBattleBossListSlot.PictureOf(ZVMFierceBossGroupTemplet.GetBossGroupTemplet(group, level));
        m_lbBossName.Text = Season.GetCurBossName();
        m_lbBossLv.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level);
        ChallengeLevels.Colour(m_lstClearLevel, Season.GetClearLevel());
    }

    void ChangeUI(bool isOn, FiercePenalty shown)
    {
        // An off event, or an on event for the current kind, changes nothing; otherwise a repeated
        // report would wipe the choice.
        if (isOn && kind != shown)
        {
            (kind, chosen) = (shown, []);
            UpdateUI();
        }
    }

    void UpdateUI()
    {
        m_lbSelectDesc.Text = ZVCStringTable.GetString(
            kind switch
            {
                FiercePenalty.BUFF => Favours,
                FiercePenalty.DEBUFF => Burdens,
                _ => "SI_PF_FIERCE_BATTLE_PENALTY_SELECT_INFO_TEXT",
            }
        );
        m_objNoneSelected.SetActive(kind is null);
        var penalties = kind is { } shown ? GroupsOf(shown) : [];
        foreach (var (row, levels) in groups.ShowCopies(penalties, m_pfbSlot, m_rtSlotsParent))
        {
            row.SetData(levels, OnClickPenalty);
        }

        // Last, because the marks are worked out from the penalties that SetData has just put into
        // the slots.
        ShowChoice();
    }

    void ShowChoice()
    {
        groups.ForEach(row => row.ShowChoice(chosen));
        foreach (var (row, penalty) in sums.ShowCopies(chosen, m_pfbResultSlot, m_rtResultSlotParent))
        {
            row.SetData(penalty);
        }

        m_objNoneResult.SetActive(chosen.Count == 0);
        // Rates of 300 and 200 add up to 500 and give a bonus of 5. At 0 the description below is
        // hidden.
        var bonus = ZVCUIFierceBattleSelfPenaltySumSlot.BonusOf(chosen);
        m_lbTotalPercent.Text = ZVCUIFierceBattleSelfPenaltySumSlot.Describe(bonus);
        m_lbTotalDesc.Object.SetActive(bonus != 0);
        m_lbTotalDesc.Text = ZVCStringTable.GetString(
            bonus < 0 ? "SI_PF_FIERCE_BATTLE_PENALTY_SELECT_DEBUFF_POINT" : "SI_PF_FIERCE_BATTLE_PENALTY_SELECT_BUFF_POINT"
        );
    }

    /// <summary>One step of each group: another one takes its place, the same again takes it back.</summary>
    void OnClickPenalty(ZVMFiercePenaltyTemplet penalty)
    {
        // Replacing in place keeps the order of the sum rows: with groups A and B chosen, another
        // step of A still comes before B.
        var place = chosen.FindIndex(one => one.PenaltyGroupID == penalty.PenaltyGroupID);
        if (place < 0)
        {
            chosen.Add(penalty);
        }
        else if (chosen[place] == penalty)
        {
            chosen.RemoveAt(place);
        }
        else
        {
            chosen[place] = penalty;
        }

        ShowChoice();
    }

    void OnClickReset()
    {
        chosen.Clear();
        ShowChoice();
    }

    void OnClickConfirm()
    {
        // Without a kind the store is not touched. With a kind but nothing chosen, as after a
        // reset, SetSelfPenalty gets an empty list and deletes the entry. The callback runs in
        // either case, and before the popup closes.
        if (kind is not null)
        {
            Season.SetSelfPenalty(chosen.ConvertAll(static one => one.Key));
        }

        m_dCallBack?.Invoke();
        Close();
    }
}
