/*
 * Checks that enough experience brings the shadow palace tickets by post, and that further
 * experience brings no more.
 */
namespace Veltrane.LocalServer.Tests;

public class OpeningGiftsTests
{
    [Fact]
    public async Task Who_reaches_the_shadow_palace_gets_its_key_once()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        // The clock command has to come before the count on each call, and the tickets of all the
        // posts are added up.
        async Task<long> Keys()
        {
            await server.Tell("clock 1");
            return await server.With(
                "mara",
                static player =>
                    player
                        .Record.Posts.SelectMany(static post => post.items)
                        .Where(static item => item.ID == ZVMMain.IMI_SHADOW_TICKET)
                        .Sum(static item => item.Count)
            );
        }

        Assert.Equal(0, await Keys());
        await server.Tell("give RT_USER_EXP 0 60000");
        var keys = await Keys();
        Assert.True(keys >= ZVMShadowPalaceTemplet.Find(1001)!.STAGE_REQ_ITEM_COUNT);
        // The same experience is given again, so a gift tied to the reward and not to the first
        // arrival would raise the sum.
        await server.Tell("give RT_USER_EXP 0 60000");
        Assert.Equal(keys, await Keys());
    }
}
