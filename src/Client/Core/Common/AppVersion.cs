using System.Reflection;

namespace Veltrane.Client;

public static class AppVersion
{
    /// <summary>Such as 1.0.0.</summary>
    public static string Text { get; } = typeof(AppVersion).Assembly.GetName().Version is { } version ? version.ToString(3) : "0.0.0";
}
