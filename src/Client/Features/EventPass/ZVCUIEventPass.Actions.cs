using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVMEventPassConst;

namespace Veltrane.Client;

// What a player can do with a mission.
public sealed partial class ZVCUIEventPass
{
    /// <summary>Called when the final reward has been paid.</summary>
    public void RefreshFinalMissionCompleted(ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_ACK sPacket)
    {
        if (!missions.TryGetValue(sPacket.missionType, out var list) || m_ZVCEventPassDataManager is not { } data)
        {
            return;
        }

        list.IsFinalCompleted = true;
        var gained = sPacket.totalExp - data.TotalExp;
        RefreshPassTotalExpRelatedInfo(sPacket.totalExp, initScrollPosition: true, ExpFXType.TRANS);
        m_tweenerExpGauge?.Pause();
        Toast(new(), new() { eventPassExpDelta = gained });
    }

    /// <summary>Called when another mission has taken a slot.</summary>
    public void RefreshSelectedDailyMissionSlot(ZVMEventPassMissionInfo missionInfo)
    {
        if (missions[EventPassMissionType.Daily].Infos is { } infos && missionInfo.slotIndex >= 1 && missionInfo.slotIndex <= infos.Count)
        {
            infos[missionInfo.slotIndex - 1] = missionInfo;
        }

        RefreshScrollRect(initScrollPosition: false);
    }

    void OnClickMissionMove(ZVCUIMissionAchieveSlot row)
    {
        if (IsEventTime(activateAlarm: true))
        {
            row.GetZVMMissionTemplet()?.Follow();
        }
    }

    void OnClickMissionComplete(ZVCUIMissionAchieveSlot row)
    {
        if (CanAct())
        {
            row.GetZVMMissionTemplet()?.Claim();
        }
    }

    void OnClickMissionCompleteAll()
    {
        if (CanAct())
        {
            var tabId = missions[m_currentMissionType].Templets.FirstOrDefault()?.m_MissionTabId ?? -1;
            ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ(tabId);
        }
    }

    void OnClickCompleteFinalMission(ZVCUISlot.SlotData? slotData, bool bLocked)
    {
        if (CanAct())
        {
            ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ(m_currentMissionType);
        }
    }

    bool CanAct() => IsEventTime(activateAlarm: true) && !m_objMissionResetting.ActiveSelf;

    /// <summary>Offers another mission in place of one that the player does not like. The first times of a day are free.</summary>
    void OnClickRefreshDailyMission(ZVCUIMissionAchieveSlot row)
    {
        if (
            !CanAct()
            || row.GetZVMMissionTemplet() is not { } mission
            || missions[m_currentMissionType].Infos?.Find(info => info.missionId == mission.m_MissionID) is not { } slot
        )
        {
            return;
        }

        var title = GetString("SI_DP_EVENT_PASS_MISSION_REFRESH");
        var used = slot.retryCount;
        if (used >= TotalMissionRerollCount)
        {
            var count = GetString("SI_DP_EVENT_PASS_MISSION_REFRESH_COUNT", used, TotalMissionRerollCount);
            ZVCPopupOKCancel.OpenOKBox(title, $"{GetString("SI_DP_EVENT_PASS_MISSION_REFRESH_MAX_DESC")}\n{count}");
            return;
        }

        var text = GetString("SI_DP_EVENT_PASS_MISSION_REFRESH_DESC");
        if (ZVMMissionManager.GetMissionStateData(mission).progressCount > 0)
        {
            text += $"\n{GetString("SI_DP_EVENT_PASS_MISSION_REFRESH_WARNING_DESC")}";
        }

        if (used < FreeMissionRerollCount)
        {
            text += $"\n{GetString("SI_DP_EVENT_PASS_MISSION_REFRESH_FREECOUNT", used, FreeMissionRerollCount)}";
            ZVCPopupResourceConfirmBox.Instance?.OpenForConfirm(title, text, Exchange);
        }
        else
        {
            text += $"\n{GetString("SI_DP_EVENT_PASS_MISSION_REFRESH_COUNT", used - FreeMissionRerollCount, PayMissionRerollCount)}";
            ZVCPopupResourceConfirmBox.Instance?.Open(title, text, RetryResourceID, RetryMissionCostCredit, Exchange, showResource: true);
        }

        void Exchange() => ZVCPacketSender.Send_cZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ(mission.m_MissionID);
    }
}
