namespace Veltrane.Client.Tests;

public sealed class ContractStateTests : IDisposable
{
    const int Id = 7;

    readonly ZVCContractDataMgr contracts = new();
    readonly ContractTempletV2 contract = new(new() { Key = Id });

    public ContractStateTests()
    {
        ZVMTempletContainer<ContractTempletV2>.Drop();
        ZVMTempletContainer<ContractTempletV2>.SetForTest(Id, contract);
    }

    public void Dispose() => ZVMTempletContainer<ContractTempletV2>.Drop();

    [Fact]
    public void A_free_try_is_offered_until_it_is_spent_and_again_to_the_next_account()
    {
        contract.m_FreeTryCnt = 3;
        Assert.Equal((true, 3), (contracts.IsActiveNewFreeChance(), contracts.GetRemainFreeChangeCnt(Id)));

        contracts.UpdateContractState(new() { contractId = Id, remainFreeChance = 1 });
        Assert.Equal((false, true), (contracts.IsActiveNewFreeChance(), contracts.IsPossibleFreeChance()));

        contracts.UpdateContractState(new() { contractId = Id, nextResetDate = ZVCContractDataMgr.GetFixedResetTime() });
        Assert.False(contracts.IsPossibleFreeChance());

        contracts.SetContractState([]);
        Assert.True(contracts.IsPossibleFreeChance());
    }

    [Theory]
    [InlineData(0, 0, false, -1, false)]
    [InlineData(10, 0, false, 0, true)]
    [InlineData(12, 5, false, 2, false)]
    [InlineData(0, 6, false, 1, false)]
    [InlineData(0, 6, true, 6, false)]
    public void Ten_tries_with_five_today_count_against_the_limits(int total, int daily, bool dayHasTurned, int left, bool finished)
    {
        (contract.m_TotalLimit, contract.m_DailyLimit) = (total, daily);
        var reset = ZVCContractDataMgr.GetFixedResetTime().AddDays(dayHasTurned ? -1 : 0);
        contracts.SetContractState([
            new()
            {
                contractId = Id,
                totalUseCount = 10,
                dailyUseCount = 5,
                nextResetDate = reset,
            },
        ]);

        Assert.Equal((left, !finished), (contracts.GetContractLimitCnt(Id), contracts.CheckOpenCond(contract)));
    }

    [Theory]
    [InlineData(1500, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(1499, ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_RESOURCE)]
    public void Any_price_that_the_player_can_pay_for_all_tries_will_do(int quartz, ZVM_ERROR_CODE answer)
    {
        contract.m_SingleTryRequireItems = [new(1001, 1), new(101, 150), null];
        var user = new ZVMUserData();
        user.m_InventoryData.UpdateItemInfo(new ZVMItemMiscData(101, quartz, 0));

        Assert.Equal(answer, ZVCContractDataMgr.CanTryContract(user, contract, ContractCostType.Ticket, 10));
    }
}
