namespace Veltrane.LocalServer;

/// <summary>What one member has fought in a session.</summary>
public sealed class CoopFights
{
    public List<ArenaFight> Arenas { get; set; } = [];

    public int BossTries { get; set; }

    public int BossPoints { get; set; }

    public int Count => Arenas.Count + BossTries;

    /// <param name="When">Service time.</param>
    public sealed record ArenaFight(int Arena, int Medals, DateTime When);
}
