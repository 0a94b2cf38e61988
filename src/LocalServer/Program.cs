using System.Globalization;
using System.Net.Sockets;
using System.Text;
using Veltrane.LocalServer;

if (ServerOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(ServerOptions.Usage);
    return 2;
}

// Clients write the numbers for their players, and some machines have a calendar that ends before our seasons do.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
try
{
    // As the game reads and writes them.
    Console.InputEncoding = Console.OutputEncoding = new UTF8Encoding();
    Service.Run(options, Console.In, Console.Out);
    return 0;
}
catch (Exception exception) when (exception is SocketException or IOException or UnauthorizedAccessException or InvalidDataException)
{
    Console.Error.WriteLine($"The server cannot start: {exception.Message}");
    return 1;
}
