using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class FriendTests
{
    [Fact]
    public async Task Two_players_become_friends_and_part_again()
    {
        using var server = new RunningServer();
        using var mara = await server.Join("mara");
        using var nils = await server.Join("nils");
        var (maraCode, nilsCode) = (await Code(server, "mara"), await Code(server, "nils"));

        Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_FRIEND_REQUEST_ACK>(Ask(nilsCode))).errorCode);
        var asked = Assert.IsType<ZVMPacket_FRIEND_REQUEST_NOT>(await nils.Next());
        Assert.Equal(
            ("mara", maraCode),
            (asked.friendProfileData.commonProfile.nickname, asked.friendProfileData.commonProfile.friendCode)
        );
        // The two cross.
        Assert.Equal(NEC_FAIL_FRIEND_HAS_RECEIVED_REQUEST, (await nils.Ask<ZVMPacket_FRIEND_REQUEST_ACK>(Ask(maraCode))).errorCode);

        var accept = new ZVMPacket_FRIEND_ACCEPT_REQ { friendCode = maraCode, isAllow = true };
        Assert.Equal(NEC_OK, (await nils.Ask<ZVMPacket_FRIEND_ACCEPT_ACK>(accept)).errorCode);
        Assert.True(Assert.IsType<ZVMPacket_FRIEND_ACCEPT_NOT>(await mara.Next()).isAllow);
        // A second click.
        Assert.Equal(NEC_FAIL_FRIEND_ACCEPT_NOT_IN_RECEIVE_LIST, (await nils.Ask<ZVMPacket_FRIEND_ACCEPT_ACK>(accept)).errorCode);
        Assert.Equal([nilsCode], await List(mara, ZVM_FRIEND_LIST_TYPE.FRIEND));
        Assert.Equal([maraCode], await List(nils, ZVM_FRIEND_LIST_TYPE.FRIEND));

        Assert.Equal(
            NEC_OK,
            (await nils.Ask<ZVMPacket_FRIEND_BLOCK_ACK>(new ZVMPacket_FRIEND_BLOCK_REQ { friendCode = maraCode })).errorCode
        );
        Assert.Equal(nilsCode, Assert.IsType<ZVMPacket_FRIEND_DELETE_NOT>(await mara.Next()).friendCode);
        Assert.Empty(await List(mara, ZVM_FRIEND_LIST_TYPE.FRIEND));
        Assert.Equal(NEC_FAIL_FRIEND_REQUEST_IS_BLOCKER, (await mara.Ask<ZVMPacket_FRIEND_REQUEST_ACK>(Ask(nilsCode))).errorCode);

        // A request ends with the block, and no longer waits for an answer.
        var stranger = await server.Do(static server => server.People.Companies[0]);
        await server.Tell($"ask {stranger.Nickname} nils");
        await nils.Hear<ZVMPacket_FRIEND_REQUEST_NOT>();
        nils.Send(new ZVMPacket_FRIEND_BLOCK_REQ { friendCode = stranger.Uid });
        Assert.Equal(stranger.Uid, (await nils.Hear<ZVMPacket_FRIEND_CANCEL_REQUEST_NOT>()).friendCode);
        Assert.Equal(NEC_OK, (await nils.Hear<ZVMPacket_FRIEND_BLOCK_ACK>()).errorCode);
        Assert.Empty(server.Errors);
    }

    /// <summary>Also while the server is off, and the same way whenever it is tried.</summary>
    [Fact]
    public async Task Companies_answer_within_a_day()
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        try
        {
            long[] asked;
            using (var server = new RunningServer(folder))
            {
                using var mara = await server.Join();
                asked = [.. await server.Do(static server => server.People.Companies.Take(20).Select(static one => one.Uid).ToArray())];
                foreach (var code in asked)
                {
                    Assert.Equal(NEC_OK, (await mara.Ask<ZVMPacket_FRIEND_REQUEST_ACK>(Ask(code))).errorCode);
                }

                Assert.Equal(asked, await List(mara, ZVM_FRIEND_LIST_TYPE.SEND_REQUEST));
            }

            using (var server = new RunningServer(folder))
            {
                await server.Tell("clock 90000");
                using var mara = await server.Join();
                Assert.Empty(await List(mara, ZVM_FRIEND_LIST_TYPE.SEND_REQUEST));
                Assert.InRange((await List(mara, ZVM_FRIEND_LIST_TYPE.FRIEND)).Count, 15, 19);
                Assert.Empty(server.Errors);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static ZVMPacket_FRIEND_REQUEST_REQ Ask(long code) => new() { friendCode = code };

    static Task<long> Code(RunningServer server, string account) => server.With(account, static player => player.Uid);

    static async Task<List<long>> List(TestClient client, ZVM_FRIEND_LIST_TYPE type) =>
        (await client.Ask<ZVMPacket_FRIEND_LIST_ACK>(new ZVMPacket_FRIEND_LIST_REQ { friendListType = type })).list.ConvertAll(
            static friend => friend.commonProfile.friendCode
        );
}
