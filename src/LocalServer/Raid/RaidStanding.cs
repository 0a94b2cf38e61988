namespace Veltrane.LocalServer;

/// <summary>What a player has to do with raids.</summary>
public sealed class RaidStanding : ISeasonal
{
    /// <summary>The raids that the player has found or fought, and not collected yet.</summary>
    public List<long> Open { get; set; } = [];

    public ZVMRaidSeason Season { get; set; } = new();

    /// <summary>The season before, for raids that are collected late.</summary>
    public ZVMRaidSeason Earlier { get; set; } = new();

    public void Enter(int seasonId) => (Season, Earlier) = (new() { seasonId = seasonId, latestUpdateTime = ServiceTime.Now }, Season);

    public IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server) =>
        from season in new[] { Earlier, Season }
        where ZVMRaidSeasonTemplet.Find(season.seasonId)?.IntervalTemplet.EndDate <= ServiceTime.Now
        select new Leftover("SI_DP_RAID", Raids.TakeSteps(season, season.monthlyPoint));
}
