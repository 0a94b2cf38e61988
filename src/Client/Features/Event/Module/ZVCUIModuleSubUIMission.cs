using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>The missions of the event, and apart from them the one for the whole of it.</summary>
public sealed class ZVCUIModuleSubUIMission : ZVCUIModuleSubUIBase
{
    readonly List<int> m_completeEnableTabIdList = [];
    ZVMEventCollectionIndexTemplet? m_collectionIndexTemplet;
    List<ZVMMissionTemplet> m_missionTempletList = [];
    List<ZVMMissionTemplet> m_missionTempletShowList = [];
    string m_missionSlotBundleName = "";
    string m_missionSlotAssetName = "";
    bool m_bScrollRectInit;

    public LoopingList m_scrollRect = null!;
    public ZVCUIComStateButton m_csbtnCompleteAll = null!;
    public ZVCUIMissionAchieveSlot? m_SpecialMissionSlot;
    public SceneObject? m_objAllMissionCompleted;
    public SceneObject? m_objSpecialMissionCompleted;
    public bool m_hideCompletedMission;
    public bool m_hideLockedMission;

    public override void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnCompleteAll, OnCompleteAll);
        m_SpecialMissionSlot?.Init();
    }

    public override void OnOpen(ZVMEventCollectionIndexTemplet running)
    {
        m_collectionIndexTemplet = running;
        (m_missionSlotBundleName, m_missionSlotAssetName) = (running.EventPrefabId ?? "", running.EventMissionSlotPrefabId ?? "");
        if (!m_bScrollRectInit)
        {
            m_scrollRect.GetCell = _ => GetSlot();
            m_scrollRect.ReturnCell = ReturnSlot;
            m_scrollRect.FillCell = ProvideData;
            m_bScrollRectInit = true;
        }

        m_missionTempletList = [.. running.MissionTabIds.SelectMany(GetMissionTempletListByType)];
        Refresh();
    }

    public override void Refresh()
    {
        if (!Object.IsActive)
        {
            return;
        }

        m_missionTempletShowList = Sorted([.. m_missionTempletList.Where(IsShown)]);
        ZVCUtil.SetGameobjectActive(m_objAllMissionCompleted, m_missionTempletShowList.Count == 0);
        m_scrollRect.Show(m_missionTempletShowList.Count, fromFirst: true);
        UpdateCompleteAllState();
        SetSpecialMissionData(m_collectionIndexTemplet?.EventMissionAllClearTabId ?? 0);
    }

    public override void OnClose()
    {
        (m_missionSlotBundleName, m_missionSlotAssetName, m_collectionIndexTemplet) = ("", "", null);
        (m_missionTempletList, m_missionTempletShowList) = ([], []);
        m_completeEnableTabIdList.Clear();
    }

    bool IsShown(ZVMMissionTemplet mission)
    {
        if (m_hideCompletedMission && GetMissionStateData(mission).state is MissionState.REPEAT_COMPLETED or MissionState.COMPLETED)
        {
            return false;
        }

        if (!m_hideLockedMission || mission.m_MissionRequire == 0)
        {
            return true;
        }

        // Missions that follow one another share a record, which names the one that is under way.
        return User?.m_MissionData is { } records
            && records.GetMissionData(mission) is { } record
            && (
                record.mission_id == mission.m_MissionID
                || (
                    records.GetMissionDataByMissionId(mission.m_MissionRequire) is { } required
                    && (
                        (required.isComplete && required.mission_id == mission.m_MissionRequire)
                        || mission.m_MissionRequire < required.mission_id
                    )
                )
            );
    }

    void UpdateCompleteAllState()
    {
        m_completeEnableTabIdList.Clear();
        if (User is { } user && m_collectionIndexTemplet is { } running)
        {
            m_completeEnableTabIdList.AddRange(running.MissionTabIds.Where(tab => user.m_MissionData.CheckCompletableMission(user, tab)));
        }

        m_csbtnCompleteAll.SetLock(m_completeEnableTabIdList.Count == 0);
    }

    void OnCompleteAll() => m_completeEnableTabIdList.ForEach(ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ);

    void SetSpecialMissionData(int tabID)
    {
        var mission = tabID > 0 ? SpecialMission.Of(tabID) : null;
        ZVCUtil.SetGameobjectActive(m_SpecialMissionSlot, mission is not null);
        m_SpecialMissionSlot?.SetData(mission, OnClickMove, OnClickComplete);
        ZVCUtil.SetGameobjectActive(
            m_objSpecialMissionCompleted,
            mission is not null && GetMissionStateData(mission).state is MissionState.REPEAT_COMPLETED or MissionState.COMPLETED
        );
    }

    SceneObject? GetSlot()
    {
        var name = ZVMAssetName.ParseBundleName(m_missionSlotBundleName, m_missionSlotAssetName);
        return ZVCUIMissionAchieveSlot.GetNewInstance(null, name.m_BundleName, name.m_AssetName)?.Object;
    }

    static void ReturnSlot(SceneObject cell)
    {
        cell.SetParent(null);
        if (cell.GetComponent<ZVCUIMissionAchieveSlot>() is { } row)
        {
            row.DestoryInstance();
        }
        else
        {
            cell.Destroy();
        }
    }

    void ProvideData(SceneObject cell, int index)
    {
        if (index < m_missionTempletShowList.Count)
        {
            cell.GetComponent<ZVCUIMissionAchieveSlot>()?.SetData(m_missionTempletShowList[index], OnClickMove, OnClickComplete);
        }
    }

    void OnClickMove(ZVCUIMissionAchieveSlot row) => Act(row, static mission => mission.Follow());

    void OnClickComplete(ZVCUIMissionAchieveSlot row) => Act(row, static mission => mission.Claim());

    void Act(ZVCUIMissionAchieveSlot row, Action<ZVMMissionTemplet> action)
    {
        if (row.GetZVMMissionTemplet() is not { } mission || GetMissionTabTemplet(mission.m_MissionTabId) is null)
        {
            return;
        }

        if (IsMissionTabExpired(mission.m_MissionTabId, User))
        {
            Prompts.Tell("SI_DP_MISSION_EXPIRED", Refresh);
        }
        else
        {
            action(mission);
        }
    }
}
