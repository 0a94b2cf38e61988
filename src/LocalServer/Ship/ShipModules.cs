using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The sockets of command modules. A new draw is only a candidate, of which a player has one, until it is confirmed or dropped.</summary>
sealed class ShipModules : Feature
{
    public ShipModules(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ>(Open);
        Change<ZVMPacket_SHIP_SLOT_LOCK_REQ>(Lock);
        Change<ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ>(Reroll);
        Change<ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ>(Confirm);
        Change<ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ>(Cancel);
    }

    static ZVMPacket_SHIP_SLOT_FIRST_OPTION_ACK Open(Player player, ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ request)
    {
        var (ship, module, row) = Find(player, request.shipUid, request.moduleId);
        RefusedException.Unless(!module.IsOpened, NEC_FAIL_SHIP_MODULE_SLOT_NOT_NULL);
        module.slots = [Draw(row.Slot1Id), Draw(row.Slot2Id)];
        return new() { shipData = ship };
    }

    static ZVMPacket_SHIP_SLOT_LOCK_ACK Lock(Player player, ZVMPacket_SHIP_SLOT_LOCK_REQ request)
    {
        var (ship, module, row) = Find(player, request.shipUid, request.moduleId);
        RefusedException.Unless(
            player.User.m_ShipCmdModuleCandidate is not { shipUid: > 0 },
            NEC_FAIL_SHIP_MODULE_CANDIDATE_INVALID_REQUEST
        );
        var socket = module.slots.ElementAtOrDefault(request.slotId) ?? throw new RefusedException(NEC_FAIL_SHIP_INVALID_MODULE_SLOT_INDEX);
        RefusedException.Unless(socket.isLock != request.locked, NEC_FAIL_INVALID_REQUEST);
        socket.isLock = request.locked;
        var price = request.locked ? row.ModuleLockItems.ElementAtOrDefault(request.slotId) : null;
        return new() { shipData = ship, costItemDataList = price is null ? [] : [player.Pay(price.ItemId, price.Count)] };
    }

    static ZVMPacket_SHIP_SLOT_OPTION_CHANGE_ACK Reroll(Player player, ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ request)
    {
        var (ship, module, row) = Find(player, request.shipUid, request.moduleId);
        RefusedException.Unless(module.IsOpened, NEC_FAIL_SHIP_MODULE_SLOT_NULL);
        RefusedException.Unless(module.HasFreeSocket, NEC_FAIL_SHIP_MODULE_SLOT_LOCK_ALL);
        RefusedException.Unless(
            player.User.m_ShipCmdModuleCandidate is not { shipUid: > 0 } || IsPending(player, request.shipUid, request.moduleId),
            NEC_FAIL_SHIP_MODULE_CANDIDATE_INVALID_REQUEST
        );
        var left = player.Pay(row.ModuleReqItems.Select(static item => (item.ItemId, item.Count)));
        var drawn = module.slots.Select((socket, index) => socket!.isLock ? socket.DeepCopy() : Draw(row.GroupOf(index)));
        var candidate = new ZVMShipModuleCandidate
        {
            shipUid = request.shipUid,
            moduleId = request.moduleId,
            slotCandidate = new() { slots = [.. drawn] },
        };
        player.User.SetShipCandidateData(candidate);
        return new()
        {
            shipData = ship,
            candidateOption = candidate,
            costItemDataList = left,
        };
    }

    static ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_ACK Confirm(Player player, ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ request)
    {
        var (ship, module, _) = Find(player, request.shipUid, request.moduleId);
        RefusedException.Unless(IsPending(player, request.shipUid, request.moduleId), NEC_FAIL_SHIP_MODULE_CANDIDATE_INVALID_REQUEST);
        module.slots = player.User.m_ShipCmdModuleCandidate!.slotCandidate!.slots;
        player.User.SetShipCandidateData(new());
        return new() { shipData = ship };
    }

    static ZVMPacket_SHIP_SLOT_OPTION_CANCEL_ACK Cancel(Player player, ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ request)
    {
        player.User.SetShipCandidateData(new());
        return new();
    }

    static bool IsPending(Player player, long shipUid, int moduleId) =>
        player.User.m_ShipCmdModuleCandidate is { } pending && (pending.shipUid, pending.moduleId) == (shipUid, moduleId);

    static (ZVMUnitData Ship, ZVMShipCmdModule Module, ZVMShipCommandModuleTemplet Row) Find(Player player, long shipUid, int moduleId)
    {
        var ship = Shipyard.Find(player, shipUid);
        RefusedException.Unless(ZVMShipManager.IsModuleUnlocked(ship), NEC_FAIL_SHIP_MODULE_UNLOCK);
        RefusedException.UnlessOk(ZVMShipManager.CanModuleOptionChange(ship, player.User.m_ArmyData));
        return (
            ship,
            ship.ShipCommandModule.ElementAtOrDefault(moduleId) ?? throw new RefusedException(NEC_FAIL_SHIP_INVALID_MODULE_INDEX),
            ZVMShipManager.GetModuleTemplet(ship, moduleId) ?? throw new RefusedException(NEC_FAIL_SHIP_COMMAND_MODULE_TEMPLET)
        );
    }

    static ZVMShipCmdSlot Draw(int passiveGroupId)
    {
        var reach =
            ZVMShipModuleGroupTemplet.Decide(passiveGroupId) ?? throw new RefusedException(NEC_FAIL_SHIP_MODULE_SLOT_PASSIVE_TARGET);
        var stat =
            Any(ZVMShipModuleGroupTemplet.GetStatListsByGroupId(reach.StatGroupId) ?? [])
            ?? throw new RefusedException(NEC_FAIL_SHIP_MODULE_SLOT_STAT_TARGET);
        return new(
            [.. reach.StyleTypes],
            [.. reach.RoleTypes],
            stat.StatType,
            Any(stat.GetCandidateValues),
            Any(stat.GetCandidateFactors),
            false
        );
    }

    static T? Any<T>(IReadOnlyList<T> choices) => choices.Count == 0 ? default : choices[ZVMRandom.Range(0, choices.Count)];
}
