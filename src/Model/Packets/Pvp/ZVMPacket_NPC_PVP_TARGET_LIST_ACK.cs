/*
 * Answers an NPC target request with opponents that each carry their own opened flag.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_NPC_PVP_TARGET_LIST_ACK)]
public sealed partial class ZVMPacket_NPC_PVP_TARGET_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<NpcPvpTarget> targetList = [];
}
