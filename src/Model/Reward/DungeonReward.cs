namespace Veltrane.Model;

/// <summary>A reward group that a dungeon or phase may give.</summary>
public sealed class DungeonReward
{
    /// <summary>For each dungeon.</summary>
    public const int MAX_REWARD_COUNT = 10;

    public int m_RewardGroupID;
    public int m_RewardRate;
}
