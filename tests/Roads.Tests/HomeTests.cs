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

                // A pointer on its way is somebody who reads.
                for (var second = 0; second < 17; second++)
                {
                    road.Hover($"{50 + second}%,50%");
                    road.Frames(1);
                }

                Assert.Equal(1, road.Find<ZVCUILobby>()!.m_CanvasGroup.Alpha);
            }
        );

    [Fact]
    public Task The_door_to_the_missions_says_that_one_is_done() =>
        OwnProcess.Play("hoarder", static road => Assert.True(road.Find<ZVCUILobby>()!.MenuHasNotify(ZVCUILobby.eUIMenu.Mission)));

    /// <summary>
    /// Between the pages of a result new offers are shown, and may be bought. What comes while the player leaves is shown at the next place.
    /// </summary>
    [Fact]
    public Task Whoever_waits_for_a_result_goes_on_when_another_takes_its_place() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                foreach (var leaves in (bool[])[false, true])
                {
                    if (leaves)
                    {
                        road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_SHOP);
                    }

                    List<string> over = [];
                    foreach (var title in (string[])["mission", "offer"])
                    {
                        List<ZVMItemMiscData> gains = [new() { ItemID = ZVMMain.IMI_CREDIT, CountFree = 5 }];
                        ZVCUIResult.Instance!.OpenItemGain(gains, title, () => over.Add(title));
                        road.Frames(leaves ? 0 : 1);
                    }

                    Assert.Equal(["mission"], over);
                    if (leaves)
                    {
                        road.WaitScene(ZVM_SCEN_ID.NSI_SHOP);
                    }

                    Assert.True(ZVCUIResult.OpenedInstance is { IsOpen: true });
                    ZVCUIResult.CheckInstanceAndClose();
                    Assert.Equal(["mission", "offer"], over);
                }
            }
        );
}
