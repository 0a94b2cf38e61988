/*
 * Carries out a buff event for a unit or for a damage effect. Both ways first take the levels from
 * the giver's current state and skill, then settle who receives, and end in Apply, which adds or
 * deletes the buff. A unit's event goes either to others around it or to the unit itself.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEventBuff
{
    public void Process(ZVMGame cZVMGame, ZVMUnit cUnit)
    {
        var (statLevel, timeLevel) = GetLevels(cUnit);
        if (IsForOthers)
        {
            ProcessRangeBuff(cZVMGame, cUnit, statLevel, timeLevel, cUnit.m_UnitSyncData.m_PosX, cUnit.GetSortUnitListByNearDist());
        }
        else if (HasFittingHP(cUnit))
        {
            Apply(cUnit, cUnit, statLevel, timeLevel, fromEnemy: false);
        }
    }

    /// <summary>A damage effect always looks around itself, and its master is the giver.</summary>
    public void Process(ZVMGame cZVMGame, ZVMDamageEffect cDamageEffect)
    {
        // Levels and sides are judged from the master, so an effect without one gives nothing.
        if (cDamageEffect.GetMasterUnit() is not { } master)
        {
            return;
        }

        var (statLevel, timeLevel) = GetLevels(master);
        ProcessRangeBuff(cZVMGame, master, statLevel, timeLevel, cDamageEffect.m_DEData.m_PosX, cDamageEffect.GetSortUnitListByNearDist());
    }

    public void ProcessRangeBuff(
        ZVMGame cZVMGame,
        ZVMUnit giver,
        byte buffStatLevel,
        byte buffTimeLevel,
        float posX,
        List<ZVMUnit> sortedUnits
    )
    {
        // The units must come nearest first: Reach.Ends stops the whole search, and in another
        // order units that still qualify would be skipped.
        foreach (var unit in sortedUnits)
        {
            var reach = Reaches(cZVMGame, giver, posX, unit);
            if (reach == Reach.Ends)
            {
                return;
            }

            if (reach == Reach.Takes)
            {
                Apply(giver, unit, buffStatLevel, buffTimeLevel, IsEnemy(cZVMGame, giver, unit));
            }
        }
    }

    void Apply(ZVMUnit giver, ZVMUnit unit, byte statLevel, byte timeLevel, bool fromEnemy)
    {
        // Deleting goes by text id alone, so levels and overlap play no part; only here does
        // fromEnemy count.
        if (m_BuffRemove)
        {
            unit.DeleteBuff(m_BuffStrID, fromEnemy);
            return;
        }

        unit.AddBuffByStrID(
            m_BuffStrID,
            statLevel,
            timeLevel,
            giver.m_UnitDataGame.m_GameUnitUID,
            bUseMasterStat: true,
            bRangeSon: false,
            m_StateEndRemove,
            unchecked((byte)m_Overlap)
        );
    }

    /// <summary>The skill of the unit's state raises them; ships have none.</summary>
    (byte Stat, byte Time) GetLevels(ZVMUnit unit)
    {
        // Comparing with false makes a missing templet count as a ship: the event's plain levels
        // then apply, as they do without a state or a learned skill.
        if (
            unit.m_UnitTemplet?.m_UnitTempletBase?.IsShip() != false
            || unit.m_UnitStateNow is not { } state
            || unit.m_UnitData?.GetUnitSkillTempletByType(state.m_ZVM_SKILL_TYPE) is not { m_Level: >= 1 } skill
        )
        {
            return (m_BuffStatLevel, m_BuffTimeLevel);
        }

        var raised = skill.m_Level - 1;
        // At skill level 3, raised is 2: a stat level of 1 with 2 per skill level gives 1 + 2 * 2
        // = 5, while 2 per skill level for time gives 4, whatever the time level was. Results
        // above 255 wrap around.
        return unchecked(
            (
                (byte)(m_BuffStatLevel + raised * m_BuffStatLevelPerSkillLevel),
                m_BuffTimeLevelPerSkillLevel == 0 ? m_BuffTimeLevel : (byte)(raised * m_BuffTimeLevelPerSkillLevel)
            )
        );
    }
}
