/*
 * Carries packets both ways between the battle on this device and its host, by way of ZVCMessage.
 * The send methods post a packet with its id and a short delay, and the event kind tells which
 * side it is for. ScenMsgProc takes only the kind meant for the client, picks the handling by the
 * packet's type, and tells the caller whether the packet was known. The load answer is worked out
 * here; the others go to the current scene or battle, or need no action.
 */
namespace Veltrane.Client;

/// <summary>Carries requests to the battle host on this device, and its answers to the battle's scene.</summary>
public static class ZVCLocalPacketHandler
{
    /// <summary>Requests and answers never run in one call: battles on this device behave like those over the network.</summary>
    const float Latency = 0.01f;

    public static void SendPacketToLocalServer(ISerializable packet) => Post(ZVC_EVENT_MESSAGE.NEM_ZVCPACKET_SEND_TO_SERVER, packet);

    public static void SendPacketToClient(ISerializable packet) => Post(ZVC_EVENT_MESSAGE.NEM_ZVCPACKET_SEND_TO_CLIENT, packet);

    /// <returns>Whether it was an answer that is known here.</returns>
    public static bool ScenMsgProc(ZVCMessageData cZVCMessageData)
    {
        if (cZVCMessageData.m_ZVC_EVENT_MESSAGE != ZVC_EVENT_MESSAGE.NEM_ZVCPACKET_SEND_TO_CLIENT)
        {
            return false;
        }

        switch (cZVCMessageData.m_Param1)
        {
            case ZVMPacket_GAME_LOAD_ACK reply:
                OnLoad(reply);
                return true;
            case ZVMPacket_GAME_LOAD_COMPLETE_ACK reply:
                ZVC_SCEN_GAME.Current?.OnRecv(reply);
                return true;
            case ZVMPacket_GAME_START_NOT:
                ZVMPopUpBox.CloseWaitBox();
                BattleStage.Game?.StartGame(bIntrude: false);
                return true;
            case ZVMPacket_GAME_END_NOT notice:
                ZVC_SCEN_GAME.Current?.OnLocalGameEndRecv(notice);
                return true;
            // Returning true here keeps these two from reaching the general case below, which
            // would pass them on to the game.
            case ZVMPacket_GAME_DEV_COOL_TIME_RESET_ACK or ZVMPacket_GAME_DEV_RESPAWN_ACK:
                return true;
            // The order matters: this case takes every other packet, so one with handling of its
            // own has to stand above it. The game's own answer becomes the return value.
            case ISerializable reply:
                return ZVC_SCEN_GAME.PassToGame(reply);
            default:
                // The developer's tools have ids, and no messages.
                return (ClientPacketId)cZVCMessageData.m_MsgID2
                    is ClientPacketId.kZVMPacket_GAME_DEV_FRAME_MOVE_ACK
                        or ClientPacketId.kZVMPacket_GAME_DEV_DECK_CHANGE_ACK
                        or ClientPacketId.kZVMPacket_GAME_DEV_SHIP_CHANGE_ACK
                        or ClientPacketId.kZVMPacket_GAME_DEV_MONSTER_AUTO_RESPAWN_ACK;
        }
    }

    static void Post(ZVC_EVENT_MESSAGE kind, ISerializable packet) =>
        ZVCMessage.SendMessage(kind, PacketController.Instance.GetId(packet), packet, fLatency: Latency);

    static void OnLoad(ZVMPacket_GAME_LOAD_ACK reply)
    {
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode) || ZVCScenManager.GetScenManager() is not { } scenManager)
        {
            return;
        }

        // From the login or battle scene, a battle of any type opens; from elsewhere only practice
        // does. A developer battle that is answered while some other scene is up therefore changes
        // nothing.
        if (
            scenManager.GetNowScenID() is ZVM_SCEN_ID.NSI_LOGIN or ZVM_SCEN_ID.NSI_GAME
            || reply.gameData?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PRACTICE
        )
        {
            ZVCResourceUtility.ClearResource();
            scenManager.GetGameClient()?.ClearResource();
            // The new data goes in after the clearing and before the scene change is asked for, so
            // the battle scene finds it in place.
            scenManager.GetGameClient()?.SetGameDataDummy(reply.gameData);
            scenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME);
        }
    }
}
