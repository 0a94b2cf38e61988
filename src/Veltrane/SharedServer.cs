using System.Globalization;
using System.Net.Sockets;

namespace Veltrane;

/// <summary>Lets a second person on this machine find the server of the game that runs already.</summary>
/// <param name="home">The folder in which both have their seats.</param>
sealed class SharedServer(string home)
{
    readonly string file = Path.Combine(home, "server");

    /// <summary>On the ports of the last one, if they are free: the window of a second person then finds it again.</summary>
    public ServerProcess Start(string packed, string state)
    {
        var (game, http) = (0, 0);
        if (File.Exists(file) && File.ReadAllLines(file) is [var address, var port])
        {
            (game, http) = (int.Parse(port, CultureInfo.InvariantCulture), new Uri(address).Port);
        }

        return new(packed, state, FreePort.Find(game), FreePort.Find(http));
    }

    public void Announce(ServerProcess server) => File.WriteAllLines(file, [server.Address, server.GamePort]);

    public string Find()
    {
        try
        {
            var address = File.ReadAllLines(file)[0];
            // A game that was killed has left its address behind.
            using var knock = new TcpClient(new Uri(address).Host, new Uri(address).Port);
            return address;
        }
        catch (Exception exception) when (exception is IOException or SocketException or UriFormatException)
        {
            throw new PlainFailure("There is no game to join. Start one first.", "참가할 게임이 없습니다. 먼저 게임을 하나 실행해 주세요.");
        }
    }
}
