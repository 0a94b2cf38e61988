/*
 * Tests how ships and operators grow, are used up and are dismissed. A test first calls Veteran,
 * which creates the account and connects a client, then places ships and operators in it with
 * AddShip and AddOperator, which work directly on the server's player. The requests then go
 * through the client, and refusals are checked with AssertRefused, which also compares the
 * possessions before and after.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed partial class GrowthTests
{
    /// <summary>
    /// A ship of this ID serves as material for the limit break of FinishedVeil, while 21001 is
    /// refused as the wrong ship.
    /// </summary>
    const int NewVeil = 21010;
    const int FinishedVeil = 26010;
    const int Hale = 30001;
    const int Vigil = 30004;

    [Fact]
    public async Task Ships_operators_and_dismissals_refuse_bad_requests_whole()
    {
        using var client = await Veteran();
        var (young, kept) = (await AddShip(NewVeil), await AddShip(NewVeil, static ship => ship.m_bLock = true));
        // Level 100 is written directly, without paying for it. The next level is then refused as
        // beyond the maximum, and a limit break gets as far as the check of its material.
        var (finished, stranger) = (await AddShip(FinishedVeil, static ship => ship.m_UnitLevel = 100), await AddShip(21001));
        var (host, junior, locked) = (await AddOperator(Vigil), await AddOperator(Hale), await AddOperator(Vigil, isLocked: true));
        var (spare, lockedUnit) = (await Add(Ilse), await Add(Ilse, static unit => unit.m_bLock = true));

        // Where a list holds a good unit and a locked one, the good one must survive too. If spare
        // were dismissed before lockedUnit is looked at, the comparison of possessions would fail.
        await AssertRefused(
            client,
            [
                (new ZVMPacket_SHIP_LEVELUP_REQ { shipUID = young, nextLevel = 1 }, NEC_FAIL_INVALID_REQUEST),
                (new ZVMPacket_SHIP_LEVELUP_REQ { shipUID = finished, nextLevel = 101 }, NEC_FAIL_SHIP_MAX_LEVEL),
                (new ZVMPacket_SHIP_UPGRADE_REQ { shipUID = young, nextShipID = 22010 }, NEC_FAIL_SHIP_REMODEL_NOT_ENOUGH_LEVEL),
                (ShipLimitBreak(finished, finished), NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID),
                (ShipLimitBreak(finished, stranger), NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID),
                (ShipLimitBreak(finished, kept), NEC_FAIL_SHIP_LIMITBREAK_LOCKED_CONSUMED_SHIP),
                (new ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ { shipUid = finished }, NEC_FAIL_SHIP_MODULE_UNLOCK),
                (Training(host, host), NEC_FAIL_OPERATOR_INVALID_UNIT_UID),
                (Training(host, locked), NEC_FAIL_UNIT_LOCKED),
                (Training(host, junior, transfers: true), NEC_FAIL_OPERATOR_INVALID_SKILL_ID),
                (new ZVMPacket_REMOVE_UNIT_REQ { removeUnitUIDList = [spare, spare] }, NEC_FAIL_INVALID_REQUEST),
                (new ZVMPacket_REMOVE_UNIT_REQ { removeUnitUIDList = [spare, lockedUnit] }, NEC_FAIL_UNIT_LOCKED),
                (new ZVMPacket_OPERATOR_REMOVE_REQ { removeUnitUIDList = [junior, locked] }, NEC_FAIL_UNIT_LOCKED),
                (new ZVMPacket_SHIP_DIVISION_REQ { removeShipUIDList = [young, kept] }, NEC_FAIL_UNIT_LOCKED),
            ]
        );
    }

    [Fact]
    public async Task A_draw_spares_a_locked_socket_and_is_the_ships_only_once_kept()
    {
        using var client = await Veteran();
        var ship = await AddShip(FinishedVeil, static ship => ship.m_UnitLevel = 100);
        // The limit break has to come first, since a ship without one is refused its first options
        // with NEC_FAIL_SHIP_MODULE_UNLOCK.
        await client.Ask<ZVMPacket_LIMIT_BREAK_SHIP_ACK>(ShipLimitBreak(ship, await AddShip(NewVeil)));
        await client.Ask<ZVMPacket_SHIP_SLOT_FIRST_OPTION_ACK>(new ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ { shipUid = ship });
        // The lock is set after the first options exist and before the draw. No module or socket
        // is named, so the fields keep their default of 0, and the answer is the state that the
        // later ones are compared with.
        var before = (
            await client.Ask<ZVMPacket_SHIP_SLOT_LOCK_ACK>(new ZVMPacket_SHIP_SLOT_LOCK_REQ { shipUid = ship, locked = true })
        ).shipData!;
        // The same request is sent twice: once to keep the draw, and once when there is no draw
        // left to keep.
        var keep = new ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ { shipUid = ship };

        var draw = await client.Ask<ZVMPacket_SHIP_SLOT_OPTION_CHANGE_ACK>(new ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ { shipUid = ship });
        var after = (await client.Ask<ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_ACK>(keep)).shipData!.ShipCommandModule[0];

        // The draw travels beside the ship as a candidate, so the ship itself must still be the
        // same to the last byte.
        Assert.Equal(before.ToBase64(), draw.shipData!.ToBase64());
        Assert.Equal(draw.candidateOption!.slotCandidate!.ToBase64(), after.ToBase64());
        // The kept module equals the candidate as a whole, so this shows that the draw had already
        // carried the locked socket over.
        Assert.Equal(before.ShipCommandModule[0].slots[0]!.ToBase64(), after.slots[0]!.ToBase64());
        // Keeping the draw has used up the candidate, so a repeat is refused and changes nothing.
        await AssertRefused(client, [(keep, NEC_FAIL_SHIP_MODULE_CANDIDATE_INVALID_REQUEST)]);
    }

    [Fact]
    public async Task A_ship_taken_apart_leaves_its_place_at_home_empty()
    {
        using var client = await Veteran();
        var (ship, unit) = (await AddShip(NewVeil), await Add(Ilse));
        // The ship comes first and the unit second, so a place that was dropped instead of emptied
        // would shift the unit forward.
        var home = new ZVMBackgroundInfo
        {
            unitInfoList =
            [
                new() { unitUid = ship, unitType = ZVM_UNIT_TYPE.NUT_SHIP },
                new() { unitUid = unit, unitType = ZVM_UNIT_TYPE.NUT_NORMAL },
            ],
        };
        await client.Ask<ZVMPacket_BACKGROUND_CHANGE_ACK>(new ZVMPacket_BACKGROUND_CHANGE_REQ { backgroundInfo = home });
        await client.Ask<ZVMPacket_SHIP_DIVISION_ACK>(new ZVMPacket_SHIP_DIVISION_REQ { removeShipUIDList = [ship] });

        // The old arrangement is sent again and still names the ship that is gone. It must be
        // accepted, with 0 in the ship's place and the unit where it was.
        var reply = await client.Ask<ZVMPacket_BACKGROUND_CHANGE_ACK>(new ZVMPacket_BACKGROUND_CHANGE_REQ { backgroundInfo = home });

        Assert.Equal(NEC_OK, reply.errorCode);
        Assert.Equal([0, unit], reply.backgroundInfo!.unitInfoList.Select(static one => one.unitUid));
    }

    /// <summary>
    /// Nothing stops both numbers from being the same, which the test of refusals uses to offer a
    /// ship to itself.
    /// </summary>
    static ZVMPacket_LIMIT_BREAK_SHIP_REQ ShipLimitBreak(long ship, long material) => new() { shipUid = ship, consumeShipUid = material };

    static ZVMPacket_OPERATOR_ENHANCE_REQ Training(long host, long teacher, bool transfers = false) =>
        new()
        {
            targetUnitUid = host,
            sourceUnitUid = teacher,
            transSkill = transfers,
        };

    /// <summary>
    /// Granting and preparing happen in one piece of work on the server's own data, so prepare can
    /// set states such as a lock or a level without a request. One ship is granted, hence the first
    /// entry.
    /// </summary>
    Task<long> AddShip(int shipId, Action<ZVMUnitData>? prepare = null) =>
        Change(player =>
        {
            var uid = player.Grant(ZVM_REWARD_TYPE.RT_SHIP, shipId).unitDataList[0].m_UnitUID;
            prepare?.Invoke(player.User.m_ArmyData.GetShipFromUID(uid)!);
            return uid;
        });

    /// <summary>
    /// The lock is written in both cases, so an operator is unlocked unless the caller asks
    /// otherwise.
    /// </summary>
    Task<long> AddOperator(int operatorId, bool isLocked = false) =>
        Change(player =>
        {
            var uid = player.Grant(ZVM_REWARD_TYPE.RT_OPERATOR, operatorId).operatorList[0].uid;
            player.User.m_ArmyData.GetOperatorFromUId(uid)!.bLock = isLocked;
            return uid;
        });
}
