/*
 * Carries both events and current values. The lists hold what happened and may be empty. Remaining
 * time, ship damage and speed have no mark for "unchanged": the follower takes them from each
 * record it applies, so they must be filled in every time.
 */
namespace Veltrane.Model;

/// <summary>What happened in a match at one game time, as the authority tells its followers.</summary>
public sealed partial class ZVMGameSyncData_Base : ISerializable
{
    /// <summary>
    /// ZVMGameFollower.OnRecv adds the waiting time to it, so in the queue it says when the record
    /// is due, not when things happened.
    /// </summary>
    [AsHalf]
    public float m_fGameTime;

    [AsHalf]
    public float m_fRemainGameTime;

    [AsHalf]
    public float m_fShipDamage;

    [AsHalf]
    public float m_fRespawnCostA1;

    [AsHalf]
    public float m_fRespawnCostB1;

    [AsHalf]
    public float m_fRespawnCostAssistA1;

    [AsHalf]
    public float m_fRespawnCostAssistB1;

    [AsHalf]
    public float m_fUsedRespawnCostA1;

    [AsHalf]
    public float m_fUsedRespawnCostB1;
    public ZVM_GAME_SPEED_TYPE m_ZVM_GAME_SPEED_TYPE;
    public ZVM_GAME_AUTO_SKILL_TYPE m_ZVM_GAME_AUTO_SKILL_TYPE_A;
    public ZVM_GAME_AUTO_SKILL_TYPE m_ZVM_GAME_AUTO_SKILL_TYPE_B;
    /// <summary>
    /// Applied before the other unit lists, so one record can end a unit and deploy it again.
    /// </summary>
    public List<ZVMGameSyncData_DieUnit> m_ZVMGameSyncData_DieUnit = [];
    public List<ZVMGameSyncData_Unit> m_ZVMGameSyncData_Unit = [];
    public List<ZVMGameSyncDataSimple_Unit> m_ZVMGameSyncDataSimple_Unit = [];
    public List<ZVMGameSyncData_ShipSkill> m_ZVMGameSyncData_ShipSkill = [];
    public List<ZVMGameSyncData_Deck> m_ZVMGameSyncData_Deck = [];
    public List<ZVMGameSyncData_DeckAssist> m_ZVMGameSyncData_DeckAssist = [];
    public List<ZVMGameSyncData_GameState> m_ZVMGameSyncData_GameState = [];
    public List<ZVMGameSyncData_DungeonEvent> m_ZVMGameSyncData_DungeonEvent = [];
    public List<ZVMGameSyncData_GameEvent> m_ZVMGameSyncData_GameEvent = [];
    public ZVMGameSyncData_Fierce? m_ZVMGameSyncData_Fierce;
    public ZVMGameSyncData_Trim? m_ZVMGameSyncData_Trim;
}
