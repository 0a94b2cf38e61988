namespace Veltrane.LocalServer;

/// <summary>When a run of an event begins and ends, in service time.</summary>
public readonly record struct EventPeriod(DateTime Start, DateTime End)
{
    public static EventPeriod? Of(ZVMEventTabTemplet? tab) => tab is null ? null : new(tab.EventDateStart, tab.EventDateEnd);

    /// <summary>Whether a run that began at that time is over: this one has, or has followed it.</summary>
    public bool HasEnded(DateTime start) => start < Start || (start == Start && End <= ServiceTime.Now);
}
