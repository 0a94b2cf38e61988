namespace Veltrane.Client;

/// <summary>What a repeated operation has come to, kept after its end.</summary>
/// <param name="CostCount">Of all its battles together.</param>
public sealed record RepeatSummary(
    string EPTitle,
    string EPName,
    long RepeatCount,
    int CostItemID,
    long CostCount,
    TimeSpan Duration,
    ZVMRewardData Reward
);
