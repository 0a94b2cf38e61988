namespace Veltrane.Model;

// What of the building the player has opened.
public sealed partial class ZVCOfficeData
{
    /// <summary>Everybody's first one.</summary>
    const int FirstSection = 101;

    List<int> m_lstOpenedSections = [FirstSection];
    Dictionary<int, ZVMOfficeRoom> m_dicRooms = [];

    public void SetData(ZVMMyOfficeState? officeState)
    {
        if (officeState is null)
        {
            m_lstOpenedSections = [FirstSection];
            return;
        }

        m_lstOpenedSections = officeState.openedSectionIds;
        m_dicRooms = officeState.rooms.ToDictionary(static room => room.id);
        m_dicInteriors.Clear();
        AddInteriorData(officeState.interiors);
    }

    public bool IsOpenedSection(int sectionId) => m_lstOpenedSections.Contains(sectionId);

    public bool IsOpenedRoom(int roomId) => m_dicRooms.ContainsKey(roomId);

    /// <summary>The inverse of <see cref="SetData"/>; what is not kept here stays as it is.</summary>
    public void Fill(ZVMMyOfficeState officeState)
    {
        officeState.openedSectionIds = m_lstOpenedSections;
        officeState.rooms = [.. m_dicRooms.Values];
        officeState.interiors = [.. m_dicInteriors.Values];
    }
}
