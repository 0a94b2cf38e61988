/*
 * Fills the data of both teams for a match in a dungeon, and works out a boss's health outside of
 * one. MakeGameTeamData runs the steps in order: start costs, map, leader, deck, reinforcements,
 * and then the extra units of the battle conditions. The units it makes draw a new uid from
 * NpcUid. Leader, deck and reinforcements take their level from GetFixedTeamBUnitLevel, so the
 * level settings, the conditions and team A's ship must be in the game data beforehand.
 */
namespace Veltrane.Model;

// Turns a dungeon into both sides of a match.
public static partial class ZVMDungeonManager
{
    const int MaxDungeonDeckUnits = 8;

    /// <summary>False, after an error line, without the dungeon or its map.</summary>
    public static bool MakeGameTeamData(ZVMGameData cZVMGameData, ZVMGameRuntimeData cZVMGameRuntimeData)
    {
        if (GetDungeonTemplet(cZVMGameData.m_DungeonID) is not { } dungeon)
        {
            Log.Error($"No Exist ZVMDungeonTemplet dungeonID: {cZVMGameData.m_DungeonID}");
            return false;
        }

        // Both costs are written before the map is looked up, so a caller that gets false for a
        // missing map finds them already changed.
        cZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost = GetTeamAStartCost(cZVMGameData);
        cZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost = dungeon.m_fStartCost;
        var row = dungeon.m_DungeonTempletBase;
        if (ZVMMapManager.GetMapTempletByStrID(row.m_DungeonMapStrID) is not { } map)
        {
            Log.Error($"No Exist cZVMMapTemplet m_DungeonMapStrID: {row.m_DungeonMapStrID}");
            return false;
        }

        cZVMGameData.m_MapID = map.m_MapID;
        cZVMGameData.m_fDoubleCostTime = row.m_fDoubleCostTime;
        MakeLeader(dungeon, cZVMGameData);
        MakeDeck(dungeon, cZVMGameData);
        MakeReinforcements(dungeon, cZVMGameData);
        // The keys are the condition ids. An id without a templet is skipped and the match is
        // still made.
        foreach (var conditionID in cZVMGameData.m_BattleConditionIDs.Keys)
        {
            if (ZVMBattleConditionManager.GetTempletByID(conditionID) is not { } condition)
            {
                continue;
            }

            MakeEnviromentUnitData(condition.m_listAllyBCondUnitStrID, cZVMGameData, cZVMGameData.m_ZVMGameTeamDataA);
            MakeEnviromentUnitData(condition.m_listEnemyBCondUnitStrID, cZVMGameData, cZVMGameData.m_ZVMGameTeamDataB);
        }

        return true;
    }

    /// <summary>The level of a unit that a dungeon brings, on whatever side.</summary>
    public static int GetFixedTeamBUnitLevel(int baseLevel, ZVMGameData gameData) =>
        gameData.m_TeamBLevelFix >= 1 ? gameData.m_TeamBLevelFix : baseLevel + gameData.m_TeamBLevelAdd;

    /// <summary>
    /// Does nothing if either object is null.
    /// </summary>
    public static void MakeEnviromentUnitData(
        IEnumerable<string> unitStrIDList,
        ZVMGameData? cZVMGameData,
        ZVMGameTeamData? cZVMGameTeamData
    )
    {
        if (cZVMGameData is null || cZVMGameTeamData is null)
        {
            return;
        }

        foreach (var unitStrID in unitStrIDList)
        {
            // Added to what the list already holds, so several conditions can each bring units to
            // the same team. Calling this twice with the same names adds the units twice.
            cZVMGameTeamData.m_listEnvUnitData.Add(new() { m_UnitUID = NpcUid.Get(), m_UnitID = ZVMUnitManager.GetUnitID(unitStrID) });
        }
    }

    /// <summary>A dungeon's boss outside any battle; 0 without one. Level 0 is the dungeon's own.</summary>
    public static float GetBossHp(int dungeonID, int fixedBossLevel)
    {
        // The boss's name belongs to the battle, so asking for the dungeon may read its file
        // first.
        if (
            GetDungeonTemplet(dungeonID) is not { } dungeon
            || ZVMUnitManager.GetUnitTemplet(dungeon.m_BossUnitStrID)?.m_UnitTempletBase is not { } boss
        )
        {
            return 0;
        }

        // The level settings of a match play no part here, so the leader of a real match can have
        // another level and other health.
        var unit = new ZVMUnitData
        {
            m_UnitID = boss.m_UnitID,
            m_UnitLevel = fixedBossLevel >= 1 ? fixedBossLevel : dungeon.m_BossUnitLevel,
        };
        // The dungeon's spawn definition may make this boss stronger than others of its kind.
        unit.SetDungeonRespawnUnitTemplet(dungeon.m_BossRespawnUnitTemplet);
        return ZVMUnitStatManager.MakeFinalStat(unit, null, null).GetStatFinal(ZVM_STAT_TYPE.NST_HP);
    }

