namespace Veltrane.Model;

/// <summary>Named samples of the rules' hot paths, for whoever installs a provider.</summary>
public static class ZVMProfiler
{
    static IProfilerProvider provider = new NullProvider();

    public static void SetProvider(IProfilerProvider newProvider) => provider = newProvider;

    public static void BeginSample(string name) => provider.BeginSample(name);

    public static void EndSample() => provider.EndSample();

    public sealed class NullProvider : ProfilerProvider;
}
