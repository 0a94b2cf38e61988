using System.Globalization;

namespace Veltrane.Client;

/// <summary>Pictures of the screen, for the player's album and for sharing.</summary>
public static class ZVCScreenCaptureUtility
{
    const string Folder = "ScreenShot";
    const int ThumbnailSize = 120;
    const int MostOfOneSecond = 59;

    /// <summary>The picture is taken at the end of the frame, when all of it has been drawn.</summary>
    /// <param name="onSaved">Not called where the picture could not be saved.</param>
    public static bool CaptureScreen(Action? onSaved = null)
    {
        if (MakeCaptureFileName() is not { } path)
        {
            return false;
        }

        Picture.RequestScreen(picture =>
        {
            if (picture?.SavePng(path) == true)
            {
                Log.Info("Screencapture : " + path);
                onSaved?.Invoke();
            }
        });
        return true;
    }

    /// <summary>Null where the folder cannot be used, or that second has too many pictures.</summary>
    public static string? MakeCaptureFileName()
    {
        try
        {
            var folder = Directory.CreateDirectory(Path.Combine(StartOptions.Current.DataFolder, Folder)).FullName;
            var name = Path.Combine(folder, "Veltrane-" + DateTime.Now.ToString("yyyy-MM-dd HH-mm-ss", CultureInfo.InvariantCulture));
            return Enumerable
                .Range(0, MostOfOneSecond + 1)
                .Select(number => number == 0 ? name + ".png" : $"{name} ({number}).png")
                .FirstOrDefault(static path => !File.Exists(path));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn(fault.Message);
            return null;
        }
    }

    public static bool CaptureCamera(Camera camera, string path, int width, int height) =>
        Picture.OfCamera(camera, width, height)?.SavePng(path) ?? false;

    /// <param name="thumbnailPath">Empty: without one.</param>
    public static bool CaptureScreenWithThumbnail(string capturePath, string thumbnailPath)
    {
        if (CaptureScreenTexture() is not { } screen || !screen.SavePng(capturePath))
        {
            return false;
        }

        Log.Info("Screenshot Saved in : " + capturePath);
        if (thumbnailPath.Length > 0 && MakeThumbnailTexture(screen, ThumbnailSize).SavePng(thumbnailPath))
        {
            Log.Info("Thumbnail Saved in : " + thumbnailPath);
        }

        return true;
    }

    public static Picture? CaptureScreenTexture() => Picture.OfScreen();

    /// <summary>Cuts the thumbnail out of the square in the middle.</summary>
    public static Picture MakeThumbnailTexture(Picture source, int thumbnailSize)
    {
        var side = Math.Min(source.Width, source.Height);
        var (left, top) = ((source.Width - side) / 2, (source.Height - side) / 2);
        var pixels = new byte[side * side * 4];
        for (var row = 0; row < side; row++)
        {
            source.Pixels.AsSpan((((top + row) * source.Width) + left) * 4, side * 4).CopyTo(pixels.AsSpan(row * side * 4));
        }

        return new Picture(side, side, pixels).Scaled(thumbnailSize, thumbnailSize);
    }
}
