using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Veltrane;

/// <summary>
/// What a player sends us when the game does not start: the machine, how far the start has come, and what ended it. It tells neither
/// account nor command line, and no path says who sits at the machine.
/// </summary>
/// <param name="folder">Several games may run at once: the last that was started has its report here.</param>
sealed class StartReport(string folder)
{
    static readonly string Home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
    static readonly DateTime Begun = Process.GetCurrentProcess().StartTime;

    readonly StringBuilder text = new(Machine());
    readonly Lock turn = new();

    public string File { get; } = Path.Combine(folder, "last-start.txt");

    /// <summary>Each line is on disk at once: the next step may take the whole process down.</summary>
    public void Note(string line)
    {
        lock (turn)
        {
            text.AppendLine(CultureInfo.InvariantCulture, $"{(DateTime.Now - Begun).TotalSeconds, 6:0.00} s  {WithoutHome(line)}");
            try
            {
                Directory.CreateDirectory(folder);
                System.IO.File.WriteAllText(File, text.ToString());
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                // That is most likely what the player is about to be told.
            }
        }
    }

    /// <summary>Tells the player why there is no game, in a window where he has no terminal.</summary>
    public void Fail(Exception fault)
    {
        Note($"FAILED {fault}");
        Console.Error.WriteLine($"FAILED {(fault is PlainFailure or IOException or UnauthorizedAccessException ? fault.Message : fault)}");
        if (Installation.IsShipped && Console.IsErrorRedirected)
        {
            PlainWindow.Show(Explain(fault, CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ko"), File);
        }
    }

    string Explain(Exception fault, bool isKorean)
    {
        var plain =
            fault as PlainFailure
            ?? new($"Something unexpected has happened. {fault.Message}", $"예상하지 못한 문제가 생겼습니다. {fault.Message}");
        var text = isKorean ? $"Veltrane을 실행할 수 없습니다.\n\n{plain.Korean}" : $"Veltrane cannot run.\n\n{plain.Message}";
        return System.IO.File.Exists(File) ? $"{text}\n\n{(isKorean ? "자세한 내용" : "More about it")}: {File}" : text;
    }

    /// <summary>Some calendars would have it in the year 1448.</summary>
    static string Machine() =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"""
            Veltrane {AppVersion.Text}, {DateTime.Now:yyyy-MM-dd HH:mm}
            {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture} on {RuntimeInformation.OSArchitecture}
            {Environment.ProcessorCount} cores, {Memory()} MB, {CultureInfo.CurrentUICulture.Name}
            {WithoutHome(AppContext.BaseDirectory)}


            """
        );

    static long Memory() => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20;

    /// <summary>A home may have a second path, which has the player's name in it too.</summary>
    static string WithoutHome(string line) =>
        (Home.Length > 1 ? line.Replace(Home, "~", StringComparison.OrdinalIgnoreCase) : line).Replace(
            Path.DirectorySeparatorChar + Environment.UserName + Path.DirectorySeparatorChar,
            $"{Path.DirectorySeparatorChar}~{Path.DirectorySeparatorChar}",
            StringComparison.OrdinalIgnoreCase
        );
}
