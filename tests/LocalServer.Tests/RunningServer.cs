using System.Runtime.CompilerServices;

namespace Veltrane.LocalServer.Tests;

/// <summary>The real server with the game's own tables, on a thread of its own.</summary>
sealed class RunningServer : IDisposable
{
    readonly bool ownsState;
    readonly GameServer server;
    readonly Thread thread;

    public RunningServer(string? stateFolder = null)
    {
        ownsState = stateFolder is null;
        StateFolder = stateFolder ?? Directory.CreateTempSubdirectory("veltrane").FullName;
        server = new(new() { PackedFolder = Content(), StateFolder = StateFolder, GamePort = 0 });
        thread = new(server.Run);
        thread.Start();
    }

    public string StateFolder { get; }

    public TestClient Connect() => new(server.Port);

    public async Task<TestClient> Join(string accountId = "mara", string password = "secret")
    {
        using var login = Connect();
        var client = Connect();
        await client.Join((await login.Login(accountId, password)).accessToken);
        return client;
    }

    public void Dispose()
    {
        server.Stop();
        thread.Join();
        server.Dispose();
        if (ownsState)
            Directory.Delete(StateFolder, recursive: true);
    }

    static string Content([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../content");
}
