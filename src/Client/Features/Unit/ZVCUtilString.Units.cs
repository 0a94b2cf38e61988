/*
 * Gives screens the fixed labels, prompts and messages for growing, dismissing, reviewing, sorting
 * and selecting units. Nearly all properties ask ZVCStringTable for one key, and a few return a
 * literal. Nothing is cached here, so each read asks the table again. No arguments are passed
 * either: where a name ends in ONE_PARAM or the like, the caller fills in the values. Names and
 * keys often differ, so search for both before renaming or removing one.
 */
namespace Veltrane.Client;

/// <remarks>Units and their growth.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>
    /// Lacks the STRING part that the other names here carry, so a search for GET_STRING misses it.
    /// </summary>
    public static string GET_NEGOTIATE_OFFER_SELECTION_BONUS => ZVCStringTable.GetString("SI_DP_NEGOTIATE_OFFER_SELECTION_BONUS");
    public static string GET_STRING_COLLECTION => ZVCStringTable.GetString("SI_DP_COLLECTION");
    public static string GET_STRING_COLLECTION_ALLOWED_RANGE_VOTE_COMPLETE =>
        ZVCStringTable.GetString("SI_DP_COLLECTION_ALLOWED_RANGE_VOTE_COMPLETE");
    /// <summary>
    /// The key starts with SI_PF_ while the general collection label has SI_DP_, so a key cannot be
    /// worked out from the property's name.
    /// </summary>
    public static string GET_STRING_COLLECTION_SHIP => ZVCStringTable.GetString("SI_PF_COLLECTION_SHIP");
    public static string GET_STRING_COLLECTION_SKIN_SLOT_NAME => ZVCStringTable.GetString("SI_DP_COLLECTION_SKIN_SLOT_NAME");
    /// <summary>
    /// A literal, so it needs no table entry and stays the same in every language. Filled with 3 it
    /// becomes "Extra. 3".
    /// </summary>
    public static string GET_STRING_COLLECTION_STORY_EXTRA_TITLE_ONE_PARAM => "Extra. {0}";
    public static string GET_STRING_COLLECTION_STORY_SUB_TITLE_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_COLLECTION_STORY_SUB_TITLE_ONE_PARAM");
    public static string GET_STRING_COLLECTION_TRAINING_MODE_CHANGE_REQ =>
        ZVCStringTable.GetString("SI_DP_COLLECTION_TRAINING_MODE_CHANGE_REQ");
    /// <summary>
    /// The key says EMPLOYEE where the property says UNIT, so look for the text under that word.
    /// </summary>
    public static string GET_STRING_COLLECTION_UNIT => ZVCStringTable.GetString("SI_PF_COLLECTION_EMPLOYEE");
    /// <summary>
    /// A missing target and missing units to consume have separate prompts. Nothing here looks at
    /// the selection, so the caller has to tell the cases apart.
    /// </summary>
    public static string GET_STRING_ENHANCE_NEED_SET_CONSUME_UNIT => ZVCStringTable.GetString("SI_DP_ENHANCE_NEED_SET_CONSUME_UNIT");
    public static string GET_STRING_ENHANCE_NEED_SET_TARGET_UNIT => ZVCStringTable.GetString("SI_DP_ENHANCE_NEED_SET_TARGET_UNIT");
    public static string GET_STRING_ENHANCE_NO_EXIST_CONSUME_UNIT => ZVCStringTable.GetString("SI_DP_ENHANCE_NO_EXIST_CONSUME_UNIT");
    /// <summary>
    /// CONSUM is spelled this way in the key too, and a key must match the table to the letter.
    /// </summary>
    public static string GET_STRING_ENHANCE_SELECT_CONSUM_UNIT => ZVCStringTable.GetString("SI_DP_ENHANCE_SELECT_CONSUM_UNIT");
    public static string GET_STRING_LIFETIME => ZVCStringTable.GetString("SI_DP_LIFETIME");
    /// <summary>
    /// Expects three values. If the caller uses string.Format, a slot without an argument throws,
    /// so pass all three.
    /// </summary>
    public static string GET_STRING_LIFETIME_CONTRACT_DATE_THREE_PARAM =>
        ZVCStringTable.GetString("SI_DP_LIFETIME_CONTRACT_DATE_THREE_PARAM");
    /// <summary>
    /// The player's signature takes one value and the unit's takes two, so one formatting call does
    /// not serve both.
    /// </summary>
    public static string GET_STRING_LIFETIME_CONTRACT_PLAYER_SIGN_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_LIFETIME_CONTRACT_PLAYER_SIGN_ONE_PARAM");
    /// <summary>
    /// Reads the unit info popup's entry for loyalty 100, not one of the SI_DP_LIFETIME keys used
    /// around it.
    /// </summary>
    public static string GET_STRING_LIFETIME_CONTRACT_POPUP => ZVCStringTable.GetString("SI_POPUP_UNIT_INFO_LOYALTY_100");
    public static string GET_STRING_LIFETIME_CONTRACT_TITLE => ZVCStringTable.GetString("SI_DP_LIFETIME_CONTRACT_TITLE");
    /// <summary>
    /// The title for mechanics is an entry of its own. No unit is passed in, so the caller picks
    /// the title.
    /// </summary>
    public static string GET_STRING_LIFETIME_CONTRACT_TITLE_MECHANIC => ZVCStringTable.GetString("SI_DP_LIFETIME_CONTRACT_TITLE_MECHANIC");
    public static string GET_STRING_LIFETIME_CONTRACT_UNIT_SIGN_TWO_PARAM =>
        ZVCStringTable.GetString("SI_DP_LIFETIME_CONTRACT_UNIT_SIGN_TWO_PARAM");
    /// <summary>
    /// Differs from the key of GET_STRING_LIFETIME_CONTRACT_POPUP only by the missing _100, so take
    /// care not to mix them up.
    /// </summary>
    public static string GET_STRING_LIFETIME_LOYALTY_INFO => ZVCStringTable.GetString("SI_POPUP_UNIT_INFO_LOYALTY");
    public static string GET_STRING_LIFETIME_NO_EXIST_UNIT => ZVCStringTable.GetString("SI_DP_LIFETIME_NO_EXIST_UNIT");
    /// <summary>
    /// The key ends in RECALL, but it is not one of the SI_PF_RECALL keys behind the
    /// GET_STRING_RECALL members.
    /// </summary>
    public static string GET_STRING_LIFETIME_REPLAY => ZVCStringTable.GetString("SI_DP_LOYALTY_LIFETIME_RECALL");
    public static string GET_STRING_LIFETIME_REWARD_INFO => ZVCStringTable.GetString("SI_DP_LIFETIME_REWARD_INFO");
    public static string GET_STRING_LIMITBREAK_CONFIRM => ZVCStringTable.GetString("SI_DP_LIMITBREAK_CONFIRM");
    /// <summary>
    /// GetRoleText takes a flag and chooses the awakened wording itself; here the choice between
    /// the two properties is the caller's.
    /// </summary>
    public static string GET_STRING_LIMITBREAK_CONFIRM_AWAKEN => ZVCStringTable.GetString("SI_DP_LIMITBREAK_CONFIRM_AWAKEN");
    public static string GET_STRING_LIMITBREAK_GROWTH_INFO_ONE_PARAM => ZVCStringTable.GetString("SI_DP_LIMITBREAK_GROWTH_INFO_ONE_PARAM");
    public static string GET_STRING_LIMITBREAK_NO_EXIST_CONSUME_UNIT => ZVCStringTable.GetString("SI_DP_LIMITBREAK_NO_EXIST_CONSUME_UNIT");
    public static string GET_STRING_LIMITBREAK_RESULT => ZVCStringTable.GetString("SI_DP_LIMITBREAK_RESULT");
    /// <summary>
    /// Has its own key beside GET_STRING_LIMITBREAK_GROWTH_INFO_ONE_PARAM, so a change to the slot
    /// in one text does not reach the other.
    /// </summary>
    public static string GET_STRING_LIMITBREAK_RESULT_GROWTH_INFO_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_LIMITBREAK_RESULT_GROWTH_INFO_ONE_PARAM");
    /// <summary>
    /// The warnings are named differently in the table: CANCEL reads CANCELED, RUN reads
    /// INCLUDE_HIGH_GRADE and SELECT_UNIT reads SELECT_HIGH_GRADE.
    /// </summary>
    public static string GET_STRING_LIMITBREAK_WARNING_CANCEL => ZVCStringTable.GetString("SI_DP_LIMITBREAK_CANCELED");
    public static string GET_STRING_LIMITBREAK_WARNING_RUN => ZVCStringTable.GetString("SI_DP_LIMITBREAK_INCLUDE_HIGH_GRADE");
    public static string GET_STRING_LIMITBREAK_WARNING_SELECT_UNIT => ZVCStringTable.GetString("SI_DP_LIMITBREAK_SELECT_HIGH_GRADE");
    /// <summary>
    /// Property and key share the spelling LIMITBTEAK, so a search for LIMITBREAK finds neither.
    /// </summary>
    public static string GET_STRING_LIMITBTEAK_INFO => ZVCStringTable.GetString("SI_DP_LIMITBTEAK_INFO");
    public static string GET_STRING_LOYALTY => ZVCStringTable.GetString("SI_DP_LOYALTY");
    /// <summary>
    /// Has an entry of its own and is not put together from the loyalty and lifetime labels.
    /// </summary>
    public static string GET_STRING_LOYALTY_LIFETIME => ZVCStringTable.GetString("SI_DP_LOYALTY_LIFETIME");
    public static string GET_STRING_NEGOTIATE => ZVCStringTable.GetString("SI_DP_NEGOTIATE");
    public static string GET_STRING_NEGOTIATE_LEVEL_MAX => ZVCStringTable.GetString("SI_DP_NEGOTIATE_LEVEL_MAX");
    public static string GET_STRING_NEGOTIATE_NO_EXIST_UNIT => ZVCStringTable.GetString("SI_DP_NEGOTIATE_NO_EXIST_UNIT");
    /// <summary>
    /// No code here ties the offer texts to NEGOTIATE_BOSS_SELECTION. Whoever shows them matches
    /// the selection to the text.
    /// </summary>
    public static string GET_STRING_NEGOTIATE_OFFER_SELECTION_CANCEL => ZVCStringTable.GetString("SI_DP_NEGOTIATE_OFFER_SELECTION_CANCEL");
    public static string GET_STRING_NEGOTIATE_OFFER_SELECTION_OK => ZVCStringTable.GetString("SI_DP_NEGOTIATE_OFFER_SELECTION_OK");
    public static string GET_STRING_NEGOTIATE_OFFER_SELECTION_PASSION =>
        ZVCStringTable.GetString("SI_DP_NEGOTIATE_OFFER_SELECTION_PASSION");
    public static string GET_STRING_NEGOTIATE_OFFER_SELECTION_RAISE => ZVCStringTable.GetString("SI_DP_NEGOTIATE_OFFER_SELECTION_RAISE");
    public static string GET_STRING_NEGOTIATE_OFFER_SELECTION_RAISE_ALL =>
        ZVCStringTable.GetString("SI_DP_NEGOTIATE_OFFER_SELECTION_RAISE_ALL");
    public static string GET_STRING_NEGOTIATE_OFFER_UNIT_FIRST => ZVCStringTable.GetString("SI_DP_NEGOTIATE_OFFER_UNIT_FIRST");
    public static string GET_STRING_NEGOTIATE_OK_DESC => ZVCStringTable.GetString("SI_DP_NEGOTIATE_OK_DESC");
    /// <summary>
    /// Needs one value from the caller; shown as it is, a slot such as {0} would be visible to the
    /// player.
    /// </summary>
    public static string GET_STRING_NEGOTIATE_OVER_MAX_LEVEL_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_NEGOTIATE_OVER_MAX_LEVEL_ONE_PARAM");
    public static string GET_STRING_NEGOTIATE_PASSION_DESC => ZVCStringTable.GetString("SI_DP_NEGOTIATE_PASSION_DESC");
    public static string GET_STRING_NEGOTIATE_RAISE_DESC => ZVCStringTable.GetString("SI_DP_NEGOTIATE_RAISE_DESC");
    /// <summary>
    /// REARM stands twice in this key, and POPIP is part of it. Keep both letter for letter, as a
    /// key that is merely close is a different key.
    /// </summary>
    public static string GET_STRING_REARM_CONFIRM_POPIP_BOX_TITLE => ZVCStringTable.GetString("SI_PF_REARM_REARM_CONFIRM_POPIP_BOX_TITLE");
    public static string GET_STRING_REARM_CONFIRM_POPUP_FINAL_BOX_DESC =>
        ZVCStringTable.GetString("SI_PF_REARM_REARM_CONFIRM_POPUP_FINAL_BOX_DESC");
    public static string GET_STRING_REARM_CONFIRM_POPUP_TITLE => ZVCStringTable.GetString("SI_PF_REARM_REARM_CONFIRM_POPUP_TITLE");
    /// <summary>
    /// In the table the texts for extracting go by RECORD, as here and in the two synergy texts.
    /// </summary>
    public static string GET_STRING_REARM_EXTRACT_CONFIRM_POPUP_DESC => ZVCStringTable.GetString("SI_PF_REARM_RECORD_CONFIRM_RESULT_TEXT");
    /// <summary>
    /// Its counterpart for a synergy that does not apply is
    /// GET_STRING_REARM_EXTRACT_NOT_ACTIVE_SYNERGY_BOUNS, which reads the key with DISABLE in it.
    /// </summary>
    public static string GET_STRING_REARM_EXTRACT_CONFIRM_POPUP_SYNERGY_BONUS =>
        ZVCStringTable.GetString("SI_PF_REARM_RECORD_CONFIRM_SYNERGY_TEXT");
    /// <summary>
    /// The key is built like a ZVM_ERROR_CODE name, so look for it among the NEC_ entries and not
    /// among the SI_ ones.
    /// </summary>
    public static string GET_STRING_REARM_EXTRACT_LACK_TARGET_UNIT_COUNT => ZVCStringTable.GetString("NEC_FAIL_EXTRACT_UNIT_LACK");
    public static string GET_STRING_REARM_EXTRACT_NOT_ACTIVE_SYNERGY_BOUNS =>
        ZVCStringTable.GetString("SI_PF_REARM_RECORD_CONFIRM_SYNERGY_DISABLE_TEXT");
    public static string GET_STRING_REARM_EXTRACT_NOT_TARGET_UNIT => ZVCStringTable.GetString("NEC_FAIL_EXTRACT_UNIT_TARGET_LACK");
    public static string GET_STRING_REARM_EXTRACT_RESULT_TITLE => ZVCStringTable.GetString("SI_PF_REARM_REARM_EXTRACT_RESULT_TITLE");
    /// <summary>
    /// The key is named for the shortcut menu, so a new wording for this title may show up there as
    /// well.
    /// </summary>
    public static string GET_STRING_REARM_EXTRACT_TITLE => ZVCStringTable.GetString("SI_PF_REARM_SHORTCUT_MENU_RECORD");
    /// <summary>
    /// The 8 is only in the property's name. The key has no number and none is passed, so changing
    /// the limit does not change this text.
    /// </summary>
    public static string GET_STRING_REARM_EXTRACT_UNIT_LIMIT_UNDER_8 => ZVCStringTable.GetString("NEC_FAIL_UNIT_REMOVE");
    /// <summary>
    /// An empty target, worn equipment and unmet conditions each have their own message. The caller
    /// makes the checks and shows the one that fits.
    /// </summary>
    public static string GET_STRING_REARM_PROCESS_BLOCK_MESSAGE_EMPTY_TARGET_UNIT => ZVCStringTable.GetString("NEC_FAIL_REARM_UNIT_NOT");
    public static string GET_STRING_REARM_PROCESS_BLOCK_MESSAGE_EQUIPED => ZVCStringTable.GetString("NEC_FAIL_REARM_UNIT_EQUIP");
    public static string GET_STRING_REARM_PROCESS_BLOCK_MESSAGE_LACK_COND => ZVCStringTable.GetString("NEC_FAIL_REARM_LACK_ITEM_LV");
    /// <summary>
    /// Like the title for extracting, this borrows a shortcut menu entry.
    /// </summary>
    public static string GET_STRING_REARM_PROCESS_TITLE => ZVCStringTable.GetString("SI_PF_REARM_SHORTCUT_MENU_REARM");
    public static string GET_STRING_REARM_PROCESS_UNIT_SELECT_LIST_TITLE =>
        ZVCStringTable.GetString("SI_PF_REARM_PROCESS_UNIT_SELECT_LIST_TITLE");
    /// <summary>
    /// The keys for after and before differ in that one word, so a mix-up compiles and labels the
    /// levels the wrong way round.
    /// </summary>
    public static string GET_STRING_REARM_RESULT_POPUP_SKILL_LEVEL_AFTER =>
        ZVCStringTable.GetString("SI_PF_REARM_RESULT_SKILL_AFTER_LV_TEXT");
    public static string GET_STRING_REARM_RESULT_POPUP_SKILL_LEVEL_BEFORE =>
        ZVCStringTable.GetString("SI_PF_REARM_RESULT_SKILL_BEFORE_LV_TEXT");
    public static string GET_STRING_RECALL_COMPLETE => ZVCStringTable.GetString("SI_PF_RECALL_COMPLETE");
    /// <summary>
    /// No date is passed to the table, so the caller has to supply any date that is shown with it.
    /// </summary>
    public static string GET_STRING_RECALL_DESC_END_DATE => ZVCStringTable.GetString("SI_PF_RECALL_DESC_END_DATE");
    public static string GET_STRING_RECALL_ERROR_ALT_UNIT_SELECT => ZVCStringTable.GetString("SI_PF_RECALL_ERROR_ALT_UNIT_SELECT");
    public static string GET_STRING_RECALL_ERROR_ALT_USING_UNIT => ZVCStringTable.GetString("SI_PF_RECALL_ERROR_ALT_USING_UNIT");
    public static string GET_STRING_RECALL_FINAL_CHECK_POPUP_DATE => ZVCStringTable.GetString("SI_PF_RECALL_FINAL_CHECK_POPUP_DATE");
    public static string GET_STRING_RECALL_FINAL_CHECK_POPUP_DESC => ZVCStringTable.GetString("SI_PF_RECALL_FINAL_CHECK_POPUP_DESC");
    /// <summary>
    /// The operator warning has an SI_PF_ key, while the warnings for ships and units have SI_DP_
    /// ones.
    /// </summary>
    public static string GET_STRING_REMOVE_OPERATOR_WARNING => ZVCStringTable.GetString("SI_PF_REMOVE_OPERATOR_WARNING");
    public static string GET_STRING_REMOVE_SHIP => ZVCStringTable.GetString("SI_DP_REMOVE_SHIP");
    public static string GET_STRING_REMOVE_SHIP_NO_EXIST_SHIP => ZVCStringTable.GetString("SI_DP_REMOVE_SHIP_NO_EXIST_SHIP");
    public static string GET_STRING_REMOVE_SHIP_SELECT => ZVCStringTable.GetString("SI_DP_REMOVE_SHIP_SELECT");
    public static string GET_STRING_REMOVE_SHIP_WARNING_MSG => ZVCStringTable.GetString("SI_DP_REMOVE_SHIP_WARNING_MSG");
    public static string GET_STRING_REMOVE_UNIT => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT");
    /// <summary>
    /// ZVCPacketSender.MayLeave uses the same key as the first argument of its boxes, but passes
    /// the key itself and not this text.
    /// </summary>
    public static string GET_STRING_REMOVE_UNIT_FAIL => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_FAIL");
    /// <summary>
    /// This key and those for locked, main unit and world map leader also stand in
    /// ZVCPacketSender.RemovalRefusalKey, so a renamed key has to change there too.
    /// </summary>
    public static string GET_STRING_REMOVE_UNIT_FAIL_IN_DECK => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_FAIL_IN_DECK");
    public static string GET_STRING_REMOVE_UNIT_FAIL_LOCKED => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_FAIL_LOCKED");
    public static string GET_STRING_REMOVE_UNIT_FAIL_MAINUNIT => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_FAIL_MAINUNIT");
    public static string GET_STRING_REMOVE_UNIT_FAIL_WORLDMAP_LEADER => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_FAIL_WORLDMAP_LEADER");
    /// <summary>
    /// The matching texts for trophies and units have SI_DP_ keys, so do not build this one by
    /// swapping the last word.
    /// </summary>
    public static string GET_STRING_REMOVE_UNIT_NO_EXIST_OPERATOR => ZVCStringTable.GetString("SI_PF_REMOVE_UNIT_NO_EXIST_OPERATOR");
    public static string GET_STRING_REMOVE_UNIT_NO_EXIST_TROPHY => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_NO_EXIST_TROPHY");
    public static string GET_STRING_REMOVE_UNIT_NO_EXIST_UNIT => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_NO_EXIST_UNIT");
    public static string GET_STRING_REMOVE_UNIT_SELECT => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_SELECT");
    public static string GET_STRING_REMOVE_UNIT_WARNING => ZVCStringTable.GetString("SI_DP_REMOVE_UNIT_WARNING");
    public static string GET_STRING_REVIEW_BAN => ZVCStringTable.GetString("SI_DP_REVIEW_BAN");
    public static string GET_STRING_REVIEW_BANNED_CONTENT => ZVCStringTable.GetString("SI_DP_REVIEW_BANNED_CONTENT");
    public static string GET_STRING_REVIEW_BAN_CANCEL_DESC => ZVCStringTable.GetString("SI_DP_REVIEW_BAN_CANCEL_DESC");
    public static string GET_STRING_REVIEW_BAN_DESC => ZVCStringTable.GetString("SI_DP_REVIEW_BAN_DESC");
    public static string GET_STRING_REVIEW_DELETE => ZVCStringTable.GetString("SI_DP_REVIEW_DELETE");
    /// <summary>
    /// One entry for the full phrase, since joining two translated words would not give the right
    /// word order in every language.
    /// </summary>
    public static string GET_STRING_REVIEW_DELETE_AND_WRITE => ZVCStringTable.GetString("SI_DP_REVIEW_DELETE_AND_WRITE");
    public static string GET_STRING_REVIEW_IS_ALREADY_DELETE => ZVCStringTable.GetString("SI_DP_REVIEW_IS_ALREADY_DELETE");
    public static string GET_STRING_REVIEW_UNBAN => ZVCStringTable.GetString("SI_DP_REVIEW_UNBAN");
    /// <summary>
    /// The caller puts in the count: a text of "{0} hits" with 3 would read "3 hits".
    /// </summary>
    public static string GET_STRING_SKILL_ATTACK_COUNT_ONE_PARAM => ZVCStringTable.GetString("SI_DP_SKILL_ATTACK_COUNT_ONE_PARAM");
    /// <summary>
    /// Shorter and longer cooldowns are two texts and not one with a sign, so choose by the
    /// direction of the change.
    /// </summary>
    public static string GET_STRING_SKILL_COOLTIME_DEC => ZVCStringTable.GetString("SI_DP_SKILL_COOLTIME_DEC");
    public static string GET_STRING_SKILL_COOLTIME_INC => ZVCStringTable.GetString("SI_DP_SKILL_COOLTIME_INC");
    public static string GET_STRING_SKILL_TRAINING_COMPLETE => ZVCStringTable.GetString("SI_DP_SKILL_TRAINING_COMPLETE");
    /// <summary>
    /// A Korean literal and not a lookup, so the chosen language has no effect on it.
    /// </summary>
    public static string GET_STRING_SKILL_TRAIN_POPUP => "스킬 훈련 메뉴";
    /// <summary>
    /// The key repeats GET_STRING after SI_PF_, as it does for the variation grade; the other skin
    /// grades have plain SI_DP_SKIN_GRADE_ keys.
    /// </summary>
    public static string GET_STRING_SKIN => ZVCStringTable.GetString("SI_PF_GET_STRING_SKIN");
    public static string GET_STRING_SKIN_GRADE_NORMAL => ZVCStringTable.GetString("SI_DP_SKIN_GRADE_NORMAL");
    public static string GET_STRING_SKIN_GRADE_PREMIUM => ZVCStringTable.GetString("SI_DP_SKIN_GRADE_PREMIUM");
    public static string GET_STRING_SKIN_GRADE_RARE => ZVCStringTable.GetString("SI_DP_SKIN_GRADE_RARE");
    public static string GET_STRING_SKIN_GRADE_VARIATION => ZVCStringTable.GetString("SI_PF_GET_STRING_SKIN_GRADE_VARIATION");
    public static string GET_STRING_SKIN_LOCK => ZVCStringTable.GetString("SI_DP_SKIN_LOCK");
    public static string GET_STRING_SKIN_ONE_PARAM => ZVCStringTable.GetString("SI_DP_SKIN_ONE_PARAM");
    public static string GET_STRING_SKIN_STORY_REPLAY_CONFIRM => ZVCStringTable.GetString("SI_DP_SKIN_STORY_REPLAY_CONFIRM");
    /// <summary>
    /// The sort members are labels only and carry no order or comparison, so a new way of sorting
    /// needs its code elsewhere.
    /// </summary>
    public static string GET_STRING_SORT_ATTACK => ZVCStringTable.GetString("SI_DP_SORT_ATTACK");
    public static string GET_STRING_SORT_COST => ZVCStringTable.GetString("SI_DP_SORT_COST");
    public static string GET_STRING_SORT_CRAFTABLE => ZVCStringTable.GetString("SI_DP_SORT_CRAFTABLE");
    public static string GET_STRING_SORT_CRIT => ZVCStringTable.GetString("SI_DP_SORT_CRIT");
    public static string GET_STRING_SORT_DEFENSE => ZVCStringTable.GetString("SI_DP_SORT_DEFENSE");
    public static string GET_STRING_SORT_ENHANCE => ZVCStringTable.GetString("SI_DP_SORT_ENHANCE");
    public static string GET_STRING_SORT_ENHANCE_PROGRESS => ZVCStringTable.GetString("SI_DP_SORT_ENHANCE_PROGRESS");
    public static string GET_STRING_SORT_EVADE => ZVCStringTable.GetString("SI_DP_SORT_EVADE");
    /// <summary>
    /// The property has FAVORITE and the key FAVOURITE, so a search for one spelling misses the
    /// other.
    /// </summary>
    public static string GET_STRING_SORT_FAVORITE => ZVCStringTable.GetString("SI_DP_SORT_FAVOURITE");
    public static string GET_STRING_SORT_HEALTH => ZVCStringTable.GetString("SI_DP_SORT_HEALTH");
    public static string GET_STRING_SORT_HIT => ZVCStringTable.GetString("SI_DP_SORT_HIT");
    public static string GET_STRING_SORT_IDX => ZVCStringTable.GetString("SI_DP_SORT_IDX");
    /// <summary>
    /// Reads the sort popup's own list entry, as the place type does, and not an SI_DP_SORT_ key.
    /// </summary>
    public static string GET_STRING_SORT_INTERIOR_POINT => ZVCStringTable.GetString("SI_PF_POPUP_SORT_LIST_INTERIOR");
    public static string GET_STRING_SORT_LEVEL => ZVCStringTable.GetString("SI_DP_SORT_LEVEL");
    /// <summary>
    /// Takes the lab menu's transcendence text. GET_STRING_SORT_TRANSCENDENCE is a different label
    /// with its own SI_DP_SORT_ key.
    /// </summary>
    public static string GET_STRING_SORT_LIMIT_BREAK_PROGRESS => ZVCStringTable.GetString("SI_PF_BASE_MENU_LAB_TRANSCENDENCE_TEXT");
    public static string GET_STRING_SORT_LOGIN_TIME => ZVCStringTable.GetString("SI_DP_SORT_LOGIN_TIME");
    public static string GET_STRING_SORT_LOYALTY => ZVCStringTable.GetString("SI_DP_SORT_LOYALTY");
    public static string GET_STRING_SORT_PLACE_TYPE => ZVCStringTable.GetString("SI_PF_POPUP_SORT_LIST_PLACE_TYPE");
    public static string GET_STRING_SORT_PLAYER_LEVEL => ZVCStringTable.GetString("SI_DP_SORT_PLAYER_LEVEL");
    /// <summary>
    /// The key is spelled POWER, unlike the property, so searching for the key's word does not find
    /// the callers.
    /// </summary>
    public static string GET_STRING_SORT_POPWER => ZVCStringTable.GetString("SI_DP_SORT_POWER");
    public static string GET_STRING_SORT_RARITY => ZVCStringTable.GetString("SI_DP_SORT_RARITY");
    /// <summary>
    /// Borrows the entry for scout pieces in hand, so rewording that entry changes this sort label
    /// too.
    /// </summary>
    public static string GET_STRING_SORT_SCOUT_PROGRESS => ZVCStringTable.GetString("SI_PF_PERSONNEL_SCOUT_PIECE_HAVE");
    public static string GET_STRING_SORT_SETOPTION => ZVCStringTable.GetString("SI_PF_SORT_EQUIP_SET_OPTION");
    /// <summary>
    /// The keys for dungeon and warfare put SQUAD last, and the one for PVP says GAUNTLET without
    /// SQUAD.
    /// </summary>
    public static string GET_STRING_SORT_SQUAD_DUNGEON => ZVCStringTable.GetString("SI_DP_SORT_DUNGEON_SQUAD");
    public static string GET_STRING_SORT_SQUAD_PVP => ZVCStringTable.GetString("SI_DP_SORT_GAUNTLET");
    public static string GET_STRING_SORT_SQUAD_WARFARE => ZVCStringTable.GetString("SI_DP_SORT_WARFARE_SQUAD");
    public static string GET_STRING_SORT_TIER => ZVCStringTable.GetString("SI_DP_SORT_TIER");
    public static string GET_STRING_SORT_TRANSCENDENCE => ZVCStringTable.GetString("SI_DP_SORT_TRANSCENDENCE");
    public static string GET_STRING_SORT_UID => ZVCStringTable.GetString("SI_DP_SORT_UID");
    public static string GET_STRING_UNIT_BAN_COST => ZVCStringTable.GetString("SI_DP_UNIT_BAN_COST");
    public static string GET_STRING_UNIT_INFO => ZVCStringTable.GetString("SI_DP_UNIT_INFO");
    /// <summary>
    /// A plain literal that stays the same in every language and is not looked up.
    /// </summary>
    public static string GET_STRING_UNIT_INFO_DETAIL => "UnitInfoDetail";
    public static string GET_STRING_UNIT_REVIEW => ZVCStringTable.GetString("SI_DP_UNIT_REVIEW");
    public static string GET_STRING_UNIT_REVIEW_SCORE_VOTE_ONE_PARAM => ZVCStringTable.GetString("SI_DP_UNIT_REVIEW_SCORE_VOTE_ONE_PARAM");
    /// <summary>
    /// This and the text without PLUS each take one value. Any sign has to be in the table text or
    /// in what the caller passes.
    /// </summary>
    public static string GET_STRING_UNIT_REVIEW_SCORE_VOTE_PLUS_ONE_PARAM =>
        ZVCStringTable.GetString("SI_DP_UNIT_REVIEW_SCORE_VOTE_PLUS_ONE_PARAM");
    public static string GET_STRING_UNIT_ROLE_INFO => ZVCStringTable.GetString("SI_DP_UNIT_ROLE_INFO");
    public static string GET_STRING_UNIT_SELECT => ZVCStringTable.GetString("SI_DP_UNIT_SELECT");
    /// <summary>
    /// The key speaks of CHOICE_ALREADY_HAVE, and no count goes in here, so the number comes from
    /// the caller.
    /// </summary>
    public static string GET_STRING_UNIT_SELECT_HAVE_COUNT => ZVCStringTable.GetString("SI_DP_CHOICE_ALREADY_HAVE");
    public static string GET_STRING_UNIT_SELECT_IMPOSSIBLE_DUPLICATE_ORGANIZE =>
        ZVCStringTable.GetString("SI_DP_UNIT_SELECT_IMPOSSIBLE_DUPLICATE_ORGANIZE");
    public static string GET_STRING_UNIT_SELECT_MAIN => ZVCStringTable.GetString("SI_DP_UNIT_SELECT_MAIN");
    /// <summary>
    /// Operators have an SI_PF_OPERATOR_ key here, while ships, trophies and units keep to
    /// SI_DP_UNIT_SELECT_.
    /// </summary>
    public static string GET_STRING_UNIT_SELECT_OPERATOR_NO_EXIST =>
        ZVCStringTable.GetString("SI_PF_OPERATOR_UNIT_SELECT_OPERATOR_NO_EXIST");
    public static string GET_STRING_UNIT_SELECT_SHIP_COUNT => ZVCStringTable.GetString("SI_DP_UNIT_SELECT_SHIP_COUNT");
    public static string GET_STRING_UNIT_SELECT_SHIP_NO_EXIST => ZVCStringTable.GetString("SI_DP_UNIT_SELECT_SHIP_NO_EXIST");
    public static string GET_STRING_UNIT_SELECT_SUB_MAIN => ZVCStringTable.GetString("SI_DP_UNIT_SELECT_SUB_MAIN");
    public static string GET_STRING_UNIT_SELECT_TROPHY_NO_EXIST => ZVCStringTable.GetString("SI_DP_UNIT_SELECT_TROPHY_NO_EXIST");
    public static string GET_STRING_UNIT_SELECT_UNIT_COUNT => ZVCStringTable.GetString("SI_DP_UNIT_SELECT_UNIT_COUNT");
    public static string GET_STRING_UNIT_SELECT_UNIT_NO_EXIST => ZVCStringTable.GetString("SI_DP_UNIT_SELECT_UNIT_NO_EXIST");
    /// <summary>
    /// Expects one value from the caller, as the names ending in ONE_PARAM do throughout.
    /// </summary>
    public static string GET_STRING_UNIT_SKILL_INFO_ONE_PARAM => ZVCStringTable.GetString("SI_DP_UNIT_SKILL_INFO_ONE_PARAM");
    /// <summary>
    /// Separate from GET_STRING_UNIT_BAN_COST; which of the two cost texts applies is settled
    /// before either is read.
    /// </summary>
    public static string GET_STRING_UNIT_UP_COST => ZVCStringTable.GetString("SI_DP_UNIT_UP_COST");
}
