/*
 * Turns a stat into the name that screens show, by way of its ZVCStatInfoTemplet row. The numeric
 * overloads of GetStatShortName pass on only whether the value is below zero, so 0 takes the
 * ordinary name. The negative name is used only where the row has one.
 */
namespace Veltrane.Client;

/// <remarks>Stats by name.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>Empty for no stat at all.</summary>
    public static string GetStatShortName(ZVM_STAT_TYPE type, bool bNegative = false)
    {
        // Returns before the search, which would log an error for a type without a row.
        if (type is ZVM_STAT_TYPE.NST_RANDOM or ZVM_STAT_TYPE.NST_END)
        {
            return "";
        }

        if (FindStatInfo(type) is { } info)
        {
            return ZVCStringTable.GetString(bNegative && info.Stat_Negative_Name.Length > 0 ? info.Stat_Negative_Name : info.Stat_Name);
        }

        Log.Error($"ZVCStatInfoTemplet is null - StatType : {type}");
        return "";
    }

    public static string GetStatShortName(ZVM_STAT_TYPE type, float value) => GetStatShortName(type, value < 0);

    public static string GetStatShortName(ZVM_STAT_TYPE type, int value) => GetStatShortName(type, value < 0);

    public static string GetStatShortName(ZVM_STAT_TYPE type, decimal value) => GetStatShortName(type, value < 0);

    /// <summary>Whether less of the stat is shown as more of another, such as damage taken.</summary>
    public static bool IsNameReversedIfNegative(ZVM_STAT_TYPE type) => FindStatInfo(type) is { Stat_Negative_Name.Length: > 0 };

    /// <summary>
    /// Searches by StatType because the table's key is index, not the stat.
    /// </summary>
    static ZVCStatInfoTemplet? FindStatInfo(ZVM_STAT_TYPE type) =>
        ZVMTempletContainer<ZVCStatInfoTemplet>.Find(info => info.StatType == type);
}
