/*
 * Runs the tactical commands of both teams. In each frame of play ProcessTacticalCommand checks
 * each command's combo and cool time, then counts down the team's reserved command and applies it
 * when due. A deployment reaches AddComboByDeckUnitRespawn through ProcessRespawnCombo, and the
 * unit that completes the combo triggers UseTacticalCommand. That method takes the price, starts
 * the cool time, and either applies the effect at once or leaves it in the team's reserved slot.
 * Both routes end in UseTacticalCommand_RealAffect, which gives buffs to units and cost to the
 * team.
 */
namespace Veltrane.Model;

// Operators' commands: used by hand, or earned by a combo of deployments.
public abstract partial class ZVMGameServerHost
{
    /// <summary>
    /// One slot per team, used again and again: UseReservedTacticalCommand empties it once the
    /// effect has come.
    /// </summary>
    protected readonly ZVMReservedTacticalCommand m_ZVMReservedTacticalCommandTeamA = new();
    protected readonly ZVMReservedTacticalCommand m_ZVMReservedTacticalCommandTeamB = new();

    public override void ProcessTacticalCommand()
    {
        base.ProcessTacticalCommand();
        Process(m_ZVMGameData!.m_ZVMGameTeamDataA, m_ZVMReservedTacticalCommandTeamA);
        Process(m_ZVMGameData.m_ZVMGameTeamDataB, m_ZVMReservedTacticalCommandTeamB);

        void Process(ZVMGameTeamData team, ZVMReservedTacticalCommand reserved)
        {
            foreach (var command in team.m_listTacticalCommandData)
            {
                ProcessTacticalCommandTeam(command, team);
            }

            // While the world stands still a reserved effect does not come closer, but the combo
            // and cool time checks above still run.
            if (GetWorldStopTime() > 0)
            {
                return;
            }

            // Counted down before the check, so the effect comes in the very frame in which the
            // time runs out. A delay of 0.5 with steps of 0.2 leaves 0.3, then 0.1, then 0, and
            // applies in the third frame.
            reserved.Update(m_fDeltaTime);
            if (reserved.CheckApplyTiming())
            {
                UseReservedTacticalCommand(reserved);
            }
        }
    }

    /// <summary>
    /// Having exactly the needed cost is enough. UseTacticalCommand tests neither condition itself,
    /// so a caller that depends on them has to ask here first.
    /// </summary>
    protected bool CanUseTacticalCommand(
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        ZVMTacticalCommandTemplet cZVMTacticalCommandTemplet,
        ZVMTacticalCommandData cZVMTacticalCommandData
    ) =>
        cZVMTacticalCommandData.m_fCoolTimeNow <= 0
        && cZVMGameRuntimeTeamData.m_fRespawnCost >= cZVMTacticalCommandTemplet.GetNeedCost(cZVMTacticalCommandData);

