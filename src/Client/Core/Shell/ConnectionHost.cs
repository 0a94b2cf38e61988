namespace Veltrane.Client;

/// <summary>Joins the connections to the scenes, the boxes and the publisher's sign-in.</summary>
sealed class ConnectionHost(ZVCScenManager scenManager) : IConnectionHost
{
    public ZVM_SCEN_ID NowScenID => scenManager.GetNowScenID();

    public bool IsReconnectScen => scenManager.IsReconnectScen();

    public bool IsDeveloperBattle => scenManager.GetGameClient()?.GetGameData()?.GetGameType() == ZVM_GAME_TYPE.NGT_DEV;

    public bool IsWaitBoxOpen => ZVMPopUpBox.IsOpenedWaitBox();

    public void OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE) => ZVMPopUpBox.OpenWaitBox(eZVC_OPEN_WAIT_BOX_TYPE);

    public void CloseWaitBox() => ZVMPopUpBox.CloseWaitBox();

    /// <summary>Between two battles of a stage its shutters are closed, also over boxes.</summary>
    public void OpenOKBox(string titleKey, string textKey, Action? onOK = null)
    {
        ZVCLoadingScreenManager.CleanupIntroObject();
        ZVCPopupOKCancel.OpenOKBoxByStringID(titleKey, textKey, onOK is null ? null : new(onOK));
    }

    public void GoToLoginScen() => scenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);

    public void SetAppEnableConnectCheckTime(float seconds) => scenManager.SetAppEnableConnectCheckTime(seconds);

    public ISerializable? MakeLoginServerLoginReqPacket() => ZVCPublisherModule.Auth?.MakeLoginServerLoginReqPacket();

    public ISerializable? MakeGameServerLoginReqPacket(string accessToken) =>
        ZVCPublisherModule.Auth?.MakeGameServerLoginReqPacket(accessToken);
}
