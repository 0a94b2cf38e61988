namespace Veltrane.Model;

/// <summary>A live damage effect: a shot, a field, a falling strike.</summary>
public partial class ZVMDamageEffect : BattleActor
{
    public ZVM_DAMAGE_EFFECT_CLASS_TYPE m_ZVM_DAMAGE_EFFECT_CLASS_TYPE;

    /// <summary>Set by <see cref="SetDamageEffect"/>.</summary>
    public ZVMDamageEffectManager m_DEManager = null!;

    /// <summary>0 while idle in the pool.</summary>
    public short m_DamageEffectUID;

    public ZVMDamageEffectTemplet? m_DETemplet;
    public ZVMDamageEffectData m_DEData = new();
    public float m_fDeltaTime;
    public ZVMDamageEffectState? m_EffectStateNow;
    public string m_StateNameNow = "";

    // A name of less than two characters means no state.
    public string m_StateNameNext = "";

    /// <summary>The master's skill that made it.</summary>
    public ZVMUnitSkillTemplet? m_UnitSkillTemplet;
    public int m_MasterUnitPhase;

    /// <summary>Effects that this one holds.</summary>
    public HeldDamageEffects m_linklistDamageEffect = new();

    protected bool m_bSortUnitDirty = true;
    protected readonly List<ZVMUnit> m_listSortUnit = [];
    protected ZVMUnit? m_TargetUnit;

    /// <summary>By the attack's place in the state; -1 for the attacks at its death.</summary>
    readonly Dictionary<int, ZVMDamageInst> m_dictDamageInstAtk = [];

    public ZVMDamageEffect() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageEffect;

    /// <summary>In the pool, belonging to nobody.</summary>
    public bool IsIdle => m_DETemplet is null;

    public short GetDEUID() => m_DamageEffectUID;

    public ZVMDamageEffectData GetDEData() => m_DEData;

    public ZVMDamageEffectTemplet? GetTemplet() => m_DETemplet;

    public bool IsEnd() => m_DEData.m_bDie;

    public bool IsATeam() => ZVMGame.IsATeamStaticFunc(m_DEData.m_ZVM_TEAM_TYPE);

    public virtual ZVMUnit? GetMasterUnit() =>
        m_DEData.m_MasterUnit ??= m_ZVMGame.GetUnit(m_DEData.m_MasterGameUnitUID, bChain: true, bPool: true);

    /// <summary>Remembers where the target is, for the time when it is gone.</summary>
    public ZVMUnit? GetTargetUnit()
    {
        if (
            m_DEData.m_TargetGameUnitUID <= 0
            || m_ZVMGame.GetUnit(m_DEData.m_TargetGameUnitUID, bChain: true, bPool: false) is not { } target
        )
        {
            return null;
        }

        m_DEData.m_fLastTargetPosX = target.m_UnitSyncData.m_PosX;
        m_DEData.m_fLastTargetPosZ = target.m_UnitSyncData.m_PosZ;
        m_DEData.m_fLastTargetPosJumpY = target.m_UnitSyncData.m_JumpYPos;
        return target;
    }

    public virtual List<ZVMUnit> GetSortUnitListByNearDist()
    {
        if (m_bSortUnitDirty)
        {
            // PERF: most effects start at their master, whose order is nearly right for them.
            if (m_listSortUnit.Count == 0 && GetMasterUnit() is { } master)
            {
                m_listSortUnit.AddRange(master.GetSortUnitListByNearDist());
            }

            ZVMUnit.ListByDistance(m_listSortUnit, m_ZVMGame, m_DEData.m_PosX);
        }

        m_bSortUnitDirty = false;
        return m_listSortUnit;
    }

    public float GetDist(ZVMUnit unit) => Math.Abs(m_DEData.m_PosX - unit.m_UnitSyncData.m_PosX);

    public ZVMDamageInst GetDamageInstAtk(int index)
    {
        if (!m_dictDamageInstAtk.TryGetValue(index, out var hits))
        {
            m_dictDamageInstAtk.Add(index, hits = new());
        }

        return hits;
    }
}
