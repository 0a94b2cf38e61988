namespace Veltrane.Model;

public sealed partial class ZVMAttendanceData : ISerializable
{
    /// <summary>UTC time of the last check-in.</summary>
    public DateTime LastUpdateDate;

    public List<ZVMAttendance> AttList = [];

    public void Upsert(ZVMAttendance record)
    {
        var index = AttList.FindIndex(each => each.IDX == record.IDX);
        if (index < 0)
        {
            AttList.Add(record);
        }
        else
        {
            AttList[index] = record;
        }
    }
}
