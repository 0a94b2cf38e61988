/*
 * Answers players' requests for pause, automatic play and speed. A handler checks first and then
 * writes the requested value into m_ZVMGameRuntimeData or the sender's team part of it, so a
 * refusal leaves the state as it was. The request about dead units only triggers SyncDieUnit.
 * HasEnded also guards the win check, and the skill handlers share Report and GetSenderTeam.
 */
namespace Veltrane.Model;

// What players ask for. Each answer is the first check that fails.
public abstract partial class ZVMGameServerHost
{
    /// <summary>A finished battle can only be unpaused.</summary>
    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_PAUSE_REQ req)
    {
        if (req.isPause && HasEnded)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_GAME_IS_PAUSE;
        }

        // Setting the flag to the value it already has is answered with NEC_OK too.
        m_ZVMGameRuntimeData.m_bPause = req.isPause;
        return ZVM_ERROR_CODE.NEC_OK;
    }

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_CHECK_DIE_UNIT_REQ req)
    {
        SyncDieUnit(-1);
        return ZVM_ERROR_CODE.NEC_OK;
    }

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_AUTO_RESPAWN_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, ZVMUserData? cSenderUserData)
    {
        // Only switching on is checked; switching off passes even where the dungeon forbids auto.
        // Without a dungeon templet the pattern does not match, and CanUseAutoRespawn alone
        // decides.
        if (req.isAutoRespawn && (m_ZVMDungeonTemplet is { m_bCanUseAuto: false } || !CanUseAutoRespawn(cSenderUserData)))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_AUTO_CAN_NOT_USE;
        }

        if (m_ZVMGameRuntimeData.GetMyRuntimeTeamData(eZVM_TEAM_TYPE) is not { } team)
        {
            // The player gets the same code as for forbidden auto, so this log line is what tells
            // the two cases apart.
            Log.Error($"Invalid TeamData. {eZVM_TEAM_TYPE}");
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_AUTO_CAN_NOT_USE;
        }

        team.m_bAutoRespawn = req.isAutoRespawn;
        return ZVM_ERROR_CODE.NEC_OK;
    }

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_SPEED_2X_REQ req, ZVMUserData? cSenderUserData)
    {
        // The request's speed is not looked at before this, so in such a game even a return to
        // normal speed is refused.
        if (IsPVPSync(m_ZVMGameData!.m_ZVM_GAME_TYPE))
        {
            return Report(ZVM_ERROR_CODE.NEC_FAIL_GAME_SPEED_2X_NOT_SUPPORT_IN_PVP, "");
        }

        m_ZVMGameRuntimeData.m_ZVM_GAME_SPEED_TYPE = req.gameSpeedType;
        return ZVM_ERROR_CODE.NEC_OK;
    }

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, ZVMUserData? cSenderUserData)
    {
        if (m_ZVMGameRuntimeData.GetMyRuntimeTeamData(eZVM_TEAM_TYPE) is not { } team)
        {
            // The sender's data serves only this message and may be null, which leaves the UID
            // blank.
            Log.Error($"MyRunTimeTeamData is null. UserUid:{cSenderUserData?.m_UserUID}");
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_AUTO_CAN_NOT_USE;
        }

        team.m_ZVM_GAME_AUTO_SKILL_TYPE = req.gameAutoSkillType;
        return ZVM_ERROR_CODE.NEC_OK;
    }

    bool HasEnded => m_ZVMGameRuntimeData.m_ZVM_GAME_STATE is ZVM_GAME_STATE.NGS_FINISH or ZVM_GAME_STATE.NGS_END;

    /// <summary>
    /// Needs the battle's record, since the game's UID goes into the report.
    /// </summary>
    ZVM_ERROR_CODE Report(ZVM_ERROR_CODE code, string message) => ZVMError.Build(code, -1, m_ZVMGameData!.m_GameUID, message);

    /// <summary>
    /// Null for a side that is neither A nor B; the tactical command handler turns that into an
    /// error.
    /// </summary>
    ZVMGameTeamData? GetSenderTeam(ZVM_TEAM_TYPE sender) =>
        IsATeam(sender) ? m_ZVMGameData!.m_ZVMGameTeamDataA
        : IsBTeam(sender) ? m_ZVMGameData!.m_ZVMGameTeamDataB
        : null;
}
