namespace Veltrane.Client;

/// <remarks>The office and the lobby.</remarks>
public static partial class ZVCUtilString
{
    public static string GET_STRING_AUTO_RESOURCE_SUPPLY_CREDIT_DESC_01 =>
        ZVCStringTable.GetString("SI_PF_AUTO_RESOURCE_SUPPLY_CREDIT_DESC_01");
    public static string GET_STRING_AUTO_RESOURCE_SUPPLY_FAIL => ZVCStringTable.GetString("SI_DP_AUTO_RESOURCE_SUPPLY_FAIL");
    public static string GET_STRING_AUTO_RESOURCE_SUPPLY_FAIL_ETER_FULL =>
        ZVCStringTable.GetString("SI_DP_AUTO_RESOURCE_SUPPLY_FAIL_ETER_FULL");
    public static string GET_STRING_AUTO_RESOURCE_SUPPLY_MAX_CREDIT =>
        ZVCStringTable.GetString("SI_LOBBY_RESOURCE_RECHARGE_FUND_MAX_CREDIT");
    public static string GET_STRING_AUTO_RESOURCE_SUPPLY_MAX_ZERODUZE =>
        ZVCStringTable.GetString("SI_LOBBY_RESOURCE_RECHARGE_FUND_MAX_ZERODUZE");
    public static string GET_STRING_AUTO_RESOURCE_SUPPLY_ZERODUZE_DESC_01 =>
        ZVCStringTable.GetString("SI_PF_AUTO_RESOURCE_SUPPLY_ZERODUZE_DESC_01");
    public static string GET_STRING_BASE => ZVCStringTable.GetString("SI_DP_BASE");
    public static string GET_STRING_BASE_SKIN => ZVCStringTable.GetString("SI_DP_BASE_SKIN");
    public static string GET_STRING_JUKEBOX_BLOCK_SLEEP_MODE => ZVCStringTable.GetString("SI_PF_BGM_SLEEP_MODE_NONE");
    public static string GET_STRING_JUKEBOX_BLOCK_SLOT_MSG => ZVCStringTable.GetString("SI_PF_BGM_BLIND_MINI_POPUP_TEXT");
    public static string GET_STRING_JUKEBOX_CONTENTS_UNLOCK => ZVCStringTable.GetString("SI_CONTENTS_UNLOCK_BASE_PERSONNAL");
    public static string GET_STRING_JUKEBOX_FINISH_SLEEP_MODE => ZVCStringTable.GetString("SI_PF_BGM_SLEEP_MODE_MUSIC_DONE");
    public static string GET_STRING_JUKEBOX_TITLE => ZVCStringTable.GetString("SI_DP_MUSIC");
    public static string GET_STRING_LOBBY_BG_SELECT_CAPTAIN => ZVCStringTable.GetString("SI_PF_LOBBY_BACKGROUND_CAPTAIN_TEXT");
    public static string GET_STRING_LOBBY_CHECK_QUIT_GAME => ZVCStringTable.GetString("SI_DP_LOBBY_CHECK_QUIT_GAME");
    public static string GET_STRING_LOBBY_CITY_MISSION_COMPLETE =>
        ZVCStringTable.GetString("SI_LOBBY_RIGHT_MENU_1_WORLDMAP_PROGRESS_COMPLETE_TEXT");
    public static string GET_STRING_LOBBY_CITY_MISSION_ONGOING => ZVCStringTable.GetString("SI_LOBBY_RIGHT_MENU_1_WORLDMAP_PROGRESS_TEXT");
    public static string GET_STRING_LOBBY_FIERCEBATTLE_TIME_REMAIN => ZVCStringTable.GetString("SI_LOBBY_FIERCEBATTLE_TIME_REMAIN");
    public static string GET_STRING_LOBBY_UNIT_CAPTAIN => ZVCStringTable.GetString("SI_PF_SLOT_CARD_LOBBY_CAPTAIN");
    public static string GET_STRING_LOBBY_USER_BUFF_NONE => ZVCStringTable.GetString("SI_DP_LOBBY_USER_BUFF_NONE");
    public static string GET_STRING_OFFICE_ALREADY_ASSIGNED_UNIT => ZVCStringTable.GetString("SI_DP_OFFICE_ALREADY_ASSIGNED_UNIT");
    public static string GET_STRING_OFFICE_ASSIGN_CANCEL => ZVCStringTable.GetString("SI_DP_OFFICE_ASSIGN_CANCEL");
    public static string GET_STRING_OFFICE_ASSIGN_COMPLETE => ZVCStringTable.GetString("SI_DP_OFFICE_ASSIGN_COMPLETE");
    public static string GET_STRING_OFFICE_BIZCARD_SENDED_ALL => ZVCStringTable.GetString("SI_DP_OFFICE_BIZCARD_SENDED_ALL");
    public static string GET_STRING_OFFICE_DECORATE => ZVCStringTable.GetString("SI_DP_OFFICE_DECORATE");
    public static string GET_STRING_OFFICE_DORMITORY => ZVCStringTable.GetString("SI_DP_OFFICE_DOMITORY");
    public static string GET_STRING_OFFICE_FRIEND_CANNOT_VISIT => ZVCStringTable.GetString("SI_DP_OFFICE_FRIEND_CANNOT_VISIT");
    public static string GET_STRING_OFFICE_FRIEND_NICKNAME => ZVCStringTable.GetString("SI_DP_OFFICE_FRIEND_NICKNAME");
    public static string GET_STRING_OFFICE_FULL_ASSIGNED => ZVCStringTable.GetString("SI_DP_OFFICE_FULL_ASSIGNED");
    public static string GET_STRING_OFFICE_MINIMAP => ZVCStringTable.GetString("SI_DP_OFFICE_MINIMAP");
    public static string GET_STRING_OFFICE_OPENED_DORMS_COUNT => ZVCStringTable.GetString("SI_DP_OFFICE_OPENED_DORMS_COUNT");
    public static string GET_STRING_OFFICE_PURCHASE_ROOM => ZVCStringTable.GetString("SI_DP_OFFICE_PURCHASE_ROOM");
    public static string GET_STRING_OFFICE_PURCHASE_SECTION => ZVCStringTable.GetString("SI_DP_OFFICE_PURCHASE_SECTION");
    public static string GET_STRING_OFFICE_REQUEST_FRIEND => ZVCStringTable.GetString("SI_DP_OFFICE_REQUEST_FRIEND");
    public static string GET_STRING_OFFICE_ROOM_IN => ZVCStringTable.GetString("SI_DP_OFFICE_ROOM_IN");
    public static string GET_STRING_OFFICE_ROOM_IN_LOCKED_SECTION => ZVCStringTable.GetString("SI_DP_OFFICE_ROOM_IN_LOCKED_SECTION");
}
