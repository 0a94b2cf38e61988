namespace Veltrane.LocalServer;

/// <summary>The player's headquarters.</summary>
sealed class Offices : Feature
{
    public Offices(GameServer server)
        : base(server) => ZVCOfficeManager.LoadBuilding();

    public override void OnSample(Player player, SamplePlayer sample)
    {
        OpenFreeRooms(player.User.OfficeData);
        if (sample == SamplePlayer.Rookie || player.User.OfficeData.Rooms is not [var room, ..])
        {
            return;
        }

        SampleRoom.Furnish(room, player.NewUid);
        foreach (var unit in player.User.m_ArmyData.m_dicMyUnit.Values.Take(ZVMOfficeRoomTemplet.Find(room.id)?.UnitLimitCount ?? 0))
        {
            room.unitUids.Add(unit.m_UnitUID);
            unit.SetOfficeRoomId(room.id, room.grade, ServiceTime.Now);
        }
    }

    /// <summary>Everybody has the lounge, also those who began before there was one.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) => OpenFreeRooms(player.User.OfficeData);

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

    /// <summary>As it was let: bare, with the finishes that every room has.</summary>
    static ZVMOfficeRoom NewRoom(ZVMOfficeRoomTemplet room)
    {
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
