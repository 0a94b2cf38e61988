namespace Veltrane.LocalServer;

/// <summary>
/// How far a guild is in its session. Players' own fights lie in their <see cref="CoopStanding"/>, and whoever of them holds an arena now
/// follows from the battles that run: those are lost with the server, and nothing saved may outlive them.
/// </summary>
public sealed class CoopSession
{
    const int KeptOutcomes = 6;

    /// <summary>See <see cref="CoopDate.Number"/>.</summary>
    public int Number { get; set; }

    /// <summary>By arena.</summary>
    public Dictionary<int, int> Medals { get; set; } = [];

    /// <summary>How many bosses have fallen.</summary>
    public int Fallen { get; set; }

    /// <summary>The health of the present boss; 0 when all have fallen.</summary>
    public float BossHealth { get; set; }

    /// <summary>The health that the present boss began with.</summary>
    public float FullHealth { get; set; }

    /// <summary>The fights of made-up members, by uid.</summary>
    public Dictionary<long, CoopFights> Fights { get; set; } = [];

    /// <summary>The made-up member who fights now.</summary>
    public CoopGuest? Guest { get; set; }

    /// <summary>The service time up to which the doings of made-up members have been worked out.</summary>
    public DateTime LivedUntil { get; set; }

    /// <summary>What all members have won, by season.</summary>
    public Dictionary<int, long> SeasonPoints { get; set; } = [];

    /// <summary>The outcomes of the last sessions, for members who collect late.</summary>
    public List<CoopOutcome> Outcomes { get; set; } = [];

    public void Begin(CoopDate date)
    {
        if (Number > 0)
        {
            Outcomes = [.. Outcomes.Append(Outcome()).TakeLast(KeptOutcomes)];
        }

        (Number, Medals, Fallen, Fights, Guest, LivedUntil) = (date.Number, [], 0, [], null, date.Start);
        MeetBoss(date);
    }

    /// <summary>Null if it is too long ago.</summary>
    public CoopOutcome? OutcomeOf(int number) => number == Number ? Outcome() : Outcomes.Find(one => one.Number == number);

    public int MedalsOf(int arena) => Medals.GetValueOrDefault(arena);

    /// <returns>The number of the artifact that they complete, or 0.</returns>
    public int WinMedals(int arena, int medals)
    {
        var before = MedalsOf(arena) / MedalsPerArtifact;
        Medals[arena] = MedalsOf(arena) + medals;
        return MedalsOf(arena) / MedalsPerArtifact is var now && now > before ? now : 0;
    }

    /// <summary>The present boss, or the last one when all have fallen.</summary>
    public GuildRaidTemplet? Boss(CoopDate date) => date.Bosses.ElementAtOrDefault(Math.Min(Fallen, date.Bosses.Count - 1));

    /// <returns>The points that this brings.</returns>
    public int Wound(CoopDate date, float damage)
    {
        if (BossHealth <= 0 || Boss(date) is not { } boss)
        {
            return 0;
        }

        // A boss that was met before its full health was kept counts as whole.
        FullHealth = Math.Max(FullHealth, BossHealth);
        var points = (int)(boss.raidRewardPoint * Math.Min(damage, BossHealth) / FullHealth);
        BossHealth = Math.Max(0, BossHealth - damage);
        if (BossHealth <= 0)
        {
            Fallen++;
            MeetBoss(date);
        }

        SeasonPoints[date.Season.SeasonId] = SeasonPoints.GetValueOrDefault(date.Season.SeasonId) + points;
        return points;
    }

    public IEnumerable<GuildDungeonArtifactTemplet> Artifacts(CoopDate date) =>
        date.Arenas.SelectMany(arena => ArtifactsOf(arena).Take(MedalsOf(arena.StageArenaIndex) / MedalsPerArtifact));

    /// <summary>Whether all artifacts of the arena are complete, so that there is nothing left to win.</summary>
    public bool IsFull(GuildDungeonInfoTemplet arena) => MedalsOf(arena.StageArenaIndex) >= ArtifactsOf(arena).Count * MedalsPerArtifact;

    static int MedalsPerArtifact => Math.Max(1, ZVMCommonConst.GuildDungeonConstTemplet.ArtifactFulificationCount);

    static List<GuildDungeonArtifactTemplet> ArtifactsOf(GuildDungeonInfoTemplet arena) =>
        GuildDungeonTempletManager.GetDungeonArtifactList(arena.StageRewardArtifactGroup) ?? [];

    void MeetBoss(CoopDate date) =>
        BossHealth = FullHealth =
            date.Bosses.ElementAtOrDefault(Fallen) is { stageId: var stage }
            && ZVMDungeonManager.GetDungeonTempletBase(stage) is { m_DungeonLevel: var level }
                ? ZVMDungeonManager.GetBossHp(stage, level)
                : 0;

    CoopOutcome Outcome() =>
        new(Number, Fallen, BossHealth, CoopDate.Find(Number) is { } date ? [.. Artifacts(date).Select(static one => one.artifactId)] : []);
}
