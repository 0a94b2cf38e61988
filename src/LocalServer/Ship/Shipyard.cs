using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Ships are built, levelled, rebuilt into their next form and taken beyond their limit.</summary>
sealed class Shipyard : Feature
{
    public Shipyard(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_SHIP_BUILD_REQ>(Build);
        Change<ZVMPacket_SHIP_LEVELUP_REQ>(LevelUp);
        Change<ZVMPacket_SHIP_UPGRADE_REQ>(Upgrade);
        Change<ZVMPacket_LIMIT_BREAK_SHIP_REQ>(LimitBreak);
    }

    public static ZVMUnitData Find(Player player, long uid) =>
        player.User.m_ArmyData.GetShipFromUID(uid) ?? throw new RefusedException(NEC_FAIL_SHIP_INVALID_SHIP_UID);

    /// <summary>Takes all ships of a form to the last level of that form: 26010.</summary>
    [Command]
    static void FinishShips(Player player, int shipID)
    {
        foreach (var ship in player.User.m_ArmyData.m_dicMyShip.Values.Where(ship => ship.m_UnitID == shipID))
        {
            ship.m_UnitLevel = ZVMShipManager.GetShipMaxLevel(ship);
        }
    }

    static ZVMPacket_SHIP_BUILD_ACK Build(Player player, ZVMPacket_SHIP_BUILD_REQ request)
    {
        RefusedException.UnlessOk(ZVMShipManager.CanShipBuild(player.User, request.shipID));
        var materials = ZVMShipManager.GetShipBuildTemplet(request.shipID)!.BuildMaterialList;
        var left = player.Pay(materials.Select(static item => (item.m_ShipBuildMaterialID, (long)item.m_ShipBuildMaterialCount)));
        var ship = player.Grant(ZVM_REWARD_TYPE.RT_SHIP, request.shipID).unitDataList[0];
        player.Report(ZVM_MISSION_COND.SHIP_MAKE, 1, request.shipID);
        return new() { shipData = ship, costItemList = left };
    }

    static ZVMPacket_SHIP_LEVELUP_ACK LevelUp(Player player, ZVMPacket_SHIP_LEVELUP_REQ request)
    {
        var ship = Find(player, request.shipUID);
        var before = ship.m_UnitLevel;
        var left = Take(player, new ShipStep.LevelUp(ship, request.nextLevel));
        player.Report(ZVM_MISSION_COND.SHIP_LEVELUP, ship.m_UnitLevel - before, ship.m_UnitID);
        return new() { shipUnitData = ship, costItemDataList = left };
    }

    static ZVMPacket_SHIP_UPGRADE_ACK Upgrade(Player player, ZVMPacket_SHIP_UPGRADE_REQ request)
    {
        var ship = Find(player, request.shipUID);
        var left = Take(player, new ShipStep.Upgrade(ship, request.nextShipID));
        player.User.m_ArmyData.TryCollectUnit(ship.m_UnitID);
        player.Report(ZVM_MISSION_COND.SHIP_UPGRADE, 1, ship.m_UnitID);
        return new() { shipUnitData = ship, costItemDataList = left };
    }

    static ZVMPacket_LIMIT_BREAK_SHIP_ACK LimitBreak(Player player, ZVMPacket_LIMIT_BREAK_SHIP_REQ request)
    {
        var ship = Find(player, request.shipUid);
        var left = Take(player, new ShipStep.LimitBreak(ship, request.consumeShipUid));
        player.User.m_ArmyData.RemoveShip(request.consumeShipUid);
        player.Report(ZVM_MISSION_COND.SHIP_LIMITBREAK, 1, ship.m_UnitID);
        return new()
        {
            shipData = ship,
            consumeUnitUid = request.consumeShipUid,
            costItemDataList = left,
        };
    }

    static List<ZVMItemMiscData> Take(Player player, ShipStep step)
    {
        RefusedException.UnlessOk(step.Check(player.User));
        var left = player.Pay(step.Price.Select(static item => (item.ItemID, (long)item.Count)));
        step.ApplyTo(step.Ship);
        return left;
    }
}
