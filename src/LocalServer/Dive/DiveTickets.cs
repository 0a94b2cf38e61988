namespace Veltrane.LocalServer;

/// <summary>The week for which a player has had the ticket that begins the descent anew.</summary>
sealed class DiveTickets
{
    public DateTime Week { get; set; }
}
