namespace Veltrane.Model;

/// <summary>
/// One state of a unit: its animation, what the unit may do in it, what happens at which time, and where it leads. The
/// name of a next state counts from two characters on.
/// </summary>
/// <remarks>Shared by all units of the kind, and read-only in battle.</remarks>
[TableRecord]
public sealed partial class ZVMUnitState
{
    [NotRead]
    public ZVM_UNIT_STATE_TYPE m_ZVM_UNIT_STATE_TYPE;

    /// <summary>The status that the state shows; without it the unit leaves the state.</summary>
    public ZVM_UNIT_STATUS_EFFECT m_StatusEffectType;

    [NotRead]
    public string m_StateName = "";

    /// <summary>The templet numbers its states; never 0 afterwards.</summary>
    [NotRead]
    public byte m_StateID;

    [NotRead]
    public ZVM_SKILL_TYPE m_ZVM_SKILL_TYPE;

    /// <summary>The states that cool down together with this one.</summary>
    [NotRead]
    public List<string> m_listCoolTimeLink = [];

    public string m_AnimName = "";
    public float m_fAnimStartTime;
    public float m_fAnimSpeed = 1;
    public bool m_bAnimSpeedFix;
    public bool m_bAnimLoop;
    public bool m_bSeeTarget;
    public bool m_bSeeMoreEnemy;

    /// <summary>Height and gravity; -1: the unit's own.</summary>
    public float m_fAirHigh = -1;

    /// <summary>A land unit counts as flying, and the other way round.</summary>
    public bool m_bChangeIsAirUnit;

    public bool m_bNoAI;
    public bool m_bNoChangeRight;
    public bool m_bNoMove;
    public bool m_bRun;
    public bool m_bJump;
    public bool m_bForceNoTargeted;
    public bool m_bNoStateTypeEvent;
    public float m_fGAccel = -1;

    /// <summary>The facing at the start: by the side, to the right or to the left.</summary>
    public bool m_bForceRightLeftDependTeam;
    public bool m_bForceRight;
    public bool m_bForceLeft;

    public bool m_bShowGage = true;

    [NotRead]
    public ZVM_SUPER_ARMOR_LEVEL m_SuperArmorLevel;

    /// <summary>Ways of answering a hit, from the weakest to the strongest.</summary>
    public bool m_bNormalRevengeState;
    public bool m_bRevengeState;
    public bool m_bSuperRevengeState;
    public string m_RevengeChangeState = "";

    public bool m_bInvincibleState;
    public bool m_bNotUseAttackSpeedStat;
    public bool m_bSkillCutIn;
    public bool m_bHyperSkillCutIn;
    public string m_SkillCutInName = "";

    /// <summary>The cooldown is the animation's length.</summary>
    public bool m_bAutoCoolTime;

    /// <summary>States that cool down together share this record.</summary>
    public ZVMMinMaxFloat m_StateCoolTime = new();

    public ZVMDangerCharge m_DangerCharge = new();

    /// <summary>Where the state leads once the animation, its share or the state has run so long; below 0: never.</summary>
    public float m_AnimTimeChangeStateTime = -1;
    public string m_AnimTimeChangeState = "";
    public float m_AnimTimeRateChangeStateTime = -1;
    public string m_AnimTimeRateChangeState = "";
    public float m_StateTimeChangeStateTime = -1;
    public string m_StateTimeChangeState = "";

    public float m_TargetLostOrDieStateDurationTime = -1;
    public string m_TargetLostOrDieState = "";
    public int m_AnimEndChangeStatePlayCount = 1;
    public string m_AnimEndChangeState = "";

    /// <summary>The gap between both bodies.</summary>
    public float m_TargetDistOverChangeStateDist;
    public string m_TargetDistOverChangeState = "";
    public float m_TargetDistLessChangeStateDist;
    public string m_TargetDistLessChangeState = "";

    /// <summary>Share of the map, from the own side.</summary>
    public float m_MapPosOverStatePos;
    public string m_MapPosOverState = "";

    public string m_FootOnLandChangeState = "";
    public string m_FootOffLandChangeState = "";
    public string m_AnimEndFootOnLandChangeState = "";
    public string m_AnimEndFootOffLandChangeState = "";

