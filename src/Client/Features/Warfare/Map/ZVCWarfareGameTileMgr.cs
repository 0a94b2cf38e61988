/*
 * Holds the tiles in a list whose positions are the tile indices, and passes clicks on reachable
 * tiles to the owner. SetTileActive must run first: until then the setters do nothing and the
 * questions answer false, since GetTile finds no tile.
 */
using static Veltrane.Client.ZVCWarfareGameTile;

namespace Veltrane.Client;

/// <summary>The tiles, made once for the largest map; a smaller one shows the first of them.</summary>
public sealed class ZVCWarfareGameTileMgr(SceneObject parent, Action<int> onClickPossibleArrivalTile)
{
    public const int DEFAULT_TILE_COUNT = ZVMWarfareMapTemplet.MAX_MAP_SIZE_X * ZVMWarfareMapTemplet.MAX_MAP_SIZE_Y;

    readonly List<ZVCWarfareGameTile> m_tileList = [];

    public ZVCWarfareGameTile? GetTile(int index) => m_tileList.ElementAtOrDefault(index);

    public void SetTileActive(int count)
    {
        // The count is checked first, so nothing is opened beyond the need. A failed Open ends the
        // loop with fewer tiles than asked for.
        while (
            m_tileList.Count < count
            && LayoutInstances.Open<ZVCWarfareGameTile>("AB_UI_ZVM_UI_WARFARE", "NUM_WARFARE_TILE", parent, out _) is { } tile
        )
        {
            // Read before the Add, this equals the tile's place in the list. Each handler captures
            // its own copy.
            var index = m_tileList.Count;
            ZVCUtil.SetBindFunction(tile.m_btn_M_WARFARE_TILE_B_READY_GO, () => OnClick(index));
            tile.SetIndex(index);
            m_tileList.Add(tile);
        }

        foreach (var (index, tile) in m_tileList.Index())
        {
            tile.Object.SetActive(index < count);
        }
    }

    public void SetTileLayer0Type(int index, WARFARE_TILE_LAYER_0_TYPE type) => GetTile(index)?.SetTileLayer0Type(type);

    public bool IsTileLayer0Type(int index, WARFARE_TILE_LAYER_0_TYPE type) => GetTile(index)?.Layer0 == type;

    public bool IsTileLayer2Type(int index, WARFARE_TILE_LAYER_2_TYPE type) => GetTile(index)?.Layer2 == type;

    public void Close() { }

    void OnClick(int index)
    {
        if (IsTileLayer0Type(index, WARFARE_TILE_LAYER_0_TYPE.WTL0T_PLAY_USER_UNIT_POSSIBLE_ARRIVAL))
        {
            onClickPossibleArrivalTile(index);
        }
    }
}
