using System.Numerics;

namespace Veltrane.Client;

/// <summary>A place on the map where a squad can land or come back.</summary>
public sealed class ZVCWarfareGamePoint : Component
{
    public ZVCUIComStateButton m_btn = null!;

    public static ZVCWarfareGamePoint? GetNewInstance(string asset, SceneObject parent) =>
        // Destroyed together with its parent.
        LayoutInstances.Open<ZVCWarfareGamePoint>("AB_UI_ZVM_UI_WARFARE", asset, parent, out _);

    public void Set(Vector3 position, Action onClick)
    {
        Object.LocalPosition = position;
        ZVCUtil.SetBindFunction(m_btn, onClick);
    }
}
