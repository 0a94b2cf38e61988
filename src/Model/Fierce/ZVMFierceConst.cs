namespace Veltrane.Model;

/// <summary>The game-wide numbers of the boss battle.</summary>
public static class ZVMFierceConst
{
    /// <summary>The stage id under which the mode's daily plays are counted.</summary>
    public static int StageId = -1000;

    public static int MaxBossRankingCount = 50;
    public static int MaxTotalRankingCount = 100;
    public static int RankingIntervalMinutes = 10;
    public static int ProfileIntervalMinutes = 30;
}
