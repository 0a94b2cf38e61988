using System.Net.Sockets;

namespace Veltrane;

/// <summary>Lets a second person on this machine find the server of the game that runs already.</summary>
/// <param name="home">The folder in which both have their seats.</param>
sealed class SharedServer(string home)
{
    readonly string file = Path.Combine(home, "server");

    public void Announce(string address) => File.WriteAllText(file, address);

    public string Find()
    {
        try
        {
            var address = File.ReadAllText(file);
            // A game that was killed has left its address behind.
            using var knock = new TcpClient(new Uri(address).Host, new Uri(address).Port);
            return address;
        }
        catch (Exception exception) when (exception is IOException or SocketException or UriFormatException)
        {
            throw new PlainFailure("There is no game to join. Start one first.");
        }
    }
}
