using ClientPacket.Warfare;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// What a squad gets on the map for goods.
sealed partial class Warfares
{
    static int SupplyCost(WarfareGameData run) => Rules(run).StageTemplet!.m_StageReqSupply * Math.Max(run.rewardMultiply, 1);

    static void BuySupplies(Player player, WarfareGameData run)
    {
        var cost = SupplyCost(run);
        RefusedException.Unless(
            player.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_ZERODUZE) >= cost,
            NEC_FAIL_WARFARE_NOT_ENOUGH_SUPPLEMENT
        );
        player.Pay(ZVMMain.IMI_ZERODUZE, cost);
        Supplies.Tell(player);
    }

    ZVMPacket_WARFARE_GAME_USE_SERVICE_ACK Serve(Player player, ZVMPacket_WARFARE_GAME_USE_SERVICE_REQ request)
    {
        var run = Run(player);
        RefusedException.UnlessOk(ZVCWarfareManager.CanTryServiceUse(player.User, run, request.warfareGameUnitUID, request.serviceType));
        var squad = run.GetUnitData(request.warfareGameUnitUID)!;
        RefusedException.Unless(squad.friendCode == 0, NEC_FAIL_WARFARE_FRIEND_CANNOT_USE_SERVICE);
        RefusedException.Unless(squad is { unitType: WarfareUnitData.Type.User, hp: > 0 }, NEC_FAIL_WARFARE_GAME_CANNOT_FIND_UNIT);
        var isSupply = request.serviceType == ZVM_WARFARE_SERVICE_TYPE.NWST_RESUPPLY;
        RefusedException.Unless(isSupply || request.serviceType == ZVM_WARFARE_SERVICE_TYPE.NWST_REPAIR, NEC_FAIL_INVALID_REQUEST);
        var left = player.Pay(ZVMMain.IMI_ZERODUZE, isSupply ? SupplyCost(run) : 0);
        if (isSupply)
        {
            WarfareRun.Resupply(run, squad);
        }
        else
        {
            squad.hp = squad.hpMax;
        }

        return new()
        {
            warfareGameUnitUID = request.warfareGameUnitUID,
            warfareServiceType = request.serviceType,
            costItemData = left,
            hp = squad.hp,
            supply = (byte)squad.supply,
        };
    }

    ZVMPacket_WARFARE_RECOVER_ACK Recover(Player player, ZVMPacket_WARFARE_RECOVER_REQ request)
    {
        var (run, user) = (Run(player), player.User);
        RefusedException.Unless(
            run is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING, isTurnA: true },
            NEC_FAIL_WARFARE_GAME_IS_NOT_PLAYING_STATE
        );
        var lost = run.GetUnitDataByNormalDeckIndex(request.deckIndex);
        RefusedException.Unless(lost is not null, NEC_FAIL_WARFARE_INVALID_DECK_INDEX);
        RefusedException.Unless(lost.hp <= 0, NEC_FAIL_WARFARE_RECOVER_DECK_IS_ALIVE);
        var answer = Turns(player).Recover(lost, request.tileIndex, ShipHealth.Full(user, lost.deckIndex));
        return new()
        {
            warfareSyncData = answer,
            costItemDataList = player.Pay((ZVMMain.IMI_QUARTZ, (long)ZVMCommonConst.WarfareRecoverItemCost)),
        };
    }
}
