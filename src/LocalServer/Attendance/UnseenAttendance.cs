namespace Veltrane.LocalServer;

/// <summary>Check-ins that no client has been told of yet.</summary>
sealed class UnseenAttendance
{
    public HashSet<int> Calendars { get; set; } = [];
}
