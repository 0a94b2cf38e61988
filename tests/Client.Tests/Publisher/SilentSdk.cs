using System.Reflection;

namespace Veltrane.Client.Tests;

/// <summary>A publisher's program that only notes what it is asked. The test reports in its place.</summary>
public class SilentSdk : DispatchProxy
{
    /// <summary>Name and arguments of each call, parted by |.</summary>
    public List<string> Calls { get; } = [];

    /// <summary>What it returns, by call.</summary>
    public Dictionary<string, object> Returns { get; } = [];

    Action<string, string>? report;

    public static SilentSdk Install()
    {
        PublisherServices.Regional = Create<IRegionalSdk, SilentSdk>();
        return (SilentSdk)PublisherServices.Regional;
    }

    public void Report(string name, string text = "{}") => report!(name, text);

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        if (targetMethod!.Name == "set_Report")
        {
            report = (Action<string, string>?)args![0];
            return null;
        }

        Calls.Add(string.Join('|', [targetMethod.Name, .. args!]));
        return Returns.GetValueOrDefault(targetMethod.Name)
            ?? (
                targetMethod.ReturnType == typeof(string) ? ""
                : targetMethod.ReturnType == typeof(bool) ? false
                : null
            );
    }
}
