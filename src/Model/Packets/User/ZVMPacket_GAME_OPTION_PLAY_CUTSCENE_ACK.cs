/*
 * Answers the change of the cutscene option with an error code and its value.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_GAME_OPTION_PLAY_CUTSCENE_ACK)]
public sealed partial class ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isPlayCutscene;
}
