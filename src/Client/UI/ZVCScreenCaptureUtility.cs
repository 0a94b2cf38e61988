using System.Globalization;

namespace Veltrane.Client;

/// <summary>Pictures of the game for the player.</summary>
public static class ZVCScreenCaptureUtility
{
    /// <returns>Whether there will be a picture, once this frame is drawn.</returns>
    public static bool CaptureScreen()
    {
        if (MakeCaptureFileName() is not { } path)
            return false;

        Picture.RequestScreen(picture => picture?.SavePng(path));
        return true;
    }

    /// <summary>None where there is no room for it.</summary>
    public static string? MakeCaptureFileName()
    {
        try
        {
            var folder = Directory.CreateDirectory(Path.Combine(StartOptions.Current.DataFolder, "ScreenShot")).FullName;
            return Path.Combine(folder, $"Veltrane-{DateTime.Now.ToString("yyyy-MM-dd HH-mm-ss", CultureInfo.InvariantCulture)}.png");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"No screenshot: {fault.Message}");
            return null;
        }
    }
}
