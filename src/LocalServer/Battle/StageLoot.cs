using BuffType = Veltrane.Model.ZVMConst.Buff.BuffType;

namespace Veltrane.LocalServer;

/// <summary>
/// What every victory in a stage brings: experience, resources and what is drawn, with the stage's and the player's bonuses.
/// </summary>
/// <param name="stage">None for a battle of a mode that has no stages.</param>
public sealed class StageLoot(Player player, ZVMStageTemplet? stage, StagePay pay)
{
    /// <summary>Chances are counted in ten-thousandths.</summary>
    const int Certain = 10_000;

    /// <summary>The battle is one of several in a stage, which pays its own rewards at its end.</summary>
    public bool IsPartOfStage { get; init; }

    /// <param name="unitUids">Those that the player does not own get nothing.</param>
    public ZVMRewardData Draw(int times, IEnumerable<long> unitUids)
    {
        var reward = Grants.Make(player, Enumerable.Range(0, times).SelectMany(_ => Drops()));
        AddResource(reward, ZVMMain.IMI_CREDIT, pay.Credit, times, Bonus(RewardTuningType.Credit));
        AddResource(reward, ZVMMain.IMI_ZERODUZE, pay.Zeroduze, times, Bonus(RewardTuningType.Zeroduze));
        AddResource(reward, ZVMMain.IMI_INFORMATION, pay.Information, times, Bonus(RewardTuningType.Information));
        reward.bonusRatioOfUserExp = Bonus(RewardTuningType.UserExp);
        reward.userExp += pay.UserExp * times * (100 + reward.bonusRatioOfUserExp) / 100;
        var (exp, bonus) = (pay.UnitExp * times, Bonus(RewardTuningType.UnitExp));
        foreach (var uid in unitUids.Where(player.User.m_ArmyData.IsHaveUnitFromUID))
        {
            reward.AddUnitExp(uid, exp, exp * bonus / 100, bonus);
        }

        return reward;
    }

    IEnumerable<ZVMRewardInfo> Drops()
    {
        if (!IsPartOfStage && stage?.MainRewardData is { } main && main.Decide(out var drawn))
        {
            yield return drawn;
        }

        var groups = pay
            .Drops.Select(static one => (one.m_RewardGroupID, one.m_RewardRate))
            .Concat(IsPartOfStage ? [] : stage?.m_EventDrop ?? []);
        foreach (var (group, chance) in groups)
        {
            if (
                RandomGenerator.Next(Certain) < chance
                && ZVMRewardManager.GetRewardGroup(group)?.Decide() is { } row
                && ZVMRewardTemplet.IsOpenedReward(row.m_eRewardType, row.m_RewardID, false)
            )
            {
                yield return row.ToRewardInfo();
            }
        }
    }

    /// <summary>Percent.</summary>
    int Bonus(RewardTuningType kind)
    {
        var buff = kind switch
        {
            RewardTuningType.Credit => BuffType.WARFARE_DUNGEON_REWARD_CREDIT,
            RewardTuningType.UserExp => BuffType.WARFARE_DUNGEON_REWARD_EXP_COMPANY,
            RewardTuningType.UnitExp => BuffType.WARFARE_DUNGEON_REWARD_EXP_UNIT,
            _ => BuffType.NONE,
        };
        return (stage?.m_BuffType == kind ? stage.m_BuffRatio : 0)
            + (buff == BuffType.NONE ? 0 : ZVCCompanyBuff.GetTotalRatio(CompanyBuffs.InForce(player.User), buff));
    }

    static void AddResource(ZVMRewardData reward, int itemId, Func<int> draw, int times, int bonus)
    {
        if (Enumerable.Range(0, times).Sum(_ => (long)draw()) * (100 + bonus) / 100 is > 0 and var count)
        {
            reward.Upsert(new ZVMItemMiscData(itemId, count, 0, bonus));
        }
    }
}
