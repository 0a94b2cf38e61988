/*
 * Sets up a complete small battle from written tables, so that tests can play it step by step
 * without data files. The constructor fills the static tables, Begin makes the game data and
 * starts a game on a Host, and RunUntil, with the methods built on it, moves time forward in fixed
 * steps. Deploy brings in soldiers, and the Host collects the sync packs instead of sending them.
 * The order is constructor, Begin, then Play or Run, and Dispose has to follow because the tables
 * are shared by the whole process.
 */
using Veltrane.Tests;

namespace Veltrane.Model.Tests;

/// <summary>
/// A small dungeon from its tables on: a lane of 2000, a ship and a soldier for team A, and what the test's dungeon file
/// brings against them. The authority plays it; all that followers would get is kept.
/// </summary>
sealed class BattleField : IDisposable
{
    public const int Ship = 101,
        Soldier = 102,
        Wolf = 103;

    /// <summary>
    /// A sixteenth of a second, which a float holds exactly, so the summed time does not drift:
    /// half a second is 8 updates.
    /// </summary>
    const float Step = 0.0625f;

    /// <summary>
    /// The states the three units share through the BASE script. The SECOND animation is set to
    /// length 1 in the constructor, so an attack lasts one second, hits one unit between 0.5 and
    /// 0.6, and returns to standing.
    /// </summary>
    const string States = """
        m_TargetNearRange=100, m_SeeRange=5000, m_SeeRangeMax=5000, m_SpeedRun=200,
        m_listAttackStateData={ {m_StateName='USN_ATTACK1'} },
        m_dicZVMUnitState={
            {m_StateName='USN_START', m_ZVM_UNIT_STATE_TYPE='NUST_START', m_AnimName='SECOND', m_AnimEndChangeState='USN_ASTAND'},
            {m_StateName='USN_ASTAND', m_ZVM_UNIT_STATE_TYPE='NUST_ASTAND', m_AnimName='SECOND', m_bAnimLoop=true},
            {m_StateName='USN_RUN', m_ZVM_UNIT_STATE_TYPE='NUST_MOVE', m_AnimName='SECOND', m_bAnimLoop=true, m_bRun=true},
            {m_StateName='USN_DAMAGE_DOWN', m_ZVM_UNIT_STATE_TYPE='NUST_DIE', m_AnimName='SECOND'},
            {m_StateName='USN_ATTACK1', m_ZVM_UNIT_STATE_TYPE='NUST_ATTACK', m_AnimName='SECOND', m_AnimEndChangeState='USN_ASTAND',
                m_listZVMEventAttack={ {m_fEventTimeMin=0.5, m_fEventTimeMax=0.6, m_fRangeMin=-20, m_fRangeMax=150, m_DamageTempletName='HURT', m_AttackUnitCount=1} }},
        }
        """;

    /// <summary>
    /// Both arguments are pieces of Lua: the columns go into the dungeon's row in the table, the
    /// file into the script that row names.
    /// </summary>
    public BattleField(string dungeonColumns, string dungeonFile)
    {
        ZVMAnimDataManager.GetBundleData.GetBundleData("").m_dicObjectAnim[""] = new() { m_dicAnimTime = { ["SECOND"] = 1 } };
        Tables.LoadDamage("{ m_DamageTempletName='HURT', m_fAtkFactor=1 }");
        WrittenTables.AddUnit(100, "BASE");
        Tables["BASE"] = $"ZVMUnitTemplet = {{ {States} }}";
        AddUnit(Ship, "SHIP", ZVM_UNIT_TYPE.NUT_SHIP, hp: 1000, attack: 0, "m_bNoMove=true");
        AddUnit(Soldier, "SOLDIER", ZVM_UNIT_TYPE.NUT_NORMAL, hp: 300, attack: 60, "");
        AddUnit(Wolf, "WOLF", ZVM_UNIT_TYPE.NUT_NORMAL, hp: 100, attack: 10, "");
        ZVMTempletContainer<ZVMMapTemplet>.Add(
            new()
            {
                m_MapID = 1,
                m_MapStrID = "LANE",
                m_fMinX = -1000,
                m_fMaxX = 1000,
                m_fMinZ = -50,
                m_fMaxZ = 50,
            },
            map => map.m_MapStrID
        );
        Tables["LUA_DUNGEON_TEMPLET_BASE"] = $$"""
            m_dicZVMDungeonTempletByStrID = {
                {m_DungeonID=1, m_DungeonStrID='CAVE', m_DungeonTempletFileName='CAVE', m_DungeonMapStrID='LANE', {{dungeonColumns}}},
            }
            """;
        Tables["CAVE"] = $"ZVMDungeonTemplet = {{ {dungeonFile} }}";
        // Comes last, when the units, the map and the scripts that the dungeon names are in place.
        ZVMDungeonManager.LoadFromLUA("LUA_DUNGEON_TEMPLET_BASE", "", bFullLoad: false);
    }

    public WrittenTables Tables { get; } = new();

    /// <summary>
    /// Begin replaces this object, so a Host taken from here earlier belongs to the battle before.
    /// Runtime and TeamA are looked up anew on each use.
    /// </summary>
    public Host Game { get; private set; } = new();

    public ZVMGameRuntimeData Runtime => Game.GetGameRuntimeData();

