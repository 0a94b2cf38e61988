using System.Collections;

namespace Veltrane.Client;

/// <summary>The end of a run through a palace.</summary>
/// <param name="bestTimes">In seconds, of each battle, from before this run.</param>
public sealed class ShadowRunResult(ZVMShadowGameResult result, List<int> bestTimes, int displayUnit, int displayShip) : RunResult
{
    public override bool IsWin => result.life > 0;

    public override int DisplayUnitID => displayUnit;

    public override int DisplayShipID => displayShip;

    public override string Tips => ZVCUtilString.GET_SHADOW_PALACE_RESULT_GAME_TIP;

    public override (List<ZVMRewardData?> Rewards, int SlotsBefore) Newcomers => UnitsOf(result.rewardData);

    public override int RewardMultiply =>
        ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SHADOW_PALACE_MULTIPLY) ? User?.m_ShadowPalace.rewardMultiply ?? 1 : 1;

    public override STAGE_UNLOCK_REQ_TYPE? Unlocks => STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_PALACE;

    /// <summary>The squad of the last battle.</summary>
    protected override IEnumerable<ZVMUnitData?> Fighters =>
        (ZVCScenManager.GetScenManager()?.Get_SCEN_DUNGEON_ATK_READY()?.GetLastEventDeck()?.m_dicUnit ?? [])
            .OrderBy(static place => place.Key)
            .Select(static place => Army?.GetUnitFromUID(place.Value));

    public override List<ResultReward> MakeRewards() => [.. ResultReward.Of(result.rewardData, multiply: RewardMultiply)];

    public override ZVM_SCEN_ID PrepareExit() => ZVM_SCEN_ID.NSI_SHADOW_PALACE;

    public override IEnumerator Report(ZVCUIWarfareResult screen) => IsWin ? screen.WhilePaused(ShowTimes()) : base.Report(screen);

    IEnumerator ShowTimes()
    {
        ZVCPopupShadowRecord.Instance?.Open(result, bestTimes, null);
        yield return Wait.Until(static () => !ZVCPopupShadowRecord.IsInstanceOpen);
    }
}
