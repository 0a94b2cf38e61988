using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <remarks>The player's decks, rank, time and room.</remarks>
public static partial class ZVCUtilString
{
    public static string GetDeckNumberString(ZVMDeckIndex deckIndex)
    {
        var number = deckIndex.m_iIndex + 1;
        return deckIndex.m_eDeckType switch
        {
            ZVM_DECK_TYPE.NDT_NORMAL => $"{GET_DECK_NUMBER_STRING_WARFARE}{number}",
            ZVM_DECK_TYPE.NDT_PVP => $"{GET_STRING_PVP}{number}",
            ZVM_DECK_TYPE.NDT_DAILY => GetString("SI_DP_DECK_NUMBER_STRING_DAILY") + number,
            ZVM_DECK_TYPE.NDT_RAID => GetString("SI_DP_DECK_NUMBER_STRING_RAID") + number,
            ZVM_DECK_TYPE.NDT_FRIEND => GetString("SI_DP_DECK_NUMBER_STRING_FRIEND") + number,
            ZVM_DECK_TYPE.NDT_PVP_DEFENCE => GetString("SI_DP_DECK_NUMBER_STRING_PVP_DEFENCE"),
            ZVM_DECK_TYPE.NDT_TRIM => GetString("SI_DP_SQUAD_ONE_PARAM", number),
            _ => "",
        };
    }

    /// <summary>Only the English ending; the caller puts the number before it.</summary>
    public static string GetRankNumber(int rank, bool bUpper = false)
    {
        var ending = (rank % 100, rank % 10) switch
        {
            (>= 11 and <= 13, _) => "th",
            (_, 1) => "st",
            (_, 2) => "nd",
            (_, 3) => "rd",
            _ => "th",
        };
        return bUpper ? ending.ToUpperInvariant() : ending;
    }

    public static string GetPlayTimeWarning(int hours) => GetString("SI_DP_PC_PLAYTIME_WARNING", hours);

    /// <summary>Offers more room; with <paramref name="isFullMsg"/> it first says that there is none left.</summary>
    public static string GetExpandDesc(ZVM_INVENTORY_EXPAND_TYPE type, bool isFullMsg = false)
    {
        var (offer, full) = type switch
        {
            >= ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP and <= ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP => (
                GetString($"SI_DP_EXPAND_DESC_{type}_DESC"),
                GetString($"SI_DP_EXPAND_DESC_{type}_FULL")
            ),
            ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR => (GET_STRING_INVENTORY_OPERATOR_ADD_DESC, GET_STRING_INVENTORY_OPERATOR_ADD_FULL),
            _ => ("", ""),
        };
        return ZVCAdManager.IsAdRewardInventory(type)
            ? $"{(isFullMsg ? $"{FirstLine(full)} " : "")}{FirstLine(offer)}\n{GetString("SI_DP_AD_EXPAND_DESC")}"
            : $"{(isFullMsg ? full : "")}{FirstLine(offer)}";

        static string FirstLine(string text) => text.Split('\n')[0];
    }
}
