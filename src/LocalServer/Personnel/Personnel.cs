using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Lifetime contracts, and units scouted from their pieces.</summary>
sealed class Personnel : Feature
{
    public Personnel(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_CONTRACT_PERMANENTLY_REQ>(SignForLife);
        Change<ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ>(Scout);
    }

    static ZVMPacket_CONTRACT_PERMANENTLY_ACK SignForLife(Player player, ZVMPacket_CONTRACT_PERMANENTLY_REQ request)
    {
        var unit = player.User.m_ArmyData.GetUnitFromUID(request.unitUID) ?? throw new RefusedException(NEC_FAIL_UNIT_NOT_EXIST);
        RefusedException.Unless(!unit.isSeized, NEC_FAIL_UNIT_IS_SEIZED);
        RefusedException.Unless(
            unit.IsPermanentContractEnable() && ZVMUnitManager.GetUnitTempletBase(unit) is { SignsForLife: true },
            NEC_FAIL_PERMANENT_CONTRACT_INVALID_CONDITION
        );
        var left = player.Pay(ZVMConst.Unit.PermanentContractDocumentId, 1);
        unit.SetPermanentContract();
        player.Report(ZVM_MISSION_COND.UNIT_GROWTH_PERMANENT, subject: unit.m_UnitID);
        return new() { unitUID = unit.m_UnitUID, costItemData = left };
    }

    static ZVMPacket_EXCHANGE_PIECE_TO_UNIT_ACK Scout(Player player, ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ request)
    {
        var piece = ZVMTempletContainer<ZVMPieceTemplet>.Find(request.itemId);
        RefusedException.Unless(piece is { EnableByTag: true }, NEC_FAIL_INVALID_ITEM_ID);
        RefusedException.Unless(request.count > 0, NEC_FAIL_INVALID_ITEM_COUNT);
        var first = player.User.m_ArmyData.IsCollectedUnit(piece.m_PieceGetUintId) ? piece.m_PieceReq : piece.m_PieceReqFirst;
        var left = player.Pay(piece.m_PieceId, first + ((request.count - 1L) * piece.m_PieceReq));
        var units = Grants.Of(ZVM_REWARD_TYPE.RT_UNIT, piece.m_PieceGetUintId, request.count);
        RefusedException.Unless(Grants.HasRoom(player.User, [units]), NEC_FAIL_ARMY_FULL);
        return new() { unitDataList = player.Grant(units).unitDataList, costItemData = left };
    }
}
