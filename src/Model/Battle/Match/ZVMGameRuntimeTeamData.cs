/*
 * Holds one side's running switches, costs and respawn count; DeepCopyFromSource lists its fields
 * by hand, so a new one must be added there too.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameRuntimeTeamData : ISerializable
{
    public long m_UserUID;
    public bool m_bAutoRespawn = true;
    public bool m_bAIDisable;
    public bool m_bGodMode;

    // Costs run from 0 to 10.
    public float m_fRespawnCost = 3;
    public float m_fRespawnCostAssist;
    public float m_fUsedRespawnCost;
    public int m_respawn_count;
    public ZVM_GAME_AUTO_SKILL_TYPE m_ZVM_GAME_AUTO_SKILL_TYPE = ZVM_GAME_AUTO_SKILL_TYPE.NGST_OFF_HYPER;
}
