/*
 * Checks how dungeons are read from Lua tables and turned into the two teams of a match. A dungeon
 * has a base row, loaded by Load, and a battle script of its own that is read later on lookup. The
 * first test follows that delayed reading and the values it fills in; the second passes a loaded
 * dungeon to MakeGameTeamData. The constructor registers the map and units that the scripts name.
 * ZVMDungeonManager is static, so Dispose drops its contents before the tables go.
 */
namespace Veltrane.Model.Tests;

public sealed class DungeonTests : IDisposable
{
    readonly WrittenTables tables = new();

    public DungeonTests()
    {
        ZVMTempletContainer<ZVMMapTemplet>.Add(new() { m_MapID = 3, m_MapStrID = "FIELD" }, map => map.m_MapStrID);
        WrittenTables.AddUnit(21, "WOLF");
        WrittenTables.AddUnit(22, "KING");
    }

    public void Dispose()
    {
        ZVMDungeonManager.Drop();
        tables.Dispose();
    }

    [Fact]
    public void The_battle_is_read_when_someone_asks_for_it()
    {
        Load(
            "{m_DungeonID=7, m_DungeonStrID='CAVE', m_DungeonTempletFileName='CAVE', m_DungeonLevel=30, m_RewardGroupID_1=5, m_RewardGroupID_3=6}"
        );
        // Reward columns are read up to the first gap: without m_RewardGroupID_2, the third one is
        // not reached.
        Assert.Equal(5, Assert.Single(ZVMDungeonManager.GetDungeonTempletBase("CAVE")!.m_listDungeonReward).m_RewardGroupID);
        // The script CAVE does not exist yet, so this lookup leaves the templet unloaded. The
        // lookup after the script is written must still be able to read it.
        Assert.False(ZVMDungeonManager.GetDungeonTemplet(7)!.m_bLoaded);

        tables["CAVE"] = """
            ZVMDungeonTemplet = {
                m_BossUnitStrID='KING', m_BossUnitLevel=0, m_BossUnitChangeName='SI_KING', m_BossRespawnUnitTemplet={m_UnitStrID='KING'},
                m_listValidLand={0.3, 0.4},
                m_listDungeonUnitRespawnB={ {m_UnitStrID='WOLF'}, {m_UnitStrID='WOLF', m_UnitLevel=4, m_ZVMDungeonEventTiming={m_fEventTimeStart=10, m_fEventTimeEnd=20}} },
                m_listDungeonWave={ {m_WaveID=1, m_NextWaveID=2, m_fNextWavetime=50}, {m_WaveID=2, m_listDungeonUnitRespawnA={ {m_UnitStrID='WOLF'}, {m_UnitStrID='WOLF'} }} },
                m_listDungeonEventTempletTeamA={ {m_EventID=9}, {m_EventID=8, m_EventCondition='HAVE_SUMMON_COST', m_dungeonEventType='FORCE_WIN', m_ZVMDungeonEventTiming={}} },
            }
            """;
        var dungeon = ZVMDungeonManager.GetDungeonTemplet("CAVE")!;

        // A boss level of 0 falls back to the dungeon's level 30, and the changed name is joined
        // to the unit's key with an @. The uid starts from the dungeon id: 7 times 100000.
        Assert.Equal(
            (30, "KING@SI_KING", 700_000),
            (dungeon.m_BossUnitLevel, dungeon.m_BossRespawnUnitTemplet.StrKey, dungeon.m_BossRespawnUnitTemplet.m_TempletUID)
        );
        Assert.Null(dungeon.m_listValidLand);
        Assert.Contains("[7] CAVE : m_listValidLand count must 3!!", tables.Log.Errors);
        // The first spawn names no level and takes the dungeon's 30, while the second keeps its 4.
        // Uids count from 1 on top of 730000, a range apart from the boss's.
        Assert.Equal(
            [(30, 730_001L), (4, 730_002L)],
            dungeon.m_listDungeonUnitRespawnB.Select(spawn => (spawn.m_UnitLevel, spawn.m_TempletUID))
        );
        var timing = dungeon.m_listDungeonUnitRespawnB[1].m_ZVMDungeonEventTiming;
        // Both ends of the 10 to 20 window count as inside. A spawn without timing passes at 9999
        // too.
        Assert.Equal([false, true, true, false], new[] { 9f, 10, 20, 20.5f }.Select(timing.EventTimeCheck));
        Assert.True(dungeon.m_listDungeonUnitRespawnB[0].m_ZVMDungeonEventTiming.EventTimeCheck(9999));

        var second = dungeon.GetWaveTemplet(dungeon.GetNextWave(1))!;
        // In 740202 the 2 after 74 and 0 is the wave and the last two digits the place in it, so
        // units of different waves keep distinct uids. The spawn also carries its wave's id, which
        // its own row does not give.
        Assert.Equal((740_202, 2), (second.m_listDungeonUnitRespawnA[1].m_TempletUID, second.m_listDungeonUnitRespawnA[1].m_WaveID));
        Assert.Same(second.m_listDungeonUnitRespawnA[1], ZVMDungeonManager.GetZVMDungeonRespawnUnitTemplet(740_202));
        // Wave 2 names no successor, so what GetNextWave returns must fail the check; this is how
        // a caller sees the end of the chain.
        Assert.False(dungeon.CheckValidWave(dungeon.GetNextWave(2)));
        // The first event gives nothing but an id. It stays in the list as a blank entry with id
        // 0, so the second keeps its position.
        Assert.Equal(
            [(0, ZVM_EVENT_ACTION_TYPE.INVALID), (8, ZVM_EVENT_ACTION_TYPE.FORCE_WIN)],
            dungeon.m_listDungeonEventTempletTeamA.Select(one => (one.m_EventID, one.m_dungeonEventType))
        );
    }

