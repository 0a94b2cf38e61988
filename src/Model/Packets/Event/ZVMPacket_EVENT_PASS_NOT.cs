/*
 * Announces an event pass by its id alone, without progress or missions.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_NOT)]
public sealed partial class ZVMPacket_EVENT_PASS_NOT : ISerializable
{
    public int eventPassId;
}
