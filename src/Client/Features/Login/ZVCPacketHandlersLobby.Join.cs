using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// The reply to every join, the first one and those after a lost connection: it brings the player's whole state.
public static partial class ZVCPacketHandlersLobby
{
    const float SecondsUntilNextJoin = 4;

    public static void OnRecv(ZVMPacket_JOIN_LOBBY_ACK sPacket)
    {
        if (!CheckJoin(sPacket.errorCode))
        {
            return;
        }

        LoadIntervals(sPacket.intervalData);
        ZVCSynchronizedTime.OnRecv(sPacket.utcTime, sPacket.utcOffset);
        TellServiceTimes();
        // Their dates go by today, and the server may have another one than this machine.
        ZVCNewsManager.LoadFromLua();
        ScenManager.SetAppEnableConnectCheckTime(ZVCScenManager.NoConnectCheck, true);
        var before = ScenManager.GetConnectGame().HasLostAnswer && sPacket.gameData is null ? UserData : null;
        ScenManager.GetConnectGame().SetReconnectKey(sPacket.reconnectKey);
        ScenManager.GetConnectGame().LoginComplete();
        Log.Debug("Login succeed.");
        InstallPlayer(sPacket);
        ZVCUIManager.ZVCUIUpsideMenu?.UpdateTimeContents();
        InstallFeatures(sPacket);
        ScenManager.Get_SCEN_LOGIN()?.OnLoginSuccess(sPacket);
        if (ZVCPrivatePVPMgr.IsInProgress && sPacket is { gameData: null, pvpGameLobby: null })
        {
            ZVCPrivatePVPMgr.CancelAllProcess();
        }

        if (Auth.OnLoginSuccessToVT())
        {
            ZVCPatchUtility.SaveTutorialClearedStatus();
            GoOnAfterJoin(sPacket);
        }

        if (before is not null && UserData is { } user && user.m_UserUID == before.m_UserUID)
        {
            LostAnswer.Tell(before, user);
        }
    }

    /// <summary>Texts name the service's clock, and the end of its days and weeks in the player's own time.</summary>
    static void TellServiceTimes()
    {
        var (day, week) = (LocalEnd(TimeResetType.Day), LocalEnd(TimeResetType.Week));
        Tell("SI_SYSTEM_UTC_OFFSET", ZVMTime.INTERVAL_FROM_UTC.ToString("+0;-#"));
        Tell("SI_SYSTEM_DAY_END", $"{day:HH:mm}");
        Tell("SI_SYSTEM_WEEK_END", ZVCStringTable.GetString($"SI_DP_DAY_STRING_{week.DayOfWeek}".ToUpperInvariant()));

        static DateTime LocalEnd(TimeResetType period) => ZVCSynchronizedTime.GetSystemLocalTime(TimeReset.CalcNextResetUtc(period));

        static void Tell(string key, string text) =>
            ZVCStringTable.AddString(ZVCStringTable.GetNationalCode(), key, text, bOverwriteDuplicate: true);
    }

