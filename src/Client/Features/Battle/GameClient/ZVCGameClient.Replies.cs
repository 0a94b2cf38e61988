using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// The host's answers. What it grants on the field comes with the sync records, so those answers matter only when they refuse.
public sealed partial class ZVCGameClient
{
    public void OnRecv(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket) => OnRecv(cPacket.gameTime, cPacket.gameSyncDataPack);

    public override void OnRecv(ZVMPacket_GAME_INTRUDE_START_NOT cNot)
    {
        base.OnRecv(cNot);
        if (m_ZVMGameData is { } game && cNot.gameSyncDataPack is not null)
        {
            Hud.SetDeck(game);
        }

        if (GameType == ZVM_GAME_TYPE.NGT_TUTORIAL)
        {
            // The events that hand out the cards may have passed while the player was away.
            Hud.ShowHud(bEventControl: true);
            UnlockTutorialReRespawn();
        }

        PlayMusic();
    }

    public void OnRecv(ZVMPacket_GAME_LOAD_COMPLETE_ACK cPacket)
    {
        if (m_ZVMGameData is not { } game || cPacket.gameRuntimeData is not { } runtime)
        {
            return;
        }

        SetGameRuntimeData(runtime);
        Hud.SetUIByRuntimeData(game, runtime);
        MultiplyReward = cPacket.rewardMultiply;
        Hud.SetMultiply(MultiplyReward);
    }

    public void OnRecv(ZVMPacket_GAME_SPEED_2X_ACK cPacket)
    {
        if (cPacket.errorCode == NEC_OK)
        {
            Hud.ChangeGameSpeedTypeUI(cPacket.gameSpeedType);
        }
    }

    public void OnRecv(ZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK cPacket)
    {
        if (cPacket.errorCode == NEC_OK)
        {
            Hud.ChangeGameAutoSkillTypeUI(cPacket.gameAutoSkillType);
        }
    }

    public void OnRecv(ZVMPacket_GAME_AUTO_RESPAWN_ACK cPacket)
    {
        if (cPacket.errorCode == NEC_OK)
        {
            GetMyRunTimeTeamData()?.m_bAutoRespawn = cPacket.isAutoRespawn;
            Hud.ToggleAutoRespawn(cPacket.isAutoRespawn);
        }
    }

    public static void OnRecv(ZVMPacket_GAME_OPTION_CHANGE_ACK cPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        if (cPacket.errorCode != NEC_OK || Options is not { } options)
        {
            return;
        }

        options.SetUseActionCamera(cPacket.isActionCamera, bForce: true);
        options.SetUseTrackCamera(cPacket.isTrackCamera, bForce: true);
        options.SetViewSkillCutIn(cPacket.isViewSkillCutIn, bForce: true);
        options.SetPvPAutoRespawn(cPacket.defaultPvpAutoRespawn, bForce: true);
        options.SetAutoSyncFriendDeck(cPacket.autoSyncFriendDeck, bForce: true);
        options.Save();
        ZVCUIGameOption.CheckInstanceAndClose();
    }

    public void OnRecv(ZVMPacket_GAME_USE_UNIT_SKILL_ACK cPacket) =>
        (GetUnit(cPacket.gameUnitUID, bChain: true, bPool: false) as ZVCUnitClient)?.OnRecv(cPacket);

    public void OnRecv(ZVMPacket_GAME_RESPAWN_ACK cPacket)
    {
        // Also when the unit was on its way already, or the battle is over: a lesson would else ask for it for ever.
        if (cPacket.errorCode is NEC_OK or NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_LIVE or NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME_STATE)
        {
            Hud.TellDeployed(cPacket.unitUID);
        }

        if (cPacket.errorCode == NEC_OK)
        {
            return;
        }

        ShowReason(cPacket.errorCode);
        var team = GetMyTeamData();
        var unit = cPacket is { assistUnit: true, unitUID: NextAssistUID }
            ? team?.GetAssistUnitDataByIndex(team.m_DeckData.GetAutoRespawnIndexAssist())
            : team?.GetUnitDataByUnitUID(cPacket.unitUID);
        if (unit is not null)
        {
            ReleaseCost(unit);
        }

        var unitUID = unit?.m_UnitUID ?? cPacket.unitUID;
        CompleteCard(unitUID, cPacket.assistUnit || IsMyAssist(unitUID));
        RespawnCompleteUnitViewer(unitUID);
    }

    public void OnRecv(ZVMPacket_GAME_UNIT_RETREAT_ACK cPacket)
    {
        if (cPacket.errorCode == NEC_OK)
        {
            return;
        }

        if (cPacket.errorCode != NEC_FAIL_NPT_GAME_RESPAWN_ACK_MAX_UNIT_COUNT_SAME_TIME)
        {
            ShowReason(cPacket.errorCode);
        }

        Hud.UseCompleteDeckByUnitUID(cPacket.unitUID, bReturnDeckActive: true);
    }

    public void OnRecv(ZVMPacket_GAME_SHIP_SKILL_ACK cPacket)
    {
        if (cPacket.errorCode != NEC_OK)
        {
            ShowReason(cPacket.errorCode);
            m_ShipSkillMark.SetShow(false);
            Hud.ReturnDeckByShipSkillID(cPacket.shipSkillID);
        }
    }

    public void OnRecv(ZVMPacket_GAME_TACTICAL_COMMAND_ACK cPacket)
    {
        ShowReason(cPacket.errorCode);
        if (cPacket.cTacticalCommandData is not { m_TCID: > 0 } command)
        {
            return;
        }

        if (cPacket.errorCode != NEC_OK)
        {
            CompleteCommand(command.m_TCID);
        }

        GetMyTeamData()?.GetTacticalCommandDataByID(command.m_TCID)?.DeepCopyFromSource(command);
    }

    /// <summary>Shows only the refusals that a player can make sense of.</summary>
    void ShowReason(ZVM_ERROR_CODE code)
    {
        if (
            code
            is (>= NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_LIVE and <= NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_ALREADY_USE_SKILL)
                and not (NEC_FAIL_NPT_GAME_RESPAWN_ACK_NO_GAME or NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SHIP_ACTIVE_TYPE)
                or NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_INVALID_TC
                or NEC_FAIL_NPT_GAME_TACTICAL_COMMAND_NO_COST
        )
        {
            Explain(ZVCStringTable.GetString(code));
        }
    }

    /// <summary>Tells why a card was refused, unless the battle is decided already.</summary>
    void Explain(string refusal)
    {
        if (State is not (ZVM_GAME_STATE.NGS_FINISH or ZVM_GAME_STATE.NGS_END))
        {
            Hud.SetMessage(refusal);
        }
    }
}
