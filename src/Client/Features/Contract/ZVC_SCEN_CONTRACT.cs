using ClientPacket.Contract;

namespace Veltrane.Client;

/// <summary>Recruitment: its screen, and the presentation of who has come.</summary>
public sealed class ZVC_SCEN_CONTRACT() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_CONTRACT)
{
    ZVCUIContractV3? m_ZVCUIContract;
    ZVCUIManager.LoadedUIData? m_UIContractData;
    string m_sReserveContractStrID = "";

    /// <summary>The banner that the next visit begins with.</summary>
    public void SetReserveContractID(string reserveStrID) => m_sReserveContractStrID = reserveStrID;

    public override void ScenLoadUIStart()
    {
        m_UIContractData = ZVCUIContractV3.HasInstance ? m_UIContractData : ZVCUIContractV3.OpenNewInstanceAsync();
        base.ScenLoadUIStart();
    }

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        if ((m_ZVCUIContract = ZVCUIContractV3.Instance) is null)
        {
            Log.Error("Error - ZVC_SCEN_CONTRACT.ScenLoadComplete() : UI Load Failed!");
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        m_ZVCUIContract?.Open(m_sReserveContractStrID);
        m_sReserveContractStrID = "";
    }

    /// <summary>Who is looked for by the week or month changes before the player's eyes.</summary>
    public override void ScenUpdate()
    {
        base.ScenUpdate();
        if (
            ZVCUIManager.IsTopmostUI(m_ZVCUIContract)
            && !ZVCGameEventManager.IsEventPlaying()
            && ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.FetchNewPeriods() == true
        )
        {
            m_sReserveContractStrID = m_ZVCUIContract?.ChosenID ?? "";
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        m_ZVCUIContract?.Close();
        m_UIContractData?.CloseInstance();
        (m_ZVCUIContract, m_UIContractData) = (null, null);
        ZVCUICollectionUnitInfo.CheckInstanceAndClose();
        ZVCUICollectionOperatorInfo.CheckInstanceAndClose();
    }

    public void OnUIForceRefresh() => m_ZVCUIContract?.ResetContractUI();

    public void SelectRecruitBanner(string contractStrID) => ZVCUIContractV3.OpenedInstance?.SelectRecruitBanner(contractStrID);

    public void OnRecv(ZVMPacket_CONTRACT_ACK sPacket)
    {
        if (ContractTempletV2.Find(sPacket.contractId) is not { } contract)
        {
            return;
        }

        var reward = new ZVMRewardData
        {
            unitDataList = sPacket.units,
            operatorList = sPacket.operators,
            miscItemDataList = sPacket.rewardData?.miscItemDataList ?? [],
        };

        if (m_ZVCUIContract is null && contract.EventCollectionMergeID > 0)
        {
            ModuleGains.ShowOfContract(contract.EventCollectionMergeID, reward);
        }
        else
        {
            ContractComplet(reward, bSelectableContract: false, contract.MissionCountIgnore);
        }
    }

    public void OnRecv(ZVMPacket_SELECTABLE_CONTRACT_CONFIRM_ACK sPacket) =>
        ContractComplet(new() { unitDataList = sPacket.units }, bSelectableContract: true, bMissionCountIgnore: false);

    public void OnRecv(ZVMPacket_SELECTABLE_CONTRACT_CHANGE_POOL_ACK sPacket)
    {
        var state = sPacket.selectableContractState;
        m_ZVCUIContract?.UpdateChildUI();
        if (state.unitPoolChangeCount <= 1)
        {
            ZVCUIContractSequence.Present(state.unitIdList, ShowApplicants);
        }
        else
        {
            ShowApplicants();
        }

        void ShowApplicants() =>
            ZVCUIGameResultGetUnit.ShowNewUnitGetUIForSelectableContract(
                [.. state.unitIdList.Select(static id => ZVCUtil.MakeDummyUnit(id)).OfType<ZVMUnitData>()],
                () => ZVCUIContractSelection.Instance?.Open(state)
            );
    }

    void ContractComplet(ZVMRewardData reward, bool bSelectableContract, bool bMissionCountIgnore)
    {
        if (m_ZVCUIContract is null || bSelectableContract || bMissionCountIgnore)
        {
            OpenReward(reward, bDisplayGetUnit: !bSelectableContract);
        }
        else
        {
            ZVCUIContractSequence.Present(
                [.. reward.unitDataList.Select(static unit => unit.m_UnitID), .. reward.operatorList.Select(static one => one.id)],
                () => OpenReward(reward, bDisplayGetUnit: true)
            );
        }
    }

    void OpenReward(ZVMRewardData reward, bool bDisplayGetUnit)
    {
        var bWaitEvent = ZVCGameEventManager.IsWaiting();
        ZVCUIResult.Instance?.OpenBoxGain(
            [reward],
            ZVCUtilString.GET_STRING_CONTRACT_SLOT_UNIT,
            () => ClosedReward(bWaitEvent),
            bDisplayGetUnit,
            bDefaultSort: false
        );
    }

    void ClosedReward(bool bWaitEvent)
    {
        if (bWaitEvent)
        {
            ZVCGameEventManager.WaitFinished();
        }

        ZVCUIContractSelection.CheckInstanceAndClose();
        m_ZVCUIContract?.OnContractCompleteAck();
    }
}
