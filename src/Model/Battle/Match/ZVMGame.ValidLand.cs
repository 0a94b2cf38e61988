/*
 * Widens the part of the map where a side may deploy as the opposing main ship loses HP.
 * ProcecssValidLand finds both ships and lets GrowLand compare HP rate and present zone with the
 * thresholds. SetLandLevel then stores the new share together with the cost and cooldown bonuses
 * of that level, which the cost gain and the cooldown getters read. The level itself is not
 * stored: it is inferred by comparing the present share with the factor for each level.
 */
namespace Veltrane.Model;

// How far into the map a team may deploy: the further, the more the enemy's ship is hurt.
public partial class ZVMGame
{
    const int LastLandLevel = 2;

    // Shares of the map.
    public float m_fRespawnValidLandTeamA;
    public float m_fRespawnValidLandTeamB;

    /// <summary>Zones grow by one level a call and never shrink. True when that of the team's side has grown.</summary>
    public virtual bool ProcecssValidLand(ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        // This catches a ship that has data but no bodies. A missing ship gets past it and ends at
        // the next check.
        if (m_ZVMGameData?.m_ZVMGameTeamDataA.m_MainShip is { m_listGameUnitUID.Count: 0 })
        {
            Log.Error("Check the respawn count or unit id.");
            return false;
        }

        // Both ships must be on the field, in whatever play state; otherwise neither zone changes.
        if (GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_A1) is not { } shipA || GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1) is not { } shipB)
        {
            return false;
        }

        // Each side's zone depends on the other side's ship. Both are grown before the team is
        // looked at, so the argument affects the answer and not the growth.
        var grownB = GrowLand(teamA: false, m_fRespawnValidLandTeamB, shipA);
        var grownA = GrowLand(teamA: true, m_fRespawnValidLandTeamA, shipB);
        return (grownB && IsBTeam(eZVM_TEAM_TYPE)) || (grownA && IsATeam(eZVM_TEAM_TYPE));
    }

    public float GetValidLandFactor(int level, bool bPvP)
    {
        if (GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_WAVE)
        {
            level = LastLandLevel;
        }

        // The dungeon's own list comes first; without one the constants for PvP or PvE apply.
        return m_ZVMDungeonTemplet?.m_listValidLand?[level]
            ?? (bPvP ? ZVMCommonConst.VALID_LAND_PVP : ZVMCommonConst.VALID_LAND_PVE)[level];
    }

    /// <summary>
    /// The level must be from 0 to 2, as it indexes arrays of three. Other styles get no bonus.
    /// </summary>
    public float GetCostAddFactorByShip(int level, ZVM_UNIT_STYLE_TYPE eZVM_UNIT_STYLE_TYPE) =>
        eZVM_UNIT_STYLE_TYPE switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT => SHIP_ASSULT_RESPAWN_COST_ADD[level],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY => SHIP_HEAVY_RESPAWN_COST_ADD[level],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_CRUISER => SHIP_CRUISER_RESPAWN_COST_ADD[level],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_SPECIAL => SHIP_SPECIAL_RESPAWN_COST_ADD[level],
            _ => 0,
        };

    public float GetCoolTimeReduceFactorByShip(int level, ZVM_UNIT_STYLE_TYPE eZVM_UNIT_STYLE_TYPE) =>
        eZVM_UNIT_STYLE_TYPE switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT => SHIP_ASSULT_COOLTIME_REDUCE_ADD[level],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY => SHIP_HEAVY_COOLTIME_REDUCE_ADD[level],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_CRUISER => SHIP_CRUISER_COOLTIME_REDUCE_ADD[level],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_SPECIAL => SHIP_SPECIAL_COOLTIME_REDUCE_ADD[level],
            _ => 0,
        };

    bool GrowLand(bool teamA, float land, ZVMUnit enemyShip)
    {
        const float hurt = 0.6f;
        const float badlyHurt = 0.3f;
        var (rate, pvp) = (enemyShip.GetHPRate(), IsPVP());
        // This step is tested first, so levels are not skipped: a ship that falls straight to a
        // rate of 0.2 gives level 1 on one call and level 2 on the next. Once the zone has the
        // level 1 share, the second test gets its turn.
        if (rate < hurt && land < GetValidLandFactor(1, pvp))
        {
            SetLandLevel(teamA, 1);
        }
        else if (rate < badlyHurt && land < GetValidLandFactor(LastLandLevel, pvp))
        {
            SetLandLevel(teamA, LastLandLevel);
        }
        else
        {
            return false;
        }

        return true;
    }

    /// <summary>Sets how far the team may deploy, with the bonuses of its own ship. Does nothing for a team without one.</summary>
    void SetLandLevel(bool teamA, int level)
    {
        if ((teamA ? m_ZVMGameData?.m_ZVMGameTeamDataA : m_ZVMGameData?.m_ZVMGameTeamDataB)?.m_MainShip is not { } ship)
        {
            return;
        }

        var land = GetValidLandFactor(level, IsPVP());
        // A ship without a base templet counts as having no style, which gives bonuses of 0 but
        // still the new zone.
        var style = ZVMUnitManager.GetUnitTempletBase(ship)?.m_ZVM_UNIT_STYLE_TYPE ?? ZVM_UNIT_STYLE_TYPE.NUST_INVALID;
        var (cost, coolTime) = (GetCostAddFactorByShip(level, style), GetCoolTimeReduceFactorByShip(level, style));
        // The bonuses replace those of the level before and do not add up.
        if (teamA)
        {
            (m_fRespawnValidLandTeamA, m_fRespawnCostAddTeamA, m_fCoolTimeReduceTeamA) = (land, cost, coolTime);
        }
        else
        {
            (m_fRespawnValidLandTeamB, m_fRespawnCostAddTeamB, m_fCoolTimeReduceTeamB) = (land, cost, coolTime);
        }
    }
}
