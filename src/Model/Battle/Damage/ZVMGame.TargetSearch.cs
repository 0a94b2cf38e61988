/*
 * Picks the unit that a finder goes for, out of a list sorted by distance. FindTarget turns the
 * kind into a Search record and hands it to FindNearUnit, which walks from the front, or
 * FindFarUnit, which walks from the back. Both pass over units that Qualifies rejects; for the
 * near kinds, IsBetter and IsBest then rank the rest. Kinds are compared by range, so the order of
 * the members of ZVM_FIND_TARGET_TYPE decides who is searched for and how.
 */
namespace Veltrane.Model;

// Whom units and damage effects go for.
public partial class ZVMGame
{
    /// <summary>The unit to go for, from a list with the nearest first.</summary>
    public ZVMUnit? FindTarget(
        ZVMUnit? finderUnit,
        List<ZVMUnit>? finderSortUnitList,
        ZVM_FIND_TARGET_TYPE kind,
        ZVM_TEAM_TYPE eFinderTeam,
        float fFinderPosX,
        float fSeeRange,
        bool bNoBackTarget,
        bool bFinderRight
    )
    {
        // A kind outside these bounds finds nothing, so a member added after the last one needs
        // the upper bound moved.
        if (finderSortUnitList is null || kind is <= ZVM_FIND_TARGET_TYPE.NFTT_NO or > ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP_AIR)
        {
            return null;
        }

        // GetLayers would give both layers for NFTT_ENEMY_BOSS_ONLY; with neither, a unit gets
        // through Qualifies only by way of IsBoss.
        var (land, air) = kind == ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_ONLY ? default : GetLayers(kind);
        var enemy = kind < ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM;
        // Narrowing to towers takes both a kind in this range and a true from
        // IsLiveEnemyStructureUnit; without it, other units of the right layer stay eligible.
        var structures =
            kind is >= ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS and <= ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_AIR
            && IsLiveEnemyStructureUnit(eFinderTeam, finderSortUnitList);
        var search = new Search(finderUnit, eFinderTeam, fFinderPosX, enemy, fSeeRange, land, air, structures, bNoBackTarget, bFinderRight);
        return kind is >= ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY and <= ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_AIR_BOSS_LAST
            ? FindFarUnit(finderSortUnitList, search, kind)
            : FindNearUnit(finderSortUnitList, search, kind);
    }

    /// <summary>
    /// The first unit that qualifies is the fallback, and a later one replaces it only if IsBetter.
    /// The low HP kinds walk the whole list: HP of 50, 30 and 30 gives the second unit, as a tie
    /// keeps the nearer.
    /// </summary>
    ZVMUnit? FindNearUnit(List<ZVMUnit> units, in Search search, ZVM_FIND_TARGET_TYPE kind)
    {
        ZVMUnit? found = null;
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            if (!Qualifies(unit, search) || (found is not null && !IsBetter(unit, found, kind)))
            {
                continue;
            }

            found = unit;
            if (IsBest(unit, kind))
            {
                return unit;
            }
        }

        return found;
    }

    /// <summary>
    /// The boss-last kinds return the farthest unit that is no boss and fall back on a boss; the
    /// others return the first from the back that qualifies.
    /// </summary>
    ZVMUnit? FindFarUnit(List<ZVMUnit> units, in Search search, ZVM_FIND_TARGET_TYPE kind)
    {
        var bossLast = kind is >= ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_BOSS_LAST and <= ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_AIR_BOSS_LAST;
        ZVMUnit? boss = null;
        for (var i = units.Count - 1; i >= 0; i--)
        {
            var unit = units[i];
            if (!Qualifies(unit, search))
            {
                continue;
            }

            if (!bossLast || !unit.IsBoss())
            {
                return unit;
            }

            // The first boss met from the back is the farthest, so later ones must not replace it.
            boss ??= unit;
        }

        return boss;
    }

    /// <summary>What a unit that looks for such targets can attack. Main ships count for every kind.</summary>
    internal static (bool Land, bool Air) GetLayers(ZVM_FIND_TARGET_TYPE kind) =>
        kind switch
        {
            ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND
            or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST
            or ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_LAND
            or ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_LAND_BOSS_LAST
            or ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_LAND
            or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LAND
            or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP_LAND => (true, false),
            ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR
            or ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_AIR
            or ZVM_FIND_TARGET_TYPE.NFTT_FAR_ENEMY_AIR_BOSS_LAST
            or ZVM_FIND_TARGET_TYPE.NFTT_ENEMY_BOSS_AIR
            or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_AIR
            or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP_AIR => (false, true),
            ZVM_FIND_TARGET_TYPE.NFTT_NO => (false, false),
            _ => (true, true),
        };

    /// <summary>
    /// A unit exactly at the range is out. With NoBack, a finder at 100 facing right rejects a unit
    /// at 99 and accepts one at 100. A unit that IsBoss accepts skips the layer and tower tests,
    /// but no others. A clocking unit needs a finder with NUSE_DETECTER, so a search without a
    /// finder never returns one.
    /// </summary>
    bool Qualifies(ZVMUnit unit, in Search search)
    {
        var x = unit.m_UnitSyncData.m_PosX;
        // PERF: the side comes first, for half of the units are of the wrong one.
        return IsEnemy(search.Team, unit.GetTeam()) == search.Enemy
            && unit.IsPlaying
            && Math.Abs(x - search.X) < search.Range
            && !(search.NoBack && (search.Right ? x < search.X : x > search.X))
            && !unit.IsEnv
            && unit.m_UnitStateNow?.m_bForceNoTargeted != true
            && (
                IsBoss(unit.m_UnitDataGame.m_GameUnitUID)
                || (
                    (unit.IsAirUnit() ? search.Air : search.Land) && (!search.StructureOnly || HasRole(unit, ZVM_UNIT_ROLE_TYPE.NURT_TOWER))
                )
            )
            && (
                !unit.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_CLOCKING)
                || search.Finder?.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_DETECTER) == true
            );
    }

    /// <summary>Whether no other unit can be a better target, so that the search can end.</summary>
    static bool IsBest(ZVMUnit unit, ZVM_FIND_TARGET_TYPE kind) =>
        kind switch
        {
            ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_AIR_FIRST => unit.IsAirUnit(),
            ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST => unit.m_UnitTemplet
                ?.m_UnitTempletBase
                ?.m_ZVM_UNIT_ROLE_TYPE
                is ZVM_UNIT_ROLE_TYPE.NURT_RANGER
                    or ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER
                    or ZVM_UNIT_ROLE_TYPE.NURT_SNIPER,
            >= ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP => false,
            _ => true,
        };

    /// <summary>Whether the unit is a better target than the nearer one found so far.</summary>
    static bool IsBetter(ZVMUnit unit, ZVMUnit found, ZVM_FIND_TARGET_TYPE kind) =>
        kind >= ZVM_FIND_TARGET_TYPE.NFTT_NEAR_MY_TEAM_LOW_HP
            ? unit.m_UnitSyncData.GetHP() < found.m_UnitSyncData.GetHP()
            : IsBest(unit, kind);

    /// <summary>
    /// A unit without a templet fails the test instead of throwing.
    /// </summary>
    static bool HasRole(ZVMUnit unit, ZVM_UNIT_ROLE_TYPE role) => unit.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_ROLE_TYPE == role;

    readonly record struct Search(
        ZVMUnit? Finder,
        ZVM_TEAM_TYPE Team,
        float X,
        bool Enemy,
        float Range,
        bool Land,
        bool Air,
        bool StructureOnly,
        bool NoBack,
        bool Right
    );
}
