namespace Veltrane.Model;

// What of the building the player has opened. During a visit the questions about rooms are answered for the host's.
public sealed partial class ZVCOfficeData
{
    /// <summary>The section that is open to everybody from the start.</summary>
    const int FirstSection = 101;

    List<int> m_lstOpenedSectionIds = [FirstSection];
    List<ZVMOfficeRoom> m_lstRooms = [];

    /// <summary>The player's own, in the server's order.</summary>
    public IReadOnlyList<ZVMOfficeRoom> Rooms => m_lstRooms;

    List<ZVMOfficeRoom> ShownRooms => m_currentFriendState?.rooms ?? m_lstRooms;

    public static int GetOpenedDormCount(IEnumerable<ZVMOfficeRoom>? roomList) =>
        roomList?.Count(static room => ZVMOfficeRoomTemplet.Find(room.id) is { IsFacility: false }) ?? 0;

    public void SetData(ZVMMyOfficeState? officeState)
    {
        if (officeState is null)
        {
            m_lstOpenedSectionIds = [FirstSection];
            return;
        }

        (m_lstOpenedSectionIds, m_lstRooms) = (officeState.openedSectionIds, officeState.rooms);
        (PostState, m_lstOfficePreset) = (officeState.postState, officeState.presets);
        m_dicInteriors.Clear();
        UpdateInteriorData(officeState.interiors);
    }

    /// <summary>The inverse of <see cref="SetData"/>.</summary>
    public void Fill(ZVMMyOfficeState officeState)
    {
        (officeState.openedSectionIds, officeState.rooms) = (m_lstOpenedSectionIds, m_lstRooms);
        (officeState.postState, officeState.presets) = (PostState, m_lstOfficePreset);
        officeState.interiors = [.. m_dicInteriors.Values];
    }

    public void UpdateSectionData(int sectionId, List<ZVMOfficeRoom>? officeRooms)
    {
        if (officeRooms is not null && !m_lstOpenedSectionIds.Contains(sectionId))
        {
            m_lstOpenedSectionIds.Add(sectionId);
        }

        officeRooms?.ForEach(UpdateRoomData);
    }

    public void UpdateRoomData(ZVMOfficeRoom? officeRoom)
    {
        if (officeRoom is null)
        {
            return;
        }

        if (m_lstRooms.FindIndex(room => room.id == officeRoom.id) is >= 0 and var index)
        {
            m_lstRooms[index] = officeRoom;
        }
        else
        {
            m_lstRooms.Add(officeRoom);
        }
    }

    public bool IsOpenedSection(int sectionId) => (m_currentFriendState?.openedSectionIds ?? m_lstOpenedSectionIds).Contains(sectionId);

    public bool IsOpenedRoom(int roomId) => GetOfficeRoom(roomId) is not null;

    public ZVMOfficeRoom? GetOfficeRoom(int roomId) => ShownRooms.Find(room => room.id == roomId);

    public int GetRoomInteriorScore(int roomID) => GetOfficeRoom(roomID)?.interiorScore ?? 0;

    public int GetOpenedDormsCount() => GetOpenedDormCount(ShownRooms);

    public List<int> GetOpenedRoomIdList() => [.. ShownRooms.Select(static room => room.id).Order()];

    /// <summary>The player's own dormitories of a section, and which of them the room is, from 1.</summary>
    public int GetOpenedRoomCountInSection(int sectionId, out int roomSequenceNumber, int roomId)
    {
        var rooms = m_lstRooms.FindAll(room => ZVMOfficeRoomTemplet.Find(room.id)?.SectionId == sectionId);
        roomSequenceNumber = GetOpenedDormCount(rooms.Take(rooms.FindIndex(room => room.id == roomId) + 1));
        return GetOpenedDormCount(rooms);
    }

    /// <summary>The unit's place in that room, from 1; 0 if it does not live there.</summary>
    public int GetUnitAssignedNumber(long unitUid, int roomId) =>
        (m_lstRooms.Find(room => room.id == roomId)?.unitUids.IndexOf(unitUid) ?? -1) + 1;
}
