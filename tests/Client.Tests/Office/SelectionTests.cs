/*
 * Follows a piece of furniture from the moment MoveFunitureMode picks it up, through turning it
 * and through its removal while it is held.
 */
namespace Veltrane.Client.Tests;

/// <summary>A piece in hand, in a room of 4 by 4 cells.</summary>
public sealed class SelectionTests : IDisposable
{
    readonly OfficeStage stage = new();

    ZVCOfficeBuilding Room => stage.Building;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Turned_at_the_wall_a_piece_is_pushed_back_into_the_room()
    {
        stage.Put(7, 3, 1, 1, 3);
        stage.Show();
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, Room.MoveFunitureMode(7));

        Room.InvertSelection();

        var piece = Room.m_SelectedFunitureData!;
        // Turning swaps 1 by 3 into 3 by 1. From column 3 that would reach column 5, so it moves
        // to 4 - 3 = 1.
        Assert.Equal((1, 1, 3, 1), (piece.PosX, piece.PosY, piece.SizeX, piece.SizeY));
        // The stored record keeps its old place; turning changes just the selection.
        Assert.Equal(3, stage.Data.GetFuniture(7)!.PosX);
    }

    [Fact]
    public void A_piece_that_was_stored_while_in_hand_leaves_nothing_behind()
    {
        stage.Put(7, 0, 0);
        stage.Put(8, 2, 2);
        stage.Show();
        Room.MoveFunitureMode(7);

        stage.Data.RemoveFuniture(7);
        Room.RemoveFuniture(7);
        Room.CancelMoveFuniture();

        Assert.False(Room.HasSelection);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_OFFICE_ROOM_FURNITURE_NOT_FOUND, Room.MoveFunitureMode(7));
        // Picking up another piece still works, so the cancelled selection blocks nothing.
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, Room.MoveFunitureMode(8));
    }
}
