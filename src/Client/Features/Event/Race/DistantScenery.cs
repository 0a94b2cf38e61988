namespace Veltrane.Client;

/// <summary>Goes along with what is nearer, by a share of its way.</summary>
public sealed class DistantScenery : Component
{
    public SceneObject m_objNear = null!;
    public float m_fShare;

    float start;

    protected override void OnCreated() => start = Object.LocalPosition.X;

    protected override void OnLateFrame() =>
        Object.LocalPosition = Object.LocalPosition with { X = start + (m_fShare * m_objNear.LocalPosition.X) };
}
