namespace Veltrane.LocalServer;

/// <summary>Rooms for players that roads are played with: the veteran has some, all lived in, and the hoarder every one, the first crammed.</summary>
static class SampleOffice
{
    const int VeteranRooms = 4;
    const int MembersOfVeteran = 5;

    public static void MoveIn(Player player, bool isHoarder)
    {
        var office = player.User.OfficeData;
        var templets = ZVMTempletContainer<ZVMOfficeRoomTemplet>
            .Values.Where(static room => !room.IsFacility)
            .OrderBy(static room => room.ID);
        var people = new Queue<ZVMUnitData>(
            player.User.m_ArmyData.m_dicMyUnit.Values.DistinctBy(static unit => unit.m_UnitID).OrderBy(static unit => unit.loyalty)
        );
        foreach (var (place, templet) in templets.Take(isHoarder ? int.MaxValue : VeteranRooms).Index())
        {
            var room = office.GetOfficeRoom(templet.ID) ?? Offices.NewRoom(templet);
            office.UpdateSectionData(templet.SectionId, [room]);
            if (RoomFurnisher.ThemesFor(room.id) is [_, ..] themes && themes[place % themes.Count].OfficePreset is { } theme)
            {
                RoomFurnisher.Furnish(room, isHoarder ? theme : Begun(theme, place), player.NewUid);
            }

            if (isHoarder && place == 0)
            {
                Cram(player, room);
            }

            Comfort.Rate(room);
            for (var left = isHoarder ? templet.UnitLimitCount : MembersOfVeteran - place; left > 0 && people.Count > 0; left--)
            {
                MoveIn(people.Dequeue(), room, hours: 4 * left);
            }
        }
    }

    /// <summary>The further up the room is, the less has been carried there, so that all grades are to be seen.</summary>
    static ZVMOfficePreset Begun(ZVMOfficePreset theme, int place)
    {
        var begun = theme.DeepCopy();
        begun.furnitures = [.. begun.furnitures.Where((_, number) => number % Math.Max(1, place) == 0)];
        return begun;
    }

    /// <summary>Longer ago than a heart takes for the first, and less long for each of the others.</summary>
    static void MoveIn(ZVMUnitData unit, ZVMOfficeRoom room, int hours)
    {
        room.unitUids.Add(unit.m_UnitUID);
        unit.SetOfficeRoomId(room.id, room.grade, ServiceTime.Now.AddHours(-hours));
    }

    /// <summary>Puts the smallest piece into every cell that takes one.</summary>
    static void Cram(Player player, ZVMOfficeRoom room)
    {
        var model = new ZVCOfficeRoomData(room);
        var templet = model.GetTemplet()!;
        var smallest = ZVMTempletContainer<ZVMOfficeInteriorTemplet>
            .Values.Where(static one => one is { Target: InteriorTarget.Floor, InteriorCategory: InteriorCategory.FURNITURE })
            .MinBy(static one => one.CellX * one.CellY)!;
        for (var cell = 0; cell < templet.FloorX * templet.FloorY; cell++)
        {
            var piece = new ZVCOfficeFunitureData(
                player.NewUid(),
                smallest.Id,
                BuildingFloor.Floor,
                cell % templet.FloorX,
                cell / templet.FloorX,
                false
            );
            if (model.HasPlaceFor(piece))
            {
                model.AddFuniture(piece);
                room.furnitures.Add(piece.ToZVMOfficeFurniture());
            }
        }
    }
}
