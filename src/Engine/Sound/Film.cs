using System.Runtime.InteropServices;
using SkiaSharp;

namespace Veltrane.Engine;

/// <summary>The pictures of an animated WebP file, decoded one after another into one texture.</summary>
sealed class Film : IDisposable
{
    /// <summary>Fresh memory for a picture takes longer than decoding it, so the next film of that size takes over the last one's.</summary>
    static readonly WeakReference<byte[]> Left = new([]);

    readonly SKCodec codec;
    readonly SKCodecFrameInfo[] frames;
    readonly SKImageInfo format;
    int shown = -1;

    /// <summary>Seconds into the film at which the shown frame ends.</summary>
    double shownUntil;

    Film(SKCodec opened)
    {
        (codec, frames) = (opened, opened.FrameInfo);
        format = new SKImageInfo(opened.Info.Width, opened.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = Left.TryGetTarget(out var left) && left.Length == format.BytesSize ? left : new byte[format.BytesSize];
        Left.SetTarget([]);
        Picture = new Texture(format.Width, format.Height, pixels, "film");
        Length = frames.Sum(static frame => frame.Duration) / 1000.0;
    }

    public Texture Picture { get; }

    /// <summary>Seconds.</summary>
    public double Length { get; }

    /// <summary>Null for what is no film.</summary>
    public static Film? Open(byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        var film = SKCodec.Create(data) is { } codec ? new Film(codec) : null;
        if (film is { Length: > 0 } && film.Show(0))
        {
            return film;
        }

        film?.Dispose();
        return null;
    }

    /// <summary>The first frame is not decoded anew where it is still shown.</summary>
    public void Rewind()
    {
        if (shown > 0)
        {
            (shown, shownUntil) = (-1, 0);
        }
    }

    /// <summary>Moves on to the frame of that moment, never back. False when the file is damaged there.</summary>
    public bool Show(double seconds)
    {
        var wanted = shown;
        while (shownUntil <= seconds && wanted < frames.Length - 1)
        {
            shownUntil += frames[++wanted].Duration / 1000.0;
        }

        return wanted == shown || Decode(wanted);
    }

    public void Dispose()
    {
        codec.Dispose();
        Left.SetTarget(Picture.Pixels ?? []);
    }

    bool Decode(int index)
    {
        // A frame that builds on earlier ones starts from what the texture holds, where that is allowed.
        var required = frames[index].RequiredFrame;
        var options = new SKCodecOptions(index, required >= 0 && shown >= required ? shown : -1);
        var pinned = GCHandle.Alloc(Picture.Pixels, GCHandleType.Pinned);
        try
        {
            shown = index;
            Picture.MarkChanged();
            return codec.GetPixels(format, pinned.AddrOfPinnedObject(), options) == SKCodecResult.Success;
        }
        finally
        {
            pinned.Free();
        }
    }
}
