using System.Globalization;
using System.Net.Sockets;

namespace Veltrane;

/// <summary>Lets a second person on this machine find the server of the game that runs already.</summary>
static class SharedServer
{
    static string File => Path.Combine(Repository.Work, "server");

    public static void Announce(ServerProcess server) => System.IO.File.WriteAllLines(File, [server.Address, server.GamePort]);

    /// <summary>On the ports of the last one, if they are free: the window of a second person then finds it again.</summary>
    public static ServerProcess Start(string state)
    {
        var (game, http) = (0, 0);
        if (System.IO.File.Exists(File) && System.IO.File.ReadAllLines(File) is [var address, var port])
        {
            (game, http) = (int.Parse(port, CultureInfo.InvariantCulture), new Uri(address).Port);
        }

        return new(Repository.Pack(), state, FreePort.Find(game), FreePort.Find(http));
    }

    public static string Find()
    {
        try
        {
            var address = System.IO.File.ReadAllLines(File)[0];
            // A game that was killed has left its address behind.
            using var knock = new TcpClient(new Uri(address).Host, new Uri(address).Port);
            return address;
        }
        catch (Exception exception) when (exception is IOException or SocketException or UriFormatException)
        {
            throw new RoadFailure("There is no game to join. Start one with ./play first.");
        }
    }
}
