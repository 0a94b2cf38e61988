/*
 * Holds the settings of a single state and has no logic of its own here. ZVMDamageEffectTemplet
 * keeps its states in a dictionary by name, creates them while reading rows, and copies them one
 * by one when an effect starts from a base.
 */
namespace Veltrane.Model;

/// <summary>One state of a damage effect: how long it lives, what happens at which time, and where it leads.</summary>
[TableRecord, Replaced]
public sealed partial class ZVMDamageEffectState
{
    /// <summary>
    /// The key in the templet's dictionary. A row that repeats the name of an inherited state is
    /// read over that state instead of adding another.
    /// </summary>
    public string m_StateName = "";
    public string m_AnimName = "";
    public bool m_bAnimLoop;
    public float m_fAnimSpeed = 1;

    /// <summary>Ends the whole effect after so many plays of the animation, or seconds.</summary>
    public ZVM_LIFE_TIME_TYPE m_ZVM_LIFE_TIME_TYPE = ZVM_LIFE_TIME_TYPE.NLTT_TIME;
    public float m_LifeTimeAnimCount;
    public float m_LifeTime;

    public bool m_bNoMove;
    /// <summary>
    /// Starts at -1, while the count and the distances below start at 0, so a time of 0 differs
    /// from one not given.
    /// </summary>
    public float m_StateTimeChangeStateTime = -1;
    /// <summary>
    /// The templet's GetState gives null for a name that the effect has no state for.
    /// </summary>
    public string m_StateTimeChangeState = "";
    public int m_DamageCountChangeStateCount;
    public string m_DamageCountChangeState = "";
    public float m_TargetDistFarChangeStateDist;
    public string m_TargetDistFarChangeState = "";
    public float m_TargetDistNearChangeStateDist;
    public string m_TargetDistNearChangeState = "";
    public string m_AnimEndChangeState = "";
    public string m_FootOnLandChangeState = "";

    public List<ZVMEventTargetDirSpeed> m_listZVMEventTargetDirSpeed = [];
    public List<ZVMEventDirSpeed> m_listZVMEventDirSpeed = [];
    public List<ZVMEventSpeed> m_listZVMEventSpeed = [];
    public List<ZVMEventSpeedX> m_listZVMEventSpeedX = [];
    public List<ZVMEventSpeedY> m_listZVMEventSpeedY = [];
    public List<ZVMEventMove> m_listZVMEventMove = [];
    public List<ZVMEventAttack> m_listZVMEventAttack = [];
    public List<ZVMEventSound> m_listZVMEventSound = [];
    public List<ZVMEventCameraCrash> m_listZVMEventCameraCrash = [];
    public List<ZVMEventEffect> m_listZVMEventEffect = [];
    public List<ZVMEventDamageEffect> m_listZVMEventDamageEffect = [];
    public List<ZVMEventDissolve> m_listZVMEventDissolve = [];
    public List<ZVMEventBuff> m_listZVMEventBuff = [];
    public List<ZVMEventStatus> m_listZVMEventStatus = [];
    public List<ZVMEventHeal> m_listZVMEventHeal = [];
}
