/*
 * Checks how games on one machine find each other by the notes that SharedServer leaves in a
 * folder, with real listeners on the loopback address and fresh temporary folders.
 */
using System.Net;
using System.Net.Sockets;

namespace Veltrane.Roads.Tests;

public sealed class SharedServerTests
{
    [Fact]
    public void A_game_that_is_started_again_has_the_ports_that_a_second_persons_window_knows()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var (game, http) = new SharedServer(folder).FindPorts();
        new SharedServer(folder).Announce($"http://127.0.0.1:{http}/", $"{game}");
        // Each call uses a new instance, so the ports can only come from the note in the folder.
        Assert.Equal((game, http), new SharedServer(folder).FindPorts());

        // Another program has taken one of them meanwhile.
        using var other = new TcpListener(IPAddress.Loopback, game);
        other.Start();
        // Only the port that is taken changes; the other stays as announced.
        var (elsewhere, same) = new SharedServer(folder).FindPorts();
        Assert.NotEqual(game, elsewhere);
        Assert.Equal(http, same);
    }

    [Fact]
    public void A_second_person_joins_the_first_game_that_runs()
    {
        var home = Directory.CreateTempSubdirectory();
        Assert.Throws<PlainFailure>(() => SharedServer.Find(home.FullName));

        // Opened earlier and closed later than the first seat, so it is neither age nor chance
        // that puts the first seat ahead.
        using var second = Open(home.CreateSubdirectory("2"), out var itsAddress);
        using (Open(home, out var address))
        {
            Assert.Equal(address, SharedServer.Find(home.FullName));
        }

        // It has ended, and its note stays.
        Assert.Equal(itsAddress, SharedServer.Find(home.FullName));
    }

    static TcpListener Open(DirectoryInfo seat, out string address)
    {
        var game = new TcpListener(IPAddress.Loopback, 0);
        // Port 0 lets the system choose, so the real port is known only after the start.
        game.Start();
        address = $"http://{game.LocalEndpoint}/";
        new SharedServer(seat.FullName).Announce(address, "1");
        return game;
    }
}
