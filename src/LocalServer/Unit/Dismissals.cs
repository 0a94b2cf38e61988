/*
 * Turns units, operators and ships into items, by one path for all three requests. Each handler
 * gives Settle the uids and its own test; Settle checks the whole list and grants the gains, and
 * only then does the handler remove them from the army. That order matters, because the gains are
 * worked out from the army and the uids.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Units and operators are dismissed, ships taken apart. One that may not go keeps them all.</summary>
sealed class Dismissals : Feature
{
    public Dismissals(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_REMOVE_UNIT_REQ>(RemoveUnits);
        Change<ZVMPacket_OPERATOR_REMOVE_REQ>(RemoveOperators);
        Change<ZVMPacket_SHIP_DIVISION_REQ>(RemoveShips);
    }

    /// <summary>
    /// Trophies are found here too. An unknown uid is refused with its own error before the
    /// deletion test is asked.
    /// </summary>
    static ZVMPacket_REMOVE_UNIT_ACK RemoveUnits(Player player, ZVMPacket_REMOVE_UNIT_REQ request)
    {
        var (army, uids) = (player.User.m_ArmyData, request.removeUnitUIDList);
        var gains = Settle(
            player,
            uids,
            uid =>
                army.GetUnitOrTrophyFromUID(uid) is { } unit ? ZVMUnitManager.GetCanDeleteUnit(unit, player.User) : NEC_FAIL_UNIT_NOT_EXIST
        );
        army.RemoveUnitList(uids);
        // Counts each unit for missions, so a list of 5 reports 5. Operators and ships report
        // nothing here.
        player.Report(ZVM_MISSION_COND.UNIT_DISMISS, uids.Count);
        return new() { removeUnitUIDList = uids, rewardItemDataList = gains };
    }

    static ZVMPacket_OPERATOR_REMOVE_ACK RemoveOperators(Player player, ZVMPacket_OPERATOR_REMOVE_REQ request)
    {
        var (army, uids) = (player.User.m_ArmyData, request.removeUnitUIDList);
        var gains = Settle(
            player,
            uids,
            uid =>
                army.GetOperatorFromUId(uid) is { } one
                    ? ZVMUnitManager.GetCanDeleteOperator(one, player.User)
                    : NEC_FAIL_OPERATOR_INVALID_UNIT_UID
        );
        army.RemoveOperator(uids);
        return new() { removeUnitUIDList = uids, rewardItemDataList = gains };
    }

    static ZVMPacket_SHIP_DIVISION_ACK RemoveShips(Player player, ZVMPacket_SHIP_DIVISION_REQ request)
    {
        var (army, uids) = (player.User.m_ArmyData, request.removeShipUIDList);
        var gains = Settle(player, uids, uid => ZVMShipManager.CanShipDivision(player.User, army.GetShipFromUID(uid)));
        army.RemoveShip(uids);
        return new() { removeShipUIDList = uids, rewardItemDataList = gains };
    }

    /// <summary>
    /// Checks and pays, but removes nothing: that is left to the caller. Returns only the misc
    /// items of what was granted.
    /// </summary>
    static List<ZVMItemMiscData> Settle(Player player, List<long> uids, Func<long, ZVM_ERROR_CODE> mayLeave)
    {
        // A uid that comes twice would be counted twice: for 7, 7 the count is 2 but only 1 is
        // distinct, so the list is refused.
        RefusedException.Unless(
            uids.Count is > 0 and <= ZVMArmyData.UNIT_DELETE_COUNT && uids.Distinct().Count() == uids.Count,
            NEC_FAIL_INVALID_REQUEST
        );
        // The whole list is tested before anything is granted, so one refusal leaves the player
        // unpaid.
        uids.ForEach(uid => RefusedException.UnlessOk(mayLeave(uid)));
        return player.Grant(Dismissal.GainsOf(player.User.m_ArmyData, uids)).miscItemDataList;
    }
}
