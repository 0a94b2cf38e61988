namespace Veltrane.Roads.Tests;

public sealed class LogoutTests
{
    const long Guild = 77;
    const long Mate = 4242;
    const long Raid = 9;
    const int Marker = 987_654;

    /// <summary>One for each store that lives outside the player's record, which every sign-in replaces.</summary>
    static Dictionary<string, bool> Traces(Road road) =>
        new()
        {
            ["mail"] = ZVCMailManager.GetMailByPostID(Marker) is not null,
            ["tracked mission"] = ZVMMissionManager.GetTrackingMissionTemplet()?.m_MissionID == Marker,
            ["unit missions"] = ZVCUnitMissionManager.GetRewardEnableStepId(Marker, Marker) != 0,
            ["contracts"] = ZVCContractDataMgr.Current.IsHasContractStateData(Marker),
            ["offers"] = ZVCShopManager.GetInstantProduct(Marker) is not null,
            ["event pass"] = ZVCUIEventPass.WeeklyMissionRedDot,
            ["guild"] = ZVCGuildManager.MyGuildData is not null,
            ["co-op"] = ZVCGuildCoopManager.m_KillPoint == Marker,
            ["chat"] = ZVCChatManager.GetUncheckedMessageCount(Guild) > 0,
            ["emoticons"] = ZVCEmoticonManager.HasEmoticon(Marker),
            ["friends"] = ZVCFriendManager.IsFriend(Mate),
            ["banned reviewers"] = ZVCUnitReviewManager.IsBannedUser(Mate),
            ["raids"] = road.Game.GetZVCRaidDataMgr().Find(Raid) is not null,
            ["kills"] = ZVCKillCountManager.CurrentStageKillCount > 0,
            ["profile"] = LeaderBoardSlotData.MakeMySlotData(LeaderBoardType.BT_ACHIEVE, 1, "", bIsGuild: false).frameID == Marker,
        };

    [Fact]
    public Task A_second_account_inherits_nothing_of_the_first() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.Server.Tell($"sample rookie");
                road.Click("Options");
                road.Click("AccountTab");
                LeaveTraces(road);
                Assert.All(Traces(road), static trace => Assert.True(trace.Value, trace.Key));

                road.Click("Sign out");
                road.Click("OK");
                road.Expect("SI_DP_QOB_LOGOUT_SUCCESS");
                road.Click("OK");
                road.WaitScene(ZVM_SCEN_ID.NSI_LOGIN);
                StoredSettings.Store.SetString(ZVCPMNone.AuthNone.LoginIdKey, "rookie");
                road.SignIn();

                Assert.Equal("rookie", road.User.m_UserNickName);
                Assert.All(Traces(road), static trace => Assert.False(trace.Value, trace.Key));
            }
        );

    /// <summary>By hand, with ids that no server sends: whatever is found afterwards has stayed.</summary>
    static void LeaveTraces(Road road)
    {
        var mate = new ZVMCommonProfile { userUid = Mate, friendCode = Mate };
        ZVCMailManager.AddMail([new() { postIndex = Marker, expirationDate = ServerClock.UtcNow.AddDays(1) }], 1);
        ZVMMissionManager.SetTrackingMissionTemplet(new() { m_MissionID = Marker });
        ZVCUnitMissionManager.UpdateRewardEnableMissionData([
            new()
            {
                unitId = Marker,
                missionId = Marker,
                stepId = 1,
            },
        ]);
        ZVCContractDataMgr.Current.UpdateContractState(new() { contractId = Marker });
        ZVCShopManager.SetShopItemList([], [new() { productId = Marker }]);
        ZVCUIEventPass.WeeklyMissionRedDot = true;
        ZVCGuildManager.SetMyGuildData(new() { guildUid = Guild, members = [new() { commonProfile = mate }] });
        ZVCGuildCoopManager.AddMyPoint(GuildDungeonRewardCategory.RANK, Marker);
        ZVCChatManager.OnRecvGuildChatList(Guild, [new() { messageUid = 1, commonProfile = mate }], bRefreshUI: false);
        ZVCEmoticonManager.SetData(new(), [Marker]);
        ZVCFriendManager.AddFriend(new FriendListData { commonProfile = mate });
        ZVCUnitReviewManager.AddBanList(Mate);
        road.Game.GetZVCRaidDataMgr().SetData(new() { raidUID = Raid });
        ZVCKillCountManager.CurrentStageKillCount = 1;
        road.Game.Get_ZVC_SCEN_FRIEND()!.m_UserProfileData = new() { commonProfile = { frameId = Marker } };
    }
}
