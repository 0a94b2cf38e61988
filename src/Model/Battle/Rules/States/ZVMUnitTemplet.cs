namespace Veltrane.Model;

/// <summary>
/// How a unit fights: its body, movement, targets, reactions and states. Read over a copy of its base unit, so that a
/// battle file names only what differs. Distances are map units, times seconds.
/// </summary>
[TableRecord]
public sealed partial class ZVMUnitTemplet
{
    [NotRead, NotCopied]
    public ZVMUnitTempletBase? m_UnitTempletBase;

    [NotRead, NotCopied]
    public ZVMUnitStatTemplet? m_StatTemplet;

    public float m_SpriteScale = 1;
    public float m_SpriteOffsetX;
    public float m_SpriteOffsetY;

    /// <summary>Where the unit always arrives; -1: where it is deployed.</summary>
    public float m_fForceRespawnXpos = -1;
    public float m_fForceRespawnZposMin = -1;
    public float m_fForceRespawnZposMax = -1;

    public float m_UnitSizeX;
    public float m_UnitSizeY;
    public ZVC_TEAM_COLOR_TYPE m_ZVC_TEAM_COLOR_TYPE = ZVC_TEAM_COLOR_TYPE.NTCT_FULL;
    public float m_fShadowOffsetX;
    public float m_fShadowOffsetY;
    public float m_fShadowScaleX = 1;
    public float m_fShadowScaleY = 1;
    public float m_fShadowRotateX;
    public float m_fShadowRotateZ;
    public float m_fBuffEffectScaleFactor = 1;
    public bool m_bShowGage = true;
    public bool m_bGageSmall = true;
    public float m_fGageOffsetX;
    public float m_fGageOffsetY = 290;

    /// <summary>Between the bodies that one deployment brings.</summary>
    public float m_fRespawnCoolTime = 1;

    public float m_fDieCompleteTime = 2;
    public bool m_bDieDeActive = true;
    public bool m_bUseMotionBlur;

    /// <summary>A hit leaves the unit standing.</summary>
    public bool m_bNoDamageState;

    /// <summary>A hit in the air does not bring it down.</summary>
    public bool m_bNoDamageDownState;

    public bool m_bNoDamageStopTime;
    public bool m_Invincible;
    public ZVM_SUPER_ARMOR_LEVEL m_SuperArmorLevel;
    public float m_ColorR = 1;
    public float m_ColorG = 1;
    public float m_ColorB = 1;
    public float m_fAirHigh;
    public bool m_bNoMove;
    public bool m_bNoRun;
    public float m_SpeedRun;
    public float m_SpeedJump;

    /// <summary>The deceleration that brings the unit to a stop.</summary>
    public float m_fReloadAccel = 3000;

    public float m_fGAccel = 2000;
    public float m_fMaxGSpeed = -3000;
    public float m_fDamageBackFactor = 1;
    public float m_fDamageUpFactor = 1;
    public bool m_bNoMapLimit;
    public bool m_SeeTarget = true;
    public bool m_bSeeMoreEnemy;
    public float m_SeeRange;

    /// <summary>Beyond it a target is lost.</summary>
    public float m_SeeRangeMax;

    public float m_FindTargetTime = 0.1f;
    public bool m_bTargetNoChange;
    public bool m_bNoBackTarget;
    public float m_AttackedTargetTime = 1;
    public bool m_bAttackedTarget;

    /// <summary>The reach of attacks that name none.</summary>
    public float m_TargetNearRange = 1;

    /// <summary>Above 0 the unit walks to and fro around the place of its arrival.</summary>
    public float m_fPatrolRange;

    /// <summary>Hits that a damage effect loses by passing through the unit.</summary>
    public int m_PenetrateDefence;

    public string m_StateChangeSilence = "";
    public string m_StateChangeStun = "";
    public string m_StateChangeSleep = "";
    public string m_StateChangeConfuse = "";

    /// <summary>Share of the map, from the own side.</summary>
    public float m_MapPosOverStatePos;
    public string m_MapPosOverState = "";

    [NotRead]
    public StatusSet m_listFixedStatusEffect = [];

    [NotRead]
    public StatusSet m_listFixedStatusImmune = [];

    public List<ZVMAccumStateChangePack> m_listAccumStateChangePack = [];
    public List<ZVMHitFeedBack> m_listHitFeedBack = [];
    public List<ZVMHitEvadeFeedBack> m_listHitEvadeFeedBack = [];
    public List<ZVMHitCriticalFeedBack> m_listHitCriticalFeedBack = [];
    public List<ZVMKillFeedBack> m_listKillFeedBack = [];
    public List<ZVMBuffUnitDieEvent> m_listBuffUnitDieEvent = [];

    /// <summary>Given to whoever hits the unit.</summary>
    public List<ZVMStaticBuffData> m_listReflectionBuffData = [];

    public List<ZVMStaticBuffData> m_listStaticBuffData = [];
    public List<ZVMPhaseChangeData> m_listPhaseChangeData = [];
    public List<ZVMCommonStateData> m_listStandStateData = [];
    public List<ZVMCommonStateData> m_listRunStateData = [];

    [NotRead]
    public List<ZVMAttackStateData> m_listAttackStateData = [];

    [NotRead]
    public List<ZVMAttackStateData> m_listAirAttackStateData = [];

    [NotRead]
    public List<ZVMAttackStateData> m_listSkillStateData = [];

    [NotRead]
    public List<ZVMAttackStateData> m_listAirSkillStateData = [];

    [NotRead]
    public List<ZVMAttackStateData> m_listHyperSkillStateData = [];

    [NotRead]
    public List<ZVMAttackStateData> m_listAirHyperSkillStateData = [];

    /// <summary>By state id. Only for the attacks that the unit's own file names.</summary>
    [NotRead, NotCopied]
    public Dictionary<int, ZVM_UNIT_ATTACK_STATE_TYPE> m_dicAttackStateType = [];

    public string m_DyingState = "USN_DAMAGE_DOWN";

    [NotRead, NotCopied]
    public Dictionary<string, ZVMUnitState> m_dicZVMUnitState = [];

    [NotRead, NotCopied]
    public Dictionary<short, ZVMUnitState> m_dicZVMUnitStateID = [];
}
