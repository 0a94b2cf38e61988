namespace Veltrane.LocalServer;

/// <summary>When something next happens to each of many, in UTC. Stores derive from it, since each is saved under its own name.</summary>
public abstract class DueDates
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
