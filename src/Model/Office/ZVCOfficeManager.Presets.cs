/*
 * Compares saved layouts with rooms and with what the player owns. The ownership check builds a
 * table of available counts and uses it up piece by piece, while the placement check tallies both
 * sides, floor, wall and background included. Rooms, presets and the office are only read.
 */
namespace Veltrane.Model;

public static partial class ZVCOfficeManager
{
    public static bool IsEmpryRoom(ZVMOfficeRoom? room) =>
        room is null || (room.furnitures.Count == 0 && IsPlain(room.floorInteriorId, room.wallInteriorId, room.backgroundId));

    public static bool IsEmpryPreset(ZVMOfficePreset? preset) =>
        preset is null || (preset.furnitures.Count == 0 && IsPlain(preset.floorInteriorId, preset.wallInteriorId, preset.backgroundId));

    /// <summary>How many of each of the preset's items the player would have if the room were emptied first.</summary>
    public static Dictionary<int, long> MakeRequiredFurnitureHaveCountDic(int roomID, ZVMOfficePreset preset, ZVCOfficeData? office = null)
    {
        // With no office given the current user's is taken, and with no user an empty one, in
        // which each count is 0.
        office ??= ModelCallbacks.CurrentUser?.Invoke()?.OfficeData ?? new();
        var placed = office.GetOfficeRoom(roomID)?.furnitures ?? [];
        // ToDictionary throws on a repeated key, so ids must be made distinct first.
        return ItemIds(preset.furnitures)
            .Distinct()
            .ToDictionary(static id => id, id => office.GetFreeInteriorCount(id) + placed.Count(piece => piece.itemId == id));
    }

    public static bool CheckFurnitureHaveCount(int roomID, ZVMOfficePreset preset, ZVCOfficeData? office = null)
    {
        var owned = MakeRequiredFurnitureHaveCountDic(roomID, preset, office);
        // Each piece takes one from its count and passes if the count was above 0 before: with 2
        // available and 3 wanted, the third finds 0 and the check fails. Only the dictionary built
        // for this call is changed.
        return preset.furnitures.TrueForAll(piece => owned[piece.itemId]-- > 0);
    }

    /// <summary>The room has at least one of everything that the preset names, and nothing beyond it.</summary>
    public static bool IsAllFurniturePlaced(ZVMOfficePreset preset, ZVMOfficeRoom room)
    {
        // For a preset with two of a chair, a room with one or two passes, and a room with none or
        // three fails.
        var wanted = Tally([preset.floorInteriorId, preset.wallInteriorId, preset.backgroundId, .. ItemIds(preset.furnitures)]);
        var placed = Tally([room.floorInteriorId, room.wallInteriorId, room.backgroundId, .. ItemIds(room.furnitures)]);
        return wanted.Keys.All(placed.ContainsKey) && placed.All(item => item.Value <= wanted.GetValueOrDefault(item.Key));
    }

    static IEnumerable<int> ItemIds(List<ZVMOfficeFurniture> furniture) => furniture.Select(static piece => piece.itemId);

    static Dictionary<int, int> Tally(int[] ids) => ids.CountBy(static id => id).ToDictionary();

    /// <summary>
    /// Both 0 and the default item's id count as plain; where no default item is set, only 0 does.
    /// </summary>
    static bool IsPlain(int floorId, int wallId, int backgroundId)
    {
        var office = ZVMCommonConst.Office;
        return (floorId == 0 || floorId == office.DefaultFloorItem?.Id)
            && (wallId == 0 || wallId == office.DefaultWallItem?.Id)
            && (backgroundId == 0 || backgroundId == office.DefaultBackgroundItem?.Id);
    }
}
