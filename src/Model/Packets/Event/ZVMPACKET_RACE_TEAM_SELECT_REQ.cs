/*
 * Asks to join a race team; an unset selectTeam reads as TeamA.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPACKET_RACE_TEAM_SELECT_REQ)]
public sealed partial class ZVMPACKET_RACE_TEAM_SELECT_REQ : ISerializable
{
    public RaceTeam selectTeam;
}
