/*
 * Applies the server's mission packets to the user's records and then refreshes the views that
 * show them; the data comes first because the views read those records. Both completion answers go
 * through KeepCompleted, which credits the reward and marks the missions done. After that one
 * taker shows the gain: the open mission screen, else a menu or module, else ShowMissionRewards.
 * Bingo and tutorial missions leave before that choice.
 */
using static Veltrane.Client.ZVCPublisherModule.ZVCPMStatistics;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>
    /// The achievement screen wins when both are open.
    /// </summary>
    static IMissionScreen? OpenMissionScreen => (IMissionScreen?)ZVCUIMissionAchievement.OpenedInstance ?? ZVCUIMissionGuide.OpenedInstance;

    public static void OnRecv(ZVMPacket_MISSION_UPDATE_NOT sPacket)
    {
        if (UserData is not { } user || sPacket.missionDataList.Count == 0)
        {
            return;
        }

        // OfType also drops null entries, so the loop and the screens below need no check.
        var records = sPacket.missionDataList.OfType<ZVMMissionData>().ToList();
        var titles = new HashSet<string>();
        // ApplyUpdate stands before titles.Add, so each record with a known mission is applied
        // even if its title was announced already. Three updates under one title that all return
        // true are applied three times and announced once.
        foreach (var record in records)
        {
            // A new day completes missions of the same title in half a dozen lists.
            if (
                ZVMMissionManager.GetMissionTemplet(record.mission_id) is { } mission
                && user.m_MissionData.ApplyUpdate(user, record)
                && titles.Add(mission.GetTitle())
            )
            {
                Announce(mission);
            }
        }

        // Only after the loop, so that the screens see the whole batch applied.
        ZVCUIMissionAchievement.OpenedInstance?.OnUpdated(records);
        ZVCUIMissionGuide.OpenedInstance?.OnUpdated(records);
        ZVCUIEvent.OpenedInstance?.RefreshUI();
        ZVCUIModuleHome.RefreshOpened();
        if (ZVCUIEventPass.IsEventTime(activateAlarm: false))
        {
            ZVCUIEventPass.RefreshMissionState(records);
        }

        ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
    }

    public static void OnRecv(ZVMPacket_MISSION_COMPLETE_ACK sPacket)
    {
        // The second test does the work: KeepCompleted credits the reward, and runs only if the
        // error code passes. It returns false when there is no user.
        if (!Check(sPacket.errorCode) || !KeepCompleted(sPacket.rewardDate, sPacket.missionID))
        {
            return;
        }

        // The reward is already kept here; an unknown mission only loses its tracking and display.
        if (ZVMMissionManager.GetMissionTemplet(sPacket.missionID) is not { } mission)
        {
            return;
        }

        Track(eClientAction.MissionClear, mission.m_TrackingEvent);
        Track(eClientAction.MissionClearAdjust, mission.m_AdjustEvent);
        // These two kinds have displays of their own, so they return before the general refreshes
        // and the reward window.
        switch (mission.m_TabTemplet.m_MissionType)
        {
            case ZVM_MISSION_TYPE.BINGO:
                ZVCPopupEventMission.OpenedInstance?.OnRecv(sPacket);
                return;
            case ZVM_MISSION_TYPE.TUTORIAL:
                Log.Debug($"Tutorial mission {sPacket.missionID} Completed!");
                ZVCGameEventManager.TutorialCompletePacketSent(sPacket.missionID);
                return;
        }

        ZVCPopupHamburgerMenu.OpenedInstance?.Refresh();
        ZVCUIEvent.OpenedInstance?.RefreshUI();
        ZVCUIModuleHome.RefreshOpened();
        MarkMentoring();
        // The order decides who shows the reward, and only one does. ShowOfMissions both tries and
        // reports, so calling it elsewhere as a mere test would show the gain.
        if (OpenMissionScreen is { } screen)
        {
            screen.OnRecv(sPacket);
        }
        else if (ZVCPopupHamburgerMenu.IsInstanceOpen)
        {
            ZVCPopupHamburgerMenu.OnRecv(sPacket);
        }
        else if (!ModuleGains.ShowOfMissions(sPacket.rewardDate, sPacket.additionalReward))
        {
            ShowMissionRewards(sPacket.rewardDate, sPacket.additionalReward);
        }
    }

    public static void OnRecv(ZVMPacket_MISSION_COMPLETE_ALL_ACK sPacket)
    {
        // Here KeepCompleted takes a whole list of missions. Unlike the single answer, this one
        // tracks nothing and does not turn to the hamburger menu.
        if (!Check(sPacket.errorCode) || !KeepCompleted(sPacket.rewardDate, sPacket.missionIDList))
        {
            return;
        }

        ZVCUIEvent.OpenedInstance?.RefreshUI();
        ZVCUIModuleHome.RefreshOpened();
        if (OpenMissionScreen is { } screen)
        {
            screen.OnRecv(sPacket);
        }
        else if (!ModuleGains.ShowOfMissions(sPacket.rewardDate, sPacket.additionalReward))
        {
            ShowMissionRewards(sPacket.rewardDate, sPacket.additionalReward);
        }
    }

    public static void OnRecv(ZVMPacket_MISSION_GIVE_ITEM_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // Only the inventory changes here; mission records are left alone.
            UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItems);
        }
    }

    public static void OnRecv(ZVMPacket_RANDOM_MISSION_REFRESH_NOT sPacket)
    {
        if (UserData?.m_MissionData is { } records)
        {
            // The old missions must go before the new ones are added, or the new ones would be
            // removed with them. A tab missing from the table gets 0 free redraws.
            records.RemoveAllRandomMissionInTab(sPacket.tabId);
            // A new week brings new free redraws.
            records.SetRandomMissionRefreshCount(
                sPacket.tabId,
                ZVMMissionManager.GetMissionTabTemplet(sPacket.tabId)?.m_MissionRefreshFreeCount ?? 0
            );
            sPacket.missionDataList.ForEach(records.AddMission);
            records.OnRandomMissionRefresh();
        }
    }

    public static void OnRecv(ZVMPacket_RANDOM_MISSION_CHANGE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user || sPacket.afterMissionData is not { } drawn)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        // Removal goes by group and so comes before the addition; otherwise a drawn mission of the
        // same group could be deleted at once.
        user.m_MissionData.RemoveMission(sPacket.beforeGroupId);
        user.m_MissionData.AddMission(drawn);
        user.m_MissionData.SetRandomMissionRefreshCount(drawn.tabId, sPacket.remainRefreshCount);
        ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
    }

    /// <summary>Not before anybody has told what missions are.</summary>
    static void Announce(ZVMMissionTemplet mission)
    {
        if (!ZVCTutorialManager.TutorialCompleted(TutorialStep.Achieventment))
        {
            return;
        }

        var text = ZVCStringTable.GetString("SI_DP_MISSION_COMPLETE_ONE_PARAM", mission.GetTitle());
        ZVCPopupMessageManager.AddPopupMessage(text, bShowFX: true, bPreemptive: false, bWaitForGameEnd: true);
        ZVCSoundManager.PlaySound("FX_UI_DECK_SLOT_OPEN", 1, 0, 0);
    }

    /// <summary>
    /// The params list lets the single answer pass one id and the bulk answer its list. Returns
    /// false, with nothing changed, when there is no user.
    /// </summary>
    static bool KeepCompleted(ZVMRewardData? reward, params List<int> missionIDs)
    {
        if (UserData is not { } user)
        {
            return false;
        }

        user.GetReward(reward);
        missionIDs.ForEach(user.m_MissionData.SetCompleteMissionData);
        // Runs once all ids are marked, so that it works from the final records.
        ZVMMissionManager.RefreshHaveClearedMissions(user);
        return true;
    }

    static void Track(eClientAction action, string name)
    {
        // A mission with an empty event name is not tracked.
        if (name.Length > 0)
        {
            ZVCPublisherModule.Statistics.LogClientAction(action, 0, name);
        }
    }

    static void ShowMissionRewards(ZVMRewardData? reward, ZVMAdditionalReward? additional)
    {
        ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
        if (ZVCUIEventPass.OpenedInstance is { } pass)
        {
            pass.ShowGain(reward, additional);
        }
        else
        {
            // Pass experience is added here only when the event pass is not open; without an
            // additional reward it grows by 0.
            ScenManager.GetEventPassDataManager().TotalExp += (int)(additional?.eventPassExpDelta ?? 0);
            ZVCUIResult.Instance?.OpenRewardGain(reward, additional, ZVCStringTable.GetString("SI_DP_RESULT_MISSION"));
        }
    }
}
