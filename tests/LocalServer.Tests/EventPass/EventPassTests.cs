namespace Veltrane.LocalServer.Tests;

public class EventPassTests
{
    [Fact]
    public async Task A_player_who_joins_hears_of_the_running_season()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        await client.Join((await client.Login()).accessToken);

        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await client.Ask<ZVMPacket_EVENT_PASS_ACK>(new ZVMPacket_EVENT_PASS_REQ())).errorCode);
        var isSeason = ZVMEventPassTemplet.Find(1)!.IntervalTemplet.IsValidTime(ServiceTime.Now);
        Assert.Equal(isSeason ? 1 : 0, client.EventPassId);
    }
}
