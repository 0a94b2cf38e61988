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
    Alpha,
    Text,
    ShakePosition,
    ShakeAngles,
    PunchScale,
}
