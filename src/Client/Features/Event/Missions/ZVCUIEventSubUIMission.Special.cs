using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

// The mission that stands apart. For an event that goes by the time of day it tells when the next one comes.
public partial class ZVCUIEventSubUIMission
{
    public ZVCUIMissionAchieveSlot? m_SpecialMissionSlot;
    public Label? m_lbSpecialMissionRewardName;

    readonly FrameTimer everySecond = new();

    /// <summary>UTC.</summary>
    DateTime m_NextResetTime;

    protected override void OnFrame()
    {
        if (m_objResetRemainTime is not { IsActive: true } || !everySecond.IsDue())
        {
            return;
        }

        if (ZVCSynchronizedTime.IsFinished(m_NextResetTime))
        {
            Refresh();
        }
        else
        {
            ShowResetTime();
        }
    }

    void SetSpecialMissionData()
    {
        if (m_SpecialMissionSlot is not { } row)
        {
            return;
        }

        var mission = m_EventMissionTemplet is { m_SpecialMissionTab: > 0 and var tabID } ? SpecialMission.Of(tabID) : null;
        var comesAgain =
            m_tabTemplet?.m_EventType == ZVM_EVENT_TYPE.ONTIME && mission is { m_ResetInterval: not ZVM_MISSION_RESET_INTERVAL.NONE };
        m_NextResetTime = comesAgain
            ? ZVMTime.GetNextResetTime(ZVCSynchronizedTime.GetServerUTCTime(), mission!.m_ResetInterval)
            : DateTime.MaxValue;
        ZVCUtil.SetGameobjectActive(m_objResetRemainTime, comesAgain);
        row.SetActive(mission is not null);
        if (mission is null)
        {
            return;
        }

        ShowResetTime();
        SetData(row, mission);
        if (mission.m_MissionReward is [var first, ..] && ZVMItemManager.GetItemMiscTempletByID(first.reward_id) is { } item)
        {
            ZVCUtil.SetLabelText(m_lbSpecialMissionRewardName, item.GetItemName());
        }
    }

    void ShowResetTime() => ZVCUtil.SetLabelText(m_lbResetRemainTime, ZVCUtilString.GetRemainTimeStringEx(m_NextResetTime));
}
