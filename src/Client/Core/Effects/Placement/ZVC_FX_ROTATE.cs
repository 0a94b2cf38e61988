namespace Veltrane.Client;

/// <summary>Rolls objects at random, once: some to any angle, some by up to 20 degrees.</summary>
public sealed class ZVC_FX_ROTATE : Component
{
    public SceneObject[] m_FX_Rotate360 = [];
    public SceneObject[] m_FX_Rotate20 = [];

    protected override void OnFirstFrame()
    {
        foreach (var target in m_FX_Rotate360)
        {
            target.Rotation = Turns.AroundZ(Random.Shared.Next(360));
        }

        foreach (var target in m_FX_Rotate20)
        {
            target.Rotation = Turns.AroundZ(Angles.Of(target.Rotation).Z + Random.Shared.Next(-20, 20));
        }
    }
}
