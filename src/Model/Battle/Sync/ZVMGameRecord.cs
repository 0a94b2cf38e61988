/*
 * Holds one entry per unit and separate totals for both teams, which are counted alongside and not
 * summed up from the entries.
 */
namespace Veltrane.Model;

/// <summary>The statistics of a match.</summary>
public sealed partial class ZVMGameRecord : ISerializable
{
    /// <summary>By game unit id.</summary>
    public Dictionary<short, ZVMGameRecordUnitData> unitRecords = [];

    public float totalDamageA;
    public float totalDamageB;
    public float totalFiercePoint;

    [NotWired]
    public int totalDieCountA;

    [NotWired]
    public int totalDieCountB;

    [NotWired]
    public float fiercePenaltyPoint;

    [NotWired]
    public float totalTrimPoint;
}
