namespace Veltrane.Model;

/// <summary>The units that a contract can give under the current open tags.</summary>
public interface IRandomUnitPool
{
    string DebugName { get; }

    int TotalUnitCount { get; }

    IEnumerable<RandomUnitTempletV2> UnitTemplets { get; }

    /// <summary>Indexed by pick grade.</summary>
    IReadOnlyList<RatioLottery<RandomUnitTempletV2>> UnitsByPickGrade { get; }

    /// <summary>Throws for a pick grade without units.</summary>
    RandomUnitTempletV2 Decide(ZVM_UNIT_PICK_GRADE pickGrade);

    /// <summary>The featured SSR units. A full bonus count gives one of them.</summary>
    IEnumerable<RandomUnitTempletV2> GetBonusCandidates();

    RatioLottery<RandomUnitTempletV2> GetLottery(ZVM_UNIT_PICK_GRADE pickGrade);
}
