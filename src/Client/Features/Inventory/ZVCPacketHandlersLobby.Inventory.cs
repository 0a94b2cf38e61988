/*
 * Applies a granted inventory expansion: the new room and the remaining cost items are booked
 * before the screens are told, because they redraw their counts from that data.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_INVENTORY_EXPAND_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is { } user)
        {
            ZVMInventoryManager.UpdateInventoryCount(sPacket.inventoryExpandType, sPacket.expandedCount, user);
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            ZVCUIManager.OnInventoryExpanded(sPacket.inventoryExpandType);
        }
    }
}
