namespace Veltrane.Client.Tests;

/// <summary>The popups around the account link, which only write down that they were asked for. A box is confirmed at once.</summary>
sealed class NotingAccountLinkHost : IAccountLinkHost
{
    static readonly NotingConnectionHost connectionHost = new();

    public List<string> Events { get; } = [];

    public ZVCConnectLogin LoginConnection { get; } = new(connectionHost, typeof(NotingAccountLinkHost));

    public ZVCConnectGame GameConnection => new(connectionHost, typeof(NotingAccountLinkHost), LoginConnection);

    public long MyFriendCode => 77;

    public bool Check(ZVM_ERROR_CODE errorCode) => errorCode == ZVM_ERROR_CODE.NEC_OK;

    public void OpenWaitBox() => Events.Add("open wait");

    public void CloseWaitBox() => Events.Add("close wait");

    public void OpenOKCancelBox(string titleKey, string[] textKeys, Action onOK, Action? onCancel) => onOK();

    public void CloseOKCancelBox() => Events.Add("close box");

    public void OpenOKBox(string titleKey, string textKey, Action onOK) => onOK();

    public void OpenOKBox(ZVM_ERROR_CODE errorCode) => Events.Add($"box {errorCode}");

    public void OpenCodeInput(bool forFriendCode) => Events.Add(forFriendCode ? "input friend" : "input private");

    public void CloseCodeInput() => Events.Add("close input");

    public void OpenCodeOutput(string linkCode, float remainingSeconds) => Events.Add($"output {linkCode}");

    public void CloseCodeOutput() => Events.Add("close output");

    public void OpenAccountSelect(ZVMAccountLinkUserProfile? requestUser, ZVMAccountLinkUserProfile? targetUser) => Events.Add("select");

    public void CloseAccountSelect() => Events.Add("close select");

    public void CloseAccountSelectConfirm() => Events.Add("close confirm");

    public void RefreshAccountOptions() => Events.Add("options");

    public void QuitGame() => Events.Add("quit");
}
