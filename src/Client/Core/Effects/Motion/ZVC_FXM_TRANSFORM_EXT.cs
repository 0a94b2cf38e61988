namespace Veltrane.Client;

/// <summary>The base of modules whose curves are speeds: they add a step each frame, and start from zero.</summary>
public abstract class ZVC_FXM_TRANSFORM_EXT : ZVC_FXM_TRANSFORM
{
    public Space Space = Space.Self;

    /// <summary>Degrees or units a second.</summary>
    public float Speed = 100;
}
