namespace Veltrane.LocalServer.Tests;

public class AccountLinkTests
{
    [Fact]
    public async Task Two_accounts_become_one_and_lead_to_the_company_that_was_chosen()
    {
        using var server = new RunningServer();
        using var asking = await SignIn(server, "steam", "nora");
        using var asked = await SignIn(server, "jppc", "finn");
        var (nora, finn) = (await Uid(server, "nora"), await Uid(server, "finn"));

        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await Begin(asking, finn)).errorCode);
        var code = (await asking.Hear<ZVMPacket_TESSAL_ACCOUNT_LINK_NOT>()).linkCode!;
        Assert.Equal(8, code.Length);
        Assert.True(
            string.IsNullOrEmpty((await asked.Hear<ZVMPacket_TESSAL_ACCOUNT_LINK_NOT>()).linkCode),
            "only one side is shown the code"
        );
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_INVALID_PRIVATE_CODE, (await Prove(asked, "guess")).errorCode);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await Prove(asked, code.ToLowerInvariant())).errorCode);

        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_REQUESTER, (await Choose(asked, finn)).errorCode);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_SELECT_USERPROFILE, (await Choose(asking, 1001)).errorCode);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await Choose(asking, finn)).errorCode);
        Assert.Equal(finn, (await asked.Hear<ZVMPacket_TESSAL_ACCOUNT_LINK_SUCCESS_NOT>()).selectedUserProfile.commonProfile.userUid);

        foreach (var (edition, account) in new[] { ("steam", "nora"), ("jppc", "finn") })
        {
            using var again = server.Connect();
            var state = await again.Join((await Login(again, server, edition, account)).accessToken);
            Assert.Equal((finn, true), (state.userData!.m_UserUID, state.enableAccountLink));
        }

        Assert.True(File.Exists(Path.Combine(server.StateFolder, "players", $"{nora}.json")), "nothing is deleted");
    }

    [Fact]
    public async Task A_code_ends_with_its_tries_its_time_and_whoever_leaves()
    {
        using var server = new RunningServer();
        using var asking = await SignIn(server, "steam", "nora");
        using var same = await SignIn(server, "steam", "olaf");
        var asked = await SignIn(server, "jppc", "finn");
        var (olaf, finn) = (await Uid(server, "olaf"), await Uid(server, "finn"));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_SAME_PUBLISHER_TYPE, (await Begin(asking, olaf)).errorCode);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_INVALID_PUBLISHER_CODE, (await Begin(asking, 99)).errorCode);

        await Begin(asking, finn);
        for (var tries = 0; tries < 5; tries++)
        {
            await Prove(asked, "guess");
        }

        await asking.Hear<ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT>();
        await Begin(asking, finn);
        await server.Tell("clock 181");
        await asking.Hear<ZVMPacket_SERVER_TIME_ACK>();
        await asked.Hear<ZVMPacket_SERVER_TIME_ACK>();
        await asking.Hear<ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT>();
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_EXIST_LINK_INFO, (await Prove(asked, "late")).errorCode);

        await Begin(asking, finn);
        asked.Dispose();
        await asking.Hear<ZVMPacket_TESSAL_ACCOUNT_LINK_CANCEL_NOT>();
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_STEAM_LINK_NOT_CONNECTED_TARGET, (await Begin(asking, finn)).errorCode);
    }

    static async Task<TestClient> SignIn(RunningServer server, string edition, string account)
    {
        var client = server.Connect();
        await client.Join((await Login(client, server, edition, account)).accessToken);
        return client;
    }

    static async Task<ZVMPacket_LOGIN_ACK> Login(TestClient client, RunningServer server, string edition, string account)
    {
        var ticket = await server.Tell($"ticket {edition} {account}");
        return await client.Ask<ZVMPacket_LOGIN_ACK>(
            edition == "steam"
                ? new ZVMPacket_STEAM_LOGIN_REQ { protocolVersion = 819, accessToken = ticket }
                : new ZVMPacket_MVPC_LOGIN_REQ { protocolVersion = 819, morlenPassport = ticket }
        );
    }

    static Task<long> Uid(RunningServer server, string account) => server.With(account, static player => player.Uid);

    static Task<ZVMPacket_TESSAL_ACCOUNT_LINK_ACK> Begin(TestClient client, long friendCode) =>
        client.Ask<ZVMPacket_TESSAL_ACCOUNT_LINK_ACK>(new ZVMPacket_TESSAL_ACCOUNT_LINK_REQ { friendCode = friendCode });

    static Task<ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK> Prove(TestClient client, string code) =>
        client.Ask<ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_ACK>(new ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ { linkCode = code });

    static Task<ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_ACK> Choose(TestClient client, long uid) =>
        client.Ask<ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_ACK>(
            new ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_REQ { selectedUserUid = uid }
        );
}
