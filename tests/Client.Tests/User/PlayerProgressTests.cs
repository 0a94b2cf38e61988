/*
 * Checks what follows when a player's record changes: buffs that expire, rewards that arrive and a
 * ship that is removed. PlayerProgress.Follow connects the model's static callbacks, and a
 * recording host takes the place of the connection, so tests can count the packets sent. Host and
 * callbacks are static and are set before each test; Dispose clears the callbacks again.
 */
namespace Veltrane.Client.Tests;

public sealed class PlayerProgressTests : IDisposable
{
    readonly RecordingHost host = new();
    readonly ZVMUserData user = new();

    public PlayerProgressTests()
    {
        ZVCPacketSender.Host = host;
        PlayerProgress.Follow();
    }

    public void Dispose()
    {
        (ModelCallbacks.UserLevelChanged, ModelCallbacks.ContentsMayUnlock) = (null, null);
        (ModelCallbacks.PlayerChanged, ModelCallbacks.RewardArrives) = (null, null);
        ZVCContentManager.SetLevelChanged(false);
    }

    [Fact]
    public void What_ran_out_is_taken_away_and_the_server_asked_once()
    {
        var notices = 0;
        user.dOnCompanyBuffUpdate += _ => notices++;
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        // Buffs 1 and 3 ended a minute and a day ago, buff 2 has a minute left, so only 2 may
        // remain.
        user.m_companyBuffDataList = [new(1, now.AddMinutes(-1).Ticks), new(2, now.AddMinutes(1).Ticks), new(3, now.AddDays(-1).Ticks)];

        ZVCCompanyBuff.RemoveExpiredBuffs(user);
        // Nothing is expired any more on this second call, so it must neither send another request
        // nor raise another notice.
        ZVCCompanyBuff.RemoveExpiredBuffs(user);

        Assert.Equal(2, Assert.Single(user.m_companyBuffDataList).Id);
        Assert.IsType<ZVMPacket_REFRESH_COMPANY_BUFF_REQ>(Assert.Single(host.Sent));
        Assert.Equal(1, notices);
    }

    [Fact]
    public void Emoticons_of_rewards_join_those_that_the_server_told()
    {
        // Until the server has told its list, an emoticon from a reward is not kept. That is why 3
        // is missing at the end as well, while 4, which comes after SetData, joins 1.
        ZVCEmoticonManager.m_bReceivedEmoticonData = false;
        user.GetReward(new ZVMRewardData { emoticonList = [3] });
        Assert.False(ZVCEmoticonManager.HasEmoticon(3));

        ZVCEmoticonManager.SetData(new(), [1]);
        user.GetReward(new ZVMRewardData { emoticonList = [4] });
        Assert.Equal([1, 4], ZVCEmoticonManager.m_hsEmoticonCollection.Order());
    }

    [Fact]
    public void Only_who_joins_for_the_first_time_is_presented_as_new()
    {
        // Unit 1 is already in the collection, so gaining it again is nothing new. Unit 2 and
        // operator 3 are not, and count as first.
        user.m_ArmyData.m_illustrateUnit = [1];
        user.GetReward(
            new ZVMRewardData { unitDataList = [new() { m_UnitID = 1 }, new() { m_UnitID = 2 }], operatorList = [new() { id = 3 }] }
        );
        Assert.Equal([false, true, true], new[] { 1, 2, 3 }.Select(ZVCUIGameResultGetUnit.HaveFirstGetUnit));
    }

    [Fact]
    public void A_choice_of_modules_goes_with_its_ship()
    {
        user.m_ArmyData.m_dicMyShip[5] = new() { m_UnitUID = 5 };
        // The pending choice belongs to ship 5, so removing that ship must also send the
        // cancellation.
        user.m_ShipCmdModuleCandidate = new() { shipUid = 5 };

        user.m_ArmyData.RemoveShip(5);

        Assert.IsType<ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ>(Assert.Single(host.Sent));
    }
}
