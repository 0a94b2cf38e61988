namespace Veltrane.Model;

/// <summary>What a room of one grade is worth to the units in it.</summary>
public sealed partial class ZVMOfficeGradeTemplet
{
    static readonly List<ZVMOfficeGradeTemplet> templets = [];

    public OfficeGrade Grade { get; init; }

    /// <summary>In which a heart gauge fills.</summary>
    public TimeSpan ChargingTime { get; init; }

    public static ZVMOfficeGradeTemplet? Find(OfficeGrade grade) => templets.Find(templet => templet.Grade == grade);

    public static void Add(ZVMOfficeGradeTemplet templet) => templets.Add(templet);

    [DropsTables]
    public static void Drop() => templets.Clear();
}
