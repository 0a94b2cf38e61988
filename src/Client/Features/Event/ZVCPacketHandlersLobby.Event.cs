namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    // TODO(ZVCUIEvent): the replies to bingo draws, bingo rewards and deliveries, which its pages ask for and show

    public static void OnRecv(ZVMPacket_EVENT_BAR_DAILY_INFO_NOT sPacket)
    {
        ZVCEventBarManager.DailyCocktailItemID = sPacket.dailyCocktailItemId;
        ZVCEventBarManager.RemainDeliveryLimitValue = sPacket.remainDeliveryLimitValue;
    }
}
