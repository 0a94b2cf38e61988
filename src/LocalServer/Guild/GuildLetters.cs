namespace Veltrane.LocalServer;

/// <summary>The guilds that a player has asked, and those that have invited him, with the time since when.</summary>
sealed class GuildLetters
{
    public Dictionary<long, DateTime> Asked { get; set; } = [];

    public Dictionary<long, DateTime> InvitedBy { get; set; } = [];

    /// <summary>The gift for the first guild has been sent.</summary>
    public bool IsWelcomed { get; set; }
}
