using System.Net.Sockets;

namespace Veltrane.Hosting;

/// <summary>Lets a second person on this machine find the server of the game that runs already.</summary>
/// <param name="home">The folder in which both have their seats.</param>
public sealed class SharedServer(string home)
{
    readonly string file = Path.Combine(home, "server");

    public ServerProcess Start(string packed, string state)
    {
        var (game, http) = FindPorts();
        return new(packed, state, game, http);
    }

    /// <summary>Those of the last game, if they are free: the window of a second person then finds the server again.</summary>
    public (int Game, int Http) FindPorts()
    {
        var (address, game) = Last;
        return (FreePort.Find(game), FreePort.Find(address?.Port ?? 0));
    }

    public void Announce(string address, string gamePort) => File.WriteAllLines(file, [address, gamePort]);

    public string Find()
    {
        try
        {
            var address = Last.Address ?? throw new IOException("Nobody has announced a server.");
            // A game that was killed has left its address behind.
            using var knock = new TcpClient(address.Host, address.Port);
            return address.AbsoluteUri;
        }
        catch (Exception exception) when (exception is IOException or SocketException)
        {
            throw new PlainFailure("There is no game to join. Start one first.", "참가할 게임이 없습니다. 먼저 게임을 하나 실행해 주세요.");
        }
    }

    (Uri? Address, int GamePort) Last
    {
        get
        {
            var lines = File.Exists(file) ? File.ReadAllLines(file) : [];
            return (
                Uri.TryCreate(lines.FirstOrDefault(), UriKind.Absolute, out var address) ? address : null,
                int.TryParse(lines.ElementAtOrDefault(1), out var port) ? port : 0
            );
        }
    }
}
