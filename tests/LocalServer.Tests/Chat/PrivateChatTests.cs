using ClientPacket.Chat;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class PrivateChatTests
{
    [Fact]
    public async Task Friends_write_to_each_other_and_nobody_else_does()
    {
        using var server = new RunningServer();
        using var mara = await server.Join("mara");
        var nilsUid = await server.Do(static server => server.Players.Add("nils", "").Uid);
        var maraUid = await server.With("mara", static player => player.Uid);
        Assert.Equal(NEC_FAIL_PRIVATE_CHAT_INVALID_USER_UID, (await Refused("Hello")).errorCode);
        await server.Tell("ask nils mara");
        await server.Tell("accept mara nils");
        Assert.IsType<ZVMPacket_FRIEND_REQUEST_NOT>(await mara.Next());

        // The echo comes first.
        mara.Send(To("<size=99> <3"));
        Assert.Equal("<size=99> <3", Assert.IsType<ZVMPacket_PRIVATE_CHAT_NOT>(await mara.Next()).message.message);
        Assert.Equal(1, Assert.IsType<ZVMPacket_PRIVATE_CHAT_ACK>(await mara.Next()).messageUid);
        await server.Tell("write nils mara See you at the harbour");
        Assert.Equal(2, Assert.IsType<ZVMPacket_PRIVATE_CHAT_NOT>(await mara.Next()).message.messageUid);
        foreach (var text in (string[])["  ", new('a', 71), "two\nlines"])
        {
            Assert.Equal(NEC_FAIL_INVALID_REQUEST, (await Refused(text)).errorCode);
        }

        var all = await mara.Ask<ZVMPacket_PRIVATE_CHAT_ALL_LIST_ACK>(new ZVMPacket_PRIVATE_CHAT_ALL_LIST_REQ());
        Assert.Equal("See you at the harbour", Assert.Single(all.friends).lastMessage.message);
        var whole = await mara.Ask<ZVMPacket_PRIVATE_CHAT_LIST_ACK>(new ZVMPacket_PRIVATE_CHAT_LIST_REQ { userUid = nilsUid });
        Assert.Equal([maraUid, nilsUid], whole.messages.Select(static message => message.commonProfile.userUid));

        await server.Tell("block nils mara");
        Assert.IsType<ZVMPacket_FRIEND_DELETE_NOT>(await mara.Next());
        Assert.Equal(NEC_FAIL_PRIVATE_CHAT_BLOCK_USER_UID, (await Refused("Why?")).errorCode);
        Assert.Empty(server.Errors);

        ZVMPacket_PRIVATE_CHAT_REQ To(string text) => new() { userUid = nilsUid, message = text };
        Task<ZVMPacket_PRIVATE_CHAT_ACK> Refused(string text) => mara.Ask<ZVMPacket_PRIVATE_CHAT_ACK>(To(text));
    }

    [Fact]
    public async Task Companies_write_back_once_and_not_to_those_they_have_blocked()
    {
        using var server = new RunningServer();
        using var mara = await server.Join("mara");
        var (uid, name) = await server.Do(static server => (server.People.Companies[0].Uid, server.People.Companies[0].Nickname));
        await server.Tell($"ask mara {name}");
        await server.Tell($"accept {name} mara");
        await Write("Hello!");
        await Write("Are you there?");
        await server.Tell("clock 2");
        Assert.Equal([false, false], await Talk());
        await server.Tell("clock 20");
        Assert.Equal([false, false, true], await Talk());
        await server.Tell("clock 600");
        Assert.Equal(3, (await Talk()).Count);

        await Write("Thank you");
        await server.Tell($"block {name} mara");
        await server.Tell("clock 60");
        Assert.Equal([false, false, true, false], await Talk());
        Assert.Empty(server.Errors);

        Task Write(string text) => server.Tell($"write mara {name} {text}");
        async Task<List<bool>> Talk()
        {
            mara.Send(new ZVMPacket_PRIVATE_CHAT_LIST_REQ { userUid = uid });
            while (true)
            {
                // Notices of what was said stand before it.
                if (await mara.Next() is ZVMPacket_PRIVATE_CHAT_LIST_ACK talk)
                {
                    return talk.messages.ConvertAll(message => message.commonProfile.userUid == uid);
                }
            }
        }
    }

    [Theory]
    [InlineData("hi there", ChatMood.Greeting)]
    [InlineData("Hello, are you awake?", ChatMood.Question)]
    [InlineData("thanks for that", ChatMood.Thanks)]
    [InlineData("His ship is late", ChatMood.Other)]
    [InlineData("안녕하세요!", ChatMood.Greeting)]
    [InlineData("내일 같이 갈까요", ChatMood.Question)]
    [InlineData("정말 고맙습니다", ChatMood.Thanks)]
    public void An_answer_fits_what_was_said(string text, ChatMood mood) =>
        Assert.Equal(mood, ChatMoods.Of(new ChatLine(1, 1, default, text, 0)));
}
