/*
 * Runs a Kestrel server on the loopback address inside the test process and serves byte arrays
 * kept in memory by path. Publish stores a release: its files, a PatchInfo.json with their
 * checksums and sizes, and a version.json that names it. Answer notes each request, lets Fault
 * reply first, and only then sends the stored bytes or a 404.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;

namespace Veltrane.Client.Tests;

/// <summary>A patch server that serves what the test has published, and fails as the test wants.</summary>
sealed class PatchServer : IDisposable
{
    readonly WebApplication app;
    /// <summary>
    /// Keys are request paths with their leading slash. Requests are answered on other threads
    /// while a test publishes.
    /// </summary>
    readonly ConcurrentDictionary<string, byte[]> files = new();

    public PatchServer()
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        // Port 0 lets the system pick a free port.
        builder.WebHost.UseKestrelCore().ConfigureKestrel(static options => options.Listen(IPAddress.Loopback, 0));
        app = builder.Build();
        app.Run(Answer);
        app.StartAsync().GetAwaiter().GetResult();
        // The chosen port is known only once the server has started.
        Address = app.Urls.First() + "/";
    }

    public string Address { get; }

    /// <summary>The names of all files that were asked for, without their folder.</summary>
    public ConcurrentQueue<string> Requests { get; } = new();

    /// <summary>Answers in place of the server where it returns true.</summary>
    public Func<HttpContext, string, Task<bool>>? Fault { get; set; }

    public byte[] this[string path]
    {
        get => files["/" + path];
        set => files["/" + path] = value;
    }

    /// <summary>Makes these files, named and filled by the texts, the current release.</summary>
    public void Publish(string version, params (string Name, string Content)[] release)
    {
        var manifest = new ZVCPatchInfo { VersionString = version };
        var platform = Utility.GetPlatformName();
        foreach (var (name, content) in release)
        {
            var bytes = Encoding.UTF8.GetBytes(content);
            this[$"{platform}/{version}/{name}"] = bytes;
            manifest.m_dicPatchInfo.Add(name, new ZVCPatchInfo.PatchFileInfo(name, ZVCPatchUtility.CalculateMD5(bytes), bytes.Length));
        }

        Publish(platform, version, manifest);
    }

    public void Publish(string set, string version, ZVCPatchInfo manifest)
    {
        var bytes = new MemoryStream();
        manifest.Write(bytes);
        this[$"{set}/{version}/PatchInfo.json"] = bytes.ToArray();
        // Replaces the list of the set, so only the version published last is on offer.
        this[$"{set}/version.json"] = Encoding.UTF8.GetBytes($$"""{"versionList":[{"version":"{{version}}"}]}""");
    }

    public void Dispose() => app.DisposeAsync().AsTask().GetAwaiter().GetResult();

    async Task Answer(HttpContext context)
    {
        var path = context.Request.Path.Value!;
        // At most four parts: "/set/1.0/a/b.txt" gives "a/b.txt", which keeps the inner folder,
        // and "/set/version.json" gives "version.json".
        var name = path.Split('/', 4)[^1];
        Requests.Enqueue(name);
        // A fault that returns false may have delayed or merely watched the request; the stored
        // answer still follows.
        if (Fault is { } fault && await fault(context, name))
        {
            return;
        }

        if (!files.TryGetValue(path, out var content))
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        context.Response.ContentLength = content.Length;
        await context.Response.Body.WriteAsync(content);
    }
}
