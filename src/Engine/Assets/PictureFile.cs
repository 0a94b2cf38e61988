using System.Buffers.Binary;
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A sprite as bundles hold it: drawn already, so that opening it is a copy. Numbers are little-endian, pixels as in <see cref="Texture"/>.</summary>
public static class PictureFile
{
    public const string Extension = ".picture";

    const int HeadLength = 44;

    [Flags]
    enum Marks
    {
        Hollow = 2,
        Repeat = 4,
    }

    public static byte[] Write(Sprite sprite)
    {
        var texture = sprite.Texture;
        if (texture.Pixels is not { } pixels || sprite.Area.Size != new Vector2(texture.Width, texture.Height))
        {
            throw new ArgumentException($"{sprite.Name} is no whole picture", nameof(sprite));
        }

        var file = new byte[HeadLength + pixels.Length];
        BinaryPrimitives.WriteInt32LittleEndian(file, texture.Width);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(4), texture.Height);
        var marks = (sprite.IsHollow ? Marks.Hollow : 0) | (texture.Repeat ? Marks.Repeat : 0);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(8), (int)marks);
        ReadOnlySpan<float> values =
        [
            sprite.Density,
            sprite.Border.X,
            sprite.Border.Y,
            sprite.Border.Z,
            sprite.Border.W,
            sprite.Pivot.X,
            sprite.Pivot.Y,
            sprite.PixelsPerUnit,
        ];
        for (var i = 0; i < values.Length; i++)
        {
            BinaryPrimitives.WriteSingleLittleEndian(file.AsSpan(12 + (i * 4)), values[i]);
        }

        pixels.CopyTo(file, HeadLength);
        return file;
    }

    /// <summary>Null, with a line in the log, where the file is damaged.</summary>
    public static Sprite? Read(AssetFile file)
    {
        var data = file.Data.Span;
        var (width, height) =
            data.Length > HeadLength
                ? (BinaryPrimitives.ReadInt32LittleEndian(data), BinaryPrimitives.ReadInt32LittleEndian(data[4..]))
                : (0, 0);
        if (width <= 0 || height <= 0 || data.Length - HeadLength != (long)width * height * 4)
        {
            EngineLog.Error($"{file.Place}: the picture is damaged");
            return null;
        }

        var marks = (Marks)BinaryPrimitives.ReadInt32LittleEndian(data[8..]);
        var texture = new Texture(width, height, data[HeadLength..].ToArray(), file.Name) { Repeat = marks.HasFlag(Marks.Repeat) };
        return new Sprite(texture, new Rect(0, 0, width, height), file.Name)
        {
            Density = Value(data, 0),
            Border = new Vector4(Value(data, 1), Value(data, 2), Value(data, 3), Value(data, 4)),
            Pivot = new Vector2(Value(data, 5), Value(data, 6)),
            PixelsPerUnit = Value(data, 7),
            IsHollow = marks.HasFlag(Marks.Hollow),
        };
    }

    static float Value(ReadOnlySpan<byte> data, int index) => BinaryPrimitives.ReadSingleLittleEndian(data[(12 + (index * 4))..]);
}
