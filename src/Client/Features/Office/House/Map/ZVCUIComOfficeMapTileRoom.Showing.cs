/*
 * Draws a room tile in a given state. SetRoomInfo stores the state, shows one of four faces and
 * points the current name, count and portrait fields at the widgets of that face. SetRoomName and
 * SetUnitAssignInfo write through these fields, so they can also be called alone later, when only
 * the name or the members have changed.
 */
using static Veltrane.Client.ZVCUIComOfficeMapTileRoom.RoomState;

namespace Veltrane.Client;

public sealed partial class ZVCUIComOfficeMapTileRoom
{
    const string NobodyBundle = "ab_ui_office_sprite";
    const string Nobody = "AB_UI_OFFICE_MEMBER_NONE";

    void SetRoomInfo(RoomState state, ZVMOfficeRoom? officeRoom)
    {
        // Comes first, because IsAccessableRoom reads this field and decides below on the frame's
        // colour and the furniture.
        m_eRoomState = state;
        foreach (var one in (RoomObject[])[m_roomInfo, m_lobbyInfo, m_roomLock, m_noSignal])
        {
            one.m_objRoot.Hide();
        }

        // LOCK, CANNOT_PURCHASE and NEED_PURCHASE share the locked face; a room that can be bought
        // differs by the colour of its frame.
        var shown = state switch
        {
            NORMAL => m_roomInfo,
            LOBBY => m_lobbyInfo,
            NO_SIGNAL => m_noSignal,
            _ => m_roomLock,
        };
        m_currentRoomNameText = shown.m_lbRoomName;
        (m_currentUnitArray, m_currentUnitCountText) = state switch
        {
            NORMAL => (m_imgUnitDormArray, m_lbUnitDormCount),
            LOBBY => (m_imgUnitLobbyArray, m_lbUnitLobbyCount),
            _ => ((IReadOnlyList<Image>)[], (Label?)null),
        };
        (m_imgBg.Color, m_imgStroke.Color) = (
            shown.m_colBg,
            IsAccessableRoom ? m_colRoom
            : state == NEED_PURCHASE ? Palette.Text
            : shown.m_colStroke
        );
        m_imgGlow?.Color = shown.m_colGlow;
        shown.m_objRoot.Show();
        // Nobody sits on chairs that the room does not have.
        var isFurnished = IsAccessableRoom && officeRoom?.furnitures is { Count: > 0 };
        m_objLivedIn.SetActive(isFurnished);
        m_objEmpty.SetActive(!isFurnished);
        ShowPrice();
        SetRoomName(officeRoom);
        SetUnitAssignInfo(officeRoom);
    }

    void ShowPrice()
    {
        var price = Templet?.PriceItem;
        m_objPriceRoot.SetActive(price is not null);
        m_lbUnlockPriceCount.Text = $"{Templet?.Price ?? 0:#,##0}";
        m_imgUnlockItemIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(price);
    }

    void SetRoomName(ZVMOfficeRoom? officeRoom) =>
        m_currentRoomNameText?.Text = officeRoom?.name is { Length: > 0 } name ? name : ZVCUIOfficeMapFront.GetDefaultRoomName(m_iRoomId);

    void SetUnitAssignInfo(ZVMOfficeRoom? officeRoom)
    {
        // Faces of closed rooms have no count label, so this is where their update ends.
        if (officeRoom is null || Templet is not { } room || m_currentUnitCountText is null)
        {
            return;
        }

        // Somebody unknown stays in the list as zeros, so the count and the portraits still
        // include them, while the figures leave them out. Three members, one of them unknown, in a
        // room for five give "3/5" and at most two figures.
        List<(int UnitID, int SkinID)> people = [.. officeRoom.unitUids.Select(LookOf)];
        for (var i = 0; i < m_currentUnitArray.Count; i++)
        {
            var image = m_currentUnitArray[i];
            // Portraits beyond the room's limit are hidden; free places within it show the picture
            // for nobody.
            image.Object.SetActive(i < room.UnitLimitCount);
            image.Sprite =
                (i < people.Count ? ZVCResourceUtility.GetOrLoadMinimapFaceIcon(ZVMUnitManager.GetUnitTempletBase(people[i].UnitID)) : null)
                ?? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(NobodyBundle, Nobody);
        }

        m_currentUnitCountText.Text = $"{people.Count}/{room.UnitLimitCount}";
        m_People.Show(people.Where(static one => one.UnitID != 0));
    }

    /// <summary>Zeros for somebody who is not known any more.</summary>
    static (int UnitID, int SkinID) LookOf(long uid)
    {
        // On a visit the ids belong to the host's units, which the user's own army does not hold,
        // so they are looked up in the office data under the host's id.
        if (!ZVCUIOfficeMapFront.Visiting)
        {
            return User?.m_ArmyData.GetUnitOrTrophyFromUID(uid) is { } own ? (own.m_UnitID, own.m_SkinID) : default;
        }

        return Map?.OfficeData is { } office && office.GetFriendUnit(office.CurrentFriendUid, uid) is { } guest
            ? (guest.unitId, guest.skinId)
            : default;
    }
}
