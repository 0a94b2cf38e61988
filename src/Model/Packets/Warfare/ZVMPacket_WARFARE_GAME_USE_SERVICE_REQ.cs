/*
 * Asks to use one type of service on the unit with this UID.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_USE_SERVICE_REQ)]
public sealed partial class ZVMPacket_WARFARE_GAME_USE_SERVICE_REQ : ISerializable
{
    public int warfareGameUnitUID;
    public ZVM_WARFARE_SERVICE_TYPE serviceType;
}
