namespace Veltrane.Engine;

/// <summary>Fades all that stands on and below its object. Nested groups multiply.</summary>
public sealed class OpacityGroup : Component
{
    public float Alpha
    {
        get;
        set => field = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>Off: pointers go through everything here to what lies behind.</summary>
    public bool CatchesHits { get; set; } = true;
}
