/*
 * Asks to start a race on the line given in selectLine.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPACKET_RACE_START_REQ)]
public sealed partial class ZVMPACKET_RACE_START_REQ : ISerializable
{
    public int selectLine;
}
