/*
 * Packs a whole sprite into bytes and reads it back in two steps. Write puts a head of 44 bytes
 * before the deflated pixels. Read checks the head and returns a sprite at once, while its pixels
 * come from Unpack through Later.Make: on a worker, or on the thread that asks for them first.
 * Write, Read and Value must agree on every offset in the head.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// A sprite as bundles hold it, drawn already: a head of little-endian numbers, then the pixels as in <see cref="Texture"/>, deflated.
/// The head is all that a layout needs, so the frame goes on while workers unpack the rest.
/// </summary>
public static class PictureFile
{
    public const string Extension = ".picture";

    /// <summary>
    /// Three ints at 0, 4 and 8, then eight floats from 12 on: 12 + 8 * 4 = 44. Another value needs
    /// this number raised, and files written before no longer fit.
    /// </summary>
    const int HeadLength = 44;

    /// <summary>Deflating shrinks nothing further than this, so a head that promises more is damaged.</summary>
    const long BestRatio = 1032;

    /// <summary>
    /// These numbers stand in the files, so changing one changes what existing pictures mean.
    /// </summary>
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

        var head = new byte[HeadLength];
        BinaryPrimitives.WriteInt32LittleEndian(head, texture.Width);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(4), texture.Height);
        var marks = (sprite.IsHollow ? Marks.Hollow : 0) | (texture.Repeat ? Marks.Repeat : 0);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(8), (int)marks);
        // The order is the format: Read fetches each value by its index here, so the pivot's X,
        // sixth in the list, is Value(data, 5) at byte 32.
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
            BinaryPrimitives.WriteSingleLittleEndian(head.AsSpan(12 + (i * 4)), values[i]);
        }

        var whole = new MemoryStream();
        whole.Write(head);
        // The stream must be closed before ToArray, since deflating writes its last bytes only
        // then. ToArray still works on the closed MemoryStream.
        using (var packing = new DeflateStream(whole, CompressionLevel.Optimal))
        {
            packing.Write(pixels);
        }

        return whole.ToArray();
    }

    /// <summary>Null, with a line in the log, where the file is damaged.</summary>
    public static Sprite? Read(AssetFile file)
    {
        var data = file.Data.Span;
        var (width, height) =
            data.Length > HeadLength
                ? (BinaryPrimitives.ReadInt32LittleEndian(data), BinaryPrimitives.ReadInt32LittleEndian(data[4..]))
                : (0, 0);
        // Too short a file arrives here as 0 by 0. A file of 1000 bytes can hold at most 1000 *
        // 1032 / 4 = 258000 pixels. The cap at int.MaxValue keeps width * height * 4 within an int
        // below, and the product is taken as a long so that it can't overflow in the check itself.
        if (width <= 0 || height <= 0 || (long)width * height > Math.Min(data.Length * BestRatio, int.MaxValue) / 4)
        {
            EngineLog.Error($"{file.Place}: the picture is damaged");
            return null;
        }

        var marks = (Marks)BinaryPrimitives.ReadInt32LittleEndian(data[8..]);
        // Captures the file and not the span, which no lambda can hold.
        var pixels = () => Unpack(file, width * height * 4);
        var texture = new Texture(width, height, file.Name, Later.Make(pixels)) { Repeat = marks.HasFlag(Marks.Repeat) };
        return new Sprite(texture, new Rect(0, 0, width, height), file.Name)
        {
            Density = Value(data, 0),
            Border = new Vector4(Value(data, 1), Value(data, 2), Value(data, 3), Value(data, 4)),
            Pivot = new Vector2(Value(data, 5), Value(data, 6)),
            PixelsPerUnit = Value(data, 7),
            IsHollow = marks.HasFlag(Marks.Hollow),
        };
    }

    /// <summary>Damaged data gives a transparent picture.</summary>
    static byte[] Unpack(AssetFile file, int length)
    {
        var pixels = GC.AllocateUninitializedArray<byte>(length);
        try
        {
            using var packed = new DeflateStream(new MemoryStream(file.Data[HeadLength..].ToArray()), CompressionMode.Decompress);
            packed.ReadExactly(pixels);
        }
        catch (Exception fault) when (fault is InvalidDataException or IOException)
        {
            ZipBundleLoader.HasMetDamage = true;
            EngineLog.Error($"{file.Place}: the picture is damaged");
            // The array was allocated without being zeroed and may be half filled, so it has to be
            // cleared. Data that ends too early comes here too, as ReadExactly throws an
            // EndOfStreamException.
            Array.Clear(pixels);
        }

        return pixels;
    }

    static float Value(ReadOnlySpan<byte> data, int index) => BinaryPrimitives.ReadSingleLittleEndian(data[(12 + (index * 4))..]);
}
