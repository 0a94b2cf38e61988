using System.Numerics;

namespace Veltrane.Client;

/// <summary>The containers on the map, one a tile.</summary>
public sealed class ZVCWarfareGameItemMgr(SceneObject parent)
{
    readonly Dictionary<int, WARFARE_ITEM_STATE> states = [];

    /// <param name="bWithEnemy">Somebody stands there: the container steps aside.</param>
    public void Set(int tileIndex, WARFARE_ITEM_STATE state, Vector3 position, bool bWithEnemy)
    {
        // TODO(ZVCWarfareGameItem)
        _ = parent;
        states[tileIndex] = state;
    }

    public void SetPos(int tileIndex, bool bWithEnemy)
    {
        // TODO(ZVCWarfareGameItem)
    }

    public bool IsItem(int tileIndex) => states.GetValueOrDefault(tileIndex) == WARFARE_ITEM_STATE.Item;

    public Vector3 GetWorldPos(int tileIndex) => default; // TODO(ZVCWarfareGameItem)

    public void HideAll() => states.Clear(); // TODO(ZVCWarfareGameItem)

    public void Close()
    {
        // TODO(ZVCWarfareGameItem)
    }
}
