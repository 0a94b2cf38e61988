/*
 * Answers questions about the battle's units by walking the field list, the pool or the body ids
 * of a main ship, and changes no unit. Searches by unit id go through FindByUnitID, which prefers
 * the field to the pool. Searches for a main ship go through FindBody, which turns the ids in
 * m_listGameUnitUID into units with m_dicZVMUnit and passes over ids that are not on the field.
 * Where one unit is returned, it is the first match in walking order, and null means no match.
 */
namespace Veltrane.Model;

// Finds units.
public partial class ZVMGame
{
    /// <summary>A unit with that id or of the same base unit.</summary>
    public virtual ZVMUnit? GetUnitByUnitID(int unitID, bool bChain = true, bool bPool = false) =>
        FindByUnitID(unitID, team: null, bChain, bPool);

    /// <summary>Only one that is an ally of the team.</summary>
    public virtual ZVMUnit? GetUnitByUnitID(int unitID, ZVM_TEAM_TYPE team, bool bChain, bool bPool) =>
        FindByUnitID(unitID, team, bChain, bPool);

    /// <summary>Adds every unit with exactly that id.</summary>
    public void GetUnitByUnitID(List<ZVMUnit> listUnit, int unitID, bool bChain, bool bPool)
    {
        // Units on the field are added before pooled ones. The list is not cleared, so what the
        // caller already had in it stays.
        if (bChain)
        {
            Add(m_listZVMUnit);
        }

        if (bPool)
        {
            Add(m_dicZVMUnitPool.Values);
        }

        void Add(IEnumerable<ZVMUnit> units)
        {
            foreach (var unit in units)
            {
                if (unit.m_UnitData?.m_UnitID == unitID)
                {
                    listUnit.Add(unit);
                }
            }
        }
    }

    public virtual List<ZVMUnit> GetTargetingUnitList(short targetedGameUnitUID)
    {
        var hunters = new List<ZVMUnit>();
        if (!m_dicZVMUnit.TryGetValue(targetedGameUnitUID, out var hunted))
        {
            return hunters;
        }

        foreach (var unit in m_listZVMUnit)
        {
            // The target id of a unit that is out of play does not count, nor does the hunted unit
            // aiming at itself.
            if (unit != hunted && unit.IsPlaying && unit.m_UnitSyncData.m_TargetUID == targetedGameUnitUID)
            {
                hunters.Add(unit);
            }
        }

        return hunters;
    }

    /// <summary>The main ship of NTT_A1 or NTT_B1 on the field, whatever its play state.</summary>
    public ZVMUnit? GetLiveBossUnit(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) =>
        FindBody(m_ZVMGameData?.GetTeamData(eZVM_TEAM_TYPE)?.m_MainShip, playingOnly: false);

    /// <summary>The side's main ship in play.</summary>
    public ZVMUnit? GetLiveBossUnit(bool bTeamA) =>
        FindBody((bTeamA ? m_ZVMGameData?.m_ZVMGameTeamDataA : m_ZVMGameData?.m_ZVMGameTeamDataB)?.m_MainShip, playingOnly: true);

    /// <summary>
    /// Teams are reduced to two sides here: whatever is not A1 or A2, NTT_C included, reads as side
    /// B.
    /// </summary>
    public ZVMUnit? GetLiveMyBossUnit(ZVM_TEAM_TYPE eMyTeam) => GetLiveBossUnit(IsATeam(eMyTeam));

    public ZVMUnit? GetLiveEnemyBossUnit(ZVM_TEAM_TYPE eMyTeam) => GetLiveBossUnit(!IsATeam(eMyTeam));

    public ZVMUnit? GetLiveUnit(bool bTeamA)
    {
        foreach (var unit in m_listZVMUnit)
        {
            if (IsLiveUnitOf(unit, bTeamA))
            {
                return unit;
            }
        }

        return null;
    }

    public ZVMUnit? GetLiveUnit(bool bTeamA, bool bAirUnit)
    {
        foreach (var unit in m_listZVMUnit)
        {
            if (IsLiveUnitOf(unit, bTeamA) && unit.IsAirUnit() == bAirUnit)
            {
                return unit;
            }
        }

        return null;
    }

    /// <summary>The share of HP left, over all bodies of the main ship on the field.</summary>
    public float GetLiveShipHPRate(ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        if (m_ZVMGameData?.GetTeamData(eZVM_TEAM_TYPE)?.m_MainShip is not { } ship)
        {
            return 0;
        }

        // Bodies with 300 of 1000 and 500 of 1000 HP give 800 / 2000 = 0.4. Summing first lets a
        // bigger body weigh more than a mean of the rates would.
        var (hp, full) = (0f, 0f);
        foreach (var uid in ship.m_listGameUnitUID)
        {
            if (!m_dicZVMUnit.TryGetValue(uid, out var body))
            {
                continue;
            }

            hp += body.GetNowHP();
            full += body.GetMaxHP();
        }

        // With no body on the field the full HP is 0, and the answer is 0 instead of a division by
        // zero.
        return full <= 0 ? 0 : hp / full;
    }

    /// <summary>A main ship or a tower that still stands.</summary>
    public bool IsLiveEnemyStructureUnit(ZVM_TEAM_TYPE eMyTeam, List<ZVMUnit> finderSortUnitList)
    {
        if (GetLiveEnemyBossUnit(eMyTeam) is not null)
        {
            return true;
        }

        // Towers are looked for in the caller's list, not in the field list, so one that is
        // missing there is not seen.
        foreach (var unit in finderSortUnitList)
        {
            if (unit.IsPlaying && !unit.IsEnv && IsEnemy(eMyTeam, unit.GetTeam()) && HasRole(unit, ZVM_UNIT_ROLE_TYPE.NURT_TOWER))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>By the side for which it was deployed, not by the one that it fights for while confused.</summary>
    static bool IsLiveUnitOf(ZVMUnit unit, bool teamA) =>
        unit.IsPlaying && !unit.IsEnv && IsATeamStaticFunc(unit.m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG) == teamA;

    ZVMUnit? FindBody(ZVMUnitData? ship, bool playingOnly)
    {
        if (ship is null)
        {
            return null;
        }

        foreach (var uid in ship.m_listGameUnitUID)
        {
            // With playingOnly, a body that is out of play is skipped and the search goes on to
            // the next id.
            if (m_dicZVMUnit.TryGetValue(uid, out var body) && (!playingOnly || body.IsPlaying))
            {
                return body;
            }
        }

        return null;
    }

    ZVMUnit? FindByUnitID(int unitID, ZVM_TEAM_TYPE? team, bool chain, bool pool)
    {
        // The pool is searched when the field gave nothing, so a pooled unit cannot hide one on
        // the field.
        return (chain ? Find(m_listZVMUnit) : null) ?? (pool ? Find(m_dicZVMUnitPool.Values) : null);

        ZVMUnit? Find(IEnumerable<ZVMUnit> units)
        {
            foreach (var unit in units)
            {
                // A null team turns the ally test off. A unit without data does not match, because
                // null is not equal to true.
                if (unit.m_UnitData?.IsSameBaseUnit(unitID) == true && (team is not { } ally || unit.IsAlly(ally)))
                {
                    return unit;
                }
            }

            return null;
        }
    }
}
