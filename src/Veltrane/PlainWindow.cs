using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Veltrane;

/// <summary>The system's own window for a few sentences, for when the game has none.</summary>
static partial class PlainWindow
{
    const string Title = "Veltrane";
    const uint ErrorSign = 0x10;

    /// <summary>Takes the texts as arguments: within the script their quotes would count.</summary>
    const string MacScript = """
        on run argv
        display alert (item 1 of argv) message (item 2 of argv) as critical
        end run
        """;

    /// <param name="file">Says the same, for desktops that can only open files.</param>
    public static void Show(string text, string file)
    {
        if (OperatingSystem.IsWindows())
        {
            _ = MessageBox(0, text, Title, ErrorSign);
            return;
        }

        string[][] ways = OperatingSystem.IsMacOS()
            ?
            [
                ["osascript", "-e", MacScript, Title, text],
            ]
            :
            [
                ["zenity", "--error", "--no-markup", "--title", Title, "--text", text],
                ["kdialog", "--title", Title, "--error", text],
                ["xmessage", "-center", text],
                ["xdg-open", file],
            ];
        _ = ways.Any(TryRun);
    }

    static bool TryRun(string[] command)
    {
        try
        {
            using var window = Process.Start(command[0], command[1..]);
            window.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
