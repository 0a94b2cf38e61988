/*
 * Keeps the changing state of one damage effect: its master, place, movement, clocks and how it
 * follows its holder. Init puts each field declared here back to its starting value, some itself
 * and the rest through four helpers split by subject. Effects are lent from a pool and used again,
 * so a new field needs a reset there too, or its last value shows through. ZVMGame reads this
 * state when the effect hits: the X positions for the swept area, the team for choosing victims
 * and the stored stats for the damage.
 */
namespace Veltrane.Model;

/// <summary>The state of a damage effect. Times are seconds.</summary>
public partial class ZVMDamageEffectData
{
    /// <summary>
    /// Stands for a previous position not yet known. ZVMGame.CollisionCheck compares the previous X
    /// with the same -1 and then sweeps from the present X only, so the two values must change
    /// together.
    /// </summary>
    const float NotSet = -1;

    public short m_MasterGameUnitUID;

    /// <summary>0 or less for none.</summary>
    public short m_TargetGameUnitUID;

    // The master as it was when it made the effect.
    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE;

    /// <summary>The unit that made the effect.</summary>
    public ZVMUnit? m_MasterUnit;
    /// <summary>
    /// ZVMGame.Describe reads this in place of the master's present stats. Null is passed on as
    /// null, with no fallback to the master.
    /// </summary>
    public ZVMStatData? m_StatData;
    public ZVMUnitData? m_UnitData;

    /// <summary>
    /// ZVMGame.HitCheck asks this for each victim, so an effect that dies during a round of hits
    /// strikes nobody after that.
    /// </summary>
    public bool m_bDie;
    public float m_fFindTargetTimeNow;

    /// <summary>Dies when its holder's state ends.</summary>
    public bool m_bStateEndStop;

    public int m_DamageCountNow;

    public float m_PosXBefore = NotSet;
    public float m_PosZBefore = NotSet;
    public float m_JumpYPosBefore = NotSet;
    public float m_PosX;
    public float m_PosZ;
    public float m_JumpYPos;

    public float m_fLastTargetPosX;
    public float m_fLastTargetPosZ;
    public float m_fLastTargetPosJumpY;

    /// <summary>Mirrored when the effect faces left.</summary>
    public float m_fOffsetX;
    public float m_fOffsetY;
    public float m_fOffsetZ;

    /// <summary>Degrees.</summary>
    public float m_fAddRotate;
    public bool m_bUseZScale = true;

    /// <summary>0 for no factor.</summary>
    public float m_fSpeedFactorX;
    public float m_fSpeedFactorY;

    public ZVMTrackingFloat m_TargetDirSpeed = new();
    public float m_fDirSpeed;
    public float m_SpeedX;
    public float m_SpeedY;
    public float m_SpeedZ;
    public ZVMVector3 m_DirVector = new(1);
    public ZVMTrackingFloat m_DirVectorTrackX = new();
    public ZVMTrackingFloat m_DirVectorTrackY = new();
    public ZVMTrackingFloat m_DirVectorTrackZ = new();
    public bool m_bRight = true;
    public float m_fSeeTargetTimeNow;

    public float m_fLifeTimeMax;
    public bool m_bStateFirstFrame = true;
    public float m_fStateTimeBack;
    public float m_fStateTime;
    public float m_fAnimTimeBack;
    public float m_fAnimTime;
    public float m_fAnimTimeMax;
    public float m_AnimPlayCount;
    public bool m_bFootOnLand;

    public float m_fFollowTime;

    /// <summary>TDT_INVALID: it does not follow its holder.</summary>
    public TRACKING_DATA_TYPE m_FollowTrackingDataType = TRACKING_DATA_TYPE.TDT_NORMAL;
    public float m_fFollowUpdateTime;
    public float m_fFollowResetTime;

    public void Init()
    {
        m_MasterGameUnitUID = m_TargetGameUnitUID = 0;
        m_ZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_INVALID;
        m_MasterUnit = null;
        m_StatData = null;
        m_UnitData = null;
        m_bDie = m_bStateEndStop = false;
        m_DamageCountNow = 0;
        InitPlace();
        InitMovement();
        InitClocks();
        InitFollowing();
    }

    /// <summary>0 without a master.</summary>
    public int GetMasterSkinID() => m_MasterUnit?.m_UnitData?.m_SkinID ?? 0;

    void InitPlace()
    {
        // Zero would be taken for a real place: an effect made at X 500 would sweep everything
        // from 0 to 500 on its first check.
        m_PosXBefore = m_PosZBefore = m_JumpYPosBefore = NotSet;
        m_PosX = m_PosZ = m_JumpYPos = 0;
        m_fLastTargetPosX = m_fLastTargetPosZ = m_fLastTargetPosJumpY = 0;
        m_fOffsetX = m_fOffsetY = m_fOffsetZ = 0;
        m_bRight = m_bUseZScale = true;
        m_bFootOnLand = false;
    }

    void InitMovement()
    {
        m_fAddRotate = 0;
        m_fSpeedFactorX = m_fSpeedFactorY = 0;
        m_TargetDirSpeed.SetNowValue(0);
        m_fDirSpeed = m_SpeedX = m_SpeedY = m_SpeedZ = 0;
        m_DirVector = new(1);
        // The trackers start at 1, 0, 0, a direction along positive X, in line with m_bRight
        // starting true.
        m_DirVectorTrackX.SetNowValue(1);
        m_DirVectorTrackY.SetNowValue(0);
        m_DirVectorTrackZ.SetNowValue(0);
    }

    void InitClocks()
    {
        m_fFindTargetTimeNow = m_fSeeTargetTimeNow = m_fLifeTimeMax = 0;
        m_bStateFirstFrame = true;
        m_fStateTimeBack = m_fStateTime = 0;
        m_fAnimTimeBack = m_fAnimTime = m_fAnimTimeMax = 0;
        m_AnimPlayCount = 0;
    }

    /// <summary>What a former holder left would show in the next battle.</summary>
    void InitFollowing()
    {
        m_FollowTrackingDataType = TRACKING_DATA_TYPE.TDT_NORMAL;
        m_fFollowTime = m_fFollowUpdateTime = m_fFollowResetTime = 0;
    }
}
