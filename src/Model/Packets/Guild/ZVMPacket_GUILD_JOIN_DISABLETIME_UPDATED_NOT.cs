/*
 * Pushes a new joinDisableTime, the value also carried by the exit answer.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_JOIN_DISABLETIME_UPDATED_NOT)]
public sealed partial class ZVMPacket_GUILD_JOIN_DISABLETIME_UPDATED_NOT : ISerializable
{
    public DateTime joinDisableTime;
}
