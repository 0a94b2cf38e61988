using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A picture as it hangs on a bone. Its sprite is loaded when somebody first sees it.</summary>
sealed class Attachment(string bundle, string picture, Vector2 position, float angle, Vector2 scale, Color color)
{
    bool isLoaded;
    Sprite? sprite;

    public string Picture { get; } = picture;

    public Color Color { get; } = color;

    /// <summary>Lower left, upper left, upper right, lower right against the bone.</summary>
    public Vector2[] Corners { get; } = new Vector2[4];

    /// <summary>The same corners in the texture.</summary>
    public Vector2[] Uvs { get; } = new Vector2[4];

    public Sprite? Sprite
    {
        get
        {
            if (!isLoaded)
            {
                isLoaded = true;
                sprite = AssetSource.Load<Sprite>(bundle, Picture);
                Place();
            }

            return sprite;
        }
    }

    /// <summary>Another picture in the same place. "*_ANGRY" is this one's name with that ending, from this one's bundle.</summary>
    public Attachment With(string newBundle, string newPicture) =>
        newPicture.StartsWith('*')
            ? new(bundle, Picture + newPicture[1..], position, angle, scale, Color)
            : new(newBundle, newPicture, position, angle, scale, Color);

    void Place()
    {
        if (sprite is null)
        {
            return;
        }

        var (upperLeft, lowerRight) = sprite.Uvs;
        (Uvs[0], Uvs[1], Uvs[2], Uvs[3]) = (new(upperLeft.X, lowerRight.Y), upperLeft, new(lowerRight.X, upperLeft.Y), lowerRight);
        var turn = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(angle * MathF.PI / 180);
        turn.Translation = position;
        var (min, size) = (-sprite.Size * sprite.Pivot, sprite.Size);
        Corners[0] = min;
        Corners[1] = min + new Vector2(0, size.Y);
        Corners[2] = min + size;
        Corners[3] = min + new Vector2(size.X, 0);
        for (var i = 0; i < 4; i++)
        {
            Corners[i] = Vector2.Transform(Corners[i], turn) * SkeletonData.UnitsPerPixel;
        }
    }
}
