/*
 * Holds the player's raid season standing, which the season packet replaces, and finds the
 * template of that season while it runs.
 */
namespace Veltrane.Client;

public static class ZVCRaidSeasonManager
{
    /// <summary>The player's standing; season 0 until the server has told.</summary>
    public static ZVMRaidSeason RaidSeason { get; set; } = new();

    /// <summary>
    /// Null for an unknown season id, and also when the service time lies outside the season's
    /// dates.
    /// </summary>
    public static ZVMRaidSeasonTemplet? GetNowSeasonTemplet() =>
        ZVMRaidSeasonTemplet.Find(RaidSeason.seasonId) is { } season
        && ZVCSynchronizedTime.ServiceTime.IsBetween(season.IntervalTemplet.StartDate, season.IntervalTemplet.EndDate)
            ? season
            : null;

    [DropsPlayer]
    static void DropSeason() => RaidSeason = new();
}
