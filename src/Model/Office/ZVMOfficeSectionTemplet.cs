/*
 * Gathers the rooms of one section of the office map. The room list is empty after loading and
 * fills as each room's Join calls AddRoom, so it is complete only once the rooms have been joined.
 */
namespace Veltrane.Model;

/// <summary>Rooms that lie together on the office map.</summary>
public sealed class ZVMOfficeSectionTemplet(ZVMLua lua) : ZVMOfficeSpace(lua), IZVMTemplet
{
    readonly Dictionary<int, ZVMOfficeRoomTemplet> rooms = [];

    public int Key => SectionId;
    public int Order { get; } = lua.GetInt32("Order");
    public string SectionName { get; } = lua.GetString("SectionName") ?? "";

    /// <summary>It may hold other rooms than dormitories.</summary>
    public bool IsFacility { get; } = lua.GetBoolean("IsFacility", false);

    public IReadOnlyDictionary<int, ZVMOfficeRoomTemplet> Rooms => rooms;

    public override string DebugName => $"[OfficeSection:{SectionId}/{SectionName}]";

    public static ZVMOfficeSectionTemplet? Find(int id) => ZVMTempletContainer<ZVMOfficeSectionTemplet>.Find(id);

    public static ZVMOfficeSectionTemplet? LoadFromLua(ZVMLua lua) => ZVMContentsVersionManager.CheckContentsVersion(lua) ? new(lua) : null;

    public void AddRoom(ZVMOfficeRoomTemplet room)
    {
        // Adding the same object again changes nothing, so a repeated Join does no harm. Another
        // room with the same ID is an error, and the first stays.
        if (rooms.TryGetValue(room.ID, out var held))
        {
            ZVMTempletError.Require(held == room, $"{DebugName} duplicated roomId:{room.ID}");
        }
        else if (IsFacility || !room.IsFacility)
        {
            // Dormitories fit into either kind of section, facilities only into one marked
            // IsFacility.
            rooms.Add(room.ID, room);
        }
        else
        {
            ZVMTempletError.Add($"{DebugName} 시설인 방을 시설이 아닌 섹션에 연결. room:{room.DebugName}");
        }
    }
}
