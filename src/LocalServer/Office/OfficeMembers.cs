/*
 * Answers the three requests about units living in office rooms: moving them in and out, taking a
 * heart, and giving a party. Residence is kept twice, as uids in room.unitUids and as officeRoomId
 * on the unit, and Assign has to change both sides together. Each handler makes its checks before
 * its first change, so a request refused by one of them leaves rooms, units and items as they
 * were. Loyalty and Comfort do the arithmetic on the units.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Who lives in which room, and what it does for them.</summary>
sealed class OfficeMembers : Feature
{
    /// <summary>Hundredths of a percent.</summary>
    const int LoyaltyOfHeart = 100;

    public OfficeMembers(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_OFFICE_SET_ROOM_UNIT_REQ>(Assign);
        Change<ZVMPacket_OFFICE_TAKE_HEART_REQ>(TakeHeart);
        Change<ZVMPacket_OFFICE_PARTY_REQ>(GiveParty);
    }

    /// <summary>Whoever is named moves in, also from another room, and everybody else moves out.</summary>
    static ZVMPacket_OFFICE_SET_ROOM_UNIT_ACK Assign(Player player, ZVMPacket_OFFICE_SET_ROOM_UNIT_REQ request)
    {
        var (room, uids, army) = (Offices.RoomOf(player, request.roomId), request.unitUids, player.User.m_ArmyData);
        // Without this a uid named twice would be stored twice in the room, while the set
        // comparison below would not notice it.
        RefusedException.Unless(uids.Distinct().Count() == uids.Count, NEC_FAIL_OFFICE_SET_UNIT_UID_DUPLICATED);
        // A room without a templet yields null here, and comparing with null is false, so it is
        // refused as well.
        RefusedException.Unless(uids.Count <= ZVMOfficeRoomTemplet.Find(room.id)?.UnitLimitCount, NEC_FAIL_OFFICE_SET_UNIT_MAX_LIMIT);
        RefusedException.Unless(!uids.ToHashSet().SetEquals(room.unitUids), NEC_FAIL_OFFICE_SET_UNIT_NOT_CHANGED);
        // If the room holds 1 and 2 and the request names 2 and 3, then 3 is coming and 1 is
        // going. Unit 2 is in neither list, is not settled again and is not in the reply.
        var coming = uids.Except(room.unitUids)
            .Select(uid => army.GetUnitOrTrophyFromUID(uid) ?? throw new RefusedException(NEC_FAIL_UNIT_NOT_EXIST))
            .ToList();
        var going = room.unitUids.Except(uids).Select(army.GetUnitOrTrophyFromUID).OfType<ZVMUnitData>().ToList();

        // The former rooms are looked up while the units still name them, so this has to stay
        // ahead of Comfort.Settle. Units without a room drop out, and a room that several units
        // leave counts once.
        var left = coming
            .Select(unit => player.User.OfficeData.GetOfficeRoom(unit.officeRoomId))
            .OfType<ZVMOfficeRoom>()
            .Distinct()
            .ToList();
        left.ForEach(other => other.unitUids.RemoveAll(uids.Contains));
        room.unitUids = [.. uids];
        coming.ForEach(unit => Comfort.Settle(unit, room));
        // Room 0 stands for no room, which is what TakeHeart tests for.
        going.ForEach(static unit => unit.SetOfficeRoomId(0, default, default));
        return new() { units = [.. coming, .. going], rooms = [room, .. left] };
    }

    static ZVMPacket_OFFICE_TAKE_HEART_ACK TakeHeart(Player player, ZVMPacket_OFFICE_TAKE_HEART_REQ request)
    {
        var unit = player.User.m_ArmyData.GetUnitOrTrophyFromUID(request.unitUid) ?? throw new RefusedException(NEC_FAIL_UNIT_NOT_EXIST);
        // Compared with true, so that a unit without a templet is not taken for a trophy.
        RefusedException.Unless(ZVMUnitManager.GetUnitTempletBase(unit)?.IsTrophy() != true, NEC_FAIL_OFFICE_CANNOT_TROPHY_TAKE_HEART);
        RefusedException.Unless(unit.officeRoomId > 0, NEC_FAIL_OFFICE_UNIT_NOT_IN_ROOM);
        RefusedException.Unless(!unit.isPermanentContract && unit.loyalty < ZVMConst.Unit.LoyaltyMax, NEC_FAIL_OFFICE_UNIT_LOYALTY_IS_FULL);
        RefusedException.Unless(unit.CheckOfficeRoomHeartFull(), NEC_FAIL_OFFICE_UNIT_HEART_IS_NOT_FULL);
        Loyalty.Grow(unit, LoyaltyOfHeart);
        // The heart is emptied only after the loyalty has been added; left full, it would pass the
        // check above again at once.
        Comfort.EmptyHeart(unit);
        UnitMissions.Look(player);
        player.Report(ZVM_MISSION_COND.GET_OFFICE_HEART, subject: unit.m_UnitID);
        return new() { unit = unit };
    }

    static ZVMPacket_OFFICE_PARTY_ACK GiveParty(Player player, ZVMPacket_OFFICE_PARTY_REQ request)
    {
        var (room, army) = (Offices.RoomOf(player, request.roomId), player.User.m_ArmyData);
        // Uids whose unit is no longer in the army drop out, so a room with nothing but such uids
        // counts as empty.
        List<ZVMUnitData> guests = [.. room.unitUids.Select(army.GetUnitOrTrophyFromUID).OfType<ZVMUnitData>()];
        RefusedException.Unless(guests.Count > 0, NEC_FAIL_OFFICE_PARTY_NO_UNIT_EXIST);
        var (invitation, grade) = (ZVMCommonConst.Office.PartyUseItem, ZVMOfficeGradeTemplet.Find(room.grade));
        RefusedException.Unless(invitation is not null && grade is not null, NEC_FAIL_OFFICE_FAIL);
        var left = player.Pay((invitation.Key, 1));
        guests.ForEach(unit => Loyalty.Grow(unit, grade.PartyRewardLoyalty));
        UnitMissions.Look(player);
        // The upper bound of Range is exclusive, hence the added one: from 1 to 3 is asked for as
        // Range(1, 4).
        var count = ZVMRandom.Range(grade.PartyRewardValueMin, grade.PartyRewardValueMax + 1);
        return new()
        {
            roomId = room.id,
            units = guests,
            costItems = left,
            rewardData = player.Grant(grade.PartyRewardType, grade.PartyRewardId, count),
        };
    }
}
