/*
 * Handles ship skills, unit skills and tactical commands that players trigger. Each handler finds
 * the unit or command, checks that it belongs to the sender's side and can be used, and only then
 * uses it, so a refusal returns before the use. Ship skills and commands have separate calls for
 * check and use, while a unit's skill does both in one.
 */
namespace Veltrane.Model;

// Skills and commands that players use by hand.
public abstract partial class ZVMGameServerHost
{
    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_SHIP_SKILL_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        // A ship of the other side gets the same answer as an unknown UID, so the reply does not
        // tell the sender which it was.
        if (GetUnit(req.gameUnitUID, bChain: true, bPool: false) is not { } ship || ship.GetTeam() != eZVM_TEAM_TYPE)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_UNIT;
        }

        // The ship's own code is passed on unchanged and ahead of the templet lookup, so it wins
        // when both would fail.
        var result = ship.CanUseShipSkill(req.shipSkillID);
        if (result != ZVM_ERROR_CODE.NEC_OK)
        {
            return result;
        }

        if (ZVMShipSkillManager.GetShipSkillTempletByID(req.shipSkillID) is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SHIP_SKILL;
        }

        ship.UseShipSkill(req.shipSkillID, req.skillPosX);
        return ZVM_ERROR_CODE.NEC_OK;
    }

    public ZVM_ERROR_CODE OnRecv(
        ZVMPacket_GAME_USE_UNIT_SKILL_REQ req,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        out byte skillStateID,
        ZVMUserData? cSenderUserData
    )
    {
        // Refusals before CanUseManualSkill return with this 0.
        skillStateID = 0;
        if (GetUnit(req.gameUnitUID, bChain: true, bPool: false) is not { } unit || unit.IsDyingOrDie())
        {
            return ZVM_ERROR_CODE.NEC_FAIL_USE_UNIT_SKILL_CANT_FIND_UNIT;
        }

        // Unlike with ships, the wrong side has an answer of its own, reported with the unit's
        // UID.
        if (unit.GetTeam() != eZVM_TEAM_TYPE)
        {
            return Report(ZVM_ERROR_CODE.NEC_FAIL_USE_UNIT_SKILL_CANT_USE_SKILL, $"m_GameUnitUID: {req.gameUnitUID}");
        }

        // bUse: true asks for the use along with the check, so this must stay behind the checks
        // above.
        return unit.CanUseManualSkill(bUse: true, out _, out skillStateID)
            ? ZVM_ERROR_CODE.NEC_OK
            : ZVM_ERROR_CODE.NEC_FAIL_USE_UNIT_SKILL_CANT_USE_SKILL;
    }

    public ZVM_ERROR_CODE OnRecv(
        ZVMPacket_GAME_TACTICAL_COMMAND_REQ req,
        ZVMPacket_GAME_TACTICAL_COMMAND_ACK ack,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE
    )
    {
        // Both halves are needed: the team holds the commands, and its runtime part is what the
        // cost check and the use work on.
        if (GetSenderTeam(eZVM_TEAM_TYPE) is not { } team || m_ZVMGameRuntimeData.GetMyRuntimeTeamData(eZVM_TEAM_TYPE) is not { } runtime)
        {
            Log.Error($"Invalid TeamType. {eZVM_TEAM_TYPE}");
            return ZVM_ERROR_CODE.NED_FAIL_INVALID_TEAM_TYPE;
        }

        if (team.GetTacticalCommandDataByID(req.TCID) is not { } data)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_INVALID_TC;
        }

        // Filled before the remaining checks, so that a refusal for cost still carries the
        // command's current state. An ID that the team doesn't have returns earlier and leaves the
        // answer's data untouched.
        ack.cTacticalCommandData = new();
        ack.cTacticalCommandData.DeepCopyFromSource(data);
        if (ZVMTacticalCommandManager.GetTacticalCommandTempletByID(req.TCID) is not { } templet)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_INVALID_TC;
        }

        if (!CanUseTacticalCommand(runtime, templet, data))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_NO_COST;
        }

        UseTacticalCommand(templet, data, runtime, eZVM_TEAM_TYPE);
        // The first copy dates from before the use. Without this second one the player would be
        // told the old state of the command.
        ack.cTacticalCommandData.DeepCopyFromSource(data);
        return ZVM_ERROR_CODE.NEC_OK;
    }
}
