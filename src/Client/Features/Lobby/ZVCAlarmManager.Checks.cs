namespace Veltrane.Client;

public static partial class ZVCAlarmManager
{
    public static bool CheckMailNotify(ZVMUserData? userData) => ZVCMailManager.HasNewMail();

    public static bool CheckFriendNotify(ZVMUserData? userData) =>
        IsOpen(ContentsType.FRIENDS)
        && (
            ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.GetHasNewFriendRequest() == true
            || userData?.MentoringData.bMentoringNotify == true
        );

    public static bool CheckInventoryNotify(ZVMUserData? userData) =>
        userData?.m_InventoryData.MiscItems.Values.Any(static item =>
            item.TotalCount > 0 && ZVMItemManager.GetItemMiscTempletByID(item.ItemID) is { IsUsable: true }
        ) == true;

    public static bool CheckMissionNotify(ZVMUserData? userData) =>
        IsOpen(ContentsType.LOBBY_SUBMENU) && ZVMMissionManager.GetHaveClearedMission();

    public static bool CheckCollectionNotify(ZVMUserData? userData) =>
        ZVCUICollectionTeamUp.HasRewardWaiting(userData?.m_ArmyData) || ZVCUnitMissionManager.HasRewardEnableMission();

    public static bool CheckFactoryNotify(ZVMUserData? userData)
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        return userData is not null
            && IsOpen(ContentsType.BASE_FACTORY)
            && userData.m_CraftData.m_dicSlot.Values.Any(slot => slot.GetState(now) == ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED);
    }

    public static bool CheckWorldMapNotify(ZVMUserData? userData) =>
        userData is not null
        && IsOpen(ContentsType.WORLDMAP)
        && (
            userData.m_WorldmapData.worldMapCityDataMap.Values.Any(static city =>
                ZVMWorldMapManager.IsMissionFinished(city, ZVCSynchronizedTime.GetServerUTCTime())
            )
            || CheckFierceDailyRewardNotify()
            || CheckFierceRewardNotify()
            || CheckRaidSeasonRewardNotify()
        );

    public static bool CheckContractNotify(ZVMUserData? userData) =>
        IsOpen(ContentsType.CONTRACT)
        && ZVCScenManager.GetScenManager()?.GetZVCContractDataMgr() is { } contracts
        && (contracts.IsPossibleFreeChance() || contracts.IsActiveNewFreeChance());

    public static bool CheckShopNotify(ZVMUserData? userData) =>
        IsOpen(ContentsType.LOBBY_SUBMENU) && ZVCShopManager.CheckTabReddotCount(out _) > 0;

    public static bool CheckOfficeDormNotify(ZVMUserData? userData) =>
        CheckOfficeCommunityNotify(userData) || CheckOfficeLoyaltyNotify(userData);

    /// <summary>Business cards wait to be taken or sent.</summary>
    public static bool CheckOfficeCommunityNotify(ZVMUserData? userData) =>
        userData?.OfficeData is { } office
        && IsOpen(ContentsType.OFFICE)
        && (
            office is { BizcardCount: > 0, CanReceiveBizcard: true }
            || (ZVCFriendManager.FriendList.Count > 0 && office.CanSendBizcardBroadcast)
        );

    public static bool CheckOfficeLoyaltyNotify(ZVMUserData? userData) =>
        userData is not null
        && IsOpen(ContentsType.OFFICE)
        && userData
            .OfficeData.Rooms.SelectMany(static room => room.unitUids)
            .Any(uid => userData.m_ArmyData.GetUnitFromUID(uid)?.CheckOfficeRoomHeartFull() == true);

    public static bool CheckBaseNotify(ZVMUserData? userData) =>
        IsOpen(ContentsType.BASE) && (CheckHangarNotify(userData) || CheckFactoryNotify(userData) || CheckScoutNotify(userData));

    /// <summary>A ship of a new kind can be built, and the player has not seen it in the list.</summary>
    public static bool CheckHangarNotify(ZVMUserData? userData) =>
        userData is not null
        && IsOpen(ContentsType.HANGER_SHIPBUILD)
        && ZVMTempletContainer<ZVMShipBuildTemplet>.Values.Any(build => IsNewShip(userData, build));

    public static bool CheckJukeBoxNotifiy() =>
        ZVCContentManager.IsContentsUnlocked(ContentsType.BASE_PERSONNAL) && ZVCUIJukeBox.HasNewMusic();

    /// <summary>Enough pieces for a unit, and the player has not looked at them.</summary>
    public static bool CheckScoutNotify(ZVMUserData? userData) =>
        ZVMTempletContainer<ZVMPieceTemplet>.Values.Any(piece => piece.EnableByTag && ZVCUIScout.IsReddotNeeded(userData, piece.m_PieceId));

    public static bool CheckFierceDailyRewardNotify() =>
        IsOpen(ContentsType.FIERCE)
        && ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr() is { m_dailyRewardInfo: var daily } season
        && season.GetStatus() == ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_ACTIVATE
        && (!daily.isRecevied || ZVCSynchronizedTime.IsFinished(ZVMTime.LocalToUTC(daily.nextResetDate)));

    public static bool CheckFierceRewardNotify() =>
        ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr() is { } season
        && season.GetStatus() switch
        {
            ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_REWARD => season.IsPossibleRankReward(),
            ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_ACTIVATE => season.IsCanReceivePointReward(),
            _ => false,
        };

    public static bool CheckFierceRedDot() =>
        ZVCScenManager.CurrentUserData() is not null && (CheckFierceDailyRewardNotify() || CheckFierceRewardNotify());

    public static bool CheckRaidSeasonRewardNotify() =>
        ZVCRaidSeasonManager.RaidSeason is var season
        && ZVMRaidSeasonRewardTemplet.Values.Any(step =>
            step.RaidPoint > season.recvRewardRaidPoint && step.RaidPoint <= season.monthlyPoint
        );

    public static bool CheckleaderBoardNotify(ZVMUserData? userData) =>
        userData is not null && IsOpen(ContentsType.LEADERBOARD) && CheckFierceDailyRewardNotify();

    public static bool CheckChatNotify(ZVMUserData? userData) =>
        userData is not null
        && ZVCChatManager.IsContentsUnlocked()
        && ZVCScenManager.GetScenManager()?.GetGameOptionData()?.UseChatContent == true
        && (ZVCChatManager.CheckPrivateChatNotify() || ZVCChatManager.CheckGuildChatNotify());

    public static bool CheckGuildNotify(ZVMUserData? userData) =>
        userData is not null
        && ZVCGuildManager.HasGuild()
        && ZVCGuildManager.Me is { } me
        && (
            !me.HasAttendanceData(ServiceTime.Recent)
            || (ZVMMissionManager.GuildTabId != 0 && userData.m_MissionData.CheckCompletableMission(userData, ZVMMissionManager.GuildTabId))
            || (
                IsOpen(ContentsType.GUILD_DUNGEON)
                && ZVCGuildCoopManager.CheckFirstSeasonStarted()
                && ZVCGuildCoopManager.CheckSeasonRewardEnable()
            )
        );

    static bool IsNewShip(ZVMUserData user, ZVMShipBuildTemplet build) =>
        build.m_BuildUnlockType != ZVMShipBuildTemplet.BuildUnlockType.BUT_UNABLE
        && !user.m_ArmyData.m_dicMyShip.Values.Any(ship => ZVMShipManager.IsSameKindShip(ship.m_UnitID, build.m_ShipID))
        && ZVMShipManager.CanUnlockShip(user, build)
        && !StoredSettings.Store.Has(ZVCUIHangarBuild.SeenKey(user.m_UserUID, build.m_ShipID));
}
