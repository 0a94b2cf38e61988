/*
 * Handles a player's order to deploy a unit or call it back. Both handlers first pass CheckSender,
 * and only its success makes the team and its deck usable. A deployment then finds the unit,
 * corrects the landing position, checks the cost and goes to Deploy when no body lives, or to
 * Redeploy when the unit is still fighting. A retreat checks that the unit may leave and ends its
 * bodies without bringing a new one.
 */
namespace Veltrane.Model;

// Deployments by hand, and the way back into the hand.
public abstract partial class ZVMGameServerHost
{
    /// <summary>Share of the map for units that may land nearly everywhere.</summary>
    const float FreeLand = 0.8f;

    /// <summary>The old body leaves in the frame before the new one comes.</summary>
    const float RedeployDelay = 0.01f;

    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_RESPAWN_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, out long respawnUnitUID)
    {
        // The out value starts as the requested id, so a refusal before the unit is known still
        // names what was asked for.
        respawnUnitUID = req.unitUID;
        var result = CheckSender(eZVM_TEAM_TYPE, out var team);
        if (result != ZVM_ERROR_CODE.NEC_OK)
        {
            return result;
        }

        // For an assist request the sent id is ignored and the team's current assist unit is
        // taken. Otherwise the id must stand in a slot of the hand, not merely belong to the team.
        if ((req.assistUnit ? TakeAssist(team!) : FindInHand(team!, req.unitUID)) is not { } unit)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_NULL;
        }

        respawnUnitUID = unit.m_UnitUID;
        if (ZVMUnitManager.GetUnitTemplet(unit.m_UnitID)?.m_UnitTempletBase is not { } templet)
        {
            return ReportNoTemplet(unit);
        }

        var runtime = m_ZVMGameRuntimeData.GetMyRuntimeTeamData(eZVM_TEAM_TYPE)!;
        // Only a card from the hand can count as leader for the cost; an assist unit does not,
        // even with the same id.
        var cost = GetDeployCost(team!, unit, !req.assistUnit && unit.m_UnitUID == team!.m_LeaderUnitUID);
        // The corrected x is written back into the request, and both ways of deploying use it. The
        // free range applies if either the dungeon or the unit allows it.
        req.respawnPosX = GetNearLandX(
            req.respawnPosX,
            eZVM_TEAM_TYPE,
            m_ZVMDungeonTemplet is { m_bRespawnFreePos: true } || templet.m_bRespawnFreePos
        );
        // Assist units are paid from a separate budget. A cost equal to the budget is accepted, so
        // 4 against 4 passes.
        if (cost > (req.assistUnit ? runtime.m_fRespawnCostAssist : runtime.m_fRespawnCost))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_RESPAWN_COST;
        }

        // A unit already waiting to arrive has no living body yet, so without this test it would
        // look free and could be queued twice.
        if (IsRespawnUnitWait(unit.m_UnitUID))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_LIVE;
        }

        return IsGameUnitAllDie(unit.m_UnitUID)
            ? Deploy(team!, runtime, unit.m_UnitUID, req.respawnPosX)
            : Redeploy(team!, runtime, unit.m_UnitUID, req.respawnPosX);
    }

    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_UNIT_RETREAT_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        var result = CheckSender(eZVM_TEAM_TYPE, out var team);
        if (result != ZVM_ERROR_CODE.NEC_OK)
        {
            return result;
        }
        // A main ship cannot go.
        if (team!.GetUnitDataByUnitUID(req.unitUID) is not { } unit || unit == team.m_MainShip || IsGameUnitAllDie(req.unitUID))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME_STATE;
        }

        // Having a living body is not enough: the unit's bodies must also pass the battle check
        // before they are made to leave.
        result = IsGameUnitAllInBattle(req.unitUID);
        if (result != ZVM_ERROR_CODE.NEC_OK)
        {
            return result;
        }

        EventDieForReRespawn(req.unitUID);
        return IsPVE() && ZVMUnitManager.GetUnitTemplet(unit.m_UnitID) is null ? ReportNoTemplet(unit) : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>
    /// An id of 0 is refused first, because empty slots hold 0 and would match it.
    /// </summary>
    static ZVMUnitData? FindInHand(ZVMGameTeamData team, long unitUID) =>
        unitUID != 0 && FindSlot(team.m_DeckData, unitUID) >= 0 ? team.GetUnitDataByUnitUID(unitUID) : null;

    static ZVM_ERROR_CODE ReportNoTemplet(ZVMUnitData unit)
    {
        Log.Error($"Can not found unittemplet. unitId:{unit.m_UnitID}, unitUid:{unit.m_UnitUID}");
        return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_TEMPLET_NULL;
    }

    /// <summary>Asynchronous battles play by themselves.</summary>
    ZVM_ERROR_CODE CheckSender(ZVM_TEAM_TYPE sender, out ZVMGameTeamData? team)
    {
        // The team is set even when an error follows, so a value that is not null does not prove
        // success; callers must go by the result.
        team = GetSenderTeam(sender);
        return m_ZVMGameData!.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_ASYNC_PVP ? ZVM_ERROR_CODE.NEC_FAIL_ASYNC_PVP_MANUAL_PLAY_DISABLE
            : team is null ? Report(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_ID, $"teamType:{sender}")
            : team.m_DeckData is null ? Report(ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID, $"teamType:{sender}")
            : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>The turn passes on whether the unit can come or not.</summary>
    ZVMUnitData? TakeAssist(ZVMGameTeamData team)
    {
        var unit = team.GetAssistUnitDataByIndex(team.m_DeckData.GetAutoRespawnIndexAssist());
        // The unit is read before the index moves on, so the caller gets the current one and not
        // its successor.
        if (unit is not null)
        {
            GetNextAutoRespawnIndexAssist(team);
        }

        return unit;
    }

    /// <summary>
    /// Free landing overrides the share of land the sender's team holds. The map then fits x to
    /// that share, measured for the sender's side.
    /// </summary>
    float GetNearLandX(float x, ZVM_TEAM_TYPE sender, bool free)
    {
        var teamA = IsATeam(sender);
        var land =
            free ? FreeLand
            : teamA ? m_fRespawnValidLandTeamA
            : m_fRespawnValidLandTeamB;
        return m_ZVMMapTemplet!.GetNearLandX(x, teamA, land, MinSummonOffset);
    }

    /// <summary>
    /// The limit is tested here and not in Redeploy, where the unit that comes replaces one that is
    /// already fighting.
    /// </summary>
    ZVM_ERROR_CODE Deploy(ZVMGameTeamData team, ZVMGameRuntimeTeamData runtime, long unitUID, float x)
    {
        if (IsATeam(team.m_eZVM_TEAM_TYPE) && IsFieldFull)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_MAX_UNIT_COUNT_SAME_TIME;
        }

        return RespawnUnit(false, 0, team, runtime, unitUID, x)
            ? ZVM_ERROR_CODE.NEC_OK
            : ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME_STATE;
    }

    ZVM_ERROR_CODE Redeploy(ZVMGameTeamData team, ZVMGameRuntimeTeamData runtime, long unitUID, float x)
    {
        var result = IsGameUnitAllInBattle(unitUID);
        if (result != ZVM_ERROR_CODE.NEC_OK)
        {
            return result;
        }

        // This call comes while the old bodies still stand. If it is refused, the method returns
        // and they stay in the battle.
        if (!RespawnUnit(true, 0, team, runtime, unitUID, x))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME_STATE;
        }

        // The old bodies must go before the second call, which queues the new arrival with a short
        // delay so that it follows them.
        EventDieForReRespawn(unitUID);
        return RespawnUnit(false, RedeployDelay, team, runtime, unitUID, x)
            ? ZVM_ERROR_CODE.NEC_OK
            : ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME_STATE;
    }
}
