using System.Numerics;

namespace Veltrane.Engine;

/// <summary>How particles come, fly and fade, as a file describes it. Lengths are layout units, times are seconds.</summary>
public sealed class ParticleData : IAsset
{
    (Vector2, Vector2)? uvs;

    public string Name { get; init; } = "";

    /// <summary>How long particles come, in one pass.</summary>
    public float Time { get; init; } = 1;

    /// <summary>Starts over and over until it is stopped.</summary>
    public bool Loops { get; init; }

    public float Delay { get; init; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; init; }

    public IReadOnlyList<ParticleBurst> Bursts { get; init; } = [];

    public ParticleShape Shape { get; init; }

    /// <summary>Radius of a disc, width and height of a box, half the opening of a cone.</summary>
    public Vector2 Size { get; init; }

    /// <summary>Degrees to both sides that a cone's particles spread.</summary>
    public float Spread { get; init; }

    public ParticleSpace Space { get; init; }

    public NumberRange Life { get; init; } = 1;

    public NumberRange Speed { get; init; }

    public NumberRange Scale { get; init; } = 10;

    public NumberRange Angle { get; init; }

    /// <summary>Degrees a second.</summary>
    public NumberRange Spin { get; init; }

    /// <summary>Pictures look the way they fly, and are stretched along it by this much for each unit of speed.</summary>
    public float Stretch { get; init; }

    public bool Follow { get; init; }

    /// <summary>Added to the speed each second, upward.</summary>
    public float Gravity { get; init; }

    /// <summary>The part of the speed that is lost in a second.</summary>
    public float Drag { get; init; }

    public int Limit { get; init; } = 500;

    public Sprite? Sprite { get; init; }

    public bool Adds { get; init; }

    /// <summary>Columns and rows of a picture that holds several; they are shown one after another.</summary>
    public Vector2 Sheet { get; init; } = Vector2.One;

    /// <summary>The part of the texture to show at that part of a life: its upper left and lower right corner.</summary>
    internal (Vector2 UpperLeft, Vector2 LowerRight) UvsAt(float age)
    {
        var (upperLeft, lowerRight) = Sprite is { } sprite ? uvs ??= sprite.Uvs : (Vector2.Zero, Vector2.One);
        if (Sheet == Vector2.One)
        {
            return (upperLeft, lowerRight);
        }

        var (columns, rows) = ((int)Sheet.X, (int)Sheet.Y);
        var frame = Math.Min((int)(age * columns * rows), (columns * rows) - 1);
        var cell = (lowerRight - upperLeft) / Sheet;
        upperLeft += cell * new Vector2(frame % columns, frame / columns);
        return (upperLeft, upperLeft + cell);
    }

    internal Gradient? Tint { get; init; }

    internal Curve? Growth { get; init; }
}
