namespace Veltrane.Client;

/// <summary>
/// What requests need of the game around them: who plays and where, the ways out, and the boxes that say why nothing was sent.
/// </summary>
public interface IRequestHost
{
    IMessageConnection GameConnection { get; }

    /// <summary>Null while nobody is signed in.</summary>
    ZVMUserData? CurrentUserData { get; }

    ZVM_SCEN_ID NowScenID { get; }

    /// <summary>The battle that the client is in.</summary>
    ZVMGameData? GameData { get; }

    /// <summary>None for a player without a guild.</summary>
    long? MyGuildUid { get; }

    /// <summary>The server's id from the downloaded configuration.</summary>
    string? ServerID { get; }

    bool IsPlayingReplay { get; }

    bool IsOpenedWaitBox { get; }

    bool IsOpenedMessageBox { get; }

    /// <summary>To the battle host on this device. It answers on a later frame.</summary>
    void SendToLocalServer(ISerializable packet);

    /// <summary>To the replay that is playing, which answers in the server's place.</summary>
    void SendToReplay(ISerializable packet);

    void OpenWaitBox(ZVC_OPEN_WAIT_BOX_TYPE eZVC_OPEN_WAIT_BOX_TYPE);

    /// <summary>Title and text are string keys.</summary>
    void OpenOKBox(string titleKey, string textKey);

    /// <summary>Shows the text of a result code.</summary>
    void OpenOKBox(ZVM_ERROR_CODE errorCode, string titleKey = "SI_DP_ERROR");

    /// <summary>Says what is missing and offers the shop.</summary>
    void OpenItemLackPopup(int itemID, int count);
}
