using static Veltrane.Model.ZVM_EVENT_TYPE;

namespace Veltrane.Client;

/// <summary>Whether an event has something waiting for the player, and whether he is through with it.</summary>
public static class EventDots
{
    extension(ZVMEventManager)
    {
        public static bool CheckRedDot() => ZVMTempletContainer<ZVMEventTabTemplet>.Values.Any(HasDot);

        public static bool CheckRedDot(ZVMEventTabTemplet? tab) => HasDot(tab);

        public static bool IsEventCompleted(ZVMEventTabTemplet? tab) =>
            tab?.m_EventType switch
            {
                MISSION or ONTIME or RACE or MISSION_ROW => AreMissionsCleared(tab.m_EventID),
                BINGO => ZVMEventManager.GetBingoData(tab.m_EventID)?.Completed() == true,
                KAKAOEMOTE => !IsGiftPending && AreMissionsCleared(tab.m_EventID),
                _ => false,
            };
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static bool IsGiftPending =>
        User?.kakaoMissionData?.state
            is KakaoMissionState.Initialized
                or KakaoMissionState.Registered
                or KakaoMissionState.Sent
                or KakaoMissionState.Failed
                or KakaoMissionState.Flopped;

    static bool HasDot(ZVMEventTabTemplet? tab) =>
        tab is { IsAvailable: true, m_EventID: var id }
        && tab.m_EventType switch
        {
            BINGO => ZVMEventManager.CheckRedDotBingoSingle(id)
                || ZVMEventManager.CheckRedDotBingoSet(id)
                || ZVMEventManager.CheckRedDotBingoMission(id),
            KAKAOEMOTE => IsGiftPending || HasCompletable(MissionTabs(id)),
            KILLCOUNT => HasReachedStep(id),
            BAR => HasBarDot(id),
            MISSION or ONTIME or RACE or MISSION_ROW => HasCompletable(MissionTabs(id)),
            _ => false,
        };

    static List<int> MissionTabs(int eventId) =>
        ZVCEventMissionTemplet.Find(eventId) is { } page
            ? [.. page.m_lstMissionTab.Append(page.m_SpecialMissionTab).Where(static id => id > 0)]
            : [];

    static bool HasCompletable(List<int> tabIds) =>
        User is { } user && tabIds.Exists(id => user.m_MissionData.CheckCompletableMission(user, id));

    static bool AreMissionsCleared(int eventId) =>
        MissionTabs(eventId) is { Count: > 0 } tabIds
        && tabIds.TrueForAll(static id =>
            ZVMContentUnlockManager.IsContentUnlocked(
                User,
                new UnlockInfo(STAGE_UNLOCK_REQ_TYPE.SURT_MISSION_TAB_ALL_CLEAR, id),
                ignoreSuperUser: true
            )
        );

    static bool HasReachedStep(int eventId)
    {
        if (ZVMKillCountTemplet.Find(eventId) is not { } templet)
        {
            return false;
        }

        var own = ZVCKillCountManager.GetKillCountData(eventId) ?? new();
        return (
                templet.TryGetServerStep(own.serverCompleteStep + 1, out var shared)
                && ZVCKillCountManager.GetKillCountServerData(eventId)?.killCount >= shared.KillCount
            ) || (templet.TryGetUserStep(own.userCompleteStep + 1, out var step) && own.killCount >= step.KillCount);
    }

    static bool HasBarDot(int eventId) =>
        ZVMEventBarTemplet.Find(ZVCEventBarManager.DailyCocktailItemID) is { } cocktail
        && (
            (
                ZVCEventBarManager.RemainDeliveryLimitValue > 0
                && User?.m_InventoryData.GetCountMiscItem(cocktail.Key) >= cocktail.DeliveryValue
            ) || HasCompletable(ZVCEventMissionTemplet.Find(eventId)?.m_lstMissionTab ?? [])
        );
}
