namespace Veltrane.Engine;

/// <summary>How the values of a property are written in its keys.</summary>
enum AnimatedShape
{
    Number,

    /// <summary>"1,0.8", or one number for both.</summary>
    Pair,

    /// <summary>Two or three numbers.</summary>
    Vector,
    Color,

    /// <summary>A switch, which jumps from key to key without values in between.</summary>
    Flag,
    Sprite,
}
