namespace Veltrane;

/// <summary>
/// Games that run at the same time have downloads and settings each, and a server each unless one joins the other. The first one
/// sits in the folder itself, whoever comes later in a folder below it.
/// </summary>
sealed class Seat : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    readonly FileStream taken;

    Seat(string folder, string account, FileStream taken) => (Folder, Account, this.taken) = (folder, account, taken);

    public string Folder { get; }

    /// <summary>Whom the game signs in where no account is stored yet.</summary>
    public string Account { get; }

    /// <summary>
    /// For a player on his own, whose company is in the first seat. Null where a game sits there and has come to the front instead: he has
    /// clicked twice, or has forgotten it. One that is about to end is waited for.
    /// </summary>
    public static Seat? TakeFirst(string home)
    {
        var folder = Directory.CreateDirectory(home).FullName;
        var call = new Call(folder);
        FileStream? taken = null;
        if (SpinWait.SpinUntil(() => (taken = TryTake(Path.Combine(folder, "running"))) is not null || call.IsHeard(), Patience))
        {
            return taken is null ? null : new(folder, "player", taken);
        }

        throw new PlainFailure(
            "The game is running already, but does not answer. Please end it first.",
            "게임이 이미 실행 중이지만 응답하지 않습니다. 먼저 그 게임을 종료해 주세요."
        );
    }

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
