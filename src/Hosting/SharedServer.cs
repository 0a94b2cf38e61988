using System.Net.Sockets;

namespace Veltrane.Hosting;

/// <summary>Lets a second person on this machine find the server of the game that runs already.</summary>
/// <param name="seat">The game's own folder: two that start at the same time and shared one would want the same ports.</param>
public sealed class SharedServer(string seat)
{
    readonly string file = Path.Combine(seat, "server");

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

    /// <param name="home">The folder in which games have their seats; the first one's is that folder itself.</param>
    public static string Find(string home) =>
        Directory
            .GetDirectories(home)
            .Order(StringComparer.Ordinal)
            .Prepend(home)
            .Select(static seat => new SharedServer(seat).Knock())
            .FirstOrDefault(static address => address is not null)
        ?? throw new PlainFailure("There is no game to join. Start one first.", "참가할 게임이 없습니다. 먼저 게임을 하나 실행해 주세요.");

    /// <summary>Null where nobody answers: a game that has ended leaves its address behind.</summary>
    string? Knock()
    {
        try
        {
            if (Last.Address is not { } address)
            {
                return null;
            }

            using var knock = new TcpClient(address.Host, address.Port);
            return address.AbsoluteUri;
        }
        catch (Exception exception) when (exception is IOException or SocketException)
        {
            return null;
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
