/*
 * Adds up what happens in a battle, in entries per unit and in totals per team. AddSummonCount
 * makes the entry of a unit; the other counters only look it up, so for a unit without one they
 * change the team totals at most.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameRecord
{
    /// <summary>Every unit has an entry from its first spawn on.</summary>
    public void AddSummonCount(ZVMUnit unit)
    {
        var uid = unit.m_UnitDataGame.m_GameUnitUID;
        if (!unitRecords.TryGetValue(uid, out var record))
        {
            unitRecords.Add(uid, record = MakeRecord(unit));
        }

        record.recordSummonCount++;
    }

    /// <summary>
    /// One hit is counted for the attacker, for the target and for the total of teamType. A team
    /// outside both sides adds to neither total.
    /// </summary>
    public void AddDamage(short attackerGameUnitUID, ZVM_TEAM_TYPE teamType, ZVMUnit target, float damage)
    {
        if (unitRecords.TryGetValue(attackerGameUnitUID, out var attacker))
        {
            attacker.recordGiveDamage += damage;
        }

        if (unitRecords.TryGetValue(target.m_UnitDataGame.m_GameUnitUID, out var hurt))
        {
            hurt.recordTakeDamage += damage;
        }

        if (ZVMGame.IsATeamStaticFunc(teamType))
        {
            totalDamageA += damage;
        }
        else if (ZVMGame.IsBTeamStaticFunc(teamType))
        {
            totalDamageB += damage;
        }
    }

    public void AddHeal(short leaderGameUnitUID, float value)
    {
        if (unitRecords.TryGetValue(leaderGameUnitUID, out var healer))
        {
            healer.recordHeal += value;
        }
    }

    public void AddDieCount(ZVMUnit unit)
    {
        if (unitRecords.TryGetValue(unit.m_UnitDataGame.m_GameUnitUID, out var dead))
        {
            dead.recordDieCount++;
        }

        // Whoever is not in team A counts as a loss of B; there is no third case as in AddDamage.
        if (unit.IsATeam())
        {
            totalDieCountA++;
        }
        else
        {
            totalDieCountB++;
        }
    }

    public void AddKillCount(short gameUnitUID)
    {
        if (unitRecords.TryGetValue(gameUnitUID, out var killer))
        {
            killer.recordKillCount++;
        }
    }

    public void AddPlayTime(ZVMUnit unit, float seconds)
    {
        if (unitRecords.TryGetValue(unit.m_UnitDataGame.m_GameUnitUID, out var player))
        {
            // The cast cuts off the fraction at each call: 12.9 adds 12, and a step below one
            // second adds nothing. Callers have to pass longer spans, not frame steps.
            player.playtime += (int)seconds;
        }
    }

    /// <summary>
    /// Replaces both values, where the counters above add to theirs.
    /// </summary>
    public void SetTotalFiercePoint(float value, float penalty) => (totalFiercePoint, fiercePenaltyPoint) = (value, penalty);

    public void SetTotalTrimPoint(float value) => totalTrimPoint = value;

    /// <summary>
    /// Reads the unit once, at its first spawn; later changes of level or team do not reach the
    /// entry. Without unit data id and level are 0, and without team data the team comes from the
    /// unit itself.
    /// </summary>
    static ZVMGameRecordUnitData MakeRecord(ZVMUnit unit)
    {
        var (data, team) = (unit.m_UnitData, unit.GetTeamData());
        var unitUID = unit.m_UnitDataGame.m_UnitUID;
        return new()
        {
            unitId = data?.m_UnitID ?? 0,
            unitLevel = data?.m_UnitLevel ?? 0,
            changeUnitName = data?.DungeonRespawnUnitTemplet?.m_ChangeUnitName,
            isSummonee = unit.GetMasterUnitGameUID() != 0,
            isAssistUnit = team?.IsAssistUnit(unitUID) == true,
            // Summons have no id of their own, and some sides no leader.
            isLeader = unitUID != 0 && team?.m_LeaderUnitUID == unitUID,
            teamType = team?.m_eZVM_TEAM_TYPE ?? unit.GetTeam(),
        };
    }
}
