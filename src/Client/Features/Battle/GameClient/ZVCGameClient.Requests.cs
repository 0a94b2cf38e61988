namespace Veltrane.Client;

// What the player asks of the host. Nothing changes here before its answer.
public sealed partial class ZVCGameClient
{
    public void Send_Packet_GAME_RESPAWN_REQ(long unitUID, bool bAssist, float fX) =>
        SendToHost(
            new ZVMPacket_GAME_RESPAWN_REQ
            {
                unitUID = unitUID,
                assistUnit = bAssist,
                respawnPosX = ToHostX(fX),
            }
        );

    public void Send_Packet_SHIP_SKILL_REQ(int shipSkillID, float fX)
    {
        if (GetMyTeamData()?.m_MainShip?.m_listGameUnitUID is [var ship, ..])
        {
            SendToHost(
                new ZVMPacket_GAME_SHIP_SKILL_REQ
                {
                    shipSkillID = shipSkillID,
                    gameUnitUID = ship,
                    skillPosX = ToHostX(fX),
                }
            );
        }
    }

    /// <param name="bMsg">The player is told when it is not allowed.</param>
    public void Send_Packet_GAME_AUTO_RESPAWN_REQ(bool bAutoRespawn, bool bMsg)
    {
        if (bAutoRespawn && !IsUnlocked(ContentsType.BATTLE_AUTO_RESPAWN, bMsg))
        {
            return;
        }

        if (bAutoRespawn && !CanUseAutoRespawn(ZVCScenManager.CurrentUserData()))
        {
            if (bMsg)
            {
                ZVCPopupMessageManager.AddPopupMessage(ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_AUTO_CAN_NOT_USE);
            }
        }
        else if (CanControl(bMsg))
        {
            SendToHost(new ZVMPacket_GAME_AUTO_RESPAWN_REQ { isAutoRespawn = bAutoRespawn });
        }
    }

    public void Send_Packet_GAME_OPTION_CHANGE_REQ(bool bActionCamera, bool bTrackCamera, bool bViewSkillCutIn)
    {
        if (Options is { } options)
        {
            ZVCPacketSender.Send_ZVMPacket_GAME_OPTION_CHANGE_REQ(
                bActionCamera,
                bTrackCamera,
                bViewSkillCutIn,
                options.PvPAutoRespawn,
                options.AutSyncFriendDeck,
                IsLocal
            );
        }
    }

    public void Send_Packet_GAME_SPEED_2X_REQ(ZVM_GAME_SPEED_TYPE eZVM_GAME_SPEED_TYPE)
    {
        if (eZVM_GAME_SPEED_TYPE == ZVM_GAME_SPEED_TYPE.NGST_1 || IsUnlocked(ContentsType.BATTLE_2X, tellsWhyNot: true))
        {
            SendToHost(new ZVMPacket_GAME_SPEED_2X_REQ { gameSpeedType = eZVM_GAME_SPEED_TYPE });
        }
    }

    public void Send_Packet_GAME_AUTO_SKILL_CHANGE_REQ(ZVM_GAME_AUTO_SKILL_TYPE eZVM_GAME_AUTO_SKILL_TYPE, bool bMsg)
    {
        var isOpen = eZVM_GAME_AUTO_SKILL_TYPE != ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO || IsUnlocked(ContentsType.BATTLE_AUTO_SKILL, bMsg);
        if (isOpen && CanControl(bMsg))
        {
            SendToHost(new ZVMPacket_GAME_AUTO_SKILL_CHANGE_REQ { gameAutoSkillType = eZVM_GAME_AUTO_SKILL_TYPE });
        }
    }

    public void Send_Packet_GAME_USE_UNIT_SKILL_REQ(short gameUnitUID) =>
        SendToHost(new ZVMPacket_GAME_USE_UNIT_SKILL_REQ { gameUnitUID = gameUnitUID });

    /// <summary>Only the server is asked: the host on this device does not run on without the client.</summary>
    public void Send_Packet_GAME_CHECK_DIE_UNIT_REQ()
    {
        if (!IsLocal)
        {
            SendToHost(new ZVMPacket_GAME_CHECK_DIE_UNIT_REQ());
        }
    }

    public void Send_Packet_GAME_TACTICAL_COMMAND_REQ(short TCID) => SendToHost(new ZVMPacket_GAME_TACTICAL_COMMAND_REQ { TCID = TCID });

    public void Send_Packet_GAME_UNIT_RETREAT_REQ(long unitUID) => SendToHost(new ZVMPacket_GAME_UNIT_RETREAT_REQ { unitUID = unitUID });

    public void Send_Packet_GAME_DEV_COOL_TIME_RESET_REQ(bool bSkill, ZVM_TEAM_TYPE eZVM_TEAM_TYPE)
    {
        if (IsLocal)
        {
            SendToHost(new ZVMPacket_GAME_DEV_COOL_TIME_RESET_REQ { isSkill = bSkill, teamType = eZVM_TEAM_TYPE });
        }
    }

    public void UI_HUD_AUTO_RESPAWN_TOGGLE()
    {
        if (GetMyRunTimeTeamData() is { } team)
        {
            Send_Packet_GAME_AUTO_RESPAWN_REQ(!team.m_bAutoRespawn, bMsg: true);
        }
    }

    public void UI_HUD_ACTION_CAMERA_TOGGLE()
    {
        if (Options is { } options)
        {
            Send_Packet_GAME_OPTION_CHANGE_REQ(!options.ActionCamera, options.TrackCamera, options.ViewSkillCutIn);
        }
    }

    public void UI_HUD_TRACK_CAMERA_TOGGLE()
    {
        if (Options is { } options)
        {
            Send_Packet_GAME_OPTION_CHANGE_REQ(options.ActionCamera, !options.TrackCamera, options.ViewSkillCutIn);
        }
    }

    public void UI_GAME_SKILL_NORMAL_COOL_RESET(bool bEnemy) =>
        Send_Packet_GAME_DEV_COOL_TIME_RESET_REQ(bSkill: true, bEnemy ? ZVM_TEAM_TYPE.NTT_B1 : ZVM_TEAM_TYPE.NTT_A1);

    public void UI_GAME_SKILL_HYPER_COOL_RESET(bool bEnemy) =>
        Send_Packet_GAME_DEV_COOL_TIME_RESET_REQ(bSkill: false, bEnemy ? ZVM_TEAM_TYPE.NTT_B1 : ZVM_TEAM_TYPE.NTT_A1);

    static bool IsUnlocked(ContentsType content, bool tellsWhyNot)
    {
        var isUnlocked = ZVCContentManager.IsContentsUnlocked(content);
        if (!isUnlocked && tellsWhyNot)
        {
            ZVCContentManager.ShowLockedMessagePopup(content);
        }

        return isUnlocked;
    }

    /// <summary>The second team sees the lane mirrored.</summary>
    float ToHostX(float x) => IsReversePosTeam(m_MyTeam) && m_ZVMMapTemplet is { } map ? map.ReversePosX(x) : x;

    void SendToHost(ISerializable request)
    {
        if (IsLocal)
        {
            ZVCLocalPacketHandler.SendPacketToLocalServer(request);
        }
        else
        {
            ZVCPacketSender.Host.GameConnection.Send(request, ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
        }
    }
}
