/*
 * Follows shortcuts into the office and checks where each one ends: in which room, and with which
 * screen open. The ways are walked one after another in the same session, so all but the first
 * start from inside the office. At the end the map's two sides are checked, which are reached with
 * the room closed.
 */
using static Veltrane.Model.ZVM_SHORTCUT_TYPE;

namespace Veltrane.Roads.Tests;

public sealed class OfficeShortcutTests
{
    /// <summary>Where rooms stand.</summary>
    static SceneObject? World => ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas);

    [Fact]
    public Task Ways_from_elsewhere_lead_into_rooms_and_to_what_one_does_there() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                (ZVM_SHORTCUT_TYPE Type, string Parameter, string Room, Func<bool>? Opens)[] ways =
                [
                    (SHORTCUT_OFFICE, "Lab", "LAB", null),
                    (SHORTCUT_OFFICE, "1", "Room", null),
                    (SHORTCUT_OFFICE, "EXTRACT", "LAB", static () => ZVCUIRearmament.IsInstanceOpen),
                    (SHORTCUT_UNIT_SCOUT, "", "DIRECTOR", static () => ZVCUIScout.IsInstanceOpen),
                    (SHORTCUT_UNIT_LIFETIME, "", "DIRECTOR", static () => ZVCUIPersonnel.IsInstanceOpen),
                    (SHORTCUT_SHIP_MAKE, "", "HANGAR", static () => ZVCUIHangarBuild.IsInstanceOpen),
                    (SHORTCUT_EQUIP_MAKE, "MT_EQUIP", "WORKSHOP", static () => ZVCUIForgeCraftMold.IsInstanceOpen),
                ];
                // From the second row on the office scene is already there, and the wait for it
                // may pass at once. It is the room that shows the move has happened, and where two
                // rows share a room, as with DIRECTOR, the screen.
                foreach (var (type, parameter, room, opens) in ways)
                {
                    ZVCContentManager.MoveToShortCut(type, parameter);
                    road.WaitScene(ZVM_SCEN_ID.NSI_OFFICE);
                    // World or the room may still be null while loading; the pattern counts that
                    // as not yet there.
                    road.Until(() => World?.Find(room) is { IsActive: true }, $"{room} for {type} {parameter}");
                    // A row without a screen has null here, and null is not false, so it passes
                    // immediately.
                    road.Until(() => opens?.Invoke() != false, $"the screen of {type}");
                }

                // The map's own sides, and back to where the player came from.
                ZVCContentManager.MoveToShortCut(SHORTCUT_OFFICE, "Facility");
                road.Until(static () => !ZVCUIOffice.IsInstanceOpen, "the map");
                Assert.Equal(ZVCUIOfficeMapFront.SectionType.Facility, ZVCUIOfficeMapFront.LoadedInstance!.CurrentSectionType);
                // The map is already open here, so this shows that a shortcut also switches the
                // side of an open map.
                ZVCContentManager.MoveToShortCut(SHORTCUT_OFFICE, "Room");
                Assert.Equal(ZVCUIOfficeMapFront.SectionType.Room, ZVCUIOfficeMapFront.LoadedInstance!.CurrentSectionType);
            }
        );
}
