/*
 * Implements the account link's view of the client by forwarding to the scene manager, the packet
 * check, the boxes and the popup singletons. It holds no state besides the scene manager:
 * connections and the friend code are fetched at each access, so callers see the current ones.
 * Callers pass string keys, which become text here or in the popup class that is called.
 */
namespace Veltrane.Client;

/// <summary>Joins the link of two accounts to connections, boxes and its popups.</summary>
sealed class AccountLinkHost(ZVCScenManager scenManager) : IAccountLinkHost
{
    public ZVCConnectLogin LoginConnection => scenManager.GetConnectLogin();

    public ZVCConnectGame GameConnection => scenManager.GetConnectGame();

    /// <summary>
    /// 0 stands for user data that is not there yet.
    /// </summary>
    public long MyFriendCode => scenManager.GetMyUserData()?.m_FriendCode ?? 0;

    public bool Check(ZVM_ERROR_CODE errorCode) => ZVCPacketHandlers.Check_ZVM_ERROR_CODE(errorCode);

    public void OpenWaitBox() => ZVMPopUpBox.OpenWaitBox();

    public void CloseWaitBox() => ZVMPopUpBox.CloseWaitBox();

    /// <summary>
    /// Each key is looked up on its own before joining, so two keys give two lines. A missing
    /// onCancel is passed on as null and not wrapped in a callback.
    /// </summary>
    public void OpenOKCancelBox(string titleKey, string[] textKeys, Action onOK, Action? onCancel = null) =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCStringTable.GetString(titleKey),
            string.Join('\n', textKeys.Select(static key => ZVCStringTable.GetString(key))),
            new(onOK),
            onCancel is null ? null : new(onCancel)
        );

    public void CloseOKCancelBox() => ZVCPopupOKCancel.ClosePopupBox();

    public void OpenOKBox(string titleKey, string textKey, Action onOK) =>
        ZVCPopupOKCancel.OpenOKBoxByStringID(titleKey, textKey, new(onOK));

    public void OpenOKBox(ZVM_ERROR_CODE errorCode) => ZVCPopupOKCancel.OpenOKBox(errorCode);

    public void OpenCodeInput(bool forFriendCode) => ZVCPopupAccountCodeInput.Instance!.Open(forFriendCode);

    public void CloseCodeInput() => ZVCPopupAccountCodeInput.CheckInstanceAndClose();

    public void OpenCodeOutput(string linkCode, float remainingSeconds) =>
        ZVCPopupAccountCodeOutput.Instance!.Open(linkCode, remainingSeconds);

    public void CloseCodeOutput() => ZVCPopupAccountCodeOutput.CheckInstanceAndClose();

    /// <summary>
    /// A missing profile is replaced by an empty one, so the popup does not have to deal with null.
    /// </summary>
    public void OpenAccountSelect(ZVMAccountLinkUserProfile? requestUser, ZVMAccountLinkUserProfile? targetUser) =>
        ZVCPopupAccountSelect.Instance!.Open(requestUser ?? new(), targetUser ?? new());

    public void CloseAccountSelect() => ZVCPopupAccountSelect.CheckInstanceAndClose();

    public void CloseAccountSelectConfirm() => ZVCPopupAccountSelectConfirm.CheckInstanceAndClose();

    public void RefreshAccountOptions() => ZVCUIGameOption.OpenedInstance?.UpdateOptionContent(ZVCUIGameOption.GameOptionGroup.Account);

    public void QuitGame() => ZVCMain.QuitGame();
}
