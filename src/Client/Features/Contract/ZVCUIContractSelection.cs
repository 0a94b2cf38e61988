/*
 * Shows the units drawn for a selectable contract and lets the player change the pool or confirm
 * it. Open fills the screen from a state and can be called again while it is open, to show another
 * pool. InitUI binds the buttons, which act on the templet that Open stored, so they rely on a
 * successful Open. The screen only sends requests, and the held state changes when the server
 * answers.
 */
using ClientPacket.Contract;

namespace Veltrane.Client;

/// <summary>The ten applicants of a selectable contract, to be hired or sent away for ten others.</summary>
[ScreenLayout(ZVCUIContractV3.ASSET_BUNDLE_NAME, "ZVM_UI_CONTRACT_V2_SELECTION_BEGINNER_RESULT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIContractSelection : SingleScreen<ZVCUIContractSelection>
{
    /// <summary>
    /// Null until an Open succeeds, which the button handlers count on not being the case.
    /// </summary>
    SelectableContractTemplet? m_SelectableContractTemplet;

    public Label TOP_TEXT = null!;
    public Label PROCEEDING_COUNT_TEXT = null!;

    /// <summary>Each holds a card, and plays the entrance that belongs to the card's grade.</summary>
    public List<Animator> ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT = null!;
    public ZVCUIComStateButton SELECTION_BEGINNER_RESULT_Button01 = null!;
    public ZVCUIComStateButton SELECTION_BEGINNER_RESULT_Button02 = null!;
    public ZVCUIPriceTag m_Price = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_CONTRACT;

    public void Open(ZVMSelectableContractState? state)
    {
        // Refuses before anything is touched, so a bad state leaves the screen as it was. More
        // units than slots is refused too, since some applicants would stay unseen.
        if (
            state is null
            || state.unitIdList.Count > ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT.Count
            || SelectableContractTemplet.Find(state.contractId) is not { } contract
        )
        {
            return;
        }

        m_SelectableContractTemplet = contract;
        Object.Show();
        TOP_TEXT.Text = ZVCStringTable.GetString("SI_PF_CONTRACT_SELECTION_TITLE", contract.GetContractName());
        PROCEEDING_COUNT_TEXT.Text = $"{state.unitPoolChangeCount}/{contract.m_UnitPoolChangeCount}";
        // Locks the change button when no change is left: at 10 of 10 it is locked, at 9 of 10 it
        // isn't.
        SELECTION_BEGINNER_RESULT_Button01.SetLock(state.unitPoolChangeCount >= contract.m_UnitPoolChangeCount);
        // Hides the tag when hiring is free, which also hides a price left from an earlier
        // contract.
        m_Price.Object.SetActive(contract.m_RequireItem is { Count: > 0 });
        if (contract.m_RequireItem is { Count: > 0 } price)
        {
            m_Price.SetData(price.ItemId, price.Count32);
        }

        foreach (var (index, seat) in ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT.Index())
        {
            // The state has only unit ids, so dummy units are made for the cards. Slots past the
            // end of the list get null and are hidden: 8 units in 10 slots leave the last two
            // empty.
            Seat(seat, index < state.unitIdList.Count ? ZVCUtil.MakeDummyUnit(state.unitIdList[index]) : null);
        }

        // A new pool arrives while the screen is open, and it mustn't be registered a second time.
        if (!IsOpen)
        {
            UIOpened();
        }

        // A game event waiting for this screen is let go on, and the tutorial is asked for only
        // when none waits.
        if (ZVCGameEventManager.IsWaiting())
        {
            ZVCGameEventManager.WaitFinished();
        }
        else
        {
            ZVCTutorialManager.TutorialRequired(TutorialPoint.ContractSelection);
        }
    }

    public override void CloseInternal()
    {
        Object.Hide();
        // Closing releases a waiting event as well, so it isn't held up by a screen that is gone.
        if (ZVCGameEventManager.IsWaiting())
        {
            ZVCGameEventManager.WaitFinished();
        }
    }

    protected override void InitUI()
    {
        // Reads the templet when the player agrees, so the request goes to the contract shown at
        // that time.
        ZVCUtil.SetBindFunction(
            SELECTION_BEGINNER_RESULT_Button01,
            () =>
                Prompts.AskText(
                    ZVCUtilString.GET_STRING_SELECTABLE_CONTRACT_UNIT_POOL_CHANGE_CONFIRM,
                    () => ZVCPacketSender.Send_ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ(m_SelectableContractTemplet!.Key)
                )
        );
        // Passes the templet on at the click, so the boxes that follow stay with that contract.
        ZVCUtil.SetBindFunction(SELECTION_BEGINNER_RESULT_Button02, () => AskToConfirm(m_SelectableContractTemplet!));
    }

    static void Seat(Animator seat, ZVMUnitData? unit)
    {
        seat.Object.SetActive(unit is not null);
        if (unit is not null && seat.Object.GetComponentBelow<ZVCUIUnitSelectListSlot>() is { } card)
        {
            card.Init();
            card.SetDataForContractSelection(unit);
            // The state names double as grades: SSR and SR have their own entrance, and lower
            // grades or an unknown unit play NONE.
            seat.Play(
                ZVMUnitManager.GetUnitTempletBase(unit.m_UnitID)?.m_ZVM_UNIT_GRADE switch
                {
                    ZVM_UNIT_GRADE.NUG_SSR => "SSR",
                    ZVM_UNIT_GRADE.NUG_SR => "SR",
                    _ => "NONE",
                }
            );
        }
    }

    static void AskToConfirm(SelectableContractTemplet contract)
    {
        var notice = ZVCUtilString.GET_STRING_NOTICE;
        // Without a price a plain question is enough. With one, the player's means decide between
        // a box that can confirm and one that only informs.
        if (contract.m_RequireItem is not { ItemId: > 0, Count: > 0 } price)
        {
            ZVCPopupOKCancel.OpenOKCancelBox(notice, ZVCUtilString.GET_STRING_SELECTABLE_CONTRACT_CONFIRM, Confirm);
        }
        else if (Bill.CanPay((price.ItemId, price.Count)))
        {
            ZVCPopupResourceConfirmBox.Instance?.Open(
                notice,
                ZVCUtilString.GET_STRING_SELECTABLE_CONTRACT_USE_ITEM,
                price.ItemId,
                price.Count32,
                Confirm
            );
        }
        else
        {
            // The null callback means that this box can't send the request.
            ZVCPopupResourceConfirmBox.Instance?.Open(
                notice,
                ZVCStringTable.GetString("SI_DP_SELECTABLE_CONTRACT_NOT_ENOUGH", price.Templet?.GetItemName()),
                price.ItemId,
                price.Count32,
                null
            );
        }

        // Shared by the free and the paid path, so both send the same request.
        void Confirm() => ZVCPacketSender.Send_ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ(contract.Key);
    }
}
