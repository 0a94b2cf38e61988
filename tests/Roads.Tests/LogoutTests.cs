/*
 * Checks that signing out drops what belonged to the player. The test signs the first account out
 * and takes a KeptState snapshot as the baseline, then signs a second one in, plants marked values
 * in many managers with LeaveTraces, signs out again and compares. A line found in one snapshot
 * and not in the other fails the test, apart from those of the arena's opponents.
 */
namespace Veltrane.Roads.Tests;

public sealed class LogoutTests
{
    /// <summary>
    /// The marker ids are chosen to stand out, so that a leftover line in the failure message shows
    /// which planted value it came from.
    /// </summary>
    const long Guild = 77;
    const long Mate = 4242;
    const long Raid = 9;
    const int Marker = 987_654;

    /// <summary>The arena's opponents wait for whom they were drawn for, and only then go.</summary>
    const string OpponentsOwner = "asyncUserUID";

    [Fact]
    public Task A_second_account_leaves_nothing_behind() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                road.Server.Tell($"sample rookie");
                SignOut(road);
                // Taken after a sign-out and not at the start, so both snapshots show the same
                // situation: the login scene with nobody signed in.
                var before = KeptState.Take();

                // The stored login id decides who signs in next; the nickname check below proves
                // that the account has really changed.
                StoredSettings.Store.SetString(ZVCPMNone.AuthNone.LoginIdKey, "rookie");
                road.SignIn();
                Assert.Equal("rookie", road.User.m_UserNickName);
                LeaveTraces(road);
                SignOut(road);

                // What is named here needs a [DropsPlayer] method in its class. Machinery that serves any player is for KeptState to skip.
                var after = KeptState.Take();
                // Both directions count: a value that stayed appears only in `after`, one that was
                // lost or altered also in `before`. Except works on sets, so a change in how often
                // the same line occurs goes unnoticed.
                var rest = after.Except(before).Concat(before.Except(after)).Where(static line => !line.Contains(OpponentsOwner)).ToList();
                Assert.True(rest is [], string.Join('\n', rest.Take(20)));
            }
        );

    /// <summary>
    /// Returns once the login scene is there, so a snapshot taken next does not catch the game
    /// halfway out.
    /// </summary>
    static void SignOut(Road road)
    {
        road.Click("Options");
        road.Click("AccountTab");
        road.Click("Sign out");
        road.Click("OK");
        road.Expect("SI_DP_QOB_LOGOUT_SUCCESS");
        road.Click("OK");
        road.WaitScene(ZVM_SCEN_ID.NSI_LOGIN);
    }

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
