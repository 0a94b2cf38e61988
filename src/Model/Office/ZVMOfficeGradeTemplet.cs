namespace Veltrane.Model;

/// <summary>What a room of one grade is worth to the units in it.</summary>
public sealed partial class ZVMOfficeGradeTemplet
{
    static readonly List<ZVMOfficeGradeTemplet> templets = [];

    public static IReadOnlyList<ZVMOfficeGradeTemplet> Templets => templets;

    public OfficeGrade Grade { get; init; }
    public string GradeLiteral { get; init; } = "";
    public int ScoreMax { get; init; }

    /// <summary>The time in which a unit's heart gauge fills.</summary>
    public TimeSpan ChargingTime { get; init; }

    public int ChargingTimeHour => (int)ChargingTime.TotalHours;

    public int PartyRewardLoyalty { get; init; }
    public ZVM_REWARD_TYPE PartyRewardType { get; init; }
    public int PartyRewardId { get; init; }
    public int PartyRewardValueMin { get; init; }
    public int PartyRewardValueMax { get; init; }

    /// <summary>The top grade has no upper end.</summary>
    public static ZVMOfficeGradeTemplet? Find(int score) => templets.Find(templet => templet.ScoreMax >= score) ?? templets.LastOrDefault();

    public static ZVMOfficeGradeTemplet? Find(OfficeGrade grade) => templets.Find(templet => templet.Grade == grade);

    public static void Add(ZVMOfficeGradeTemplet templet) => templets.Add(templet);

    [DropsTables]
    public static void Drop() => templets.Clear();
}
