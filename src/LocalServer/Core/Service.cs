using System.Runtime.InteropServices;

namespace Veltrane.LocalServer;

/// <summary>The game's server and that of its files, for as long as somebody wants them.</summary>
public static class Service
{
    /// <param name="input">Takes commands, if the options say so.</param>
    /// <param name="output">Told where both listen.</param>
    public static void Run(ServerOptions options, TextReader input, TextWriter output)
    {
        using var server = new GameServer(options with { WritesLog = true });
        using var files = new FileServer(options.PackedFolder, options.HttpPort, server.Port);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => End(server, signal));
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => End(server, signal));
        output.WriteLine($"Veltrane server listening on 127.0.0.1:{server.Port}");
        output.WriteLine($"Files for players: http://127.0.0.1:{files.Port}/");
        if (options.IsControlled)
        {
            new Thread(() => server.Control.Listen(input, output)) { Name = "commands", IsBackground = true }.Start();
        }

        server.Run();
    }

    static void End(GameServer server, PosixSignalContext signal)
    {
        signal.Cancel = true;
        server.Stop();
    }
}