    public ZVMGameRuntimeTeamData TeamA => Runtime.m_ZVMGameRuntimeTeamDataA;

    /// <summary>With as many soldiers in the deck, and on the host of an earlier battle if asked.</summary>
    public void Begin(
        int soldiers = 1,
        ZVM_GAME_TYPE type = ZVM_GAME_TYPE.NGT_DUNGEON,
        Action<ZVMGameData>? change = null,
        int seed = 1,
        Host? host = null
    )
    {
        // Seeded before the game is made, so that a battle with the same seed draws the same
        // numbers.
        PerThreadRandom.Instance = new(seed);
        var data = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = type,
            m_DungeonID = 1,
            m_TeamASupply = 1,
        };
        var team = data.m_ZVMGameTeamDataA;
        team.m_MainShip = new() { m_UnitID = Ship, m_UnitUID = 1 };
        // Soldiers get the uids 11, 12 and so on, which is what Deploy expects; the ship has uid
        // 1.
        for (var i = 0; i < soldiers; i++)
        {
            team.m_listUnitData.Add(new() { m_UnitID = Soldier, m_UnitUID = 11 + i });
        }

        // The test's changes come after team A is filled but before the dungeon adds its side.
        change?.Invoke(data);
        Game = host ?? new();
        Game.SetGameRuntimeData(new());
        // MakeGameTeamData writes to this separate runtime data, from which only team A's respawn
        // cost is carried over into the game's own.
        var runtime = new ZVMGameRuntimeData();
        Assert.True(ZVMDungeonManager.MakeGameTeamData(data, runtime));
        data.DoNotShuffleDeck();
        Game.SetGameData(data);
        TeamA.m_fRespawnCost = runtime.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost;
        // Keeps the game from sending soldiers by itself, so they arrive only when the test calls
        // Deploy.
        TeamA.m_bAutoRespawn = false;
        Game.StartGame(bIntrude: false);
    }

    /// <summary>Until it holds; false when that takes longer than so many seconds.</summary>
    public bool RunUntil(Func<bool> condition, float seconds = 300)
    {
        // The condition is tested before each step and once more after the last, so one that the
        // final update fulfils still counts. With zero seconds it is tested once and nothing
        // moves.
        for (var time = 0f; time < seconds; time += Step)
        {
            if (condition())
            {
                return true;
            }

            Game.Update(Step);
        }

        return condition();
    }

    /// <summary>To the end of the start phase.</summary>
    public void Play() => Assert.True(RunTo(ZVM_GAME_STATE.NGS_PLAY));

    /// <summary>
    /// The condition never holds, so the whole time is played.
    /// </summary>
    public void Run(float seconds) => RunUntil(() => false, seconds);

    public bool RunTo(ZVM_GAME_STATE state) => RunUntil(() => Runtime.m_ZVM_GAME_STATE == state);

    /// <summary>
    /// Hands the request to the game as if player A1 had sent it, and returns the game's error
    /// code. The default -900 lies near team A's end of a lane that runs from -1000 to 1000.
    /// </summary>
    public ZVM_ERROR_CODE Deploy(long unitUID, float x = -900) =>
        Game.OnRecv(new ZVMPacket_GAME_RESPAWN_REQ { unitUID = unitUID, respawnPosX = x }, ZVM_TEAM_TYPE.NTT_A1, out _);

    public ZVMUnit? Find(int unitID) => Game.GetUnitByUnitID(unitID);

    public void Dispose()
    {
        // Puts an unseeded generator back and empties the static tables, which would otherwise
        // leak into later tests.
        PerThreadRandom.Instance = new();
        ZVMDungeonManager.Drop();
        ZVMTempletContainer<ZVMUnitStatTemplet>.Drop();
        Tables.Dispose();
    }

    /// <summary>
    /// Adds a unit in the three places a battle needs: its base row, its stats with a respawn cost
    /// of 2, and a script that takes the rest from BASE.
    /// </summary>
    void AddUnit(int id, string name, ZVM_UNIT_TYPE type, float hp, float attack, string columns)
    {
        var unit = WrittenTables.AddUnit(id, name, type);
        unit.m_ZVM_FIND_TARGET_TYPE = ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY;
        var stats = new ZVMUnitStatTemplet { m_UnitID = id, m_RespawnCost = 2 };
        stats.m_StatData.SetStatBase(ZVM_STAT_TYPE.NST_HP, hp);
        stats.m_StatData.SetStatBase(ZVM_STAT_TYPE.NST_ATK, attack);
        ZVMTempletContainer<ZVMUnitStatTemplet>.SetForTest(id, stats);
        Tables[name] = $"ZVMUnitTemplet = {{ BASE_UNIT_STR_ID='BASE', {columns} }}";
    }

    public sealed class Host : PhasedBattle
    {
        public List<ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT> Packs { get; } = [];

        /// <summary>
        /// Flattens the packs in the order they were sent, anew on each enumeration. A Host used
        /// for a second battle still has the records of the first.
        /// </summary>
        public IEnumerable<ZVMGameSyncData_Base> Records => Packs.SelectMany(pack => pack.gameSyncDataPack!.m_listGameSyncData);

        protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT) =>
            Packs.Add(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
    }
}
