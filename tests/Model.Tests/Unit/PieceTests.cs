/*
 * Checks the price and the validation of exchanging pieces for a unit, and the loyalty that lobby
 * faces ask for. Tests build the templets in code and call them directly, with units from
 * SmallWorld.
 */
namespace Veltrane.Model.Tests;

public sealed class PieceTests : IDisposable
{
    readonly SmallWorld tables = new();

    public void Dispose()
    {
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        tables.Dispose();
    }

    [Fact]
    public void The_first_exchange_costs_more()
    {
        var user = new ZVMUserData();
        var piece = new ZVMPieceTemplet
        {
            m_PieceId = 1,
            m_PieceGetUintId = SmallWorld.Soldier,
            m_PieceReqFirst = 10,
            m_PieceReq = 5,
        };
        user.m_InventoryData.UpdateItemInfo(1, 9, 0L);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_ITEM_INSUFFICIENT_COUNT, piece.CanExchange(user));
        // Free and paid pieces count together: 4 + 6 reach the 10 of the first exchange, where 9
        // were too few.
        user.m_InventoryData.UpdateItemInfo(1, 4, 6);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, piece.CanExchange(user));

        // Once the user has the unit, the lower price of 5 applies.
        user.m_ArmyData.AddNewUnit(new() { m_UnitUID = 1, m_UnitID = SmallWorld.Soldier });
        user.m_InventoryData.UpdateItemInfo(1, 5, 0L);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, piece.CanExchange(user));
    }

    /// <summary>
    /// The first price must be strictly higher than the later one, so 10 and 10 is a fault.
    /// </summary>
    [Theory]
    [InlineData(SmallWorld.Soldier, 10, 5, "")]
    [InlineData(SmallWorld.Soldier, 10, 10, "m_PieceReqFirt(10) mubst be bigger than m_PieceReq(10), pieceId: 1")]
    [InlineData(7, 10, 5, "unit id is invalid, pieceId: 1 pieceGetUnitId: 7")]
    public void Each_fault_of_a_recipe_is_named(int unit, int first, int later, string error)
    {
        SmallWorld.Add(new ZVMItemMiscTemplet { m_ItemMiscID = 1 });
        new ZVMPieceTemplet
        {
            m_PieceId = 1,
            m_PieceGetUintId = unit,
            m_PieceReqFirst = first,
            m_PieceReq = later,
        }.Validate();
        // Joining the lines makes an empty text mean no error, and a second error would break the
        // match.
        Assert.Equal(error, string.Join('\n', tables.Log.Errors));
    }

    [Fact]
    public void Faces_open_with_loyalty_or_a_permanent_contract()
    {
        var face = new ZVMLobbyFaceTemplet { reqLoyalty = 50 };
        // Loyalty 50 is just enough, a permanent contract opens the face at loyalty 0, and without
        // a unit it stays shut.
        Assert.Equal(
            [false, false, true, true],
            new[]
            {
                null,
                new ZVMUnitData { loyalty = 49 },
                new() { loyalty = 50 },
                new() { isPermanentContract = true },
            }.Select(face.CanUseFace)
        );
        // Without a required loyalty not even a unit is needed.
        Assert.True(new ZVMLobbyFaceTemplet().CanUseFace(null));
    }
}
