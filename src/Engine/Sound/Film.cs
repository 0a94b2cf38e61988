using System.Runtime.InteropServices;
using SkiaSharp;

namespace Veltrane.Engine;

/// <summary>The pictures of an animated WebP file. While one is shown, another thread decodes the next.</summary>
sealed class Film : IDisposable
{
    /// <summary>Fresh memory for a picture takes longer than decoding it, so the next film of that size takes over the last one's.</summary>
    static readonly WeakReference<byte[]>[] Left = [new([]), new([])];

    readonly SKCodec codec;
    readonly SKCodecFrameInfo[] frames;
    readonly SKImageInfo format;
    int shown = -1;

    /// <summary>The frame that is being decoded into the hidden pixels. Until that is done, nobody else touches them or the codec.</summary>
    (int Index, Task<bool> Work) next = (-1, Task.FromResult(true));
    byte[] hidden;

    /// <summary>Seconds into the film at which the shown frame ends.</summary>
    double shownUntil;

    Film(SKCodec opened)
    {
        (codec, frames) = (opened, opened.FrameInfo);
        format = new SKImageInfo(opened.Info.Width, opened.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        Picture = new Texture(format.Width, format.Height, Take(Left[0], format.BytesSize), "film");
        hidden = Take(Left[1], format.BytesSize);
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

        if (wanted == shown)
        {
            return true;
        }

        // The first one shows whether the file is whole; where nobody looks, the others would only cost time.
        if (shown >= 0 && !Later.WorksAhead)
        {
            shown = wanted;
            return true;
        }

        if (wanted != next.Index)
        {
            Begin(wanted);
        }

        var isWhole = next.Work.Result;
        (Picture.Pixels, hidden, shown) = (hidden, Picture.Pixels!, wanted);
        Picture.MarkChanged();
        if (Later.WorksAhead)
        {
            Begin((wanted + 1) % frames.Length);
        }

        return isWhole;
    }

    public void Dispose()
    {
        next.Work.Wait();
        codec.Dispose();
        Left[0].SetTarget(Picture.Pixels!);
        Left[1].SetTarget(hidden);
    }

    static byte[] Take(WeakReference<byte[]> left, int size)
    {
        var pixels = left.TryGetTarget(out var memory) && memory.Length == size ? memory : new byte[size];
        left.SetTarget([]);
        return pixels;
    }

    void Begin(int index)
    {
        next.Work.Wait();
        var from = shown;
        next = (index, Task.Run(() => Decode(index, from)));
    }

    /// <param name="from">The shown frame. One that builds on earlier ones starts from it, where that is allowed.</param>
    bool Decode(int index, int from)
    {
        var required = frames[index].RequiredFrame;
        var isBasis = required >= 0 && from >= required && from < index;
        if (isBasis)
        {
            Picture.Pixels!.CopyTo(hidden);
        }

        var pinned = GCHandle.Alloc(hidden, GCHandleType.Pinned);
        try
        {
            return codec.GetPixels(format, pinned.AddrOfPinnedObject(), new SKCodecOptions(index, isBasis ? from : -1))
                == SKCodecResult.Success;
        }
        finally
        {
            pinned.Free();
        }
    }
}
