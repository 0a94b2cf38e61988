using System.Collections;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>The end of a trim.</summary>
/// <param name="unitUid">Who is shown; without one it is the display unit.</param>
public sealed class TrimRunResult(
    ZVMTrimClearData record,
    TrimModeState state,
    long unitUid,
    int displayUnit,
    bool isFirstClear,
    int bestScore,
    IReadOnlyList<long> fighters
) : RunResult
{
    public TrimModeState State => state;

    public override bool IsWin => record.isWin;

    public override ZVMDeckIndex Deck => new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    public override ZVMUnitData? Leader => Army?.GetUnitFromUID(unitUid);

    public override int DisplayUnitID => displayUnit;

    public override string Tips => ZVCStringTable.GetString("SI_TRIM_RESULT_TIPS");

    public override (List<ZVMRewardData?> Rewards, int SlotsBefore) Newcomers => UnitsOf(record.rewardData);

    protected override IEnumerable<ZVMUnitData?> Fighters => fighters.Select(static uid => Army?.GetUnitFromUID(uid));

    public override List<ResultReward> MakeRewards()
    {
        var rewards = MakeSlotDataListFromReward(record.rewardData);
        if (
            !isFirstClear
            || ZVCTrimRewardTemplet.Find(record.trimId, record.trimLevel) is not { } row
            || SlotData.MakeRewardTypeData(row.FirstClearRewardType, row.FirstClearRewardID, row.FirstClearValue) is not { } first
            || !rewards.Exists(one => IsSame(one, first))
        )
        {
            return [.. rewards.Select(static data => new ResultReward(data))];
        }

        // The reward adds both up, so the part for the first clear is taken off.
        var others = rewards.Select(data => IsSame(data, first) ? data with { Count = data.Count - first.Count } : data);
        return
        [
            new(first, RewardMarks.FirstClear),
            .. others.Where(data => data.Count > 0 || !IsSame(data, first)).Select(static data => new ResultReward(data)),
        ];
    }

    public override ZVM_SCEN_ID PrepareExit() => ZVM_SCEN_ID.NSI_TRIM;

    public override IEnumerator Report(ZVCUIWarfareResult screen) => screen.WhilePaused(ShowScores());

    IEnumerator ShowScores()
    {
        var isClosed = false;
        ZVCPopupTrimScoreResult.Instance?.Open(state, record.score, bestScore, () => isClosed = true);
        yield return Wait.Until(() => isClosed || !ZVCPopupTrimScoreResult.IsInstanceOpen);
    }

    static bool IsSame(SlotData one, SlotData other) => (one.eType, one.ID) == (other.eType, other.ID);
}
