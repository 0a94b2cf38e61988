namespace Veltrane.Client;

/// <remarks>The shop.</remarks>
public static partial class ZVCUtilString
{
    public static string GET_STRING_PURCHASE_POPUP_DESC => ZVCStringTable.GetString("SI_DP_PURCHASE_POPUP_DESC");
    public static string GET_STRING_PURCHASE_POPUP_TITLE => ZVCStringTable.GetString("SI_DP_PURCHASE_POPUP_TITLE");
    public static string GET_STRING_PURCHASE_REFUND_IMPOSSIBLE => ZVCStringTable.GetString("SI_DP_PURCHASE_REFUND_IMPOSSIBLE");
    public static string GET_STRING_QOB_BILLING_PAYMENT_FAIL => ZVCStringTable.GetString("SI_DP_QOB_BILLING_PAYMENT_FAIL");
    public static string GET_STRING_QOB_BILLING_PAYMENT_FAIL_DESC_1 => ZVCStringTable.GetString("SI_DP_QOB_BILLING_PAYMENT_FAIL_DESC_1");
    public static string GET_STRING_QOB_BILLING_PAYMENT_FAIL_DESC_2 => ZVCStringTable.GetString("SI_DP_QOB_BILLING_PAYMENT_FAIL_DESC_2");
    public static string GET_STRING_QOB_BILLING_RESTORE_FAIL => ZVCStringTable.GetString("SI_DP_QOB_BILLING_RESTORE_FAIL");
    public static string GET_STRING_QOB_BILLING_RESTORE_INVALID_WORK_DESC_1 =>
        ZVCStringTable.GetString("SI_DP_QOB_BILLING_RESTORE_INVALID_WORK_DESC_1");
    public static string GET_STRING_QOB_BILLING_RESTORE_INVALID_WORK_DESC_2 =>
        ZVCStringTable.GetString("SI_DP_QOB_BILLING_RESTORE_INVALID_WORK_DESC_2");
    public static string GET_STRING_QOB_BILLING_RESTORE_NETWORK_ISSUE_DESC_1 =>
        ZVCStringTable.GetString("SI_DP_QOB_BILLING_RESTORE_NETWORK_ISSUE_DESC_1");
    public static string GET_STRING_QOB_BILLING_RESTORE_NETWORK_ISSUE_DESC_2 =>
        ZVCStringTable.GetString("SI_DP_QOB_BILLING_RESTORE_NETWORK_ISSUE_DESC_2");
    public static string GET_STRING_QOB_BILLING_RESTORE_REQ_FAIL => ZVCStringTable.GetString("SI_DP_QOB_BILLING_RESTORE_REQ_FAIL");
    public static string GET_STRING_SHOP => ZVCStringTable.GetString("SI_DP_SHOP");
    public static string GET_STRING_SHOP_ACCOUNT_PURCHASE_COUNT_TWO_PARAM =>
        ZVCStringTable.GetString("SI_DP_SHOP_ACCOUNT_PURCHASE_COUNT_TWO_PARAM");
    public static string GET_STRING_SHOP_BEST => ZVCStringTable.GetString("SI_DP_SHOP_BEST");
    public static string GET_STRING_SHOP_BUY_ALL_DESC => ZVCStringTable.GetString("SI_DP_SHOP_BUY_ALL_DESC");
    public static string GET_STRING_SHOP_BUY_ALL_TITLE => ZVCStringTable.GetString("SI_DP_SHOP_BUY_ALL_TITLE");
    public static string GET_STRING_SHOP_BUY_SHORTCUT_TITLE => ZVCStringTable.GetString("SI_DP_ITEM_NOT_ENOUGH_PRODUCT_POPUP_DESC");
    public static string GET_STRING_SHOP_CHAIN_LOCKED => ZVCStringTable.GetString("SI_DP_SHOP_CHAIN_LOCKED");
    public static string GET_STRING_SHOP_CHAIN_NEXT_RESET_ONE_PARAM => ZVCStringTable.GetString("SI_DP_SHOP_CHAIN_NEXT_RESET_ONE_PARAM");
    public static string GET_STRING_SHOP_CHAIN_NEXT_RESET_ONE_PARAM_CLOSE =>
        ZVCStringTable.GetString("SI_DP_SHOP_CHAIN_NEXT_RESET_ONE_PARAM_CLOSE");
    public static string GET_STRING_SHOP_COMPLETE_PURCHASE => ZVCStringTable.GetString("SI_DP_SHOP_FIRST_PURCHASE");
    public static string GET_STRING_SHOP_DAY_PURCHASE_COUNT_TWO_PARAM =>
        ZVCStringTable.GetString("SI_DP_SHOP_DAY_PURCHASE_COUNT_TWO_PARAM");
    public static string GET_STRING_SHOP_FIRST_PURCHASE => ZVCStringTable.GetString("SI_DP_SHOP_FIRST_PURCHASE");
    public static string GET_STRING_SHOP_FREE => ZVCStringTable.GetString("SI_DP_SHOP_FREE");
    public static string GET_STRING_SHOP_LIMIT => ZVCStringTable.GetString("SI_DP_SHOP_LIMIT");
    public static string GET_STRING_SHOP_MONTH_PURCHASE_COUNT_TWO_PARAM =>
        ZVCStringTable.GetString("SI_DP_SHOP_MONTH_PURCHASE_COUNT_TWO_PARAM");
    public static string GET_STRING_SHOP_NEW => ZVCStringTable.GetString("SI_DP_SHOP_NEW");
    public static string GET_STRING_SHOP_NEXT_REFRESH_ONE_PARAM => ZVCStringTable.GetString("SI_DP_SHOP_NEXT_REFRESH_ONE_PARAM");
    public static string GET_STRING_SHOP_NOT_ENOUGH_REQUIREMENT => ZVCStringTable.GetString("SI_DP_SHOP_NOT_ENOUGH_REQUIREMENT");
    public static string GET_STRING_SHOP_NOT_REGISTED_PRODUCT => ZVCStringTable.GetString("SI_DP_SHOP_NOT_REGISTED_PRODUCT");
    public static string GET_STRING_SHOP_PACKAGE_INFO => ZVCStringTable.GetString("SI_DP_SHOP_PACKAGE_INFO");
    public static string GET_STRING_SHOP_POPULAR => ZVCStringTable.GetString("SI_DP_SHOP_POPULAR");
    public static string GET_STRING_SHOP_PURCHASE => ZVCStringTable.GetString("SI_DP_SHOP_PURCHASE");
    public static string GET_STRING_SHOP_PURCHASE_COUNT_TWO_PARAM => ZVCStringTable.GetString("SI_DP_SHOP_PURCHASE_COUNT_TWO_PARAM");
    public static string GET_STRING_SHOP_REMAIN_NUMBER_TWO_PARAM => ZVCStringTable.GetString("SI_DP_SHOP_REMAIN_NUMBER_TWO_PARAM");
    public static string GET_STRING_SHOP_SKIN_INFO => ZVCStringTable.GetString("SI_DP_SHOP_SKIN_INFO");
    public static string GET_STRING_SHOP_SKIN_STORY_MSG => ZVCStringTable.GetString("SI_DP_SHOP_SKIN_STORY_MSG");
    public static string GET_STRING_SHOP_SPECIAL => ZVCStringTable.GetString("SI_DP_SHOP_SPECIAL");
    public static string GET_STRING_SHOP_SUBSCRIBE_DAY_ENOUGH_DESC => ZVCStringTable.GetString("SI_DP_SHOP_SUBSCRIBE_DAY_ENOUGH_DESC");
    public static string GET_STRING_SHOP_SUPPLY_LIST_GET_FAIL => ZVCStringTable.GetString("SI_DP_SHOP_SUPPLY_LIST_GET_FAIL");
    public static string GET_STRING_SHOP_SUPPLY_LIST_INSTANTLY_REFRESH_REQ =>
        ZVCStringTable.GetString("SI_DP_SHOP_SUPPLY_LIST_INSTANTLY_REFRESH_REQ");
    public static string GET_STRING_SHOP_TIME_LIMIT => ZVCStringTable.GetString("SI_DP_SHOP_SALE_PERIOD");
    public static string GET_STRING_SHOP_WAS_NOT_ABLE_TO_GET_PRODUCT_LIST_FROM_SERVER =>
        ZVCStringTable.GetString("SI_DP_SHOP_WAS_NOT_ABLE_TO_GET_PRODUCT_LIST_FROM_SERVER");
    public static string GET_STRING_SHOP_WEEK_PURCHASE_COUNT_TWO_PARAM =>
        ZVCStringTable.GetString("SI_DP_SHOP_WEEK_PURCHASE_COUNT_TWO_PARAM");
    public static string GET_STRING_USE_CHOICE => ZVCStringTable.GetString("SI_DP_USE_CHOICE");
    public static string GET_STRING_USE_ONE_PARAM => ZVCStringTable.GetString("SI_DP_USE_ONE_PARAM");
    public static string GET_STRING_USE_PACKAGE => ZVCStringTable.GetString("SI_DP_USE_PACKAGE");
}
