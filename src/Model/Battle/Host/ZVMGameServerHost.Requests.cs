namespace Veltrane.Model;

/// <summary>What players ask for. Each answer is the first check that fails.</summary>
public abstract partial class ZVMGameServerHost
{
    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_PAUSE_REQ req) => throw new NotImplementedException();

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_CHECK_DIE_UNIT_REQ req) => throw new NotImplementedException();

    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_RESPAWN_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, out long respawnUnitUID) =>
        throw new NotImplementedException();

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_SHIP_SKILL_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_AUTO_RESPAWN_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, ZVMUserData? cSenderUserData) =>
        throw new NotImplementedException();

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_SPEED_2X_REQ req, ZVMUserData? cSenderUserData) => throw new NotImplementedException();

    public ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, ZVMUserData? cSenderUserData) =>
        throw new NotImplementedException();

    public ZVM_ERROR_CODE OnRecv(
        ZVMPacket_GAME_USE_UNIT_SKILL_REQ req,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        out byte skillStateID,
        ZVMUserData? cSenderUserData) => throw new NotImplementedException();

    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_DEV_COOL_TIME_RESET_REQ req) => throw new NotImplementedException();

    public virtual ZVM_ERROR_CODE OnRecv(
        ZVMPacket_GAME_DEV_RESPAWN_REQ req,
        ZVMPacket_GAME_DEV_RESPAWN_ACK ack,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    public virtual ZVM_ERROR_CODE OnRecv(ZVMPacket_GAME_UNIT_RETREAT_REQ req, ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    public ZVM_ERROR_CODE OnRecv(
        ZVMPacket_GAME_TACTICAL_COMMAND_REQ req,
        ZVMPacket_GAME_TACTICAL_COMMAND_ACK ack,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    protected bool DevRespawnUnit(ZVMPacket_GAME_DEV_RESPAWN_ACK ack, ZVMUnitData cZVMUnitData, float x, float z, bool bTeamA) =>
        throw new NotImplementedException();
}
