/*
 * Pushes attendance data to the client with an error code; lastUpdateDate is a long here, not a
 * DateTime.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_ATTENDANCE_NOT)]
public sealed partial class ZVMPacket_ATTENDANCE_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long lastUpdateDate;
    public List<ZVMAttendance> attendanceData = [];
}
