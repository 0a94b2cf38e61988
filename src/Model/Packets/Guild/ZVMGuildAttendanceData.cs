/*
 * Pairs a date with a head count; ZVMGuildData keeps a list of these.
 */
namespace ClientPacket.Guild;

public sealed partial class ZVMGuildAttendanceData : ISerializable
{
    public DateTime date;
    public int count;
}
