using System.Numerics;

namespace Veltrane.Model;

// Heals allies in an area.
public partial class ZVMUnit
{
    /// <summary>The heals since the unit was last deployed.</summary>
    int healsSoFar;

    public void SetEventHeal(ZVMEventHeal cZVMEventHeal, float fPosX)
    {
        var limit = GetCountLimit(cZVMEventHeal.m_MaxCount, cZVMEventHeal.m_HealCountPerSkillLevel);
        var count = 0;
        var target = GetTargetUnit();
        var first =
            target is not null && IsAlly(target) ? target
            : cZVMEventHeal.m_bSelfTargetingOnly ? this
            : null;
        if (first is not null && (TryHeal(first, cZVMEventHeal, fPosX, limit, ref count) || limit == 1))
        {
            return;
        }

        // The unit that was healed first is in this list again, and is healed twice.
        var units = (cZVMEventHeal.m_bSplashNearTarget && target is not null ? target : this).GetSortUnitListByNearDist();
        for (var i = 0; i < units.Count; i++)
        {
            if (TryHeal(units[i], cZVMEventHeal, fPosX, limit, ref count))
            {
                return;
            }
        }
    }

    /// <summary>True when the heal has reached as many as it can.</summary>
    bool TryHeal(ZVMUnit unit, ZVMEventHeal heal, float from, int limit, ref int count)
    {
        if (!CanHeal(unit, heal, from))
        {
            return false;
        }

        count++;
        var amount = heal.CalcHealAmount(GetSkillLevelIfNowSkillState(), unit.GetMaxHP());
        unit.SetHeal(amount, m_UnitDataGame.m_GameUnitUID);
        LogHeal(unit, amount, count, limit);
        return count == limit;
    }

    /// <summary>The first, and then whenever their number has doubled: a big battle's heals would push all else out of a report.</summary>
    void LogHeal(ZVMUnit unit, float amount, int count, int limit)
    {
        if (!BitOperations.IsPow2(++healsSoFar))
        {
            return;
        }

        Log.Debug(
            $"unitID: {m_UnitTemplet?.m_UnitTempletBase?.m_UnitStrID}, [EventHeal] caster:{m_UnitDataGame.m_UnitUID} "
                + $"target:{unit.m_UnitDataGame.m_UnitUID} amount:{amount} count:{count}/{limit}"
        );
    }

    bool CanHeal(ZVMUnit unit, ZVMEventHeal heal, float from) =>
        unit.m_UnitTemplet?.m_UnitTempletBase is { } kind
        && (heal.m_bEnableSelfHeal || unit != this)
        && !(heal.m_bIgnoreShip && kind.IsShip())
        && kind.IsAllowUnitStyleType(heal.m_AllowStyleType, heal.m_IgnoreStyleType)
        && !IsEnemy(unit)
        && unit.IsAlive
        && IsInWindow(unit, from, heal.m_fRangeMin, heal.m_fRangeMax);
}
