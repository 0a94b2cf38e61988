namespace Veltrane.Client;

/// <summary>Where a reward comes from. The first three share a ribbon.</summary>
[Flags]
public enum RewardMarks
{
    None,
    FirstClear = 1,
    FirstAllClear = 2,
    ChanceUp = 4,
    Container = 8,
    Artifact = 16,
    DiveStorm = 32,
    KillReward = 64,
}
