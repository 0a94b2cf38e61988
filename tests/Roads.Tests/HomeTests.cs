namespace Veltrane.Roads.Tests;

public sealed class HomeTests
{
    [Fact]
    public Task The_menu_keeps_to_the_edge_and_idle_menus_hide_no_error() =>
        OwnProcess.Play(
            "rookie",
            static road =>
            {
                foreach (var (width, height) in ((int, int)[])[(1024, 768), (1680, 720), (1280, 720)])
                {
                    road.Resize(width, height);
                    road.Frames(0.2f);
                    Assert.Equal(Places.Of(road.Find("Shared")).Right, Places.Of(road.Find("WorldMap")).Right, tolerance: 8);
                }

                road.Frames(17);
                road.ExpectNo("Operation");
                ZVCPopupOKCancel.OpenOKBox("Notice", "Something went wrong");
                road.Expect("Something went wrong");
                road.Click("OK");
                road.Expect("Operation");
            }
        );

    [Fact]
    public Task The_door_to_the_missions_says_that_one_is_done() =>
        OwnProcess.Play("hoarder", static road => Assert.True(road.Find<ZVCUILobby>()!.MenuHasNotify(ZVCUILobby.eUIMenu.Mission)));
}
