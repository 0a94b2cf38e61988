namespace Veltrane.Model;

/// <summary>The working state of a unit's current life, which does not travel. Times are seconds.</summary>
public sealed partial class ZVMUnitFrameData
{
    const float NotKnown = -1;

    public ZVMStatData m_StatData = new();
    public float m_fInitHP;
    public float m_fLiveTime;

    // Each clock with its value of the frame before.
    public float m_fStateTimeBack;
    public float m_fStateTime;
    public float m_fAnimTimeBack;
    public float m_fAnimTime;

    public float m_fAnimTimeMax;
    public int m_AnimPlayCount;
    public bool m_bAnimPlayCountAddThisFrame;

    /// <summary>The speed that was asked for, and below it the one that the unit's stats make of it.</summary>
    public float m_fAnimSpeedOrg = 1;
    public float m_fAnimSpeed = 1;

    public float m_fAirHigh;
    public float m_fFindTargetTime;
    public float m_fAttackedTarget;
    public bool m_bInvincible;
    public float m_fAddAttackRange;
    public ZVM_SUPER_ARMOR_LEVEL m_SuperArmorLevel = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;
    public ZVM_SUPER_ARMOR_LEVEL m_BuffSuperArmorLevel = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;

    public bool m_bFootOnLand = true;
    public int m_PhaseNow;

    public float m_LastTargetPosX = NotKnown;
    public float m_LastTargetPosZ = NotKnown;
    public float m_LastTargetJumpYPos = NotKnown;
    public float m_PosXBefore = NotKnown;
    public float m_PosZBefore = NotKnown;
    public float m_JumpYPosBefore = NotKnown;

    /// <summary>Where the unit moves in this frame. It takes effect at the frame's end.</summary>
    public float m_PosXCalc;
    public float m_PosZCalc;
    public float m_JumpYPosCalc;

    public float m_fSpeedX;
    public float m_fSpeedY;
    public float m_fSpeedZ;

    /// <summary>Knock-back; each speed holds for its keep time before it decays.</summary>
    public float m_fDamageSpeedX;
    public float m_fDamageSpeedZ;
    public float m_fDamageSpeedJumpY;
    public float m_fDamageSpeedKeepTimeX;
    public float m_fDamageSpeedKeepTimeZ;
    public float m_fDamageSpeedKeepTimeJumpY;

    public float m_fStopReserveTime;

    /// <summary>By <see cref="ZVM_STOP_TIME_INDEX"/>.</summary>
    public float[] m_StopTime = new float[(int)ZVM_STOP_TIME_INDEX.NSTI_MAX];

    public float m_fHitLightTime;

    // One counter for each feedback of the unit's file.
    public List<byte> m_listHitFeedBackCount = [];
    public List<byte> m_listHitCriticalFeedBackCount = [];
    public List<byte> m_listHitEvadeFeedBackCount = [];

    public float m_fColorEventTime;
    public ZVMTrackingFloat m_ColorR = new();
    public ZVMTrackingFloat m_ColorG = new();
    public ZVMTrackingFloat m_ColorB = new();

    public bool m_bFindTargetThisFrame;
    public bool m_bTargetChangeThisFrame;

    /// <summary>Gathered during the frame, taken at its end.</summary>
    public float m_fDamageThisFrame;
    public float m_fDamageBeforeFrame;

    /// <summary>The next full record also tells followers that the ship uses this skill.</summary>
    public bool m_bSyncShipSkill;
    public ZVMShipSkillTemplet? m_ShipSkillTemplet;
    public float m_fShipSkillPosX;

    public float m_fTargetLostDurationTime;
    public List<ZVMUnitAccumStateData> m_listUnitAccumStateData = [];

    /// <summary>-1 for none.</summary>
    public float m_fDangerChargeTime = -1;
    public float m_fDangerChargeDamage;
    public int m_DangerChargeHitCount;

    public int m_KillCount;

    public ZVM_SUPER_ARMOR_LEVEL CurrentSuperArmorLevel =>
        m_SuperArmorLevel > m_BuffSuperArmorLevel ? m_SuperArmorLevel : m_BuffSuperArmorLevel;
}
