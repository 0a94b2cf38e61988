/*
 * Shows a player a set of units that he may redraw a limited number of times and then take for a
 * price. ChangePool and Confirm both begin with Open, which checks the contract and hands out the
 * one state record in the player's lobby. The first draw ties that record to a contract and makes
 * it active; Confirm ends that, and Open then refuses. Until Confirm hires them, the units are
 * mere ids.
 */
using ClientPacket.Contract;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The one contract in a player's life whose ten units may be drawn anew before they are taken.</summary>
sealed class SelectableContracts : Feature
{
    public SelectableContracts(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ>(ChangePool);
        Change<ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ>(Confirm);
    }

    static (SelectableContractTemplet Contract, ZVMSelectableContractState State) Open(Player player, int id)
    {
        var contract = SelectableContractTemplet.Find(id) ?? throw new RefusedException(NEC_FAIL_CONTRACT_TEMPLET_NULL);
        var state = player.Record.Lobby.selectableContractState;
        Contracts.CheckOpen(player, contract);
        RefusedException.Unless(state.contractId == 0 || (state.contractId == id && state.isActive), NEC_FAIL_CONTRACT_CLOSED);
        return (contract, state);
    }

    static ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_ACK ChangePool(Player player, ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_REQ request)
    {
        var (contract, state) = Open(player, request.contractId);
        // Compares the count before raising it, so a limit of 3 allows three draws, the first
        // included.
        RefusedException.Unless(
            state.unitPoolChangeCount++ < contract.m_UnitPoolChangeCount,
            NEC_FAIL_SELECTABLE_CONTRACT_POOL_CHANGE_COUNT_OVER
        );
        (state.contractId, state.isActive) = (contract.Key, true);
        // Each lottery of the pool decides one unit, and the new list replaces the one shown
        // before.
        state.unitIdList = [.. contract.UnitPoolTemplet!.Lotteries.Select(static slot => slot.Decide().UnitTemplet!.m_UnitID)];
        return new() { selectableContractState = state };
    }

    static ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_ACK Confirm(Player player, ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_REQ request)
    {
        var (contract, state) = Open(player, request.contractId);
        // Open also lets through a player who has not begun, with contractId 0; this refuses him,
        // as he has no units to take.
        RefusedException.Unless(state.isActive, NEC_FAIL_SELECTABLE_CONTRACT_POOL_IS_EMPTY);
        state.isActive = false;
        player.Report(ZVM_MISSION_COND.UNIT_CONTRACT, state.unitIdList.Count, contract.Key);
        return new()
        {
            contractId = contract.Key,
            costItems = contract.m_RequireItem is { ItemId: > 0 } price ? [player.Pay(price.ItemId, price.Count)] : [],
            units = Contracts.Hire(player, state.unitIdList.Select(static id => ZVMUnitManager.GetUnitTempletBase(id)!)).unitDataList,
            selectableContractState = state,
        };
    }
}
