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

    /// <summary>The first that is still to be done; or else the last that is; or else the first of those to come.</summary>
    static ZVMMissionTemplet? ChooseSpecial(int tabID)
    {
        var states = GetMissionTempletListByType(tabID).ConvertAll(static mission => (mission, GetMissionStateData(mission).state));
        return (
                states
                    .Find(static each =>
                        each.state is MissionState.CAN_COMPLETE or MissionState.REPEAT_CAN_COMPLETE or MissionState.ONGOING
                    )
                    .mission
                ?? states.FindLast(static each => each.state is MissionState.REPEAT_COMPLETED or MissionState.COMPLETED).mission
            ) ?? states.Find(static each => each.state == MissionState.LOCKED).mission;
    }

    void SetSpecialMissionData()
    {
        if (m_SpecialMissionSlot is not { } row)
        {
            return;
        }

        var mission = m_EventMissionTemplet is { m_SpecialMissionTab: > 0 and var tabID } ? ChooseSpecial(tabID) : null;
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
