using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Veltrane.LocalServer.Tests;

/// <summary>The real server with the game's own tables, on a thread of its own.</summary>
sealed class RunningServer : IDisposable
{
    readonly bool ownsState;
    readonly GameServer server;
    readonly Thread thread;

    /// <param name="scripts">In place of the sources, which lack what the packer derives.</param>
    /// <param name="now">There its clock stands.</param>
    public RunningServer(string? stateFolder = null, IScriptSource? scripts = null, DateTime? now = null)
    {
        ownsState = stateFolder is null;
        ModelCallbacks.Log = static (_, _, _) => { };
        StateFolder = stateFolder ?? Directory.CreateTempSubdirectory("veltrane").FullName;
        GameTables.Drop();
        server = new(
            new()
            {
                PackedFolder = Content,
                StateFolder = StateFolder,
                // Not among those that other tests draw from: their servers want their own again after a restart.
                GamePort = FreePort.Find(Random.Shared.Next(2_000, 10_000)),
                Scripts = scripts,
                Now = now,
            }
        );
        // What the tables lack so far is not this project's matter.
        ModelCallbacks.Log = (level, text, _) =>
        {
            if (level == LogLevel.Error)
            {
                Errors.Enqueue(text);
            }
        };
        thread = new(server.Run);
        thread.Start();
    }

    public static string Content { get; } = FindContent();

    public string StateFolder { get; }

    public int Port => server.Port;

    /// <summary>Reported since the start.</summary>
    public ConcurrentQueue<string> Errors { get; } = new();

    /// <summary>On the server's loop; done when what it changed is saved.</summary>
    public Task<T> Do<T>(Func<GameServer, T> work)
    {
        var done = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        server.Loop.Post(() =>
        {
            try
            {
                var result = server.Changes.Make(() => work(server));
                server.Changes.WhenSaved(() => done.SetResult(result), () => done.SetException(new IOException("not saved")));
            }
            catch (Exception exception)
            {
                done.SetException(exception);
            }
        });
        return done.Task;
    }

    public Task<T> With<T>(string accountId, Func<Player, T> work) => Do(server => work(server.Players.Find(accountId)!));

    /// <summary>What follows the "ok".</summary>
    public async Task<string> Tell(string line)
    {
        var answer = await server.Control.Tell(line);
        Assert.StartsWith(ServerControl.Done, answer);
        return answer[ServerControl.Done.Length..].Trim();
    }

    /// <summary>The server hears of a connection's end a moment later.</summary>
    public async Task UntilGone(string accountId)
    {
        while (await With(accountId, static player => player.IsHere))
        {
            await Task.Delay(10, TestContext.Current.CancellationToken);
        }
    }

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
        ModelCallbacks.Log = null;
        if (ownsState)
        {
            Directory.Delete(StateFolder, recursive: true);
        }
    }

    static string FindContent([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../content");
}
