namespace Veltrane.Model;

/// <summary>The player's check-ins in one attendance tab.</summary>
public sealed partial class ZVMAttendance : ISerializable
{
    /// <summary>The id of the attendance tab.</summary>
    public int IDX;

    public int Count;

    /// <summary>UTC.</summary>
    public DateTime EventEndDate;
}
