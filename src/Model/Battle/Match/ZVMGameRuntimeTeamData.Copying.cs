/*
 * Overwrites one team's running switches, costs and counters field by field, leaving m_UserUID
 * alone. They are all value types, so later changes to the source do not reach the copy.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameRuntimeTeamData
{
    /// <summary>Copies all but the player's id.</summary>
    public void DeepCopyFromSource(ZVMGameRuntimeTeamData source)
    {
        m_bAutoRespawn = source.m_bAutoRespawn;
        m_bAIDisable = source.m_bAIDisable;
        m_bGodMode = source.m_bGodMode;
        m_fRespawnCost = source.m_fRespawnCost;
        m_fRespawnCostAssist = source.m_fRespawnCostAssist;
        m_fUsedRespawnCost = source.m_fUsedRespawnCost;
        m_respawn_count = source.m_respawn_count;
        m_ZVM_GAME_AUTO_SKILL_TYPE = source.m_ZVM_GAME_AUTO_SKILL_TYPE;
    }
}
