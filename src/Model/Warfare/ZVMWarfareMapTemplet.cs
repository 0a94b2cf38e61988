/*
 * Holds the tile grid of one map and translates between tile index, column and row, and spawn
 * point number. LoadFromLUA comes first: it reads the size, builds the tiles in index order and
 * then derives the lists of usable, dive and assault tiles. The queries read those lists and
 * answer a miss with -1, null or empty text. JoinServerOnly and ValidateServerOnly then resolve
 * and check what the tiles refer to.
 */
using static Veltrane.Model.ZVM_WARFARE_SPAWN_POINT_TYPE;

namespace Veltrane.Model;

/// <summary>A grid of tiles, listed row by row.</summary>
public sealed class ZVMWarfareMapTemplet
{
    public const int MAX_MAP_SIZE_X = 10;
    public const int MAX_MAP_SIZE_Y = 7;

    public string m_WarfareMapStrID = "";
    public int m_MapSizeX;
    public int m_MapSizeY;

    /// <summary>
    /// A tile's place in this list equals its position.Index; GetTile and GetWinTileIndexByWinType
    /// depend on that.
    /// </summary>
    readonly List<ZVMWarfareTileTemplet> tiles = [];
    List<ZVMWarfareTileTemplet> validTiles = [];
    List<ZVMWarfareTileTemplet> diveTiles = [];
    List<ZVMWarfareTileTemplet> assultTiles = [];

    public IReadOnlyList<ZVMWarfareTileTemplet> Tiles => tiles;
    public int TileCount => tiles.Count;

    /// <summary>
    /// On false the object may be half filled. ZVMWarfareMapContainer stores a map only after true.
    /// </summary>
    public bool LoadFromLUA(ZVMLua lua, string strID)
    {
        (m_WarfareMapStrID, m_MapSizeX, m_MapSizeY) = (strID, lua.GetInt32("m_MapSizeX", 0), lua.GetInt32("m_MapSizeY", 0));
        // The size must be known and positive before any tile is built: positions are found by
        // dividing by the width, and neighbours by testing the bounds.
        if (m_MapSizeX < 1 || m_MapSizeY < 1)
        {
            Log.Error(m_MapSizeX < 1 ? $"m_MapSizeX Invalid: {m_MapSizeX}" : $"m_MapSizeY Invalid: {m_MapSizeY}");
            return false;
        }

        tiles.Clear();
        for (var index = 0; index < m_MapSizeX * m_MapSizeY; index++)
        {
            var tile = new ZVMWarfareTileTemplet(this, GetTilePosition(index));
            // One missing tile fails the whole map, since a gap would shift the indexes of those
            // after it.
            if (!tile.LoadFromLUA(lua, index))
            {
                return false;
            }

            tiles.Add(tile);
        }

        // Disabled tiles go before the numbering, so they neither count as spawn points nor use up
        // a number.
        validTiles = tiles.FindAll(static tile => tile.m_TileType != ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE);
        diveTiles = NumberPoints(NWSPT_DIVE);
        assultTiles = NumberPoints(NWSPT_ASSAULT);
        return true;
    }

    public ZVMWarfareTileTemplet? GetTile(int index) => tiles.ElementAtOrDefault(index);

    /// <summary>
    /// Goes through the bounds check so that a column past the edge does not wrap: on a width of 5,
    /// (5, 0) gives null, not the first tile of row 1.
    /// </summary>
    public ZVMWarfareTileTemplet? GetTile(int posX, int posY) => GetTile(GetIndexByPos(posX, posY));

    /// <summary>-1 outside the grid.</summary>
    public short GetIndexByPos(int posX, int posY) =>
        (short)(posX >= 0 && posX < m_MapSizeX && posY >= 0 && posY < m_MapSizeY ? posX + posY * m_MapSizeX : -1);

