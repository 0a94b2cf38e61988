namespace Veltrane.Model;

/// <summary>
/// A unit in a battle. On the authority it decides for itself; a follower's copy runs the same steps and takes the
/// decisions from what travels.
/// </summary>
public partial class ZVMUnit : BattleActor
{
    /// <summary>The remaining game time at which the unit last entered the field.</summary>
    public float m_RespawnTime;

    public ZVM_UNIT_CLASS_TYPE m_ZVM_UNIT_CLASS_TYPE = ZVM_UNIT_CLASS_TYPE.NCT_UNIT;

    /// <summary>The owned unit behind it.</summary>
    public ZVMUnitData? m_UnitData;

    public ZVMUnitDataGame m_UnitDataGame = new();
    public ZVMUnitTemplet? m_UnitTemplet;
    public ZVMUnitSyncData m_UnitSyncData = new();
    public ZVMUnitFrameData m_UnitFrameData = new();

    /// <summary>Seconds of this frame.</summary>
    public float m_DeltaTime;

    /// <summary>The full record is to travel at the end of the frame.</summary>
    public bool m_PushSyncData;

    /// <summary>The light record is to travel at the end of the frame.</summary>
    public bool m_bPushSimpleSyncData;

    bool m_bBoss;

    public ZVMUnit() => m_bUnloadable = true;

    /// <summary>Whether this unit decides, as only the authority's do.</summary>
    public bool IsAuthority => m_ZVM_UNIT_CLASS_TYPE == ZVM_UNIT_CLASS_TYPE.NCT_UNIT_SERVER;

    public ZVM_UNIT_CLASS_TYPE Get_ZVM_UNIT_CLASS_TYPE() => m_ZVM_UNIT_CLASS_TYPE;

    public ZVMUnitData? GetUnitData() => m_UnitData;

    public ZVMUnitDataGame GetUnitDataGame() => m_UnitDataGame;

    public ZVMUnitTemplet? GetUnitTemplet() => m_UnitTemplet;

    public ZVMUnitSyncData GetUnitSyncData() => m_UnitSyncData;

    public ZVMUnitFrameData GetUnitFrameData() => m_UnitFrameData;

    public bool IsBoss() => m_bBoss;

    public void SetBoss(bool bBoss) => m_bBoss = bBoss;

    public ZVM_TEAM_TYPE GetTeam() => m_UnitDataGame.m_ZVM_TEAM_TYPE;

    public bool StartsLeft => m_ZVMGame.StartsLeft(GetTeam());

    public bool IsATeam() => ZVMGame.IsATeamStaticFunc(GetTeam());

    public bool IsBTeam() => ZVMGame.IsBTeamStaticFunc(GetTeam());

    public bool IsDie() => m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE == ZVM_UNIT_PLAY_STATE.NUPS_DIE;

    public bool IsPlaying => m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE == ZVM_UNIT_PLAY_STATE.NUPS_PLAY;

    /// <summary>An environment object, which takes no part.</summary>
    public bool IsEnv => m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_ENV;

    public bool IsDying() => m_UnitSyncData.m_ZVM_UNIT_PLAY_STATE == ZVM_UNIT_PLAY_STATE.NUPS_DYING;

    public bool IsDyingOrDie() => IsDying() || IsDie();

    /// <summary>By itself, by a status or by its state.</summary>
    public bool IsInvincible() =>
        m_UnitFrameData.m_bInvincible || m_UnitStateNow?.m_bInvincibleState == true || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_INVINCIBLE);

    float GetStat(ZVM_STAT_TYPE type) => m_UnitFrameData.m_StatData.GetStatFinal(type);
}
