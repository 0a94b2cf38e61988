/*
 * Opens the lounge by its shortcut and checks two things about the view: the camera's x position
 * survives a larger window, and a popup message does not cover the room's name. Both tests wait
 * for the office screen before they measure.
 */
namespace Veltrane.Roads.Tests;

public sealed class OfficeRoomTests
{
    /// <summary>The map below it has the same camera.</summary>
    [Fact]
    public Task A_room_stays_in_view_when_the_window_grows() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_OFFICE, "1");
                road.Until(static () => ZVCUIOffice.IsInstanceOpen, "the lounge");
                var before = ZVCCamera.GetPosNowX();
                road.Resize(1600, 900);
                // The resize needs time to take effect; measured at once, the camera could not
                // show a shift.
                road.Frames(0.5f);
                Assert.Equal(before, ZVCCamera.GetPosNowX(), tolerance: 1f);
            }
        );

    [Fact]
    public Task A_message_leaves_the_rooms_name_in_sight() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_OFFICE, "1");
                road.Until(static () => ZVCUIOffice.IsInstanceOpen, "the lounge");
                ZVCPopupMessageManager.AddPopupMessage("Well done");
                road.Expect("Well done");
                // The message must begin between 0 and the bottom edge of the room's name.
                Assert.InRange(Places.Of(road.Find("Well done")).Top, 0, Places.Of(road.Find("Lounge")).Bottom);
            }
        );
}
