/*
 * Holds the dungeon ids that a session uses, read from four numbered columns into a fixed array.
 * GuildDungeonTempletManager resolves these ids into stages, and a season attaches the row to a
 * dated session.
 */
namespace Veltrane.Model;

/// <summary>The dungeons of one co-op session, one for each arena.</summary>
public sealed class GuildDungeonScheduleTemplet : IZVMTemplet
{
    const int Arenas = 4;

    public int SeasonDungeonGroup;
    public int SeasonSessionIndex;

    readonly int[] dungeonIds = new int[Arenas];

    public int Key => SeasonDungeonGroup;

    public static GuildDungeonScheduleTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new GuildDungeonScheduleTemplet();
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public IReadOnlyList<int> GetDungeonList() => dungeonIds;

    public bool IsValidDungeonId(int dungeonId) => dungeonIds.Contains(dungeonId);

    /// <summary>
    /// Stops at the first column that fails. Columns count from 1 and the array from 0:
    /// m_UseSeasonDungeonID_3 fills dungeonIds[2].
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_SeasonDungeonGroup", ref SeasonDungeonGroup)
        && lua.GetData("m_SeasonSessionIndex", ref SeasonSessionIndex)
        && Enumerable.Range(0, Arenas).All(i => lua.GetData($"m_UseSeasonDungeonID_{i + 1}", ref dungeonIds[i]));
}
