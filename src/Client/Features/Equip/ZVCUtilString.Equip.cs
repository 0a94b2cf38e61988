/*
 * Gives names to the equipment, inventory and factory texts, so that callers don't repeat string
 * keys. Each property asks ZVCStringTable by a fixed key at every access and keeps nothing, so the
 * answer is whatever the table gives at that moment. A property can be renamed freely along with
 * its callers, but its key has to match the table letter for letter, and the compiler doesn't
 * check that. Several keys differ from the property's name, so look at the key itself before
 * searching the table.
 */
namespace Veltrane.Client;

/// <remarks>Equipment and the factory.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>
    /// EQUIP, MISC, SHIP and UNIT each have three texts: this one, a confirm and a recheck. A new
    /// kind needs all three. The word TITLE stands only in the key.
    /// </summary>
    public static string GET_STRING_CHOICE_EQUIP => ZVCStringTable.GetString("SI_DP_CHOICE_TITLE_EQUIP");
    public static string GET_STRING_CHOICE_EQUIP_CONFIRM => ZVCStringTable.GetString("SI_DP_CHOICE_EQUIP_CONFIRM");
    /// <summary>
    /// The key says CONFIRM_RECHECK where the property says RECHECK, and the same holds for the
    /// other three kinds.
    /// </summary>
    public static string GET_STRING_CHOICE_EQUIP_RECHECK => ZVCStringTable.GetString("SI_DP_CHOICE_EQUIP_CONFIRM_RECHECK");
    public static string GET_STRING_CHOICE_MISC => ZVCStringTable.GetString("SI_DP_CHOICE_TITLE_MISC");
    public static string GET_STRING_CHOICE_MISC_CONFIRM => ZVCStringTable.GetString("SI_DP_CHOICE_MISC_CONFIRM");
    public static string GET_STRING_CHOICE_MISC_RECHECK => ZVCStringTable.GetString("SI_DP_CHOICE_MISC_CONFIRM_RECHECK");
    /// <summary>
    /// A template, not a finished text: ChangeEquip runs it through string.Format with the
    /// position's name. A stray brace or a placeholder beyond {0} in the table would make that call
    /// throw.
    /// </summary>
    public static string GET_STRING_CHOICE_ONE_PARAM => ZVCStringTable.GetString("SI_DP_CHOICE_ONE_PARAM");
    /// <summary>
    /// Names no kind, unlike the recheck texts around it, so one wording has to fit wherever it is
    /// used.
    /// </summary>
    public static string GET_STRING_CHOICE_RECHECK_DECISION => ZVCStringTable.GetString("SI_DP_CHOICE_RECHECK_DECISION");
    public static string GET_STRING_CHOICE_SHIP => ZVCStringTable.GetString("SI_DP_CHOICE_TITLE_SHIP");
    public static string GET_STRING_CHOICE_SHIP_CONFIRM => ZVCStringTable.GetString("SI_DP_CHOICE_SHIP_CONFIRM");
    public static string GET_STRING_CHOICE_SHIP_RECHECK => ZVCStringTable.GetString("SI_DP_CHOICE_SHIP_CONFIRM_RECHECK");
    public static string GET_STRING_CHOICE_UNIT => ZVCStringTable.GetString("SI_DP_CHOICE_TITLE_UNIT");
    public static string GET_STRING_CHOICE_UNIT_CONFIRM => ZVCStringTable.GetString("SI_DP_CHOICE_UNIT_CONFIRM");
    public static string GET_STRING_CHOICE_UNIT_RECHECK => ZVCStringTable.GetString("SI_DP_CHOICE_UNIT_CONFIRM_RECHECK");
    /// <summary>
    /// The only key here that starts with SI_TOAST, so it is not found among the SI_DP equipment
    /// texts.
    /// </summary>
    public static string GET_STRING_EQUIP_ACC_2_LOCKED_DESC => ZVCStringTable.GetString("SI_TOAST_EQUIP_SLOT_ACC2_IS_LOCKED");
    public static string GET_STRING_EQUIP_BREAK_UP => ZVCStringTable.GetString("SI_DP_EQUIP_BREAK_UP");
    public static string GET_STRING_EQUIP_BREAK_UP_NO_EXIST_EQUIP => ZVCStringTable.GetString("SI_DP_EQUIP_BREAK_UP_NO_EXIST_EQUIP");
    public static string GET_STRING_EQUIP_BREAK_UP_WARNING => ZVCStringTable.GetString("SI_DP_EQUIP_BREAK_UP_WARNING");
    public static string GET_STRING_EQUIP_OPTION_1 => ZVCStringTable.GetString("SI_PF_FQUIP_OPTION_1");
    public static string GET_STRING_EQUIP_OPTION_2 => ZVCStringTable.GetString("SI_PF_EQUIP_OPTION_2");
    /// <summary>
    /// The main and set options have keys of their own beside the two numbered ones, so the four
    /// can't be built from a number alone.
    /// </summary>
    public static string GET_STRING_EQUIP_OPTION_MAIN => ZVCStringTable.GetString("SI_PF_EQUIP_OPTION_MAIN");
    public static string GET_STRING_EQUIP_OPTION_SET => ZVCStringTable.GetString("SI_PF_EQUIP_OPTION_SET");
    public static string GET_STRING_EQUIP_POTENTIAL_CANNOT_OPEN => ZVCStringTable.GetString("SI_DP_EQUIP_POTENTIAL_CANNOT_OPEN");
    public static string GET_STRING_EQUIP_POTENTIAL_OPEN_ENABLE => ZVCStringTable.GetString("SI_DP_EQUIP_POTENTIAL_OPEN_ENABLE");
    /// <summary>
    /// GetPotentialStatText returns this in place of a name and amount when no socket is open, so
    /// it has to make sense alone on a stat line.
    /// </summary>
    public static string GET_STRING_EQUIP_POTENTIAL_OPEN_REQUIRED => ZVCStringTable.GetString("SI_DP_EQUIP_POTENTIAL_OPEN_REQUIRED");
    /// <summary>
    /// The required level is not added here; the property returns the table's text as it stands.
    /// </summary>
    public static string GET_STRING_EQUIP_POTENTIAL_REQUIRED_ENCHANT_LV =>
        ZVCStringTable.GetString("SI_DP_EQUIP_POTENTIAL_REQUIRED_ENCHANT_LV");
    /// <summary>
    /// CONTENT in the property is DESC in the key, and the title below uses the bare key. Take care
    /// not to swap the two when editing.
    /// </summary>
    public static string GET_STRING_EQUIP_PRESET_ADD_CONTENT => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_ADD_DESC");
    public static string GET_STRING_EQUIP_PRESET_ADD_TITLE => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_ADD");
    public static string GET_STRING_EQUIP_PRESET_APPLY_SLOT_LOCKED => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_APPLY_SLOT_LOCKED");
    public static string GET_STRING_EQUIP_PRESET_DIFFERENT_POSITION => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_DIFFERENT_POSITION");
    public static string GET_STRING_EQUIP_PRESET_DIFFERENT_TYPE => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_DIFFERENT_TYPE");
    public static string GET_STRING_EQUIP_PRESET_NAME => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_NAME");
    public static string GET_STRING_EQUIP_PRESET_NONE => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_NONE");
    /// <summary>
    /// The key speaks of LIST_SAVE, not of order or warning. It is a different text from the
    /// SAVE_DESC one two lines further down.
    /// </summary>
    public static string GET_STRING_EQUIP_PRESET_ORDER_SAVE_WARNING => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_LIST_SAVE_DESC");
    public static string GET_STRING_EQUIP_PRESET_PRIVATE_EQUIP => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_PRIVATE_EQUIP");
    /// <summary>
    /// Pairs with SI_DP_EQUIP_PRESET_SAVE_DESC; as with the add text, CONTENT here stands for DESC
    /// in the key.
    /// </summary>
    public static string GET_STRING_EQUIP_PRESET_SAVE_CONTENT => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_SAVE_DESC");
    public static string GET_STRING_EQUIP_PRESET_SLOT_FULL => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_SLOT_FULL");
    public static string GET_STRING_EQUIP_PRESET_UNIT_EQUIP_EMPTY => ZVCStringTable.GetString("SI_DP_EQUIP_PRESET_UNIT_EQUIP_EMPTY");
    /// <summary>
    /// The two accessory places are told apart by the number at the end, which stands in both
    /// property and key. The key has WHERE and SLOT in place of SELECT.
    /// </summary>
    public static string GET_STRING_EQUIP_SELECT_ACC_1 => ZVCStringTable.GetString("SI_DP_EQUIP_WHERE_ACC_SLOT_1");
    public static string GET_STRING_EQUIP_SELECT_ACC_2 => ZVCStringTable.GetString("SI_DP_EQUIP_WHERE_ACC_SLOT_2");
    public static string GET_STRING_FACTORY_HIDDEN_OPTION_TITLE => ZVCStringTable.GetString("SI_PF_FACTORY_HIDDEN_OPTION_TITLE");
    public static string GET_STRING_FACTORY_UPGRADE_COMPLETE => ZVCStringTable.GetString("SI_PF_FACTORY_UPGRADE_COMPLETE");
    public static string GET_STRING_FACTORY_UPGRADE_CONFIRM_POPUP => ZVCStringTable.GetString("SI_PF_FACTORY_UPGRADE_CONFIRM_POPUP");
    /// <summary>
    /// One word apart from the MAIN_SUB tooltip below, but with a separate key, so a change to one
    /// text leaves the other alone.
    /// </summary>
    public static string GET_STRING_FACTORY_UPGRADE_MAIN_OPTION_TOOLTIP =>
        ZVCStringTable.GetString("SI_PF_FACTORY_UPGRADE_MAIN_OPTION_TOOLTIP");
    public static string GET_STRING_FACTORY_UPGRADE_MAIN_SUB_TOOLTIP => ZVCStringTable.GetString("SI_PF_FACTORY_UPGRADE_MAIN_SUB_TOOLTIP");
    public static string GET_STRING_FACTORY_UPGRADE_OPTION_SUCCESSION =>
        ZVCStringTable.GetString("SI_PF_FACTORY_UPGRADE_OPTION_SUCCESSION");
    public static string GET_STRING_FACTORY_UPGRADE_TITLE => ZVCStringTable.GetString("SI_PF_FACTORY_UPGRADE_TITLE");
    /// <summary>
    /// The only filter text here with an SI_DP key; the option filters that follow use SI_PF.
    /// </summary>
    public static string GET_STRING_FILTER_ALL => ZVCStringTable.GetString("SI_DP_FILTER_ALL");
    public static string GET_STRING_FILTER_EQUIP_OPTION_SEARCH => ZVCStringTable.GetString("SI_PF_FILTER_EQUIP_OPTION_SEARCH");
    public static string GET_STRING_FILTER_EQUIP_TYPE_STAT_MAIN => ZVCStringTable.GetString("SI_PF_FILTER_EQUIP_TYPE_STAT_MAIN");
    public static string GET_STRING_FILTER_EQUIP_TYPE_STAT_SET => ZVCStringTable.GetString("SI_PF_FILTER_EQUIP_TYPE_STAT_SET");
    /// <summary>
    /// SUB1 and SUB2 are written without an underscore in property and key alike, unlike OPTION_1
    /// and OPTION_2 above.
    /// </summary>
    public static string GET_STRING_FILTER_EQUIP_TYPE_STAT_SUB1 => ZVCStringTable.GetString("SI_PF_FILTER_EQUIP_TYPE_STAT_SUB1");
    public static string GET_STRING_FILTER_EQUIP_TYPE_STAT_SUB2 => ZVCStringTable.GetString("SI_PF_FILTER_EQUIP_TYPE_STAT_SUB2");
    public static string GET_STRING_FORGE => ZVCStringTable.GetString("SI_DP_FORGE");
    public static string GET_STRING_FORGE_CRAFT => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT");
    public static string GET_STRING_FORGE_CRAFT_COMPLETED_TEXT => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_COMPLETED_TEXT");
    /// <summary>
    /// Wording and symbol for an infinite count are separate entries, so both need attention if the
    /// way of showing it changes.
    /// </summary>
    public static string GET_STRING_FORGE_CRAFT_COUNT_INFINITE => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_COUNT_INFINITE");
    public static string GET_STRING_FORGE_CRAFT_COUNT_INFINITE_SYMBOL =>
        ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_COUNT_INFINITE_SYMBOL");
    public static string GET_STRING_FORGE_CRAFT_ING_TEXT => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_ING_TEXT");
    public static string GET_STRING_FORGE_CRAFT_ITEM_NO_FOUND => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_ITEM_NO_FOUND");
    public static string GET_STRING_FORGE_CRAFT_MOLD => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_MOLD");
    public static string GET_STRING_FORGE_CRAFT_MOLD_DESC => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_MOLD_DESC");
    public static string GET_STRING_FORGE_CRAFT_POPUP => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_POPUP");
    public static string GET_STRING_FORGE_CRAFT_POPUP_TITLE => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_POPUP_TITLE");
    public static string GET_STRING_FORGE_CRAFT_SLOT_ADD => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_SLOT_ADD");
    /// <summary>
    /// ONE_PARAM and TWO_PARAM tell callers how many values to supply. string.Format throws if the
    /// text asks for more values than it gets, but silently ignores extra ones, so a wrong choice
    /// between these two may go unnoticed.
    /// </summary>
    public static string GET_STRING_FORGE_CRAFT_USE_MISC_ONE_PARAM => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_USE_MISC_ONE_PARAM");
    public static string GET_STRING_FORGE_CRAFT_USE_MISC_TWO_PARAM => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_USE_MISC_TWO_PARAM");
    public static string GET_STRING_FORGE_CRAFT_WAIT_NAME => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_WAIT_NAME");
    public static string GET_STRING_FORGE_CRAFT_WAIT_TEXT => ZVCStringTable.GetString("SI_DP_FORGE_CRAFT_WAIT_TEXT");
    public static string GET_STRING_FORGE_ENCHANT_ALREADY_MAX => ZVCStringTable.GetString("SI_DP_FORGE_ENCHANT_ALREADY_MAX");
    /// <summary>
    /// The level has to be filled in by the caller. Shown directly, the text would still have its
    /// placeholder.
    /// </summary>
    public static string GET_STRING_FORGE_ENCHANT_LEVEL_ONE_PARAM => ZVCStringTable.GetString("SI_DP_FORGE_ENCHANT_LEVEL_ONE_PARAM");
    public static string GET_STRING_FORGE_ENCHANT_NEED_CONSUME => ZVCStringTable.GetString("SI_DP_FORGE_ENCHANT_NEED_CONSUME");
    public static string GET_STRING_FORGE_ENCHANT_NO_EXIST_CONSUME => ZVCStringTable.GetString("SI_DP_FORGE_ENCHANT_NO_EXIST_CONSUME");
    /// <summary>
    /// The key is shorter than the property: OPTION_CHANGE is missing from it. The title below is
    /// shortened in the same way.
    /// </summary>
    public static string GET_STRING_FORGE_SET_OPTION_CHANGE_POPUP_CONFIRM_DESC =>
        ZVCStringTable.GetString("SI_DP_FORGE_SET_POPUP_CONFIRM_DESC");
    public static string GET_STRING_FORGE_SET_OPTION_CHANGE_POPUP_CONFIRM_TITLE =>
        ZVCStringTable.GetString("SI_DP_FORGE_SET_POPUP_CONFIRM_TITLE");
    /// <summary>
    /// Its key has SET where the general exit text further down has TUNING, so leaving the two
    /// kinds of tuning can be worded differently.
    /// </summary>
    public static string GET_STRING_FORGE_SET_OPTION_TUNING_EXIT_CONFIRM => ZVCStringTable.GetString("SI_DP_FORGE_SET_EXIT_CONFIRM");
    public static string GET_STRING_FORGE_TUNING_COMPLETE => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_COMPLETE");
    /// <summary>
    /// Needs two values in the order the table's text expects them. Swapping the arguments raises
    /// no error, only a wrong sentence.
    /// </summary>
    public static string GET_STRING_FORGE_TUNING_CONFIRM_DESC_TWO_PARAM =>
        ZVCStringTable.GetString("SI_DP_FORGE_TUNING_CONFIRM_DESC_TWO_PARAM");
    public static string GET_STRING_FORGE_TUNING_CONFIRM_TITLE => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_CONFIRM_TITLE");
    public static string GET_STRING_FORGE_TUNING_EXIT_CONFIRM => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_EXIT_CONFIRM");
    public static string GET_STRING_FORGE_TUNING_FAIL => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_FAIL");
    /// <summary>
    /// The only forge text here with an SI_PF key; those around it use SI_DP.
    /// </summary>
    public static string GET_STRING_FORGE_TUNING_HAS_RESERVED_EQUIP_TUNING =>
        ZVCStringTable.GetString("SI_PF_FORGE_TUNING_HAS_RESERVED_EQUIP_TUNING");
    public static string GET_STRING_FORGE_TUNING_PRECISION_ONE_PARAM => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_PRECISION_ONE_PARAM");
    /// <summary>
    /// The key leaves out TUNING and groups this with the other SI_DP_FORGE_SET texts, as does the
    /// cannot-change text below.
    /// </summary>
    public static string GET_STRING_FORGE_TUNING_SET_NO_OPTION => ZVCStringTable.GetString("SI_DP_FORGE_SET_NO_OPTION");
    public static string GET_STRING_FORGE_TUNING_SET_OPTION_CANNOT_CHANGE => ZVCStringTable.GetString("SI_DP_FORGE_SET_CANNOT_CHANGE");
    /// <summary>
    /// Base, change, current and result are four separate entries, so a new column in that
    /// comparison needs its own key.
    /// </summary>
    public static string GET_STRING_FORGE_TUNING_STAT_BASE => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_STAT_BASE");
    public static string GET_STRING_FORGE_TUNING_STAT_CHANGE => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_STAT_CHANGE");
    public static string GET_STRING_FORGE_TUNING_STAT_CURRENT => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_STAT_CURRENT");
    public static string GET_STRING_FORGE_TUNING_STAT_RESULT => ZVCStringTable.GetString("SI_DP_FORGE_TUNING_STAT_RESULT");
    /// <summary>
    /// The double N is in the key as well, so renaming the property must leave the string as it is.
    /// </summary>
    public static string GET_STRING_FORGE_TUNNING => ZVCStringTable.GetString("SI_DP_FORGE_TUNNING");
    /// <summary>
    /// Dive and warfare each have their own refusal, so callers need to know which of them blocks
    /// the tuning.
    /// </summary>
    public static string GET_STRING_IMPOSSIBLE_TUNING_BY_DIVE => ZVCStringTable.GetString("SI_PF_IMPOSSIBLE_TUNING_BY_DIVE");
    public static string GET_STRING_IMPOSSIBLE_TUNING_BY_WARFARE => ZVCStringTable.GetString("SI_PF_IMPOSSIBLE_TUNING_BY_WARFARE");
    /// <summary>
    /// Property and key are spelled differently, so searching for the key's words finds this line
    /// but not its callers.
    /// </summary>
    public static string GET_STRING_INVEITORY_OPERATOR_TITLE => ZVCStringTable.GetString("SI_PF_INVENTORY_OPERATOR_TITLE");
    public static string GET_STRING_INVEN => ZVCStringTable.GetString("SI_DP_INVEN");
    public static string GET_STRING_INVENTORY_EQUIP => ZVCStringTable.GetString("SI_DP_INVENTORY_EQUIP");
    /// <summary>
    /// The operator texts have SI_PF keys, while equip, ship and unit in the same INVENTORY group
    /// have SI_DP.
    /// </summary>
    public static string GET_STRING_INVENTORY_OPERATOR_ADD_DESC => ZVCStringTable.GetString("SI_PF_INVENTORY_OPERATOR_ADD_DESC");
    public static string GET_STRING_INVENTORY_OPERATOR_ADD_FULL => ZVCStringTable.GetString("SI_PF_INVENTORY_OPERATOR_ADD_FULL");
    public static string GET_STRING_INVENTORY_SHIP => ZVCStringTable.GetString("SI_DP_INVENTORY_SHIP");
    public static string GET_STRING_INVENTORY_UNIT => ZVCStringTable.GetString("SI_DP_INVENTORY_UNIT");
    public static string GET_STRING_INVEN_EQUIP_CHANGE_WARNING => ZVCStringTable.GetString("SI_DP_INVEN_EQUIP_CHANGE_WARNING");
    public static string GET_STRING_INVEN_EQUIP_NO_EXIST => ZVCStringTable.GetString("SI_DP_INVEN_EQUIP_NO_EXIST");
    public static string GET_STRING_INVEN_EQUIP_SELECT => ZVCStringTable.GetString("SI_DP_INVEN_EQUIP_SELECT");
    public static string GET_STRING_INVEN_GIVE_RANDOM_OPTION => ZVCStringTable.GetString("SI_DP_INVEN_GIVE_RANDOM_OPTION");
    public static string GET_STRING_INVEN_MISC_NO_EXIST => ZVCStringTable.GetString("SI_DP_INVEN_MISC_NO_EXIST");
    /// <summary>
    /// The key belongs to the stat short names, so this text stands where a stat's name would and
    /// should stay about as short.
    /// </summary>
    public static string GET_STRING_INVEN_RANDOM_OPTION => ZVCStringTable.GetString("SI_DP_STAT_SHORT_NAME_FOR_INVEN_EQUIP_RANDOM_OPTION");
    public static string GET_STRING_INVEN_THERE_IS_NO_UNIT_TO_EQUIP => ZVCStringTable.GetString("SI_DP_INVEN_THERE_IS_NO_UNIT_TO_EQUIP");
    public static string GET_STRING_SETOPTION_CHANGE_NOTICE => ZVCStringTable.GetString("SI_PF_SETOPTION_CHANGE_NOTICE");
    /// <summary>
    /// OPTIN is spelled the same way in the key, here and in the next line, while the two slot
    /// texts after them have OPTION.
    /// </summary>
    public static string GET_STRING_TUNING_OPTIN_CAN_NOT_CHANGE => ZVCStringTable.GetString("SI_DP_TUNING_OPTIN_CAN_NOT_CHANGE");
    public static string GET_STRING_TUNING_OPTIN_NONE => ZVCStringTable.GetString("SI_DP_TUNING_OPTIN_NONE");
    public static string GET_STRING_TUNING_OPTION_SLOT_EXCLUSIVE => ZVCStringTable.GetString("SI_DP_TUNING_OPTION_SLOT_EXCLUSIVE");
    public static string GET_STRING_TUNING_OPTION_SLOT_OPTION => ZVCStringTable.GetString("SI_DP_TUNING_OPTION_SLOT_OPTION");
}
