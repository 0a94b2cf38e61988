/*
 * Answers an auto skill change; gameAutoSkillType carries a mode, not a toggle, beside the error
 * code.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK)]
public sealed partial class ZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_GAME_AUTO_SKILL_TYPE gameAutoSkillType;
}
