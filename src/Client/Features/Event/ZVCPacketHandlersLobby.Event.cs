namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EVENT_BAR_DAILY_INFO_NOT sPacket)
    {
        ZVCEventBarManager.DailyCocktailItemID = sPacket.dailyCocktailItemId;
        ZVCEventBarManager.RemainDeliveryLimitValue = sPacket.remainDeliveryLimitValue;
    }
}
