namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    public static string GET_SHADOW_PALACE_RESULT_GAME_TIP => NumberedTips("SI_DP_WARFARE_RESULT_SHADOW_TIP", 2);

    public static string GET_SHADOW_PALACE_GIVE_UP(params object[] param) =>
        ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_SURRENDER_POPUP_DESC", param);
}
