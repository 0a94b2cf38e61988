/*
 * Gives a unit the buffs listed in its templet and repeats those that have a rebuff time.
 * AddStaticBuffUnit without arguments gives each buff once and starts the timers;
 * ProcessStaticBuff then counts them down every frame and gives a buff again when its timer runs
 * out.
 */
namespace Veltrane.Model;

// Buffs that a unit has by nature. Some are given again and again.
public partial class ZVMUnit
{
    readonly List<ZVMStaticBuffDataRuntime> m_listZVMStaticBuffDataRuntime = [];

    public void AddStaticBuffUnit()
    {
        m_listZVMStaticBuffDataRuntime.Clear();
        foreach (var buff in m_UnitTemplet!.m_listStaticBuffData)
        {
            AddStaticBuffUnit(buff);
            // The timer starts even if the condition has just refused the buff, so the condition
            // is tested again at each repeat.
            if (buff.m_fRebuffTime > 0)
            {
                m_listZVMStaticBuffDataRuntime.Add(new() { m_ZVMStaticBuffData = buff, m_fReBuffTimeNow = buff.m_fRebuffTime });
            }
        }
    }

    /// <summary>Gives the buff to the unit itself and, with a range, to others around it.</summary>
    public void AddStaticBuffUnit(ZVMStaticBuffData cZVMStaticBuffData)
    {
        if (!CheckEventCondition(cZVMStaticBuffData.m_Condition))
        {
            return;
        }

        Give(this, cZVMStaticBuffData);
        if (cZVMStaticBuffData.m_fRange.IsNearlyZero())
        {
            return;
        }

        var units = GetSortUnitListByNearDist();
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            // Enemies need m_bEnemy and others m_bMyTeam; the unit itself is left out because it
            // already has the buff.
            if (
                unit == this
                || unit.IsEnv
                || unit.IsDyingOrDie()
                || !(IsEnemy(unit) ? cZVMStaticBuffData.m_bEnemy : cZVMStaticBuffData.m_bMyTeam)
            )
            {
                continue;
            }

            // The list runs from near to far, so the first unit out of range ends the walk. With a
            // range of 300 and distances of 100, 300 and 450, the first two get the buff.
            if (GetDist(unit) > cZVMStaticBuffData.m_fRange)
            {
                return;
            }

            Give(unit, cZVMStaticBuffData);
        }
    }

    protected void ProcessStaticBuff()
    {
        foreach (var repeated in m_listZVMStaticBuffDataRuntime)
        {
            repeated.m_fReBuffTimeNow -= m_DeltaTime;
            if (repeated.m_fReBuffTimeNow > 0 || repeated.m_ZVMStaticBuffData is not { } buff)
            {
                continue;
            }

            AddStaticBuffUnit(buff);
            // Starts again from the full time and drops any overshoot, so a long frame gives the
            // buff once, not several times.
            repeated.m_fReBuffTimeNow = buff.m_fRebuffTime;
        }
    }

    void Give(ZVMUnit unit, ZVMStaticBuffData buff) => GiveBuff(unit, buff.m_BuffStrID, buff.m_BuffStatLevel, buff.m_BuffTimeLevel);
}
