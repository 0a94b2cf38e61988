namespace Veltrane.Model;

/// <summary>Does nothing: the place for a provider that reports samples.</summary>
public class ProfilerProvider : IProfilerProvider
{
    public virtual void BeginSample(string name) { }

    public virtual void EndSample() { }
}
