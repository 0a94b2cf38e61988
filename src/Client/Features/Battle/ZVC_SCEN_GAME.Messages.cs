namespace Veltrane.Client;

// What the host of the battle says, be that the server, this device or a replay.
public sealed partial class ZVC_SCEN_GAME
{
    /// <summary>Hands a message of a running battle to the game client, and then to the pool. Other scenes drop it.</summary>
    /// <returns>False for any other message.</returns>
    public static bool PassToGame(ISerializable message)
    {
        // While the scene loads, the game client may still hold the last battle. The start notice brings all that was missed.
        var game = Current?.Get_ZVC_SCEN_STATE() == ZVC_SCEN_STATE.NSS_START ? Game : null;
        switch (message)
        {
            case ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT pack:
                if (game is not null && ZVCReplayMgr.IsRecording())
                {
                    ZVCReplayMgr.GetZVCReplaMgr()?.FillReplayData(pack);
                }

                game?.OnRecv(pack);
                break;
            case ZVMPacket_GAME_PAUSE_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_RESPAWN_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_UNIT_RETREAT_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_SHIP_SKILL_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_USE_UNIT_SKILL_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_TACTICAL_COMMAND_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_AUTO_RESPAWN_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_SPEED_2X_ACK reply:
                game?.OnRecv(reply);
                break;
            case ZVMPacket_GAME_OPTION_CHANGE_ACK reply:
                ZVCGameClient.OnRecv(reply);
                break;
            default:
                return false;
        }

        ZVCPacketObjectPool.CloseObject(message);
        return true;
    }

    public void OnRecv(ZVMPacket_GAME_LOAD_COMPLETE_ACK cPacket)
    {
        Game.OnRecv(cPacket);
        // The toasts watch the runtime record, which has just been replaced.
        m_ZVCUIGameToastMSG.Reset(Game.GetGameData(), Game.GetGameRuntimeData());
    }

    public void OnRecv(ZVMPacket_GAME_START_NOT cPacket)
    {
        StartGame();
        SetAutoIfAutoGame();
    }

    public void OnRecv(ZVMPacket_GAME_INTRUDE_START_NOT cPacket)
    {
        m_ZVCUIGameToastMSG.SetCost((int)cPacket.usedRespawnCost);
        Game.OnRecv(cPacket);
        StartGame();
    }

    public static void SetAutoIfAutoGame()
    {
        if (Game.GetMyRunTimeTeamData() is { m_bAutoRespawn: false } && CheckAutoGame())
        {
            Game.Send_Packet_GAME_AUTO_RESPAWN_REQ(bAutoRespawn: true, bMsg: true);
        }
    }

    void StartGame()
    {
        if (m_bWaitingEnemyGameLoading)
        {
            m_bWaitingEnemyGameLoading = false;
            SetShow(true);
            ScenManager.CloseLoadingUI();
        }

        Game.StartGame(bIntrude: false);
        ZVMPopUpBox.CloseWaitBox();
    }
}
