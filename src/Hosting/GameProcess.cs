using System.Runtime;

namespace Veltrane.Hosting;

/// <summary>What every program that runs the game does before its first frame.</summary>
public static class GameProcess
{
    public static void Begin(CommonOptions options)
    {
        if (!options.Headless && !RaylibPlatform.HasDisplay)
        {
            throw Installation.IsShipped
                ? new PlainFailure(
                    "There is no display to open a window on. The game needs a desktop with X11, or XWayland.",
                    "창을 띄울 화면이 없습니다. X11이나 XWayland가 있는 데스크톱에서 실행해 주세요."
                )
                : new PlainFailure(
                    "No X display answers. A Wayland desktop needs Xwayland. Without a desktop, ./play brings a virtual one if DISPLAY is empty; --headless needs none."
                );
        }

        if (options.IsForDevelopers)
        {
            ZVCDefineManager.BeForDevelopers();
        }
    }

    /// <summary>Another core compiles what the last start needed, before it is asked for.</summary>
    /// <param name="folder">Keeps what was needed, for one process at a time: two that write at once may damage it.</param>
    public static void CompileAhead(string folder)
    {
        const string profile = "start.profile";
        ProfileOptimization.SetProfileRoot(Directory.CreateDirectory(folder).FullName);
        ProfileOptimization.StartProfile(profile);
        try
        {
            // It has been read, and is written anew. One that is damaged ends this start, but not the next.
            File.Delete(Path.Combine(folder, profile));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Then it stays.
        }
    }
}
