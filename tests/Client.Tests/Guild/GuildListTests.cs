/*
 * Checks that guild lists are matched to their requests by order. The answers carry no list type,
 * so the first must land among the requests sent and the second among the invitations received.
 */
namespace Veltrane.Client.Tests;

public class GuildListTests
{
    [Fact]
    public void Lists_asked_for_at_once_are_told_apart()
    {
        ZVCPacketSender.Host = new RecordingHost();
        ZVCGuildManager.Send_GUILD_LIST_REQ(GuildListType.SendRequest);
        ZVCGuildManager.Send_GUILD_LIST_REQ(GuildListType.ReceiveInvite);

        ZVCGuildManager.OnRecv(new ZVMPacket_GUILD_LIST_ACK { list = [new() { guildUid = 1 }] });
        ZVCGuildManager.OnRecv(new ZVMPacket_GUILD_LIST_ACK { list = [new() { guildUid = 2 }] });

        Assert.True(ZVCGuildManager.AlreadyRequested(1));
        Assert.True(ZVCGuildManager.AlreadyInvited(2));
    }
}
