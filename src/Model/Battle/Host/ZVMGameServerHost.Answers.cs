/*
 * Turns a player's request packet into its acknowledgement: Answer picks an arm by the packet's
 * runtime type, runs the matching OnRecv overload and copies back the values the reply should
 * echo. Initializer members run in written order, so errorCode stands first: OnRecv carries out
 * the command there, and later members read its out variables or the runtime data as it stands
 * afterwards. Automatic deployment and tactical commands have helpers, since their replies depend
 * on the result or take part in the call. A refused command still gets a reply that carries its
 * error code.
 */
namespace Veltrane.Model;

public abstract partial class ZVMGameServerHost
{
    /// <summary>Carries out a player's command and makes its reply. Null for a message that is no command.</summary>
    public ISerializable? Answer(ISerializable request, ZVM_TEAM_TYPE team, ZVMUserData? sender) =>
        request switch
        {
            ZVMPacket_GAME_PAUSE_REQ req => new ZVMPacket_GAME_PAUSE_ACK
            {
                errorCode = OnRecv(req),
                isPause = req.isPause,
                isPauseEvent = req.isPauseEvent,
            },
            ZVMPacket_GAME_RESPAWN_REQ req => new ZVMPacket_GAME_RESPAWN_ACK
            {
                errorCode = OnRecv(req, team, out var deployed),
                unitUID = deployed > 0 ? deployed : req.unitUID,
                assistUnit = req.assistUnit,
            },
            ZVMPacket_GAME_UNIT_RETREAT_REQ req => new ZVMPacket_GAME_UNIT_RETREAT_ACK
            {
                errorCode = OnRecv(req, team),
                unitUID = req.unitUID,
            },
            ZVMPacket_GAME_SHIP_SKILL_REQ req => new ZVMPacket_GAME_SHIP_SKILL_ACK
            {
                errorCode = OnRecv(req, team),
                shipSkillID = req.shipSkillID,
                skillPosX = req.skillPosX,
            },
            ZVMPacket_GAME_USE_UNIT_SKILL_REQ req => new ZVMPacket_GAME_USE_UNIT_SKILL_ACK
            {
                errorCode = OnRecv(req, team, out var stateID, sender),
                gameUnitUID = req.gameUnitUID,
                skillStateID = unchecked((sbyte)stateID),
            },
            ZVMPacket_GAME_SPEED_2X_REQ req => new ZVMPacket_GAME_SPEED_2X_ACK
            {
                errorCode = OnRecv(req, sender),
                gameSpeedType = m_ZVMGameRuntimeData.m_ZVM_GAME_SPEED_TYPE,
            },
            ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ req => new ZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK
            {
                errorCode = OnRecv(req, team, sender),
                gameAutoSkillType = m_ZVMGameRuntimeData.GetMyRuntimeTeamData(team)?.m_ZVM_GAME_AUTO_SKILL_TYPE ?? default,
            },
            ZVMPacket_GAME_AUTO_RESPAWN_REQ req => AnswerAutoRespawn(req, team, sender),
            ZVMPacket_GAME_TACTICAL_COMMAND_REQ req => AnswerTacticalCommand(req, team),
            _ => null,
        };

    ZVMPacket_GAME_AUTO_RESPAWN_ACK AnswerAutoRespawn(ZVMPacket_GAME_AUTO_RESPAWN_REQ req, ZVM_TEAM_TYPE team, ZVMUserData? sender)
    {
        var reply = new ZVMPacket_GAME_AUTO_RESPAWN_ACK { errorCode = OnRecv(req, team, sender) };
        // The requested setting is echoed only on success. After a refusal isAutoRespawn keeps the
        // packet's default, so errorCode has to be read first.
        if (reply.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            reply.isAutoRespawn = req.isAutoRespawn;
        }

        return reply;
    }

    ZVMPacket_GAME_TACTICAL_COMMAND_ACK AnswerTacticalCommand(ZVMPacket_GAME_TACTICAL_COMMAND_REQ req, ZVM_TEAM_TYPE team)
    {
        // OnRecv takes the reply itself as an argument, so the reply and its data object must
        // exist before the call; the errorCode cannot be set in this initializer.
        var reply = new ZVMPacket_GAME_TACTICAL_COMMAND_ACK { cTacticalCommandData = new() };
        reply.errorCode = OnRecv(req, reply, team);
        return reply;
    }
}
