namespace Veltrane.LocalServer.Tests;

public class RegionalPublisherTests
{
    [Fact]
    public async Task Its_players_are_asked_once_a_month_and_redeem_coupons_at_once()
    {
        using var server = new RunningServer();
        await server.Tell("sample veteran");
        using var client = server.Connect();
        var login = await client.Ask<ZVMPacket_PIRREK_LOGIN_ACK>(
            new ZVMPacket_PIRREK_LOGIN_REQ { protocolVersion = 819, tokenData = await server.Tell("ticket pirrek veteran") }
        );
        using var player = server.Connect();
        var joined = await player.Join(login.accessToken);
        Assert.Equal($"PK{joined.userData!.m_UserUID}", joined.pirrekUserData.userId);

        var survey = Assert.Single((await player.Hear<ZVMPacket_SURVEY_UPSERT_NOT>()).surveyInfos);
        var answer = new ZVMPacket_SURVEY_COMPLETE_REQ { surveyId = survey.surveyId };
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await player.Ask<ZVMPacket_SURVEY_COMPLETE_ACK>(answer)).errorCode);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_SURVEY_COMPLETE, (await player.Ask<ZVMPacket_SURVEY_COMPLETE_ACK>(answer)).errorCode);

        var coupon = new ZVMPacket_PIRREK_USE_COUPON_REQ2 { couponCode = " goodmorning ", pirrekServerId = 1 };
        var redeemed = await player.Ask<ZVMPacket_PIRREK_USE_COUPON_ACK>(coupon);
        Assert.Equal(300, Assert.Single(redeemed.rewardData!.MiscItemDataList).TotalCount);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_COUPON_ALREADY_USED, (await player.Ask<ZVMPacket_PIRREK_USE_COUPON_ACK>(coupon)).errorCode);
    }
}
