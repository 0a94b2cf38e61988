namespace Veltrane.LocalServer;

/// <summary>What the table of a dungeon, a run of phases or a warfare promises for a victory.</summary>
public sealed record StagePay(int UserExp, int UnitExp, IReadOnlyList<DungeonReward> Drops, Func<int> Credit)
{
    public Func<int> Zeroduze { get; init; } = static () => 0;

    public Func<int> Information { get; init; } = static () => 0;

    public static StagePay Of(ZVMDungeonTempletBase dungeon) =>
        new(dungeon.m_RewardUserEXP, dungeon.m_RewardUnitEXP, dungeon.m_listDungeonReward, dungeon.DecideRewardCredit)
        {
            Zeroduze = dungeon.DecideRewardZeroduze,
            Information = dungeon.DecideRewardInfomation,
        };

    public static StagePay Of(ZVMPhaseTemplet phase) =>
        new(phase.m_RewardUserEXP, phase.m_RewardUnitEXP, phase.Rewards, phase.DecideRewardCredit);

    /// <summary>Units gain experience in the battles of a warfare, not on its map.</summary>
    public static StagePay Of(ZVMWarfareTemplet warfare) =>
        new(
            warfare.m_RewardUserEXP,
            UnitExp: 0,
            [
                .. warfare.RewardList.Select(static one => new DungeonReward
                {
                    m_RewardGroupID = one.m_RewardGroupID,
                    m_RewardRate = one.m_RewardRate,
                }),
            ],
            warfare.DecideRewardCredit
        )
        {
            Zeroduze = warfare.DecideRewardZeroduze,
        };
}
