/*
 * Checks that a player who changes scenes between the new connection and the new login stays in
 * the scene chosen last.
 */
namespace Veltrane.Roads.Tests;

public sealed class RejoinTests
{
    [Fact]
    public Task Whoever_leaves_a_scene_as_the_connection_comes_back_is_not_led_back_there() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.GoToScene(ZVM_SCEN_ID.NSI_WORLDMAP);
                var connection = road.Game.GetConnectGame();
                connection.SimulateDisconnect();
                road.Until(() => connection is { IsConnected: true, HasLoggedIn: false }, "the connection");
                road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);
                road.WaitScene(ZVM_SCEN_ID.NSI_HOME);
                // Leaves time for a late return to the world map, which would otherwise go
                // unnoticed.
                road.Frames(2f);
                Assert.Equal(ZVM_SCEN_ID.NSI_HOME, road.Game.GetNowScenID());
            }
        );
}
