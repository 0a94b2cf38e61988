/*
 * Announces which event pass dots to show, with independent flags for level, daily and weekly
 * missions.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_DOT_NOT)]
public sealed partial class ZVMPacket_EVENT_PASS_DOT_NOT : ISerializable
{
    public bool passLevelDot;
    public bool dailyMissionDot;
    public bool weeklyMissionDot;
}
