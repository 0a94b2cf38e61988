/*
 * Carries out developer commands, which are refused unless the game is marked local. One resets
 * cool times; the other builds a unit from an id and level and places it at once, without the
 * checks on cost and hand that a normal deployment passes. DevRespawnUnit prepares ids and pooled
 * bodies, then uses the same RespawnUnit as other arrivals.
 */
namespace Veltrane.Model;

// What developers may do in battles on their own device.
public abstract partial class ZVMGameServerHost
{
    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_DEV_COOL_TIME_RESET_REQ req)
    {
        if (!m_ZVMGameData!.m_bLocal)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_GAME_IS_NOT_LOCAL;
        }

        if (req.isSkill)
        {
            DEV_SkillCoolTimeReset(req.teamType);
        }
        else
        {
            DEV_HyperSkillCoolTimeReset(req.teamType);
        }

        return ZVM_ERROR_CODE.NEC_OK;
    }

    public virtual ZVM_ERROR_CODE OnRecv(
        ZVMPacket_GAME_DEV_RESPAWN_REQ req,
        ZVMPacket_GAME_DEV_RESPAWN_ACK ack,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE
    )
    {
        if (!m_ZVMGameData!.m_bLocal)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_GAME_IS_NOT_LOCAL;
        }

        // Level 1 takes a plain unit with its first skill levels set here; other levels are built
        // by the dungeon manager.
        var unit =
            req.unitLevel == 1
                ? MakeBeginner(req.unitID)
                : ZVMDungeonManager.MakeUnitDataFromID(req.unitID, NpcUid.Get(), req.unitLevel, limitBreakLevel: -1, skinID: 0);
        var teamA = IsATeam(eZVM_TEAM_TYPE);
        var x = req.respawnPosX.IsNearlyEqual(NotSet) ? GetRespawnPosX(teamA) : req.respawnPosX;
        // A missing x has been replaced by the team's default, and the result is still fitted to
        // the team's land. Free landing is off, whatever the dungeon or unit allows.
        if (!DevRespawnUnit(ack, unit, GetNearLandX(x, eZVM_TEAM_TYPE, free: false), GetRespawnPosZ(), teamA))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME_STATE;
        }

        ack.unitData = unit.DeepCopy();
        ack.teamType = eZVM_TEAM_TYPE;
        return ZVM_ERROR_CODE.NEC_OK;
    }

    protected bool DevRespawnUnit(ZVMPacket_GAME_DEV_RESPAWN_ACK ack, ZVMUnitData cZVMUnitData, float x, float z, bool bTeamA)
    {
        var game = m_ZVMGameData!;
        // A game of the developer type accepts units even while no battle is in play.
        if (!IsInPlay && game.m_ZVM_GAME_TYPE != ZVM_GAME_TYPE.NGT_DEV)
        {
            return false;
        }

        var (team, teamType) = bTeamA ? (game.m_ZVMGameTeamDataA, ZVM_TEAM_TYPE.NTT_A1) : (game.m_ZVMGameTeamDataB, ZVM_TEAM_TYPE.NTT_B1);
        // Ids come first, then bodies, then the placement: RespawnUnit looks in the pool for the
        // unit's game ids and fails if no body is there.
        CreateGameUnitUID(cZVMUnitData);
        CreatePoolUnit(team, cZVMUnitData, masterGameUnitUID: 0, teamType, bAsync: false);
        CreateDynaminRespawnPoolUnit(bAsync: false);
        // Both lists are put in the reply after the dynamic bodies are made, and are present even
        // if the placement below fails.
        ack.dynamicRespawnUnitDataTeamA = game.m_ZVMGameTeamDataA.m_listDynamicRespawnUnitData;
        ack.dynamicRespawnUnitDataTeamB = game.m_ZVMGameTeamDataB.m_listDynamicRespawnUnitData;
        return RespawnUnit(cZVMUnitData, x, z);
    }

    static ZVMUnitData MakeBeginner(int unitID)
    {
        var unit = new ZVMUnitData { m_UnitUID = NpcUid.Get(), m_UnitID = unitID };
        for (var skill = 0; skill < unit.m_aUnitSkillLevel.Length; skill++)
        {
            // Skills the unit has start at 1 and the remaining places at 0: three skills in an
            // array of five give 1, 1, 1, 0, 0.
            unit.m_aUnitSkillLevel[skill] = skill < unit.GetUnitSkillCount() ? 1 : 0;
        }

        return unit;
    }
}
