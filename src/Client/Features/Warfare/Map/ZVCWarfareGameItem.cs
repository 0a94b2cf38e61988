using System.Numerics;

namespace Veltrane.Client;

/// <summary>A container on its tile, or the question whether there is one.</summary>
public sealed class ZVCWarfareGameItem : Component
{
    public SceneObject m_Ready = null!;
    public SceneObject m_Item = null!;
    public SceneObject m_Recv = null!;

    /// <summary>From the tile's middle, with the tile to itself and beside a squad.</summary>
    public Vector3 m_PosAlone;
    public Vector3 m_PosWithEnemy;

    public WARFARE_ITEM_STATE State { get; private set; }

    SceneObject? Shown =>
        State switch
        {
            WARFARE_ITEM_STATE.Question => m_Ready,
            WARFARE_ITEM_STATE.Item => m_Item,
            WARFARE_ITEM_STATE.Recv => m_Recv,
            _ => null,
        };

    public void Set(WARFARE_ITEM_STATE state, bool bWithEnemy)
    {
        State = state;
        Object.SetActive(state != WARFARE_ITEM_STATE.None);
        foreach (var part in (ReadOnlySpan<SceneObject>)[m_Ready, m_Item, m_Recv])
        {
            part.SetActive(part == Shown);
        }

        SetPos(bWithEnemy);
    }

    public void SetPos(bool bWithEnemy) => Shown?.LocalPosition = bWithEnemy ? m_PosWithEnemy : m_PosAlone;

    public Vector3 GetWorldPos() => m_Item.Position;
}
