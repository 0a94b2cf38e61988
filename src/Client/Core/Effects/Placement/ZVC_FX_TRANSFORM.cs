/*
 * Writes one local position, rotation and scale, each times its own multiplier, into the parts
 * that BoundPlacement has gathered. The index goes unused, so parts under the same parent end up
 * on top of each other.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Gives all its bound parts the same local place.</summary>
public sealed class ZVC_FX_TRANSFORM : BoundPlacement
{
    public Vector3 m_Position;
    public Vector3 m_Rotation;
    public Vector3 m_Scale = Vector3.One;
    public float m_PositionMultiplier = 1;
    public float m_RotationMultiplier = 1;
    public float m_ScaleMultiplier = 1;

    protected override void Place(SceneObject target, int index)
    {
        target.LocalPosition = m_Position * m_PositionMultiplier;
        target.LocalAngles = m_Rotation * m_RotationMultiplier;
        target.LocalScale = m_Scale * m_ScaleMultiplier;
    }
}
