using System.Net;
using System.Runtime.CompilerServices;

namespace Veltrane;

/// <summary>
/// Each of our programs has this (Directory.Build.targets), tests and benches too. Whoever has a proxy set would otherwise ask it for the
/// server on his own machine, and the proxy looks for that on itself.
/// </summary>
file sealed class ThisMachine(IWebProxy elsewhere) : IWebProxy
{
    public ICredentials? Credentials
    {
        get => elsewhere.Credentials;
        set => elsewhere.Credentials = value;
    }

    [ModuleInitializer]
    internal static void AskDirectly() => HttpClient.DefaultProxy = new ThisMachine(HttpClient.DefaultProxy);

    public Uri? GetProxy(Uri destination) => destination.IsLoopback ? null : elsewhere.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || elsewhere.IsBypassed(host);
}
