/*
 * Answers the use of a service on a unit with its health, its supply and a cost that may be null.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_USE_SERVICE_ACK)]
public sealed partial class ZVMPacket_WARFARE_GAME_USE_SERVICE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int warfareGameUnitUID;
    public ZVM_WARFARE_SERVICE_TYPE warfareServiceType;
    public ZVMItemMiscData? costItemData;
    public float hp;
    public byte supply;
}
