/*
 * Recruits units through contracts, and through items that hold one. Recruit fetches the player's
 * state and bonus records, checks the limits, takes the cost through Pay, and gives what Draw
 * yields through Hire. StateOf runs Renew before it hands out a record, so counts are read after
 * any reset that is due. Draw moves the bonus count with each unit, so draws depend on those
 * before them. SelectableContracts uses CheckOpen and Hire as well.
 */
using ClientPacket.Contract;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Recruitment by lot: free tries, limits, prices, and the count towards a certain featured unit.</summary>
sealed class Contracts : Feature
{
    public Contracts(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_CONTRACT_REQ>(Recruit);
        Change<ZVMPacket_CONTRACT_STATE_LIST_REQ>(
            static (player, _) => new ZVMPacket_CONTRACT_STATE_LIST_ACK { contractState = Renew(player) }
        );
        Change<ZVMPacket_MISC_CONTRACT_OPEN_REQ>(OpenItem);
    }

    public static void CheckOpen(Player player, ContractTempletBase contract)
    {
        // A contract that waits for another is open once that one is finished; if no
        // ContractTempletV2 comes before it, just a selectable contract passes. Conditions not
        // named here count as met.
        var isConditionMet = contract.OpenCondition switch
        {
            CONTRACT_CONDITION.STAGE_CLEARED => player.User.CheckStageCleared(contract.OpenConditionValue),
            CONTRACT_CONDITION.WARFARE_CLEARED => player.User.CheckWarfareClear(contract.OpenConditionValue),
            CONTRACT_CONDITION.CONTRACT_FINISH => contract.PreviousContract is ContractTempletV2 before
                ? IsFinished(player, before)
                : contract is SelectableContractTemplet,
            _ => true,
        };
        RefusedException.Unless(
            isConditionMet && contract.EnableByTag && contract.IsAvailableTime(ServiceTime.Now),
            NEC_FAIL_CONTRACT_CLOSED
        );
    }

    /// <summary>Refuses them all unless there is room for all.</summary>
    public static ZVMRewardData Hire(Player player, IEnumerable<ZVMUnitTempletBase> drawn)
    {
        // Put into a list because the callers pass lazy draws: CheckRoom and Make must see the
        // same units. Without the list, each pass would draw again and move the bonus count again.
        List<ZVMRewardInfo> promised =
        [
            .. drawn.Select(static unit =>
                Grants.Of(
                    unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR ? ZVM_REWARD_TYPE.RT_OPERATOR : ZVM_REWARD_TYPE.RT_UNIT,
                    unit.m_UnitID
                )
            ),
        ];
        Grants.CheckRoom(player.User, promised);
        var hired = Grants.Make(player, promised);
        hired.unitDataList.ForEach(static unit => unit.fromContract = true);
        hired.operatorList.ForEach(static one => one.fromContract = true);
        return player.Grant(hired);
    }

    public override void OnNewDay(Player player, DateTime lastDay) => Renew(player);

    /// <summary>
    /// Touches just the records whose reset time has come, so further calls before the next reset
    /// change nothing.
    /// </summary>
    static List<ZVMContractState> Renew(Player player)
    {
        var states = player.Record.Lobby.contractState;
        foreach (var state in states.Where(static state => state.nextResetDate <= ServiceTime.UtcNow))
        {
            var contract = ContractTempletV2.Find(state.contractId);
            // A start at or after the old reset time means a new run: if the reset was due on day
            // 5, a start on day 7 is new and one on day 1 is not. For a contract no longer found
            // the comparison is false.
            if (contract?.GetDateStartUtc() >= state.nextResetDate)
            {
                BeginRun(player, contract, state);
            }

            // Has to follow BeginRun, which clears what was spent. Where free tries add up, 12
            // granted and 5 spent leave 7; other contracts get their full number back at each
            // reset, and one no longer found gets 0.
            var spent = contract is { m_resetFreeCount: false } ? player.State<FreeTries>().Spent.GetValueOrDefault(contract.Key) : 0;
            state.remainFreeChance = Math.Max(0, (contract?.CalculateTotalFreeCount(ServiceTime.Now) ?? 0) - spent);
            (state.dailyUseCount, state.nextResetDate) = (0, ServiceTime.ToUtcTime(DailyReset.CalcNextReset(ServiceTime.Now)));
        }

        return states;
    }

