/*
 * Asks to turn the playing of cutscenes on or off.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_GAME_OPTION_PLAY_CUTSCENE_REQ)]
public sealed partial class ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_REQ : ISerializable
{
    public bool isPlayCutscene;
}