    /// <summary>
    /// A supply below 1 means no start cost at all. Otherwise the ship's highest star grade is
    /// added to the base cost: a grade of 6 gives PVE_RESPAWN_COST + 6, and a missing or unknown
    /// ship adds 0.
    /// </summary>
    static float GetTeamAStartCost(ZVMGameData game) =>
        game.m_TeamASupply < 1
            ? 0
            : ZVMGame.PVE_RESPAWN_COST
                + (ZVMUnitManager.GetUnitTempletBase(game.m_ZVMGameTeamDataA.m_MainShip?.m_UnitID ?? 0)?.m_StarGradeMax ?? 0);

    static void MakeLeader(ZVMDungeonTemplet dungeon, ZVMGameData game)
    {
        var team = game.m_ZVMGameTeamDataB;
        // With a boss of level 30, m_TeamBLevelFix 0 and m_TeamBLevelAdd 5 this is 35. With
        // m_TeamBLevelFix 50 it is 50 and the addition is ignored. Wave dungeons get this level
        // too, though they have no leader.
        team.m_UserLevel = GetFixedTeamBUnitLevel(dungeon.m_BossUnitLevel, game);
        if (dungeon.m_DungeonTempletBase.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_WAVE)
        {
            // A wave dungeon has no boss, so any leader the data still holds is removed.
            team.m_MainShip = null;
            team.m_LeaderUnitUID = 0;
            team.m_UserNickname = "";
            return;
        }

        // Uid and level are set whether or not the boss's templet is found; the unit id and the
        // nickname depend on it.
        var boss = new ZVMUnitData { m_UnitUID = NpcUid.Get(), m_UnitLevel = team.m_UserLevel };
        if (ZVMUnitManager.GetUnitTemplet(dungeon.m_BossUnitStrID)?.m_UnitTempletBase is { } unit)
        {
            boss.m_UnitID = unit.m_UnitID;
            team.m_UserNickname = "";
        }

        boss.SetDungeonRespawnUnitTemplet(dungeon.m_BossRespawnUnitTemplet);
        team.m_MainShip = boss;
        // Has to be the uid of the ship just set, as it is how the leader is found among the
        // units.
        team.m_LeaderUnitUID = boss.m_UnitUID;
    }

    static void MakeDeck(ZVMDungeonTemplet dungeon, ZVMGameData game)
    {
        var units = game.m_ZVMGameTeamDataB.m_listUnitData;
        // Emptied first, so that setting up the same data again does not pile up units.
        units.Clear();
        // Too long a deck is reported but does not stop the match: of 10 spawns the first 8 are
        // used.
        if (dungeon.m_listDungeonDeck.Count > MaxDungeonDeckUnits)
        {
            Log.Error($"cZVMDungeonTemplet.m_listDungeonDeck over 8 : {dungeon.m_listDungeonDeck.Count}");
        }

        units.AddRange(dungeon.m_listDungeonDeck.Take(MaxDungeonDeckUnits).Select(spawn => MakeUnit(spawn, game)));
    }

    static void MakeReinforcements(ZVMDungeonTemplet dungeon, ZVMGameData game)
    {
        var (unitsA, unitsB) = (game.m_ZVMGameTeamDataA.m_listEvevtUnitData, game.m_ZVMGameTeamDataB.m_listEvevtUnitData);
        unitsA.Clear();
        unitsB.Clear();
        // The dungeon's own spawns come first and those of the waves follow in wave order. Every
        // wave's units are made now, before the battle, and not when the wave begins.
        Add(dungeon.m_listDungeonUnitRespawnA, dungeon.m_listDungeonUnitRespawnB);
        foreach (var wave in dungeon.m_listDungeonWave)
        {
            Add(wave.m_listDungeonUnitRespawnA, wave.m_listDungeonUnitRespawnB);
        }

        void Add(List<ZVMDungeonRespawnUnitTemplet> spawnsA, List<ZVMDungeonRespawnUnitTemplet> spawnsB)
        {
            // AddRange runs the Select once, so each spawn draws one uid.
            unitsA.AddRange(spawnsA.Select(spawn => MakeUnit(spawn, game)));
            unitsB.AddRange(spawnsB.Select(spawn => MakeUnit(spawn, game)));
        }
    }

    static ZVMUnitData MakeUnit(ZVMDungeonRespawnUnitTemplet spawn, ZVMGameData game)
    {
        var unit = new ZVMUnitData
        {
            m_UnitUID = NpcUid.Get(),
            m_UnitID = ZVMUnitManager.GetUnitID(spawn.m_UnitStrID),
            m_SkinID = spawn.m_SkinID,
            m_UnitLevel = GetFixedTeamBUnitLevel(spawn.m_UnitLevel, game),
            m_LimitBreakLevel = spawn.m_UnitLimitBreakLevel,
        };
        // Ties the unit to its spawn, whose m_AddStatData holds the changes to its stats.
        unit.SetDungeonRespawnUnitTemplet(spawn);
        return unit;
    }
}
