/*
 * Answers the connection code's questions about the game from properties that a test sets, and
 * writes its requests into Events as short texts in the order of the calls. Nothing asked for
 * takes effect: opening a wait box, for instance, leaves IsWaitBoxOpen unchanged.
 */
namespace Veltrane.Client.Tests;

/// <summary>The game around the connections, which only writes down what they ask for.</summary>
sealed class NotingConnectionHost : IConnectionHost, IVersionCheckHost
{
    public List<string> Events { get; } = [];

    public ZVM_SCEN_ID NowScenID { get; set; } = ZVM_SCEN_ID.NSI_HOME;

    public bool IsReconnectScen => NowScenID != ZVM_SCEN_ID.NSI_LOGIN;

    public bool IsDeveloperBattle { get; set; }

    public bool IsWaitBoxOpen { get; set; }

    public int ServicePort { get; set; }

    public void OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE) => Events.Add($"wait {eZVC_OPEN_WAIT_BOX_TYPE}");

    public void CloseWaitBox() => Events.Add("close wait");

    /// <summary>
    /// The ending " and go" marks a box with an action behind its button. The action itself is not
    /// run.
    /// </summary>
    public void OpenOKBox(string titleKey, string textKey, Action? onOK) => Events.Add($"{textKey}{(onOK == null ? "" : " and go")}");

    public void GoToLoginScen() => Events.Add("login scene");

    public void SetAppEnableConnectCheckTime(float seconds) => Events.Add($"check in {seconds}");

    public ISerializable MakeLoginServerLoginReqPacket() => new ZVMPacket_LOGIN_REQ { accountID = "player" };

    public ISerializable MakeGameServerLoginReqPacket(string accessToken) => new ZVMPacket_JOIN_LOBBY_REQ { accessToken = accessToken };

    public void SetLoginServer(string address, int port) => Events.Add($"sign in at {address}:{port}");

    public void SaveTagToLocal() => Events.Add("save tags");

    /// <summary>
    /// Only the offset is noted, so the text does not depend on the time: nine hours give "clock
    /// 09:00:00".
    /// </summary>
    public void SynchronizeClock(DateTime utcTime, TimeSpan utcOffset) => Events.Add($"clock {utcOffset}");
}
