/*
 * Answers a dev cool time reset, repeating the team and the isSkill flag that the request carries.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_DEV_COOL_TIME_RESET_ACK)]
public sealed partial class ZVMPacket_GAME_DEV_COOL_TIME_RESET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_TEAM_TYPE teamType;
    public bool isSkill;
}
