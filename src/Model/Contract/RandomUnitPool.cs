/*
 * Sorts the units of a pool into lotteries, from which Decide draws once a pick grade is known.
 * Derived classes choose the units and pass them to Fill, which replaces the list and the
 * lotteries together. Fill files a unit by its PickGrade, so the unit's Join must come first.
 */
namespace Veltrane.Model;

/// <summary>The lotteries of a pool: one for each pick grade, over the units that take part.</summary>
public abstract class RandomUnitPool : IRandomUnitPool
{
    List<RandomUnitTempletV2> openedUnitTemplets = [];

    public abstract string DebugName { get; }

    public int TotalUnitCount => openedUnitTemplets.Count;

    public IEnumerable<RandomUnitTempletV2> UnitTemplets => openedUnitTemplets;

    public IReadOnlyList<RatioLottery<RandomUnitTempletV2>> UnitsByPickGrade { get; private set; } = EmptyLotteries();

    public RandomUnitTempletV2 Decide(ZVM_UNIT_PICK_GRADE pickGrade) => GetLottery(pickGrade).Decide();

    public IEnumerable<RandomUnitTempletV2> GetBonusCandidates() => GetLottery(ZVM_UNIT_PICK_GRADE.NUPG_SSR_PICK);

    /// <summary>
    /// The enum's number is the index, so its values must run from 0 without gaps.
    /// </summary>
    public RatioLottery<RandomUnitTempletV2> GetLottery(ZVM_UNIT_PICK_GRADE pickGrade) => UnitsByPickGrade[(int)pickGrade];

    protected void Fill(IEnumerable<RandomUnitTempletV2> units)
    {
        openedUnitTemplets = [.. units];
        // GetLottery reads this property, so the new lotteries must be in place before units are
        // added.
        UnitsByPickGrade = EmptyLotteries();
        openedUnitTemplets.ForEach(unit => GetLottery(unit.PickGrade).AddCase(unit.Ratio, unit));
    }

    static RatioLottery<RandomUnitTempletV2>[] EmptyLotteries() =>
        [.. Enum.GetValues<ZVM_UNIT_PICK_GRADE>().Select(static _ => new RatioLottery<RandomUnitTempletV2>())];
}
