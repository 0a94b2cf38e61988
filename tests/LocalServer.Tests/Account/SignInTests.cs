namespace Veltrane.LocalServer.Tests;

public class SignInTests
{
    [Fact]
    public async Task New_player_gets_to_the_home_screen()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        var version = await client.Ask<ZVMPacket_CONTENTS_VERSION_ACK>(new ZVMPacket_CONTENTS_VERSION_REQ());
        var login = await client.Login();
        Assert.NotEmpty(version.contentsTag);
        Assert.Equal(
            (version.contentsVersion, string.Join(' ', version.contentsTag)),
            (login.contentsVersion, string.Join(' ', login.contentsTag))
        );

        var state = await client.Join(login.accessToken);
        var user = state.userData!;
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, state.errorCode);
        Assert.False(string.IsNullOrEmpty(state.reconnectKey));
        Assert.True(user.m_ZVMUserDateData.m_RegisterTime <= ServiceTime.UtcNow, "nobody comes from the future, wherever the service is");
        Assert.True(user.m_UserLevel == 1, "the first level leads into the prologue");
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMMain.IsValidDeck(user.m_ArmyData, ZVM_DECK_TYPE.NDT_NORMAL, 0));
        Assert.True(user.m_ArmyData.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, 0)!.CheckAllSlotFilled());
    }

    [Fact]
    public async Task Refuses_who_has_no_right_to_enter()
    {
        using var server = new RunningServer();
        using (await server.Join())
        {
            using var login = server.Connect();
            Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_PASSWORD, (await login.Login(password: "guess")).errorCode);
            Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_ID, (await login.Login(" ")).errorCode);
            Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_LoginReq_PROTOCOL_VERSION_NOT_MATCH, (await login.Login(protocolVersion: 818)).errorCode);

            var token = (await login.Login()).accessToken;
            using var first = server.Connect();
            Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await first.Join(token)).errorCode);
            foreach (var bad in new[] { token, "", null })
            {
                using var intruder = server.Connect();
                Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN, (await intruder.Join(bad)).errorCode);
                var posts = await intruder.Ask<ZVMPacket_POST_LIST_ACK>(new ZVMPacket_POST_LIST_REQ());
                Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN, posts.errorCode);
                Assert.Null(await intruder.Next());
            }
        }

        var files = Directory.GetFiles(server.StateFolder, "*.json", SearchOption.AllDirectories);
        Assert.NotEmpty(files);
        Assert.All(files, static file => Assert.DoesNotContain("secret", File.ReadAllText(file)), throwIfEmpty: true);
    }

    [Fact]
    public async Task Second_client_of_an_account_takes_over()
    {
        using var server = new RunningServer();
        using var first = await server.Join();
        using var second = await server.Join();
        Assert.IsType<ZVMPacket_DUPLICATED_CONNECTED_NOT>(await first.Next());
        Assert.Null(await first.Next());
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await second.Ask<ZVMPacket_POST_LIST_ACK>(new ZVMPacket_POST_LIST_REQ())).errorCode);
    }

    [Fact]
    public async Task Reconnect_key_replaces_the_sign_in()
    {
        using var server = new RunningServer();
        using var lost = server.Connect();
        var key = (await lost.Join((await lost.Login()).accessToken)).reconnectKey;

        using var client = server.Connect();
        var reply = await client.Ask<ZVMPacket_RECONNECT_ACK>(new ZVMPacket_RECONNECT_REQ { reconnectKey = key });
        Assert.Equal("mara", (await client.Join(reply.accessToken)).userData!.m_UserNickName);
        // No notice: the client that came back is the one that was lost.
        Assert.Null(await lost.Next());

        reply = await client.Ask<ZVMPacket_RECONNECT_ACK>(new ZVMPacket_RECONNECT_REQ { reconnectKey = key });
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_RECONNECT_PRESENCE_NOT_FOUND, reply.errorCode);
    }
}
