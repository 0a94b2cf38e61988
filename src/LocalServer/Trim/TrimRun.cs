namespace Veltrane.LocalServer;

/// <summary>What goes from one stage to the next. It lies in the player's file, so that a run outlasts the server too.</summary>
sealed class TrimRun
{
    /// <summary>Null between runs.</summary>
    public TrimModeState? State { get; set; }

    /// <summary>One for each stage.</summary>
    public List<ZVMEventDeckData> Squads { get; set; } = [];

    /// <summary>The period for which entries, retries and restores are counted.</summary>
    public int IntervalId { get; set; }

    /// <summary>The week for which entries are counted: its beginning, in service time.</summary>
    public DateTime Week { get; set; }

    /// <summary>The number of the stage that comes next, from 0.</summary>
    public int NextStage() => State?.lastClearStage is { } last ? last.index + 1 : 0;
}
