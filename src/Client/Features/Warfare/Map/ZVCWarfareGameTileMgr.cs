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
        // TODO(ZVCWarfareGameTile): makes the tiles under the parent, each with the click on a possible arrival, and shows so many
        _ = (parent, onClickPossibleArrivalTile, count);
    }

    public void SetTileLayer0Type(int index, WARFARE_TILE_LAYER_0_TYPE type) => GetTile(index)?.SetTileLayer0Type(type);

    public bool IsTileLayer0Type(int index, WARFARE_TILE_LAYER_0_TYPE type) => GetTile(index)?.Layer0 == type;

    public bool IsTileLayer2Type(int index, WARFARE_TILE_LAYER_2_TYPE type) => GetTile(index)?.Layer2 == type;

    public void Close() => m_tileList.Clear();
}
