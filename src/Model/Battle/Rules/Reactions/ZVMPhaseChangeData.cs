namespace Veltrane.Model;

/// <summary>When a unit, as a rule a boss, moves on to its next phase. All conditions that are set must be met.</summary>
[TableRecord]
public sealed partial class ZVMPhaseChangeData : EventConditionOwner
{
    public ZVMEventCondition m_Condition = new();
    public int m_TargetPhase;

    /// <summary>At or below this share of HP.</summary>
    public float m_fChangeConditionHPRate;

    public float m_fChangeConditionTime;
    public int m_ChangeConditionMyKill;

    /// <summary>The phase changes once the immortal status has saved the unit.</summary>
    public bool m_bChangeConditionImmortalStart;

    public string m_ChangeStateName = "";
    public List<ZVMPhaseChangeCoolTime> m_listChangeCoolTime = [];

    public override ZVMEventCondition Condition => m_Condition;
}
