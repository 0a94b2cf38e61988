/*
 * Asks for a given auto skill mode, rather than a step to the next one.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ)]
public sealed partial class ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ : ISerializable
{
    public ZVM_GAME_AUTO_SKILL_TYPE gameAutoSkillType;
}
