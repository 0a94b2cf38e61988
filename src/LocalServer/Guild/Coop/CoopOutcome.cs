namespace Veltrane.LocalServer;

/// <summary>What a guild has reached in a session.</summary>
/// <param name="BossHealth">Of the boss that was left standing.</param>
public sealed record CoopOutcome(int Number, int Fallen, float BossHealth, List<int> Artifacts);
