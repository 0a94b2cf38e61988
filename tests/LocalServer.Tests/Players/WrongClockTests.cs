/*
 * Checks that a session with the computer's clock set wrong neither costs the player anything nor
 * blocks anything afterwards. Three servers run one after another on the same folder: one at the
 * right time, one some days off, and one ten minutes after the first. Held and Goods take stock as
 * dictionaries, which are compared once the clock is right again. DoWhatADayAllows claims what is
 * given daily, first on the wrong day and then a day after the right one, and has to succeed both
 * times.
 */
using ClientPacket.Contract;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class WrongClockTests : IDisposable
{
    const string Account = "veteran";
    const int Blade = 70011;
    const int FreeCrate = 3001;
    const int ClockingIn = 2001;
    const int Ledgers = 1;

    /// <summary>UTC. In the middle of a week, of a month and of a hunt.</summary>
    static readonly DateTime today = new(2027, 1, 13, 3, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Shared by the three servers of a case, which is how the player's state passes from one to
    /// the next. The test class is created anew for each case, so cases don't share it.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(3)]
    [InlineData(400)]
    [InlineData(-3)]
    public async Task An_evening_with_the_clock_wrong_takes_nothing_and_leaves_nothing_to_wait_for(int days)
    {
        // What is held is noted before the clock goes wrong, the goods at the end of the wrong
        // evening, when everything claimed then is included.
        Dictionary<string, long> held,
            goods;
        using (var server = new RunningServer(folder, now: today))
        {
            await server.Tell("sample veteran");
            await server.Tell("enrol veteran NightTram");
            using var client = await server.Join(Account, "");
            held = await server.With(
                Account,
                static player =>
                {
                    // A buff that runs out and a mission with progress are added, so that a wrong
                    // date has something to take away.
                    player.Grant(ZVM_REWARD_TYPE.RT_BUFF, 1);
                    player.Report(ZVM_MISSION_COND.DUNGEON_CLEAR, 2);
                    return Held(player);
                }
            );
        }

        using (var server = new RunningServer(folder, now: today.AddDays(days)))
        {
            using var client = await server.Join(Account, "");
            // Asked for when one has run out.
            await client.Ask<ZVMPacket_REFRESH_COMPANY_BUFF_ACK>(new ZVMPacket_REFRESH_COMPANY_BUFF_REQ());
            await DoWhatADayAllows(client);
            // Craft and city mission begin under the wrong date and are completed under the right
            // one. With the clock 400 days ahead, an end reckoned from that date would be more
            // than a year away.
            await client.Ask<ZVMPacket_CRAFT_START_ACK>(
                new ZVMPacket_CRAFT_START_REQ
                {
                    index = 1,
                    moldID = Blade,
                    count = 1,
                }
            );
            await client.Ask<ZVMPacket_WORLDMAP_CITY_MISSION_ACK>(
                new ZVMPacket_WORLDMAP_CITY_MISSION_REQ
                {
                    cityID = 1,
                    missionID = Ledgers,
                    deckIndex = ZVMDeckIndex.None,
                }
            );
            goods = await server.With(
                Account,
                static player =>
                {
                    // All of it is spent, so that any amount found later must have been refilled
                    // after the clock was put right.
                    player.Pay(ZVMMain.IMI_ZERODUZE, player.User.GetZeroduze());
                    return Goods(player);
                }
            );
        }

        using (var server = new RunningServer(folder, now: today.AddMinutes(10)))
        {
            using var client = await server.Join(Account, "");
            var (heldNow, goodsNow) = await server.With(Account, static player => (Held(player), Goods(player)));
            // A missing entry counts as 0 and fails against any positive amount. More than before
            // is fine, as ten minutes may add something.
            Assert.All(held, one => Assert.True(heldNow.GetValueOrDefault(one.Key) >= one.Value, one.Key));
            Assert.All(goods, one => Assert.True(goodsNow.GetValueOrDefault(one.Key) >= one.Value, one.Key));

            // New cards are counted from the next look into the box.
            await client.Ask<ZVMPacket_OFFICE_POST_LIST_ACK>(new ZVMPacket_OFFICE_POST_LIST_REQ());
            // One day in seconds. It must be enough for the daily claims to open again and for the
            // craft and the city mission to end.
            await server.Tell("clock 86400");
            // Waits for the notice of the new time before going on.
            await client.Hear<ZVMPacket_SERVER_TIME_ACK>();
            Assert.InRange(await server.With(Account, static player => player.User.GetZeroduze()), 1, long.MaxValue);
            await DoWhatADayAllows(client);
            Assert.Equal(
                NEC_OK,
                (await client.Ask<ZVMPacket_CRAFT_COMPLETE_ACK>(new ZVMPacket_CRAFT_COMPLETE_REQ { index = 1 })).errorCode
            );
            Assert.Equal(
                NEC_OK,
                (
                    await client.Ask<ZVMPacket_WORLDMAP_MISSION_COMPLETE_ACK>(new ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ { cityID = 1 })
                ).errorCode
            );
            Assert.Empty(server.Errors);
        }
    }

    /// <summary>
    /// The player must be in a guild, which the enrol command has seen to, because the attendance
    /// request needs its uid.
    /// </summary>
    static async Task DoWhatADayAllows(TestClient client)
    {
        // All seven requests are sent before any answer is judged, so one refusal doesn't keep the
        // others from being tried.
        ZVM_ERROR_CODE[] answers =
        [
            (await client.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(new ZVMPacket_MISSION_COMPLETE_REQ { missionID = ClockingIn })).errorCode,
            (
                await client.Ask<ZVMPacket_CONTRACT_ACK>(
                    new ZVMPacket_CONTRACT_REQ
                    {
                        contractId = 101,
                        count = 1,
                        costType = ContractCostType.FreeChance,
                    }
                )
            ).errorCode,
            (
                await client.Ask<ZVMPacket_SHOP_FIX_SHOP_BUY_ACK>(
                    new ZVMPacket_SHOP_FIX_SHOP_BUY_REQ { productID = FreeCrate, productCount = 1 }
                )
            ).errorCode,
            (await client.Ask<ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_ACK>(new ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ())).errorCode,
            (
                await client.Ask<ZVMPacket_GUILD_ATTENDANCE_ACK>(new ZVMPacket_GUILD_ATTENDANCE_REQ { guildUid = client.Guild!.guildUid })
            ).errorCode,
            (await client.Ask<ZVMPacket_OFFICE_POST_BROADCAST_ACK>(new ZVMPacket_OFFICE_POST_BROADCAST_REQ())).errorCode,
            (await client.Ask<ZVMPacket_OFFICE_POST_RECV_ACK>(new ZVMPacket_OFFICE_POST_RECV_REQ())).errorCode,
        ];
        Assert.All(answers, static answer => Assert.Equal(NEC_OK, answer));
    }

    /// <summary>Letters, buffs until when, the dive, and how far calendars and missions are. Some missions are drawn anew with each week.</summary>
    static Dictionary<string, long> Held(Player player)
    {
        var user = player.User;
        // The keys join kind and id, as in "buff 1", and must be unique or building the dictionary
        // throws. Each value grows in the player's favour, so a later one may not be smaller.
        // Expired letters and buffs are left out.
        return new([
            .. player
                .Record.Posts.Where(static letter => letter.expirationDate > ServiceTime.UtcNow)
                .Select(static one => Of("letter", one.postIndex, 1)),
            .. user
                .m_companyBuffDataList.Where(static buff => buff.ExpireDate > ServiceTime.UtcNow)
                .Select(static buff => Of("buff", buff.Id, buff.ExpireTicks)),
            Of("dive", user.m_DiveGameData?.DiveUid ?? 0, 1),
            .. user.m_AttendanceData.AttList.Select(static calendar => Of("calendar", calendar.IDX, calendar.Count)),
            .. user
                .m_MissionData.GetAllMissions()
                .Where(static record =>
                    ZVMMissionManager.GetMissionTemplet(record.mission_id)
                        is { IsRandomMission: false, m_TabTemplet.m_MissionType: not ZVM_MISSION_TYPE.EVENT_PASS }
                )
                .Select(static record => Of("mission", record.group_id, record.times)),
        ]);

        static KeyValuePair<string, long> Of(string kind, long id, long amount) => new($"{kind} {id}", amount);
    }

    static Dictionary<string, long> Goods(Player player) =>
        player.User.m_InventoryData.MiscItems.Values.ToDictionary(static item => $"item {item.ItemID}", static item => item.TotalCount);
}
