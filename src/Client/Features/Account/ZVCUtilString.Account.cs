namespace Veltrane.Client;

/// <remarks>Accounts, options and the patcher.</remarks>
public static partial class ZVCUtilString
{
    public static string GET_DEV_CONSOLE_CHEAT_ACCOUNT_RESET_DESC => ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_ACCOUNT_RESET_DESC");
    public static string GET_DEV_CONSOLE_CHEAT_EMOTICON_CHEAT => ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_EMOTICON_CHEAT");
    public static string GET_DEV_CONSOLE_CHEAT_MANAGEMENT_RESET_DESC =>
        ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_MANAGEMENT_RESET_DESC");
    public static string GET_DEV_CONSOLE_CHEAT_MOOJUCK_MODE_DESC_01 =>
        ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_moojuck_MODE_DESC_01");
    public static string GET_DEV_CONSOLE_CHEAT_WAREFARE_UNBREAKABLE_MODE_DESC_01 =>
        ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_WAREFARE_UNBREAKABLE_MODE_DESC_01");
    public static string GET_DEV_CONSOLE_TUTORIAL_COMPLETE_DESC_01 =>
        ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_TUTORIAL_COMPLETE_DESC_01");
    public static string GET_DEV_CONSOLE_TUTORIAL_NECESSARY_DESC_01 =>
        ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_TUTORIAL_NECESSARY_DESC_01");
    public static string GET_DEV_CONSOLE_WORLDMAP_EVENT_LEFT_TIME_TWO_PARAM =>
        ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_EVENT_TIME");
    public static string GET_DEV_CONSOLE_WORLDMAP_MISSION_LEFT_TIME_TWO_PARAM =>
        ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_MISSION_TIME");
    public static string GET_DEV_CONSOLE_WORLDMAP_MISSION_NOT_GOING => ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_MISSION_ERROR");
    public static string GET_DEV_CONSOLE_WORLDMAP_NO_EVENT => ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_EVENT_ERROR");
    public static string GET_DEV_CONSOLE_WORLDMAP_NO_EXIST_EVENT_ID => ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_EVENT_NOTFOUND");
    public static string GET_DEV_CONSOLE_WORLDMAP_NO_LEADER => ZVCStringTable.GetString("SI_PF_DEV_CONSOLE_CHEAT_LEADER_ERROR");
    public static string GET_MVPATCHER_DOWNLOAD_COMPLETE => ZVCStringTable.GetString("SI_DP_PATCHER_MVPATCHER_DOWNLOAD_COMPLETE");
    public static string GET_MVPATCHER_DOWNLOAD_CONTINUE => ZVCStringTable.GetString("SI_DP_PATCHER_MVPATCHER_DOWNLOAD_CONTINUE");
    public static string GET_MVPATCHER_DOWNLOAD_PROGRESS => ZVCStringTable.GetString("SI_DP_PATCHER_MVPATCHER_DOWNLOAD_PROGRESS");
    public static string GET_STRING_AD_FAILED_TO_LOAD => ZVCStringTable.GetString("SI_DP_AD_FAILED_TO_LOAD");
    public static string GET_STRING_AD_FAILED_TO_SHOW => ZVCStringTable.GetString("SI_DP_AD_FAILED_TO_SHOW");
    public static string GET_STRING_AD_NOT_INITIALIZED => ZVCStringTable.GetString("SI_DP_AD_NOT_INITIALIZED");
    public static string GET_STRING_AD_NOT_READY_STATUS => ZVCStringTable.GetString("SI_DP_AD_NOT_READY_STATUS");
    public static string GET_STRING_AUTH_LOGIN_QUIT_USER => ZVCStringTable.GetString("SI_DP_AUTH_LOGIN_QUIT_USER");
    public static string GET_STRING_CHANGEACCOUNT_FAIL_GUEST_ALREADY_MAPPED =>
        ZVCStringTable.GetString("SI_DP_CHANGEACCOUNT_FAIL_GUEST_ALREADY_MAPPED");
    public static string GET_STRING_CHANGEACCOUNT_SUCCESS_GUEST_SYNC => ZVCStringTable.GetString("SI_DP_CHANGEACCOUNT_SUCCESS_GUEST_SYNC");
    public static string GET_STRING_ERROR => ZVCStringTable.GetString("SI_DP_ERROR");
    public static string GET_STRING_ERROR_DECONNECT => ZVCStringTable.GetString("SI_DP_ERROR_DECONNECT");
    public static string GET_STRING_ERROR_DOWNLOAD_ONE_PARAM => ZVCStringTable.GetString("SI_DP_PATCHER_ERROR_DOWNLOAD_ONE_PARAM");
    public static string GET_STRING_ERROR_FAIL_CONNECT => ZVCStringTable.GetString("SI_DP_ERROR_FAIL_CONNECT");
    public static string GET_STRING_ERROR_MULTIPLE_CONNECT => ZVCStringTable.GetString("SI_DP_ERROR_MULTIPLE_CONNECT");
    public static string GET_STRING_ERROR_QOB_SHOP_LIST => ZVCStringTable.GetString("SI_DP_ERROR_QOB_SHOP_LIST");
    public static string GET_STRING_ERROR_RECONNECT => ZVCStringTable.GetString("SI_DP_ERROR_RECONNECT");
    public static string GET_STRING_ERROR_SERVER_GAME_DATA => ZVCStringTable.GetString("SI_DP_ERROR_SERVER_GAME_DATA");
    public static string GET_STRING_ERROR_SERVER_GAME_DATA_AND_GO_LOBBY =>
        ZVCStringTable.GetString("SI_DP_ERROR_SERVER_GAME_DATA_AND_GO_LOBBY");
    public static string GET_STRING_GAME_OPTION_ACCOUNT_MORLEN_WITHDRAWAL =>
        ZVCStringTable.GetString("SI_DP_GAME_OPTION_ACCOUNT_MORLEN_WITHDRAWAL");
    public static string GET_STRING_LOGIN => "로그인";
    public static string GET_STRING_LOGIN_NOT_READY => ZVCStringTable.GetString("SI_DP_LOGIN_NOT_READY");
    public static string GET_STRING_NOTICE => ZVCStringTable.GetString("SI_DP_NOTICE");
    public static string GET_STRING_NOTICE_ASK_DOWNLOAD_IMMEDIATELY_OR_WITH_PROLOGUE =>
        ZVCStringTable.GetString("SI_DP_PATCHER_ASK_DOWNLOAD_IMMEDIATELY_OR_WITH_PROLOGUE");
    public static string GET_STRING_NOTICE_ASK_DOWNLOAD_WITH_PROLOGUE_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_PATCHER_ASK_DOWNLOAD_WITH_PROLOGUE_ONE_PARAM");
    public static string GET_STRING_NOTICE_DOWNLOAD_ONE_PARAM => ZVCStringTable.GetString("SI_DP_PATCHER_NOTICE_DOWNLOAD_ONE_PARAM");
    public static string GET_STRING_NOTICE_PLAY_WITHOUT_DOWNLOAD => ZVCStringTable.GetString("SI_DP_PATCHER_PLAY_WITHOUT_DOWNLOAD");
    public static string GET_STRING_OPTION_30_FPS => ZVCStringTable.GetString("SI_DP_OPTION_30_FPS");
    public static string GET_STRING_OPTION_60_FPS => ZVCStringTable.GetString("SI_DP_OPTION_60_FPS");
    public static string GET_STRING_OPTION_CANNOT_LOG_OUT_WHEN_IN_GAME_BATTLE =>
        ZVCStringTable.GetString("SI_DP_OPTION_CANNOT_LOG_OUT_WHEN_IN_GAME_BATTLE");
    public static string GET_STRING_OPTION_CHANGE_WARNING => ZVCStringTable.GetString("SI_DP_OPTION_CHANGE_WARNING");
    public static string GET_STRING_OPTION_CONNECTED => ZVCStringTable.GetString("SI_DP_OPTION_CONNECTED");
    public static string GET_STRING_OPTION_CUTSCEN_NEXT_TALK_SPEED_WHEN_AUTO_FAST => ZVCStringTable.GetString("SI_DP_OPTION_CUTSCENE_FAST");
    public static string GET_STRING_OPTION_CUTSCEN_NEXT_TALK_SPEED_WHEN_AUTO_NORMAL =>
        ZVCStringTable.GetString("SI_DP_OPTION_CUTSCENE_NORMAL");
    public static string GET_STRING_OPTION_CUTSCEN_NEXT_TALK_SPEED_WHEN_AUTO_SLOW => ZVCStringTable.GetString("SI_DP_OPTION_CUTSCENE_SLOW");
    public static string GET_STRING_OPTION_DISCONNECTED => ZVCStringTable.GetString("SI_DP_OPTION_DISCONNECTED");
    public static string GET_STRING_OPTION_DROPOUT_WARNING => ZVCStringTable.GetString("SI_DP_OPTION_DROPOUT_WARNING");
    public static string GET_STRING_OPTION_DROPOUT_WARNING_INSTANT => ZVCStringTable.GetString("SI_DP_OPTION_DROPOUT_WARNING_INSTANT");
    public static string GET_STRING_OPTION_DROPOUT_WARNING_MORLEN => ZVCStringTable.GetString("SI_DP_OPTION_DROPOUT_WARNING_MORLEN");
    public static string GET_STRING_OPTION_GAME_CHAT_NOTICE => ZVCStringTable.GetString("SI_PF_OPTION_GAME_CHAT_NOTICE");
    public static string GET_STRING_OPTION_GAME_LANG_CHANGE_REQ => ZVCStringTable.GetString("SI_DP_OPTION_GAME_LANG_CHANGE_REQ");
    public static string GET_STRING_OPTION_HIGH_QUALITY => ZVCStringTable.GetString("SI_DP_OPTION_HIGH_QUALITY");
    public static string GET_STRING_OPTION_LANGUAGE_CHANGE => ZVCStringTable.GetString("SI_DP_OPTION_LANGUAGE_CHANGE");
    public static string GET_STRING_OPTION_LOGOUT_REQ => ZVCStringTable.GetString("SI_DP_OPTION_LOGOUT_REQ");
    public static string GET_STRING_OPTION_MEDAL_COND => ZVCStringTable.GetString("SI_DP_OPTION_MEDAL_COND");
    public static string GET_STRING_OPTION_MISSION_GIVE_UP_WARNING => ZVCStringTable.GetString("SI_DP_OPTION_MISSION_GIVE_UP_WARNING");
    public static string GET_STRING_OPTION_MISSION_GIVE_UP_WARNING_MULTIPLY =>
        ZVCStringTable.GetString("SI_DP_MULTIPLY_OPERATION_DUNGEON_OUT_POPUP_DESC");
    public static string GET_STRING_OPTION_RANK_COND => ZVCStringTable.GetString("SI_DP_OPTION_RANK_COND");
    public static string GET_STRING_OPTION_RESET_WARNING => ZVCStringTable.GetString("SI_DP_OPTION_RESET_WARNING");
    public static string GET_STRING_OPTION_SIGN_OUT_MESSAGE_MISS_MATCHED => ZVCStringTable.GetString("SI_PF_POPUP_SIGN_OUT_ERROR_TEXT");
    public static string GET_STRING_PATCHER_CANCEL => ZVCStringTable.GetString("SI_DP_PATCHER_CANCEL");
    public static string GET_STRING_PATCHER_CAN_BACKGROUND_DOWNLOAD => ZVCStringTable.GetString("SI_DP_PATCHER_CAN_BACKGROUND_DOWNLOAD");
    public static string GET_STRING_PATCHER_CAN_UPDATE => ZVCStringTable.GetString("SI_DP_PATCHER_CAN_UPDATE");
    public static string GET_STRING_PATCHER_CHECKING_VERSION_INFORMATION =>
        ZVCStringTable.GetString("SI_DP_PATCHER_CHECKING_VERSION_INFORMATION");
    public static string GET_STRING_PATCHER_CONFIRM => ZVCStringTable.GetString("SI_DP_PATCHER_CONFIRM");
    public static string GET_STRING_PATCHER_CONTINUE => ZVCStringTable.GetString("SI_DP_PATCHER_CONTINUE");
    public static string GET_STRING_PATCHER_DOWNLOADING => ZVCStringTable.GetString("SI_DP_PATCHER_DOWNLOADING");
    public static string GET_STRING_PATCHER_ERROR => ZVCStringTable.GetString("SI_DP_PATCHER_ERROR");
    public static string GET_STRING_PATCHER_ERROR_DOWNLOADING_THREE_PARMA =>
        ZVCStringTable.GetString("SI_DP_PATCHER_ERROR_DOWNLOADING_THREE_PARMA");
    public static string GET_STRING_PATCHER_FINISHING_PATCHPROCESS => ZVCStringTable.GetString("SI_DP_PATCHER_FINISHING_PATCHPROCESS");
    public static string GET_STRING_PATCHER_INITIALIZING => ZVCStringTable.GetString("SI_DP_PATCHER_INITIALIZING");
    public static string GET_STRING_PATCHER_MOVE_TO_MARKET => ZVCStringTable.GetString("SI_DP_PATCHER_MOVE_TO_MARKET");
    public static string GET_STRING_PATCHER_NEED_UPDATE => ZVCStringTable.GetString("SI_DP_PATCHER_NEED_UPDATE");
    public static string GET_STRING_PATCHER_NOTICE => ZVCStringTable.GetString("SI_DP_PATCHER_NOTICE");
    public static string GET_STRING_PATCHER_PC_NEW_APP_AVAILABLE_PIRREK =>
        ZVCStringTable.GetString("SI_DP_PATCHER_PC_NEW_APP_AVAILABLE_PIRREK");
    public static string GET_STRING_PATCHER_WARNING => ZVCStringTable.GetString("SI_DP_PATCHER_WARNING");
    public static string GET_STRING_QOB_BACKUP_CODE_REQ_CANCEL => ZVCStringTable.GetString("SI_DP_QOB_BACKUP_CODE_REQ_CANCEL");
    public static string GET_STRING_QOB_COMMUNITY_CONNECT_FAIL => ZVCStringTable.GetString("SI_DP_QOB_COMMUNITY_CONNECT_FAIL");
    public static string GET_STRING_QOB_CONNECTED_ACCOUNT => ZVCStringTable.GetString("SI_DP_QOB_CONNECTED_ACCOUNT");
    public static string GET_STRING_QOB_CUSTOMER_CENTER_RESPOND => ZVCStringTable.GetString("SI_DP_QOB_CUSTOMER_CENTER_RESPOND");
    public static string GET_STRING_QOB_GUEST_ACCOUNT_TRANSFER_BACKUP =>
        ZVCStringTable.GetString("SI_DP_QOB_GUEST_ACCOUNT_TRANSFER_BACKUP");
    public static string GET_STRING_QOB_GUEST_ACCOUNT_TRANSFER_RESTORE =>
        ZVCStringTable.GetString("SI_DP_QOB_GUEST_ACCOUNT_TRANSFER_RESTORE");
    public static string GET_STRING_QOB_GUEST_ACCOUT_RESTORE_FAIL => ZVCStringTable.GetString("SI_DP_QOB_GUEST_ACCOUT_RESTORE_FAIL");
    public static string GET_STRING_QOB_IS_BEING_DISABLED => ZVCStringTable.GetString("SI_DP_QOB_IS_BEING_DISABLED");
    public static string GET_STRING_QOB_LOCAL_PUSH_AUTO_SUPPLY_DESCRIPTION =>
        ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_AUTO_SUPPLY_DESCRIPTION");
    public static string GET_STRING_QOB_LOCAL_PUSH_AUTO_SUPPLY_TITLE => ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_AUTO_SUPPLY_TITLE");
    public static string GET_STRING_QOB_LOCAL_PUSH_CONTRACT_DESCRIPTION =>
        ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_CONTRACT_DESCRIPTION");
    public static string GET_STRING_QOB_LOCAL_PUSH_CONTRACT_TITLE => ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_CONTRACT_TITLE");
    public static string GET_STRING_QOB_LOCAL_PUSH_GEAR_CRAFT_DESCRIPTION =>
        ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_GEAR_CRAFT_DESCRIPTION");
    public static string GET_STRING_QOB_LOCAL_PUSH_GEAR_CRAFT_TITLE => ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_GEAR_CRAFT_TITLE");
    public static string GET_STRING_QOB_LOCAL_PUSH_NOT_CONNECTED_DESCRIPTION =>
        ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_NOT_CONNECTED_DESCRIPTION");
    public static string GET_STRING_QOB_LOCAL_PUSH_NOT_CONNECTED_TITLE =>
        ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_NOT_CONNECTED_TITLE");
    public static string GET_STRING_QOB_LOCAL_PUSH_PVP_POINT_DESCRIPTION =>
        ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_PVP_POINT_DESCRIPTION");
    public static string GET_STRING_QOB_LOCAL_PUSH_PVP_POINT_TITLE => ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_PVP_POINT_TITLE");
    public static string GET_STRING_QOB_LOCAL_PUSH_WORLD_MAP_DESCRIPTION =>
        ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_WORLD_MAP_DESCRIPTION");
    public static string GET_STRING_QOB_LOCAL_PUSH_WORLD_MAP_TITLE => ZVCStringTable.GetString("SI_DP_QOB_LOCAL_PUSH_WORLD_MAP_TITLE");
    public static string GET_STRING_QOB_LOGGED_IN_APPLE => ZVCStringTable.GetString("SI_DP_QOB_LOGGED_IN_APPLE");
    public static string GET_STRING_QOB_LOGGED_IN_FACEBOOK => ZVCStringTable.GetString("SI_DP_QOB_LOGGED_IN_FACEBOOK");
    public static string GET_STRING_QOB_LOGGED_IN_GOOGLE => ZVCStringTable.GetString("SI_DP_QOB_LOGGED_IN_GOOGLE");
    public static string GET_STRING_QOB_LOGGED_IN_GUEST => ZVCStringTable.GetString("SI_DP_QOB_LOGGED_IN_GUEST");
    public static string GET_STRING_QOB_LOGGED_IN_GUEST_KOR => ZVCStringTable.GetString("SI_DP_QOB_LOGGED_IN_GUEST_KOR");
    public static string GET_STRING_QOB_LOGGED_IN_MORLEN => ZVCStringTable.GetString("SI_DP_QOB_LOGGED_IN_MORLEN");
    public static string GET_STRING_QOB_LOGIN_CHANGE_ACCOUNT => ZVCStringTable.GetString("SI_DP_QOB_LOGIN_CHANGE_ACCOUNT");
    public static string GET_STRING_QOB_LOGIN_NO_AUTH => ZVCStringTable.GetString("SI_DP_QOB_LOGIN_NO_AUTH");
    public static string GET_STRING_QOB_LOGOUT_SUCCESS => ZVCStringTable.GetString("SI_DP_QOB_LOGOUT_SUCCESS");
    public static string GET_STRING_QOB_MORLEN_UNREGISTER_FAIL => ZVCStringTable.GetString("SI_DP_QOB_MORLEN_UNREGISTER_FAIL");
    public static string GET_STRING_QOB_NOT_EXIST_RESTORE_ITEM => ZVCStringTable.GetString("SI_DP_QOB_NOT_EXIST_RESTORE_ITEM");
    public static string GET_STRING_QOB_RE_TRY_DESC => ZVCStringTable.GetString("SI_DP_QOB_RE_TRY_DESC");
    public static string GET_STRING_QOB_RE_TRY_TITLE => ZVCStringTable.GetString("SI_DP_QOB_RE_TRY_TITLE");
    public static string GET_STRING_QOB_SERVICE_WITHDRAWAL_REQ_FAIL => ZVCStringTable.GetString("SI_DP_QOB_SERVICE_WITHDRAWAL_REQ_FAIL");
    public static string GET_STRING_QOB_SYNC_ACCOUNT_CANCEL => ZVCStringTable.GetString("SI_DP_QOB_SYNC_ACCOUNT_CANCEL");
    public static string GET_STRING_QOB_SYNC_ACCOUNT_FAIL => ZVCStringTable.GetString("SI_DP_QOB_SYNC_ACCOUNT_FAIL");
    public static string GET_STRING_QOB_USER_INFO_UPDATE_FAIL => ZVCStringTable.GetString("SI_DP_QOB_USER_INFO_UPDATE_FAIL");
}
