using System.Runtime.InteropServices;
using Veltrane.LocalServer;

if (ServerOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(ServerOptions.Usage);
    return 2;
}

using var server = new GameServer(options);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
Console.WriteLine($"Veltrane server listening on 127.0.0.1:{server.Port}");
server.Run();
return 0;

void End(PosixSignalContext signal)
{
    signal.Cancel = true;
    server.Stop();
}
