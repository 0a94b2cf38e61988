using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class BarTests
{
    const int Token = 601;

    [Fact]
    public async Task Drinks_cost_their_ingredients_and_the_day_pays_for_the_one_it_asks_for_until_it_has_had_enough()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        var drinks = ZVMEventBarTemplet.List;

        // Nobody else's drink, no number that is none, and nothing for what the player lacks.
        Assert.Equal(NEC_FAIL_EVENT_BAR_TEMPLET_NOT_EXIST, (await Mix(Token, 1)).errorCode);
        Assert.NotEqual(NEC_OK, (await Mix(drinks[0].Key, -1)).errorCode);
        Assert.NotEqual(NEC_OK, (await Mix(drinks[0].Key, 301)).errorCode);
        Assert.Equal(300, await Count(drinks[0].MaterialItemId01));

        foreach (var drink in drinks)
        {
            Assert.Equal(NEC_OK, (await Mix(drink.Key, 10)).errorCode);
        }

        var codes = new List<ZVM_ERROR_CODE>();
        var tokens = await Count(Token);
        foreach (var drink in drinks)
        {
            for (var i = 0; i < 4; i++)
            {
                codes.Add(await Serve(drink.Key));
            }
        }

        Assert.Equal(3, codes.Count(static code => code == NEC_OK));
        Assert.Equal(1, codes.Count(static code => code == NEC_FAIL_EVENT_BAR_DAILY_REWARD_END));
        Assert.Equal(tokens + (3 * drinks[0].DeliveryRewardValue), await Count(Token));

        // The next day asks for another one.
        await server.Tell($"clock {24 * 3600}");
        codes.Clear();
        foreach (var drink in drinks)
        {
            codes.Add(await Serve(drink.Key));
        }

        Assert.Single(codes, NEC_OK);

        async Task<ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_ACK> Mix(int drink, int count) =>
            await client.Ask<ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_ACK>(
                new ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_REQ { cocktailItemId = drink, count = count }
            );

        async Task<ZVM_ERROR_CODE> Serve(int drink) =>
            (
                await client.Ask<ZVMPacket_EVENT_BAR_GET_REWARD_ACK>(new ZVMPacket_EVENT_BAR_GET_REWARD_REQ { cocktailItemId = drink })
            ).errorCode;

        Task<long> Count(int item) => server.With("veteran", player => player.User.m_InventoryData.GetCountMiscItem(item));
    }
}
