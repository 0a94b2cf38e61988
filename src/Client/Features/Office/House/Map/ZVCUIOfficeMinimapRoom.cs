/*
 * Adds to the shared minimap what only living rooms need: changes of members, purchases, locking
 * of sections and edit effects. While the member popup is open, it also widens or narrows the
 * content depending on which half the user scrolls to.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Where people live.</summary>
public sealed class ZVCUIOfficeMinimapRoom : OfficeMinimap<ZVCUIComOfficeMapTileRoom>
{
    bool m_bFirstOpen = true;

    public override void SetActive(bool value)
    {
        if (value && m_bFirstOpen)
        {
            m_bFirstOpen = false;
            // Starts at the left end, once. It precedes the base call, which places the camera by
            // this position.
            m_scrollRectMapRoom.NormalizedPosition = m_scrollRectMapRoom.NormalizedPosition with { X = 0 };
        }

        base.SetActive(value);
    }

    public override void UpdateRoomInfo(ZVMOfficeRoom officeRoom) => Find(officeRoom.id)?.UpdateRoomInfo(officeRoom);

    public override void UpdatePurchasedRoom(ZVMOfficeRoom officeRoom)
    {
        if (Find(officeRoom.id) is { } tile)
        {
            tile.UpdateRoomState();
            ZVCUIOfficeMapFront.LoadedInstance?.m_officeUpsideMenu.UpdateMinimapRoomInfo();
        }
    }

    public override void LockRoomsInSection(int sectionId)
    {
        foreach (var tile in Tiles.Where(tile => tile.m_iSectionId == sectionId))
        {
            tile.LockRoom();
        }
    }

    /// <summary>
    /// Asks the alarm manager directly, so the answer does not depend on the dots of the tiles.
    /// </summary>
    public override bool IsRedDotOn() => ZVCAlarmManager.CheckOfficeDormNotify(ZVCScenManager.CurrentUserData());

    public void UpdateRoomFxAll()
    {
        foreach (var tile in Tiles)
        {
            tile.UpdateFxState();
        }
    }

    protected override void OnScrollRectValueChanged(Vector2 value)
    {
        base.OnScrollRectValueChanged(value);
        // During an animated scroll the width must stay, as reverting would stop that very
        // animation.
        if (!ZVCUIPopupOfficeMemberEdit.IsInstanceOpen || Tweens.IsRunning(m_scrollRectMapRoom))
        {
            return;
        }

        // Growing equally on both sides never carries the position across the middle: 1200 of 2000
        // is 0.6, and with 500 more on each side 1700 of 3000 is about 0.57. Exactly 0.5 changes
        // nothing.
        if (value.X > 0.5f)
        {
            ExpandScrollRectRange();
        }
        else if (value.X < 0.5f)
        {
            RevertScrollRectRange();
        }
    }
}
