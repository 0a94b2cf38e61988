/*
 * Gives a unit of a league PVP battle two buffs, both through GiveBuff. The rage buff depends on
 * the HP of the team's main ship, the deadline buff on the remaining game time. Both checks look
 * at the buff the unit already has, so they can run repeatedly without giving the same one again.
 */
namespace Veltrane.Model;

// League battles end faster: a side fights harder once its ship is low, and both do towards the end.
public partial class ZVMUnit
{
    protected void ProcessLeaguePvpRageBuff()
    {
        // With a rate of 0.3 and 1000 full HP, the buff starts at 300 ship HP or less. It is not
        // given when no main ship is found on the field.
        var league = ZVMPvpCommonConst.Instance.LeaguePvp;
        if (
            !IsInLeague
            || league.GetRageBuff(IsCharacter) is not { } buff
            || GetBuff(buff.m_BuffID) is not null
            || FindMainShip() is not { } ship
            || ship.m_UnitSyncData.GetHP() > ship.GetMaxHP(league.RageBuffShipHpRate)
        )
        {
            return;
        }

        var hp = ship.m_UnitSyncData.GetHP();
        Log.Debug(
            $"[ZVMUnit] start rage buff. gameUid:{m_ZVMGame.GetGameData()?.m_GameUID} buffId:{buff.m_BuffStrID} "
                + $"shipHp:{hp}({hp * 100 / ship.GetMaxHP():0.00}%) teamType:{GetTeam()}"
        );
        GiveBuff(this, buff.m_BuffStrID, statLevel: 1, timeLevel: 1);
    }

    protected void ProcessLeaguePvpDeadlineBuff()
    {
        if (!IsInLeague)
        {
            return;
        }

        var league = ZVMPvpCommonConst.Instance.LeaguePvp;
        var remaining = m_ZVMGame.GetGameRuntimeData().m_fRemainGameTime;
        if (league.GetDeadlineBuff(IsCharacter) is not { } buff || remaining >= league.GetDeadlineBuffConditionTimeMax())
        {
            return;
        }

        if (!league.GetDeadlineBuffCondition(remaining, out var condition))
        {
            Log.Warn($"[ZVMUnit] leaguePvp.deadlineBuff condition access failed. remainTime:{remaining}");
            return;
        }

        var level = unchecked((byte)condition.BuffLevel);
        // Only an equal level stops here, so the buff is given again once the remaining time leads
        // to a condition with another level.
        if (GetBuff(buff.m_BuffID)?.m_BuffSyncData.m_BuffStatLevel == level)
        {
            return;
        }

        Log.Debug(
            $"[ZVMUnit] start deadline buff. gameUid:{m_ZVMGame.GetGameData()?.m_GameUID} gameUnitUid:{m_UnitDataGame.m_GameUnitUID} "
                + $"buffId:{buff.m_BuffStrID} remainTime:{remaining} buffLevel:{level}"
        );
        GiveBuff(this, buff.m_BuffStrID, level, timeLevel: 1);
    }

    bool IsInLeague => m_ZVMGame.GetGameData()?.IsPVPLeague == true;

    bool IsCharacter => m_UnitTemplet?.m_UnitTempletBase?.IsUnitStyleType() == true;

    ZVMUnit? FindMainShip() => GetTeamData()?.m_MainShip is { m_listGameUnitUID: { Count: > 0 } bodies } ? FindOnField(bodies[0]) : null;
}
