/*
 * Keeps the spawns in one dictionary under a number made of dungeon, spawn type, wave and count.
 * AddZVMDungeonRespawnUnitTemplet checks the sizes, builds the key and stores the spawn, and
 * GetZVMDungeonRespawnUnitTemplet finds it again, or null. As the key travels, both ends must
 * build it alike, so the limits and the multipliers have to change together.
 */
namespace Veltrane.Model;

// The spawns of all dungeons read so far, by the key under which they travel.
public static partial class ZVMDungeonManager
{
    /// <summary>
    /// Count and wave have two decimal digits each in the key, hence 99 for both.
    /// </summary>
    const int MaxRespawnUnitCount = 99;
    const int MaxWaveID = 99;

    public static ZVMDungeonRespawnUnitTemplet? GetZVMDungeonRespawnUnitTemplet(long UID) =>
        m_dicZVMDungeonRespawnUnitTemplet.GetValueOrDefault(UID);

    /// <summary>
    /// Each part has its own decimal places: dungeon 1004, type 1, wave 3 and count 7 give
    /// 100410307. The type has a single digit, so values above 9 would run into the dungeon's id.
    /// The L suffixes keep the sum in long, since an id of 30000 would already overflow an int.
    /// </summary>
    public static long CalculateDungeonRespawnUnitTempletUID(
        int dungeonID,
        DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE dungeonRespawnUnitTempletType,
        int waveID,
        int respawnUnitCount
    ) => dungeonID * 100_000L + (int)dungeonRespawnUnitTempletType * 10_000L + waveID * 100L + respawnUnitCount;

    /// <summary>The spawn's key; 0, after an error line, for one that cannot have any.</summary>
    public static long AddZVMDungeonRespawnUnitTemplet(
        ZVMDungeonRespawnUnitTemplet cZVMDungeonRespawnUnitTemplet,
        string dungeonName,
        int dungeonID,
        DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE dungeonRespawnUnitTempletType,
        int waveID,
        int respawnUnitCount
    )
    {
        // Without this limit a count of 100 in wave 0 would get the key of count 0 in wave 1.
        if (respawnUnitCount > MaxRespawnUnitCount)
        {
            return RefuseSize("RespawnUnitCount");
        }

        if (waveID > MaxWaveID)
        {
            return RefuseSize("WaveID");
        }

        var uid = CalculateDungeonRespawnUnitTempletUID(dungeonID, dungeonRespawnUnitTempletType, waveID, respawnUnitCount);
        // On a clash the spawn stored first stays and the new one is refused.
        if (m_dicZVMDungeonRespawnUnitTemplet.TryAdd(uid, cZVMDungeonRespawnUnitTemplet))
        {
            return uid;
        }

        return Refuse(
            $"Duplicate DungeonRespawnUnitTemplet UID[{uid}]  DungeonID[{dungeonID}:{dungeonName}]"
                + $" dungeonRespawnUnitTempletType[{dungeonRespawnUnitTempletType}] respawnUnitCount[{respawnUnitCount}]"
        );

        long RefuseSize(string what) =>
            Refuse(
                $"{what} is Too Big - DungeonID[{dungeonID}:{dungeonName}] DungeonRespawnUnitTempletType[{dungeonRespawnUnitTempletType}]"
                    + $" WaveID[{waveID}] RespawnUnitCount[{respawnUnitCount}]"
            );

        static long Refuse(string problem)
        {
            Log.ErrorAndExit($"[ZVMDungeonRespawnUnitTemplet] {problem}");
            return 0;
        }
    }
}
