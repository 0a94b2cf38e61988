/*
 * Opens sections and rooms of the player's office, names rooms, and provides the lookups that
 * other office features build on. RoomOf is the way from a requested id to a room and includes the
 * unlock check, and CheckedName serves both rooms and presets. Opening goes through Buy, which
 * checks the unlock condition and takes the price, and only then is the new section or room
 * stored. OnJoin and OnSample add the free rooms of opened sections through OpenFreeRooms.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The player's headquarters: which sections and rooms are open, and what they are called.</summary>
sealed class Offices : Feature
{
    public Offices(GameServer server)
        : base(server)
    {
        ZVCOfficeManager.LoadBuilding();
        Change<ZVMPacket_OFFICE_OPEN_SECTION_REQ>(OpenSection);
        Change<ZVMPacket_OFFICE_OPEN_ROOM_REQ>(OpenRoom);
        Change<ZVMPacket_OFFICE_SET_ROOM_NAME_REQ>(Rename);
    }

    /// <summary>One of the player's own rooms. Refuses a request for any other.</summary>
    public static ZVMOfficeRoom RoomOf(Player player, int roomId)
    {
        // Checked here, so that handlers which get their room through RoomOf need no unlock check
        // of their own.
        CheckUnlocked(player);
        return player.User.OfficeData.GetOfficeRoom(roomId) ?? throw new RefusedException(NEC_FAIL_OFFICE_NOT_OPEND_ROOM);
    }

    /// <summary>
    /// For rooms and presets: without blanks around it, so that one of blanks is none and the default shows. Angle brackets would be
    /// markup in every label.
    /// </summary>
    public static string CheckedName(string? name, int longest, ZVM_ERROR_CODE refusal)
    {
        // A missing name becomes an empty one, which is allowed. The length is measured after
        // trimming, so "  Bar " counts as 3.
        var trimmed = name?.Trim() ?? "";
        var isPlain = !trimmed.Any(static letter => char.IsControl(letter) || letter is '<' or '>');
        RefusedException.Unless(isPlain && trimmed.Length <= longest, refusal);
        // Callers have to store this result and not the text of the request, since trimming and
        // the filter may have changed it.
        return ZVCFilterManager.CheckBadChat(trimmed);
    }

    public override void OnSample(Player player, SamplePlayer sample)
    {
        // Has to come before MoveIn, which furnishes a room that is already there and makes a new
        // one only where it finds none.
        OpenFreeRooms(player.User.OfficeData);
        if (sample != SamplePlayer.Rookie)
        {
            SampleOffice.MoveIn(player, isHoarder: sample == SamplePlayer.Hoarder);
        }
    }

    /// <summary>Everybody has the lounge, also those who began before there was one.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        var (office, army) = (player.User.OfficeData, player.User.m_ArmyData);
        OpenFreeRooms(office);
        foreach (var room in office.Rooms)
        {
            // The unit's own officeRoomId decides. A uid goes if its unit now names another room,
            // and also if the unit no longer exists, since null differs from any id.
            room.unitUids.RemoveAll(uid => army.GetUnitOrTrophyFromUID(uid)?.officeRoomId != room.id);
        }
    }

    static ZVMPacket_OFFICE_OPEN_SECTION_ACK OpenSection(Player player, ZVMPacket_OFFICE_OPEN_SECTION_REQ request)
    {
        CheckUnlocked(player);
        var section = ZVMOfficeSectionTemplet.Find(request.sectionId) ?? throw new RefusedException(NEC_FAIL_OFFICE_INVALID_SECTION_ID);
        var office = player.User.OfficeData;
        RefusedException.Unless(!office.IsOpenedSection(section.SectionId), NEC_FAIL_OFFICE_ALREADY_OPEND_SECTION_ID);
        // Paid for only once the section is known to exist and to be closed, and stored only after
        // Buy has returned.
        var left = Buy(player, section);
        // Only free rooms come with the section; the others are bought one by one through
        // OpenRoom. Of three rooms with one free, the reply and the mission count have one.
        var rooms = section.Rooms.Values.Where(static room => room.IsFree).Select(NewRoom).ToList();
        office.UpdateSectionData(section.SectionId, rooms);
        player.Report(ZVM_MISSION_COND.COLLECT_OFFICE_ROOM, rooms.Count);
        return new()
        {
            sectionId = section.SectionId,
            costItems = left,
            newRooms = rooms,
        };
    }

    static ZVMPacket_OFFICE_OPEN_ROOM_ACK OpenRoom(Player player, ZVMPacket_OFFICE_OPEN_ROOM_REQ request)
    {
        CheckUnlocked(player);
        var templet = ZVMOfficeRoomTemplet.Find(request.roomId) ?? throw new RefusedException(NEC_FAIL_OFFICE_INVALID_ROOM_ID);
        var office = player.User.OfficeData;
        RefusedException.Unless(!office.IsOpenedRoom(templet.ID), NEC_FAIL_OFFICE_ALREADY_OPEND_ROOM_ID);
        // A room can be bought only within an opened section.
        RefusedException.Unless(office.IsOpenedSection(templet.SectionId), NEC_FAIL_OFFICE_NOT_OPEND_SECTION);
        // Buy runs before NewRoom, and if it refuses, the office has not been touched.
        var (left, room) = (Buy(player, templet), NewRoom(templet));
        office.UpdateRoomData(room);
        player.Report(ZVM_MISSION_COND.COLLECT_OFFICE_ROOM);
        return new() { costItems = left, room = room };
    }

    static ZVMPacket_OFFICE_SET_ROOM_NAME_ACK Rename(Player player, ZVMPacket_OFFICE_SET_ROOM_NAME_REQ request)
    {
        var room = RoomOf(player, request.roomId);
        room.name = CheckedName(request.roomName, ZVMCommonConst.Office.OfficeNamingLimit, NEC_FAIL_OFFICE_INVALID_ROOM_NAME);
        return new() { room = room };
    }

    static void CheckUnlocked(Player player) =>
        RefusedException.Unless(player.HasOpened(ContentsType.OFFICE), NEC_FAIL_INVALID_CONTENT_UNLOCK);

    /// <summary>
    /// Serves sections and rooms alike, as both are an office space with a condition and a price. A
    /// space without a price item costs nothing and gives an empty list of costs.
    /// </summary>
    static List<ZVMItemMiscData> Buy(Player player, ZVMOfficeSpace space)
    {
        var isAllowed =
            !space.HasUnlockType
            || ZVMContentUnlockManager.IsContentUnlocked(player.User, new UnlockInfo(space.UnlockReqType, space.UnlockReqValue));
        RefusedException.Unless(isAllowed, NEC_FAIL_INVALID_CONTENT_UNLOCK);
        return space.PriceItem is { } item ? player.Pay((item.Key, space.Price)) : [];
    }

    /// <summary>
    /// Rooms that are already open are passed over, so this can run at every join without replacing
    /// a furnished room by an empty one. Closed sections are left alone, even if they have free
    /// rooms.
    /// </summary>
    static void OpenFreeRooms(ZVCOfficeData office)
    {
        foreach (var section in ZVMTempletContainer<ZVMOfficeSectionTemplet>.Values.Where(one => office.IsOpenedSection(one.SectionId)))
        {
            foreach (var room in section.Rooms.Values.Where(room => room.IsFree && !office.IsOpenedRoom(room.ID)))
            {
                office.UpdateRoomData(NewRoom(room));
            }
        }
    }

    /// <summary>A newly rented room: empty, with the finishes that every room has.</summary>
    public static ZVMOfficeRoom NewRoom(ZVMOfficeRoomTemplet room)
    {
        // A finish without a default item becomes 0, which OfficePresets treats as an open one.
        var finishes = ZVMCommonConst.Office;
        return new()
        {
            id = room.ID,
            floorInteriorId = finishes.DefaultFloorItem?.Id ?? 0,
            wallInteriorId = finishes.DefaultWallItem?.Id ?? 0,
            backgroundId = finishes.DefaultBackgroundItem?.Id ?? 0,
        };
    }
}
