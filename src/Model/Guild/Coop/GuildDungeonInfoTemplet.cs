/*
 * Holds a row that places a dungeon at an arena and a level within a season's dungeon group.
 * GuildDungeonTempletManager keeps these rows in lists by that group, matches them to a session's
 * dungeon ids and takes the artifact group from them.
 */
namespace Veltrane.Model;

/// <summary>A dungeon as one level of a co-op arena.</summary>
public sealed class GuildDungeonInfoTemplet : IZVMTemplet
{
    public int SeasonDungeonGroup;
    public int StageArenaIndex;
    public int StageLevelIndex;
    public int SeasonDungeonId;
    public int StageRewardArtifactGroup;

    public int Key => SeasonDungeonGroup;

    public static GuildDungeonInfoTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new GuildDungeonInfoTemplet();
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    /// <summary>
    /// Each column is tried, whatever the earlier reads gave.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_SeasonDungeonGroup", ref SeasonDungeonGroup)
        & lua.GetData("m_StageArenaIndex", ref StageArenaIndex)
        & lua.GetData("m_StageLevelIndex", ref StageLevelIndex)
        & lua.GetData("m_SeasonDungeonID", ref SeasonDungeonId)
        & lua.GetData("m_StageRewardArtifactGroup", ref StageRewardArtifactGroup);
}
