using System.Runtime.InteropServices;

namespace Veltrane;

/// <summary>By which a game that is started once more asks the one that runs to show itself: a file that the latter takes away.</summary>
sealed partial class Call(string folder)
{
    const uint AnyProcess = uint.MaxValue;

    readonly string file = Path.Combine(folder, "called");

    bool isMade;

    /// <summary>Calls when first asked.</summary>
    public bool IsHeard()
    {
        if (isMade)
        {
            return !File.Exists(file);
        }

        if (OperatingSystem.IsWindows())
        {
            // It lets only the program in front, or one that the player has just started, bring a window there.
            _ = AllowSetForegroundWindow(AnyProcess);
        }

        File.WriteAllText(file, "");
        isMade = true;
        return false;
    }

    /// <summary>True once for each call.</summary>
    public bool Hear()
    {
        try
        {
            if (File.Exists(file))
            {
                File.Delete(file);
                return true;
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The caller has it still open.
        }

        return false;
    }

    [LibraryImport("user32.dll")]
    private static partial int AllowSetForegroundWindow(uint process);
}
