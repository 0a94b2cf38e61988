/*
 * Sets the lock on units, ships and operators, and the favorite mark on units and ships. Each
 * handler looks up its target, writes the wanted value and sends it back; since the request names
 * the value and does not toggle it, repeating one changes nothing.
 */
namespace Veltrane.LocalServer;

/// <summary>What the player marks on units, ships and operators.</summary>
sealed class UnitMarks : Feature
{
    public UnitMarks(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_LOCK_UNIT_REQ>(Lock);
        Change<ZVMPacket_FAVORITE_UNIT_REQ>(SetFavorite);
        Change<ZVMPacket_OPERATOR_LOCK_REQ>(LockOperator);
    }

    static ZVMPacket_LOCK_UNIT_ACK Lock(Player player, ZVMPacket_LOCK_UNIT_REQ request)
    {
        Find(player, request.unitUID).m_bLock = request.isLock;
        return new() { unitUID = request.unitUID, isLock = request.isLock };
    }

    static ZVMPacket_FAVORITE_UNIT_ACK SetFavorite(Player player, ZVMPacket_FAVORITE_UNIT_REQ request)
    {
        Find(player, request.unitUid).isFavorite = request.isFavorite;
        return new() { unitUid = request.unitUid, isFavorite = request.isFavorite };
    }

    /// <summary>
    /// Operators are looked up by a method of their own, so Find does not serve here and the error
    /// differs.
    /// </summary>
    static ZVMPacket_OPERATOR_LOCK_ACK LockOperator(Player player, ZVMPacket_OPERATOR_LOCK_REQ request)
    {
        var helper =
            player.User.m_ArmyData.GetOperatorFromUId(request.unitUID)
            ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_OPERATOR_INVALID_UNIT_UID);
        helper.bLock = request.locked;
        return new() { unitUID = request.unitUID, locked = request.locked };
    }

    /// <summary>
    /// Covers units and ships alike; an unknown uid is refused before anything is written.
    /// </summary>
    static ZVMUnitData Find(Player player, long uid) =>
        player.User.m_ArmyData.GetUnitOrShipFromUID(uid) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST);
}
