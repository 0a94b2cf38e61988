using ClientPacket.Pvp;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class RoomTests
{
    static readonly ZVMDeckIndex squad = new(ZVM_DECK_TYPE.NDT_PVP, 0);

    [Fact]
    public async Task Two_play_and_the_third_watches()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Enter(server, "mara");
        using var nils = await Enter(server, "nils");
        using var ada = await Enter(server, "ada");
        Assert.Equal(NEC_OK, (await Create(mara)).errorCode);
        Assert.Equal(NEC_FAIL_PVP_ROOM_NOT_ENOUGH_PLAYER, await Start(mara));
        await Join(nils, mara);
        await Join(ada, mara);
        var room = (await mara.Await<ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT>()).lobbyState;
        room = (await mara.Await<ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT>()).lobbyState;
        Assert.Equal((2, ada.User.m_UserUID), (room.users.Count, Assert.Single(room.observers).profileData.commonProfile.userUid));
        Assert.Equal(NEC_FAIL_PVP_ROOM_USER_ALREADY_EXIST, await Invite(mara, nils));
        Assert.Equal(NEC_FAIL_PVP_ROOM_NOT_HOST_USER, await Start(nils));
        Assert.Equal(NEC_OK, await Start(mara));
        Assert.Equal(NEC_FAIL_PVP_ROOM_INVALID_GAME_STATE, await Start(mara));

        // The others see at once what she changes in her squad.
        var army = mara.User.m_ArmyData;
        var second = army.GetUnitFromUID(army.GetDeckData(squad)!.m_listDeckUnitUID[1])!.m_UnitID;
        await mara.Ask<ZVMPacket_DECK_UNIT_SWAP_ACK>(new ZVMPacket_DECK_UNIT_SWAP_REQ { deckIndex = squad, slotIndexTo = 1 });
        await ada.Wait(1);
        room = ada.Told.OfType<ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT>().Last().lobbyState;
        Assert.Equal(second, room.users[0].deckData!.List[0]!.UnitId);

        Assert.NotEqual(NEC_OK, await GetReady(ada));
        Assert.Equal(NEC_OK, await GetReady(mara));
        Assert.Equal(NEC_OK, await GetReady(nils));
        await mara.Wait(3);
        foreach (var one in (Fighter[])[mara, nils, ada])
        {
            await one.Await<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>();
        }

        // Nobody waits for her, and she can go while the others fight.
        await mara.Start(isAuto: true);
        await nils.Start(isAuto: true);
        Assert.Equal(NEC_OK, await Leave(ada));
        Assert.NotEqual(NEC_OK, await Leave(ada));
        Assert.NotNull((await mara.PlayToEnd()).pvpResultData);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task A_room_outlives_its_guests_but_not_its_host()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Enter(server, "mara");
        using var nils = await Enter(server, "nils");
        Assert.Equal(NEC_FAIL_PVP_ROOM_NOT_EXIST, await Invite(mara, nils));
        await Create(mara);
        Assert.Equal(NEC_FAIL_PVP_ROOM_INVALID_USER_STATE, (await Create(mara)).errorCode);
        await Join(nils, mara);
        Assert.Equal(NEC_OK, await Start(mara));
        Assert.Equal(NEC_OK, await Leave(nils));
        await mara.Wait(1);
        var room = mara.Told.OfType<ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT>().Last().lobbyState;
        Assert.Equal(ZVM_GAME_STATE.NGS_LOBBY_MATCHING, room.gameState);
        Assert.Equal([true, false], room.users.Select(static user => user is not null));

        await Join(nils, mara);
        // To a stage, as good as by the door.
        Assert.Equal(NEC_OK, await mara.Load());
        Assert.Equal(PrivatePvpCancelType.HostWasGone, (await nils.Await<ZVMPacket_PRIVATE_PVP_CANCEL_NOT>()).cancelType);
        Assert.Equal(NEC_OK, (await Create(nils)).errorCode);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task A_draft_is_watched_from_its_beginning()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Enter(server, "mara", canDraft: true);
        using var nils = await Enter(server, "nils", canDraft: true);
        using var ada = await Enter(server, "ada");
        Assert.Equal(
            NEC_FAIL_PVP_ROOM_INVALID_CONFIG,
            (await Create(mara, new() { applyBanUpSystem = true, draftBanMode = true })).errorCode
        );
        Assert.Equal(NEC_OK, (await Create(mara, new() { draftBanMode = true })).errorCode);
        await Join(nils, mara);
        await Join(ada, mara);
        Assert.Equal(NEC_OK, await Start(mara));
        await nils.Await<ZVMPacket_LEAGUE_PVP_ACCEPT_NOT>();
        await ada.Await<ZVMPacket_LEAGUE_PVP_ACCEPT_NOT>();
        Assert.Equal(NEC_OK, await Leave(ada));
        // The draft goes on without her, but not without a player.
        await mara.Wait(5);
        Assert.Empty(mara.Told.OfType<ZVMPacket_PRIVATE_PVP_CANCEL_NOT>());
        Assert.Equal(NEC_OK, await Leave(nils));
        await mara.Await<ZVMPacket_PRIVATE_PVP_CANCEL_NOT>();
        Assert.Empty(server.Errors);
    }

    static async Task<Fighter> Enter(RunningServer server, string accountId, bool canDraft = false)
    {
        var player = await (canDraft ? DraftTests.Enter(server, accountId) : FriendlyTests.Enter(server, accountId));
        await player.Ask<ZVMPacket_UPDATE_PVP_INVITATION_OPTION_ACK>(
            new ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ { value = PrivatePvpInvitation.Everyone }
        );
        return player;
    }

    static Task<ZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK> Create(Fighter host, ZVMPrivateGameConfig? rules = null) =>
        host.Ask<ZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK>(new ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ { config = rules ?? new() });

    static async Task<ZVM_ERROR_CODE> Invite(Fighter host, Fighter guest) =>
        (await host.Ask<ZVMPacket_PVP_ROOM_INVITE_ACK>(new ZVMPacket_PVP_ROOM_INVITE_REQ { friendCode = guest.User.m_UserUID })).errorCode;

    static async Task Join(Fighter guest, Fighter host)
    {
        Assert.Equal(NEC_OK, await Invite(host, guest));
        var answer = await guest.Ask<ZVMPacket_PVP_ROOM_ACCEPT_INVITE_ACK>(
            new ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ { targetUserUid = host.User.m_UserUID, accept = true }
        );
        Assert.Equal(NEC_OK, answer.errorCode);
        // The reply leads into the room, so its data has to be there by then.
        Assert.Equal(1, guest.Told.RemoveAll(static notice => notice is ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT));
    }

    static async Task<ZVM_ERROR_CODE> Start(Fighter host) =>
        (await host.Ask<ZVMPacket_PVP_ROOM_START_GAME_SETTING_ACK>(new ZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ())).errorCode;

    static async Task<ZVM_ERROR_CODE> GetReady(Fighter player) =>
        (await player.Ask<ZVMPacket_PRIVATE_PVP_READY_ACK>(new ZVMPacket_PRIVATE_PVP_READY_REQ { deckIndex = squad })).errorCode;

    static async Task<ZVM_ERROR_CODE> Leave(Fighter player) =>
        (await player.Ask<ZVMPacket_PRIVATE_PVP_EXIT_ACK>(new ZVMPacket_PRIVATE_PVP_EXIT_REQ())).errorCode;
}