    [Fact]
    public void A_dungeon_fills_both_sides_of_a_match()
    {
        Load("{m_DungeonID=7, m_DungeonStrID='CAVE', m_DungeonTempletFileName='CAVE', m_DungeonMapStrID='FIELD', m_fDoubleCostTime=45}");
        tables["CAVE"] = """
            ZVMDungeonTemplet = {
                m_BossUnitStrID='KING', m_BossUnitLevel=30, m_fStartCost=5,
                m_listDungeonDeck={ {m_UnitStrID='WOLF', m_UnitLevel=3} },
                m_listDungeonUnitRespawnA={ {m_UnitStrID='WOLF', m_UnitLevel=1} },
                m_listDungeonWave={ {m_WaveID=1, m_listDungeonUnitRespawnA={ {m_UnitStrID='KING', m_UnitLevel=2} }, m_listDungeonUnitRespawnB={ {m_UnitStrID='WOLF', m_UnitLevel=9} }} },
            }
            """;
        tables["KING"] = tables["WOLF"] = "ZVMUnitTemplet = {m_TargetNearRange=100}";
        var (game, runtime) = (
            new ZVMGameData
            {
                m_DungeonID = 7,
                m_TeamASupply = 1,
                m_TeamBLevelAdd = 5,
            },
            new ZVMGameRuntimeData()
        );
        Assert.True(ZVMDungeonManager.MakeGameTeamData(game, runtime));

        Assert.Equal((3, 45f), (game.m_MapID, game.m_fDoubleCostTime));
        Assert.Equal((4f, 5f), (runtime.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost, runtime.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost));
        var enemy = game.m_ZVMGameTeamDataB;
        // The boss becomes team B's main ship and leader. m_TeamBLevelAdd raises it from 30 to 35.
        Assert.Equal(
            (22, 35, enemy.m_LeaderUnitUID),
            (enemy.m_MainShip!.m_UnitID, enemy.m_MainShip.m_UnitLevel, enemy.m_MainShip.m_UnitUID)
        );
        // Deck units go to m_listUnitData, while spawns, whether in a wave or not, go to the event
        // list of their side. The level bonus of 5 reaches team A's spawns as well: 1 becomes 6
        // and 2 becomes 7.
        Assert.Equal([(21, 8)], enemy.m_listUnitData.Select(Describe));
        Assert.Equal([(21, 6), (22, 7)], game.m_ZVMGameTeamDataA.m_listEvevtUnitData.Select(Describe));
        Assert.Equal([(21, 14)], enemy.m_listEvevtUnitData.Select(Describe));
        Assert.False(ZVMDungeonManager.MakeGameTeamData(new() { m_DungeonID = 8 }, runtime));

        static (int, int) Describe(ZVMUnitData unit) => (unit.m_UnitID, unit.m_UnitLevel);
    }

    /// <summary>
    /// The doubled braces print as single ones around the rows, so each row must bring its own
    /// pair. With bFullLoad off, battle scripts are left for a later lookup, which lets a test
    /// write them after this call.
    /// </summary>
    void Load(string rows)
    {
        tables["LUA_DUNGEON_TEMPLET_BASE"] = $"m_dicZVMDungeonTempletByStrID = {{ {rows} }}";
        ZVMDungeonManager.LoadFromLUA("LUA_DUNGEON_TEMPLET_BASE", "", bFullLoad: false);
    }
}
