/*
 * Checks the equipment presets from the server's notice through to the list of moved slots. The
 * manager's state is static, so Dispose logs out to leave nothing behind.
 */
using static Veltrane.Client.ZVCEquipPresetDataManager;

namespace Veltrane.Client.Tests;

public sealed class EquipPresetTests : IDisposable
{
    public void Dispose() => DoAfterLogout();

    [Fact]
    public void Presets_are_kept_by_slot_and_only_the_moved_ones_are_told_to_the_server()
    {
        ZVCPacketHandlersLobby.OnRecv(
            new ZVMPacket_EQUIP_PRESET_NOT
            {
                presetDatas =
                [
                    new() { presetIndex = 2, equipUids = [0, 57, -1, 12] },
                    new() { presetIndex = 0 },
                    new() { presetIndex = 1 },
                ],
            }
        );
        ListEquipPresetData = ListEquipPresetData;
        ListTempPresetData.AddRange(ListEquipPresetData!);

        SwapTempPresetData(0, 1);
        // There is no slot 3, so this swap changes nothing and must not appear among the moves.
        SwapTempPresetData(2, 3);

        Assert.Equal([57, 12], HSPresetEquipUId);
        // Pages count from 0: with two to a page, the second holds just index 2, although the
        // notice sent it first.
        Assert.Equal(2, Assert.Single(GetPresetDataListForPage(1, 2, slotMoveState: false)).presetIndex);
        Assert.Equal([(1, 0), (0, 1)], GetMovedSlotIndexList().Select(static move => (move.beforeIndex, move.afterIndex)));
    }
}
