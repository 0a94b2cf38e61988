namespace Veltrane;

/// <summary>
/// Games that run at the same time have downloads and settings each, and a server each unless one joins the other. The first one
/// sits in the folder itself, whoever comes later in a folder below it.
/// </summary>
sealed class Seat : IDisposable
{
    readonly FileStream taken;

    Seat(string folder, string account, FileStream taken) => (Folder, Account, this.taken) = (folder, account, taken);

    public string Folder { get; }

    /// <summary>Whom the game signs in where no account is stored yet.</summary>
    public string Account { get; }

    public static Seat Take(string home, bool joins)
    {
        for (var number = 1; ; number++)
        {
            var name = number > 1 ? $"{number}" : "";
            var folder = Directory.CreateDirectory(Path.Combine(home, joins && number == 1 ? "guest" : name)).FullName;
            if (TryTake(Path.Combine(folder, "running")) is { } taken)
            {
                return new(folder, joins ? $"guest{name}" : "player", taken);
            }
        }
    }

    public void Dispose() => taken.Dispose();

    static FileStream? TryTake(string file)
    {
        try
        {
            return new(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException) when (File.Exists(file))
        {
            return null;
        }
    }
}
