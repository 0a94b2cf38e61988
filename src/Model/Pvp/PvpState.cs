namespace Veltrane.Model;

/// <summary>The player's standing in one PvP mode and season.</summary>
public sealed partial class PvpState : ISerializable
{
    /// <summary>Score of a mode just before a battle result replaced its state.</summary>
    static int m_sPrevScore;

    /// <summary>0 when the player has no standing.</summary>
    public int SeasonID;

    public int WeekID;
    public int WinCount;
    public int LoseCount;
    public int LeagueTierID;
    public int MaxLeagueTierID;
    public int Score;
    public int MaxScore;
    public int WinStreak;
    public int MaxWinStreak;

    /// <summary>Place in the ranking.</summary>
    public int Rank;

    public static void SetPrevScore(int score) => m_sPrevScore = score;

    public static int GetPrevScore() => m_sPrevScore;

    public static bool IsBanPossibleScore(int score) => score >= ZVMPvpCommonConst.Instance.PvpUnitBanExceptionScore;

    public bool IsBanPossibleScore() => IsBanPossibleScore(Score);
}
