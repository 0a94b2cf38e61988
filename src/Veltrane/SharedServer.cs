using System.Net.Sockets;

namespace Veltrane;

/// <summary>Lets a second person on this machine find the server of the game that runs already.</summary>
static class SharedServer
{
    static string File => Path.Combine(Repository.Work, "server");

    public static void Announce(string address) => System.IO.File.WriteAllText(File, address);

    public static string Find()
    {
        try
        {
            var address = System.IO.File.ReadAllText(File);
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
