namespace Veltrane.LocalServer;

/// <summary>
/// What a player keeps from one guild to the next: the guilds that he has asked, and those that have invited him, with the time since when.
/// </summary>
sealed class GuildLetters
{
    public Dictionary<long, DateTime> Asked { get; set; } = [];

    public Dictionary<long, DateTime> InvitedBy { get; set; } = [];

    /// <summary>In whatever guild that was. In service time.</summary>
    public DateTime LastAttendance { get; set; }

    /// <summary>The gift for the first guild has been sent.</summary>
    public bool IsWelcomed { get; set; }
}
