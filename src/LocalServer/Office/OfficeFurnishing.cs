using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Furniture and finishes of the player's rooms. A finish is owned once and serves every room; a piece stands in one place only.</summary>
sealed class OfficeFurnishing : Feature
{
    /// <summary>What came with the lease: enough to try furnishing before the first purchase.</summary>
    static readonly string[] leftBehind = ["SUNDAY_SOFA", "TEA_TABLE", "RUBBER_PLANT", "KEG_SEAT", "KEG_SEAT", "BLINDS", "ROSE_RUG"];

    public OfficeFurnishing(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_OFFICE_SET_ROOM_FLOOR_REQ>(SetFloor);
        Change<ZVMPacket_OFFICE_SET_ROOM_WALL_REQ>(SetWall);
        Change<ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_REQ>(SetView);
        Change<ZVMPacket_OFFICE_ADD_FURNITURE_REQ>(Add);
        Change<ZVMPacket_OFFICE_UPDATE_FURNITURE_REQ>(Move);
        Change<ZVMPacket_OFFICE_REMOVE_FURNITURE_REQ>(Store);
        Change<ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_REQ>(StoreAll);
    }

    /// <summary>Several of every piece. Of each item the samples have one already, and that is enough of a finish.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        var more = sample switch
        {
            SamplePlayer.Rookie => 0,
            SamplePlayer.Veteran => 5,
            _ => int.MaxValue,
        };
        foreach (var row in ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Values.Where(row => more > 0 && row.MaxStack > 1))
        {
            Count(player, row.Id, Math.Min(row.MaxStack - 1, more));
        }
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        var consts = ZVMCommonConst.Office;
        if (player.User.OfficeData.GetFreeInteriorCount(consts.DefaultFloorItem?.Id ?? 0) == 0)
        {
            var finishes = new[] { consts.DefaultFloorItem, consts.DefaultWallItem, consts.DefaultBackgroundItem };
            foreach (
                var row in finishes
                    .Concat(leftBehind.Select(static key => ZVMItemMiscTemplet.Find($"ITEM_{key}")))
                    .OfType<ZVMItemMiscTemplet>()
            )
            {
                Count(player, row.Key, 1);
            }
        }
    }

    /// <summary>Takes back all pieces of a room.</summary>
    /// <returns>What has changed in the storeroom.</returns>
    public static HashSet<int> Clear(Player player, ZVMOfficeRoom room)
    {
        room.furnitures.ForEach(piece => Count(player, piece.itemId, 1));
        HashSet<int> changed = [.. room.furnitures.Select(static piece => piece.itemId)];
        room.furnitures.Clear();
        return changed;
    }

    /// <returns>How many are stored now.</returns>
    public static ZVMInteriorData Count(Player player, int itemId, int change)
    {
        var office = player.User.OfficeData;
        office.AddInteriorData(new ZVMInteriorData { itemId = itemId, count = change });
        return Stock(player, itemId);
    }

    public static ZVMInteriorData Stock(Player player, int itemId) =>
        new() { itemId = itemId, count = player.User.OfficeData.GetFreeInteriorCount(itemId) };

    static ZVMPacket_OFFICE_SET_ROOM_FLOOR_ACK SetFloor(Player player, ZVMPacket_OFFICE_SET_ROOM_FLOOR_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        room.floorInteriorId = CheckFinish(player, request.floorInteriorId, InteriorTarget.Floor);
        return new() { room = room, updatedUnits = Comfort.Rate(player, room) };
    }

    static ZVMPacket_OFFICE_SET_ROOM_WALL_ACK SetWall(Player player, ZVMPacket_OFFICE_SET_ROOM_WALL_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        room.wallInteriorId = CheckFinish(player, request.wallInteriorId, InteriorTarget.Wall);
        return new() { room = room, updatedUnits = Comfort.Rate(player, room) };
    }

    static ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_ACK SetView(Player player, ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        room.backgroundId = CheckFinish(player, request.backgroundId, InteriorTarget.Background);
        return new() { room = room, updatedUnits = Comfort.Rate(player, room) };
    }

    static int CheckFinish(Player player, int itemId, InteriorTarget target)
    {
        var row = ZVMOfficeInteriorTemplet.Find(itemId) ?? throw new RefusedException(NEC_FAIL_OFFICE_INTERIOR_INVALID_ID);
        RefusedException.Unless(row.InteriorCategory == InteriorCategory.DECO, NEC_FAIL_OFFICE_INTERIOR_NOT_DECO);
        RefusedException.Unless(row.Target == target, NEC_FAIL_OFFICE_INTERIOR_INVALID_TYPE);
        RefusedException.Unless(player.User.OfficeData.GetFreeInteriorCount(itemId) > 0, NEC_FAIL_OFFICE_INTERIOR_NOT_EXIST);
        return itemId;
    }

    static ZVMPacket_OFFICE_ADD_FURNITURE_ACK Add(Player player, ZVMPacket_OFFICE_ADD_FURNITURE_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        var piece = new ZVMOfficeFurniture
        {
            uid = player.NewUid(),
            itemId = request.itemId,
            planeType = request.planeType,
            positionX = request.positionX,
            positionY = request.positionY,
            inverted = request.inverted,
        };

        // Floors and wallpapers are interiors too, but are not placed like furniture.
        var isFurniture = ZVMOfficeInteriorTemplet.Find(request.itemId) is { InteriorCategory: InteriorCategory.FURNITURE };
        RefusedException.Unless(isFurniture, NEC_FAIL_OFFICE_FURNITURE_INVLID_ID);
        RefusedException.UnlessOk(new ZVCOfficeRoomData(room).CanAddFuniture(new(piece), player.User.OfficeData));
        room.furnitures.Add(piece);
        return new()
        {
            room = room,
            furniture = piece,
            changedInterior = Count(player, piece.itemId, -1),
            updatedUnits = Comfort.Rate(player, room),
        };
    }

    static ZVMPacket_OFFICE_UPDATE_FURNITURE_ACK Move(Player player, ZVMPacket_OFFICE_UPDATE_FURNITURE_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        var piece = Find(room, request.furnitureUid);
        var (plane, x, y) = ((BuildingFloor)request.planeType, request.positionX, request.positionY);
        RefusedException.UnlessOk(new ZVCOfficeRoomData(room).CanMoveFuniture(piece.uid, plane, x, y, request.inverted));
        (piece.planeType, piece.positionX, piece.positionY, piece.inverted) = (request.planeType, x, y, request.inverted);
        return new() { room = room, furniture = piece };
    }

    static ZVMPacket_OFFICE_REMOVE_FURNITURE_ACK Store(Player player, ZVMPacket_OFFICE_REMOVE_FURNITURE_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        var piece = Find(room, request.furnitureUid);
        room.furnitures.Remove(piece);
        return new()
        {
            room = room,
            furnitureUid = piece.uid,
            changedInterior = Count(player, piece.itemId, 1),
            updatedUnits = Comfort.Rate(player, room),
        };
    }

    static ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_ACK StoreAll(Player player, ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_REQ request)
    {
        var room = Offices.RoomOf(player, request.roomId);
        return new()
        {
            changedInteriors = [.. Clear(player, room).Select(id => Stock(player, id))],
            room = room,
            updatedUnits = Comfort.Rate(player, room),
        };
    }

    static ZVMOfficeFurniture Find(ZVMOfficeRoom room, long uid) =>
        room.furnitures.Find(piece => piece.uid == uid) ?? throw new RefusedException(NEC_FAIL_OFFICE_ROOM_FURNITURE_NOT_FOUND);
}
