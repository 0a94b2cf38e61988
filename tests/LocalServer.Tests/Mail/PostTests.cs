/*
 * Follows the mails of a new account from listing to claiming, then checks that the rewards were
 * stored. The user data from the first join is the baseline, taken before any claim. A second
 * connection logs in and joins afresh, so its figures come from the server and not from the first
 * client's copy.
 */
namespace Veltrane.LocalServer.Tests;

public class PostTests
{
    [Fact]
    public async Task Mails_are_taken_once_and_their_rewards_are_kept()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        var user = (await client.Join((await client.Login()).accessToken)).userData!;
        // The oldest is the welcome; the first day's two check-ins follow it.
        var post = (await client.Ask<ZVMPacket_POST_LIST_ACK>(new ZVMPacket_POST_LIST_REQ())).postDataList[^1];
        // Paging past the oldest mail gives an empty page, while postCount still reports all
        // three.
        var next = await client.Ask<ZVMPacket_POST_LIST_ACK>(new ZVMPacket_POST_LIST_REQ { lastPostIndex = post.postIndex });
        Assert.Equal((0, 3), (next.postDataList.Count, next.postCount));

        var received = await client.Ask<ZVMPacket_POST_RECEIVE_ACK>(new ZVMPacket_POST_RECEIVE_REQ { postIndex = post.postIndex });
        Assert.Equal((ZVM_ERROR_CODE.NEC_OK, 2), (received.errorCode, received.postCount));
        // Claiming the same index again must fail, or the reward would be paid twice.
        received = await client.Ask<ZVMPacket_POST_RECEIVE_ACK>(new ZVMPacket_POST_RECEIVE_REQ { postIndex = post.postIndex });
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_POST_INVALID_POST_INDEX, received.errorCode);

        using var again = server.Connect();
        var kept = (await again.Join((await again.Login()).accessToken)).userData!;
        Assert.Equal(user.GetCredit() + 20_000, kept.GetCredit());
        Assert.Equal(user.m_ArmyData.m_dicMyUnit.Count + 1, kept.m_ArmyData.m_dicMyUnit.Count);
        Assert.Equal(3, Assert.Single(kept.m_InventoryData.EquipItems.Values).m_Stat.Count);
        Assert.Equal(1, Assert.Single(kept.m_CraftData.GetDicMoldItemData().Values).m_Count);
    }
}
