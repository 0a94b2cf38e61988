/*
 * Gives names to the texts about friends, mentoring, chat, emblems and profiles. Apart from one
 * literal, each property looks its key up in ZVCStringTable whenever it is read and stores
 * nothing, so a result is only as current as its last read. The lookups pass no arguments; code
 * that has numbers or names to fill in, such as the rows and the top menu, calls GetString with
 * the key and its values instead. Names and keys do not match throughout, so search for the key as
 * well before changing a text.
 */
namespace Veltrane.Client;

/// <remarks>Friends, mentors, chat and profiles.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>
    /// OnClickDeleteMentee reads the same key with the number of days that a mentee must have been
    /// away. A change to the text has to suit that use too.
    /// </summary>
    public static string GET_FRIEND_MENTORING_CAN_NOT_DELETE_MENTEE_DESC_01 =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_CAN_NOT_DELETE_MENTEE");
    public static string GET_FRIEND_MENTORING_INVITE_REWARD_TITLE =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTOR_INVITE_REWARD_TITLE");
    public static string GET_FRIEND_MENTORING_LIMIT_COUNT_DESC =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_REGISTER_MENTEE_LIMIT_COUNT_DESC_01");
    /// <summary>
    /// The key has no DESC_02 at its end, so a search for the property's name does not lead to the
    /// text.
    /// </summary>
    public static string GET_FRIEND_MENTORING_MENTEE_COUNT_DESC_02 => ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTEE_COUNT");
    /// <summary>
    /// The row of a mentee passes the nickname twice for this key, so the text has two places to
    /// fill.
    /// </summary>
    public static string GET_FRIEND_MENTORING_MENTEE_DELETE_DESC_02 =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_POPUP_DELETE_MENTEE");
    /// <summary>
    /// Heads the same question in OnClickDeleteMentee, where the key is read directly.
    /// </summary>
    public static string GET_FRIEND_MENTORING_MENTEE_DELETE_TITLE =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_POPUP_DELETE_MENTEE_TITLE");
    /// <summary>
    /// The name speaks of a mentee's limit, the key of the level that unlocks mentors. The key
    /// decides what is shown.
    /// </summary>
    public static string GET_FRIEND_MENTORING_MENTEE_LIMIT_LEVEL => ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTOR_UNLOCK_LEVEL");
    public static string GET_FRIEND_MENTORING_MENTEE_MISSION_NOT_COMPLETE =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTEE_MISSION_REQ");
    /// <summary>
    /// Another unlock text for mentors behind a name that speaks of mentees. The spelling MESSION
    /// belongs to the identifier and not to the key.
    /// </summary>
    public static string GET_FRIEND_MENTORING_MENTEE_NOT_CLEAR_MENTEE_MESSION =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTOR_UNLOCK_MISSION");
    /// <summary>
    /// SetDataForMentor fills this key with the missions done and those that count. Of 10 missions
    /// with 4 done it passes 4 and 9; with all 10 done it passes 9 and 9.
    /// </summary>
    public static string GET_FRIEND_MENTORING_MENTEE_PROCESSING_MISSION =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_MENTEE_PROCESSING_MISSION");
    /// <summary>
    /// Forms a pair with the title after it; the two DISACCEPT properties are the counterpart for
    /// declining.
    /// </summary>
    public static string GET_FRIEND_MENTORING_REGISTER_MENTOR_ACCEPT_DESC_01 =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_REGISTER_MENTOR_ACCEPT_DESC_01");
    public static string GET_FRIEND_MENTORING_REGISTER_MENTOR_ACCEPT_TITLE =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_REGISTER_MENTOR_ACCEPT_TITLE");
    public static string GET_FRIEND_MENTORING_REGISTER_MENTOR_DISACCEPT_DESC_01 =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_REGISTER_MENTOR_DISACCEPT_DESC_01");
    public static string GET_FRIEND_MENTORING_REGISTER_MENTOR_DISACCEPT_TITLE =>
        ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_REGISTER_MENTOR_DISACCEPT_TITLE");
    /// <summary>
    /// The key speaks of calculating the season, the name of checking its end. Look for
    /// SEASON_CALCULATE to find the text.
    /// </summary>
    public static string GET_FRIEND_MENTORING_SEASON_END_CHECK => ZVCStringTable.GetString("SI_DP_FRIEND_MENTORING_SEASON_CALCULATE");
    /// <summary>
    /// The chat keys begin with SI_PF, where most others here begin with SI_DP, so a search by the
    /// usual prefix passes them over.
    /// </summary>
    public static string GET_STRING_CHAT_BLOCKED => ZVCStringTable.GetString("SI_PF_CHAT_BLOCKED");
    public static string GET_STRING_CHAT_FRIEND_COUNT_TEXT => ZVCStringTable.GetString("SI_PF_CHAT_FRIEND_COUNT_TEXT");
    public static string GET_STRING_EMBLEM_EQUIPPED_EMBLEM_CHANGE_CONFIRM =>
        ZVCStringTable.GetString("SI_DP_EMBLEM_EQUIPPED_EMBLEM_CHANGE_CONFIRM");
    public static string GET_STRING_EMBLEM_EQUIPPED_EMBLEM_UNEQUIP => ZVCStringTable.GetString("SI_DP_EMBLEM_EQUIPPED_EMBLEM_UNEQUIP");
    public static string GET_STRING_EMBLEM_EQUIPPED_EMBLEM_UNEQUIP_CONFIRM =>
        ZVCStringTable.GetString("SI_DP_EMBLEM_EQUIPPED_EMBLEM_UNEQUIP_CONFIRM");
    public static string GET_STRING_EMBLEM_EQUIP_CONFIRM => ZVCStringTable.GetString("SI_DP_EMBLEM_EQUIP_CONFIRM");
    /// <summary>
    /// Borrows the gauntlet's text about a missing defense deck. Rewording it for friends would
    /// change it wherever else that key is read.
    /// </summary>
    public static string GET_STRING_FIREND_NO_EXIST_ASYNC_LOG => ZVCStringTable.GetString("SI_PF_GAUNTLET_HAVE_NO_DEFENSE_DECK");
    /// <summary>
    /// Has a key of its own, unlike the property before it. FIREND is spelled so in the key too,
    /// and the lookup needs it exactly like that.
    /// </summary>
    public static string GET_STRING_FIREND_NO_EXIST_PVP_LOG => ZVCStringTable.GetString("SI_DP_FIREND_NO_EXIST_PVP_LOG");
    /// <summary>
    /// Also the friends screen's MenuName.
    /// </summary>
    public static string GET_STRING_FRIEND => ZVCStringTable.GetString("SI_DP_FRIEND");
    public static string GET_STRING_FRIEND_ACCEPT => ZVCStringTable.GetString("SI_DP_FRIEND_ACCEPT");
    public static string GET_STRING_FRIEND_ADD_REQ_COMPLETE => ZVCStringTable.GetString("SI_DP_FRIEND_ADD_REQ_COMPLETE");
    public static string GET_STRING_FRIEND_BLOCK => ZVCStringTable.GetString("SI_DP_FRIEND_BLOCK");
    public static string GET_STRING_FRIEND_BLOCK_CANCEL_NOTICE => ZVCStringTable.GetString("SI_DP_FRIEND_BLOCK_CANCEL_NOTICE");
    /// <summary>
    /// SetCountUI reads this key with the number of blocked people and their limit, in that order.
    /// The count texts for friends, received and sent requests work the same way.
    /// </summary>
    public static string GET_STRING_FRIEND_BLOCK_COUNT_TWO_PARAM => ZVCStringTable.GetString("SI_DP_FRIEND_BLOCK_COUNT_TWO_PARAM");
    public static string GET_STRING_FRIEND_BLOCK_REQ_ONE_PARAM => ZVCStringTable.GetString("SI_DP_FRIEND_BLOCK_REQ_ONE_PARAM");
    public static string GET_STRING_FRIEND_CHANGE_IMAGE => ZVCStringTable.GetString("SI_DP_FRIEND_CHANGE_IMAGE");
    public static string GET_STRING_FRIEND_COUNT_TWO_PARAM => ZVCStringTable.GetString("SI_DP_FRIEND_COUNT_TWO_PARAM");
    /// <summary>
    /// The row's delete button reads this key with the nickname of the friend in question.
    /// </summary>
    public static string GET_STRING_FRIEND_DELETE_REQ => ZVCStringTable.GetString("SI_DP_FRIEND_DELETE_REQ");
    public static string GET_STRING_FRIEND_EMBLEM => ZVCStringTable.GetString("SI_DP_FRIEND_EMBLEM");
    /// <summary>
    /// A fixed text and not a lookup, so it is the same in every language and does not depend on
    /// the string table.
    /// </summary>
    public static string GET_STRING_FRIEND_INFO => "FriendInfo";
    public static string GET_STRING_FRIEND_INFO_LEVEL_ONE_PARAM => ZVCStringTable.GetString("SI_DP_FRIEND_INFO_LEVEL_ONE_PARAM");
    /// <summary>
    /// This key and that of the level below also name the two sort orders in NameOf, so they appear
    /// on the sort button and in its menu.
    /// </summary>
    public static string GET_STRING_FRIEND_LAST_CONNECT => ZVCStringTable.GetString("SI_DP_FRIEND_LAST_CONNECT");
    public static string GET_STRING_FRIEND_LEVEL => ZVCStringTable.GetString("SI_DP_FRIEND_LEVEL");
    /// <summary>
    /// The four texts for empty lists share their keys with SetCountUI, which shows them once a
    /// reply has brought nobody or the last person has been removed.
    /// </summary>
    public static string GET_STRING_FRIEND_LIST_BLOCK_IS_EMPTY => ZVCStringTable.GetString("SI_DP_FRIEND_LIST_BLOCK_IS_EMPTY");
    public static string GET_STRING_FRIEND_LIST_IS_EMPTY => ZVCStringTable.GetString("SI_DP_FRIEND_LIST_IS_EMPTY");
    public static string GET_STRING_FRIEND_LIST_RECV_IS_EMPTY => ZVCStringTable.GetString("SI_DP_FRIEND_LIST_RECV_IS_EMPTY");
    public static string GET_STRING_FRIEND_LIST_REQ_IS_EMPTY => ZVCStringTable.GetString("SI_DP_FRIEND_LIST_REQ_IS_EMPTY");
    public static string GET_STRING_FRIEND_MAIN_DECK => ZVCStringTable.GetString("SI_DP_FRIEND_MAIN_DECK");
    public static string GET_STRING_FRIEND_PVP => ZVCStringTable.GetString("SI_DP_FRIEND_PVP");
    public static string GET_STRING_FRIEND_RECV_COUNT_TWO_PARAM => ZVCStringTable.GetString("SI_DP_FRIEND_RECV_COUNT_TWO_PARAM");
    public static string GET_STRING_FRIEND_REFUSE => ZVCStringTable.GetString("SI_DP_FRIEND_REFUSE");
    public static string GET_STRING_FRIEND_REMOVE => ZVCStringTable.GetString("SI_DP_FRIEND_REMOVE");
    public static string GET_STRING_FRIEND_REQ => ZVCStringTable.GetString("SI_DP_FRIEND_REQ");
    public static string GET_STRING_FRIEND_REQ_CANCEL => ZVCStringTable.GetString("SI_DP_FRIEND_REQ_CANCEL");
    public static string GET_STRING_FRIEND_REQ_COUNT_TWO_PARAM => ZVCStringTable.GetString("SI_DP_FRIEND_REQ_COUNT_TWO_PARAM");
    public static string GET_STRING_FRIEND_ROOM => ZVCStringTable.GetString("SI_DP_FRIEND_ROOM");
    public static string GET_STRING_FRIEND_SEARCH => ZVCStringTable.GetString("SI_DP_FRIEND_SEARCH");
    public static string GET_STRING_FRIEND_SHOP_COMING_SOON => ZVCStringTable.GetString("SI_DP_FRIEND_SHOP_COMING_SOON");
    public static string GET_STRING_FRIEND_TALK => ZVCStringTable.GetString("SI_DP_FRIEND_TALK");
    public static string GET_STRING_FRIEND_UNBLOCK => ZVCStringTable.GetString("SI_DP_FRIEND_UNBLOCK");
    /// <summary>
    /// The key has PROFILE before NICKNAME, which the name leaves out.
    /// </summary>
    public static string GET_STRING_NICKNAME_CHANGE_RECHECK_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_PROFILE_NICKNAME_CHANGE_RECHECK_ONE_PARAM");
    public static string GET_STRING_PROFILE => ZVCStringTable.GetString("SI_DP_PROFILE");
}
