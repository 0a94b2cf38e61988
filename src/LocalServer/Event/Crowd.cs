namespace Veltrane.LocalServer;

/// <summary>What all other players do together. There are none: it is worked out from the clock, so that it is the same for everybody.</summary>
static class Crowd
{
    /// <summary>The number never falls, and grows faster in the evening than at night.</summary>
    /// <param name="start">In service time, as is <paramref name="now"/>.</param>
    public static long DoneSince(DateTime start, DateTime now, double perDay)
    {
        var days = (now - start).TotalDays;
        var wave = 0.1 * (Math.Sin(Math.Tau * (start.TimeOfDay.TotalDays + days)) - Math.Sin(Math.Tau * start.TimeOfDay.TotalDays));
        return (long)(perDay * Math.Max(days - wave, 0));
    }
}
