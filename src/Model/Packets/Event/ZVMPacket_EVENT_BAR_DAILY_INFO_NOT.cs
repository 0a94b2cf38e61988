/*
 * Announces the day's cocktail item and how much of the delivery limit remains.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BAR_DAILY_INFO_NOT)]
public sealed partial class ZVMPacket_EVENT_BAR_DAILY_INFO_NOT : ISerializable
{
    public int dailyCocktailItemId;
    public int remainDeliveryLimitValue;
}
