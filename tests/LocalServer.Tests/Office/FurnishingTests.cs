/*
 * Checks how office rooms are furnished: placing, moving and storing pieces, laying floors, and
 * saving and applying presets. Furnish prepares each test by joining a client and setting the
 * exact stock on the server, so the expected counts can be worked out from its arguments. Requests
 * then go through the client, and Stock reads what is left from the server itself. A placed piece
 * leaves the free stock and returns when removed, while a floor finish stays in stock when used.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class FurnishingTests
{
    const int Lounge = 1;
    const int Sofa = 211001;
    const int Blinds = 211003;
    const int Planks = 210011;

    [Fact]
    public async Task Furniture_is_used_up_and_comes_back_while_finishes_serve_every_room()
    {
        using var server = new RunningServer();
        using var client = await Furnish(server, (Sofa, 1), (Planks, 1));
        var added = await client.Ask<ZVMPacket_OFFICE_ADD_FURNITURE_ACK>(Add(Sofa, OfficePlaneType.Floor, 0, 0));
        Assert.Equal((NEC_OK, 112, 0L), (added.errorCode, added.room.interiorScore, added.changedInterior.count));

        var floor = new ZVMPacket_OFFICE_SET_ROOM_FLOOR_REQ { roomId = Lounge, floorInteriorId = Planks };
        Assert.Equal(172, (await client.Ask<ZVMPacket_OFFICE_SET_ROOM_FLOOR_ACK>(floor)).room.interiorScore);
        // The planks are laid but still count as free, unlike the sofa, whose count fell to 0 when
        // it was placed.
        Assert.Equal(1, await Stock(server, Planks));

        // Moves the sofa one step, from 0 to 1, onto ground it partly covers already. A second
        // sofa at 1 would be refused as overlapping, so a piece must not be checked against its
        // own old place.
        var move = new ZVMPacket_OFFICE_UPDATE_FURNITURE_REQ
        {
            roomId = Lounge,
            furnitureUid = added.furniture.uid,
            positionX = 1,
            inverted = true,
        };
        var moved = (await client.Ask<ZVMPacket_OFFICE_UPDATE_FURNITURE_ACK>(move)).furniture;
        Assert.Equal((1, true), (moved.positionX, moved.inverted));

        var store = new ZVMPacket_OFFICE_REMOVE_FURNITURE_REQ { roomId = Lounge, furnitureUid = added.furniture.uid };
        Assert.Equal(1, (await client.Ask<ZVMPacket_OFFICE_REMOVE_FURNITURE_ACK>(store)).changedInterior.count);
        // Storing the same piece twice must fail, or the stock would grow by one each time.
        Assert.Equal(NEC_FAIL_OFFICE_ROOM_FURNITURE_NOT_FOUND, (await client.Ask<ZVMPacket_OFFICE_REMOVE_FURNITURE_ACK>(store)).errorCode);
        Assert.Empty(server.Errors);
    }

    /// <summary>
    /// One sofa already stands at 0 on the floor and one is free. The rows then try a place that
    /// overlaps it, a wall for a floor piece, a place outside the room, blinds that are not in
    /// stock, and planks, which are a finish and not furniture. The free sofa must still be there
    /// after each refusal.
    /// </summary>
    [Theory]
    [InlineData(Sofa, OfficePlaneType.Floor, 1, NEC_FAIL_OFFICE_ROOM_FURNITURE_OVERLAP)]
    [InlineData(Sofa, OfficePlaneType.LeftWall, 5, NEC_FAIL_OFFICE_ROOM_FURNITURE_TYPE_MISMATCH)]
    [InlineData(Sofa, OfficePlaneType.Floor, 99, NEC_FAIL_OFFICE_ROOM_FURNITURE_OUT_OF_BOUND)]
    [InlineData(Blinds, OfficePlaneType.LeftWall, 0, NEC_FAIL_OFFICE_FURNITURE_NOT_REMAINS)]
    [InlineData(Planks, OfficePlaneType.Floor, 5, NEC_FAIL_OFFICE_FURNITURE_INVLID_ID)]
    public async Task Nothing_is_placed_that_the_room_would_refuse(int item, OfficePlaneType plane, int x, ZVM_ERROR_CODE code)
    {
        using var server = new RunningServer();
        using var client = await Furnish(server, (Sofa, 2), (Planks, 1));
        await client.Ask<ZVMPacket_OFFICE_ADD_FURNITURE_ACK>(Add(Sofa, OfficePlaneType.Floor, 0, 0));

        Assert.Equal(code, (await client.Ask<ZVMPacket_OFFICE_ADD_FURNITURE_ACK>(Add(item, plane, x, 0))).errorCode);
        Assert.Equal(1, await Stock(server, Sofa));
    }

    [Fact]
    public async Task A_preset_takes_the_rooms_own_pieces_first_and_leaves_out_what_is_gone()
    {
        using var server = new RunningServer();
        using var client = await Furnish(server, (Sofa, 2));
        await client.Ask<ZVMPacket_OFFICE_ADD_FURNITURE_ACK>(Add(Sofa, OfficePlaneType.Floor, 0, 0));
        await client.Ask<ZVMPacket_OFFICE_ADD_FURNITURE_ACK>(Add(Sofa, OfficePlaneType.Floor, 4, 0));
        var keep = new ZVMPacket_OFFICE_PRESET_REGISTER_REQ { roomId = Lounge, presetId = 2 };
        Assert.Equal(2, (await client.Ask<ZVMPacket_OFFICE_PRESET_REGISTER_ACK>(keep)).preset.furnitures.Count);
        // Clears the wall in the saved preset, to show that applying it copes with a missing
        // finish and leaves the room with wall 0.
        await server.With("mara", static player => player.User.OfficeData.GetPreset(2)!.wallInteriorId = 0);

        var load = new ZVMPacket_OFFICE_PRESET_APPLY_REQ { roomId = Lounge, presetId = 2 };
        // Both sofas stand in the room and none is free, so the preset can be filled only by
        // reusing the room's own pieces.
        var whole = await client.Ask<ZVMPacket_OFFICE_PRESET_APPLY_ACK>(load);
        Assert.Equal((2, 0), (whole.room.furnitures.Count, whole.room.wallInteriorId));

        // Deletes the sofa at 4 without returning it to stock, so one sofa is left for a preset
        // that wants two. Applying it places that one and leaves the other out instead of failing.
        await server.With(
            "mara",
            static player => player.User.OfficeData.GetOfficeRoom(Lounge)!.furnitures.RemoveAll(static piece => piece.positionX == 4)
        );
        var part = await client.Ask<ZVMPacket_OFFICE_PRESET_APPLY_ACK>(load);
        Assert.Equal((1, 0L), (part.room.furnitures.Count, part.changedInteriors.Single().count));

        Assert.Equal(
            NEC_FAIL_OFFICE_PRESET_INVALID_INDEX,
            (
                await client.Ask<ZVMPacket_OFFICE_PRESET_REGISTER_ACK>(
                    new ZVMPacket_OFFICE_PRESET_REGISTER_REQ { roomId = Lounge, presetId = 3 }
                )
            ).errorCode
        );
        // A huge count must be refused by its own code and not overflow when added to the present
        // number of presets.
        Assert.Equal(
            NEC_FAIL_OFFICE_PRESET_INVALID_ADD_COUNT,
            (
                await client.Ask<ZVMPacket_OFFICE_PRESET_ADD_ACK>(new ZVMPacket_OFFICE_PRESET_ADD_REQ { addPresetCount = int.MaxValue })
            ).errorCode
        );
        Assert.Empty(server.Errors);
    }

    /// <summary>With an empty lounge, and nothing in the storeroom but that.</summary>
    static async Task<TestClient> Furnish(RunningServer server, params (int Item, int Count)[] stock)
    {
        var client = await server.Join();
        await server.With(
            "mara",
            player =>
            {
                player.User.m_UserLevel = 60;
                foreach (var held in player.User.OfficeData.GetAllInteriorData())
                {
                    // For an item that is not listed, FirstOrDefault gives the default tuple,
                    // whose Count is 0, so everything else held is emptied.
                    held.count = stock.FirstOrDefault(one => one.Item == held.itemId).Count;
                }

                // Adds the listed items the player did not hold. Those already held got their
                // count in the loop above, have free stock, and are skipped, so they are not
                // entered twice.
                foreach (var (item, count) in stock.Where(one => player.User.OfficeData.GetFreeInteriorCount(one.Item) == 0))
                {
                    player.User.OfficeData.AddInteriorData(new ZVMInteriorData { itemId = item, count = count });
                }

                return true;
            }
        );
        return client;
    }

    /// <summary>
    /// Counts free pieces only; those standing in a room are not included.
    /// </summary>
    static Task<long> Stock(RunningServer server, int item) =>
        server.With("mara", player => player.User.OfficeData.GetFreeInteriorCount(item));

    /// <summary>
    /// Builds the request without sending it, so callers choose when to ask and what to check.
    /// </summary>
    static ZVMPacket_OFFICE_ADD_FURNITURE_REQ Add(int item, OfficePlaneType plane, int x, int y) =>
        new()
        {
            roomId = Lounge,
            itemId = item,
            planeType = plane,
            positionX = x,
            positionY = y,
        };
}
