/*
 * Answers a tactical command with the command's data, which stays null unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_TACTICAL_COMMAND_ACK)]
public sealed partial class ZVMPacket_GAME_TACTICAL_COMMAND_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMTacticalCommandData? cTacticalCommandData;
}