    /// <summary>Where the state leads when the unit rises, and when it falls or stays level.</summary>
    public string m_SpeedYPositiveChangeState = "";
    public string m_SpeedY0NegativeChangeState = "";

    public string m_DamagedChangeState = "";
    public string m_AnimEndDyingState = "";

    /// <summary>The facing is no longer that of the start: either way, to the right, to the left.</summary>
    public string m_ChangeRightState = "";
    public string m_ChangeRightTrueState = "";
    public string m_ChangeRightFalseState = "";

    public string m_AirTargetThisFrameChangeState = "";
    public string m_LandTargetThisFrameChangeState = "";
    public float m_fGageOffsetX;
    public float m_fGageOffsetY;

    public List<ZVMEventText> m_listZVMEventText = [];
    public List<ZVMEventDirSpeed> m_listZVMEventDirSpeed = [];
    public List<ZVMEventSpeed> m_listZVMEventSpeed = [];
    public List<ZVMEventSpeedX> m_listZVMEventSpeedX = [];
    public List<ZVMEventSpeedY> m_listZVMEventSpeedY = [];
    public List<ZVMEventMove> m_listZVMEventMove = [];
    public List<ZVMEventAttack> m_listZVMEventAttack = [];
    public List<ZVMEventStopTime> m_listZVMEventStopTime = [];
    public List<ZVMEventInvincible> m_listZVMEventInvincible = [];

    [Replaced]
    public List<ZVMEventInvincibleGlobal> m_listZVMEventInvincibleGlobal = [];

    public List<ZVMEventSuperArmor> m_listZVMEventSuperArmor = [];
    public List<ZVMEventSound> m_listZVMEventSound = [];
    public List<ZVMEventColor> m_listZVMEventColor = [];
    public List<ZVMEventCameraCrash> m_listZVMEventCameraCrash = [];
    public List<ZVMEventCameraMove> m_listZVMEventCameraMove = [];
    public List<ZVMEventFadeWorld> m_listZVMEventFadeWorld = [];
    public List<ZVMEventDissolve> m_listZVMEventDissolve = [];
    public List<ZVMEventMotionBlur> m_listZVMEventMotionBlur = [];
    public List<ZVMEventEffect> m_listZVMEventEffect = [];
    public List<ZVMEventHyperSkillCutIn> m_listZVMEventHyperSkillCutIn = [];
    public List<ZVMEventDamageEffect> m_listZVMEventDamageEffect = [];
    public List<ZVMEventDEStateChange> m_listZVMEventDEStateChange = [];
    public List<ZVMEventGameSpeed> m_listZVMEventGameSpeed = [];
    public List<ZVMEventAnimSpeed> m_listZVMEventAnimSpeed = [];
    public List<ZVMEventBuff> m_listZVMEventBuff = [];
    public List<ZVMEventStatus> m_listZVMEventStatus = [];
    public List<ZVMEventRespawn> m_listZVMEventRespawn = [];
    public List<ZVMEventDie> m_listZVMEventDie = [];
    public List<ZVMEventChangeState> m_listZVMEventChangeState = [];
    public List<ZVMEventAgro> m_listZVMEventAgro = [];
    public List<ZVMEventHeal> m_listZVMEventHeal = [];
    public List<ZVMEventStun> m_listZVMEventStun = [];
    public List<ZVMEventCost> m_listZVMEventCost = [];
    public List<ZVMEventDefence> m_listZVMEventDefence = [];
    public List<ZVMEventDispel> m_listZVMEventDispel = [];
    public List<ZVMEventChangeCooltime> m_listZVMEventChangeCooltime = [];
    public List<ZVMEventCatchEnd> m_listZVMEventCatchEnd = [];

    public ZVMEventUnitChange? m_ZVMEventUnitChange;

    /// <summary>Statuses that the unit has, and those that it cannot get, while it is in the state.</summary>
    [NotRead]
    public StatusSet m_listFixedStatusEffect = [];

    [NotRead]
    public StatusSet m_listFixedStatusImmune = [];

    /// <summary>The unit is in it because of a status.</summary>
    public bool IsBadStatusState => m_StatusEffectType != ZVM_UNIT_STATUS_EFFECT.NUSE_NONE;
}
