namespace Veltrane.LocalServer;

/// <summary>All that the server keeps of a player, as it lies in the player's file.</summary>
public sealed class PlayerRecord
{
    public string AccountId { get; set; } = "";

    public string PasswordHash { get; set; } = "";

    /// <summary>For the player's units, ships, operators, equipment and mails.</summary>
    public long LastUid { get; set; }

    /// <summary>What the player's client gets at sign-in. What changes there is changed here too.</summary>
    public ZVMPacket_JOIN_LOBBY_ACK Lobby { get; set; } = new();

    public List<ZVMPostData> Posts { get; set; } = [];

    public string Greeting { get; set; } = "";
}
