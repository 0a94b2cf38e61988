using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>What players of the account service's edition are told of its answers. No module makes that edition yet.</summary>
public static class GameBaseCallBack
{
    const string Title = "GameBase";

    public static void LoginResponseCallBack(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalInfo = null)
    {
        switch (resultCode)
        {
            case NPRC_OK:
                break;
            case NPRC_AUTH_LOGIN_FAIL_ALREADY_LOGIN:
                Ask(ZVCStringTable.GetString("SI_GAMEBASE_ALREADY"), static () => Auth.Logout(null));
                break;
            case NPRC_AUTH_LOGIN_QUIT_USER:
                Ask(
                    ZVCStringTable.GetString("SI_GAMEBASE_WITHDRAWING"),
                    static () => Auth.Withdraw(null),
                    static () => Auth.TryResolveUser(null)
                );
                break;
            case NPRC_AUTH_LOGIN_FAIL:
                Tell(ZVCStringTable.GetString("SI_GAMEBASE_INVALID_IDP", additionalInfo ?? ""));
                break;
            default:
                Ask(ZVCStringTable.GetString("SI_GAMEBASE_FAIL"));
                break;
        }
    }

    /// <summary>A guest has tied the account to a provider's.</summary>
    public static void AddMappingResponseCallBack(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalInfo = null)
    {
        switch (resultCode)
        {
            case NPRC_AUTH_CHANGEACCOUNT_SUCCESS_GUEST_SYNC:
                Tell(ZVCStringTable.GetString("SI_GAMEBASE_MAPPED", additionalInfo ?? ""));
                break;
            case NPRC_AUTH_CHANGEACCOUNT_FAIL_GUEST_ALREADY_MAPPED:
                Tell(ZVCStringTable.GetString("SI_GAMEBASE_ALREADY_MAPPED", additionalInfo ?? ""));
                break;
            case NPRC_AUTH_CHANGEACCOUNT_FAIL_NO_CHANGEABLE:
                Tell(ZVCStringTable.GetString("SI_GAMEBASE_MAPPING_FAIL", additionalInfo ?? ""));
                break;
        }
    }

    public static void TermResponseCallBack(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalInfo = null)
    {
        if (resultCode == ZVRC_TERM_FAIL)
        {
            Tell(ZVCStringTable.GetString("SI_GAMEBASE_TERM_FAIL", additionalInfo ?? ""));
        }
    }

    static void Tell(string text) => ZVCPopupOKCancel.OpenOKBox(Title, text);

    static void Ask(string text, ZVCPopupOKCancel.OnButton? onOk = null, ZVCPopupOKCancel.OnButton? onCancel = null) =>
        ZVCPopupOKCancel.OpenOKCancelBox(ZVCStringTable.GetString("SI_DP_NOTICE"), text, onOk, onCancel);
}

/// <summary>The account service reports nothing that the game would act on.</summary>
public static class GamebaseHandlerCallBack
{
    public static void RegisterEventHandle() { }
}
