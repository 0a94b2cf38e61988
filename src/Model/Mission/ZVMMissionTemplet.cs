namespace Veltrane.Model;

/// <summary>A task with rewards.</summary>
public sealed partial class ZVMMissionTemplet : IZVMTemplet
{
    readonly List<MissionReward> m_MissionRewardOriginal = [];
    readonly List<MissionReward> m_MissionRewardOpened = [];

    public string m_OpenTag = "";

    /// <summary>In tabs that end, the count ends with the tab.</summary>
    public bool m_ResetCounterGroupId = true;

    /// <summary>The missions of a group share one record, and so one count.</summary>
    public int m_GroupId;

    public int m_MissionID;
    public int m_MissionTabId;
    public ZVM_MISSION_RESET_INTERVAL m_ResetInterval = ZVM_MISSION_RESET_INTERVAL.NONE;

    /// <summary>The count to be reached.</summary>
    public long m_Times;

    public string m_MissionIcon = "";
    public string m_MissionTitle = "";
    public string m_MissionDesc = "";
    public string m_MissionTip = "";

    /// <summary>The mission that comes before it; 0 for none.</summary>
    public int m_MissionRequire;

    public ZVM_SHORTCUT_TYPE m_ShortCutType;
    public string m_ShortCut = "";
    public MissionCond m_MissionCond = new();
    public int m_MissionPoolID;
    public int m_ForceClearStage;
    public bool m_bResetCounterGroup;
    public string m_TrackingEvent = "";
    public string m_AdjustEvent = "";
    public string m_DateStrID = "";
    public ZVMMissionTabTemplet m_TabTemplet = null!;
    public ZVMIntervalTemplet intervalTemplet = ZVMIntervalTemplet.Invalid;

    public int Key => m_MissionID;

    public bool IsRandomMission => m_MissionPoolID != 0;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public bool EnableByInterval => !intervalTemplet.IsValid || intervalTemplet.IsValidTime(ServiceTime.Now);

    /// <summary>Those that the open tags release.</summary>
    public IReadOnlyList<MissionReward> m_MissionReward => m_MissionRewardOpened;

    public void Join()
    {
        RecalculateMissionTemplets();
        ZVMOpenTagManager.AddRecalculateAction(
            $"Mission_{m_MissionID}",
            // By id: the action outlives this row when the table is read again.
            () => ZVMMissionManager.GetMissionTemplet(m_MissionID)?.RecalculateMissionTemplets()
        );
    }

    /// <summary>To be called once the tabs have their periods.</summary>
    public void PostJoin()
    {
        JoinIntervalTemplet();
        NoteResetDate();
    }

    public void RecalculateMissionTemplets()
    {
        if (!EnableByTag)
        {
            return;
        }

        NoteResetDate();
        m_MissionRewardOpened.Clear();
        foreach (var reward in m_MissionRewardOriginal)
        {
            if (ZVMRewardTemplet.IsOpenedReward(reward.reward_type, reward.reward_id, isRandomContract: false))
            {
                m_MissionRewardOpened.Add(reward);
            }
            else
            {
                ZVMTempletError.Add(
                    $"[RecalculateMission] the reward is not released. missionId:{m_MissionID} rewardId:{reward.reward_id} RewardType:{reward.reward_type}"
                );
            }
        }
    }

    void NoteResetDate()
    {
        var endsWithTab = m_TabTemplet.m_MissionType is ZVM_MISSION_TYPE.EVENT or ZVM_MISSION_TYPE.BINGO or ZVM_MISSION_TYPE.MENTORING;
        if (EnableByTag && endsWithTab && m_ResetCounterGroupId && !string.IsNullOrWhiteSpace(m_TabTemplet.intervalId))
        {
            ZVMMissionManager.AddCounterGroupResetData(m_GroupId, this);
        }
    }

    /// <summary>A mission for some time only must not run for ever because its date is misspelt.</summary>
    void JoinIntervalTemplet()
    {
        if (m_DateStrID.Length > 0)
        {
            intervalTemplet = ZVMIntervalTemplet.Find(m_DateStrID) ?? ZVMIntervalTemplet.Unuseable;
            Require(intervalTemplet != ZVMIntervalTemplet.Unuseable, $"unknown interval. m_DateStrID:{m_DateStrID}");
        }
    }
}
