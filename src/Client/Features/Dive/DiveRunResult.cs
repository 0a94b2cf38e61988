using System.Collections;

namespace Veltrane.Client;

/// <summary>The end of a dive.</summary>
/// <param name="artifacts">Held at the end. They are traded in, for what the artifact reward says.</param>
public sealed class DiveRunResult(
    bool isCleared,
    ZVMRewardData? reward,
    ZVMRewardData? artifactReward,
    ZVMRewardData? stormReward,
    List<int> artifacts,
    ZVMDeckIndex deck
) : RunResult
{
    public override bool IsWin => isCleared;

    public override ZVMDeckIndex Deck => deck;

    public override string Tips => ZVCUtilString.GET_STRING_DIVE_RESULT_GAME_TIP;

    public override (List<ZVMRewardData?> Rewards, int SlotsBefore) Newcomers =>
        isCleared && reward is { unitDataList.Count: > 0 } ? ([reward], ZVCUISlot.MakeSlotDataListFromReward(reward).Count) : ([], 0);

    public override STAGE_UNLOCK_REQ_TYPE? Unlocks => STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DIVE;

    public override bool IsAutomatic => User is { m_UserOption.m_bAutoDive: true };

    public override List<ResultReward> MakeRewards() =>
        [
            .. ResultReward.Of(artifactReward, RewardMarks.Artifact),
            .. ResultReward.Of(reward),
            .. ResultReward.Of(stormReward, RewardMarks.DiveStorm),
        ];

    public override ZVM_SCEN_ID PrepareExit() => ZVM_SCEN_ID.NSI_DIVE_READY;

    public override IEnumerator Report(ZVCUIWarfareResult screen)
    {
        if (isCleared && artifacts.Count > 0 && ZVCUISlot.MakeSlotDataListFromReward(artifactReward).Count > 0)
        {
            yield return screen.WhilePaused(ShowExchange());
        }
    }

    IEnumerator ShowExchange()
    {
        var isClosed = false;
        ZVCPopupArtifactExchange.Instance?.Open(artifacts, ZVMCommonConst.DiveArtifactReturnItemId, () => isClosed = true);
        yield return Wait.Until(() => isClosed || !ZVCPopupArtifactExchange.IsInstanceOpen);
    }
}
