namespace Veltrane.Bench;

/// <summary>What came of one company's story.</summary>
sealed record StoryOutcome(List<StageRecord> Stages, double Evenings)
{
    public int LongestWait => Stages.Max(static stage => stage.Wait);

    /// <summary>The first stage is 1. Behind the last one where nothing was lost.</summary>
    public int FirstDefeat => 1 + (Stages.FindIndex(static stage => !stage.IsWonAtOnce) is var place and >= 0 ? place : Stages.Count);

    public int FirstLostBoss =>
        1 + (Stages.FindIndex(static stage => stage is { IsBoss: true, IsWonAtOnce: false }) is var place and >= 0 ? place : Stages.Count);
}
