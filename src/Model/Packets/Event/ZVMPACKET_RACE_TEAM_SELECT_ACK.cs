/*
 * Answers a team choice; the chosen team comes back inside racePrivate, beside its race id and
 * index.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPACKET_RACE_TEAM_SELECT_ACK)]
public sealed partial class ZVMPACKET_RACE_TEAM_SELECT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRacePrivate racePrivate = new();
}
