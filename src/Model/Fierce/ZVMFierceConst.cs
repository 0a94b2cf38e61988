namespace Veltrane.Model;

/// <summary>The game-wide numbers of the boss battle.</summary>
public static class ZVMFierceConst
{
    /// <summary>Stands for the mode where daily plays are counted by stage.</summary>
    public static int StageId = -1000;

    public static int MaxBossRankingCount = 50;
    public static int MaxTotalRankingCount = 100;
    public static int RankingIntervalMinutes = 10;
    public static int ProfileIntervalMinutes = 30;
}
