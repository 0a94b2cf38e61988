namespace Veltrane.Engine;

/// <summary>What a tween written in a layout changes.</summary>
public enum TweenKind
{
    Anchored,
    Local,
    Scale,
    Size,
    Angles,
    Color,

    /// <summary>Of the opacity group, where the object has one, else of what is drawn.</summary>
    Alpha,

    /// <summary>How much of an image is filled.</summary>
    Fill,
    Text,
    ShakePosition,
    ShakeAngles,
    PunchScale,
}
