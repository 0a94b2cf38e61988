using System.Numerics;

namespace Veltrane.Engine;

/// <summary>What a key holds: up to four numbers, or a thing that cannot be blended, such as a picture.</summary>
readonly record struct AnimatedValue(Vector4 Numbers, object? Thing = null)
{
    public AnimatedValue(float number)
        : this(new Vector4(number, 0, 0, 0)) { }

    public AnimatedValue(Color color)
        : this(color.ToVector()) { }

    public float X => Numbers.X;

    public bool IsOn => Numbers.X > 0.5f;

    public Color Color => new(Numbers.X, Numbers.Y, Numbers.Z, Numbers.W);
}
