namespace Veltrane.Model;

public static class IRandomUnitPoolExt
{
    public static void ValidateCommon(this IRandomUnitPool pool)
    {
        foreach (var unit in pool.UnitTemplets)
        {
            unit.Validate();
        }

        ZVMTempletError.Require(
            pool.UnitTemplets.DistinctBy(static unit => unit.UnitTemplet.m_ZVM_UNIT_TYPE).Count() <= 1,
            $"[{pool.DebugName}] 유닛 풀에 오퍼레이터와 유닛이 같이 존재."
        );
    }

    /// <summary>One try: a pick grade under these odds, and a unit of that grade.</summary>
    public static RandomUnitTempletV2 Draw(this IRandomUnitPool pool, RandomGradeTempletV2 grades) => pool.Decide(grades.Lottery.Decide());

    /// <summary>Writes each unit's chance under these odds. Contracts may share a pool, so a screen does it before it shows them.</summary>
    public static void CalcFinalRates(this IRandomUnitPool pool, RandomGradeTempletV2 grades)
    {
        foreach (var unit in pool.UnitTemplets)
        {
            grades.Lottery.TryGetRatePercent(unit.PickGrade, out var rate);
            unit.CalcFinalRate(rate, pool.GetLottery(unit.PickGrade).TotalRatio);
        }
    }

    /// <summary>A pick grade that can be drawn needs units, and units need a pick grade that can be drawn.</summary>
    /// <param name="contract">How the errors begin.</param>
    /// <param name="ids">How they end.</param>
    internal static void ValidateRates(this IRandomUnitPool pool, RandomGradeTempletV2 grades, string contract, string ids)
    {
        foreach (var grade in Enum.GetValues<ZVM_UNIT_PICK_GRADE>())
        {
            var (hasRate, units) = (grades.Lottery.TryGetRatePercent(grade, out var rate), pool.GetLottery(grade));
            ZVMTempletError.Require(
                !hasRate || units.TotalRatio > 0,
                $"{contract} 등급 확률이 있으나 유닛 풀이 비어있음. pickGrade:{grade} gradeRate:{rate:0.00}% {ids}"
            );
            ZVMTempletError.Require(
                hasRate || units.Count == 0,
                $"{contract} 유닛이 있는데 등급 확률이 설정되지 않음. pickGrade:{grade} unitCount:{units.Count} {ids}"
            );
        }

        pool.CalcFinalRates(grades);
    }
}
