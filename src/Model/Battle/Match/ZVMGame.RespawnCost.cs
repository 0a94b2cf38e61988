namespace Veltrane.Model;

/// <summary>What deployments cost, how fast the cost comes, and how far into the map a team may deploy.</summary>
public partial class ZVMGame
{
    // Bonuses by ship style, one for each level of the deployment zone. None is in use.
    public float[] SHIP_ASSULT_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_HEAVY_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_CRUISER_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_SPECIAL_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_ASSULT_COOLTIME_REDUCE_ADD = new float[3];
    public float[] SHIP_HEAVY_COOLTIME_REDUCE_ADD = new float[3];
    public float[] SHIP_CRUISER_COOLTIME_REDUCE_ADD = new float[3];
    public float[] SHIP_SPECIAL_COOLTIME_REDUCE_ADD = new float[3];

    // Shares of the map.
    public float m_fRespawnValidLandTeamA;
    public float m_fRespawnValidLandTeamB;

    public float m_fRespawnCostAddTeamA;
    public float m_fRespawnCostAddTeamB;
    public float m_fRespawnCostFullDeckAddTeamA;
    public float m_fRespawnCostFullDeckAddTeamB;
    public float m_fCoolTimeReduceFullDeckTeamA;
    public float m_fCoolTimeReduceFullDeckTeamB;
    public float m_fCoolTimeReduceTeamA;
    public float m_fCoolTimeReduceTeamB;

    /// <summary>True when the zone of that team's side has changed.</summary>
    public virtual bool ProcecssValidLand(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    public float GetValidLandFactor(int level, bool bPvP) => throw new NotImplementedException();

    public float GetCostAddFactorByShip(int level, ZVM_UNIT_STYLE_TYPE eZVM_UNIT_STYLE_TYPE) => throw new NotImplementedException();

    public float GetCoolTimeReduceFactorByShip(int level, ZVM_UNIT_STYLE_TYPE eZVM_UNIT_STYLE_TYPE) => throw new NotImplementedException();

    /// <summary>One frame of cost gain for both teams.</summary>
    public virtual void ProcecssRespawnCost() => throw new NotImplementedException();

    public int GetRespawnCost(ZVMUnitStatTemplet? cZVMUnitStatTemplet, bool bLeader, ZVM_TEAM_TYPE teamType) =>
        throw new NotImplementedException();

    public float GetCoolTimeReduceTeamA() => m_fCoolTimeReduceTeamA + m_fCoolTimeReduceFullDeckTeamA;

    public float GetCoolTimeReduceTeamB() => m_fCoolTimeReduceTeamB + m_fCoolTimeReduceFullDeckTeamB;

    /// <summary>Team A's deck units on the field or on their way, as of the last frame.</summary>
    public int GetLiveUnitCountTeamA() => m_liveUnitUID.Count;
}
