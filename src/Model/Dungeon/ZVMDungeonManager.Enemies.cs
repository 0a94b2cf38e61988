/*
 * Collects the enemies of a stage, warfare, phase or dungeon into a dictionary with one entry per
 * key. The GetEnemyUnits overloads find the dungeons concerned and pass each to AddEnemyUnits,
 * which adds its bosses first and then its deck, waves and other spawns. All of them write into
 * the same dictionary, so an enemy met again updates its entry instead of adding another.
 */
namespace Veltrane.Model;

// Who waits in a battle, for the screens before it. Asking reads the battles' files.
public static partial class ZVMDungeonManager
{
    /// <summary>
    /// The static type of each argument picks the overload. A null stage or another stage type
    /// gives an empty dictionary.
    /// </summary>
    public static Dictionary<string, ZVCEnemyData> GetEnemyUnits(ZVMStageTemplet? stageTemplet) =>
        stageTemplet?.m_STAGE_TYPE switch
        {
            STAGE_TYPE.ST_WARFARE => GetEnemyUnits(stageTemplet.WarfareTemplet),
            STAGE_TYPE.ST_DUNGEON => GetEnemyUnits(stageTemplet.DungeonTempletBase),
            STAGE_TYPE.ST_PHASE => GetEnemyUnits(stageTemplet.PhaseTemplet),
            _ => [],
        };

    public static Dictionary<string, ZVCEnemyData> GetEnemyUnits(ZVMWarfareTemplet? warfareTemplet)
    {
        Dictionary<string, ZVCEnemyData> enemies = [];
        var map = warfareTemplet?.MapTemplet;
        // The boss of the flag dungeon is marked as the warfare's boss, those of the others as
        // dungeon bosses. Without a map the result stays empty.
        map?.GetDungeonStrIDList().ForEach(strID => AddEnemyUnits(GetDungeonTemplet(strID), enemies, strID == map.GetFlagDungeonStrID()));
        return enemies;
    }

    public static Dictionary<string, ZVCEnemyData> GetEnemyUnits(ZVMDungeonTempletBase? dungeonTempletBase) =>
        EnemiesOf(dungeonTempletBase is null ? [] : [dungeonTempletBase]);

    public static Dictionary<string, ZVCEnemyData> GetEnemyUnits(ZVMPhaseTemplet? phaseTemplet) => EnemiesOf(phaseTemplet?.Dungeons ?? []);

    public static void AddEnemyUnits(
        ZVMDungeonTemplet? dungeonTemplet,
        Dictionary<string, ZVCEnemyData> dicEnemyUnitIDs,
        bool isWarfareBossDungeon
    )
    {
        if (dungeonTemplet is not { } dungeon)
        {
            return;
        }

        var bossType = isWarfareBossDungeon ? ZVM_BOSS_TYPE.NBT_WARFARE_BOSS : ZVM_BOSS_TYPE.NBT_DUNGEON_BOSS;
        if (dungeon.m_BossUnitStrID.Length > 0)
        {
            var key = dungeon.m_BossUnitChangeName.Length > 0 ? dungeon.m_BossUnitChangeName : dungeon.m_BossUnitStrID;
            dicEnemyUnitIDs.TryAdd(key, new() { m_UnitStrID = dungeon.m_BossUnitStrID, m_ChangeUnitName = dungeon.m_BossUnitChangeName });
            // Reads the entry back because TryAdd keeps one that is already there. Its level can
            // then only rise: 20 followed by 30 gives 30, and 30 followed by 20 stays 30.
            var boss = dicEnemyUnitIDs[key];
            (boss.m_Level, boss.m_ZVM_BOSS_TYPE) = (Math.Max(boss.m_Level, dungeon.m_BossUnitLevel), bossType);
        }

        // The call returns null when the dungeon has no such unit, and the assignment is then
        // skipped. Otherwise it changes the very object held in the dictionary.
        AddEnemyUnits(dicEnemyUnitIDs, dungeon.m_BossRespawnUnitTemplet)?.m_ZVM_BOSS_TYPE = bossType;
        var waves = dungeon.m_listDungeonWave.SelectMany(static wave => wave.m_listDungeonUnitRespawnB);
        foreach (var spawn in dungeon.m_listDungeonDeck.Concat(waves).Concat(dungeon.m_listDungeonUnitRespawnB))
        {
            AddEnemyUnits(dicEnemyUnitIDs, spawn);
        }
    }

    /// <summary>
    /// Returns the entry stored in the dictionary, new or old, so that the caller can mark it
    /// further; null when there is nothing to add.
    /// </summary>
    public static ZVCEnemyData? AddEnemyUnits(Dictionary<string, ZVCEnemyData>? dicEnemyUnitIDs, ZVMDungeonRespawnUnitTemplet? spawn)
    {
        if (dicEnemyUnitIDs is null || string.IsNullOrEmpty(spawn?.m_UnitStrID))
        {
            return null;
        }

        var isNew = dicEnemyUnitIDs.TryAdd(
            spawn.StrKey,
            new() { m_UnitStrID = spawn.m_UnitStrID, m_ChangeUnitName = spawn.m_ChangeUnitName ?? "" }
        );
        var enemy = dicEnemyUnitIDs[spawn.StrKey];
        // Level and skin move together, so the skin is that of the highest level: level 10 with
        // skin 5 is untouched by level 8 with skin 7. A new entry starts at level 0, so without
        // isNew a spawn of level 0 would never hand over its skin.
        if (isNew || enemy.m_Level < spawn.m_UnitLevel)
        {
            (enemy.m_Level, enemy.m_SkinID) = (spawn.m_UnitLevel, spawn.m_SkinID);
        }

        return enemy;
    }

    static Dictionary<string, ZVCEnemyData> EnemiesOf(IEnumerable<ZVMDungeonTempletBase> dungeons)
    {
        Dictionary<string, ZVCEnemyData> enemies = [];
        foreach (var dungeon in dungeons)
        {
            AddEnemyUnits(GetDungeonTemplet(dungeon.m_DungeonID), enemies, isWarfareBossDungeon: false);
        }

        return enemies;
    }
}
