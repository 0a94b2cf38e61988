/*
 * Gives names to the limits, prices and ids that rules elsewhere compare with, so that a number is
 * written in one place. The deck checks and the tutorial lookup in the same partial class read
 * some of them directly. The constants are compiled into the code that uses them, so an assembly
 * that refers to them must be rebuilt after a change. The list of excluded units is an ordinary
 * array instead: readonly protects the reference, not the elements, so callers must not write to
 * it.
 */
namespace Veltrane.Model;

/// <summary>Numbers that the code names, and the checks of decks that client and server share.</summary>
public static partial class ZVMMain
{
    // Decks and units.
    public const int RESET_TIME = 4;
    /// <summary>
    /// IsValidDeckCommon demands exactly this many units for PVP, while other battles need at least
    /// one.
    /// </summary>
    public const int DECK_UNIT_COUNT = 8;
    /// <summary>
    /// Twice DECK_UNIT_COUNT, but written out, so a change to one does not carry over to the other.
    /// </summary>
    public const int RAID_DECK_UNIT_COUNT = 16;
    /// <summary>
    /// One more than DECK_UNIT_COUNT. The shared deck check compares with that number and not with
    /// this one.
    /// </summary>
    public const int LEAGUE_PVP_DECK_UNIT_COUNT = 9;
    public const int LEAGUE_PVP_GLOBAL_BAN_UNIT_COUNT = 2;
    public const int MAXIMUM_CONTRACT_SLOT = 10;
    /// <summary>
    /// GetAttackCostRateByLimitBreakLevel reaches its top rate at this level. Raising the limit
    /// gives no higher rate until a case is added there.
    /// </summary>
    public const int MAXIMUM_LIMIT_BREAK_COUNT = 3;
    public const int MAXIMUM_TRANSCENDENCE_COUNT = 8;
    public const int CASH_COST_UNLOCK_CONTRACT_SLOT = 300;
    public const int CASH_COST_UNLOCK_SHIP_BUILDING_SLOT = 400;
    public const int CASH_COST_UNLOCK_ARMY_SLOT = 600;
    public const int MAX_SKILL_COUNT_PER_UNIT = 5;
    public const int MAX_SKILL_COUNT_PER_SHIP = 3;
    public const int MAX_COUNT_UNIT_SKILL_STAT = 5;
    public const string TOUCH_UI_RES_NAME = "AB_fx_ui_touch";

    // Item ids.
    public const int IMI_CREDIT = 1;
    public const int IMI_ZERODUZE = 2;
    public const int IMI_INFORMATION = 3;
    public const int IMI_DAILY_TICKET = 4;
    public const int IMI_PVP_POINT = 5;
    public const int IMI_PVP_CHARGE_POINT = 6;
    public const int IMI_CLOTHES_COUPON = 7;
    public const int IMI_ITEM_MISC_PARTNERS_BUSINESS_CARD = 8;
    public const int IMI_PVP_CHARGE_POINT_FOR_PRACTICE = 9;
    /// <summary>
    /// The ids have gaps: 10 and 14, for instance, carry no name here. A gap does not show that the
    /// number is free in the item tables.
    /// </summary>
    public const int IMI_DIVE_POINT = 11;
    public const int IMI_PVP_SEASON_POINT = 12;
    public const int IMI_ASYNC_PVP_TICKET = 13;
    public const int IMI_DAILY_TICKET_A = 15;
    public const int IMI_DAILY_TICKET_B = 16;
    public const int IMI_DAILY_TICKET_C = 17;
    public const int IMI_CONTRIBUTION_MEDAL = 18;
    public const int IMI_SHADOW_TICKET = 19;
    public const int IMI_WAR_CLOUD_SHADOW_PIECE = 20;
    public const int IMI_GUILD_POINT = 21;
    public const int IMI_GUILD_WELFARE_POINT = 23;
    public const int IMI_GUILD_UNION_POINT = 24;
    public const int IMI_CHALLENGE_TICKET = 26;
    public const int IMI_RAID_COIN = 28;
    public const int IMI_QUARTZ = 101;
    public const int IMI_PACKAGE_MEDAL = 102;
    public const int IMI_REPEAT_POINT = 201;
    public const int IMI_ACHIEVE_POINT = 202;
    public const int IMI_DAILY_REPEAT_POINT = 203;
    public const int IMI_WEEKLY_REPEAT_POINT = 204;
    public const int IMI_PVP_CHARGE_POINT_X2 = 301;
    public const int IMI_SPECIAL_CONTRACT_POINT = 401;
    public const int IMI_USER_EXP = 501;
    public const int IMI_UNIT_EXP = 502;
    public const int IMI_GUILD_EXP = 503;
    public const int IMI_EVENT_PASS_EXP = 504;
    public const int IMI_EVENT_POINT_01 = 601;
    public const int IMI_2020_VALENTINE_TICKET = 602;
    public const int IMI_2020_VALENTINE_CHOCOBALL = 603;
    public const int IMI_RUSTY_DOG_TAG = 613;
    public const int IMI_2021_HORIZON = 636;
    public const int IMI_ITEM_MISC_RANDOM_UNIT = 901;
    public const int IMI_ITEM_MISC_RANDOM_WEAPON = 902;
    public const int IMI_ITEM_MISC_RANDOM_MISC = 903;
    public const int IMI_ITEM_MISC_RANDOM_MOLD = 904;
    public const int IMI_UNIT_LEVEL = 910;
    public const int IMI_BUILD_POINT = 911;
    public const int IMI_LIMITBREAK = 912;
    /// <summary>
    /// From here the ids no longer rise from line to line (1019 is followed by 1001), so search by
    /// value before adding one.
    /// </summary>
    public const int IMI_ITEM_MISC_UNIT_SKILL_TRAING_1 = 1018;
    public const int IMI_ITEM_MISC_UNIT_SKILL_TRAING_2 = 1019;
    public const int IMI_ITEM_MISC_CONTRACT_DOC_1 = 1001;
    public const int IMI_ITEM_MISC_CONTRACT_SPECIAL = 1021;
    public const int IMI_ITEM_MISC_UNIT_REMOVE_CARD = 1022;
    public const int IMI_ITEM_MISC_SHIP_REMOVE_CARD = 1023;
    public const int IMI_ITEM_MISC_CONTRACT_DOC_CLASSIFIED = 1034;
    public const int IMI_ITEM_MISC_DIVE_COORD_INITIALIZE = 1041;
    public const int IMI_ITEM_MISC_DIVE_COORD_INITIALIZE_FORCE = 1042;
    /// <summary>
    /// Lies below the IMI_ ids, which start at 1. It is also the default of an int, so an id that
    /// was never set compares equal to it.
    /// </summary>
    public const int INAPP_PURCHASE_ITEM_ID = 0;
    public const int IMI_ITEM_MISC_MAKE_INSTANT = 1012;
    /// <summary>
    /// A count and not an item id, despite its prefix. It belongs to the id on the line above.
    /// </summary>
    public const int IMI_ITEM_MISC_MAKE_INSTANT_COST_CNT = 1;
    public const int IMI_ITEM_MISC_TUNING_MATERIAL = 1013;
    public const int IMI_ITEM_MISC_SET_MATERIAL = 1035;

