/*
 * Asks for the NPC opponents of one tier, given as an integer.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_NPC_PVP_TARGET_LIST_REQ)]
public sealed partial class ZVMPacket_NPC_PVP_TARGET_LIST_REQ : ISerializable
{
    public int targetTier;
}
