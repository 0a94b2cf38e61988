namespace Veltrane.Client;

/// <summary>
/// The common texts of the screens by name, read anew every time. Names that end in a number of parameters give a format to fill.
/// </summary>
public static partial class ZVCUtilString
{
    /// <summary>Before the game's own texts are loaded, the patcher's have to do.</summary>
    public static string GET_STRING_CONFIRM_BY_ALL_SEARCH => FirstKnown("SI_DP_CONFIRM", "SI_DP_PATCHER_CONFIRM");

    public static string GET_STRING_CANCEL_BY_ALL_SEARCH => FirstKnown("SI_DP_CANCEL", "SI_DP_PATCHER_CANCEL");

    static string FirstKnown(params ReadOnlySpan<string> keys)
    {
        foreach (var key in keys)
        {
            if (ZVCStringTable.CheckExistString(key))
            {
                return ZVCStringTable.GetString(key);
            }
        }

        return "";
    }
}
