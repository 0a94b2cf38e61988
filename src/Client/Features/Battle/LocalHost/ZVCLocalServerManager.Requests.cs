/*
 * Takes the requests that the client posts to the battle host on this device. ScenMsgProc starts
 * the battle for a load-complete request and gives other packets to Answer, which picks a handler
 * by type. A reply that is not null goes back through ZVCLocalPacketHandler as a message of its
 * own. A load request has to come before the load-complete one, because Start copies the runtime
 * record that loading has set on the shared local server.
 */
namespace Veltrane.Client;

public static partial class ZVCLocalServerManager
{
    /// <returns>Whether it was a request that this host knows.</returns>
    public static bool ScenMsgProc(ZVCMessageData cZVCMessageData)
    {
        if (cZVCMessageData.m_ZVC_EVENT_MESSAGE != ZVC_EVENT_MESSAGE.NEM_ZVCPACKET_SEND_TO_SERVER)
        {
            return false;
        }

        switch (cZVCMessageData.m_Param1)
        {
            case ZVMPacket_GAME_LOAD_COMPLETE_REQ:
                Start();
                return true;
            // Answer runs inside the guard, so the request has already done its work when this
            // case matches. If it gives null, the switch goes on to the default, and the id alone
            // decides the return value.
            case ISerializable request when Answer(request) is { } reply:
                ZVCLocalPacketHandler.SendPacketToClient(reply);
                return true;
            default:
                // The developer's tools have ids, and no messages.
                return (ClientPacketId)cZVCMessageData.m_MsgID2
                    is ClientPacketId.kZVMPacket_GAME_DEV_FRAME_MOVE_REQ
                        or ClientPacketId.kZVMPacket_GAME_DEV_DECK_CHANGE_REQ
                        or ClientPacketId.kZVMPacket_GAME_DEV_SHIP_CHANGE_REQ
                        or ClientPacketId.kZVMPacket_GAME_DEV_MONSTER_AUTO_RESPAWN_REQ;
        }
    }

    /// <summary>The client gets a copy of the runtime record: it keeps a clock of its own.</summary>
    static void Start()
    {
        var runtime = m_ZVCGameServerLocal.GetGameRuntimeData().DeepCopy();
        ZVCLocalPacketHandler.SendPacketToClient(new ZVMPacket_GAME_LOAD_COMPLETE_ACK { gameRuntimeData = runtime, rewardMultiply = 1 });
        // Starting comes last, so the copy above holds the record as it was before the battle
        // began.
        m_ZVCGameServerLocal.StartGame(bIntrude: false);
    }

    /// <summary>
    /// Arms are tried from the top. A request above the null check is answered even when no battle
    /// is loaded; one below it gets null until loading has set the game data. The last arm leaves
    /// the rest to the server, as coming from the first team and the current user.
    /// </summary>
    static ISerializable? Answer(ISerializable request) =>
        request switch
        {
            ZVMPacket_GAME_LOAD_REQ load => Load(load.dungeonID, MakeDevGameData),
            ZVMPacket_PRACTICE_GAME_LOAD_REQ load => LoadPractice(load.practiceUnitData),
            ZVMPacket_GAME_OPTION_CHANGE_REQ options => Echo(options),
            // A command that was on its way when the player left.
            _ when m_ZVCGameServerLocal.GetGameData() is null => null,
            ZVMPacket_GAME_DEV_COOL_TIME_RESET_REQ reset => ResetCoolTimes(reset),
            ZVMPacket_GAME_DEV_RESPAWN_REQ respawn => DevRespawn(respawn),
            _ => m_ZVCGameServerLocal.Answer(request, ZVM_TEAM_TYPE.NTT_A1, ZVCScenManager.CurrentUserData()),
        };

    /// <summary>
    /// The reset itself happens in OnRecv while the reply is built, and what it returns becomes the
    /// error code.
    /// </summary>
    static ZVMPacket_GAME_DEV_COOL_TIME_RESET_ACK ResetCoolTimes(ZVMPacket_GAME_DEV_COOL_TIME_RESET_REQ request) =>
        new()
        {
            errorCode = m_ZVCGameServerLocal.OnRecv(request),
            isSkill = request.isSkill,
            teamType = request.teamType,
        };

    static ZVMPacket_GAME_DEV_RESPAWN_ACK DevRespawn(ZVMPacket_GAME_DEV_RESPAWN_REQ request)
    {
        var reply = new ZVMPacket_GAME_DEV_RESPAWN_ACK();
        // The reply is made first because OnRecv takes it along with the request; the return value
        // gives only the error code.
        reply.errorCode = m_ZVCGameServerLocal.OnRecv(request, reply, request.teamType);
        return reply;
    }

    /// <summary>
    /// Nothing is stored on the host: the reply is built from the request alone. An option that is
    /// not copied here would go back to the client with its default value.
    /// </summary>
    static ZVMPacket_GAME_OPTION_CHANGE_ACK Echo(ZVMPacket_GAME_OPTION_CHANGE_REQ request) =>
        new()
        {
            isActionCamera = request.isActionCamera,
            isTrackCamera = request.isTrackCamera,
            isViewSkillCutIn = request.isViewSkillCutIn,
            autoSyncFriendDeck = request.autoSyncFriendDeck,
            defaultPvpAutoRespawn = request.defaultPvpAutoRespawn,
        };
}
