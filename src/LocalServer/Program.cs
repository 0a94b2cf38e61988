using System.Net.Sockets;
using Veltrane.LocalServer;

if (ServerOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(ServerOptions.Usage);
    return 2;
}

try
{
    Service.Run(options, Console.In, Console.Out);
    return 0;
}
catch (Exception exception) when (exception is SocketException or IOException or UnauthorizedAccessException or InvalidDataException)
{
    Console.Error.WriteLine($"The server cannot start: {exception.Message}");
    return 1;
}
