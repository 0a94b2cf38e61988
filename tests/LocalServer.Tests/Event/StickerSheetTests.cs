namespace Veltrane.LocalServer.Tests;

public class StickerSheetTests
{
    [Fact]
    public async Task The_launchers_players_fetch_a_sheet_each_month_and_nobody_else_does()
    {
        using var server = new RunningServer();
        Assert.Equal(KakaoMissionState.Initialized, (await SignIn())!.state);
        Assert.Equal(KakaoMissionState.Confirmed, (await SignIn(fetches: true))!.state);
        Assert.Equal(KakaoMissionState.Confirmed, (await SignIn())!.state);
        await server.Tell($"clock {(int)TimeSpan.FromDays(32).TotalSeconds}");
        Assert.Equal(KakaoMissionState.Initialized, (await SignIn())!.state);

        using var client = server.Connect();
        using var other = server.Connect();
        Assert.Null((await other.Join((await client.Login("mara")).accessToken)).kakaoMissionData);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_KAKAO_MISSION_OUT_OF_DATE, (await Fetch(other)).errorCode);

        async Task<KakaoMissionData?> SignIn(bool fetches = false)
        {
            using var launcher = server.Connect();
            var login = await launcher.Ask<ZVMPacket_LOGIN_ACK>(
                new ZVMPacket_MVPC_LOGIN_REQ { protocolVersion = 819, morlenPassport = await server.Tell("ticket jppc nora") }
            );
            using var player = server.Connect();
            var joined = await player.Join(login.accessToken);
            return fetches ? (await Fetch(player)).missionData : joined.kakaoMissionData;
        }
    }

    static Task<ZVMPacket_KAKAO_MISSION_REFRESH_STATE_ACK> Fetch(TestClient player) =>
        player.Ask<ZVMPacket_KAKAO_MISSION_REFRESH_STATE_ACK>(new ZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ { eventId = 32 });
}