    // Shop and friends.
    public const int MAX_COUNT_NEW_DAILY_TICKET_FREE = 2;
    public const int DAILY_TICKET_PRODUCT_ID = 40103;
    /// <summary>
    /// The products of tickets A, B and C run from 40121 to 40123, beside the item ids 15 to 17.
    /// Product ids and item ids are separate numbers and must not be swapped.
    /// </summary>
    public const int DAILY_TICKET_A_PRODUCT_ID = 40121;
    public const int DAILY_TICKET_B_PRODUCT_ID = 40122;
    public const int DAILY_TICKET_C_PRODUCT_ID = 40123;
    public const int MAX_FRIEND_ADD_COUNT = 60;
    public const int MAX_FRIEND_REQ_COUNT = 50;
    public const int MAX_FRIEND_RES_COUNT = 50;
    public const int MAX_FRIEND_BAN_COUNT = 30;
    public const int MAX_FRIEND_DEL_COUNT_PER_DAY = 10;
    public const int MAX_FRIEND_INTRO_LENGTH = 20;
    public const int FRIEND_BOX_PRODUCT_ID = 6011;

    // Episodes, tutorials and missions.
    public const int ZVM_VELTRANE_CASE_NORMAL_EP_ID = 50;
    public const int ZVM_VELTRANE_CASE_SECRET_EP_ID = 51;
    public const int MAX_EPISODE_DIFFICULTY_COUNT = 2;
    public const int MAX_EPISODE_COMPLETE_REWARD = 3;
    public const int MAX_EPISODE_MISSION_MEDAL_COUNT = 3;
    /// <summary>
    /// IsTutorialDungeon uses these ids as switch cases, stage_1 to stage_4. They must stay
    /// constants and differ from each other and from the training ids, or that switch no longer
    /// compiles.
    /// </summary>
    public const int DID_TUTORIAL_1 = 1004;
    public const int DID_TUTORIAL_2 = 1005;
    public const int DID_TUTORIAL_3 = 1006;
    public const int DID_TUTORIAL_4 = 1007;
    /// <summary>
    /// Stage ids are a different range from the dungeon ids above: tutorial 1 is dungeon 1004 but
    /// stage 11211.
    /// </summary>
    public const int TUTORIAL_1_STAGE_ID = 11211;
    public const int TUTORIAL_2_STAGE_ID = 11212;
    public const int TUTORIAL_3_STAGE_ID = 11213;
    public const int TUTORIAL_4_STAGE_ID = 11214;
    /// <summary>
    /// The training dungeons continue the tutorial's numbering in IsTutorialDungeon, so
    /// DID_TRAINING_1 yields stage_5 and DID_TRAINING_5 yields stage_9.
    /// </summary>
    public const int DID_TRAINING_1 = 20001;
    public const int DID_TRAINING_2 = 20002;
    public const int DID_TRAINING_3 = 20003;
    public const int DID_TRAINING_4 = 20004;
    public const int DID_TRAINING_5 = 20005;
    public const int MISSION_GROWTH01 = 6;
    public const int MISSION_GROWTH02 = 7;
    public const int MISSION_GROWTH03 = 8;
    /// <summary>
    /// The same number as IMI_SHADOW_TICKET (19). The two are not linked in code, so they must be
    /// changed together.
    /// </summary>
    public const int SHADOW_PALACE_TICKET = 19;
    public const int SHADOW_PALACE_TICKET_MAX_COUNT = 3;
    /// <summary>
    /// The same number as IMI_WAR_CLOUD_SHADOW_PIECE (20), again written twice.
    /// </summary>
    public const int SHADOW_PALACE_COIN = 20;
    public const int SHADOW_UNLOCK_DUNGEON_ID = 10514;

    /// <summary>Units that can be neither deleted nor used up.</summary>
    public static readonly int[] excludeUnitID = [21001, 22001, 23001, 24001, 25001, 26001, 21022, 22022, 23022, 24022, 25022, 26022];
}
