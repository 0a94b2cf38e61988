/*
 * Checks the steps that a match takes in each frame: stops, cost, landing zone, drain on the ship
 * and repeated hits, and also the reuse of a host and the price of leaders. Some tests let the
 * battle run, while others set m_fDeltaTime and call one step directly, so that nothing else moves
 * the values. The shared field has a ship as boss; tests that need other rules open their own
 * battle.
 */
namespace Veltrane.Model.Tests;

public sealed class MatchFrameTests : IDisposable
{
    readonly BattleField field = new("m_fGameTime=100", "m_BossUnitStrID='SHIP'");

    public void Dispose() => field.Dispose();

    [Fact]
    public void World_stops_follow_one_another()
    {
        field.Begin();
        field.Play();
        var (time, cost) = (field.Runtime.m_GameTime, field.TeamA.m_fRespawnCost);
        field.Game.SetStopTime(0.5f, ZVM_STOP_TIME_INDEX.NSTI_SKILL);
        // Asks for a second stop under the same index while the first is pending; it must wait its
        // turn and neither replace the first nor be swallowed by it.
        field.Game.SetStopTime(callUnitUID: 1, 0.25f, bStopSelf: false, ZVM_STOP_TIME_INDEX.NSTI_SKILL);
        field.Game.Update(0.125f);
        // The frame that takes up the stop does not yet use any of it.
        Assert.Equal(0.5f, field.Game.GetWorldStopTime());
        Assert.True(field.Game.m_listZVMUnit.TrueForAll(unit => unit.m_UnitFrameData.m_StopTime[(int)ZVM_STOP_TIME_INDEX.NSTI_SKILL] > 0));
        field.Run(0.5f);
        // The first 0.5 is used up and the second stop follows with its full 0.25.
        Assert.Equal(0.25f, field.Game.GetWorldStopTime());
        // The clock ran only in the frame that found the stops.
        Assert.Equal((time + 0.125f, cost), (field.Runtime.m_GameTime, field.TeamA.m_fRespawnCost));
        field.Run(1);
        Assert.Equal(0, field.Game.GetWorldStopTime());
        Assert.True(field.Runtime.m_GameTime > time + 0.5f);
    }

    /// <summary>
    /// The plain gain is 0.3 a second. At 60 seconds left NDT_BOSS_KILL gives both teams half as
    /// much again, and at 50 NDT_DAMAGE_ACCRUE doubles it for team A alone, while NDT_RAID changes
    /// nothing. A reduction of 0.25 leaves A 0.3 * 0.75 = 0.225. An extra of -5 takes B from 1 to
    /// 0.3 and not below zero.
    /// </summary>
    [Theory]
    [InlineData("NDT_BOSS_KILL", 100, 0, 0, 0.3f, 0.3f)]
    [InlineData("NDT_BOSS_KILL", 60, 0, 0, 0.45f, 0.45f)]
    [InlineData("NDT_BOSS_KILL", 100, 0.25f, 0, 0.225f, 0.3f)]
    [InlineData("NDT_BOSS_KILL", 100, 0, -5, 0.3f, -0.7f)]
    [InlineData("NDT_DAMAGE_ACCRUE", 50, 0, 0, 0.6f, 0.3f)]
    [InlineData("NDT_RAID", 50, 0, 0, 0.3f, 0.3f)]
    public void Cost_comes_by_the_second(string dungeon, float left, float less, float extraB, float gainA, float gainB)
    {
        using var other = new BattleField($"m_DungeonType='{dungeon}'", "m_BossUnitStrID='SHIP'");
        other.Begin(change: data => (data.m_fRespawnCostMinusPercentForTeamA, data.fExtraRespawnCostAddForB) = (less, extraB));
        var (game, teamB) = (other.Game, other.Runtime.m_ZVMGameRuntimeTeamDataB);
        (other.TeamA.m_fRespawnCost, teamB.m_fRespawnCost, other.Runtime.m_fRemainGameTime, game.m_fDeltaTime) = (1, 1, left, 1);
        // With m_fDeltaTime at 1, one call stands for a whole second.
        game.ProcecssRespawnCost();
        Assert.Equal((1 + gainA, 1 + gainB, 0.15f), (other.TeamA.m_fRespawnCost, teamB.m_fRespawnCost, teamB.m_fRespawnCostAssist));
        // Any of the gains above would carry 9.9 past the limit of 10.
        other.TeamA.m_fRespawnCost = 9.9f;
        game.ProcecssRespawnCost();
        Assert.Equal(10, other.TeamA.m_fRespawnCost);
    }

    [Fact]
    public void The_zone_grows_while_the_enemy_ship_suffers()
    {
        field.Begin();
        var (game, ship) = (field.Game, field.Game.GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1)!);
        var lands = new List<(bool, float)>();
        // The step returns true only when the zone grows: at 590 and at 200, not while the HP
        // stays the same. Healing the ship to 1000 does not shrink it again.
        foreach (var hp in new[] { 600, 590, 590, 200, 200, 1000 })
        {
            ship.m_UnitSyncData.SetHP(hp);
            lands.Add((game.ProcecssValidLand(ZVM_TEAM_TYPE.NTT_A1), game.m_fRespawnValidLandTeamA));
        }

