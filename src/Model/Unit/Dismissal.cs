namespace Veltrane.Model;

/// <summary>Somebody who could be sent away: a unit, trophy, ship or operator. The preview and the server both count the gains here.</summary>
/// <param name="IsWorthKeeping">Grown or rare: the player is warned.</param>
public readonly record struct Dismissal(ZVMUnitTempletBase Kind, bool IsRecruit, bool IsSeized, bool IsWorthKeeping)
{
    public static Dismissal? Find(ZVMArmyData army, long uid)
    {
        if ((army.GetUnitOrShipFromUID(uid) ?? army.GetTrophyFromUID(uid)) is { } unit)
        {
            return Of(unit.m_UnitID, unit.fromContract, unit.isSeized, unit.m_UnitLevel > 1 || unit.m_LimitBreakLevel > 0);
        }

        return army.GetOperatorFromUId(uid) is { } one ? Of(one.id, one.fromContract, isSeized: false, one.level > 1) : null;
    }

    /// <summary>One entry for each item, in the order in which they are first met. The seized bring nothing.</summary>
    public static List<ZVMRewardInfo> GainsOf(ZVMArmyData army, IEnumerable<long> uids) =>
        [
            .. uids.Select(uid => Find(army, uid))
                .OfType<Dismissal>()
                .Where(static each => !each.IsSeized)
                .SelectMany(static each => each.Kind.RemoveRewards.Append(each.IsRecruit ? each.Kind.RemoveRewardFromContract : null))
                .OfType<ZVMRewardInfo>()
                .GroupBy(static gain => gain.ID, static gain => gain.Count)
                .Select(static counts => new ZVMRewardInfo
                {
                    rewardType = ZVM_REWARD_TYPE.RT_MISC,
                    ID = counts.Key,
                    Count = counts.Sum(),
                }),
        ];

    static Dismissal? Of(int id, bool isRecruit, bool isSeized, bool isGrown) =>
        ZVMUnitTempletBase.Find(id) is { } kind
            ? new(kind, isRecruit, isSeized, isGrown || kind.m_ZVM_UNIT_GRADE > ZVM_UNIT_GRADE.NUG_R)
            : null;
}
