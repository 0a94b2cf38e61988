namespace Veltrane.LocalServer;

/// <summary>The better a room is furnished, the faster the hearts of those in it fill.</summary>
public static class Comfort
{
    /// <summary>After every change of pieces or finishes.</summary>
    /// <returns>Those whose hearts now fill at another pace.</returns>
    public static List<ZVMUnitData> Rate(Player player, ZVMOfficeRoom room)
    {
        if (!Rate(room))
        {
            return [];
        }

        List<ZVMUnitData> members = [.. room.unitUids.Select(player.User.m_ArmyData.GetUnitOrTrophyFromUID).OfType<ZVMUnitData>()];
        members.ForEach(unit => Settle(unit, room));
        return members;
    }

    /// <returns>Whether the grade is another one.</returns>
    public static bool Rate(ZVMOfficeRoom room)
    {
        int[] finishes = [room.floorInteriorId, room.wallInteriorId, room.backgroundId];
        room.interiorScore = room
            .furnitures.Select(static piece => piece.itemId)
            .Concat(finishes)
            .Sum(static id => ZVMOfficeInteriorTemplet.Find(id)?.InteriorScore ?? 0);
        var before = room.grade;
        room.grade = ZVMOfficeGradeTemplet.Find(room.interiorScore)?.Grade ?? default;
        return room.grade != before;
    }

    /// <summary>A heart keeps the share that it has filled: otherwise moving the furniture about would fill, or empty, them all.</summary>
    public static void Settle(ZVMUnitData unit, ZVMOfficeRoom room)
    {
        var time = ZVMOfficeGradeTemplet.Find(room.grade)?.ChargingTime ?? TimeSpan.Zero;
        unit.SetOfficeRoomId(room.id, room.grade, ServiceTime.Now - (time * unit.GetOfficeRoomHeartGauge()));
    }

    public static void EmptyHeart(ZVMUnitData unit) => unit.SetOfficeRoomId(unit.officeRoomId, unit.officeGrade, ServiceTime.Now);
}
