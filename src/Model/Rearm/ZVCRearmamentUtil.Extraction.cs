/*
 * Decides which units may be extracted, what they yield and how likely the bonus item is.
 * CanExtract checks the request as a whole, then unit by unit, and gives the first refusal. The
 * reward and synergy methods do not refuse: they skip uids without a unit or templet, so the
 * request has to be checked before them. GetSynergyIncreasePercentage does not ask HasSynergy
 * itself; the caller has to combine the two.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

public static partial class ZVCRearmamentUtil
{
    /// <summary>More units than this have to stay behind, or the player could not fill a squad.</summary>
    const int TooFewUnits = 8;

    /// <summary>
    /// Relies on the enum listing the grades in ascending order, so that SR and whatever ranks
    /// above it pass.
    /// </summary>
    public static bool IsExtractable(ZVMUnitTempletBase unit) => !unit.IsTrophy() && unit.m_ZVM_UNIT_GRADE >= ZVM_UNIT_GRADE.NUG_SR;

    /// <summary>
    /// With 10 units, extracting 1 leaves 9 and passes, while extracting 2 leaves 8 and does not.
    /// </summary>
    public static bool LeavesEnoughUnits(ZVMArmyData army, int extracted) => army.GetCurrentUnitCount() - extracted > TooFewUnits;

    public static ZVM_ERROR_CODE CanExtract(ZVMUserData user, IReadOnlyList<long> uids)
    {
        if (uids.Count == 0 || uids.Count > ZVMCommonConst.MaxExtractUnitSelect || !LeavesEnoughUnits(user.m_ArmyData, uids.Count))
        {
            return NEC_FAIL_EXTRACT_UNIT_CONDITION;
        }

        // A uid given twice would be paid twice by GetExtractRewards, so duplicates are refused
        // before the units are looked up. The query is lazy and stops at the first unit that
        // fails.
        return uids.Distinct().Count() < uids.Count
            ? NEC_FAIL_UNIT_INVALID_UNIT_UID
            : uids.Select(uid => CanExtract(user, user.m_ArmyData.GetUnitFromUID(uid)))
                .FirstOrDefault(static code => code != NEC_OK, NEC_OK);
    }

    /// <summary>Summed by item, in the order in which the units yield them.</summary>
    public static List<MiscItemUnit> GetExtractRewards(ZVMArmyData army, IEnumerable<long> uids) =>
        [
            .. uids.Select(army.GetUnitFromUID)
                .OfType<ZVMUnitData>()
                .SelectMany(GetExtractRewards)
                .Where(static reward => reward is { ID: not 0, Count: not 0 })
                .GroupBy(static reward => reward.ID)
                .Select(static rewards => new MiscItemUnit(rewards.Key, rewards.Sum(static reward => reward.Count))),
        ];

    /// <summary>Whether a full set of units all have the same role, or all different ones.</summary>
    public static bool HasSynergy(ZVMArmyData army, IEnumerable<long> uids)
    {
        // Units that cannot be found drop out here, which can bring the count below a full set.
        var roles = Templets(army, uids).Select(static unit => unit.m_ZVM_UNIT_ROLE_TYPE).ToList();
        var kinds = roles.Distinct().Count();
        // If a full set were three units, one role or three would do, but two would not.
        return roles.Count >= ZVMCommonConst.MaxExtractUnitSelect && (kinds == 1 || kinds == roles.Count);
    }

    /// <summary>The chance of the bonus item, where the units form a synergy.</summary>
    public static int GetSynergyIncreasePercentage(ZVMArmyData army, IEnumerable<long> lstUnits) =>
        Math.Min(100, Templets(army, lstUnits).Sum(GetSynergyPercentage));

    /// <summary>
    /// The awakened arm comes first, so an awakened SSR unit takes the awakened rate and not the
    /// SSR one.
    /// </summary>
    static int GetSynergyPercentage(ZVMUnitTempletBase unit) =>
        unit switch
        {
            { m_bAwaken: true } => ZVMCommonConst.ExtractBonusRatePercent_Awaken,
            { m_ZVM_UNIT_GRADE: ZVM_UNIT_GRADE.NUG_SSR } => ZVMCommonConst.ExtractBonusRatePercent_SSR,
            { m_ZVM_UNIT_GRADE: ZVM_UNIT_GRADE.NUG_SR } => ZVMCommonConst.ExtractBonusRatePercent_SR,
            _ => 0,
        };

    static ZVM_ERROR_CODE CanExtract(ZVMUserData user, ZVMUnitData? unit)
    {
        if (unit is null || ZVMUnitManager.GetUnitTempletBase(unit) is not { } templet)
        {
            return NEC_FAIL_UNIT_NOT_EXIST;
        }

        if (!IsExtractable(templet))
        {
            return NEC_FAIL_CANNOT_EXTRACT_UNIT;
        }

        return unit.isSeized ? NEC_FAIL_UNIT_IS_SEIZED : ZVMUnitManager.GetCanDeleteUnit(unit, user);
    }

    /// <summary>
    /// The contract extra goes into a new list, because the templet's own list also serves other
    /// units of the kind and must not grow.
    /// </summary>
    static IEnumerable<ZVMRewardInfo> GetExtractRewards(ZVMUnitData unit) =>
        ZVMUnitManager.GetUnitTempletBase(unit) switch
        {
            null => [],
            { ExtractRewardFromContract: { } extra } templet when unit.fromContract => [.. templet.ExtractRewards, extra],
            var templet => templet.ExtractRewards,
        };

    static IEnumerable<ZVMUnitTempletBase> Templets(ZVMArmyData army, IEnumerable<long> uids) =>
        uids.Select(uid => ZVMUnitManager.GetUnitTempletBase(army.GetUnitFromUID(uid))).OfType<ZVMUnitTempletBase>();
}
