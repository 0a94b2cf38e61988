namespace Veltrane.Client;

/// <param name="Multiply">How many rewards in one this is; told from 2 on.</param>
public readonly record struct ResultReward(ZVCUISlot.SlotData Data, RewardMarks Marks = RewardMarks.None, int Multiply = 1)
{
    /// <summary>All that is in a reward, with the same marks.</summary>
    public static IEnumerable<ResultReward> Of(ZVMRewardData? reward, RewardMarks marks = RewardMarks.None, int multiply = 1) =>
        ZVCUISlot.MakeSlotDataListFromReward(reward).Select(data => new ResultReward(data, marks, multiply));
}
