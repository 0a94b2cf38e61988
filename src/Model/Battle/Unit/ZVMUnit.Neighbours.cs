using System.Runtime.InteropServices;

namespace Veltrane.Model;

// The other units by their distance along the lane.
public partial class ZVMUnit
{
    const float SortUnitPeriod = 0.1f;

    protected bool m_bSortUnitDirty = true;
    protected float m_fSortUnitDirtyCheckTime;
    protected readonly List<ZVMUnit> m_listSortUnit = [];

    /// <summary>The number of the last listing that found the unit on the field.</summary>
    int neighbourListing;

    /// <summary>The distance to the unit that is sorting its neighbours.</summary>
    float m_TempSortDist;

    public float GetTempSortDist() => m_TempSortDist;

    public void SetSortUnitDirty()
    {
        m_bSortUnitDirty = true;
        m_fSortUnitDirtyCheckTime = SortUnitPeriod;
    }

    /// <summary>All units of the battle but environment objects, this one included. It may be a tenth of a second old.</summary>
    public virtual List<ZVMUnit> GetSortUnitListByNearDist()
    {
        if (m_bSortUnitDirty)
        {
            ListByDistance(m_listSortUnit, m_ZVMGame, m_UnitSyncData.m_PosX);
        }

        m_bSortUnitDirty = false;
        return m_listSortUnit;
    }

    /// <summary>The nearest or farthest unit that passes. Distances of 0 are no limit.</summary>
    public ZVMUnit? GetSortUnit(
        bool bNearFirst,
        bool bExceptMyTeam,
        bool bExceptEnemyTeam,
        float fUseNearDist,
        float fUseFarDist,
        bool bExceptMe,
        bool bExceptEnv,
        bool bExceptDie
    )
    {
        var units = GetSortUnitListByNearDist();
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[bNearFirst ? i : units.Count - 1 - i];
            if (
                (bExceptMe && unit.m_UnitDataGame.m_GameUnitUID == m_UnitDataGame.m_GameUnitUID)
                || (bExceptEnv && unit.IsEnv)
                || (bExceptDie && unit.IsDyingOrDie())
                || (IsEnemy(unit) ? bExceptEnemyTeam : bExceptMyTeam)
                || (!fUseNearDist.IsNearlyZero() && GetDist(unit) > fUseNearDist)
                || (!fUseFarDist.IsNearlyZero() && GetDist(unit) < fUseFarDist)
            )
            {
                continue;
            }

            return unit;
        }

        return null;
    }

    /// <summary>Brings a list of all units but environment objects up to date, with those nearest to that place first.</summary>
    internal static void ListByDistance(List<ZVMUnit> units, ZVMGame game, float x)
    {
        TakeOver(units, game.GetUnitChain(), ++game.neighbourListings);
        SortByDistance(CollectionsMarshal.AsSpan(units), x);
    }

    /// <summary>Units that were in the chain keep their order, and new ones follow.</summary>
    static void TakeOver(List<ZVMUnit> units, List<ZVMUnit> chain, int listing)
    {
        var present = 0;
        foreach (var unit in chain)
        {
            if (unit.IsEnv)
            {
                continue;
            }

            unit.neighbourListing = listing;
            present++;
        }

        var kept = 0;
        var old = CollectionsMarshal.AsSpan(units);
        for (var i = 0; i < old.Length; i++)
        {
            if (old[i].neighbourListing != listing)
            {
                continue;
            }

            if (kept != i)
            {
                old[kept] = old[i];
            }

            kept++;
        }

        units.RemoveRange(kept, units.Count - kept);
        if (kept < present)
        {
            AddNew(units, chain, listing);
        }
    }

    static void AddNew(List<ZVMUnit> units, List<ZVMUnit> chain, int listing)
    {
        foreach (var unit in units)
        {
            unit.neighbourListing = 0;
        }

        foreach (var unit in chain)
        {
            if (unit.neighbourListing == listing)
            {
                units.Add(unit);
            }
        }
    }

    /// <remarks>PERF: units hardly move in a tenth of a second, so inserting each at its place beats a full sort.</remarks>
    static void SortByDistance(Span<ZVMUnit> units, float x)
    {
        for (var i = 0; i < units.Length; i++)
        {
            var unit = units[i];
            unit.CalcSortDist(x);
            var distance = unit.m_TempSortDist;
            var place = i;
            for (; place > 0 && units[place - 1].m_TempSortDist > distance; place--)
            {
                units[place] = units[place - 1];
            }

            if (place != i)
            {
                units[place] = unit;
            }
        }
    }

    /// <summary>Between the bodies; below 0 when they overlap.</summary>
    float GetEdgeDist(ZVMUnit other) => GetDist(other) - GetBodies(other);

    float GetBodies(ZVMUnit other) => ((m_UnitTemplet?.m_UnitSizeX ?? 0) + (other.m_UnitTemplet?.m_UnitSizeX ?? 0)) * 0.5f;
}
