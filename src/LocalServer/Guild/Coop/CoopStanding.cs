namespace Veltrane.LocalServer;

/// <summary>A player's own part in the sessions. It stays the player's in another guild, so that nobody fights twice in a week.</summary>
public sealed class CoopStanding : ISeasonal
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

    /// <summary>As it was at the end of the season before, but for what is due.</summary>
    public CoopStanding? Earlier { get; set; }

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
            Earlier = (CoopStanding)MemberwiseClone();
            (Earlier.Earlier, Earlier.Due) = (null, []);
            (SeasonId, Points, Tries, Received) = (date.Season.SeasonId, 0, 0, []);
        }
    }

    /// <summary>The points count for the season in which they were won, also when that is over.</summary>
    public void Collect(Reward due)
    {
        var season = new[] { this, Earlier }.FirstOrDefault(one => one?.SeasonId == CoopDate.SeasonOf(due.Number));
        season?.Points += due.Points;
    }

    /// <summary>Until the next season begins, everything of the last one can still be fetched.</summary>
    public IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server)
    {
        var now = ServiceTime.Now;
        if (CoopDate.At(now) is not { } date)
        {
            return [];
        }

        Renew(date, now);
        return GuildSeasonTemplet.Find(Earlier?.SeasonId ?? 0) is { } last && last.SeasonStartDate < date.Season.SeasonStartDate
            ? [new("SI_UNLOCK_GUILD_DUNGEON_TITLE", Earlier!.TakeSteps(last, Due))]
            : [];
    }

    /// <summary>The season's rewards that have been reached and not taken. They count as taken from then on.</summary>
    /// <param name="due">Sessions whose points are still to be collected. They count as well.</param>
    List<ZVMRewardInfo> TakeSteps(GuildSeasonTemplet season, List<Reward> due)
    {
        var points = due.Where(one => CoopDate.SeasonOf(one.Number) == SeasonId).Sum(static one => one.Points);
        var steps = (GuildDungeonTempletManager.GetSeasonRewardList(season.SeasonRewardGroup) ?? []).FindAll(step =>
            step.RewardCountValue > Received.GetValueOrDefault(step.RewardCategory)
            && step.RewardCountValue <= TotalOf(step.RewardCategory) + (step.RewardCategory == GuildDungeonRewardCategory.RANK ? points : 0)
        );
        foreach (var step in steps)
        {
            Received[step.RewardCategory] = Math.Max(Received.GetValueOrDefault(step.RewardCategory), step.RewardCountValue);
        }

        return steps.ConvertAll(static step => Grants.Of(step.RewardItemType, step.RewardItemId, step.RewardItemValue));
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
