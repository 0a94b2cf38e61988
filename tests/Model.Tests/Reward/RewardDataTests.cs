namespace Veltrane.Model.Tests;

public sealed class RewardDataTests
{
    [Fact]
    public void Counts_of_the_same_thing_add_up_and_leave_the_callers_record_alone()
    {
        var reward = new ZVMRewardData();
        var item = new ZVMItemMiscData(1, 5, 3);
        reward.Upsert(item);
        reward.Upsert(new ZVMItemMiscData(1, 10, 0));
        reward.Upsert(new ZVMMoldItemData(2, 1));
        reward.Upsert(new ZVMMoldItemData(2, 1));
        item.CountFree = 99;
        Assert.Equal((15, 3), (reward.MiscItemDataList[0].CountFree, Assert.Single(reward.MiscItemDataList).CountPaid));
        Assert.Equal(2, Assert.Single(reward.MoldItemDataList).m_Count);

        reward.AddUnitExp(7, 100, 10, 10);
        reward.AddUnitExp(7, 100, 20, 20);
        var exp = Assert.Single(reward.UnitExpDataList);
        Assert.Equal((200, 30, 20), (exp.m_Exp, exp.m_BonusExp, exp.m_BonusRatio));
    }

    [Fact]
    public void Repeated_battles_total_what_they_bring_in()
    {
        var battle = new ZVMRewardData
        {
            userExp = 5,
            unitDataList = [new()],
            skinIdList = [3],
            equipItemDataList = [new()],
            miscItemDataList = [new(1, 10, 0)],
            achievePoint = 8,
        };
        var total = new ZVMRewardData();
        total.AddRewardDataForRepeatOperation(battle);
        total.AddRewardDataForRepeatOperation(battle);
        total.AddRewardDataForRepeatOperation(null);
        Assert.Equal(
            (10, 2, 1, 20, 0),
            (total.UserExp, total.GetUnitCount(), total.SkinIdList.Count, total.MiscItemDataList[0].CountFree, total.AchievePoint)
        );
        Assert.Equal(2, total.EquipItemDataList.Count);
    }

    [Fact]
    public void Company_buffs_travel_twice_and_arrive_once()
    {
        var copy = new ZVMRewardData { companyBuffDataList = [new(1, 2), new(3, 4)] }.DeepCopy();
        Assert.Equal([1, 3], copy.CompanyBuffDataList.Select(buff => buff.Id));
    }
}