    /// <summary>A contract that comes back grants its free tries anew. Whether it also forgets the player's other tries is its own affair.</summary>
    static void BeginRun(Player player, ContractTempletV2 contract, ZVMContractState state)
    {
        player.State<FreeTries>().Spent.Remove(contract.Key);
        if (contract.m_expireDbData)
        {
            (state.totalUseCount, state.bonusCandidate) = (0, []);
            // Bonus records belong to a group, so contracts of the same group share one and lose
            // it together.
            player.Record.Lobby.contractBonusState.RemoveAll(bonus => bonus.bonusGroupId == contract.BonusGroupTemplet?.Key);
        }
    }

    static ZVMContractState StateOf(Player player, ContractTempletV2 contract)
    {
        var states = player.Record.Lobby.contractState;
        if (!states.Exists(state => state.contractId == contract.Key))
        {
            states.Add(new() { contractId = contract.Key, isActive = contract.BonusGroupTemplet is not null });
        }

        // A record just added has no free tries or reset time given to it; Renew is to fill them
        // in.
        return Renew(player).Find(state => state.contractId == contract.Key)!;
    }

    static ZVMContractBonusState? BonusOf(Player player, ContractTempletV2 contract)
    {
        var (states, group) = (player.Record.Lobby.contractBonusState, contract.BonusGroupTemplet?.Key);
        if (group is not null && !states.Exists(state => state.bonusGroupId == group))
        {
            states.Add(new() { bonusGroupId = group.Value });
        }

        // Without a bonus group the comparison with null matches nothing, so the result is null,
        // which callers take as no bonus.
        return states.Find(state => state.bonusGroupId == group);
    }

    /// <summary>
    /// Finished when the total limit is reached or, for contracts that close on a featured unit,
    /// once Draw has raised resetCount. Asking may add the missing records.
    /// </summary>
    static bool IsFinished(Player player, ContractTempletV2 contract) =>
        (contract.m_TotalLimit > 0 && StateOf(player, contract).totalUseCount >= contract.m_TotalLimit)
        || (contract.m_ContractGetUnitClose && BonusOf(player, contract)?.resetCount > 0);

    static ZVMPacket_CONTRACT_ACK Recruit(Player player, ZVMPacket_CONTRACT_REQ request)
    {
        var contract = ContractTempletV2.Find(request.contractId) ?? throw new RefusedException(NEC_FAIL_CONTRACT_TEMPLET_NULL);
        var (state, bonus, count) = (StateOf(player, contract), BonusOf(player, contract), request.count);
        CheckOpen(player, contract);
        RefusedException.Unless(count is >= 1 and <= ContractTempletV2.MostTries, NEC_FAIL_CONTRACT_INVALID_CONTRACT_COUNT);
        // Has to be asked before the count is added below, or a request that just reaches the
        // total limit would find the contract finished.
        RefusedException.Unless(!IsFinished(player, contract), NEC_FAIL_CONTRACT_CLOSED);
        // The count is added first and then compared: with a limit of 10 and 8 used, 2 more pass
        // and 3 are refused.
        RefusedException.Unless(Fits(state.totalUseCount += count, contract.m_TotalLimit), NEC_FAIL_CONTRACT_TOTAL_USE_COUNT_IS_OVER);
        RefusedException.Unless(Fits(state.dailyUseCount += count, contract.m_DailyLimit), NEC_FAIL_CONTRACT_DAILY_USE_COUNT_IS_OVER);
        // A request may reach the guaranteed unit but not go beyond it: if 100 are needed and 95
        // counted, 5 pass and 6 do not. Nothing is added here, since Draw counts each unit itself.
        RefusedException.Unless(
            bonus is null || Fits(bonus.useCount + count, contract.m_ContractBounsItemReqireCount),
            NEC_FAIL_CONTRACT_REQUEST_COUNT_EXCEED_BONUS
        );
        var left = Pay(player, contract, state, request);
        var hired = Hire(player, Enumerable.Range(0, count).Select(_ => Draw(contract, state, bonus)));
        if (!contract.MissionCountIgnore)
        {
            player.Report(ZVM_MISSION_COND.UNIT_CONTRACT, count, contract.Key);
        }

        return new()
        {
            contractId = contract.Key,
            requestCount = count,
            costType = request.costType,
            costItems = [.. left.Select(static item => item.DeepCopy())],
            units = hired.unitDataList,
            operators = hired.operatorList,
            rewardData = player.Grant(
                contract.m_ResultRewards.Select(extra => Grants.Of(extra.RewardType, extra.ItemID, extra.Count * count))
            ),
            contractState = state,
            contractBonusState = bonus,
        };

        // A limit below 1 means none.
        static bool Fits(int used, int limit) => limit < 1 || used <= limit;
    }

