using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class ShopTests : IAsyncLifetime
{
    const int Credits = 3003;
    const int DailyCoffee = 3006;
    const int FirstHires = 2003;
    const int Room404 = 2004;
    const int CrateToOrder = 2101;
    const int LevelThirtyEngine = 3207;
    const int SecondChainStep = 6002;
    const int SecondFloat = 9102;
    const int ForMoney = 1001;
    const int FeaturedContract = 102;
    const int ContractTicket = 1001;

    readonly RunningServer server = new();
    TestClient client = null!;

    public async ValueTask InitializeAsync()
    {
        client = await server.Join();
        await Change(static player => player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_QUARTZ, 20_000));
        await Change(static player => player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_CREDIT, 100_000));
        await Change(static player => player.Grant(ZVM_REWARD_TYPE.RT_MISC, ContractTicket, 20));
    }

    public ValueTask DisposeAsync()
    {
        client.Dispose();
        server.Dispose();
        return default;
    }

    [Fact]
    public async Task A_refused_purchase_costs_nothing_and_gives_nothing()
    {
        await Change(static player => player.User.m_ArmyData.m_MaxUnitCount = player.User.m_ArmyData.GetCurrentUnitCount());
        (int Product, int Count, List<int> Choices, ZVM_ERROR_CODE Error)[] cases =
        [
            (Credits, 0, [], NEC_FAIL_INVALID_ITEM_COUNT),
            (Credits, -1, [], NEC_FAIL_INVALID_ITEM_COUNT),
            (Credits, int.MaxValue, [], NEC_FAIL_INVALID_ITEM_COUNT),
            (Credits, 1000, [], NEC_FAIL_INSUFFICIENT_CASH),
            (DailyCoffee, 4, [], NEC_FAIL_LIMITED_SHOP_COUNT_FAIL),
            (-1, 1, [], NEC_FAIL_INVALID_SHOP_ID),
            (ForMoney, 1, [], NEC_FAIL_INVALID_SHOP_ID),
            (LevelThirtyEngine, 1, [], NEC_FAIL_INVALID_LIMITED_ITEM_UNLOCK),
            (SecondFloat, 1, [], NEC_FAIL_INVALID_LIMITED_ITEM_UNLOCK),
            (SecondChainStep, 1, [], ZVE_FAIL_SHOP_INVALID_CHAIN_TAB),
            (CrateToOrder, 1, [0], NEC_FAIL_CUSTOM_PACKAGE_INVALID_SELECTION_DATA),
            (CrateToOrder, 1, [0, 99], NEC_FAIL_CUSTOM_PACKAGE_INVALID_SELECTION_DATA),
            (Room404, 1, [], NEC_FAIL_ARMY_FULL),
        ];
        var before = await Belongings();
        foreach (var (product, count, choices, error) in cases)
        {
            Assert.Equal((product, count, error), (product, count, await Buy(product, count, choices)));
        }

        Assert.Equal(before, await Belongings());
    }

    [Fact]
    public async Task Limits_start_again_and_offers_run_out()
    {
        Assert.Equal(NEC_OK, await Buy(DailyCoffee, 3));
        Assert.Equal(NEC_FAIL_LIMITED_SHOP_COUNT_FAIL, await Buy(DailyCoffee, 1));
        await server.Tell($"clock {TimeSpan.FromDays(15).TotalSeconds}");
        while (await client.Next() is not ZVMPacket_SERVER_TIME_ACK) { }

        Assert.Equal(NEC_OK, await Buy(DailyCoffee, 3));
        Assert.Equal(ZVE_FAIL_SHOP_NOT_EVENT_TIME, await Buy(FirstHires, 1));
    }

    [Fact]
    public async Task A_consumer_package_pays_each_step_once()
    {
        const int LongNights = 2002;
        Task<int> Mails() => server.With("mara", static player => player.Record.Posts.Count);
        Task Spend(int energy) => Change(player => player.Pay(ZVMMain.IMI_ZERODUZE, energy));

        await Change(static player => player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_ZERODUZE, 50_000));
        await Spend(5000);
        Assert.Equal(NEC_OK, await Buy(LongNights, 1));
        var before = await Mails();
        client.HearsMail = true;
        foreach (var (energy, steps) in new[] { (1999, 0), (1, 1), (13_000, 3), (20_000, 4), (5000, 4) })
        {
            await Spend(energy);
            Assert.Equal(before + steps, await Mails());
        }

        for (var told = 0; told < 4; told++)
        {
            await client.Hear<ZVMPacket_POST_ARRIVE_NOT>();
        }
    }

    [Fact]
    public async Task A_refused_recruitment_does_not_count()
    {
        await Change(static player => player.User.m_ArmyData.m_MaxUnitCount = player.User.m_ArmyData.GetCurrentUnitCount() + 9);
        var before = await Belongings();
        Assert.Equal(NEC_FAIL_ARMY_FULL, (await Recruit(10)).errorCode);
        foreach (var count in new[] { 0, -1, 11 })
        {
            Assert.Equal(NEC_FAIL_CONTRACT_INVALID_CONTRACT_COUNT, (await Recruit(count)).errorCode);
        }

        Assert.Equal(before, await Belongings());
        Assert.Equal(9, (await Recruit(9)).contractState.totalUseCount);
    }

    [Fact]
    public async Task The_featured_unit_comes_at_the_latest_when_the_count_is_full()
    {
        const int Suna = 1006;
        await Recruit(1);
        await Change(static player =>
            player.Record.Lobby.contractBonusState.Single().useCount =
                ContractTempletV2.Find(FeaturedContract)!.m_ContractBounsItemReqireCount - 1
        );
        var reply = await Recruit(1);
        Assert.Equal((Suna, 0), (reply.units.Single().m_UnitID, reply.contractBonusState!.useCount));
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 1)]
    public async Task A_contract_that_comes_back_may_count_anew(bool forgets, int tries)
    {
        var contract = ContractTempletV2.Find(FeaturedContract)!;
        await server.Do(_ => contract.m_expireDbData = forgets);
        try
        {
            await Recruit(3);
            await server.Tell($"clock {TimeSpan.FromDays(31).TotalSeconds}");
            while (await client.Next() is not ZVMPacket_SERVER_TIME_ACK) { }

            Assert.Equal(tries, (await Recruit(1)).contractState.totalUseCount);
        }
        finally
        {
            await server.Do(_ => contract.m_expireDbData = false);
        }
    }

    [Fact]
    public Task Draws_follow_the_rates_that_are_shown() =>
        server.Do(static _ =>
        {
            const int Draws = 100_000;
            foreach (var contract in ZVMTempletContainer<ContractTempletV2>.Values)
            {
                var (pool, grades) = (contract.UnitPoolTemplet!, contract.RandomGradeTemplet!);
                var drawn = Enumerable.Range(0, Draws).CountBy(_ => pool.Draw(grades)).ToDictionary();
                pool.CalcFinalRates(grades);
                Assert.Equal(100, pool.UnitTemplets.Sum(static unit => unit.FinalRatePercent), 0.01);
                foreach (var unit in pool.UnitTemplets)
                {
                    // Six standard deviations: chance alone never gets that far.
                    var expected = Draws * unit.FinalRatePercent / 100.0;
                    Assert.Equal(expected, drawn.GetValueOrDefault(unit), 6 * Math.Sqrt(expected));
                }
            }

            return true;
        });

    Task<T> Change<T>(Func<Player, T> work) =>
        server.Do(game =>
        {
            T result = default!;
            game.Changes.Make(() => result = work(game.Players.Find("mara")!));
            return result;
        });

    Task<string> Belongings() =>
        server.With(
            "mara",
            static player => player.User.m_InventoryData.ToBase64() + player.User.m_ArmyData.ToBase64() + player.User.m_ShopData.ToBase64()
        );

    async Task<ZVM_ERROR_CODE> Buy(int product, int count, List<int>? choices = null)
    {
        var request = new ZVMPacket_SHOP_FIX_SHOP_BUY_REQ
        {
            productID = product,
            productCount = count,
            selectIndices = choices ?? [],
        };
        return (await client.Ask<ZVMPacket_SHOP_FIX_SHOP_BUY_ACK>(request)).errorCode;
    }

    Task<ZVMPacket_CONTRACT_ACK> Recruit(int count) =>
        client.Ask<ZVMPacket_CONTRACT_ACK>(
            new ZVMPacket_CONTRACT_REQ
            {
                contractId = FeaturedContract,
                costType = ContractCostType.Ticket,
                count = count,
            }
        );
}
