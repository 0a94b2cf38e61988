namespace Veltrane.Client;

/// <summary>The service that tells a publisher which of its advertisements bring players, and how far those get.</summary>
public interface IMilestoneTracker
{
    /// <param name="code">The one that the service has given the milestone.</param>
    void Track(string code);
}