    /// <summary>What is free goes first, then tickets, and money last.</summary>
    static List<ZVMItemMiscData> Pay(Player player, ContractTempletV2 contract, ZVMContractState state, ZVMPacket_CONTRACT_REQ request)
    {
        if (request.costType == ContractCostType.FreeChance)
        {
            // Subtracts first: 3 asked of 3 leave 0 and pass, 4 would leave -1 and are refused.
            RefusedException.Unless((state.remainFreeChance -= request.count) >= 0, NEC_FAIL_CONTRACT_FREE_CHANCE_NOT_EXIST);
            var spent = player.State<FreeTries>().Spent;
            spent[contract.Key] = spent.GetValueOrDefault(contract.Key) + request.count;
            return [];
        }

        var byTicket = request.costType == ContractCostType.Ticket;
        var hasTicket =
            contract.GetRequireItem(ContractCostType.Ticket) is { } ticket && player.User.CheckPrice(ticket.Count32, ticket.ItemId);
        // Free tries must be used up first, even when they are fewer than the count asked for:
        // with 2 left, paying for 10 is refused.
        RefusedException.Unless(
            state.remainFreeChance == 0,
            byTicket ? NEC_FAIL_CANNOT_USE_TICKET_WHEN_FREE_CHANCE_REMAINED : NEC_FAIL_CANNOT_USE_MONEY_WHEN_FREE_CHANCE_REMAINED
        );
        // hasTicket compares with the price of a single try, so tickets for one are enough to
        // refuse money for ten.
        RefusedException.Unless(byTicket || !hasTicket, NEC_FAIL_CANNOT_USE_MONEY_WHEN_TICKET_REMAINED);
        var price = contract.GetRequireItem(request.costType) ?? throw new RefusedException(NEC_FAIL_CONTRACT_INVALID_COST_TYPE);
        return [player.Pay(price.ItemId, price.Count * request.count)];
    }

    /// <summary>A full count gives a featured unit, each of them once before any comes again. One won by luck starts the count anew too.</summary>
    static ZVMUnitTempletBase Draw(ContractTempletV2 contract, ZVMContractState state, ZVMContractBonusState? bonus)
    {
        var drawn = contract.UnitPoolTemplet!.Draw(contract.RandomGradeTemplet!).UnitTemplet;
        List<int> featured = [.. contract.UnitPoolTemplet!.GetBonusCandidates().Select(static unit => unit.UnitTemplet.m_UnitID)];
        if (bonus is null || featured.Count == 0)
        {
            return drawn;
        }

        // bonusCandidate holds the featured units still to be won in this round. Ids that are no
        // longer featured fall out, and when none is left the round begins again with all of them.
        var open = featured.FindAll(state.bonusCandidate.Contains) is { Count: > 0 } rest ? rest : featured;
        // The count rises with each draw, as it stands first in the condition. At the full count
        // the drawn unit is replaced, unless it is one of the open ones anyway.
        if (++bonus.useCount >= contract.m_ContractBounsItemReqireCount && !open.Contains(drawn.m_UnitID))
        {
            drawn = ZVMUnitManager.GetUnitTempletBase(open[ZVMRandom.Range(0, open.Count)])!;
        }

        // True just for a unit still open: with A and B open, drawing A leaves B and sets the
        // count to 0. A featured unit already won in this round leaves the count running.
        if (open.Remove(drawn.m_UnitID))
        {
            (bonus.useCount, bonus.resetCount, state.bonusCandidate) = (0, bonus.resetCount + 1, open);
        }

        return drawn;
    }

    static ZVMPacket_MISC_CONTRACT_OPEN_ACK OpenItem(Player player, ZVMPacket_MISC_CONTRACT_OPEN_REQ request)
    {
        var contract =
            ZVMItemMiscTemplet.Find(request.miscItemId)?.MiscContractTemplet ?? throw new RefusedException(NEC_FAIL_INVALID_ITEM_ID);
        RefusedException.Unless(request.count is >= 1 and <= ZVMItemManager.MostContractsAtOnce, NEC_FAIL_INVALID_ITEM_COUNT);
        var left = player.Pay(request.miscItemId, request.count);
        // Opening 2 items of 10 units each makes 20 draws, which run when Hire lists them, after
        // the items are paid.
        var drawn = Enumerable
            .Range(0, request.count * contract.m_UnitCount)
            .Select(_ => contract.UnitPoolTemplet!.Draw(contract.RandomGradeTemplet!).UnitTemplet);
        return new() { costItems = [left], result = [new() { miscItemId = request.miscItemId, units = Hire(player, drawn).unitDataList }] };
    }
}
