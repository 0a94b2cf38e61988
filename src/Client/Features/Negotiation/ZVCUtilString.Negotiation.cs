/*
 * Builds the texts of a negotiation from string-table keys. Title, info and talk depend on the
 * result and go through ByResult, which picks one of two keys; speech and description depend on
 * the selection and choose their keys themselves. The description also takes its percentages from
 * the shared negotiation constants.
 */
namespace Veltrane.Client;

/// <remarks>The result COMPLETE is the ordinary one, SUCCESS the big one.</remarks>
public static partial class ZVCUtilString
{
    public static void GetNegotiateResult(NEGOTIATE_RESULT result, out string title, out string info)
    {
        // The keys are named one step apart from the enum: COMPLETE takes the SUCCESS key, and
        // SUCCESS the BIG_SUCCESS key.
        title = ByResult(result, "SI_DP_NEGOTIATE_RESULT_SUCCESS_TITLE", "SI_DP_NEGOTIATE_RESULT_BIG_SUCCESS_TITLE");
        info = ByResult(result, "SI_DP_NEGOTIATE_RESULT_SUCCESS_INFO", "SI_DP_NEGOTIATE_RESULT_BIG_SUCCESS_INFO");
    }

    public static string GetNegotiateResultTalk(NEGOTIATE_RESULT result) =>
        ByResult(result, "SI_DP_NEGOTIATE_RESULT_TALK_SUCCESS", "SI_DP_NEGOTIATE_RESULT_TALK_BIG_SUCCESS");

    /// <summary>
    /// RAISE has no arm of its own, so an undefined value speaks the RAISE line too, where
    /// GetNegotiateDesc gives an empty string.
    /// </summary>
    public static string GetNegotiateSpeechBySelection(NEGOTIATE_BOSS_SELECTION selection) =>
        ZVCStringTable.GetString(
            selection switch
            {
                NEGOTIATE_BOSS_SELECTION.OK => "SI_DP_NEGOTIATE_SPEECH_BY_SELECTION_OK",
                NEGOTIATE_BOSS_SELECTION.PASSION => "SI_DP_NEGOTIATE_SPEECH_BY_SELECTION_PASSION",
                _ => "SI_DP_NEGOTIATE_SPEECH_BY_SELECTION_RAISE",
            }
        );

    public static string GetNegotiateDesc(NEGOTIATE_BOSS_SELECTION selection)
    {
        var rules = ZVMCommonConst.Negotiation;
        // The last RAISE figure is a ratio: a bonus chance of 30 against a normal one of 10 gives
        // 3. A normal chance of 0 gives 0 instead of a division by zero.
        return selection switch
        {
            NEGOTIATE_BOSS_SELECTION.PASSION => ZVCStringTable.GetString(
                "SI_DP_NEGOTIATE_PASSION_DESC",
                rules.Passion_CreditDecreasePercent
            ),
            NEGOTIATE_BOSS_SELECTION.OK => GET_STRING_NEGOTIATE_OK_DESC,
            NEGOTIATE_BOSS_SELECTION.RAISE => ZVCStringTable.GetString(
                "SI_DP_NEGOTIATE_RAISE_DESC",
                rules.Bonus_CreditIncreasePercent,
                rules.Bonus_LoyaltyIncreasePercent,
                rules.Normal_ResultSuccessPercent == 0 ? 0 : rules.Bonus_ResultSuccessPercent / rules.Normal_ResultSuccessPercent
            ),
            _ => "",
        };
    }

    /// <summary>
    /// Any other result gives an empty string without a table lookup.
    /// </summary>
    static string ByResult(NEGOTIATE_RESULT result, string ordinaryKey, string bigKey) =>
        result switch
        {
            NEGOTIATE_RESULT.COMPLETE => ZVCStringTable.GetString(ordinaryKey),
            NEGOTIATE_RESULT.SUCCESS => ZVCStringTable.GetString(bigKey),
            _ => "",
        };
}
