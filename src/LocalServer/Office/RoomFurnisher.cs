namespace Veltrane.LocalServer;

/// <summary>Furnishes rooms as presets and themes say.</summary>
static class RoomFurnisher
{
    /// <summary>The themes that fill a room of that width: they reach to its end, or nearly.</summary>
    public static List<ZVMOfficeThemePresetTemplet> ThemesFor(int roomId)
    {
        const int Gap = 3;
        var cells = ZVMOfficeRoomTemplet.Find(roomId)?.CellX ?? 0;
        return
        [
            .. ZVMTempletContainer<ZVMOfficeThemePresetTemplet>.Values.Where(theme =>
                LastCellOf(theme) is var last && last < cells && last >= cells - Gap
            ),
        ];
    }

    /// <summary>
    /// Places the preset's pieces, and leaves out those that have no place in this room. Its finishes are taken as they are written, also
    /// where it has none.
    /// </summary>
    /// <param name="take">Whether there is such an item, which is then used up.</param>
    public static void Furnish(ZVMOfficeRoom room, ZVMOfficePreset preset, Func<long> newUid, Func<int, bool>? take = null)
    {
        (room.floorInteriorId, room.wallInteriorId, room.backgroundId) = (
            preset.floorInteriorId,
            preset.wallInteriorId,
            preset.backgroundId
        );
        var model = new ZVCOfficeRoomData(room);
        foreach (var wanted in preset.furnitures)
        {
            var piece = wanted.DeepCopy();
            piece.uid = newUid();
            if (model.HasPlaceFor(new(piece)) && take?.Invoke(piece.itemId) != false)
            {
                model.AddFuniture(new(piece));
                room.furnitures.Add(piece);
            }
        }
    }

    static int LastCellOf(ZVMOfficeThemePresetTemplet theme) =>
        theme.Furnitures.Where(static piece => piece.planeType != OfficePlaneType.RightWall).Max(static piece => piece.positionX);
}
