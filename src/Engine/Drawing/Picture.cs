using SkiaSharp;

namespace Veltrane.Engine;

/// <summary>Pixels in the machine's memory, premultiplied RGBA rows from the top, on their way to or from a file.</summary>
public sealed record Picture(int Width, int Height, byte[] Pixels)
{
    static readonly List<Action<Picture?>> Requests = [];

    /// <summary>Somebody waits for a picture of the screen.</summary>
    public static bool IsWanted => Requests.Count > 0;

    /// <summary>Calls back with what the window shows in this frame, once all cameras have drawn; with null where nothing is drawn.</summary>
    public static void RequestScreen(Action<Picture?> taken) => Requests.Add(taken);

    /// <summary>What the window shows; null where there is none. To be asked after drawing: at the end of a frame.</summary>
    public static Picture? OfScreen() =>
        App.Platform.ReadScreen(out var width, out var height) is { } pixels ? new Picture(width, height, pixels) : null;

    public static Picture? Of(RenderTexture texture) =>
        App.Graphics.Read(texture) is { } pixels ? new Picture(texture.Width, texture.Height, pixels) : null;

    /// <summary>What one camera sees, without those before and after it; null where nothing is drawn.</summary>
    public static Picture? OfCamera(Camera camera, int width, int height)
    {
        var (texture, before) = (TemporaryTextures.Take(width, height), camera.Target);
        camera.Target = texture;
        camera.Render();
        camera.Target = before;
        var picture = Of(texture);
        TemporaryTextures.GiveBack(texture);
        return picture;
    }

    public Picture Scaled(int width, int height)
    {
        using var own = ToBitmap();
        using var scaled = own.Resize(
            new SKSizeI(Math.Max(width, 1), Math.Max(height, 1)),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        return new Picture(scaled.Width, scaled.Height, scaled.Bytes);
    }

    /// <summary>Reads any usual picture file; null where it is none.</summary>
    public static Picture? Decode(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null)
        {
            return null;
        }

        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return codec.GetPixels(info, out var pixels) == SKCodecResult.Success ? new Picture(info.Width, info.Height, pixels) : null;
    }

    public byte[] ToPng()
    {
        using var bitmap = ToBitmap();
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>Creates the folder too. False, with a line in the log, where the file cannot be written.</summary>
    public bool SavePng(string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            File.WriteAllBytes(path, ToPng());
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            EngineLog.Exception(fault, $"Picture {path}");
            return false;
        }
    }

    internal static void ServeRequests()
    {
        if (Requests.Count > 0)
        {
            Serve();
        }
    }

    /// <summary>By itself, because what its closure needs is made as soon as the method begins.</summary>
    static void Serve()
    {
        var (picture, waiting) = (OfScreen(), Requests.ToArray());
        Requests.Clear();
        foreach (var taken in waiting)
        {
            Guard.Run("Picture of the screen", () => taken(picture));
        }
    }

    internal static void Forget() => Requests.Clear();

    unsafe SKBitmap ToBitmap()
    {
        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Pixels.CopyTo(new Span<byte>((void*)bitmap.GetPixels(), bitmap.ByteCount));
        return bitmap;
    }
}
