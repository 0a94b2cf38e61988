namespace Veltrane.LocalServer;

/// <summary>A player's own part in the sessions. It stays the player's in another guild, so that nobody fights twice in a week.</summary>
public sealed class CoopStanding
{
    public int SeasonId { get; set; }

    /// <summary>The points of those sessions of the season that have been collected.</summary>
    public int Points { get; set; }

    /// <summary>Fights of the season.</summary>
    public int Tries { get; set; }

    /// <summary>The highest step taken, by category.</summary>
    public Dictionary<GuildDungeonRewardCategory, int> Received { get; set; } = [];

    /// <summary>The session to which what follows belongs: see <see cref="CoopDate.Number"/>.</summary>
    public int Number { get; set; }

    public CoopFights Fights { get; set; } = new();

    public int Tickets { get; set; }

    /// <summary>For which the player has fought last.</summary>
    public long Guild { get; set; }

    /// <summary>The session's reward lies among <see cref="Due"/>, or has been taken.</summary>
    public bool IsSettled { get; set; }

    public List<Reward> Due { get; set; } = [];

    /// <summary>The player's fights in that session, to be read only.</summary>
    public CoopFights FightsIn(CoopDate date) => Number == date.Number ? Fights : new();

    public bool IsUpToDate(CoopDate date, DateTime now) => Number == date.Number && !HasEnded(date, now);

    public void Renew(CoopDate date, DateTime now)
    {
        if (HasEnded(date, now))
        {
            Due.Add(new(Number, Guild, Fights.BossPoints));
            IsSettled = true;
        }

        if (Number != date.Number)
        {
            (Number, Fights, Tickets, IsSettled) = (date.Number, new(), 0, false);
        }

        if (SeasonId != date.Season.SeasonId)
        {
            (SeasonId, Points, Tries, Received) = (date.Season.SeasonId, 0, 0, []);
        }
    }

    /// <summary>The session in which the player has fought, and its reward is not among those due yet.</summary>
    bool HasEnded(CoopDate date, DateTime now) => !IsSettled && Fights.Count > 0 && (Number != date.Number || date.IsSettledAt(now));

    public int TotalOf(GuildDungeonRewardCategory category) => category == GuildDungeonRewardCategory.RANK ? Points : Tries;

    public List<GuildDungeonSeasonRewardData> Records() =>
        [
            .. Enum.GetValues<GuildDungeonRewardCategory>()
                .Select(category => new GuildDungeonSeasonRewardData
                {
                    category = category,
                    totalValue = TotalOf(category),
                    receivedValue = Received.GetValueOrDefault(category),
                }),
        ];

    public sealed record Reward(int Number, long Guild, int Points);
}
