namespace Veltrane.Client;

/// <summary>Joins the link of two accounts to connections and boxes. Its popups for codes and profiles are still missing: what they would show is only logged.</summary>
sealed class AccountLinkHost(ZVCScenManager scenManager) : IAccountLinkHost
{
    public ZVCConnectLogin LoginConnection => scenManager.GetConnectLogin();

    public ZVCConnectGame GameConnection => scenManager.GetConnectGame();

    public long MyFriendCode => scenManager.GetMyUserData()?.m_FriendCode ?? 0;

    public bool Check(ZVM_ERROR_CODE errorCode) => ZVCPacketHandlers.Check_ZVM_ERROR_CODE(errorCode);

    public void OpenWaitBox() => ZVMPopUpBox.OpenWaitBox();

    public void CloseWaitBox() => ZVMPopUpBox.CloseWaitBox();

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

    public void OpenCodeInput(bool forFriendCode) => Log.Warn("There is no popup for the code yet");

    public void CloseCodeInput() { }

    public void OpenCodeOutput(string linkCode, float remainingSeconds) => Log.Warn("There is no popup for the code yet");

    public void CloseCodeOutput() { }

    public void OpenAccountSelect(ZVMAccountLinkUserProfile? requestUser, ZVMAccountLinkUserProfile? targetUser) =>
        Log.Warn("There is no popup for the choice of an account yet");

    public void CloseAccountSelect() { }

    public void CloseAccountSelectConfirm() { }

    public void RefreshAccountOptions() => ZVCUIGameOption.OpenedInstance?.UpdateOptionContent(ZVCUIGameOption.GameOptionGroup.Account);

    public void QuitGame() => ZVCMain.QuitGame();
}
