/*
 * Maps a tile index to the one container made for it. Set makes the container the first time a
 * tile needs one, and afterwards moves and changes that same object. HideAll puts the containers
 * into the None state but keeps them for later use, while Close hands back the opened instances
 * and forgets them.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The containers on the map, one a tile.</summary>
public sealed class ZVCWarfareGameItemMgr(SceneObject parent)
{
    readonly Dictionary<int, ZVCWarfareGameItem> m_itemList = [];
    readonly List<ZVCAssetInstanceData?> instances = [];

    /// <param name="bWithEnemy">Somebody stands there: the container steps aside.</param>
    public void Set(int tileIndex, WARFARE_ITEM_STATE state, Vector3 position, bool bWithEnemy)
    {
        if (!m_itemList.TryGetValue(tileIndex, out var item))
        {
            // None for a tile that has no container makes nothing. A failed Open leaves no entry
            // behind, so a later Set tries again.
            if (
                state == WARFARE_ITEM_STATE.None
                || LayoutInstances.Open<ZVCWarfareGameItem>("AB_UI_ZVM_UI_WARFARE", "NUM_WARFARE_ITEM", parent, out var instance)
                    is not { } made
            )
            {
                return;
            }

            instances.Add(instance);
            m_itemList[tileIndex] = item = made;
        }

        item.Object.LocalPosition = position;
        item.Set(state, bWithEnemy);
    }

    public void SetPos(int tileIndex, bool bWithEnemy) => m_itemList.GetValueOrDefault(tileIndex)?.SetPos(bWithEnemy);

    /// <summary>
    /// A tile without a container yields null, which differs from Item, so the answer is false.
    /// </summary>
    public bool IsItem(int tileIndex) => m_itemList.GetValueOrDefault(tileIndex)?.State == WARFARE_ITEM_STATE.Item;

    /// <summary>The place of the box itself, from which it flies.</summary>
    public Vector3 GetWorldPos(int tileIndex) => m_itemList.GetValueOrDefault(tileIndex)?.GetWorldPos() ?? default;

    public void HideAll()
    {
        foreach (var item in m_itemList.Values)
        {
            item.Set(WARFARE_ITEM_STATE.None, bWithEnemy: false);
        }
    }

    public void Close()
    {
        instances.ForEach(ZVCAssetResourceManager.CloseInstance);
        instances.Clear();
        m_itemList.Clear();
    }
}
