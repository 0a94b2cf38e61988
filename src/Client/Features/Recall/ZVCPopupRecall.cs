/*
 * Open looks up the templet, lists the rewards and clears the target; for a unit,
 * OnClickTargetUnitSlot then offers the units of the templet's exchange group, and the choice
 * comes back through SetTarget. OnClickOK checks target and period again, asks for confirmation,
 * and OnConfirm passes the recall to RecallSequence, which waits for the equipment to come off
 * before it sends the request. The unit, its templet and the target id are shared by all these
 * steps, so Open must have succeeded before any of them runs.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVCRecallManager;

namespace Veltrane.Client;

/// <summary>What comes back for a unit or ship, and for a unit the choice of who comes in its place.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_RECALL", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupRecall : Popup<ZVCPopupRecall>
{
    ZVMUnitData m_ZVMUnitData = new();
    ZVMRecallTemplet? m_RecallTemplet;
    /// <summary>
    /// Unit id of the replacement; 0 means none chosen, which is the value a ship is sent with.
    /// </summary>
    int m_TargetUnitID;

    public Label m_lbSourceType = null!;
    public SceneObject m_objUnit = null!;
    public ZVCUIUnitSelectListSlot m_slotSourceUnit = null!;
    public ZVCUIUnitSelectListSlot m_slotTargetUnit = null!;
    public SceneObject m_objShip = null!;
    public ZVCUIShipSelectListSlot m_slotSourceShip = null!;
    public List<ZVCPopupRecallSlot> m_lstRewardSlot = [];
    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnOK = null!;

    bool IsShip => ZVMUnitManager.GetUnitTempletBase(m_ZVMUnitData)?.IsShip() == true;

    public void Open(ZVMUnitData unitData)
    {
        (m_ZVMUnitData, m_RecallTemplet) = (unitData, FindTemplet(unitData, ZVCSynchronizedTime.GetServerUTCTime()));
        // Returning before UIOpened means that a unit without a templet opens no popup.
        if (m_RecallTemplet is null)
        {
            Log.Error($"RecallTemplet is null - ID : {unitData.m_UnitID}");
            return;
        }

        m_lbSourceType.Text = GetString(IsShip ? "SI_PF_COLLECTION_SHIP" : "SI_PF_COLLECTION_EMPLOYEE");
        m_objUnit.SetActive(!IsShip);
        m_objShip.SetActive(IsShip);
        (IsShip ? m_slotSourceShip : (ZVCUIUnitSelectListSlotBase)m_slotSourceUnit).SetData(unitData, ZVMDeckIndex.None, false, null);
        // A ship loses the rows that bring nothing, while a unit keeps all four, and an empty one
        // shows its empty sign.
        var rewards = IsShip ? ShipRewards(unitData).FindAll(static row => row.Items.Count > 0) : UnitRewards(unitData);
        foreach (var (row, reward) in m_lstRewardSlot.ShowFor(rewards))
        {
            row.SetData(GetString(reward.Title), reward.Items);
        }

        // The popup is reused, so a target picked for an earlier unit must be cleared here, or it
        // could be sent for this one.
        SetTarget(0);
        UIOpened();
    }

    public override void CloseInternal()
    {
        // If the popup closes while unequip replies are still due, the waiting recall is dropped
        // and the replies that follow send nothing.
        RecallSequence.Cancel();
        Object.Hide();
    }

    protected override void InitUI()
    {
        m_slotSourceUnit.Init();
        m_slotTargetUnit.Init();
        m_slotSourceShip.Init();
        Bind(m_btnCancel, Close);
        Bind(m_btnOK, OnClickOK);
    }

    static List<(string Title, List<ZVMItemMiscData> Items)> UnitRewards(ZVMUnitData unit) =>
        [
            ("SI_DP_SORT_LEVEL", ConvertUnitExpToResources(unit)),
            ("SI_DP_LAB_MENU_NAME_LDS_UNIT_LIMITBREAK", ConvertLimitBreakToResources(unit)),
            ("SI_DP_LAB_MENU_NAME_LDS_UNIT_SKILL_TRAIN", ConvertSkillToResources(unit)),
            ("SI_PF_BASE_MENU_PERSONNEL_LIFETIME_TEXT", ConvertUnitLifeTimeToResource(unit)),
        ];

    static List<(string Title, List<ZVMItemMiscData> Items)> ShipRewards(ZVMUnitData ship) =>
        [
            ("SI_DP_HANGAR_BUILD", ConvertShipBuildToResource(ship)),
            ("SI_DP_HANGAR_SHIPYARD", ConvertShipToResources(ship)),
            ("SI_DP_LAB_MENU_NAME_LDS_UNIT_LIMITBREAK", ConvertLimitBreakToResources(ship)),
        ];

    void SetTarget(int unitID)
    {
        m_TargetUnitID = unitID;
        // A ship has no replacement to choose, so its button is open at once; a unit's opens with
        // the first target.
        m_btnOK.SetLock(!IsShip && unitID == 0);
        if (ZVMUnitTempletBase.Find(unitID) is { } target)
        {
            m_slotTargetUnit.SetData(target, 1, false, (_, _, _, _, _) => OnClickTargetUnitSlot());
        }
        else
        {
            m_slotTargetUnit.SetSelectResource(false, (_, _, _, _, _) => OnClickTargetUnitSlot());
        }
    }

    void OnClickTargetUnitSlot()
    {
        var options = SparePicker.MakeOptions();
        (options.m_UnitSelectListMode, options.m_bHideUnitCount) = (ZVCUIUnitSelectList.eUnitSelectListMode.CUSTOM_LIST, true);
        // A group that is not found becomes an empty list, so the id set below is empty, not null.
        var offers = ZVMRecallUnitExchangeTemplet.GetUnitGroupTemplet(m_RecallTemplet!.UnitExchangeGroupId) ?? [];
        options.m_SortOptions.setOnlyIncludeUnitID = [.. offers.Select(static offer => offer.UnitId)];
        SparePicker.Open(options, OnUnitSelected, keepsPopup: true);
    }

    /// <summary>The made-up entries of such a list have their unit's id as their uid.</summary>
    void OnUnitSelected(List<long> chosen)
    {
        SparePicker.Close();
        // An empty choice gives 0, which clears the target and locks the button again.
        SetTarget((int)chosen.FirstOrDefault());
    }

    void OnClickOK()
    {
        // The period is tested here as well as on opening, because it can run out while the player
        // is choosing.
        if (!IsShip && m_TargetUnitID == 0)
        {
            ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_WARNING", "SI_PF_RECALL_ERROR_ALT_UNIT_SELECT");
        }
        else if (!IsValidTime(m_RecallTemplet!, ZVCSynchronizedTime.GetServerUTCTime()))
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_RECALL_PERIOD_EXPIRED);
        }
        else
        {
            Prompts.WarnText(MakeQuestion(), OnConfirm);
        }
    }

    string MakeQuestion()
    {
        var (templet, period) = (ZVMUnitManager.GetUnitTempletBase(m_ZVMUnitData)!, m_RecallTemplet!.IntervalTemplet!);
        // A ship is named by its name alone, a unit by title and name.
        var who = IsShip ? $"[{templet.GetUnitName()}]" : $"[{templet.GetUnitTitle()}] [{templet.GetUnitName()}]";
        var left = ZVCSynchronizedTime.GetTimeLeftString(period.GetEndDateUtc());
        var dates = GetString(
            "SI_PF_RECALL_FINAL_CHECK_POPUP_DATE",
            ZVCUtilString.GetDateString(period.GetStartDate()),
            ZVCUtilString.GetDateString(period.GetEndDate()),
            left
        );
        return $"{who}\n{GetString("SI_PF_RECALL_FINAL_CHECK_POPUP_DESC")}\n{dates}";
    }

    /// <summary>
    /// If UnEquipAllItems returns 2, the request goes out at the second OnUnequipComplete; if it
    /// returns 0, it goes out at once.
    /// </summary>
    void OnConfirm() => ZVCRecallManager.UnEquipAndRecall(m_ZVMUnitData, m_TargetUnitID);
}
