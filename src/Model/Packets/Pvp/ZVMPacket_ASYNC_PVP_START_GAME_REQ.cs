/*
 * Asks to start a game against a target named by friend code, not user uid.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_ASYNC_PVP_START_GAME_REQ)]
public sealed partial class ZVMPacket_ASYNC_PVP_START_GAME_REQ : ISerializable
{
    public long targetFriendCode;
    public byte selectDeckIndex;
    public ZVM_GAME_TYPE gameType;
}
