using System.Globalization;

namespace Veltrane.Roads;

/// <summary>The server of a road: its time goes by the road's frames, and a second road may take place at it.</summary>
public sealed class RoadServer : ServerProcess
{
    const int Seed = 7;

    Guest? guest;
    bool repeats;
    bool isOff;
    ServerLogReader? log;

    /// <param name="now">Where its clock stands until the road's first frame; null where it goes on with an earlier road's.</param>
    public RoadServer(string packed, string state, DateTime? now)
        : base(
            packed,
            state,
            options: now is { } time ? ["--now", time.ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture)] : []
        ) { }

    /// <summary>For a guest: the road that has started this process passes its lines on to the server.</summary>
    /// <param name="httpPort">Of that server.</param>
    public RoadServer(string httpPort)
        : base(Console.Out, Console.In, httpPort) => Console.SetOut(Console.Error);

    /// <summary>Held while lines are exchanged with the server.</summary>
    internal Lock Turn { get; } = new();

    /// <summary>From now on, also after a restart, battles and what they bring go the same way in every run.</summary>
    public void Repeat()
    {
        repeats = true;
        Tell($"seed {Seed}");
    }

    /// <summary>Kills it, as a power cut would, and starts it again on the same ports and players.</summary>
    /// <param name="whileOff">May run frames.</param>
    public void Restart(Action? whileOff = null)
    {
        // No guest's command may run in the meantime: it would meet a server that is gone.
        using var turn = Turn.EnterScope();
        // Its clock has gone by steps, and would otherwise fall back to the machine's.
        var now = Tell($"clock 0").Split(' ')[^1];
        isOff = true;
        StartAgain(
            () =>
            {
                whileOff?.Invoke();
                isOff = false;
            },
            "--now",
            now
        );
        // However long it takes to start, the game's patience is not used up meanwhile.
        _ = Address;
        if (repeats)
        {
            Repeat();
        }
    }

    /// <summary>Starts a program whose road takes place at this server too. Its time and this road's pass together.</summary>
    /// <returns>Whether it is still there.</returns>
    public Func<bool> Invite(string program, params string[] arguments)
    {
        guest = new Guest(this, new("dotnet", [program, .. arguments, $"{new Uri(Address).Port}"]));
        return () => guest.IsHere;
    }

    /// <summary>What two roads at one server cannot do at once: the other stands still meanwhile.</summary>
    internal void Alone(Action work)
    {
        var here = guest;
        BeginAlone();
        try
        {
            work();
        }
        finally
        {
            EndAlone(here);
        }
    }

    /// <summary>From the first call on the server's frames are these.</summary>
    /// <returns>Whether anything moves by itself there, such as a battle.</returns>
    internal bool Step(float seconds)
    {
        var isMet = guest?.AwaitStep() == true;
        var answer = Tell($"step {seconds}");
        if (isMet)
        {
            guest!.Answer(answer);
        }

        return answer == "ok";
    }

    /// <summary>For a guest's line, from any thread.</summary>
    internal string PassOn(string line) => Pass(line);

    internal IEnumerable<string> ReadComplaints() =>
        HasBegun && IsOwn && !isOff ? (log ??= new ServerLogReader(LogFile)).ReadComplaints() : [];

    protected override string Pass(string line)
    {
        lock (Turn)
        {
            return isOff ? "ok idle" : base.Pass(line);
        }
    }

    protected override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        log?.Dispose();
        log = null;
    }

    void BeginAlone()
    {
        if (!IsOwn)
        {
            Pass(Guest.BeginsAlone);
            return;
        }

        Turn.Enter();
        guest = null;
    }

    void EndAlone(Guest? here)
    {
        if (!IsOwn)
        {
            Pass(Guest.EndsAlone);
            return;
        }

        guest = here;
        Turn.Exit();
    }
}
