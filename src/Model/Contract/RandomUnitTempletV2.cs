using System.Globalization;

namespace Veltrane.Model;

/// <summary>One unit of a pool.</summary>
public sealed class RandomUnitTempletV2(string unitStringId, int ratio, bool pickUpTarget, bool ratioUpTarget)
{
    public static readonly string TextTableHeader = $"{"No", -5} | {"Name", -30} | {"Grade", -5} | {"Ratio", -5} | {"FinalRate", -10}";

    public string UnitStringId => unitStringId;

    /// <summary>Its weight among the units of its pick grade.</summary>
    public int Ratio => ratio;

    /// <summary>It is drawn under the featured pick grade of its rarity.</summary>
    public bool PickUpTarget => pickUpTarget;

    /// <summary>It is only shown as more likely; its pick grade stays.</summary>
    public bool RatioUpTarget => ratioUpTarget;

    /// <summary>Its chance in one try. In a shared pool, that of the contract which last worked its rates out.</summary>
    public float FinalRatePercent { get; private set; }

    /// <summary>Set for every unit that takes part in a pool.</summary>
    public ZVMUnitTempletBase UnitTemplet { get; private set; } = null!;

    public ZVM_UNIT_PICK_GRADE PickGrade { get; private set; }

    /// <summary>A featured unit waits for its pick-up tag, even when its contract tag is open.</summary>
    public bool IsValidUnitByTag =>
        UnitTemplet is { } unit && (pickUpTarget || ratioUpTarget ? unit.PickupEnableByTag : unit.ContractEnableByTag);

    public static ZVM_UNIT_PICK_GRADE ToPickGrade(ZVM_UNIT_GRADE grade, bool pickUp) =>
        (ZVM_UNIT_PICK_GRADE)((2 * (int)grade) + (pickUp ? 1 : 0));

    /// <summary>Finds the unit and its pick grade. A unit without one takes no part in the pool.</summary>
    public void Join()
    {
        if (ZVMUnitManager.GetUnitTempletBase(unitStringId) is not { } unit)
        {
            Log.ErrorAndExit("[RandomUnitTemplet] invalid unitId:" + unitStringId);
        }
        else if (unit.m_ZVM_UNIT_GRADE is < ZVM_UNIT_GRADE.NUG_N or > ZVM_UNIT_GRADE.NUG_SSR)
        {
            Log.ErrorAndExit($"[RandomUnitPool] invalid unitGrade:{unit.m_ZVM_UNIT_GRADE}");
        }
        else if (ratio < 0)
        {
            Log.ErrorAndExit($"invalid ratio data. ratio:{ratio} unitId:{unitStringId}");
        }
        else
        {
            UnitTemplet = unit;
            PickGrade = ToPickGrade(unit.m_ZVM_UNIT_GRADE, pickUpTarget);
        }
    }

    public void Validate()
    {
        if (UnitTemplet.m_ZVM_UNIT_TYPE is not (ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_OPERATOR))
        {
            Log.ErrorAndExit($"[RandomUnitTemplet] invalid unitType:{UnitTemplet.m_ZVM_UNIT_TYPE}");
        }
    }

    public void CalcFinalRate(float gradeRatePercent, int unitTotalRatio) =>
        FinalRatePercent = unitTotalRatio == 0 ? 0 : ratio * 100f / unitTotalRatio * gradeRatePercent * 0.01f;

    public RandomUnitTempletV2 Clone() => (RandomUnitTempletV2)MemberwiseClone();

    /// <summary>A line under <see cref="TextTableHeader"/>.</summary>
    public string ToReadableString(int order)
    {
        var name = $"[{UnitTemplet.m_UnitID}]{unitStringId.Replace("ZVM_UNIT_", "", StringComparison.Ordinal)}";
        var grade = UnitTemplet.m_ZVM_UNIT_GRADE.ToString()["NUG_".Length..];
        return string.Create(
            CultureInfo.InvariantCulture,
            $"{order, 5} | {name, -30} | {grade, 5} | {ratio, 5} | {FinalRatePercent, 9:0.000}%"
        );
    }
}
