/*
 * Asks, as a dev command, to reset cool times for one team; isSkill is false unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_DEV_COOL_TIME_RESET_REQ)]
public sealed partial class ZVMPacket_GAME_DEV_COOL_TIME_RESET_REQ : ISerializable
{
    public ZVM_TEAM_TYPE teamType;
    public bool isSkill;
}
