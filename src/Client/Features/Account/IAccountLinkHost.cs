namespace Veltrane.Client;

/// <summary>
/// The popups and connections that linking two accounts goes through. Each popup exists at most once; closing a closed one does nothing.
/// </summary>
public interface IAccountLinkHost
{
    ZVCConnectLogin LoginConnection { get; }

    ZVCConnectGame GameConnection { get; }

    long MyFriendCode { get; }

    /// <summary>The standard check of a reply: closes the wait box, and shows any error.</summary>
    bool Check(ZVM_ERROR_CODE errorCode);

    void OpenWaitBox();

    void CloseWaitBox();

    /// <summary>Texts are string keys, one to a line.</summary>
    void OpenOKCancelBox(string titleKey, string[] textKeys, Action onOK, Action? onCancel = null);

    void CloseOKCancelBox();

    void OpenOKBox(string titleKey, string textKey, Action onOK);

    void OpenOKBox(ZVM_ERROR_CODE errorCode);

    /// <summary>For a friend code, which has digits only, or for a private link code.</summary>
    void OpenCodeInput(bool forFriendCode);

    void CloseCodeInput();

    void OpenCodeOutput(string linkCode, float remainingSeconds);

    void CloseCodeOutput();

    void OpenAccountSelect(ZVMAccountLinkUserProfile? requestUser, ZVMAccountLinkUserProfile? targetUser);

    void CloseAccountSelect();

    void CloseAccountSelectConfirm();

    /// <summary>Refreshes the options screen if it is open.</summary>
    void RefreshAccountOptions();

    void QuitGame();
}
