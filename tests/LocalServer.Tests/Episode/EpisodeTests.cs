/*
 * Tests what a player pays and receives for stages, scenes and episodes, and how energy comes
 * back. Each test starts its own server and joins as a new client, whose account the tests address
 * as mara. Tell commands set progress, items and the clock, client requests do the buying and
 * claiming, and Held reads the resulting amounts from the server. Repeating a request and
 * comparing amounts shows that things are paid for or paid out once.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class EpisodeTests
{
    const int FirstEpisode = 2;
    /// <summary>
    /// This and the four ids below name stages. Requests that want a dungeon id get it through
    /// Dungeon.
    /// </summary>
    const int EndOfFirstEpisode = 11322;
    const int HardStage = 11351;
    const int SceneStage = 14101;
    const int BoughtStage = 14104;
    const int CaseStage = 18011;

    [Fact]
    public async Task Stages_and_cases_are_bought_once_and_only_when_reached()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        async Task<ZVM_ERROR_CODE> Buy(int id) =>
            (await mara.Ask<ZVMPacket_STAGE_UNLOCK_ACK>(new ZVMPacket_STAGE_UNLOCK_REQ { stageId = id })).errorCode;
        async Task<ZVM_ERROR_CODE> BuyCase() =>
            (
                await mara.Ask<ZVMPacket_VELTRANECASE_UNLOCK_ACK>(new ZVMPacket_VELTRANECASE_UNLOCK_REQ { dungeonID = Dungeon(CaseStage) })
            ).errorCode;

        Assert.Equal(NEC_FAIL_LOCKED_EPISODE, await Buy(BoughtStage));
        // Clearing the stage just before, 14103, opens the episode, so the next refusal must have
        // another reason.
        await server.Tell($"clear {BoughtStage - 1}");
        // Leaves nothing to pay with, so the stage is reached but can't be bought, and loading it
        // stays refused.
        await server.Tell($"leave {ZVMMain.IMI_INFORMATION} 0");
        Assert.NotEqual(NEC_OK, await Buy(BoughtStage));
        Assert.Equal(NEC_FAIL_STAGE_UNLOCKED, await mara.Load(Dungeon(BoughtStage)));

        await server.Tell($"give RT_MISC {ZVMMain.IMI_INFORMATION} 500");
        // Tuple items are evaluated from left to right, so the first call buys and the second is
        // the repeat.
        Assert.Equal((NEC_OK, NEC_FAIL_STAGE_UNLOCK_ALREADY_UNLOCKED), (await Buy(BoughtStage), await Buy(BoughtStage)));
        Assert.Equal((NEC_OK, NEC_FAIL_VELTRANECASE_ALREADY_UNLOCKED), (await BuyCase(), await BuyCase()));
        // 500 less the two prices of 60 and 20 leaves 420: the refused repeats cost nothing.
        Assert.Equal(500 - 60 - 20, await Held(server, ZVMMain.IMI_INFORMATION));
        Assert.Equal(NEC_OK, await mara.Load(Dungeon(BoughtStage)));
    }

    [Fact]
    public async Task Scenes_and_completion_rewards_pay_once()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        Task<ZVMPacket_CUTSCENE_DUNGEON_CLEAR_ACK> Watch(int id) =>
            mara.Ask<ZVMPacket_CUTSCENE_DUNGEON_CLEAR_ACK>(new ZVMPacket_CUTSCENE_DUNGEON_CLEAR_REQ { dungeonID = Dungeon(id) });
        Task<ZVMPacket_EPISODE_COMPLETE_REWARD_ACK> ClaimFirst() =>
            mara.Ask<ZVMPacket_EPISODE_COMPLETE_REWARD_ACK>(new ZVMPacket_EPISODE_COMPLETE_REWARD_REQ { episodeID = FirstEpisode });
        Task<ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_ACK> ClaimAll() =>
            mara.Ask<ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_ACK>(new ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ { episodeID = FirstEpisode });

        Assert.Equal(NEC_FAIL_LOCKED_EPISODE, (await Watch(SceneStage)).errorCode);
        // This stage's dungeon is not accepted as a scene, so it can't be cleared by watching.
        Assert.Equal(NEC_FAIL_INVALID_DUNGEON_ID, (await Watch(11301)).errorCode);
        Assert.NotEqual(NEC_OK, (await ClaimFirst()).errorCode);

        await server.Tell($"clear {EndOfFirstEpisode}");
        // Read after the clear, so that whatever the clear pays isn't counted as the scene's
        // reward.
        var quartz = await Held(server, ZVMMain.IMI_QUARTZ);
        Assert.Equal((NEC_OK, NEC_OK), ((await Watch(SceneStage)).errorCode, (await Watch(SceneStage)).errorCode));
        // Watching again is allowed, but the 20 quartz come once.
        Assert.Equal(quartz + 20, await Held(server, ZVMMain.IMI_QUARTZ));

        Assert.Equal(NEC_OK, (await ClaimFirst()).errorCode);
        Assert.NotEqual(NEC_OK, (await ClaimFirst()).errorCode);
        // Read again because the first claim may have changed it. Claiming all then brings one
        // unit and no quartz, so the reward already claimed isn't paid a second time.
        quartz = await Held(server, ZVMMain.IMI_QUARTZ);
        Assert.Single((await ClaimAll()).rewardDate!.unitDataList);
        Assert.Equal(quartz, await Held(server, ZVMMain.IMI_QUARTZ));
        Assert.NotEqual(NEC_OK, (await ClaimAll()).errorCode);
    }

    [Fact]
    public async Task Entries_are_restored_when_used_up_and_only_so_often()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        // Counts the given plays on the server and then asks for a restore, so plays add up until
        // a restore succeeds.
        async Task<ZVM_ERROR_CODE> Restore(int plays)
        {
            await server.With("mara", player => StageEntry.CountPlay(player.User, ZVMStageTemplet.Find(HardStage)!, plays));
            return (
                await mara.Ask<ZVMPacket_RESET_STAGE_PLAY_COUNT_ACK>(new ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ { stageId = HardStage })
            ).errorCode;
        }

        var quartz = await Held(server, ZVMMain.IMI_QUARTZ);
        // After 4 plays there is still an entry left. One more makes 5 and the restore works, as
        // it does after the next 5. The third restore is one too many.
        Assert.Equal(
            (NEC_FAIL_IRRECOVERABLE_STAGE, NEC_OK, NEC_OK, NEC_FAIL_RESTORE_COUNT),
            (await Restore(4), await Restore(1), await Restore(5), await Restore(5))
        );
        // The two restores cost 40 together, and the two refusals nothing.
        Assert.Equal(quartz - 40, await Held(server, ZVMMain.IMI_QUARTZ));
    }

    [Fact]
    public async Task Full_inventory_and_unfit_squads_are_refused_at_no_cost()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        var energy = await Held(server, ZVMMain.IMI_ZERODUZE);
        // The changes pile up on one account. The second resets the deck state, or the first
        // refusal would come again. The third leaves the deck empty and still expects the full
        // inventory error, so that check has to come before the one for units.
        Action<ZVMUserData>[] spoilers =
        [
            static user => user.m_ArmyData.GetDeckData(ZVM_DECK_TYPE.NDT_DAILY, 0)!.m_DeckState = ZVM_DECK_STATE.DECK_STATE_WARFARE,
            static user =>
            {
                var deck = user.m_ArmyData.GetDeckData(ZVM_DECK_TYPE.NDT_DAILY, 0)!;
                (deck.m_DeckState, deck.m_listDeckUnitUID) = (default, [.. new long[ZVMMain.DECK_UNIT_COUNT]]);
            },
            static user => user.m_InventoryData.m_MaxItemEqipCount = 0,
        ];
        List<ZVM_ERROR_CODE> answers = [];
        foreach (var spoil in spoilers)
        {
            await server.With(
                "mara",
                player =>
                {
                    spoil(player.User);
                    return 0;
                }
            );
            await server.Tell("give RT_MISC 1 1");
            answers.Add(await mara.Load());
        }

        Assert.Equal([NEC_FAIL_DECK_INVALID_GAME_TYPE, NEC_FAIL_DECK_NOT_ENOUGH_UNIT_COUNT, NEC_FAIL_EQUIP_ITEM_FULL], answers);
        // Nothing is charged for a battle that didn't load.
        Assert.Equal(energy, await Held(server, ZVMMain.IMI_ZERODUZE));
    }

    [Fact]
    public async Task Energy_comes_with_the_clock_and_with_levels_and_tickets_with_the_day()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        var level = ZVCExpManager.GetUserExpTemplet(mara.User)!;
        // Moves the clock on by so many recharge intervals, cut to whole seconds, and reads the
        // energy after that.
        async Task<long> EnergyAfter(double charges)
        {
            await server.Tell($"clock {(int)(ZVMCommonConst.RECHARGE_TIME * charges).TotalSeconds}");
            return await Held(server, ZVMMain.IMI_ZERODUZE);
        }

        await server.Tell($"leave {ZVMMain.IMI_ZERODUZE} 0");
        await server.Tell($"leave {ZVMMain.IMI_DAILY_TICKET_A} 0");
        // Too little for a charge, but it is carried on: 0.01 + 1.6 = 1.61 intervals give one
        // charge, and another 1.6 make 3.21, three charges in all.
        Assert.Equal(0, await EnergyAfter(0.01));
        // What is left over of an interval counts towards the next.
        Assert.Equal((level.m_RechargeZeroduze, 3L * level.m_RechargeZeroduze), ((int)await EnergyAfter(1.6), await EnergyAfter(1.6)));
        // A thousand intervals would give far more than fits, so the energy stops at the cap for
        // the level. The tickets taken away above are back as well.
        Assert.Equal(level.m_ZeroduzeCap, await EnergyAfter(1000));
        Assert.Equal(ZVMMain.MAX_COUNT_NEW_DAILY_TICKET_FREE, await Held(server, ZVMMain.IMI_DAILY_TICKET_A));

        // Gives exactly the experience the level requires, so the player goes up.
        await server.Tell($"give RT_USER_EXP 0 {level.m_lExpRequired}");
        await EnergyAfter(1);
        // The clock moves twice, to show that the post for the new level isn't sent again.
        await EnergyAfter(1);
        var posts = await server.With("mara", static player => player.Record.Posts);
        Assert.Single(posts, static post => post.title == ZVMConst.UserLevelUp.UserLevelUpPostTitle);
    }

    static int Dungeon(int stageId) => ZVMStageTemplet.Find(stageId)!.DungeonTempletBase!.m_DungeonID;

    static Task<long> Held(RunningServer server, int itemId) =>
        server.With("mara", player => player.User.m_InventoryData.GetCountMiscItem(itemId));
}
