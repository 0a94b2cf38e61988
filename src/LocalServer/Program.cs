using System.Net.Sockets;
using System.Runtime.InteropServices;
using Veltrane.LocalServer;

if (ServerOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(ServerOptions.Usage);
    return 2;
}

try
{
    using var server = new GameServer(options with { WritesLog = true });
    using var files = new FileServer(options.PackedFolder, options.HttpPort, server.Port);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => End(server, signal));
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, signal => End(server, signal));
    Console.WriteLine($"Veltrane server listening on 127.0.0.1:{server.Port}");
    Console.WriteLine($"Files for players: http://127.0.0.1:{files.Port}/");
    if (options.IsControlled)
    {
        _ = Task.Run(() => server.Control.Listen(Console.In, Console.Out));
    }

    server.Run();
    return 0;
}
catch (Exception exception) when (exception is SocketException or IOException or UnauthorizedAccessException or InvalidDataException)
{
    Console.Error.WriteLine($"The server cannot start: {exception.Message}");
    return 1;
}

static void End(GameServer server, PosixSignalContext signal)
{
    signal.Cancel = true;
    server.Stop();
}
