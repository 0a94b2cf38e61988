/*
 * Checks visits to other offices and the cards that visitors leave there. The tests take hosts
 * from the made-up companies and from player accounts, send requests as a joined client, and
 * compare the replies with what server.With reads from the player's own data. The card tests cover
 * the daily limits for sending, broadcasting and collecting, so the order and number of their
 * requests matter. Console commands given through server.Tell prepare sample players, friendships
 * and the clock.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class VisitTests
{
    [Fact]
    public async Task Ten_random_visits_lead_to_ten_houses_with_people_in_them()
    {
        using var server = new RunningServer();
        using var client = await server.Join();
        HashSet<long> hosts = [];
        for (var visit = 0; visit < 10; visit++)
        {
            var house = (await client.Ask<ZVMPacket_OFFICE_RANDOM_VISIT_ACK>(new ZVMPacket_OFFICE_RANDOM_VISIT_REQ())).officeState;
            // Add returns false for a host who was met before, so a repeated house fails here.
            Assert.True(hosts.Add(house.commonProfile.userUid));
            Assert.All(house.rooms, static room => Assert.NotEmpty(room.unitUids), throwIfEmpty: true);
            // The units are listed room by room, in the order in which the rooms name them.
            Assert.Equal(house.rooms.SelectMany(static room => room.unitUids), house.units.Select(static unit => unit.unitUid));
            var again = await client.Ask<ZVMPacket_OFFICE_STATE_ACK>(Visit(house.commonProfile.userUid));
            // The same house asked for by its uid has to match byte for byte, so a made-up office
            // may not be drawn anew for each visit.
            Assert.Equal(house.ToBase64(), again.officeState.ToBase64());
        }
    }

    [Fact]
    public async Task A_player_shows_the_own_rooms()
    {
        using var server = new RunningServer();
        await server.Tell("sample veteran");
        using var client = await server.Join();
        var (veteran, mara) = (await server.With("veteran", static one => one.Uid), await server.With("mara", static one => one.Uid));
        var house = (await client.Ask<ZVMPacket_OFFICE_STATE_ACK>(Visit(veteran))).officeState;
        var own = await server.With(
            "veteran",
            static player => player.User.OfficeData.Rooms.SelectMany(static room => room.unitUids).ToList()
        );
        Assert.Equal(own, house.units.Select(static unit => unit.unitUid));

        // The client has joined as mara, so this is a visit to the own house, which is refused
        // with another code than an unknown host.
        Assert.Equal(NEC_FAIL_OFFICE_FAIL, (await client.Ask<ZVMPacket_OFFICE_STATE_ACK>(Visit(mara))).errorCode);
        Assert.Equal(NEC_FAIL_OFFICE_PROFILE_NOT_FOUND, (await client.Ask<ZVMPacket_OFFICE_STATE_ACK>(Visit(77))).errorCode);
        using var beginner = await server.Join("nils");
        var nils = await server.With("nils", static one => one.Uid);
        // Nils exists and is even online, but a beginner gets the same answer as the unknown uid
        // 77.
        Assert.Equal(NEC_FAIL_OFFICE_PROFILE_NOT_FOUND, (await client.Ask<ZVMPacket_OFFICE_STATE_ACK>(Visit(nils))).errorCode);
    }

    [Fact]
    public async Task Five_cards_a_day_and_one_for_each_host()
    {
        using var server = new RunningServer();
        await server.Tell("sample veteran");
        using var client = await server.Join("veteran", "");
        // Six hosts are taken: five use up the day's cards and the sixth goes over the limit.
        var hosts = await server.Do(static server =>
            server.People.Companies.Where(server.People.HasOffice).Select(static one => one.Uid).Take(6).ToArray()
        );
        Assert.Equal(NEC_OK, await Leave(hosts[0]));
        Assert.Equal(NEC_FAIL_OFFICE_POST_ALREADY_SEND_TARGET, await Leave(hosts[0]));
        // The range covers hosts 1 to 4. With hosts[0] that makes five cards, so the refused
        // second card to hosts[0] must not have counted.
        foreach (var host in hosts[1..5])
        {
            Assert.Equal(NEC_OK, await Leave(host));
        }

        Assert.Equal(NEC_FAIL_OFFICE_POST_DAILY_LIMIT_FULL, await Leave(hosts[5]));
        Assert.Equal(NEC_FAIL_OFFICE_POST_MYSELF, await Leave(await server.With("veteran", static one => one.Uid)));
        // Moving the reset to the present starts a new day: the count begins again and hosts[0]
        // may get another card.
        await server.With("veteran", static player => player.User.OfficeData.PostState.nextResetDate = ServiceTime.Now);
        Assert.Equal(NEC_OK, await Leave(hosts[0]));

        async Task<ZVM_ERROR_CODE> Leave(long host) =>
            (await client.Ask<ZVMPacket_OFFICE_POST_SEND_ACK>(new ZVMPacket_OFFICE_POST_SEND_REQ { receiverUserUid = host })).errorCode;
    }

    /// <summary>A friend's card, and those of the companies that have called while the player was away.</summary>
    [Fact]
    public async Task Twenty_cards_are_collected_a_day_and_the_rest_waits()
    {
        using var server = new RunningServer();
        await server.Tell("sample veteran");
        await server.Join("mara");
        await server.Tell("ask mara veteran");
        await server.Tell("accept veteran mara");
        // These are seconds, a little under six days, in which companies leave their cards.
        await server.Tell("clock 500000");
        using (var mara = await server.Join("mara"))
        {
            var round = new ZVMPacket_OFFICE_POST_BROADCAST_REQ();
            Assert.True((await mara.Ask<ZVMPacket_OFFICE_POST_BROADCAST_ACK>(round)).postState.broadcastExecution);
            // A broadcast goes out once a day, so the second one is refused.
            Assert.Equal(NEC_FAIL_OFFICE_POST_SEND_DAILY_LIMIT, (await mara.Ask<ZVMPacket_OFFICE_POST_BROADCAST_ACK>(round)).errorCode);
        }

        using var veteran = await server.Join("veteran", "");
        var list = await veteran.Ask<ZVMPacket_OFFICE_POST_LIST_ACK>(new ZVMPacket_OFFICE_POST_LIST_REQ());
        // There must be more than 20, or nothing would be left over after collecting.
        Assert.InRange(list.postCount, 21, 30);
        Assert.Contains(list.postList, static card => card.senderProfile.nickname == "mara");
        var collected = await veteran.Ask<ZVMPacket_OFFICE_POST_RECV_ACK>(new ZVMPacket_OFFICE_POST_RECV_REQ());
        // Twenty cards at ten each make 200. Of 24 waiting cards, for example, 4 would stay in the
        // list.
        Assert.Equal((200, list.postCount - 20), (collected.rewardData!.miscItemDataList[0].TotalCount, collected.postList.Count));
        Assert.Equal(
            NEC_FAIL_OFFICE_POST_RECV_DAILY_LIMIT,
            (await veteran.Ask<ZVMPacket_OFFICE_POST_RECV_ACK>(new ZVMPacket_OFFICE_POST_RECV_REQ())).errorCode
        );
        Assert.Empty(server.Errors);
    }

    static ZVMPacket_OFFICE_STATE_REQ Visit(long uid) => new() { userUid = uid };
}
