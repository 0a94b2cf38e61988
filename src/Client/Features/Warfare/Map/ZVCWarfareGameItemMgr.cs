using System.Numerics;

namespace Veltrane.Client;

/// <summary>The containers on the map, one a tile.</summary>
public sealed class ZVCWarfareGameItemMgr(SceneObject parent)
{
    /// <param name="bWithEnemy">Somebody stands there: the container steps aside.</param>
    public void Set(int tileIndex, WARFARE_ITEM_STATE state, Vector3 position, bool bWithEnemy)
    {
        // TODO(ZVCWarfareGameItem)
        _ = parent;
    }

    public void SetPos(int tileIndex, bool bWithEnemy)
    {
        // TODO(ZVCWarfareGameItem)
    }

    public bool IsItem(int tileIndex) => false; // TODO(ZVCWarfareGameItem)

    public Vector3 GetWorldPos(int tileIndex) => default; // TODO(ZVCWarfareGameItem)

    public void HideAll()
    {
        // TODO(ZVCWarfareGameItem)
    }

    public void Close()
    {
        // TODO(ZVCWarfareGameItem)
    }
}
