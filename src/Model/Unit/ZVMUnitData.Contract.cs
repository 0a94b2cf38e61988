/*
 * Tracks the unit's permanent contract and its stay in an office room. The heart gauge is not
 * stored but worked out on demand from the start time, the current service time and the charging
 * time of the office grade: 3 hours of 12 give 0.25.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitData
{
    public bool IsPermanentContractEnable() => loyalty >= ZVMConst.Unit.LoyaltyMax && !isPermanentContract;

    public void SetPermanentContract() => isPermanentContract = true;

    /// <summary>Added to the unit's stats as a rate.</summary>
    public float GetMultiplierByPermanentContract() => isPermanentContract || loyalty >= ZVMConst.Unit.LoyaltyMax ? 0.02f : 0f;

    public void SetSeized() => isSeized = true;

    public void SetOfficeRoomId(int roomId, OfficeGrade officeGrade, DateTime startTime)
    {
        officeRoomId = roomId;
        this.officeGrade = officeGrade;
        officeGaugeStartTime = startTime;
    }

    /// <summary>0 to 1.</summary>
    public float GetOfficeRoomHeartGauge() =>
        officeRoomId < 1 || ChargingTime is not { } chargingTime ? 0 : (float)Math.Min(1, TimeInRoom / chargingTime);

    /// <summary>
    /// A permanent contract or full loyalty makes this false even while the gauge itself reads 1.
    /// </summary>
    public bool CheckOfficeRoomHeartFull() =>
        officeRoomId >= 1
        && !isPermanentContract
        && loyalty < ZVMConst.Unit.LoyaltyMax
        && ChargingTime is { } chargingTime
        && TimeInRoom >= chargingTime;

    TimeSpan TimeInRoom => ServiceTime.Recent - officeGaugeStartTime;

    /// <summary>
    /// Null when the grade has no templet; the gauge then reads 0 and does not count as full.
    /// </summary>
    TimeSpan? ChargingTime => ZVMOfficeGradeTemplet.Find(officeGrade)?.ChargingTime;
}
