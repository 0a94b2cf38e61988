/*
 * Tests private matches between two players on a running local server: invitation, lobby,
 * readiness, battle and lost connections. `Enter` gives an account its squads and joins,
 * `Befriend` makes the two friends, and the small helpers each send one request and return its
 * error code. An invitation has to be accepted, or crossed by one from the other side, before
 * `GetReady` can succeed. Endings arrive as cancel notices, which `Hear` takes and checks.
 */
using ClientPacket.Pvp;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class FriendlyTests
{
    /// <summary>
    /// The deck both players bring. Its type matters: a normal deck is refused in a private match.
    /// </summary>
    static readonly ZVMDeckIndex squad = new(ZVM_DECK_TYPE.NDT_PVP, 0);

    [Fact]
    public async Task Two_who_ask_each_other_fight_by_the_rules_of_the_first()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Enter(server, "mara");
        using var nils = await Enter(server, "nils");
        await Befriend(server);
        Assert.Equal(NEC_OK, await Invite(mara, nils, new() { applyAllUnitMaxLevel = true, applyBanUpSystem = true }));
        // This crosses the open invitation from `mara` and counts as consent. The two sets of
        // rules differ on purpose, so that the lobby shows whose were kept.
        Assert.Equal(NEC_OK, await Invite(nils, mara, new() { applyEquipStat = true }));
        // His client has declined by itself, because he was asking.
        Assert.Equal(NEC_OK, await Answer(nils, mara, accepts: false));
        // The match is on although the answer before was a refusal. Level adjustment is true and
        // equipment false, as `mara` asked first.
        var lobby = (await mara.Await<ZVMPacket_PRIVATE_PVP_ACCEPT_NOT>()).lobbyState;
        Assert.Equal((true, false), (lobby.config.applyAllUnitMaxLevel, lobby.config.applyEquipStat));
        await nils.Await<ZVMPacket_PRIVATE_PVP_ACCEPT_NOT>();

        Assert.Equal(NEC_FAIL_PRIVATE_PVP_INVALID_DECK_INDEX, await GetReady(mara, new(ZVM_DECK_TYPE.NDT_NORMAL, 0)));
        Assert.Equal(NEC_OK, await GetReady(mara, squad));
        // Being ready cannot be declared twice; only the fact of the refusal is checked, not its
        // code.
        Assert.NotEqual(NEC_OK, await GetReady(mara, squad));
        // With one player ready, time alone must not start the match. Without this wait the empty
        // result below would prove little.
        await mara.Wait(5);
        Assert.Empty(mara.Told.OfType<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>());
        Assert.Equal(NEC_OK, await GetReady(nils, squad));
        await mara.Wait(3);
        var game = (await mara.Await<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>()).gameData!;
        await nils.Await<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>();
        // Follows from `applyBanUpSystem` in the rules of `mara`; those of `nils` did not set it.
        Assert.NotEmpty(game.m_dicZVMBanData);
        foreach (var team in (ZVMGameTeamData[])[game.m_ZVMGameTeamDataA, game.m_ZVMGameTeamDataB])
        {
            // Only `nils` asked for equipment to count, and his rules were dropped, so neither
            // team brings any.
            Assert.Empty(team.m_ItemEquipData);
            // `throwIfEmpty` keeps a team without units from passing unnoticed.
            Assert.All(
                team.m_listUnitData,
                static unit => Assert.Equal(ZVCExpManager.GetUnitMaxLevel(unit), unit.m_UnitLevel),
                throwIfEmpty: true
            );
        }

        await mara.Start(isAuto: true);
        await nils.Start(isAuto: true);
        var end = (await mara.PlayToEnd()).pvpResultData!;
        Assert.Equal(ZVM_GAME_TYPE.NGT_PVP_PRIVATE, end.history!.GameType);
        // Neither levels nor standing are changed by it.
        Assert.Equal(0, await server.With("mara", static player => player.User.m_PvpData.Score));
        // The history from the result is put into the client's record by hand, because the
        // comparison that follows expects this match on both sides.
        mara.User.m_PrivatePvpHistory.Add(end.history);
        await mara.AssertRecordIsTheServers();
    }

    [Fact]
    public async Task Every_invitation_ends()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Enter(server, "mara");
        var nils = await Enter(server, "nils");
        await Befriend(server);

        // Each block below must bring its invitation to an end, since a second one is refused
        // while the first is open.
        Assert.Equal(NEC_OK, await Invite(mara, nils));
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_WAITING_OTHER_INVITATION, await Invite(mara, nils));
        Assert.Equal(NEC_OK, await Answer(nils, mara, accepts: false));
        Assert.Equal(PrivatePvpCancelType.MyInvitationRejected, await Hear(mara, of: nils));
        // The refusal has used up the invitation, so accepting afterwards finds none from this
        // host.
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_INVALID_TARGET_USER_UID, await Answer(nils, mara, accepts: true));

        await Invite(mara, nils);
        Assert.Equal(NEC_OK, await Cancel(mara));
        Assert.Equal(PrivatePvpCancelType.HostCancelInvitation, await Hear(nils, of: mara));
        // Cancelling works only while an invitation is open, so the second attempt fails.
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_STATE_NOT_JOINED, await Cancel(mara));

        await Invite(mara, nils);
        // Nobody answers, and 13 seconds are enough for the invitation to lapse. The host is told,
        // with the guest's uid.
        await mara.Wait(13);
        Assert.Equal(PrivatePvpCancelType.InvitationTimeout, await Hear(mara, of: nils));

        await Invite(mara, nils);
        // Leaving ends the open invitation, and a new one to the absent player is refused at once.
        nils.Dispose();
        Assert.Equal(PrivatePvpCancelType.OtherPlayerLogout, await Hear(mara, of: nils));
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_TARGET_USER_NOT_CONNECTED, await Invite(mara, nils));
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Nobody_is_asked_against_his_will_or_while_he_is_busy()
    {
        using var server = await Fighter.StartOpenArena();
        using var mara = await Enter(server, "mara");
        using var nils = await Enter(server, "nils");
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_INVALID_TARGET_USER_UID, await Invite(mara, mara));
        // They are not friends yet, and with the setting an account starts with, a stranger's
        // invitation is denied.
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_INVITATION_DENIED, await Invite(mara, nils));
        await Befriend(server);
        // Set after they became friends, to show that this choice shuts out friends as well.
        await Allow(PrivatePvpInvitation.Forbidden);
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_INVITATION_DENIED, await Invite(mara, nils));
        await Allow(PrivatePvpInvitation.Everyone);
        await nils.Ask<ZVMPacket_PVP_GAME_MATCH_ACK>(new ZVMPacket_PVP_GAME_MATCH_REQ { gameType = ZVM_GAME_TYPE.NGT_PVP_RANK });
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_TARGET_ALREADY_ON_MATCHING, await Invite(mara, nils));
        // The search has to be cancelled first, or the next invitations would fail for being on
        // matching and not for the reason under test.
        await nils.Ask<ZVMPacket_PVP_GAME_MATCH_CANCEL_ACK>(new ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ());
        // Too few people for a draft.
        Assert.Equal(NEC_FAIL_DRAFT_PVP_NOT_ENOUGH_UNIT_COUNT, await Invite(mara, nils, new() { draftBanMode = true }));
        // The refused draft invitation must leave nothing open behind it, or this one would have
        // to wait for it.
        Assert.Equal(NEC_OK, await Invite(mara, nils));
        Assert.Empty(server.Errors);

        Task Allow(PrivatePvpInvitation whom) =>
            nils.Ask<ZVMPacket_UPDATE_PVP_INVITATION_OPTION_ACK>(new ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ { value = whom });
    }

    [Fact]
    public async Task Who_loses_the_connection_comes_back_to_the_match_unless_it_takes_too_long()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Enter(server, "mara");
        var nils = await Enter(server, "nils");
        await Befriend(server);
        await Invite(mara, nils);
        Assert.Equal(NEC_OK, await Answer(nils, mara, accepts: true));
        nils.Dispose();
        // The server has to notice the lost connection before time is moved on, so that the 20
        // seconds count as absence.
        await server.UntilGone("nils");
        await mara.Wait(20);

        using (var client = server.Connect())
        {
            var join = await client.Join((await client.Login("nils")).accessToken);
            // Coming back during the lobby yields both the lobby with its two players and the game
            // data.
            Assert.Equal(2, join.pvpGameLobby!.users.Count);
            Assert.NotNull(join.gameData);
            // Together with the earlier 20 seconds this makes 40, more than the 31 that end the
            // match below. No cancel may come, so returning must stop the count of the absence.
            await mara.Wait(20);
            Assert.Empty(mara.Told.OfType<ZVMPacket_PRIVATE_PVP_CANCEL_NOT>());
            client.CloseConnection();
        }

        await server.UntilGone("nils");
        // This time nobody returns. The match is called off, and `mara` is no longer in a room
        // where she could get ready.
        await mara.Wait(31);
        Assert.Equal(PrivatePvpCancelType.OtherPlayerLogout, await Hear(mara, of: nils));
        Assert.Equal(NEC_FAIL_PRIVATE_PVP_NOT_IN_GAME_ROOM, await GetReady(mara, squad));
        Assert.Empty(server.Errors);
    }

    /// <summary>
    /// The account is changed on the server between two joins, so the fighter returned starts with
    /// its squads in place.
    /// </summary>
    internal static async Task<Fighter> Enter(RunningServer server, string accountId)
    {
        using (await Fighter.Join(server, accountId)) { }

        await server.With(
            accountId,
            static player =>
            {
                ArenaSamples.GiveSquads(player.User.m_ArmyData);
                player.User.m_RankOpen = true;
                return true;
            }
        );
        return await Fighter.Join(server, accountId);
    }

    static async Task Befriend(RunningServer server)
    {
        // The order counts: `mara` asks first, then `nils` accepts, which is why the names are
        // swapped in the second command.
        await server.Tell("ask mara nils");
        await server.Tell("accept nils mara");
    }

    /// <summary>
    /// The guest's user uid serves as the friend code. Without `rules`, a config with default
    /// values is sent.
    /// </summary>
    static async Task<ZVM_ERROR_CODE> Invite(Fighter host, Fighter guest, ZVMPrivateGameConfig? rules = null) =>
        (
            await host.Ask<ZVMPacket_PRIVATE_PVP_INVITE_ACK>(
                new ZVMPacket_PRIVATE_PVP_INVITE_REQ { friendCode = guest.User.m_UserUID, config = rules ?? new() }
            )
        ).errorCode;

    static async Task<ZVM_ERROR_CODE> Answer(Fighter guest, Fighter host, bool accepts) =>
        (
            await guest.Ask<ZVMPacket_PRIVATE_PVP_ACCEPT_ACK>(
                new ZVMPacket_PRIVATE_PVP_ACCEPT_REQ { targetUserUid = host.User.m_UserUID, accept = accepts }
            )
        ).errorCode;

    static async Task<ZVM_ERROR_CODE> Cancel(Fighter host) =>
        (await host.Ask<ZVMPacket_PRIVATE_PVP_CANCEL_ACK>(new ZVMPacket_PRIVATE_PVP_CANCEL_REQ())).errorCode;

    static async Task<ZVM_ERROR_CODE> GetReady(Fighter player, ZVMDeckIndex index) =>
        (await player.Ask<ZVMPacket_PRIVATE_PVP_READY_ACK>(new ZVMPacket_PRIVATE_PVP_READY_REQ { deckIndex = index })).errorCode;

    /// <summary>
    /// Waits for a cancel notice and checks that it names `of`, the other player of the pair,
    /// whichever of them caused the ending.
    /// </summary>
    static async Task<PrivatePvpCancelType> Hear(Fighter player, Fighter of)
    {
        var notice = await player.Await<ZVMPacket_PRIVATE_PVP_CANCEL_NOT>();
        Assert.Equal(of.User.m_UserUID, notice.targetUserUid);
        return notice.cancelType;
    }
}
