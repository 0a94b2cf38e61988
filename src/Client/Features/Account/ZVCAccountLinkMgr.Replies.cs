/*
 * Handles the server's messages about linking, from the first request to success or cancellation.
 * Acknowledgements are checked first, and an accepted request or code puts the wait box up until
 * the matching notice arrives and closes it. The notices then open the next popup or store the
 * requesting user's profile. Success ends in quitting the game, while both cancel messages lead to
 * CancelLinkProcess.
 */
namespace Veltrane.Client;

// What the game server answers; the message handlers of the game connection pass it on.
public static partial class ZVCAccountLinkMgr
{
    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_ACK sPacket)
    {
        LogReply(nameof(ZVMPacket_TESSAL_ACCOUNT_LINK_ACK));
        // The check closes the wait box even when there is no error, which is why an accepted
        // request opens it again below.
        if (!Host.Check(sPacket.errorCode))
        {
            return;
        }

        Host.CloseCodeInput();
        // The box stays until the notice with the link code.
        Host.OpenWaitBox();
    }

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_NOT sPacket)
    {
        LogReply(nameof(ZVMPacket_TESSAL_ACCOUNT_LINK_NOT));
        Host.CloseWaitBox();
        // One notice serves two cases: with a link code, the code and its remaining time are shown
        // and nothing is stored; with a null or empty code, the requesting user's profile is kept.
        if (!string.IsNullOrEmpty(sPacket.linkCode))
        {
            Host.OpenCodeOutput(sPacket.linkCode, sPacket.remainingTime);
            return;
        }

        // Stored before the refresh, so that the options screen can already read it.
        m_requestUserProfile = sPacket.requestUserProfile;
        Host.RefreshAccountOptions();
    }

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK sPacket)
    {
        LogReply(nameof(ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK));
        if (!Host.Check(sPacket.errorCode))
        {
            return;
        }

        Host.CloseCodeInput();
        // The box stays until the notice with both profiles.
        Host.OpenWaitBox();
    }

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_NOT sPacket)
    {
        LogReply(nameof(ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_NOT));
        Host.CloseWaitBox();
        // Either code popup may be open when this arrives; closing one that is closed does
        // nothing, so both are closed without asking.
        Host.CloseCodeOutput();
        Host.CloseCodeInput();
        Host.OpenAccountSelect(sPacket.requestUserProfile, sPacket.targetUserProfile);
    }

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_ACK sPacket)
    {
        LogReply("ZVMPacket_ACCOUNT_LINK_SELECT_USERDATA_ACK");
        if (!Host.Check(sPacket.errorCode))
        {
            return;
        }

        Host.CloseAccountSelect();
        Host.CloseAccountSelectConfirm();
    }

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT sPacket)
    {
        LogReply(nameof(ZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT));
        Host.CloseWaitBox();
        Host.CloseAccountSelectConfirm();
        // Both connections are reset before the box appears, and its OK callback quits the game.
        Host.LoginConnection.ResetConnection();
        Host.GameConnection.ResetConnection();
        Host.OpenOKBox("SI_PF_STEAMLINK_NOTICE_TITLE", "SI_PF_STEAMLINK_NOTICE_SUCCESS", Host.QuitGame);
    }

    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_ACK sPacket)
    {
        Log.Debug("[AccountLink] ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_ACK");
        // If the server has nothing left to cancel, the request is dropped here as well.
        if (Host.Check(sPacket.errorCode) || sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_EXIST_LINK_INFO)
        {
            CancelLinkProcess();
        }
    }

    /// <summary>
    /// The packet carries no error code that is looked at here: its arrival alone cancels.
    /// </summary>
    public static void OnRecv(ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT sPacket) => CancelLinkProcess();

    static void LogReply(string name) => Log.Debug($"[AccountLink] OnRecv {name}");
}
