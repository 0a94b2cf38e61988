/*
 * Checks what the server tells its followers: when packs leave, how events are grouped into
 * records and what a record of a unit contains. The constructor runs Begin for each test, and
 * tests that need a moving battle call Play themselves. Changes are queued through the Sync
 * methods and leave with a later update, so most tests queue, run a little and then read Packs or
 * Records. MakeFullSyncData instead builds a snapshot for one late follower.
 */
namespace Veltrane.Model.Tests;

public sealed class SyncPackTests : IDisposable
{
    readonly BattleField field = new("", "m_BossUnitStrID='WOLF'");

    public SyncPackTests() => field.Begin();

    public void Dispose() => field.Dispose();

    [Fact]
    public void Packs_leave_every_0_4_seconds_of_game_time()
    {
        field.Game.Update(0.3f);
        var first = Assert.Single(field.Game.Packs);
        // A unit may appear in several records of a pack, so the numbers are made distinct; the
        // two bosses remain.
        Assert.Equal(
            2,
            first
                .gameSyncDataPack!.m_listGameSyncData.SelectMany(one => one.m_ZVMGameSyncData_Unit)
                .Select(one => one.m_ZVMGameUnitSyncData!.m_GameUnitUID)
                .Distinct()
                .Count()
        );
        field.Game.Update(0.3f);
        Assert.Single(field.Game.Packs);
        // The overshoot is lost.
        field.Game.Update(0.3f);
        field.Game.Update(0.3f);
        // The second pack left 0.6 seconds after the first, and the last 0.3 fall short of 0.4.
        // Had the extra 0.2 been carried over, it would be 0.5 and a third pack would have left.
        Assert.Equal(2, field.Game.Packs.Count);
        // The interval counts game time, so five seconds of pause send nothing.
        field.Game.OnRecv(new ZVMPacket_GAME_PAUSE_REQ { isPause = true });
        field.Run(5);
        Assert.Equal(2, field.Game.Packs.Count);
    }

