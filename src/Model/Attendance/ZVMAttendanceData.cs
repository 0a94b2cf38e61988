namespace Veltrane.Model;

public sealed partial class ZVMAttendanceData : ISerializable
{
    /// <summary>UTC time of the last check-in.</summary>
    public DateTime LastUpdateDate;

    public List<ZVMAttendance> AttList = [];
}
