/*
 * Groups the filter options that belong together and translates a unit's style, role and target
 * type into the option that stands for it. SetFilterCategory splits a chosen set by the table of
 * groups, while CheckKind calls the GetFilterOption overloads and compares their result with the
 * option being tested. Both the groups and the ship styles lean on the order in which enum members
 * are declared.
 */
using static Veltrane.Client.ZVCUnitSortSystem.eFilterOption;
using static Veltrane.Model.ZVM_FIND_TARGET_TYPE;
using static Veltrane.Model.ZVM_UNIT_ROLE_TYPE;
using static Veltrane.Model.ZVM_UNIT_STYLE_TYPE;

namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>
    /// The ranges take in what is declared between their two ends, so a new option placed inside
    /// one joins that group, and one placed outside needs an entry here.
    /// </summary>
    static readonly List<HashSet<eFilterOption>> m_lstFilterCategory =
    [
        // The monsters stand in the next group too: once one is chosen, the other styles do not widen the list.
        [Unit_Corrupted, Unit_Replacer],
        FilterGroups.Range(Unit_Counter, Unit_Trainer),
        FilterGroups.Range(Ship_Assault, Ship_Etc),
        FilterGroups.Range(Role_Striker, Role_Tower),
        [Unit_Move_Ground, Unit_Move_Air],
        FilterGroups.Range(Unit_Target_Ground, Unit_Target_All),
        FilterGroups.Range(Rarily_SSR, Rarily_N),
        FilterGroups.Range(Unit_Cost_10, Unit_Cost_1),
        [Level_1, Level_other, Level_Max],
        [Decked, NotDecked],
        [Locked, Unlocked],
        [Have, NotHave],
        [CanScout, NoScout],
        [Collected, NotCollected],
        [InRoom, OutRoom],
        [Loyalty_Zero, Loyalty_Intermediate, Loyalty_Max],
        [LifeContract_Unsigned, LifeContract_Signed],
        [Collection_HasAchieve, Collection_CompleteAchieve],
        [SpecialType_Rearm, SpecialType_Awaken],
        [Favorite, Favorite_Not],
    ];

    /// <summary>
    /// Appends to the caller's list without clearing it, so a list that is used again keeps its
    /// earlier groups.
    /// </summary>
    public static void SetFilterCategory(HashSet<eFilterOption> setFilter, List<HashSet<eFilterOption>> needFilterSet) =>
        needFilterSet.AddRange(FilterGroups.Split(m_lstFilterCategory, setFilter));

    /// <summary>
    /// Ship styles are mapped by distance: the style two places after NUST_SHIP_ASSAULT gives the
    /// option two places after Ship_Assault. Both enums must therefore keep their ship members in
    /// the same order.
    /// </summary>
    public static eFilterOption GetFilterOption(ZVM_UNIT_STYLE_TYPE type) =>
        type switch
        {
            NUST_INVALID => Everything,
            NUST_COUNTER => Unit_Counter,
            NUST_SOLDIER => Unit_Soldier,
            NUST_MECHANIC => Unit_Mechanic,
            NUST_CORRUPTED => Unit_Corrupted,
            NUST_REPLACER => Unit_Replacer,
            NUST_TRAINER => Unit_Trainer,
            >= NUST_SHIP_ASSAULT and <= NUST_SHIP_ETC => Ship_Assault + (type - NUST_SHIP_ASSAULT),
            _ => Nothing,
        };

    /// <summary>
    /// A role without an option gives Everything, which equals none of the role options that
    /// CheckKind compares it with, so such a unit fails each role filter.
    /// </summary>
    public static eFilterOption GetFilterOption(ZVM_UNIT_ROLE_TYPE type) =>
        type switch
        {
            NURT_STRIKER => Role_Striker,
            NURT_RANGER => Role_Ranger,
            NURT_DEFENDER => Role_Defender,
            NURT_SNIPER => Role_Sniper,
            NURT_SUPPORTER => Role_Supporter,
            NURT_SIEGE => Role_Siege,
            NURT_TOWER => Role_Tower,
            _ => Everything,
        };

    /// <summary>
    /// Only land, air or neither matters, not whether the target is an enemy, a boss or a team
    /// member: NFTT_FAR_ENEMY_LAND_BOSS_LAST gives Unit_Target_Ground.
    /// </summary>
    public static eFilterOption GetFilterOption(ZVM_FIND_TARGET_TYPE type) =>
        type switch
        {
            NFTT_NEAR_ENEMY
            or NFTT_NEAR_ENEMY_AIR_FIRST
            or NFTT_FAR_ENEMY
            or NFTT_FAR_ENEMY_BOSS_LAST
            or NFTT_ENEMY_BOSS_ONLY
            or NFTT_ENEMY_BOSS
            or NFTT_NEAR_MY_TEAM
            or NFTT_NEAR_MY_TEAM_LOW_HP => Unit_Target_All,
            NFTT_NEAR_ENEMY_LAND
            or NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST
            or NFTT_FAR_ENEMY_LAND
            or NFTT_FAR_ENEMY_LAND_BOSS_LAST
            or NFTT_ENEMY_BOSS_LAND
            or NFTT_NEAR_MY_TEAM_LAND
            or NFTT_NEAR_MY_TEAM_LOW_HP_LAND => Unit_Target_Ground,
            NFTT_NEAR_ENEMY_AIR
            or NFTT_FAR_ENEMY_AIR
            or NFTT_FAR_ENEMY_AIR_BOSS_LAST
            or NFTT_ENEMY_BOSS_AIR
            or NFTT_NEAR_MY_TEAM_AIR
            or NFTT_NEAR_MY_TEAM_LOW_HP_AIR => Unit_Target_Air,
            _ => Nothing,
        };
}
