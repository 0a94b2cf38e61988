using static Veltrane.Model.ZVM_DIVE_EVENT_TYPE;

namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    public static string GET_STRING_DIVE_RESULT_GAME_TIP => NumberedTips("SI_DP_DIVE_RESULT_GAME_TIP", 3);

    /// <summary>Battles, empty sectors and events that are not drawn yet have none.</summary>
    public static void GetDiveEventText(ZVM_DIVE_EVENT_TYPE type, out string title, out string subTitle)
    {
        var hasText = type is >= NDET_ITEM and <= NDET_BEACON_STORM and not (NDET_BLANK or NDET_LOSTSHIP_RANDOM or NDET_BEACON_RANDOM);
        title = hasText ? ZVCStringTable.GetString($"SI_DP_DIVE_EVENT_TEXT_{type}_TITLE") : "";
        subTitle = hasText ? ZVCStringTable.GetString($"SI_DP_DIVE_EVENT_TEXT_{type}_SUBTITLE") : "";
    }
}
