/*
 * Asks for a match with the chosen deck index and game type.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_GAME_MATCH_REQ)]
public sealed partial class ZVMPacket_PVP_GAME_MATCH_REQ : ISerializable
{
    public byte selectDeckIndex;
    public ZVM_GAME_TYPE gameType;
}
