namespace Veltrane.LocalServer;

/// <summary>When the running warfares expire, by player, in UTC.</summary>
sealed class WarfareEnds
{
    public Dictionary<long, DateTime> By { get; set; } = [];

    public DateTime First => By.Values.DefaultIfEmpty(DateTime.MaxValue).Min();

    public List<long> TakeDue(DateTime now)
    {
        List<long> due = [.. By.Where(one => one.Value <= now).Select(static one => one.Key)];
        due.ForEach(uid => By.Remove(uid));
        return due;
    }
}