    /// <summary>Paid at once, even when the effect waits.</summary>
    protected void UseTacticalCommand(
        ZVMTacticalCommandTemplet cZVMTacticalCommandTemplet,
        ZVMTacticalCommandData cZVMTacticalCommandData,
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        float fReservedAffectTime = 0
    )
    {
        var (templet, data) = (cZVMTacticalCommandTemplet, cZVMTacticalCommandData);
        // Without a delay the effect comes before the payment, so cost that the command gives is
        // added before its price is taken. A delayed effect can be held only for A1 and B1, the
        // teams with a slot.
        if (fReservedAffectTime <= 0)
        {
            UseTacticalCommand_RealAffect(templet, data, eZVM_TEAM_TYPE);
        }
        else if (eZVM_TEAM_TYPE is ZVM_TEAM_TYPE.NTT_A1 or ZVM_TEAM_TYPE.NTT_B1)
        {
            (IsATeam(eZVM_TEAM_TYPE) ? m_ZVMReservedTacticalCommandTeamA : m_ZVMReservedTacticalCommandTeamB).SetNewData(
                fReservedAffectTime,
                templet,
                data,
                eZVM_TEAM_TYPE
            );
        }
        else
        {
            Log.Error($"UseTacticalCommand, Not support team type found, teamType {eZVM_TEAM_TYPE}");
        }

        // Read once, before the use count changes, so that the cost left and the cost used move by
        // the same amount.
        var cost = templet.GetNeedCost(data);
        cZVMGameRuntimeTeamData.m_fRespawnCost -= cost;
        cZVMGameRuntimeTeamData.m_fUsedRespawnCost += cost;
        // Despite its name, true means that the end of the cool time has been announced. Setting
        // it to false lets ProcessTacticalCommandTeam announce it once more when the new cool time
        // is over.
        data.m_bCoolTimeOn = false;
        data.m_fCoolTimeNow = m_ZVMGameData!.GetCommandCoolTime(templet, eZVM_TEAM_TYPE);
        // The time and the count must both go to 0. A count left above 0 with no time left would
        // be reported as a failed combo by ProcessTacticalCommandTeam.
        data.m_fComboResetCoolTimeNow = 0;
        data.m_ComboCount = 0;
        data.m_UseCount++;
        if (templet.m_ZVM_TACTICAL_COMMAND_TYPE == ZVM_TACTICAL_COMMAND_TYPE.NTCT_COMBO)
        {
            SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_TC_COMBO_SKILL_SUCCESS, eZVM_TEAM_TYPE, data.m_TCID);
        }
        else if (templet.m_ZVM_TACTICAL_COMMAND_TYPE == ZVM_TACTICAL_COMMAND_TYPE.NTCT_ACTIVE)
        {
            SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_TACTICAL_COMMAND, eZVM_TEAM_TYPE, data.m_TCID);
        }
    }

    protected void UseTacticalCommand_RealAffect(
        ZVMTacticalCommandTemplet cZVMTacticalCommandTemplet,
        ZVMTacticalCommandData cZVMTacticalCommandData,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE
    )
    {
        var (templet, level) = (cZVMTacticalCommandTemplet, cZVMTacticalCommandData.m_Level);
        if (templet.m_ZVM_TACTICAL_COMMAND_TYPE == ZVM_TACTICAL_COMMAND_TYPE.NTCT_COMBO)
        {
            SetStopTime(ZVMCommonConst.OPERATOR_SKILL_STOP_TIME, ZVM_STOP_TIME_INDEX.NSTI_OPERATOR_SKILL);
        }

        // Reaches the units on the field at this moment. For a reserved command that is when the
        // delay ends, not when the price was paid.
        foreach (var unit in m_listZVMUnit)
        {
            Affect(unit, templet, level, eZVM_TEAM_TYPE);
        }

        if (templet.m_fCostPump > 0)
        {
            // Level 1 gives the plain amount, and each further level adds its share: a pump of 3
            // with 0.5 per level gives 3 + 2 * 0.5 = 4 at level 3. A templet with a pump of 0
            // gives nothing at any level.
            AddCost(eZVM_TEAM_TYPE, templet.m_fCostPump + (level - 1) * templet.m_fCostPumpPerLevel);
        }
    }

    protected void UseReservedTacticalCommand(ZVMReservedTacticalCommand cZVMReservedTacticalCommand)
    {
        if (
            cZVMReservedTacticalCommand.GetZVMTacticalCommandTemplet() is { } templet
            && cZVMReservedTacticalCommand.GetZVMTacticalCommandData() is { } data
        )
        {
            var team = cZVMReservedTacticalCommand.Get_ZVM_TEAM_TYPE();
            UseTacticalCommand_RealAffect(templet, data, team);
            SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_TC_COMBO_SKILL_REAL_APPLY_AFTER_SUCCESS, team, data.m_TCID, data.m_ComboCount);
        }

        // Done even when there was nothing to apply. A slot left filled with no time remaining
        // would pass CheckApplyTiming again in the next frame and repeat the effect.
        cZVMReservedTacticalCommand.Invalidate();
    }

    /// <summary>Tells when a combo has come too late, and when a command is ready again.</summary>
    protected void ProcessTacticalCommandTeam(ZVMTacticalCommandData cZVMTacticalCommandData, ZVMGameTeamData cZVMGameTeamData)
    {
        var (data, team) = (cZVMTacticalCommandData, cZVMGameTeamData.m_eZVM_TEAM_TYPE);
        // A count of 0 means that no combo is running. It is reset here together with the event,
        // so one broken combo is reported once and not in every frame.
        if (data.m_ComboCount != 0 && data.m_fComboResetCoolTimeNow <= 0)
        {
            data.m_ComboCount = 0;
            SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_TC_COMBO_FAIL, team, data.m_TCID);
        }

        if (!data.m_bCoolTimeOn && data.m_fCoolTimeNow <= 0)
        {
            data.m_bCoolTimeOn = true;
            SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_TC_COMBO_COOL_TIME_ON, team, data.m_TCID, 1);
        }
    }

    /// <summary>A unit that does not fit leaves the combo as it is; only time breaks it.</summary>
    protected void AddComboByDeckUnitRespawn(
        ZVMGameTeamData cZVMGameTeamData,
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        int unitID,
        int respawnCost
    )
    {
        // The unit must be known, the team must have a combo command that is off cool time, and
        // the unit must fit the next step. The count is compared with the number of steps before
        // it serves as an index: with three steps, a count of 3 would read past the end.
        if (
            ZVMUnitManager.GetUnitTemplet(unitID)?.m_UnitTempletBase is not { } unit
            || cZVMGameTeamData.GetTC_Combo() is not { m_fCoolTimeNow: <= 0 } data
            || ZVMTacticalCommandManager.GetTacticalCommandTempletByID(data.m_TCID) is not { } templet
            || data.m_ComboCount >= templet.m_listComboType.Count
            || !templet.m_listComboType[data.m_ComboCount].CheckCond(unit, respawnCost)
        )
        {
            return;
        }

        data.AddComboCount();
        var team = cZVMGameTeamData.m_eZVM_TEAM_TYPE;
        // With three steps, counts 1 and 2 restart the time limit and report progress, and count 3
        // uses the command. A combo of a single step is complete with its first fitting unit.
        if (data.m_ComboCount < templet.m_listComboType.Count)
        {
            data.m_fComboResetCoolTimeNow = templet.m_fComboResetCoolTime;
            SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_TC_COMBO_SUCCESS, team, data.m_TCID, data.m_ComboCount);
        }
        else
        {
            UseTacticalCommand(templet, data, cZVMGameRuntimeTeamData, team, ZVMCommonConst.OPERATOR_SKILL_DELAY_START_TIME);
        }
    }

    /// <summary>Counts a deployment for the team's combos when the unit's first body arrives.</summary>
    protected void ProcessRespawnCombo(ZVMUnitData cNewUnitData, ZVMGameTeamData cZVMGameTeamData)
    {
        // Remove fetches the paid cost and deletes the entry in one go, so later bodies of the
        // same deployment find nothing and do not count again. A unit without an entry does not
        // feed the combo.
        if (
            m_ZVMGameRuntimeData.GetMyRuntimeTeamData(cZVMGameTeamData.m_eZVM_TEAM_TYPE) is { } runtime
            && m_dicRespawnUnitUID_ByDeckUsed.Remove(cNewUnitData.m_UnitUID, out var cost)
        )
        {
            AddComboByDeckUnitRespawn(cZVMGameTeamData, runtime, cNewUnitData.m_UnitID, cost);
        }
    }

    void Affect(ZVMUnit unit, ZVMTacticalCommandTemplet templet, byte level, ZVM_TEAM_TYPE user)
    {
        var enemy = IsEnemy(user, unit.GetTeam());
        var (buffs, reachesBoss) = enemy
            ? (templet.m_lstBuffStrID_Enemy, templet.m_bTargetBossEnemy)
            : (templet.m_lstBuffStrID_MyTeam, templet.m_bTargetBossMyTeam);
        // Leaves before the mark is set, so a unit that gets no buff shows no effect either.
        // Bosses are passed over unless the templet allows them for that side.
        if (buffs.Count == 0 || (!reachesBoss && IsBoss(unit.m_UnitDataGame.m_GameUnitUID)))
        {
            return;
        }

        foreach (var buffStrID in buffs)
        {
            AddOwnBuff(unit, buffStrID, level, level);
        }

        unit.AddEventMark(
            enemy ? ZVM_UNIT_EVENT_MARK.NUEM_TACTICAL_COMMAND_ENEMY_EFFECT : ZVM_UNIT_EVENT_MARK.NUEM_TACTICAL_COMMAND_MYTEAM_EFFECT
        );
    }
}
