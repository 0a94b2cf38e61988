/*
 * Adds deployment cost to both teams frame by frame and prices a single deployment.
 * ProcecssRespawnCost scales the frame's time by a base rate, dungeon and match modifiers and a
 * factor for the phase of the battle, then caps the result. The factor also takes in bonuses from
 * the fields below, some of which SetLandLevel writes when a team's deployment zone grows.
 * GetRespawnCost is independent of that flow and leaves it to IsPlainCost whether bans and boosts
 * change the price.
 */
namespace Veltrane.Model;

// What deployments cost, and how fast the cost comes.
public partial class ZVMGame
{
    const float AssistCostFactor = 0.5f;
    const float LateCostFactor = 1.5f;

    // Bonuses by ship style, one for each level of the deployment zone. None is in use.
    public float[] SHIP_ASSULT_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_HEAVY_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_CRUISER_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_SPECIAL_RESPAWN_COST_ADD = new float[3];
    public float[] SHIP_ASSULT_COOLTIME_REDUCE_ADD = new float[3];
    public float[] SHIP_HEAVY_COOLTIME_REDUCE_ADD = new float[3];
    public float[] SHIP_CRUISER_COOLTIME_REDUCE_ADD = new float[3];
    public float[] SHIP_SPECIAL_COOLTIME_REDUCE_ADD = new float[3];

    /// <summary>
    /// SetLandLevel replaces this value when the zone grows. It is added to the factor, not
    /// multiplied: 0.1 turns a factor of 1.5 into 1.6.
    /// </summary>
    public float m_fRespawnCostAddTeamA;
    public float m_fRespawnCostAddTeamB;
    public float m_fRespawnCostFullDeckAddTeamA;
    public float m_fRespawnCostFullDeckAddTeamB;
    public float m_fCoolTimeReduceFullDeckTeamA;
    public float m_fCoolTimeReduceFullDeckTeamB;
    public float m_fCoolTimeReduceTeamA;
    public float m_fCoolTimeReduceTeamB;

    /// <summary>One frame of cost gain for both teams.</summary>
    public virtual void ProcecssRespawnCost()
    {
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        var (teamA, teamB) = (m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA, m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB);
        // One second yields 0.3, so at factor 1 and without extras it takes about 33 seconds to
        // get from 0 to the cap of 10.
        var gain = m_fDeltaTime * RESPAWN_COST_Add_ADJUST_VALUE;
        // A world stop halts the gain, but the caps below still apply.
        if (m_fWorldStopTime <= 0)
        {
            var (factorA, factorB) = GetCostFactors(game);
            // With a frame of 0.05 s the base gain is 0.015. A reduction of 0.2 leaves 0.012, an
            // extra of 0.1 per second adds 0.005, and a factor of 1.5 makes it 0.0255. The
            // reduction exists for team A alone.
            Gain(
                teamA,
                gain * (1 - game.m_fRespawnCostMinusPercentForTeamA) * (m_ZVMDungeonTemplet?.m_fCostSpeedRateA ?? 1),
                game.fExtraRespawnCostAddForA,
                factorA + m_fRespawnCostFullDeckAddTeamA + m_fRespawnCostAddTeamA
            );
            Gain(
                teamB,
                gain * (m_ZVMDungeonTemplet?.m_fCostSpeedRateB ?? 1),
                game.fExtraRespawnCostAddForB,
                factorB + m_fRespawnCostFullDeckAddTeamB + m_fRespawnCostAddTeamB
            );
            // The assist cost takes no modifiers, extras or factors: both teams get half the base
            // gain, 0.15 a second.
            teamA.m_fRespawnCostAssist += gain * AssistCostFactor;
            teamB.m_fRespawnCostAssist += gain * AssistCostFactor;
        }

        Limit(teamA);
        Limit(teamB);

        // The extra is a rate per second that the 0.3 does not scale. A negative one drains cost,
        // by at most 1 a frame before the factor.
        void Gain(ZVMGameRuntimeTeamData team, float gain, float extraPerSecond, float factor) =>
            team.m_fRespawnCost += (gain + Math.Max(-1, m_fDeltaTime * extraPerSecond)) * factor;

        static void Limit(ZVMGameRuntimeTeamData team)
        {
            team.m_fRespawnCost = Math.Min(team.m_fRespawnCost, MAX_RESPAWN_COST);
            team.m_fRespawnCostAssist = Math.Min(team.m_fRespawnCostAssist, MAX_RESPAWN_COST);
        }
    }

    /// <summary>Bans and boosts count only between players, and only for the team that they are meant for.</summary>
    public int GetRespawnCost(ZVMUnitStatTemplet? cZVMUnitStatTemplet, bool bLeader, ZVM_TEAM_TYPE teamType)
    {
        if (cZVMUnitStatTemplet is null)
        {
            return 0;
        }

        return m_ZVMGameData is { } game && !IsPlainCost(game, teamType)
            ? cZVMUnitStatTemplet.GetRespawnCost(game.IsPVP(), bLeader, game.m_dicZVMBanData, game.m_dicZVMUpData)
            : cZVMUnitStatTemplet.GetRespawnCost(bLeader, null);
    }

    public float GetCoolTimeReduceTeamA() => m_fCoolTimeReduceTeamA + m_fCoolTimeReduceFullDeckTeamA;

    public float GetCoolTimeReduceTeamB() => m_fCoolTimeReduceTeamB + m_fCoolTimeReduceFullDeckTeamB;

    /// <summary>Team A's deck units on the field or on their way, as of the last frame.</summary>
    public int GetLiveUnitCountTeamA() => m_liveUnitUID.Count;

    /// <summary>
    /// True leaves bans and boosts out of the price. In the two strategy modes with a switch on the
    /// team, side A pays the plain price and any other team the adjusted one.
    /// </summary>
    static bool IsPlainCost(ZVMGameData game, ZVM_TEAM_TYPE team) =>
        game.m_ZVM_GAME_TYPE switch
        {
            ZVM_GAME_TYPE.NGT_ASYNC_PVP or ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC => true,
            ZVM_GAME_TYPE.NGT_PVP_STRATEGY or ZVM_GAME_TYPE.NGT_PVP_STRATEGY_REVENGE => IsATeamStaticFunc(team),
            _ => game.IsPVE(),
        };

    /// <summary>In the last minute cost comes faster, but not in dungeons that have no such minute.</summary>
    protected bool HasFasterLastMinute =>
        GetDungeonType()
            is not (
                ZVM_DUNGEON_TYPE.NDT_RAID
                or ZVM_DUNGEON_TYPE.NDT_SOLO_RAID
                or ZVM_DUNGEON_TYPE.NDT_WAVE
                or ZVM_DUNGEON_TYPE.NDT_DAMAGE_ACCRUE
            );

    (float TeamA, float TeamB) GetCostFactors(ZVMGameData game) =>
        GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_DAMAGE_ACCRUE ? (2, 1)
        : HasFasterLastMinute && m_ZVMGameRuntimeData.m_fRemainGameTime <= game.m_fDoubleCostTime ? (LateCostFactor, LateCostFactor)
        : (1, 1);
}
