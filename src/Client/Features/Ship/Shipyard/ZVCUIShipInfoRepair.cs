/*
 * Takes a ship's next growth step from display to request. SetData makes a new ShipRepairInfo and
 * UpdateUI draws the tab from it; the level buttons and the material picker write their choice
 * into that record and have UpdateUI run again. The step button checks the step and opens the
 * popup, whose confirmation leads to Send and the matching request. The reply to an upgrade comes
 * back through OnRecv, which relies on the record that Send kept. Init has to run once before the
 * buttons respond.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>The shipyard's tab of a ship's file: the next step of its growth, what that brings and what it costs.</summary>
public sealed partial class ZVCUIShipInfoRepair : Component
{
    ShipRepairInfo? m_curShipRepairInfo;

    /// <summary>What an upgrade was asked with; the tab has moved on by the time of the reply.</summary>
    ShipRepairInfo? confirmedUpgrade;

    public ZVCUIHangarShipyardLevelup m_Levelup = null!;
    public ZVCUIHangarShipyardUpgrade m_Upgrade = null!;
    public ZVCUIHangarShipyardLimitBreak m_LimitBreak = null!;
    public Label m_lbCost = null!;
    public List<GrowthRow> m_lstStat = [];
    public ZVCUIShipInfoSkillPanel m_SkillPanel = null!;
    public List<ZVCUIItemCostSlot> m_lstCost = [];
    public SceneObject m_objCostShip = null!;
    public ZVCUISlot m_CostShipSlot = null!;
    public ZVCUIComStateButton m_btnCostShip = null!;
    public ZVCUIComStateButton m_btnStep = null!;
    public Label m_lbStep = null!;
    public Label m_lbCredit = null!;

    public RepairState Status => m_curShipRepairInfo?.eRepairState ?? RepairState.None;

    /// <summary>
    /// Used for the step button and the popup's title, so that both name the step alike; LevelUp
    /// and None share the default text.
    /// </summary>
    public static string TitleKeyOf(RepairState state) =>
        state switch
        {
            RepairState.Upgrade => "SI_DP_HANGAR_SHIPYARD_POPUP_UPGRADE_TITLE",
            RepairState.LimitBreak => "SI_PF_SHIP_LIMITBREAK",
            _ => "SI_PF_HANGAR_LVUP",
        };

    /// <summary>
    /// Looks the ship up anew at each call. A UID with no ship behind it only hides the slot and
    /// leaves its former content in place.
    /// </summary>
    public static void ShowCostShip(ZVCUISlot slot, long uid)
    {
        var ship = ZVCScenManager.CurrentUserData()?.m_ArmyData.GetShipFromUID(uid);
        slot.Object.SetActive(ship is not null);
        if (ship is not null)
        {
            slot.SetData(ZVCUISlot.SlotData.MakeUnitData(ship), bShowName: false, bShowNumber: false, bEnableLayoutElement: false, null);
        }
    }

    public void Init(Action onSkillInfo)
    {
        m_Levelup.Init(UpdateUI);
        m_SkillPanel.Init(onSkillInfo);
        ZVCUtil.SetBindFunction(m_btnCostShip, OpenCostShipPicker);
        ZVCUtil.SetBindFunction(m_btnStep, OnClickStep);
    }

    /// <summary>Target level and material ship are forgotten.</summary>
    public void SetData(ZVMUnitData ship)
    {
        m_curShipRepairInfo = new(ship);
        UpdateUI();
    }

    public void UpdateUI()
    {
        if (m_curShipRepairInfo is not { } info || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // Step is built afresh at each read from the current target level or material ship; this
        // one is kept for the lock below, and its preview for stats and skills.
        var (step, after) = (info.Step, info.Step.Preview());
        m_Levelup.UpdateShipData(info);
        m_Upgrade.UpdateShipData(info);
        m_LimitBreak.UpdateShipData(info);
        ShipStats.Compare(m_lstStat, info.ShipData, after);
        m_SkillPanel.SetData(info.ShipData, after);
        Bill.Show(m_lstCost, info.dicMaterialList);
        Bill.ShowPrice(m_lbCredit, info.iNeedCredit);
        m_objCostShip.SetActive(info.eRepairState == RepairState.LimitBreak);
        // ActiveSelf was set one line earlier and stands for the limit break state here; read
        // before that, it would still tell of the previous drawing.
        m_lbCost.Text = ZVCStringTable.GetString(m_objCostShip.ActiveSelf ? "SI_PF_HANGAR_UPGRADE_COST_2" : "SI_PF_HANGAR_UPGRADE_COST");
        ShowCostShip(m_CostShipSlot, info.m_SelectedCostShipUID);
        m_lbStep.Text = ZVCStringTable.GetString(TitleKeyOf(info.eRepairState));
        m_btnStep.SetLock(step.Check(user) != NEC_OK);
    }

    /// <summary>
    /// Reacts only if the reply is about the ship of the last upgrade sent. Skill count and old
    /// level limit come from the kept record, because the army already holds the upgraded ship when
    /// this is called.
    /// </summary>
    public void OnRecv(ZVMPacket_SHIP_UPGRADE_ACK sPacket)
    {
        if (confirmedUpgrade is { } info && sPacket.shipUnitData is { } ship && ship.m_UnitUID == info.ShipData.m_UnitUID)
        {
            ZVCUIGameResultGetUnit.ShowShipTranscendence(ship, info.iCurSkillCnt, info.iCurShipMaxLevel, info.iNextShipMaxLevel);
        }
    }

    void OnClickStep()
    {
        // The step is caught together with its record, and the same instance is handed to Send
        // after the popup, so what was checked is what goes out, even if the tab shows another
        // ship by then.
        if (m_curShipRepairInfo is not { Step: var step } info || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        switch (step.Check(user))
        {
            case NEC_OK:
                ZVCUIHangarShipyardPopup.Instance?.Open(info, () => Send(step));
                break;
            case NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID:
                Prompts.Say("SI_PF_SHIP_LIMITBREAK_NOT_CHOICE_SHIP");
                break;
            // Both item errors lead to the same offer, worked out from the step's full price,
            // credits included.
            case NEC_FAIL_INVALID_ITEM_ID or NEC_FAIL_INSUFFICIENT_ITEM:
                Bill.OfferMissing(step.Price);
                break;
            case var refusal:
                ZVCPopupMessageManager.AddPopupMessage(refusal);
                break;
        }
    }

    void Send(ShipStep step)
    {
        switch (step)
        {
            case ShipStep.LevelUp(var ship, var level):
                ZVCPacketSender.Send_ZVMPacket_SHIP_LEVELUP_REQ(ship.m_UnitUID, level);
                break;
            case ShipStep.Upgrade(var ship, var nextShipID):
                // Only an upgrade needs its record kept; the handler of the limit break reply
                // gathers the old values from the army itself.
                confirmedUpgrade = m_curShipRepairInfo;
                ZVCPacketSender.Send_ZVMPacket_SHIP_UPGRADE_REQ(ship.m_UnitUID, nextShipID);
                break;
            case ShipStep.LimitBreak(var ship, var materialUID):
                ZVCPacketSender.Send_ZVMPacket_LIMIT_BREAK_SHIP_REQ(ship.m_UnitUID, materialUID);
                break;
        }
    }

    void OpenCostShipPicker()
    {
        // Opens only for a limit break that has a row, since the row lists the ship IDs that may
        // be used up.
        if (
            m_curShipRepairInfo is not { Step: ShipStep.LimitBreak { Row: { } row } } info
            || ZVCUIUnitSelectList.OpenNewInstance() is not { } picker
        )
        {
            return;
        }

        var options = ZVCUIShipInfo.MakeShipListOptions() with { m_bShowShipBuildShortcut = true };
        // Without this, the ship could be offered as its own material whenever its ID is among
        // those of the row.
        options.setExcludeUnitUID = [info.ShipData.m_UnitUID];
        options.setOnlyIncludeUnitID = [.. row.ListMaterialShipId];
        options.m_SortOptions.bUseDeckedState = options.m_SortOptions.bUseLockedState = true;
        // Only the first UID is used, so the picker has to answer with at least one.
        picker.Open(options, uids => OnChosen(uids[0]));

        void OnChosen(long uid)
        {
            // A material ship of level 2 or more has growth to lose, so the player is asked first;
            // at level 1 it is taken at once.
            if (ZVCScenManager.CurrentUserData()?.m_ArmyData.GetShipFromUID(uid) is { m_UnitLevel: > 1 })
            {
                Prompts.AskForGood("SI_PF_SHIP_LIMITBREAK_WARNING", () => Take(uid));
            }
            else
            {
                Take(uid);
            }
        }

        // Puts the choice into the current record, from which Step carries it on to price, check
        // and request; UpdateUI must follow to show it.
        void Take(long uid)
        {
            picker.Close();
            m_curShipRepairInfo?.m_SelectedCostShipUID = uid;
            UpdateUI();
        }
    }
}
