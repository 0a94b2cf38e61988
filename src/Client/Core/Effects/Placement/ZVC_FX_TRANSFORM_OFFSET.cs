using System.Numerics;

namespace Veltrane.Client;

/// <summary>Spreads its bound parts in a row or a fan: each is moved and turned one step more than the one before.</summary>
public sealed class ZVC_FX_TRANSFORM_OFFSET : BoundPlacement
{
    public Vector3 m_OffsetPosition;
    public Vector3 m_OffsetRotation;

    protected override void Place(SceneObject target, int index) =>
        (target.LocalPosition, target.LocalAngles) = (m_OffsetPosition * index, m_OffsetRotation * index);
}
