/*
 * Answers a unit enhancement with its count held in an sbyte, so the value cannot pass 127.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_UNIT_ENHANCE_ACK)]
public sealed partial class ZVMPacket_GAME_UNIT_ENHANCE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public sbyte enhanceCount;
}
