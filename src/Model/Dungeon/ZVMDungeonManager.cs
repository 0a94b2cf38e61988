/*
 * Holds the tables of dungeons and spawns and answers questions about them by id or by name. The
 * base rows come from ZVMTempletContainer, the full dungeons from two dictionaries that
 * LoadFromLUA fills. Only GetDungeonTemplet passes through Loaded and may read a file; the other
 * lookups use the row alone and are cheaper when no battle is needed.
 */
namespace Veltrane.Model;

/// <summary>All dungeons, their event decks and their spawns. A dungeon's battle is read when someone first asks for it.</summary>
public static partial class ZVMDungeonManager
{
    /// <summary>
    /// Filled by AddZVMDungeonRespawnUnitTemplet under the key from
    /// CalculateDungeonRespawnUnitTempletUID.
    /// </summary>
    static readonly Dictionary<long, ZVMDungeonRespawnUnitTemplet> m_dicZVMDungeonRespawnUnitTemplet = [];
    static readonly Dictionary<int, ZVMDungeonTemplet> m_dicZVMDungeonTempletByID = [];
    /// <summary>
    /// Ordinal comparison, so upper and lower case make different names.
    /// </summary>
    static readonly Dictionary<string, ZVMDungeonTemplet> m_dicZVMDungeonTempletByStrID = new(StringComparer.Ordinal);

    public static ZVMDungeonTempletBase? GetDungeonTempletBase(int dungeonID) => ZVMTempletContainer<ZVMDungeonTempletBase>.Find(dungeonID);

    public static ZVMDungeonTempletBase? GetDungeonTempletBase(string dungeonStrID) =>
        ZVMTempletContainer<ZVMDungeonTempletBase>.Find(dungeonStrID);

    /// <summary>
    /// The first call for a dungeon can be slow, as it may read the battle. An unknown id gives
    /// null.
    /// </summary>
    public static ZVMDungeonTemplet? GetDungeonTemplet(int dungeonID) => Loaded(m_dicZVMDungeonTempletByID.GetValueOrDefault(dungeonID));

    public static ZVMDungeonTemplet? GetDungeonTemplet(string dungeonStrID) =>
        Loaded(m_dicZVMDungeonTempletByStrID.GetValueOrDefault(dungeonStrID));

    /// <summary>
    /// An empty name and an unknown one both give 0, so callers can take 0 as no dungeon.
    /// </summary>
    public static int GetDungeonID(string? dungeonStrID) =>
        string.IsNullOrEmpty(dungeonStrID) ? 0 : GetDungeonTempletBase(dungeonStrID)?.m_DungeonID ?? 0;

    public static string GetDungeonStrID(int dungeonID) => GetDungeonTempletBase(dungeonID)?.m_DungeonStrID ?? "";

    public static int GetDungeonLevel(int dungeonID) => GetDungeonTempletBase(dungeonID)?.m_DungeonLevel ?? 0;

    /// <summary>
    /// Goes through the dictionary directly and not through Loaded, so listing the names reads no
    /// battles.
    /// </summary>
    public static List<string> GetTotalDungeonStrID() =>
        [.. m_dicZVMDungeonTempletByID.Values.Select(dungeon => dungeon.m_DungeonTempletBase.m_DungeonStrID)];

    public static List<string> GetTotalDungeonStrIDExpectCutscene() =>
        [
            .. from dungeon in m_dicZVMDungeonTempletByID.Values
            where dungeon.m_DungeonTempletBase.m_DungeonType != ZVM_DUNGEON_TYPE.NDT_CUTSCENE
            select dungeon.m_DungeonTempletBase.m_DungeonStrID,
        ];

    /// <summary>
    /// Both ends of each range count: 1004, 1007, 20001 and 20005 are tutorials, 1008 and 20000 are
    /// not. The ids are fixed here, so a tutorial outside these ranges needs a change to this line.
    /// </summary>
    public static bool IsTutorialDungeon(int dungeonID) => dungeonID is (>= 1004 and <= 1007) or (>= 20001 and <= 20005);

    /// <summary>Logs every dungeon that names a cutscene which does not exist.</summary>
    public static void CheckValidCutScen(Func<string, bool> exists)
    {
        foreach (var dungeon in ZVMTempletContainer<ZVMDungeonTempletBase>.Values)
        {
            // An empty name means the dungeon has no such cutscene, so it is not looked up. Before
            // and after are tested apart, so one dungeon can log two lines.
            if (dungeon.m_CutScenStrIDBefore.Length > 0 && !exists(dungeon.m_CutScenStrIDBefore))
            {
                Log.Error($"ZVMDungeonTempletBase can't find m_CutScenStrIDBefore : {dungeon.m_CutScenStrIDBefore}");
            }

            if (dungeon.m_CutScenStrIDAfter.Length > 0 && !exists(dungeon.m_CutScenStrIDAfter))
            {
                Log.Error($"ZVMDungeonTempletBase can't find m_CutScenStrIDAfter : {dungeon.m_CutScenStrIDAfter}");
            }
        }
    }
}
