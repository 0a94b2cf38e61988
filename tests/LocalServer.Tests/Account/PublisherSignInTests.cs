namespace Veltrane.LocalServer.Tests;

public class PublisherSignInTests
{
    [Fact]
    public async Task A_ticket_opens_one_account_of_one_edition_once_and_soon()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN, (await SignIn(client, "guess")).errorCode);

        var ticket = await Ticket(server, "steam nora");
        var login = await SignIn(client, ticket);
        using var player = server.Connect();
        Assert.Equal("nora", (await player.Join(login.accessToken)).userData!.m_UserNickName);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN, (await SignIn(client, ticket)).errorCode);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN, (await SignIn(client, await Ticket(server, "jppc nora"))).errorCode);

        ticket = await Ticket(server, "steam nora");
        await server.Tell("clock 301");
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN, (await SignIn(client, ticket)).errorCode);
    }

    [Fact]
    public async Task Neither_passwords_nor_publishers_open_what_is_the_others()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        await client.Login("mara");
        Assert.Equal(
            ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_PASSWORD,
            (await SignIn(client, await Ticket(server, "steam mara"))).errorCode
        );

        await SignIn(client, await Ticket(server, "steam nora"));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_PASSWORD, (await client.Login("nora", "")).errorCode);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, (await SignIn(client, await Ticket(server, "steam nora"))).errorCode);
    }

    static Task<string> Ticket(RunningServer server, string whose) => server.Tell($"ticket {whose}");

    static Task<ZVMPacket_LOGIN_ACK> SignIn(TestClient client, string ticket) =>
        client.Ask<ZVMPacket_LOGIN_ACK>(new ZVMPacket_STEAM_LOGIN_REQ { protocolVersion = 819, accessToken = ticket });
}
