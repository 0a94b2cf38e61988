namespace Veltrane.LocalServer;

/// <summary>Made-up companies that are about to write back, the next first.</summary>
sealed class AwaitedAnswers
{
    public List<AwaitedAnswer> All { get; set; } = [];

    /// <summary>A company that is written to again before it has answered still answers only once.</summary>
    public void Add(AwaitedAnswer answer)
    {
        if (!All.Exists(one => one.Company == answer.Company && one.Player == answer.Player))
        {
            All.Add(answer);
            All.Sort(static (one, other) => one.Due.CompareTo(other.Due));
        }
    }
}
