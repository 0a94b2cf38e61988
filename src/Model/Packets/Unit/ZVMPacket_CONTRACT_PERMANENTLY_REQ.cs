/*
 * Asks to make the contract of one unit permanent, by its unit UID.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_CONTRACT_PERMANENTLY_REQ)]
public sealed partial class ZVMPacket_CONTRACT_PERMANENTLY_REQ : ISerializable
{
    public long unitUID;
}
