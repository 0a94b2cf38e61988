/*
 * Announces a race reset with the current race, plus a summary whose racePrivate may be null.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPACKET_RACE_RESET_NOT)]
public sealed partial class ZVMPACKET_RACE_RESET_NOT : ISerializable
{
    public int currentRaceId;
    public int currentRaceIndex;
    public ZVMRaceSummary summary = new();
}