        Assert.Equal([(false, 0.4f), (true, 0.6f), (false, 0.6f), (true, 0.8f), (false, 0.8f), (false, 0.8f)], lands);
        Assert.Equal(0.4f, game.m_fRespawnValidLandTeamB);
    }

    [Fact]
    public void A_ship_that_is_drained_stays_for_the_end()
    {
        field.Begin();
        field.Runtime.m_fShipDamage = 500;
        // The drain is per second: 500 * 1.5 = 750, which leaves 250 of the ship's 1000 HP.
        field.Game.m_fDeltaTime = 1.5f;
        field.Game.ProcessUnit();
        Assert.Equal((250f, 500f), (field.Find(BattleField.Ship)!.GetNowHP(), field.Runtime.m_fShipDamage));
        // Another 750 is more than the ship has left. HP stops the drain at the end, m_fShipDamage
        // returns to 0, and the ship stays in the list of units.
        field.Game.ProcessUnit();
        Assert.Equal((0f, 2), (field.Runtime.m_fShipDamage, field.Game.m_listZVMUnit.Count));
    }

    [Fact]
    public void A_hit_that_strikes_three_times_is_felt_twice_more()
    {
        field.Begin();
        field.Run(1);
        var ship = field.Find(BattleField.Ship)!;
        var pool = field.Game.GetObjectPool();
        // The hit enters the list with one strike of three already counted, so two remain.
        var hit = (ZVMDamageInst)pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageInst)!;
        (hit.m_Templet, hit.m_DefenderUID) = (new() { m_ReAttackCount = 3, m_fReAttackGap = 0.25f }, ship.m_UnitDataGame.m_GameUnitUID);
        (hit.m_ReAttackCount, hit.m_fReAttackGap) = (1, 0.25f);
        field.Game.m_linklistReAttack.AddLast(hit);
        field.Game.m_fDeltaTime = 0.125f;
        var felt = 0;
        // Eight frames of 0.125 make one second, more than the two gaps of 0.25 need, so a strike
        // too many would be noticed.
        for (var frame = 0; frame < 8; frame++)
        {
            // Cleared before each step, so a value above 0 can only come from this frame's strike.
            ship.m_UnitFrameData.m_fHitLightTime = 0;
            field.Game.ProcessReAttack();
            felt += ship.m_UnitFrameData.m_fHitLightTime > 0 ? 1 : 0;
        }

        Assert.Equal((2, 0), (felt, field.Game.m_linklistReAttack.Count));
    }

    /// <summary>The next battle of a host must not see the last one, neither in the match nor in recycled records.</summary>
    [Fact]
    public void A_used_host_plays_like_a_new_one()
    {
        ZVCPacketObjectPool.Init();
        using var lane = new BattleField("m_DungeonType='NDT_BOSS_KILL', m_fGameTime=100", "m_BossUnitStrID='WOLF', m_BossUnitLevel=1");
        var first = Play(host: null);
        // Leaves a stop and a tag on the finished match, which the next battle would show if they
        // were not reset.
        lane.Game.SetStopTime(9, ZVM_STOP_TIME_INDEX.NSTI_SKILL);
        lane.Game.AddEventTag("T", 1);
        // Compares every pack of both battles in encoded form, so any value left over in what is
        // sent makes the test fail.
        Assert.Equal(first, Play(lane.Game));
        // One death and not two: the record is counted anew for each battle.
        Assert.Equal((0, 1), (lane.Game.GetEventTag("T"), lane.Game.m_GameRecord.TotalDieCountB));

        List<string> Play(BattleField.Host? host)
        {
            // Gives the packs of the last battle back to the pool, so that the next one is built
            // from used objects. The first round has no host and skips this.
            host?.Packs.ForEach(ZVCPacketObjectPool.CloseObject);
            host?.Packs.Clear();
            lane.Begin(host: host);
            lane.Play();
            lane.Deploy(11);
            Assert.True(lane.RunTo(ZVM_GAME_STATE.NGS_END));
            // Encodes the packs now, because the next round recycles these very objects before the
            // results are compared.
            return [.. lane.Game.Packs.Select(pack => pack.ToBase64())];
        }
    }

    /// <summary>
    /// As a leader a unit of cost 5 comes at 4. Where bans and boosts apply, the ban raises that to
    /// 7, a boost of 1 lowers it to 3, and a boost of 9 stops at 1. In NGT_PVP_STRATEGY they apply
    /// to team B but not to team A, and in the asynchronous and dungeon cases not at all.
    /// </summary>
    [Theory]
    [InlineData(ZVM_GAME_TYPE.NGT_PVP_RANK, ZVM_TEAM_TYPE.NTT_A1, "7 3 1")]
    [InlineData(ZVM_GAME_TYPE.NGT_PVP_STRATEGY, ZVM_TEAM_TYPE.NTT_A1, "4 4 4")]
    [InlineData(ZVM_GAME_TYPE.NGT_PVP_STRATEGY, ZVM_TEAM_TYPE.NTT_B1, "7 3 1")]
    [InlineData(ZVM_GAME_TYPE.NGT_ASYNC_PVP, ZVM_TEAM_TYPE.NTT_B1, "4 4 4")]
    [InlineData(ZVM_GAME_TYPE.NGT_DUNGEON, ZVM_TEAM_TYPE.NTT_B1, "4 4 4")]
    public void Bans_and_boosts_change_what_a_leader_costs(ZVM_GAME_TYPE type, ZVM_TEAM_TYPE team, string expected)
    {
        var game = new LaneGame { m_ZVMGameData = new() { m_ZVM_GAME_TYPE = type } };
        game.m_ZVMGameData.m_dicZVMBanData[1] = new() { m_UnitID = 1, m_BanLevel = 2 };
        game.m_ZVMGameData.m_dicZVMUpData[2] = new() { unitId = 2, upLevel = 1 };
        game.m_ZVMGameData.m_dicZVMUpData[3] = new() { unitId = 3, upLevel = 9 };
        var costs = new[] { 1, 2, 3 }.Select(id => game.GetRespawnCost(new() { m_UnitID = id, m_RespawnCost = 5 }, bLeader: true, team));
        Assert.Equal(expected, string.Join(' ', costs));
    }
}
