namespace Veltrane.Model;

/// <summary>The player's check-ins in one attendance tab.</summary>
public sealed partial class ZVMAttendance : ISerializable
{
    /// <summary>The tab.</summary>
    public int IDX;

    public int Count;

    /// <summary>UTC.</summary>
    public DateTime EventEndDate;
}
