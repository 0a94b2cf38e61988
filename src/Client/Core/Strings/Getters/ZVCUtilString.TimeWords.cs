/*
 * Gives names in code to the string table's texts about times and dates. Each property asks the
 * table anew whenever it is read and keeps nothing, so a text follows what the table holds at that
 * moment. Apart from one prefix, a key is the property's name with SI_DP_ in place of GET_STRING_.
 */
namespace Veltrane.Client;

/// <remarks>The words that times are put together from.</remarks>
public static partial class ZVCUtilString
{
    public static string GET_STRING_DAILY_CHECK_DAY => ZVCStringTable.GetString("SI_DP_DAILY_CHECK_DAY");
    /// <summary>
    /// The text comes back as the table has it. Only the key is passed on, so a caller of this or
    /// another PARAM text has to put the values in itself.
    /// </summary>
    public static string GET_STRING_DATE_FOUR_PARAM => ZVCStringTable.GetString("SI_DP_DATE_FOUR_PARAM");
    /// <summary>
    /// The one key here that begins with SI_PF_, so it cannot be derived from the name as the
    /// others are.
    /// </summary>
    public static string GET_STRING_REMAIN_TIME_LEFT_ONE_PARAM => ZVCStringTable.GetString("SI_PF_REMAIN_TIME_LEFT_ONE_PARAM");
    public static string GET_STRING_TIME => ZVCStringTable.GetString("SI_DP_TIME");
    /// <summary>
    /// A key of its own, apart from the SECOND_AGO text that takes a number.
    /// </summary>
    public static string GET_STRING_TIME_A_SECOND_AGO => ZVCStringTable.GetString("SI_DP_TIME_A_SECOND_AGO");
    public static string GET_STRING_TIME_CLOSING => ZVCStringTable.GetString("SI_DP_TIME_CLOSING");
    public static string GET_STRING_TIME_DAY => ZVCStringTable.GetString("SI_DP_TIME_DAY");
    public static string GET_STRING_TIME_DAY_AGO_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_DAY_AGO_ONE_PARAM");
    /// <summary>
    /// Day and hour share one text, so a translation can order and join them as its language needs;
    /// two texts put together in code could not.
    /// </summary>
    public static string GET_STRING_TIME_DAY_HOUR_TWO_PARAM => ZVCStringTable.GetString("SI_DP_TIME_DAY_HOUR_TWO_PARAM");
    public static string GET_STRING_TIME_DAY_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_DAY_ONE_PARAM");
    public static string GET_STRING_TIME_HOUR => ZVCStringTable.GetString("SI_DP_TIME_HOUR");
    public static string GET_STRING_TIME_HOUR_AGO_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_HOUR_AGO_ONE_PARAM");
    public static string GET_STRING_TIME_HOUR_MINUTE_TWO_PARAM => ZVCStringTable.GetString("SI_DP_TIME_HOUR_MINUTE_TWO_PARAM");
    public static string GET_STRING_TIME_HOUR_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_HOUR_ONE_PARAM");
    public static string GET_STRING_TIME_MINUTE => ZVCStringTable.GetString("SI_DP_TIME_MINUTE");
    public static string GET_STRING_TIME_MINUTE_AGO_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_MINUTE_AGO_ONE_PARAM");
    public static string GET_STRING_TIME_MINUTE_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_MINUTE_ONE_PARAM");
    public static string GET_STRING_TIME_NO_LIMIT => ZVCStringTable.GetString("SI_DP_TIME_NO_LIMIT");
    public static string GET_STRING_TIME_PERIOD => ZVCStringTable.GetString("SI_DP_TIME_PERIOD");
    public static string GET_STRING_TIME_REMAIN_DAY_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_REMAIN_DAY_ONE_PARAM");
    public static string GET_STRING_TIME_REMAIN_HOUR_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_REMAIN_HOUR_ONE_PARAM");
    public static string GET_STRING_TIME_REMAIN_MINUTE_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_REMAIN_MINUTE_ONE_PARAM");
    public static string GET_STRING_TIME_REMAIN_SECOND_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_REMAIN_SECOND_ONE_PARAM");
    /// <summary>
    /// The two shop texts have their own keys, so changing them leaves the general REMAIN texts
    /// alone.
    /// </summary>
    public static string GET_STRING_TIME_REMAIN_SHOP_DAY_OVER => ZVCStringTable.GetString("SI_DP_TIME_REMAIN_SHOP_DAY_OVER");
    public static string GET_STRING_TIME_REMAIN_SHOP_EXPIRE_TODAY => ZVCStringTable.GetString("SI_DP_TIME_REMAIN_SHOP_EXPIRE_TODAY");
    public static string GET_STRING_TIME_SECOND => ZVCStringTable.GetString("SI_DP_TIME_SECOND");
    public static string GET_STRING_TIME_SECOND_AGO_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_SECOND_AGO_ONE_PARAM");
    public static string GET_STRING_TIME_SECOND_ONE_PARAM => ZVCStringTable.GetString("SI_DP_TIME_SECOND_ONE_PARAM");
}
