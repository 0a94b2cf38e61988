/*
 * Raises a ship to nextLevel, which is the target level and not a number of steps.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_LEVELUP_REQ)]
public sealed partial class ZVMPacket_SHIP_LEVELUP_REQ : ISerializable
{
    public long shipUID;
    public int nextLevel;
}
