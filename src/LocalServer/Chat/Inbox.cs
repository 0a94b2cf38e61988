namespace Veltrane.LocalServer;

/// <summary>The last line of each of a player's conversations, by the other's uid: a list of all would otherwise read all of them.</summary>
sealed class Inbox
{
    public Dictionary<long, ChatLine> Last { get; set; } = [];
}
