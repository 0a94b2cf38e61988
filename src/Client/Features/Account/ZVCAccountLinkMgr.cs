using System.Globalization;

namespace Veltrane.Client;

/// <summary>
/// Links the signed-in account with a second one. One device names the other account by its friend code and shows a private
/// code; the other device types that code; then the player chooses whose data stays. Which popup is open tells the step.
/// </summary>
public static partial class ZVCAccountLinkMgr
{
    /// <summary>Set once at start.</summary>
    public static IAccountLinkHost Host { get; set; } = null!;

    /// <summary>The account that asked to be linked with this one; the options offer the code input while it is there.</summary>
    public static ZVMAccountLinkUserProfile? m_requestUserProfile { get; private set; }

    /// <summary>The request was for the account that has been signed out.</summary>
    [DropsPlayer]
    public static void DropPlayer() => m_requestUserProfile = null;

    public static void StartLinkProcess() =>
        Host.OpenOKCancelBox(
            "SI_PF_STEAMLINK_NOTICE_TITLE",
            ["SI_PF_STEAMLINK_NOTICE_DESC", "SI_PF_STEAMLINK_NOTICE_WARNING"],
            OpenAccountCodeInput,
            CancelLinkProcess
        );

    public static void OpenAccountCodeInput()
    {
        Host.CloseOKCancelBox();
        Host.OpenCodeInput(forFriendCode: true);
    }

    public static void OpenPrivateLinkCodeInput()
    {
        if (m_requestUserProfile != null)
        {
            Host.OpenCodeInput(forFriendCode: false);
        }
    }

    public static void CheckForCancelProcess() =>
        Host.OpenOKCancelBox(
            "SI_PF_STEAMLINK_CODE_ENTER_TITLE",
            ["SI_PF_STEAMLINK_CANCEL_PROCESS"],
            Send_ZVMPacket_ACCOUNT_LINK_CANCEL_REQ
        );

    public static void CancelLinkProcess()
    {
        Host.CloseWaitBox();
        Host.CloseOKCancelBox();
        Host.CloseCodeInput();
        Host.CloseCodeOutput();
        Host.CloseAccountSelect();
        Host.CloseAccountSelectConfirm();
        m_requestUserProfile = null;
        Host.RefreshAccountOptions();
    }

    /// <param name="friendCode">As typed.</param>
    public static void Send_ZVMPacket_TESSAL_ACCOUNT_LINK_REQ(string friendCode)
    {
        if (!long.TryParse(friendCode, NumberStyles.Integer, CultureInfo.InvariantCulture, out var code))
        {
            return;
        }

        if (code == Host.MyFriendCode)
        {
            Log.Debug("[AccountLink] Send_ZVMPacket_TESSAL_ACCOUNT_LINK_REQ - my friendCode");
            Host.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_INVALID_PUBLISHER_CODE);
            return;
        }

        Log.Debug($"[AccountLink] Send_ZVMPacket_TESSAL_ACCOUNT_LINK_REQ[{friendCode}]");
        Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_REQ { friendCode = code });
    }

    public static void Send_ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ(string linkCode)
    {
        // Without the code: whoever reads it in a log could link the account.
        Log.Debug("[AccountLink] Send_ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ");
        Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ { linkCode = linkCode });
    }

    public static void Send_ZVMPacket_ACCOUNT_LINK_SELECT_USERDATA_REQ(long selectedUserUid)
    {
        Log.Debug($"[AccountLink] Send_ZVMPacket_ACCOUNT_LINK_SELECT_USERDATA_REQ[{selectedUserUid}]");
        Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_REQ { selectedUserUid = selectedUserUid });
    }

    public static void Send_ZVMPacket_ACCOUNT_LINK_CANCEL_REQ()
    {
        Log.Debug("[AccountLink] Send_ZVMPacket_ACCOUNT_LINK_CANCEL_REQ");
        Send(new ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_REQ());
    }

    static void Send(ISerializable request) => Host.GameConnection.Send(request, ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL);
}