    [Fact]
    public void What_happens_at_one_time_shares_a_record()
    {
        field.Play();
        // Sends what the start has queued, so that after the clearing only this test's events
        // remain.
        field.Game.ForceSyncDataPackFlushThisFrame();
        field.Run(0.0625f);
        field.Game.Packs.Clear();
        field.Game.SyncDieUnit(5);
        field.Game.SyncDieUnit(6);
        field.Game.SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_KILL_COUNT, ZVM_TEAM_TYPE.NTT_A1, 3);
        // Time moves on here, which puts the death of 7 into a record of its own.
        field.Run(0.0625f);
        field.Game.SyncDieUnit(7);
        // Longer than the 0.4 second interval, so the waiting records leave.
        field.Run(0.5f);
        var deaths = field
            .Game.Records.SelectMany(one => one.m_ZVMGameSyncData_DieUnit)
            .Select(one => string.Join(' ', one.m_DieGameUnitUID));
        Assert.Equal(["5 6", "7"], deaths);
        Assert.Single(field.Game.Records, one => one.m_ZVMGameSyncData_DieUnit.Count > 0 && one.m_ZVMGameSyncData_GameEvent.Count > 0);
    }

    /// <summary>Followers take a record's deaths before its units, and the world can stand still between the two.</summary>
    [Fact]
    public void A_death_gets_a_later_record_than_the_life_before_it()
    {
        field.Play();
        field.Game.Packs.Clear();
        var wolf = field.Find(BattleField.Wolf)!;
        var uid = wolf.m_UnitDataGame.m_GameUnitUID;
        field.Game.SyncUnitSync(wolf);
        field.Game.SyncDieUnit(uid);
        field.Run(0.5f);
        var records = field.Game.Records.ToList();
        var life = records.FindIndex(one => one.m_ZVMGameSyncData_Unit.Exists(unit => unit.m_ZVMGameUnitSyncData!.m_GameUnitUID == uid));
        var death = records.FindIndex(one => one.m_ZVMGameSyncData_DieUnit.Count > 0);
        // Fails as well when either record is missing, because FindIndex then gives -1.
        Assert.InRange(life, 0, death - 1);
        // Both carry the same times, so followers can tell life from death only by the order of
        // the records.
        Assert.Equal(
            (records[life].m_fGameTime, records[life].m_fRemainGameTime),
            (records[death].m_fGameTime, records[death].m_fRemainGameTime)
        );
    }

    [Fact]
    public void A_record_of_a_unit_is_a_copy_and_takes_its_marks_along()
    {
        var wolf = field.Find(BattleField.Wolf)!;
        (wolf.m_UnitFrameData.m_fDamageSpeedX, wolf.m_UnitSyncData.m_bRespawnThisFrame) = (-3.5f, true);
        wolf.AddEventMark(ZVM_UNIT_EVENT_MARK.NUEM_DISPEL);
        var pack = new ZVMGameSyncDataPack();
        field.Game.SyncUnitSync(wolf, pack);
        // Changed after the record was made; the record must still say 100.
        wolf.m_UnitSyncData.SetHP(1);

        var told = Assert.Single(Assert.Single(pack.m_listGameSyncData).m_ZVMGameSyncData_Unit).m_ZVMGameUnitSyncData!;
        Assert.Equal(
            (100f, true, 3.5f),
            (told.GetHP(), told.m_bDamageSpeedXNegative, (float)BitConverter.UInt16BitsToHalf(told.m_usDamageSpeedX))
        );
        Assert.Equal([(byte)ZVM_UNIT_EVENT_MARK.NUEM_DISPEL], told.m_listZVM_UNIT_EVENT_MARK);
        // Marks and the respawn flag are handed over once: after the record is made the unit's own
        // are cleared, so the next record doesn't repeat them.
        Assert.Empty(wolf.m_UnitSyncData.m_listZVM_UNIT_EVENT_MARK);
        Assert.False(wolf.m_UnitSyncData.m_bRespawnThisFrame);

        var (seed, hp) = (told.m_DataEncryptSeed, told.GetHP());
        // Repeats until the seed really differs, as a new one could equal the old; the health read
        // must survive the change of mask.
        while (told.m_DataEncryptSeed == seed)
        {
            told.Encrypt();
        }

        Assert.Equal(hp, told.GetHP());
    }

    [Fact]
    public void A_late_follower_gets_the_whole_field()
    {
        field.Play();
        field.Deploy(11);
        field.Run(1);
        var marks = field.Game.m_listZVMUnit[0].m_UnitSyncData.m_listZVM_UNIT_EVENT_MARK;
        // Stands for a mark that no regular pack has carried yet. Unlike SyncUnitSync, the
        // snapshot must leave it in place.
        marks.Add(default);
        var notice = field.Game.MakeFullSyncData();
        Assert.True(marks.Count > 0, "the other followers have not had the mark yet");
        var units = Assert.Single(notice.gameSyncDataPack!.m_listGameSyncData).m_ZVMGameSyncData_Unit;
        Assert.Equal(
            field.Game.m_listZVMUnit.Select(unit => unit.m_UnitDataGame.m_GameUnitUID),
            units.Select(one => one.m_ZVMGameUnitSyncData!.m_GameUnitUID)
        );
        // One card was deployed, at a cost of 2.
        Assert.Equal((1f, 2f), (notice.respawnCount, notice.usedRespawnCost));
    }

    [Fact]
    public void A_late_follower_is_told_of_a_unit_only_when_its_first_state_has_begun()
    {
        field.Play();
        // State 0 means that no state has begun, so this unit is left out of the snapshot and one
        // fewer is told.
        field.Game.m_listZVMUnit[0].m_UnitSyncData.m_StateID = 0;
        var units = Assert.Single(field.Game.MakeFullSyncData().gameSyncDataPack!.m_listGameSyncData).m_ZVMGameSyncData_Unit;
        Assert.Equal(field.Game.m_listZVMUnit.Count - 1, units.Count);
    }
}
