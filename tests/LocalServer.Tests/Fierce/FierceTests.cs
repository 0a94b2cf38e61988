using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class FierceTests
{
    [Fact]
    public async Task Beaten_boss_rises_and_keeps_whoever_fought_it()
    {
        using var server = await Fighter.StartServer();
        using var veteran = await BeginSeason(server);
        var (first, second) = await server.Do(static _ => (BossAt(place: 0, level: 1), BossAt(place: 1, level: 1)));
        var squad = FirstSquad(veteran.User);
        Assert.Equal(NEC_OK, await Load(veteran, first, squad));
        await veteran.Start(isAuto: true);
        var end = await veteran.PlayToEnd();
        Assert.True(end.win);
        Assert.Equal(1, end.stagePlayData.playCount);

        var record = Assert.Single((await Look(veteran)).bossList);
        Assert.Equal((first.Key + 1, end.fierceResultData!.accquirePoint, false), (record.bossId, record.point, record.isCleared));
        Assert.InRange(record.point, first.BasePoint + first.MaxDamagePoint, first.BasePoint + first.MaxDamagePoint + first.MaxTimePoint);
        Assert.Superset(squad.m_dicUnit.Values.Append(squad.m_ShipUID).ToHashSet(), record.objectHistory.unitUids);
        // A worse fight leaves the best one as it was.
        var next = await server.Do(static _ => BossAt(place: 0, level: 2));
        Assert.Equal(NEC_OK, await Load(veteran, next, squad));
        await veteran.Start();
        await server.Tell("decide veteran false");
        Assert.InRange((await veteran.PlayToEnd()).fierceResultData!.accquirePoint, 0, record.point - 1);
        Assert.Equal(record.point, Assert.Single((await Look(veteran)).bossList).point);

        // Below the next level, and with people of another boss.
        Assert.Equal(NEC_FAIL_FIERCE_INVALID_BOSS_ID, await Load(veteran, first, squad));
        Assert.Equal(NEC_FAIL_FIERCE_SETUP_FAILED, await Load(veteran, second, squad));

        // Whoever begins anew frees them.
        var reset = new ZVMPacket_FIERCE_BOSS_RESET_REQ { fierceBossId = record.bossId };
        Assert.Equal(NEC_OK, (await veteran.Ask<ZVMPacket_FIERCE_BOSS_RESET_ACK>(reset)).errorCode);
        Assert.Equal(NEC_OK, await Load(veteran, second, squad));
        await veteran.Ask<ZVMPacket_GAME_GIVEUP_ACK>(new ZVMPacket_GAME_GIVEUP_REQ());
        Assert.Empty((await Look(veteran)).bossList);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Rewards_come_once_and_in_their_time()
    {
        using var server = await Fighter.StartServer();
        using var veteran = await BeginSeason(server);
        Assert.Equal(NEC_FAIL_FIERCE_INSUFFICIENT_POINT_REWARD_CONDITION, await Steps());
        await server.Tell("nightmares");
        Assert.Equal(NEC_OK, await Steps());
        Assert.Equal(NEC_FAIL_FIERCE_INSUFFICIENT_POINT_REWARD_CONDITION, await Steps());
        Assert.Equal(NEC_OK, await Day());
        Assert.Equal(NEC_FAIL_FIERCE_ALREADY_GOT_REWARD, await Day());
        Assert.Equal(NEC_FAIL_FIERCE_REWARD_PERIOD_OUT, await Rank());

        await MoveTo(server, static season => season.FierceRewardPeriodStart);
        Assert.Equal(NEC_OK, await Rank());
        Assert.Equal(NEC_FAIL_FIERCE_ALREADY_GOT_REWARD, await Rank());
        Assert.Equal(NEC_FAIL_FIERCE_GAME_PERIOD_OUT, await Day());
        var boss = await server.Do(static _ => BossAt(place: 0, level: 3));
        Assert.Equal(NEC_FAIL_FIERCE_GAME_PERIOD_OUT, await Load(veteran, boss, FirstSquad(veteran.User)));
        Assert.Empty(server.Errors);

        async Task<ZVM_ERROR_CODE> Steps() =>
            (
                await veteran.Ask<ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_ACK>(new ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_REQ())
            ).errorCode;

        async Task<ZVM_ERROR_CODE> Day() =>
            (await veteran.Ask<ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_ACK>(new ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ())).errorCode;

        async Task<ZVM_ERROR_CODE> Rank() =>
            (await veteran.Ask<ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_ACK>(new ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ())).errorCode;
    }

    [Fact]
    public async Task Burdens_are_for_the_last_level_and_one_of_a_kind()
    {
        using var server = await Fighter.StartServer();
        using var veteran = await BeginSeason(server);
        var (low, last) = await server.Do(static _ => (BossAt(place: 0, level: 1), BossAt(place: 0, level: 3)));
        await server.Tell("nightmares");
        Assert.Equal(NEC_FAIL_FIERCE_PENALTY_BOSS_LEVEL, await Take(low, 11));
        Assert.Equal(NEC_FAIL_FIERCE_PENALTY_DUPLICATE_GROUP, await Take(last, 11, 12));
        Assert.Equal(NEC_FAIL_FIERCE_PENALTY_TYPE, await Take(last, 11, 81));
        Assert.Equal(NEC_FAIL_FIERCE_PENALTY_COUNT, await Take(last, 11, 9999));
        Assert.Equal(NEC_OK, await Take(last, 11, 22));
        Assert.Equal(NEC_OK, await Load(veteran, last, FirstSquad(veteran.User)));
        var conditions = await server.Do(static _ =>
            new[] { 11, 22 }.Select(static id => ZVMFiercePenaltyTemplet.Find(id)!.battleCondition!.Key)
        );
        Assert.Superset(conditions.ToHashSet(), veteran.Game!.m_BattleConditionIDs.Keys.ToHashSet());
        Assert.Empty(server.Errors);

        async Task<ZVM_ERROR_CODE> Take(ZVMFierceBossGroupTemplet boss, params int[] ids) =>
            (
                await veteran.Ask<ZVMPacket_FIERCE_PENALTY_ACK>(
                    new ZVMPacket_FIERCE_PENALTY_REQ { fierceBossId = boss.Key, penaltyIds = [.. ids] }
                )
            ).errorCode;
    }

    static ZVMFierceBossGroupTemplet BossAt(int place, int level) =>
        ZVMFierceBossGroupTemplet.GetBossGroupTemplet(
            ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now)!.FierceBossGroupIdList[place],
            level
        )!;

    static async Task<Fighter> BeginSeason(RunningServer server)
    {
        await server.Tell("sample veteran");
        await MoveTo(server, static season => ZVMFierceTemplet.GetNextFierceTemplet(season.Key)!.FierceGameStart);
        return await Fighter.Join(server, "veteran", "");
    }

    static async Task MoveTo(RunningServer server, Func<ZVMFierceTemplet, DateTime> date)
    {
        var seconds = await server.Do(_ =>
            (date(ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now)!).AddHours(1) - ServiceTime.Now).TotalSeconds
        );
        await server.Tell($"clock {(int)seconds}");
    }

    static ZVMEventDeckData FirstSquad(ZVMUserData user)
    {
        var deck = user.m_ArmyData.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, 0)!;
        return new(
            deck.m_listDeckUnitUID.Index().ToDictionary(static unit => unit.Index, static unit => unit.Item),
            deck.m_ShipUID,
            deck.m_OperatorUID,
            leaderIndex: 0
        );
    }

    static async Task<ZVM_ERROR_CODE> Load(Fighter player, ZVMFierceBossGroupTemplet boss, ZVMEventDeckData squad) =>
        await player.Load(boss.DungeonID, own: squad, boss: boss.Key);

    static Task<ZVMPacket_FIERCE_DATA_ACK> Look(Fighter player) => player.Ask<ZVMPacket_FIERCE_DATA_ACK>(new ZVMPacket_FIERCE_DATA_REQ());
}
