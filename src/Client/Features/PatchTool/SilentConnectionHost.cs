namespace Veltrane.Client;

/// <summary>For a connection of a tool: no scene, no boxes.</summary>
sealed class SilentConnectionHost : IConnectionHost
{
    public ZVM_SCEN_ID NowScenID => ZVM_SCEN_ID.NSI_INVALID;

    public bool IsReconnectScen => false;

    public bool IsDeveloperBattle => false;

    public bool IsWaitBoxOpen => false;

    public void OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE) { }

    public void CloseWaitBox() { }

    public void OpenOKBox(string titleKey, string textKey, Action? onOK = null) { }

    public void GoToLoginScen() { }

    public void SetAppEnableConnectCheckTime(float seconds) { }

    public ISerializable? MakeLoginServerLoginReqPacket() => null;

    public ISerializable? MakeGameServerLoginReqPacket(string accessToken) => null;
}
