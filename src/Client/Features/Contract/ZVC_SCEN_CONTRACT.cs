/*
 * Connects the recruitment screen with the server's answers. A contract answer is turned into one
 * reward and usually goes through ContractComplet, which plays the helicopter scene first or opens
 * the reward at once; closing the reward leads to ClosedReward, which tidies up and tells the
 * screen. A changed pool of applicants takes its own way, through the scene or straight to
 * ShowApplicants. The reserved banner id is kept here until the next ScenStart uses it.
 */
using ClientPacket.Contract;

namespace Veltrane.Client;

/// <summary>Recruitment: its screen, and the presentation of who has come.</summary>
public sealed class ZVC_SCEN_CONTRACT() : ScreenScene<ZVCUIContractV3>(ZVM_SCEN_ID.NSI_CONTRACT)
{
    string m_sReserveContractStrID = "";

    /// <summary>None in other scenes.</summary>
    static ZVCUIContractV3? Screen => ZVCUIContractV3.LoadedInstance;

    /// <summary>The banner that the next visit begins with.</summary>
    public void SetReserveContractID(string reserveStrID) => m_sReserveContractStrID = reserveStrID;

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        if (Screen is null)
        {
            Log.Error("Error - ZVC_SCEN_CONTRACT.ScenLoadComplete() : UI Load Failed!");
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        Screen?.Open(m_sReserveContractStrID);
        // Used once, so a later visit without a reservation opens with an empty id.
        m_sReserveContractStrID = "";
    }

    /// <summary>Who is looked for by the week or month changes before the player's eyes.</summary>
    public override void ScenUpdate()
    {
        base.ScenUpdate();
        // The order matters: FetchNewPeriods is asked only while this screen is on top and no
        // event plays. When it returns true, the banner now chosen is kept for the next ScenStart.
        if (
            ZVCUIManager.IsTopmostUI(Screen)
            && !ZVCGameEventManager.IsEventPlaying()
            && ZVCScenManager.GetScenManager()?.Get_SCEN_HOME()?.FetchNewPeriods() == true
        )
        {
            m_sReserveContractStrID = Screen?.ChosenID ?? "";
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUICollectionUnitInfo.CheckInstanceAndClose();
        ZVCUICollectionOperatorInfo.CheckInstanceAndClose();
    }

    public void OnUIForceRefresh() => Screen?.ResetContractUI();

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

        // Outside this scene a contract with a merge id shows its gains through ModuleGains; one
        // without goes on to ContractComplet, which then opens the reward without the helicopter.
        if (Screen is null && contract.EventCollectionMergeID > 0)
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
        Screen?.UpdateChildUI();
        // A count of 0 or 1 plays the scene before the applicants; from 2 on they appear at once.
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
        if (Screen is null || bSelectableContract || bMissionCountIgnore)
        {
            OpenReward(reward, bDisplayGetUnit: !bSelectableContract);
        }
        else
        {
            // Units and operators go in as one list of ids, from which Present picks whom to show.
            // The reward waits in the callback until the scene closes.
            ZVCUIContractSequence.Present(
                [.. reward.unitDataList.Select(static unit => unit.m_UnitID), .. reward.operatorList.Select(static one => one.id)],
                () => OpenReward(reward, bDisplayGetUnit: true)
            );
        }
    }

    void OpenReward(ZVMRewardData reward, bool bDisplayGetUnit)
    {
        // Read before the reward opens and kept for ClosedReward, which reports back only if an
        // event was waiting at this moment.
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
        Screen?.OnContractCompleteAck();
    }
}
