namespace Veltrane.LocalServer.Tests;

public class HostingTests
{
    const ZVM_ERROR_CODE Ok = ZVM_ERROR_CODE.NEC_OK;

    [Fact]
    public async Task Commands_reach_the_battle_and_refusals_name_the_card()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        Assert.Equal(Ok, await mara.Load());
        var team = mara.Game!.m_ZVMGameTeamDataA;
        var card = team.m_DeckData.GetListUnitDeck(0);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_GAME_NOT_IN_PLAY, (await Deploy(card, 0)).Code);

        await mara.Start();
        Assert.IsType<ZVMPacket_GAME_START_NOT>(mara.Told[0]);
        await mara.Wait(5);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST, (await Deploy(card, float.NaN)).Code);
        Assert.Equal((ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_RESPAWN_ACK_UNIT_NULL, 5), await Deploy(5, 0));
        Assert.Equal((Ok, card), await Deploy(card, 0));
        // This one comes by itself, after a combo.
        var order = await mara.Ask<ZVMPacket_GAME_TACTICAL_COMMAND_ACK>(new ZVMPacket_GAME_TACTICAL_COMMAND_REQ { TCID = 4 });
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST, order.errorCode);
        await mara.Wait(2);
        var body = team.GetUnitDataByUnitUID(card)!.m_listGameUnitUID[0];
        Assert.Contains(Bodies(mara.Packs.Select(static pack => pack.gameSyncDataPack!)), uid => uid == body);

        await mara.Ask<ZVMPacket_GAME_PAUSE_ACK>(new ZVMPacket_GAME_PAUSE_REQ { isPause = true });
        Assert.Equal(0, await GameTimeIn(4));
        await mara.Ask<ZVMPacket_GAME_PAUSE_ACK>(new ZVMPacket_GAME_PAUSE_REQ { isPause = false });
        Assert.InRange(await GameTimeIn(4), 3.9, 4.9);
        await mara.Ask<ZVMPacket_GAME_SPEED_2X_ACK>(new ZVMPacket_GAME_SPEED_2X_REQ { gameSpeedType = ZVM_GAME_SPEED_TYPE.NGST_3 });
        Assert.InRange(await GameTimeIn(4), 8.3, 9.3);

        var ship = team.m_MainShip!;
        var skill = ZVMShipSkillManager.GetShipSkillTempletByIndex(ZVMUnitManager.GetUnitTempletBase(ship)!, 0)!;
        var fire = new ZVMPacket_GAME_SHIP_SKILL_REQ { gameUnitUID = ship.m_listGameUnitUID[0], shipSkillID = skill.m_ShipSkillID };
        await mara.Wait(3);
        Assert.Equal(Ok, (await mara.Ask<ZVMPacket_GAME_SHIP_SKILL_ACK>(fire)).errorCode);

        Assert.Equal(Ok, (await mara.Ask<ZVMPacket_GAME_GIVEUP_ACK>(new ZVMPacket_GAME_GIVEUP_REQ())).errorCode);
        Assert.True(await mara.PlayToEnd() is { giveup: true, win: false, dungeonClearData: null });
        await mara.Load();
        Assert.Equal(ZVM_GAME_SPEED_TYPE.NGST_3, (await mara.Start()).m_ZVM_GAME_SPEED_TYPE);
        Assert.Empty(server.Errors);

        async Task<(ZVM_ERROR_CODE Code, long Card)> Deploy(long uid, float x)
        {
            var reply = await mara.Ask<ZVMPacket_GAME_RESPAWN_ACK>(new ZVMPacket_GAME_RESPAWN_REQ { unitUID = uid, respawnPosX = x });
            return (reply.errorCode, reply.unitUID);
        }

        async Task<double> GameTimeIn(int seconds)
        {
            var before = mara.Packs.Last().gameTime;
            await mara.Wait(seconds);
            return mara.Packs.Last().gameTime - before;
        }
    }

    [Fact]
    public async Task Battle_goes_the_same_way_whatever_runs_beside_it()
    {
        Assert.Equal(await Record(withNeighbour: false), await Record(withNeighbour: true));

        static async Task<byte[]> Record(bool withNeighbour)
        {
            using var server = await Fighter.StartServer();
            using var mara = await Fighter.Join(server);
            using var nils = await Fighter.Join(server, "nils");
            if (withNeighbour)
            {
                await nils.Load();
                await nils.Start(isAuto: true);
            }

            return (await mara.Fight()).gameRecord!.ToBytes();
        }
    }

    [Fact]
    public async Task Battle_waits_for_a_lost_player_and_pays_once()
    {
        using var server = await Fighter.StartServer();
        using var lost = await Fighter.Join(server);
        await lost.Load();
        await lost.Start(isAuto: true);
        await lost.Wait(12);
        await lost.Ask<ZVMPacket_GAME_PAUSE_ACK>(new ZVMPacket_GAME_PAUSE_REQ { isPause = true });

        using var back = await Fighter.Join(server);
        await back.Wait(600);
        Assert.Equal(lost.Game!.m_GameUID, back.Game!.m_GameUID);
        Assert.Empty(back.Packs);
        Assert.True((await back.Start(isAuto: true)).m_bPause);
        var field = Assert.IsType<ZVMPacket_GAME_INTRUDE_START_NOT>(back.Told[0]);
        Assert.InRange(field.gameTime, 12, 14);
        Assert.True(Bodies([field.gameSyncDataPack!]).Count() > 1);
        await back.Ask<ZVMPacket_GAME_PAUSE_ACK>(new ZVMPacket_GAME_PAUSE_REQ { isPause = false });
        Assert.True((await back.PlayToEnd()).win);
        await back.AssertRecordIsTheServers();
    }

    [Fact]
    public async Task Battle_in_real_time_needs_no_steps()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        await mara.Load();
        await mara.Start(isAuto: true);
        await server.Tell("speed 100");
        Assert.True((await mara.Ask<ZVMPacket_GAME_END_NOT>(new ZVMPacket_CONNECT_CHECK_REQ())).win);
    }

    [Fact]
    public async Task Match_starts_when_both_have_loaded_and_ends_for_all()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        using var nils = await Fighter.Join(server, "nils");
        using var watcher = await Fighter.Join(server, "olga");
        await server.Tell("match mara nils");
        await mara.Start();
        await mara.Wait(5);
        Assert.IsType<ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT>(Assert.Single(mara.Told));

        await nils.Start(isAuto: true);
        await nils.Wait(10);
        await watcher.Start();
        Assert.Contains(watcher.Told, static one => one is ZVMPacket_GAME_INTRUDE_START_NOT);
        foreach (var one in new[] { mara, watcher })
        {
            Assert.NotEqual(Ok, (await one.Ask<ZVMPacket_GAME_PAUSE_ACK>(new ZVMPacket_GAME_PAUSE_REQ { isPause = true })).errorCode);
        }

        Assert.NotEqual(Ok, (await mara.Ask<ZVMPacket_GAME_EMOTICON_ACK>(new ZVMPacket_GAME_EMOTICON_REQ { emoticonID = 999 })).errorCode);
        await mara.Ask<ZVMPacket_GAME_EMOTICON_ACK>(new ZVMPacket_GAME_EMOTICON_REQ { emoticonID = 3 });
        await nils.Ask<ZVMPacket_GAME_GIVEUP_ACK>(new ZVMPacket_GAME_GIVEUP_REQ());
        Assert.True(await nils.PlayToEnd() is { giveup: true, pvpResultData.result: PVP_RESULT.LOSE });
        Assert.True(await mara.PlayToEnd() is { giveup: false, win: true, pvpResultData.result: PVP_RESULT.WIN });
        Assert.Null((await watcher.PlayToEnd()).pvpResultData);
        Assert.Equal(mara.User.m_UserUID, Assert.Single(watcher.Told.OfType<ZVMPacket_GAME_EMOTICON_NOT>()).senderUserUID);
        Assert.Empty(server.Errors);
    }

    static IEnumerable<short> Bodies(IEnumerable<ZVMGameSyncDataPack> packs) =>
        packs
            .SelectMany(static pack => pack.m_listGameSyncData)
            .SelectMany(static record => record.m_ZVMGameSyncData_Unit)
            .Select(static unit => unit.m_ZVMGameUnitSyncData!.m_GameUnitUID);
}
