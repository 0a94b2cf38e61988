/*
 * Plays both the game and its server connection for the request code, so a test can read off which
 * packets were made and which way they went. Take puts the packet into Sent and its way into
 * Events, while boxes and popups leave only an event. The properties are plain state for the test
 * to set, and no method here changes them.
 */
namespace Veltrane.Client.Tests;

/// <summary>The game around the requests, which only writes down what they ask for.</summary>
sealed class RecordingHost : IRequestHost, IMessageConnection
{
    public List<string> Events { get; } = [];

    public List<ISerializable> Sent { get; } = [];

    public IMessageConnection GameConnection => this;

    public ZVMUserData? CurrentUserData { get; set; } = new();

    public ZVM_SCEN_ID NowScenID { get; set; }

    public ZVMGameData? GameData { get; set; }

    public long? MyGuildUid { get; set; }

    public string? ServerID { get; set; }

    public bool IsPlayingReplay { get; set; }

    public bool IsOpenedWaitBox { get; set; }

    public bool IsOpenedMessageBox { get; set; }

    /// <summary>
    /// Reports success each time, as if the packet had left. The event gains " quiet" when the
    /// caller wants no box on failure.
    /// </summary>
    public bool Send(ISerializable packet, ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE, bool bSendFailBox)
    {
        Take(packet, $"server {eZVC_OPEN_WAIT_BOX_TYPE}{(bSendFailBox ? "" : " quiet")}");
        return true;
    }

    public void SendToLocalServer(ISerializable packet) => Take(packet, "local");

    public void SendToReplay(ISerializable packet) => Take(packet, "replay");

    public void OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE) => Events.Add($"wait {eZVC_OPEN_WAIT_BOX_TYPE}");

    public void OpenOKBox(string titleKey, string textKey) => Events.Add($"{titleKey}: {textKey}");

    public void OpenOKBox(ZVM_ERROR_CODE errorCode, string titleKey) => Events.Add($"{titleKey}: {errorCode}");

    /// <summary>
    /// The amount comes first: three of item 2 reads "lack of 3 2".
    /// </summary>
    public void OpenItemLackPopup(int itemID, int count) => Events.Add($"lack of {count} {itemID}");

    void Take(ISerializable packet, string way)
    {
        Sent.Add(packet);
        Events.Add(way);
    }
}
