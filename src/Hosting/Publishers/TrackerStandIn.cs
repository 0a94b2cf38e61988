namespace Veltrane.Hosting;

/// <summary>Only remembers what it was told.</summary>
public sealed class TrackerStandIn : IMilestoneTracker
{
    readonly List<string> codes = [];

    public IReadOnlyList<string> Codes => codes;

    public void Track(string code) => codes.Add(code);
}
