namespace Veltrane.Client;

/// <summary>What the connections need of scenes, message boxes and the publisher's sign-in. Main thread.</summary>
public interface IConnectionHost
{
    ZVM_SCEN_ID NowScenID { get; }

    /// <summary>The scene outlives a lost connection.</summary>
    bool IsReconnectScen { get; }

    /// <summary>A developer battle runs on this device and needs no server.</summary>
    bool IsDeveloperBattle { get; }

    /// <summary>The player waits for an answer.</summary>
    bool IsWaitBoxOpen { get; }

    void OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE);

    void CloseWaitBox();

    /// <summary>Title and text are string keys.</summary>
    void OpenOKBox(string titleKey, string textKey, Action? onOK = null);

    void GoToLoginScen();

    /// <summary>Arms the check that reconnects, so many seconds ahead; an earlier armed time stays.</summary>
    void SetAppEnableConnectCheckTime(float seconds);

    /// <summary>
    /// The first message to the login server: a reconnect request when there is a key for it. None when the publisher has no sign-in.
    /// </summary>
    ISerializable? MakeLoginServerLoginReqPacket();

    /// <summary>The first message to the game server.</summary>
    ISerializable? MakeGameServerLoginReqPacket(string accessToken);
}
