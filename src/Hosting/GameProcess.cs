using System.Runtime;

namespace Veltrane.Hosting;

/// <summary>What every program that runs the game does before its first frame.</summary>
public static class GameProcess
{
    /// <returns>Whether there is something to draw on, if the game is to be seen.</returns>
    public static bool CanBegin(CommonOptions options)
    {
        if (!options.Headless && !RaylibPlatform.HasDisplay)
        {
            Console.Error.WriteLine("There is no display. ./play brings a virtual one; --headless runs without.");
            return false;
        }

        if (options.IsForDevelopers)
        {
            ZVCDefineManager.BeForDevelopers();
        }

        return true;
    }

    /// <summary>Another core compiles what the last start needed, before it is asked for.</summary>
    /// <param name="folder">Keeps what was needed.</param>
    public static void CompileAhead(string folder)
    {
        ProfileOptimization.SetProfileRoot(Directory.CreateDirectory(folder).FullName);
        ProfileOptimization.StartProfile("start.profile");
    }
}
