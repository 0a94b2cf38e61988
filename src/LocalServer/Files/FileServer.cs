using System.Net;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.FileProviders;

namespace Veltrane.LocalServer;

/// <summary>
/// The patch server of this machine: hands out the packed content, and the document that tells the program where its servers are.
/// </summary>
public sealed class FileServer : IDisposable
{
    const string ConfigPath = "/VTConfig.txt";

    /// <summary>The game server needs descriptors too.</summary>
    const int MostConnections = 256;

    readonly WebApplication app;
    readonly int gamePort;

    /// <param name="folder">Has a folder for each platform.</param>
    public FileServer(string folder, int port, int gamePort)
    {
        this.gamePort = gamePort;
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder
            .WebHost.UseKestrelCore()
            .ConfigureKestrel(options =>
            {
                options.Limits.MaxConcurrentConnections = MostConnections;
                options.Listen(IPAddress.Loopback, port == 0 ? FreePort.Find() : port);
            });
        app = builder.Build();
        app.UseStaticFiles(new StaticFileOptions { FileProvider = new PhysicalFileProvider(folder), ServeUnknownFileTypes = true });
        app.Run(Answer);
        app.StartAsync().GetAwaiter().GetResult();
    }

    public int Port => new Uri(app.Urls.First()).Port;

    public void Dispose() => app.DisposeAsync().AsTask().GetAwaiter().GetResult();

    Task Answer(HttpContext context)
    {
        if (context.Request.Path == ConfigPath)
        {
            return context.Response.WriteAsync(Config().ToJsonString());
        }

        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    JsonObject Config()
    {
        var address = $"http://127.0.0.1:{Port}/";
        return new()
        {
            ["PatchServerAddress1"] = address,
            ["PatchServerAddress2"] = address,
            ["ServerId"] = "1",
            ["ServerName"] = "Local",
            ["VTLoginServerIP"] = "127.0.0.1",
            ["VTLoginServerPort"] = gamePort.ToString(System.Globalization.CultureInfo.InvariantCulture),
            ["IgnoreVariantList"] = new JsonArray(),
            ["LOGIN_FAIL_MSG"] = "",
        };
    }
}
