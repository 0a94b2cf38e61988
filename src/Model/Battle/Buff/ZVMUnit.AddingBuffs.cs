/*
 * Takes a buff from the request to its place on the unit, or turns it away. AddBuffByStrID finds
 * the ID, and AddBuffByID fills a pooled ZVMBuffData and asks Accepts. That runs the refusals, the
 * stack count, the replacement of a full stack and the holder rules, in this order, before a state
 * or status is touched. What passes goes to Receive, the rest back to the pool. A replacement
 * calls AddBuffByID again, and replacementDepth limits how deep that goes.
 */
namespace Veltrane.Model;

// Whether a buff that is given arrives.
public partial class ZVMUnit
{
    public short AddBuffByStrID(
        string buffStrID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount
    ) =>
        ZVMBuffManager.GetBuffTempletByStrID(buffStrID) is { } buff
            ? AddBuffByID(
                buff.m_BuffID,
                buffLevel,
                buffTimeLevel,
                masterGameUnitUID,
                bUseMasterStat,
                bRangeSon,
                bStateEndRemove,
                overlapCount
            )
            : (short)0;

    /// <summary>
    /// The id under which the buff now stands, or that of the buff that took its place; 0 when nothing was added. A held
    /// buff starts again and gains the stacks; counts from 128 on take stacks away, as a byte holds no negative numbers.
    /// </summary>
    public virtual short AddBuffByID(
        short buffID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount
    )
    {
        var master = m_ZVMGame.GetUnit(masterGameUnitUID, bChain: true, bPool: true);
        // A buff from a giver that is no ally stands under the negated ID: 57 becomes -57, and so
        // does not stack with the same buff from a friend. An unknown giver leaves the ID as it
        // is.
        var key = buffID >= 1 && master is not null && !IsAlly(master) ? (short)-buffID : buffID;
        // While the unit is on the other side, a buff must carry the confusion status to get in. A
        // spread copy that is already held at levels 0 is not added again. The pool is asked last,
        // so that no earlier refusal leaves an opened object behind.
        if (
            ZVMBuffManager.GetBuffTempletByID(key) is not { } templet
            || (IsOnOtherSide && !templet.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE))
            || m_UnitFrameData.IsNoReuseBuff(key)
            || (bRangeSon && GetBuff(key)?.m_BuffSyncData is { m_bRangeSon: true, m_BuffStatLevel: 0, m_BuffTimeLevel: 0 })
            || m_ZVMGame.GetObjectPool().OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMBuffData) is not ZVMBuffData buff
        )
        {
            return 0;
        }

        buff.m_ZVMBuffTemplet = templet;
        buff.m_StateEndRemove = bStateEndRemove;
        var sync = buff.m_BuffSyncData;
        sync.m_BuffID = key;
        // The number of units around sets these levels later.
        sync.m_BuffStatLevel = templet.m_RangeOverlap ? (byte)1 : buffLevel;
        sync.m_BuffTimeLevel = templet.m_RangeOverlap ? (byte)1 : buffTimeLevel;
        sync.m_bNew = true;
        sync.m_bRangeSon = bRangeSon;
        sync.m_MasterGameUnitUID = masterGameUnitUID;
        sync.m_bUseMasterStat = bUseMasterStat;
        if (Accepts(buff, templet, master, overlapCount, out var replacement))
        {
            Receive(buff, templet, master);
            return key;
        }

        // Reached on a plain refusal, where replacement is 0, and also when another buff took
        // over. This object is not on the unit in either case.
        m_ZVMGame.GetObjectPool().CloseObj(buff);
        return replacement;
    }

    public bool IsBuffAllowed(ZVMBuffData cZVMBuffData, bool bRangeSon) =>
        cZVMBuffData.m_ZVMBuffTemplet is { } templet
        && IsCostAllowed(templet.m_AffectCostRange)
        && templet.m_eAffectSummonType switch
        {
            ZVMBuffTemplet.AffectSummonType.SummonOnly => IsSummonUnit(),
            ZVMBuffTemplet.AffectSummonType.SummonNo => !IsSummonUnit(),
            _ => true,
        }
        && new BuffHolderRules(templet, bRangeSon).Allow(this);

    public bool WillAffectedByBuff(ZVMBuffData cZVMBuffData)
    {
        var master = m_ZVMGame.GetUnit(cZVMBuffData.m_BuffSyncData.m_MasterGameUnitUID, bChain: true, bPool: true);
        return WillAffectedByBuff(master is { IsPlaying: true }, master, cZVMBuffData);
    }

    /// <summary>Without AffectMe a buff never works on the unit that gave it.</summary>
    public bool WillAffectedByBuff(bool bMasterOK, ZVMUnit? masterUnit, ZVMBuffData cZVMBuffData)
    {
        if (cZVMBuffData.m_ZVMBuffTemplet is not { } templet)
        {
            return false;
        }

        // This flag settles it for every holder, whoever gave the buff and whether or not the
        // giver still plays.
        if (templet.m_AffectMe)
        {
            return true;
        }

        return bMasterOK
            && masterUnit is not null
            && masterUnit != this
            && (masterUnit.IsEnemy(this) ? templet.m_AffectMasterEnemyTeam : templet.m_AffectMasterTeam);
    }

    /// <summary>Whether a held buff keeps buffs, or debuffs, away.</summary>
    public bool ExistDispelBuff(bool bDebuff)
    {
        foreach (var buff in m_UnitFrameData.m_dicBuffData.Values)
        {
            if (buff.m_ZVMBuffTemplet is { } templet && Dispels(templet, buff.m_BuffSyncData.m_bRangeSon, bDebuff))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Confusion has it fight for the enemy.</summary>
    bool IsOnOtherSide => m_UnitDataGame.m_ZVM_TEAM_TYPE != m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG;

    /// <summary>
    /// The range flags count only on a copy that was spread, so the unit that spreads the buff is
    /// not shielded by them.
    /// </summary>
    static bool Dispels(ZVMBuffTemplet templet, bool rangeSon, bool debuffs) =>
        debuffs
            ? templet.m_bDispelDebuff || (rangeSon && templet.m_bRangeSonDispelDebuff)
            : templet.m_bDispelBuff || (rangeSon && templet.m_bRangeSonDispelBuff);

    bool IsCostAllowed(ZVMMinMaxInt range)
    {
        // Two negative bounds mean no limit. A single one is compared as it stands: -1 to 3 admits
        // costs up to 3.
        if (range is { m_Min: < 0, m_Max: < 0 })
        {
            return true;
        }

        var cost = m_ZVMGame.GetRespawnCost(m_UnitTemplet?.m_StatTemplet, bLeader: false, GetTeam());
        return cost >= range.m_Min && cost <= range.m_Max;
    }

    /// <summary>A buff at its most stacks may have another one added in its place.</summary>
    bool Accepts(ZVMBuffData buff, ZVMBuffTemplet templet, ZVMUnit? master, byte added, out short replacement)
    {
        replacement = 0;
        // Repelling comes first because CountStacks can delete the held buff, and a repelled buff
        // must not take stacks away.
        if (IsRepelled(buff, templet, master) || !CountStacks(buff, templet, added))
        {
            return false;
        }

        replacement = ReplaceFullStack(buff, templet);
        // The two calls at the end act on the unit, so they stand behind the pure checks: a buff
        // that the holder rules refuse changes neither state nor status.
        return replacement == 0
            && IsBuffAllowed(buff, buff.m_BuffSyncData.m_bRangeSon)
            && !ChangeStateInstead(templet)
            && OnApplyStatus(templet.m_ApplyStatus, master);
    }

    bool IsRepelled(ZVMBuffData buff, ZVMBuffTemplet templet, ZVMUnit? master)
    {
        // Stands before the question of whether the buff works on this unit, so a barrier that can
        // be dispelled is refused even if its holder would merely carry it.
        if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_NULLIFY_BARRIER) && templet is { IsBarrierBuff: true, m_bNotDispel: false })
        {
            return true;
        }

        // A buff that does not work on this unit is not repelled, so the unit can still carry one
        // meant for others. The immunities below matter only to a unit that is affected.
        if (!WillAffectedByBuff(master is { IsPlaying: true }, master, buff))
        {
            return false;
        }

        var debuff = IsDebuff(buff);
        // Buffs without end and those marked as not to be dispelled pass the dispelling check, but
        // still have to pass the immunity and the block.
        return (templet is { m_bInfinity: false, m_bNotDispel: false } && ExistDispelBuff(debuff))
            || IsImmuneToOne(templet.m_ApplyStatus)
            || (
                !templet.m_bIgnoreBlock
                && HasStatus(debuff ? ZVM_UNIT_STATUS_EFFECT.NUSE_BLOCK_DEBUFF : ZVM_UNIT_STATUS_EFFECT.NUSE_BLOCK_BUFF)
            );
    }

    bool IsImmuneToOne(StatusSet statuses)
    {
        foreach (var status in statuses)
        {
            if (IsImmuneStatus(status))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>False when the buff adds none, or has taken the last one away.</summary>
    bool CountStacks(ZVMBuffData buff, ZVMBuffTemplet templet, byte added)
    {
        var sync = buff.m_BuffSyncData;
        var held = GetBuff(sync.m_BuffID);
        // Without a held buff, zero stacks add nothing. With one, m_bNoRefresh refuses the new
        // buff before its stacks are counted.
        if (held is null ? added == 0 : templet.m_bNoRefresh)
        {
            return false;
        }

        // The sum wraps at 256, which is how stacks are taken away: 3 held plus 255 is 258, so 2
        // remain. 1 held plus 255 gives 0, and the held buff is deleted below. The cap comes after
        // the wrap.
        var count = unchecked((byte)((held?.m_BuffSyncData.m_OverlapCount ?? 0) + added));
        sync.m_OverlapCount = Math.Min(count, templet.m_MaxOverlapCount);
        if (held is null || sync.m_OverlapCount > 0)
        {
            return true;
        }

        DeleteBuff(sync.m_BuffID);
        return false;
    }

    /// <summary>The id of the buff that has taken the place; 0 when this one stays.</summary>
    short ReplaceFullStack(ZVMBuffData buff, ZVMBuffTemplet templet)
    {
        var sync = buff.m_BuffSyncData;
        // The depth limit keeps buffs that name each other as replacement from calling AddBuffByID
        // without end. At the limit the full buff simply stays.
        if (
            sync.m_OverlapCount < templet.m_MaxOverlapCount
            || templet.m_MaxOverlapBuffStrID.Length == 0
            || ZVMBuffManager.GetBuffTempletByStrID(templet.m_MaxOverlapBuffStrID) is not { } next
            || replacementDepth >= MaxReplacements
        )
        {
            return 0;
        }

        replacementDepth++;
        var replacement = AddBuffByID(
            next.m_BuffID,
            sync.m_BuffStatLevel,
            sync.m_BuffTimeLevel,
            sync.m_MasterGameUnitUID,
            sync.m_bUseMasterStat,
            bRangeSon: false,
            bStateEndRemove: false,
            overlapCount: 1
        );
        replacementDepth--;
        // The held buff goes only once the new one stands. If the replacement was refused, the 0
        // lets Accepts go on with the full stack itself.
        if (replacement != 0)
        {
            DeleteBuff(sync.m_BuffID);
        }

        return replacement;
    }

    /// <summary>Some units take a state of their own instead of a bad status.</summary>
    bool ChangeStateInstead(ZVMBuffTemplet templet)
    {
        // A dying unit keeps its state, and the buff then goes on to the normal status step.
        if (IsDyingOrDie() || GetBadStatusStateChange(templet.m_ApplyStatus) is not { } stateName)
        {
            return false;
        }

        // True makes Accepts refuse the buff, since the state has taken its place.
        StateChange(stateName);
        return true;
    }
}