    /// <summary>
    /// Does not check the range. On a width of 5, index 7 is column 2 and row 1, and GetIndexByPos
    /// turns that back into 2 + 1 * 5 = 7.
    /// </summary>
    public int GetPosXByIndex(int index) => index % m_MapSizeX;

    public int GetPosYByIndex(int index) => index / m_MapSizeX;

    public TilePosition GetTilePosition(int index)
    {
        var (x, y) = (GetPosXByIndex(index), GetPosYByIndex(index));
        return new((byte)x, (byte)y, GetIndexByPos(x, y));
    }

    public int GetSpawnPointCountByType(ZVM_WARFARE_SPAWN_POINT_TYPE type) =>
        validTiles.Count(tile => tile.m_ZVM_WARFARE_SPAWN_POINT_TYPE == type);

    public int SpawnPointCount => diveTiles.Count + assultTiles.Count;

    public int GetDivePointTileCount() => diveTiles.Count;

    /// <summary>
    /// Turns a spawn point number into a tile index; GetDivePointIndex goes the other way.
    /// </summary>
    public int GetDivePointTileIndex(int pointIndex) => diveTiles.ElementAtOrDefault(pointIndex)?.position.Index ?? -1;

    public int GetDivePointIndex(int tileIndex) => diveTiles.FindIndex(tile => tile.position.Index == tileIndex);

    public int GetAssultPointTileIndex(int pointIndex) => assultTiles.ElementAtOrDefault(pointIndex)?.position.Index ?? -1;

    public int GetAssultPointIndex(int tileIndex) => assultTiles.FindIndex(tile => tile.position.Index == tileIndex);

    public List<string> GetDungeonStrIDList() => [.. tiles.Select(static tile => tile.m_DungeonStrID).OfType<string>()];

    public string GetFlagDungeonStrID() =>
        tiles.Find(static tile => tile is { m_bFlagDungeon: true, HasDungeon: true })?.m_DungeonStrID ?? "";

    /// <summary>
    /// WFC_NONE is turned away before the search, or a tile holding that same value would pass for
    /// a win tile.
    /// </summary>
    public int GetWinTileIndexByWinType(WARFARE_GAME_CONDITION winType) =>
        winType == WARFARE_GAME_CONDITION.WFC_NONE ? -1 : tiles.FindIndex(tile => tile.m_TileWinType == winType);

    public ZVMWarfareTileTemplet? GetWinTileByWinType(WARFARE_GAME_CONDITION winType) => GetTile(GetWinTileIndexByWinType(winType));

    /// <summary>
    /// Null means there is no lose condition to search for; an empty list means that no tile
    /// matches it.
    /// </summary>
    public List<int>? GetLoseTileIndexList(WARFARE_GAME_CONDITION loseType) =>
        loseType == WARFARE_GAME_CONDITION.WFC_NONE
            ? null
            : [.. tiles.Where(tile => tile.m_TileLoseType == loseType).Select(static tile => tile.position.Index)];

    public void JoinServerOnly() => tiles.ForEach(static tile => tile.battleConditionChange?.Join());

    public void ValidateServerOnly()
    {
        tiles.ForEach(tile => tile.ValidateServerOnly(this));
        ZVMTempletError.Require(SpawnPointCount > 0, $"[{m_WarfareMapStrID}] 스폰 타일이 최소 한 곳 존재해야 합니다.");
    }

    /// <summary>
    /// Numbers start at 0 for each type and follow tile order, so pointIndex equals the place in
    /// the returned list. Dive points on tiles 3, 8 and 12 get 0, 1 and 2.
    /// </summary>
    List<ZVMWarfareTileTemplet> NumberPoints(ZVM_WARFARE_SPAWN_POINT_TYPE type)
    {
        var points = validTiles.FindAll(tile => tile.m_ZVM_WARFARE_SPAWN_POINT_TYPE == type);
        foreach (var (number, tile) in points.Index())
        {
            tile.pointIndex = number;
        }

        return points;
    }
}
