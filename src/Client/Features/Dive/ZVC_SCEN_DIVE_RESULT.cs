using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

/// <summary>The end of a dive, shown once.</summary>
public sealed class ZVC_SCEN_DIVE_RESULT() : ZVC_SCEN_BASIC(NSI_DIVE_RESULT)
{
    static readonly ZVMDeckIndex firstDeck = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    bool m_bNewData;
    bool m_bDiveClear;
    bool m_bEventDive;
    ZVMRewardData? m_ZVMRewardData;
    ZVMRewardData? m_ZVMRewardDataArtifact;
    ZVMRewardData? m_ZVMRewardDataStorm;
    ZVMDeckIndex m_currZVMDeckIndex = firstDeck;
    List<int> m_lstArtifact = [];
    ZVMDiveTemplet? m_DiveTemplet;

    /// <param name="storm">Of a jump.</param>
    /// <param name="artifacts">Held at the end.</param>
    /// <param name="stage">None after a defeat by withdrawal.</param>
    public void SetData(
        bool bDiveClear,
        bool bEventDive,
        ZVMRewardData? reward,
        ZVMRewardData? artifactReward,
        ZVMItemMiscData? storm,
        IEnumerable<int>? artifacts,
        ZVMDeckIndex deckIndex,
        ZVMDiveTemplet? stage
    )
    {
        (m_bNewData, m_bDiveClear, m_bEventDive) = (true, bDiveClear, bEventDive);
        (m_ZVMRewardData, m_ZVMRewardDataArtifact) = (reward, artifactReward);
        m_ZVMRewardDataStorm = storm is null ? null : new() { MiscItemDataList = { storm } };
        (m_lstArtifact, m_currZVMDeckIndex, m_DiveTemplet) = ([.. artifacts ?? []], deckIndex, stage);
    }

    public bool GetExistNewData() => m_bNewData;

    public override void ScenStart()
    {
        base.ScenStart();
        if (!m_bNewData)
        {
            ZVCScenManager.GetScenManager()!.ScenChangeFade(NSI_DIVE);
        }
        else if (
            m_bDiveClear
            && m_DiveTemplet is { CutsceneDiveBossAfter: { Length: > 0 } cutscene, StageID: var stageID }
            && ZVCScenManager.CurrentUserData()?.m_LastDiveHistoryData.Contains(stageID) == false
        )
        {
            ZVCUICutScenPlayer.Instance?.LoadAndPlay(cutscene, 0, ShowResult);
        }
        else
        {
            ShowResult();
        }
    }

    public void ShowResult()
    {
        m_bNewData = false;
        ZVCUIWarfareResult.Instance?.OpenForDive(
            m_bDiveClear,
            m_ZVMRewardData,
            m_ZVMRewardDataArtifact,
            m_ZVMRewardDataStorm,
            m_lstArtifact,
            m_currZVMDeckIndex,
            OnCallBackForResult
        );
    }

    /// <summary>An event dive always ends at the map that it was found on.</summary>
    public void OnCallBackForResult(ZVM_SCEN_ID scenID)
    {
        if (m_bEventDive)
        {
            DiveWays.ToWorldMap();
        }
        else
        {
            ZVCScenManager.GetScenManager()!.ScenChangeFade(scenID);
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIWarfareResult.CheckInstanceAndClose();
    }

    public override void DoAfterLogout()
    {
        SetData(false, false, null, null, null, null, firstDeck, null);
        m_bNewData = false;
    }

    /// <summary>It needs nothing more of the server, and would be empty a second time.</summary>
    public override bool GoOnAfterRejoin() => true;
}
