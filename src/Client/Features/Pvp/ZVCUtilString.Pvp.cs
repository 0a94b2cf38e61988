namespace Veltrane.Client;

/// <remarks>Matches between players.</remarks>
public static partial class ZVCUtilString
{
    public static string GetRemainTimeStringForGauntletWeekly() =>
        ZVCSynchronizedTime.IsFinished(ZVCPVPManager.WeekCalcStartDateUtc)
            ? ZVCStringTable.GetString("SI_DP_TIME_CLOSING")
            : GetRemainTimeStringEx(ZVCPVPManager.WeekCalcStartDateUtc);

    public static string GET_STRING_GAUNTLET => ZVCStringTable.GetString("SI_DP_GAUNTLET");
    public static string GET_STRING_GAUNTLET_ASYNC_GAME => ZVCStringTable.GetString("SI_DP_GAUNTLET_ASYNC_GAME");
    public static string GET_STRING_GAUNTLET_ASYNC_GAME_READY => ZVCStringTable.GetString("SI_DP_GAUNTLET_ASYNC_GAME_READY");
    public static string GET_STRING_GAUNTLET_ASYNC_GAME_START => ZVCStringTable.GetString("SI_DP_GAUNTLET_ASYNC_GAME_START");
    public static string GET_STRING_GAUNTLET_ASYNC_HELP_DESC => ZVCStringTable.GetString("SI_DP_GAUNTLET_ASYNC_NEW_INFO_LEAGUE_DESC");
    public static string GET_STRING_GAUNTLET_ASYNC_LOCK_CLOSING => ZVCStringTable.GetString("SI_PF_GAUNTLET_ASYNC_TIME_CLOSING");
    public static string GET_STRING_GAUNTLET_ASYNC_LOCK_DEFENSE_DECK => ZVCStringTable.GetString("SI_PF_GAUNTLET_NEED_DEFENSE_DECK_DESC");
    public static string GET_STRING_GAUNTLET_ASYNC_NPC_BLOCK_DESC => ZVCStringTable.GetString("SI_PF_ASYNC_NEW_NPC_NOTICE_DESC");
    public static string GET_STRING_GAUNTLET_ASYNC_SEASON_LEAGUE_DESC =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_ASYNC_SEASON_LEAUGE_DESC");
    public static string GET_STRING_GAUNTLET_ASYNC_TICKET_USE_POPUP_TEXT =>
        ZVCStringTable.GetString("SI_GAUNTLET_ASYNC_TICKET_USE_POPUP_TEXT");
    public static string GET_STRING_GAUNTLET_ASYNC_WEEK_LEAGUE_DESC => ZVCStringTable.GetString("SI_DP_GAUNTLET_ASYNC_WEEK_LEAGUE_DESC");
    public static string GET_STRING_GAUNTLET_BAN_APPLY_DESC_ONE_PARAM => ZVCStringTable.GetString("SI_DP_GAUNTLET_BAN_DEBUFF_SHIP");
    public static string GET_STRING_GAUNTLET_BAN_LEVEL_ONE_PARAM => ZVCStringTable.GetString("SI_DP_GAUNTLET_BAN_LEVEL");
    public static string GET_STRING_GAUNTLET_BAN_POPUP_DESC_OPER => TellBans("SI_DP_GAUNTLET_BAN_POPUP_DESC_OPR");
    public static string GET_STRING_GAUNTLET_BAN_POPUP_DESC_SHIP => TellBans("SI_DP_GAUNTLET_BAN_POPUP_DESC_SHIP");
    public static string GET_STRING_GAUNTLET_BAN_POPUP_DESC_UNIT => TellBans("SI_DP_GAUNTLET_BAN_POPUP_DESC_UNIT");
    public static string GET_STRING_GAUNTLET_BAN_POPUP_DESC_UP => ZVCStringTable.GetString("SI_DP_GAUNTLET_UP_POPUP_DESC_UNIT");
    public static string GET_STRING_GAUNTLET_BATTLE_RECORD => ZVCStringTable.GetString("SI_DP_GAUNTLET_BATTLE_RECORD");
    public static string GET_STRING_GAUNTLET_CASTING_BAN_SELECT_COMPLET => ZVCStringTable.GetString("SI_PVP_CASTING_BAN_SELECT_COMPLETE");
    public static string GET_STRING_GAUNTLET_CASTING_BAN_SELECT_LIST_TITLE => ZVCStringTable.GetString("SI_PVP_CASTING_BAN_SELECT");
    public static string GET_STRING_GAUNTLET_CASTING_BAN_SELECT_OPER => ZVCStringTable.GetString("SI_PVP_CASTING_BAN_SELECT_OPR_START");
    public static string GET_STRING_GAUNTLET_CASTING_BAN_SELECT_SHIP => ZVCStringTable.GetString("SI_PVP_CASTING_BAN_SELECT_SHIP_START");
    public static string GET_STRING_GAUNTLET_CASTING_BAN_SELECT_UNIT => ZVCStringTable.GetString("SI_PVP_CASTING_BAN_SELECT_UNIT_START");
    public static string GET_STRING_GAUNTLET_DECK_UNIT_NOT_ALL_EQUIPED_GEAR_DESC => ZVCStringTable.GetString("SI_PVP_POPUP_UNIT_NON_EQUIP");
    public static string GET_STRING_GAUNTLET_DEMOTE_WARNING => ZVCStringTable.GetString("SI_DP_GAUNTLET_DEMOTE_WARNING");
    public static string GET_STRING_GAUNTLET_LEAGUE_GAME => ZVCStringTable.GetString("SI_PF_LEAGUEMATCH");
    public static string GET_STRING_GAUNTLET_LEAGUE_HELP_DESC => ZVCStringTable.GetString("SI_DP_GAUNTLET_LEAGUE_INFO_DESC");
    public static string GET_STRING_GAUNTLET_LEAGUE_SEASON_LEAGUE_DESC =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_SEASON_LEAUGE_MODE_DESC");
    public static string GET_STRING_GAUNTLET_LEAGUE_START_REQ_POPUP_DESC =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_LEAGUE_START_REQ_POPUP_DESC");
    public static string GET_STRING_GAUNTLET_LEAGUE_START_REQ_SHIP_POPUP_DESC =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_LEAGUE_START_REQ_SHIP_POPUP_DESC");
    public static string GET_STRING_GAUNTLET_LEAGUE_START_REQ_UNIT_POPUP_DESC =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_LEAGUE_START_REQ_UNIT_POPUP_DESC");
    public static string GET_STRING_GAUNTLET_LEAGUE_TAG_CLOSE => ZVCStringTable.GetString("SI_PF_GAUNTLET_LEAGUE_TAG_CLOSE");
    public static string GET_STRING_GAUNTLET_LEAGUE_TAG_CLOSE_MESSAGE =>
        ZVCStringTable.GetString("SI_PF_GAUNTLET_LEAGUE_TAG_CLOSE_MESSAGE");
    public static string GET_STRING_GAUNTLET_LEAUGE_GUIDE => ZVCStringTable.GetString("SI_DP_GAUNTLET_LEAUGE_GUIDE");
    public static string GET_STRING_GAUNTLET_MATCHING_FAIL_ALARM => ZVCStringTable.GetString("SI_DP_GAUNTLET_MATCHING_FAIL_ALARM");
    public static string GET_STRING_GAUNTLET_NORMAL_GAME => ZVCStringTable.GetString("SI_DP_GAUNTLET_NORMAL_GAME");
    public static string GET_STRING_GAUNTLET_NOT_OPEN_LEAGUE_MODE => ZVCStringTable.GetString("SI_DP_GAUNTLET_NOT_OPEN_LEAGUE_MODE");
    public static string GET_STRING_GAUNTLET_NOT_OPEN_RANK_MODE => ZVCStringTable.GetString("SI_DP_GAUNTLET_NOT_OPEN_RANK_MODE");
    public static string GET_STRING_GAUNTLET_OPEN_LEAGUE_MODE => ZVCStringTable.GetString("SI_DP_GAUNTLET_OPEN_LEAGUE_MODE");
    public static string GET_STRING_GAUNTLET_OPEN_RANK_MODE => ZVCStringTable.GetString("SI_DP_GAUNTLET_OPEN_RANK_MODE");
    public static string GET_STRING_GAUNTLET_RANK_GAME => ZVCStringTable.GetString("SI_DP_GAUNTLET_RANK_GAME");
    public static string GET_STRING_GAUNTLET_RANK_HELP_DESC => ZVCStringTable.GetString("SI_DP_GAUNTLET_INFO_DESC");
    public static string GET_STRING_GAUNTLET_RANK_NO_JOIN => ZVCStringTable.GetString("SI_DP_GAUNTLET_RANK_NO_JOIN");
    public static string GET_STRING_GAUNTLET_SEASON_LEAUGE_DESC => ZVCStringTable.GetString("SI_DP_GAUNTLET_SEASON_LEAUGE_DESC");
    public static string GET_STRING_GAUNTLET_SEASON_NUMBERING_NAME => ZVCStringTable.GetString("SI_DP_GAUNTLET_SEASON_NUMBERING_NAME");
    public static string GET_STRING_GAUNTLET_SEASON_REWARD => ZVCStringTable.GetString("SI_POPUP_SEASON_RESULT_TITLE");
    public static string GET_STRING_GAUNTLET_SEASON_TITLE_ONE_PARAM => ZVCStringTable.GetString("SI_DP_GAUNTLET_SEASON_TITLE_ONE_PARAM");
    public static string GET_STRING_GAUNTLET_SELECT_IMPOSSIBLE =>
        ZVCStringTable.GetString("SI_GAUNTLET_LOBBY_CASTING_BAN_SELECT_IMPOSSIBLE");
    public static string GET_STRING_GAUNTLET_THIS_SEASON_LEAGUE_BEING_EVALUATED =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_THIS_SEASON_LEAGUE_BEING_EVALUATED");
    public static string GET_STRING_GAUNTLET_THIS_SEASON_LEAGUE_REMAIN_TIME_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_THIS_SEASON_LEAGUE_REMAIN_TIME_ONE_PARAM");
    public static string GET_STRING_GAUNTLET_THIS_WEEK_LEAGUE_CASTING_BEN_ONE_PARAM =>
        ZVCStringTable.GetString("SI_PVP_CASTING_BAN_SELECT_FINISH_DATE");
    public static string GET_STRING_GAUNTLET_THIS_WEEK_LEAGUE_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_GAUNTLET_THIS_WEEK_LEAGUE_ONE_PARAM");
    public static string GET_STRING_GAUNTLET_UP_LEVEL_ONE_PARAM => ZVCStringTable.GetString("SI_DP_GAUNTLET_UP_LEVEL");
    public static string GET_STRING_GAUNTLET_WEEKLY_REWARD => ZVCStringTable.GetString("SI_POPUP_WEEKLY_RESULT_TITLE");
    public static string GET_STRING_GAUNTLET_WEEK_LEAGUE => ZVCStringTable.GetString("SI_DP_GAUNTLET_WEEK_LEAGUE");
    public static string GET_STRING_GAUNTLET_WEEK_LEAGUE_DESC => ZVCStringTable.GetString("SI_DP_GAUNTLET_WEEK_LEAGUE_DESC");
    public static string GET_STRING_GAUNTLET_WIN_COUNT => ZVCStringTable.GetString("SI_DP_GAUNTLET_WIN_COUNT");
    public static string GET_STRING_GAUNTLET_WIN_STREAK_ONE_PARAM => ZVCStringTable.GetString("SI_DP_GAUNTLET_WIN_STREAK_ONE_PARAM");
    public static string GET_STRING_PRIVATE_PVP => ZVCStringTable.GetString("SI_DP_FRIEND_PVP");
    public static string GET_STRING_PRIVATE_PVP_AUTO_CANCEL_ID => "SI_DP_POPUP_NOTICE_FRIENDLY_MATCH_INVITE_REJECT";
    public static string GET_STRING_PRIVATE_PVP_GUILD_MEMBER_EMPTY => ZVCStringTable.GetString("SI_DP_CONSORTIUM_LIST_IS_EMPTY");
    public static string GET_STRING_PRIVATE_PVP_INVITE_NOT => ZVCStringTable.GetString("SI_DP_POPUP_NOTICE_FRIENDLY_MATCH_INVITE_ARRIVE");
    public static string GET_STRING_PRIVATE_PVP_INVITE_REQ => ZVCStringTable.GetString("SI_DP_POPUP_NOTICE_FRIENDLY_MATCH_WAIT_ACCEPT");
    public static string GET_STRING_PRIVATE_PVP_READY_CANCEL => ZVCStringTable.GetString("SI_PF_GAUNTLET_FRIENDLY_BATTLE_CANCEL_CHECK");
    public static string GET_STRING_PRIVATE_PVP_READY_CANCEL_TITLE => ZVCStringTable.GetString("SI_PF_GAUNTLET_FRIENDLY_BATTLE_CANCEL");
    public static string GET_STRING_PVP => ZVCStringTable.GetString("SI_DP_PVP");
    public static string GET_STRING_REPLAY => ZVCStringTable.GetString("SI_PF_REPLAY");
    public static string GET_STRING_REPLAY_OPTION_LEAVE_DESC => ZVCStringTable.GetString("SI_PF_OPTION_REPLAY_LEAVE_DESC");
    public static string GET_STRING_REPLAY_OPTION_LEAVE_TITLE => ZVCStringTable.GetString("SI_PF_OPTION_REPLAY_LEAVE_TITLE");

    public static string GetArenaScore(int score) => ZVCStringTable.GetString("SI_PF_GAUNTLET_SCORE", score);

    /// <summary>With a beginner in the match nobody is banned.</summary>
    static string TellBans(string key) => ZVCStringTable.GetString(key, $"{ZVMPvpCommonConst.Instance.PvpUnitBanExceptionScore:N0}");
}
