namespace Veltrane.Model;

/// <summary>The tuning numbers of every PvP mode.</summary>
public sealed partial class ZVMPvpCommonConst
{
    public const string TableName = "Pvp";

    /// <summary>Most whom a player votes to hold back next week, of each kind.</summary>
    public const int MAX_CASTING_BAN_CNT = 3;

    /// <summary>Units that are banned at this level already cannot be voted for.</summary>
    public const int HeldBanLevel = 2;

    public static ZVMPvpCommonConst Instance { get; private set; } = new();

    /// <summary>How far a score must fall below the player's tier before the warning shows.</summary>
    public int DEMOTION_SCORE { get; set; }

    /// <summary>The most that a league player takes into the next season.</summary>
    public int LEAGUE_PVP_RESET_SCORE { get; private set; }

    /// <summary>Tiers begin at multiples of this score.</summary>
    public int SCORE_MIN_INTERVAL_UNIT { get; private set; }

    public int RANK_PVP_LOSE_PENALTY_SCORE { get; private set; }

    public int ALL_RANK_LIST_MAX_COUNT { get; private set; }

    public int LEAGUE_RANK_LIST_MAX_COUNT { get; private set; }

    /// <summary>Length of the short ranking that a tab asks for first. A shorter reply is the whole list.</summary>
    public int RANK_SIMPLE_COUNT { get; private set; }

    /// <summary>Score from which unit bans apply.</summary>
    public int PvpUnitBanExceptionScore { get; private set; }

    /// <summary>Seconds until tickets for battles against absent players come back.</summary>
    public int AsyncTicketChargeInterval { get; private set; }

    public TimeSpan AsyncTicketChargeTimeSpan => TimeSpan.FromSeconds(AsyncTicketChargeInterval);

    /// <summary>No more come back beyond these.</summary>
    public int AsyncTicketMaxCount { get; private set; }

    /// <summary>How many come at a time.</summary>
    public int AsyncTicketChargeCount { get; private set; }

    /// <summary>Most battles that one history keeps.</summary>
    public int MaxHistoryCount { get; private set; } = 30;

    public long CHARGE_POINT_REFRESH_INTERVAL_TICKS { get; private set; } = 6 * TimeSpan.TicksPerHour;

    public TimeSpan ChargePointRefreshInterval => new(CHARGE_POINT_REFRESH_INTERVAL_TICKS);

    public int CHARGE_POINT_MAX_COUNT_FOR_PRACTICE { get; private set; } = 100;

    public int CHARGE_POINT_MAX_COUNT { get; private set; } = 900;

    /// <summary>Points of one charge, before company buffs.</summary>
    public int CHARGE_POINT_ONE_STEP { get; private set; } = 225;

    public int ASYNC_PVP_WIN_POINT { get; private set; } = 75;

    public int ASYNC_PVP_LOSE_POINT { get; private set; } = 50;

    public int RANK_PVP_WIN_POINT { get; private set; } = 150;

    public int RANK_PVP_LOSE_POINT { get; private set; } = 125;

    public int LEAGUE_PVP_WIN_POINT { get; private set; } = 150;

    public int LEAGUE_PVP_LOSE_POINT { get; private set; } = 90;

    public int RANK_PVP_OPEN_POINT { get; private set; } = 1000;

    public int LEAGUE_PVP_OPEN_POINT { get; private set; } = 3000;

    /// <summary>Days without a battle after which a high score decays.</summary>
    public int RANK_PVP_ABANDON_DAY_COUNT { get; private set; } = 6;

    public int RANK_PVP_SCORE_DELAY { get; private set; } = 50;

    public int RANK_PVP_SCORE_DELAY_BASE_SCORE { get; private set; } = 2000;

    public int ASYNC_TARTGET_COUNT_STANDARD_ME { get; private set; } = 30;

    public UnlockInfo RankUnlockInfo { get; private set; }

    public string RankUnlockPopupTitle { get; private set; } = "";

    public string RankUnlockPopupDesc { get; private set; } = "";

    public string RankUnlockPopupImageName { get; private set; } = "";

    public UnlockInfo LeagueUnlockInfo { get; private set; }

    public string LeagueUnlockPopupTitle { get; private set; } = "";

    public string LeagueUnlockPopupDesc { get; private set; } = "";

    public string LeagueUnlockPopupImageName { get; private set; } = "";

    public DraftBanConst DraftBan { get; } = new();

    public LeaguePvpConst LeaguePvp { get; } = new();

    public void Join() => LeaguePvp.Join();

    public void Validate() => LeaguePvp.Validate();

    [DropsTables]
    public static void Drop() => Instance = new();
}
