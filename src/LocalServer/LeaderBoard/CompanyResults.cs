namespace Veltrane.LocalServer;

/// <summary>
/// How far made-up companies get in what is compared. They get better the longer it goes on, and never fall back.
/// </summary>
static class CompanyResults
{
    /// <summary>Of the time that a battle gives, so much the best need, and the weakest more by this share.</summary>
    const double FastestShare = 0.2;
    const double SlowestMore = 0.6;

    /// <summary>The share of its final score that a company has when a season begins.</summary>
    const double EarlyShare = 0.35;

    /// <summary>A little more than a season's last reward asks for.</summary>
    const double BestOfSeason = 1.2;

    static readonly DateTime Founding = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    static readonly TimeSpan HalfWay = TimeSpan.FromDays(200);

    /// <summary>How far companies have come since the founding: from 0 towards 1, ever more slowly.</summary>
    static double Practice => 1 - Math.Pow(0.5, Math.Max(0, (ServiceTime.UtcNow - Founding) / HalfWay));

    /// <param name="most">What a player can get altogether. Points come in tens.</param>
    public static long AchievePoints(Company company, long most) =>
        (long)(most * Math.Pow(company.Skill, 1.5) * (0.5 + (0.5 * Practice))) / 10 * 10;

    /// <summary>Seconds for one battle after another; 0 for a company that is not strong enough yet.</summary>
    public static int BestTime(Company company, IReadOnlyCollection<ZVMDungeonTempletBase> battles) =>
        battles.Count == 0 || battles.Max(static battle => battle.m_DungeonLevel) > company.Level
            ? 0
            : battles.Sum(battle => BestTime(company, battle));

    public static int SeasonPoints(Company company, ZVMFierceTemplet season, int bossGroup)
    {
        var played = (ServiceTime.Now - season.FierceGameStart) / (season.FierceGameEnd - season.FierceGameStart);
        var goal = ZVMFiercePointRewardTemplet.Groups.GetValueOrDefault(season.PointRewardGroupID)?.Max(static step => step.Point) ?? 0;
        var share = BestOfSeason / Math.Max(season.FierceBossGroupIdList.Count, 1) * company.Skill;
        return played < 0 || company.Level < LevelOf(bossGroup)
            ? 0
            : (int)(
                goal
                * share
                * (0.8 + (0.2 * company.Draw($"boss {bossGroup}", season.Key)))
                * (EarlyShare + ((1 - EarlyShare) * Math.Min(played, 1)))
            );
    }

    static int LevelOf(int bossGroup) =>
        ZVMDungeonManager.GetDungeonLevel(ZVMFierceBossGroupTemplet.GetBossGroupTemplet(bossGroup, 1)?.DungeonID ?? 0);

    static int BestTime(Company company, ZVMDungeonTempletBase battle)
    {
        var clumsiness = 1 - ((0.7 * company.Skill) + (0.3 * company.Draw("haste", battle.Key)));
        return (int)(battle.m_fGameTime * (FastestShare + (SlowestMore * clumsiness * (1 - (0.4 * Practice)))));
    }
}