    /// <summary>Puts the player into a battle that has begun.</summary>
    public static void NormalProcessReLoginWhenGameExist(ZVMGameData? gameData)
    {
        if (gameData is null)
        {
            return;
        }

        ScenManager.GetGameClient()?.SetGameDataDummy(gameData, bIntrude: true);
        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME);
    }

    static bool CheckJoin(ZVM_ERROR_CODE errorCode)
    {
        var isRefused =
            PublisherType == ePublisherType.MorlenPC
            && errorCode
                is ZVM_ERROR_CODE.NEC_FAIL_MORLEN_PC_INVALID_AUTH_LEVEL
                    or ZVM_ERROR_CODE.NEC_FAIL_MORLEN_PC_INVALID_AGE
                    or ZVM_ERROR_CODE.NEC_FAIL_MORLEN_PC_FORCE_SHUTDOWN
                    or ZVM_ERROR_CODE.NEC_FAIL_MORLEN_PC_OPTIONAL_SHUTDOWN
                    or ZVM_ERROR_CODE.NEC_FAIL_UNDER_MAINTENANCE;
        if (isRefused)
        {
            DisableConnections();
        }

        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(errorCode, onOK_Button: isRefused ? ZVCMain.QuitGame : null))
        {
            return true;
        }

        Log.Warn($"Login failed. result:{errorCode}");
        // The server still holds the last connection; a moment later it does not.
        if (errorCode == ZVM_ERROR_CODE.kLoginFailure_LoggedInJustBefore)
        {
            ScenManager.SetAppEnableConnectCheckTime(SecondsUntilNextJoin, true);
        }

        return false;
    }

    /// <summary>Tables name the intervals, so they are joined only now.</summary>
    static void LoadIntervals(List<ZVMIntervalData> intervals)
    {
        try
        {
            ZVMTempletContainer<ZVMIntervalTemplet>.Load(
                intervals.Select(static data => (ZVMIntervalTemplet)data),
                static interval => interval.StrKey
            );
            ZVCTempletUtility.PostJoin();
            ContractTempletLoader.Validate();
        }
        catch (Exception exception)
        {
            Log.Error($"{exception.Message}\n{exception.StackTrace}");
            if (ZVCPatchDownloader.Instance is not { ProloguePlay: true })
            {
                ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_INTERVAL_JOIN_FAILED, App.Quit);
            }
        }
    }

    static void InstallPlayer(ZVMPacket_JOIN_LOBBY_ACK sPacket)
    {
        var user = ZVMUserData.FromJoin(sPacket);
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_OFFICE && UserData is { } before)
        {
            user.OfficeData.StayWithHost(before.OfficeData);
        }

        ScenManager.SetMyUserData(user);
        ScenManager.SetWarfareGameData(sPacket.warfareGameData);
        Log.Debug($"[SteamLink] JoinLobbyAck - enableAccountLink[{sPacket.enableAccountLink}]");
        ScenManager.GetGameOptionData().LoadAccountLocal(user.m_UserOption);
    }

    /// <summary>Each feature takes its part of the reply here.</summary>
    static void InstallFeatures(ZVMPacket_JOIN_LOBBY_ACK sPacket)
    {
        if (sPacket.marketReviewCompletion)
        {
            Marketing.SetMarketReviewCompleted();
        }

        var contracts = ScenManager.GetZVCContractDataMgr();
        contracts.SetContractState(sPacket.contractState);
        contracts.SetContractBonusState(sPacket.contractBonusState);
        contracts.SetSelectableContractState(sPacket.selectableContractState);

        ZVMEventManager.SetEventInfo(sPacket.eventInfo);

        ZVCBanManager.UpdatePVPBanData(sPacket.pvpBanResult);
        ZVCBanManager.UpdatePVPCastingVoteData(sPacket.pvpCastingVoteData);
        ZVCPVPManager.Init(ZVCSynchronizedTime.GetServerUTCTime());

        ZVCGuildManager.SetMyData(sPacket.privateGuildData);
        ZVCGuildManager.ForgetAwaitedLists();
        ZVCGuildCoopManager.SetMyData(sPacket.guildDungeonRewardInfo);
        ZVCChatManager.SetMuteEndDate(sPacket.blockMuteEndDate);

        ScenManager.GetZVCFierceBattleSupportDataMgr().SetDailyRewardInfo(sPacket.fierceDailyRewardInfo);
        ZVCTrimManager.SetTrimModeState(sPacket.trimModeState);

        ZVMEpisodeMgr.SetUnlockedStage(sPacket.unlockedStageIds);
        ZVCPhaseManager.SetPhaseModeState(sPacket.phaseModeState);
        ZVCKillCountManager.SetServerKillCountData(sPacket.serverKillCountDataList);
        ZVCKillCountManager.SetKillCountData(sPacket.killCountDataList);
        ZVCUnitMissionManager.SetCompletedUnitMissionData(sPacket.completedUnitMissions);
        ZVCUnitMissionManager.SetRewardUnitMissionData(sPacket.rewardEnableUnitMissions);
        ZVMMissionManager.SetDefaultTrackingMissionToGrowthMission();
        ZVCContentManager.AddUnlockableContents();
        ZVCContentManager.AddUnlockableVeltraneCase();
    }
}
