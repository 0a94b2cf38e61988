/*
 * Fills the PvP constants from the script LUA_PVP_CONST. LoadFromLua puts a new object into
 * Instance and has Read fill it while the PVP_CONST table is open: the single numbers first, then
 * the unlock blocks, the draft limits and the league settings, which lie in tables of their own.
 * Missing numbers are gathered into one flag that is reported at the end. The league buffs are
 * still only ids afterwards, until Join runs.
 */
namespace Veltrane.Model;

public sealed partial class ZVMPvpCommonConst
{
    public static void LoadFromLua()
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath(TableFiles.Scripts, "LUA_PVP_CONST", bAddCompiledLuaPostFix: true))
        {
            Log.ErrorAndExit("fail loading lua file:LUA_PVP_CONST");
            return;
        }

        using var table = lua.OpenTable("PVP_CONST", "fail open table:PVP_CONST");
        // A new object makes numbers absent from the script fall back to their initial values, not
        // to those of an earlier load. Code that kept the former Instance goes on seeing the
        // former numbers.
        Instance = new();
        Instance.Read(lua);
    }

    void Read(ZVMLua lua)
    {
        // This one bypasses ReadNumbers, so the flag below says nothing about it.
        DEMOTION_SCORE = lua.GetInt32("DemotionScore");
        var isWhole = ReadNumbers(lua);
        (RankUnlockInfo, RankUnlockPopupTitle, RankUnlockPopupDesc, RankUnlockPopupImageName) = ReadUnlock(lua, "RankUnlockInfo");
        (LeagueUnlockInfo, LeagueUnlockPopupTitle, LeagueUnlockPopupDesc, LeagueUnlockPopupImageName) = ReadUnlock(lua, "LeagueUnlockInfo");
        DraftBan.LoadFromLua(lua);
        LeaguePvp.LoadFromLua(lua);
        // Comes last so that a missing number does not keep the nested tables from being read.
        lua.Expect(isWhole, $"lua loading fail. tableName:{TableName}");
    }

    /// <summary>False when one is missing; that one keeps its default.</summary>
    bool ReadNumbers(ZVMLua lua)
    {
        // The value is a long, so it cannot go through Number. The default of six hours is
        // 216,000,000,000 ticks.
        var isWhole = lua.GetData("ChargePointRefreshIntervalTicks", out long ticks, CHARGE_POINT_REFRESH_INTERVAL_TICKS);
        CHARGE_POINT_REFRESH_INTERVAL_TICKS = ticks;
        LEAGUE_PVP_RESET_SCORE = Number("LeagueResetScore", LEAGUE_PVP_RESET_SCORE);
        // GetByScore divides by this, and its initial value is 0, so the table has to supply
        // another number.
        SCORE_MIN_INTERVAL_UNIT = Number("ScoreMinIntervalUnit", SCORE_MIN_INTERVAL_UNIT);
        RANK_PVP_LOSE_PENALTY_SCORE = Number("RankLosePenaltyScore", RANK_PVP_LOSE_PENALTY_SCORE);
        ALL_RANK_LIST_MAX_COUNT = Number("DefaultRankListMaxCount", ALL_RANK_LIST_MAX_COUNT);
        LEAGUE_RANK_LIST_MAX_COUNT = Number("LeagueRankListMaxCount", LEAGUE_RANK_LIST_MAX_COUNT);
        RANK_SIMPLE_COUNT = Number("RankSimpleCount", RANK_SIMPLE_COUNT);
        PvpUnitBanExceptionScore = Number("UnitBanExceptionScore", PvpUnitBanExceptionScore);
        AsyncTicketChargeInterval = Number("AsyncTicketChargeInterval", AsyncTicketChargeInterval);
        AsyncTicketMaxCount = Number("AsyncTicketMaxCount", AsyncTicketMaxCount);
        AsyncTicketChargeCount = Number("AsyncTicketChargeCount", AsyncTicketChargeCount);
        MaxHistoryCount = Number("MaxHistoryCount", MaxHistoryCount);
        CHARGE_POINT_MAX_COUNT_FOR_PRACTICE = Number("ChargePointMaxCountForPractice", CHARGE_POINT_MAX_COUNT_FOR_PRACTICE);
        CHARGE_POINT_MAX_COUNT = Number("ChargePointMax", CHARGE_POINT_MAX_COUNT);
        CHARGE_POINT_ONE_STEP = Number("ChargePointCount", CHARGE_POINT_ONE_STEP);
        ASYNC_PVP_WIN_POINT = Number("AsyncPvpWinPoint", ASYNC_PVP_WIN_POINT);
        ASYNC_PVP_LOSE_POINT = Number("AsyncPvpLosePoint", ASYNC_PVP_LOSE_POINT);
        RANK_PVP_WIN_POINT = Number("RankPvpWinPoint", RANK_PVP_WIN_POINT);
        RANK_PVP_LOSE_POINT = Number("RankPvpLosePoint", RANK_PVP_LOSE_POINT);
        LEAGUE_PVP_WIN_POINT = Number("LeaguePvpWinPoint", LEAGUE_PVP_WIN_POINT);
        LEAGUE_PVP_LOSE_POINT = Number("LeaguePvpLosePoint", LEAGUE_PVP_LOSE_POINT);
        RANK_PVP_OPEN_POINT = Number("RankPvpOpenPoint", RANK_PVP_OPEN_POINT);
        LEAGUE_PVP_OPEN_POINT = Number("LeaguePvpOpenPoint", LEAGUE_PVP_OPEN_POINT);
        RANK_PVP_ABANDON_DAY_COUNT = Number("RankAbandonDayCount", RANK_PVP_ABANDON_DAY_COUNT);
        // Key and property are spelled differently here, Decay against DELAY; a search for one
        // misses the other. The key must match the script.
        RANK_PVP_SCORE_DELAY = Number("RankScoreDecay", RANK_PVP_SCORE_DELAY);
        RANK_PVP_SCORE_DELAY_BASE_SCORE = Number("RankScoreDecayBaseScore", RANK_PVP_SCORE_DELAY_BASE_SCORE);
        ASYNC_TARTGET_COUNT_STANDARD_ME = Number("AsyncTargetCountStandardTime", ASYNC_TARTGET_COUNT_STANDARD_ME);
        return isWhole;

        // Each call passes the property's present value as the fallback, so a missing
        // MaxHistoryCount stays 30, while properties without an initial value stay 0. The &= still
        // reads when isWhole is already false, and one missing key keeps it false to the end.
        int Number(string key, int fallback)
        {
            isWhole &= lua.GetData(key, out int value, fallback);
            return value;
        }
    }

    /// <summary>
    /// Both unlock blocks use the same inner keys, so the open table decides which one is read. It
    /// stays open until the whole tuple has been built.
    /// </summary>
    static (UnlockInfo, string Title, string Desc, string Image) ReadUnlock(ZVMLua lua, string name)
    {
        using var table = lua.OpenTable(name, $"{name} table failed.");
        return (
            UnlockInfo.LoadFromLua(lua, nullable: true),
            lua.GetText("m_strPopupTitle"),
            lua.GetText("m_strPopupDesc"),
            lua.GetText("m_strPopupImageName")
        );
    }
}
