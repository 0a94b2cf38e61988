/*
 * Tests how units gain levels, limit breaks, skills and mission rewards, and how they are recalled
 * or extracted. Most tests call Veteran first, which creates the account and returns a client;
 * Add, Count and Change then reach that account on the server through the shared field. Requests
 * go through the client, so the rules under test are the server's own, while Change and Add bypass
 * them to set up a state. AssertRefused sends a row of bad requests and demands that the
 * possessions stay the same.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed partial class GrowthTests : IDisposable
{
    const int Ilse = 1004;
    const int Coffee = 1031;
    /// <summary>
    /// This is what limit breaks and skills use up and what an extraction pays out, but a
    /// negotiation refuses it as material.
    /// </summary>
    const int TrainingData = 1018;

    /// <summary>
    /// xUnit creates a new instance of the class for each test, so tests never share this server or
    /// its accounts, and Dispose ends it after each one.
    /// </summary>
    readonly RunningServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task Negotiation_gives_what_the_rules_promise_and_a_great_deal_more()
    {
        using var client = await Veteran();
        var results = new HashSet<NEGOTIATE_RESULT>();
        // The outcome isn't known beforehand, so the loop negotiates until both kinds have been
        // seen. The number of rounds varies, and everything a round needs is therefore made anew.
        while (results.Count < 2)
        {
            var unit = await Add(Ilse);
            var before = await Count(ZVMMain.IMI_CREDIT);
            // Two are granted in each round and two are spent, so the stock can't run out however
            // long the loop takes.
            await Change(static player => player.Grant(ZVM_REWARD_TYPE.RT_MISC, Coffee, 2));

            var reply = await client.Ask<ZVMPacket_NEGOTIATE_ACK>(Negotiation(unit, (Coffee, 2)));

            // The answer gives a level and the experience within it, so the gain is counted from
            // level 1 with 0 experience, where the new unit starts.
            var exp = ZVCExpManager.CalculateUnitExpGain(Ilse, 1, 0, reply.targetUnitLevel, reply.targetUnitExp);
            // Two coffees give 400 experience, or 200 each, and a success adds half of that again
            // to make 600. The loyalty is 40 in both cases.
            Assert.Equal((reply.negotiateResult == NEGOTIATE_RESULT.SUCCESS ? 600 : 400, 40), (exp, reply.targetUnitLoyalty));
            Assert.Equal(before - 1000, await Count(ZVMMain.IMI_CREDIT));
            results.Add(reply.negotiateResult);
        }
    }

    [Fact]
    public async Task The_next_battle_is_fought_with_what_was_gained()
    {
        // The account here is mara on a server of its own, so the helpers that look for "veteran"
        // can't be used.
        using var host = await Fighter.StartServer();
        using var mara = await Fighter.Join(host);
        await host.With("mara", static player => player.Grant(ZVM_REWARD_TYPE.RT_MISC, Coffee, 10));
        var unit = mara.User.m_ArmyData.GetDeckData(ZVM_DECK_TYPE.NDT_DAILY, 0)!.m_listDeckUnitUID[0];

        var level = (await mara.Ask<ZVMPacket_NEGOTIATE_ACK>(Negotiation(unit, (Coffee, 10)))).targetUnitLevel;
        await mara.Load();

        // The client's own copy still has the old level, so the new level found in the battle data
        // must have come from the server.
        Assert.True(level > mara.User.m_ArmyData.GetUnitFromUID(unit)!.m_UnitLevel);
        Assert.Equal(level, mara.Game!.m_ZVMGameTeamDataA.m_listUnitData[0].m_UnitLevel);
    }

    [Fact]
    public async Task Bad_requests_are_refused_and_use_nothing_up()
    {
        using var client = await Veteran();
        // Level 70 is enough for a limit break, so the cases that use this unit fail on the
        // material and not on the level.
        var ready = await Add(Ilse, static unit => unit.m_UnitLevel = 70);
        // Level, limit break and loyalty are all full, so a negotiation has nothing left to give
        // and a limit break nowhere to go.
        var finished = await Add(Ilse, static unit => (unit.m_UnitLevel, unit.m_LimitBreakLevel, unit.loyalty) = (110, 8, 10000));
        var (spare, stranger, locked) = (await Add(Ilse), await Add(1006), await Add(Ilse, static unit => unit.m_bLock = true));
        var (common, seized) = (await Add(1007), await Add(Ilse, static unit => unit.SetSeized()));
        // The level is high enough but no limit break was made, so rearmament fails on that
        // condition alone. The finished Ilse fails earlier, because 1002 is no rearmament of hers.
        var youngMaren = await Add(1001, static unit => unit.m_UnitLevel = 110);
        // The child has full loyalty and is still refused a permanent contract, whereas ready is
        // refused without it. The newcomer was only just granted, too recently for a recall.
        var (inSquad, newcomer, child) = (await Add(Ilse), await Add(1026), await Add(1008, static unit => unit.loyalty = 10000));
        await Change(player => player.User.m_ArmyData.SetDeckUnitByIndex(ZVM_DECK_TYPE.NDT_DAILY, 0, 7, inSquad));
        (ISerializable Request, ZVM_ERROR_CODE Code)[] cases =
        [
            (Negotiation(spare), NEC_FAIL_NEGOTIATION_NOT_ENOUGH_MATERIAL),
            (Negotiation(spare, (Coffee, -5)), NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT),
            (Negotiation(spare, (Coffee, 101)), NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT),
            (Negotiation(spare, (Coffee, 301)), NEC_FAIL_INSUFFICIENT_ITEM),
            (Negotiation(spare, (Coffee, 1), (Coffee, 1)), NEC_FAIL_NEGOTIATION_INVALID_MATERIAL),
            (Negotiation(spare, (TrainingData, 1)), NEC_FAIL_NEGOTIATION_INVALID_MATERIAL),
            (Negotiation(finished, (Coffee, 1)), NEC_FAIL_NEGOTIATION_EXP_LOYALTY_FULL),
            (Negotiation(-7, (Coffee, 1)), NEC_FAIL_UNIT_NOT_EXIST),
            (LimitBreak(spare), NEC_FAIL_LIMITBREAK_LOW_LEVEL),
            (LimitBreak(finished), NEC_FAIL_LIMITBREAK_ALREADY_MAX_LEVEL),
            (LimitBreak(seized), NEC_FAIL_UNIT_IS_SEIZED),
            (LimitBreak(ready, ready), NEC_FAIL_LIMITBREAK_USING_SELF),
            (LimitBreak(ready, spare, spare), NEC_FAIL_LIMITBREAK_USING_TOO_MUCH),
            (LimitBreak(ready, locked), NEC_FAIL_UNIT_LOCKED),
            (LimitBreak(ready, inSquad), NEC_FAIL_UNIT_IN_DECK),
            (LimitBreak(ready, stranger), NEC_FAIL_LIMITBREAK_DIFFRENT_UNIT),
            (LimitBreak(ready, -7), NEC_FAIL_UNIT_NOT_EXIST),
            (new ZVMPacket_ENHANCE_UNIT_REQ { unitUID = ready, consumeUnitUIDList = [spare, spare] }, NEC_FAIL_UNIT_INVALID_UNIT_UID),
            (new ZVMPacket_UNIT_SKILL_UPGRADE_REQ { unitUID = ready, skillID = 10061 }, NEC_FAIL_UNIT_SKILL_NOT_EXIST),
            (new ZVMPacket_SET_UNIT_SKIN_REQ { unitUID = ready, skinID = 7 }, NEC_FAIL_SKIN_NOT_OWNED),
            (new ZVMPacket_CONTRACT_PERMANENTLY_REQ { unitUID = ready }, NEC_FAIL_PERMANENT_CONTRACT_INVALID_CONDITION),
            (new ZVMPacket_CONTRACT_PERMANENTLY_REQ { unitUID = child }, NEC_FAIL_PERMANENT_CONTRACT_INVALID_CONDITION),
            (new ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ { itemId = 11004, count = int.MaxValue }, NEC_FAIL_INSUFFICIENT_ITEM),
            (new ZVMPacket_REARMAMENT_UNIT_REQ { unitUid = finished, rearmamentId = 1002 }, NEC_FAIL_REARMAMENT_INVALID_ID),
            (new ZVMPacket_REARMAMENT_UNIT_REQ { unitUid = youngMaren, rearmamentId = 1002 }, NEC_FAIL_REARMAMENT_CONDITION_LIMITBREAK),
            (Extraction(spare, spare), NEC_FAIL_UNIT_INVALID_UNIT_UID),
            (Extraction(spare, locked), NEC_FAIL_UNIT_LOCKED),
            (Extraction(spare, common), NEC_FAIL_CANNOT_EXTRACT_UNIT),
            (new ZVMPacket_RECALL_UNIT_REQ { recallUnitUid = newcomer, exchangeUnitId = Ilse }, NEC_FAIL_RECALL_INVALID_ACCQUIRE_TIME),
        ];

        // Some codes also fix the order of the checks. 101 coffees break the limit on the count,
        // but 301 are reported as a lack of items, so the stock is checked before that limit. This
        // needs an account that holds at least 101 and fewer than 301.
        await AssertRefused(client, cases);
    }

    [Fact]
    public async Task Recall_returns_what_growth_cost_once_a_period()
    {
        using var client = await Veteran();
        // Two units of the same kind are needed: the first uses up the recall, and the second
        // shows that the period allows no other.
        var (unit, twin) = (await Add(1026, Age), await Add(1026, Age));
        var before = await Count(TrainingData);
        await client.Ask<ZVMPacket_LIMIT_BREAK_UNIT_ACK>(LimitBreak(unit));
        await client.Ask<ZVMPacket_UNIT_SKILL_UPGRADE_ACK>(new ZVMPacket_UNIT_SKILL_UPGRADE_REQ { unitUID = unit, skillID = 10261 });
        // Without this check the later comparison would also pass if growth had cost nothing.
        Assert.True(await Count(TrainingData) < before);

        // The refused exchange must not count as the recall of this period, or the next request
        // would fail.
        Assert.Equal(NEC_FAIL_RECALL_NOT_AVAILABLE, (await Recall(unit, 1006)).errorCode);
        Assert.Equal(Ilse, (await Recall(unit, Ilse)).exchangeUnitData?.m_UnitID);
        Assert.Equal(before, await Count(TrainingData));
        Assert.Equal(NEC_FAIL_RECALL_ALREADY_USED, (await Recall(twin, Ilse)).errorCode);

        // Level 70 allows the limit break, and a date one year back keeps the recall from being
        // refused for its time of acquisition.
        static void Age(ZVMUnitData unit) => (unit.m_UnitLevel, unit.m_regDate) = (70, unit.m_regDate.AddYears(-1));

        Task<ZVMPacket_RECALL_UNIT_ACK> Recall(long uid, int exchange) =>
            client.Ask<ZVMPacket_RECALL_UNIT_ACK>(new ZVMPacket_RECALL_UNIT_REQ { recallUnitUid = uid, exchangeUnitId = exchange });
    }

    /// <summary>
    /// The third row differs from the second in one unit: 1006 appears twice and 1004 is missing,
    /// so one role is doubled and the bonus is lost. The last row shows that four of a kind are too
    /// few.
    /// </summary>
    [Theory]
    [InlineData(true, 1006, 1006, 1006, 1006, 1006)]
    [InlineData(true, 1014, 1006, 1004, 1010, 1012)]
    [InlineData(false, 1014, 1006, 1006, 1010, 1012)]
    [InlineData(false, 1014, 1014, 1014, 1014)]
    public async Task Extraction_has_a_bonus_for_five_of_one_role_or_of_five(bool hasBonus, params int[] unitIds)
    {
        using var client = await Veteran();
        // The lambda is needed because Add has an optional second parameter, which a method group
        // can't leave out. WhenAll returns the numbers in the order of the units.
        var uids = await Task.WhenAll(unitIds.Select(id => Add(id)));

        var reply = await client.Ask<ZVMPacket_EXTRACT_UNIT_ACK>(Extraction(uids));

        Assert.Equal(TrainingData, Assert.Single(reply.rewardItems!.miscItemDataList).ItemID);
        Assert.Equal(hasBonus, reply.synergyItems!.miscItemDataList.Count > 0);
        Assert.False(await Change(player => uids.Any(player.User.m_ArmyData.IsHaveUnitFromUID)));
    }

    [Fact]
    public async Task A_units_missions_are_announced_and_paid_once()
    {
        const int Maren = 1001;
        using var client = await Veteran();
        client.HearsGoals = true;
        // Level and loyalty are set by hand, which announces nothing. The single coffee that
        // follows is the growth that makes the server look at the missions.
        var unit = await Add(Maren, static unit => (unit.m_UnitLevel, unit.loyalty) = (100, 2990));

        // The notice is awaited instead of the answer because it arrives first. The answer to the
        // negotiation must be the very next packet.
        var notice = await client.Ask<ZVMPacket_UNIT_MISSION_UPDATED_NOT>(Negotiation(unit, (Coffee, 1)));
        Assert.IsType<ZVMPacket_NEGOTIATE_ACK>(await client.Next());
        // The notice may list steps of other units in the account, so only those of this one are
        // compared.
        var waiting = notice.rewardEnableMissions.FindAll(static step => step.unitId == Maren);
        var quartz = await Count(ZVMMain.IMI_QUARTZ);
        var reply = await client.Ask<ZVMPacket_UNIT_MISSION_REWARD_ALL_ACK>(new ZVMPacket_UNIT_MISSION_REWARD_ALL_REQ { unitId = Maren });

        Assert.Equal([311, 312, 313, 314, 321], waiting.Select(static step => step.stepId));
        Assert.Equal((5, quartz + 30), (reply.missionData.Count, await Count(ZVMMain.IMI_QUARTZ)));
        // Step 314 has just been paid and step 322 was never among the waiting ones, yet both are
        // refused with the same code.
        await AssertRefused(
            client,
            [(Step(31, 314), NEC_FAIL_UNIT_MISSION_NOT_ENOUGH_VALUE), (Step(32, 322), NEC_FAIL_UNIT_MISSION_NOT_ENOUGH_VALUE)]
        );

        static ZVMPacket_UNIT_MISSION_REWARD_REQ Step(int mission, int step) =>
            new()
            {
                unitId = Maren,
                missionId = mission,
                stepId = step,
            };
    }

    [Fact]
    public async Task Levels_from_any_reward_reach_a_units_missions()
    {
        using var client = await Veteran();
        client.HearsGoals = true;
        var unit = await Add(1026, static unit => unit.m_UnitLevel = 19);
        var reward = new ZVMRewardData();
        // The experience comes as a plain reward and not through a negotiation, so the missions
        // must be informed by the granting itself.
        reward.AddUnitExp(unit, 100_000, 0, 0);

        await Change(player => player.Grant(reward));

        // The client has asked for nothing, so the notice must be the first packet it receives.
        var notice = Assert.IsType<ZVMPacket_UNIT_MISSION_UPDATED_NOT>(await client.Next());
        Assert.Contains(notice.rewardEnableMissions, static step => step.unitId == 1026);
    }

    /// <summary>
    /// Materials are passed on as given, including negative counts and repeated items, so the
    /// refusals can be tested. Without any, the list is empty and not null.
    /// </summary>
    static ZVMPacket_NEGOTIATE_REQ Negotiation(long uid, params (int Id, int Count)[] materials) =>
        new()
        {
            unitUid = uid,
            negotiateBossSelection = NEGOTIATE_BOSS_SELECTION.OK,
            materials = [.. materials.Select(static used => new MiscItemData { itemId = used.Id, count = used.Count })],
        };

    static ZVMPacket_LIMIT_BREAK_UNIT_REQ LimitBreak(long uid, params long[] consumed) =>
        new() { unitUID = uid, consumeUnitUIDList = [.. consumed] };

    static ZVMPacket_EXTRACT_UNIT_REQ Extraction(params long[] uids) => new() { extractUnitUidList = [.. uids] };

    /// <summary>
    /// The command must come before the join, and a test must call this before Add, Count or
    /// Change, which look the account up by name.
    /// </summary>
    async Task<TestClient> Veteran()
    {
        await server.Tell("sample veteran");
        return await server.Join("veteran", "");
    }

    /// <summary>
    /// Each request must be answered by exactly the next packet. A notice in between would be taken
    /// for the answer and shift all later ones.
    /// </summary>
    async Task AssertRefused(TestClient client, (ISerializable Request, ZVM_ERROR_CODE Code)[] cases)
    {
        var before = await Possessions();
        foreach (var (place, (request, code)) in cases.Index())
        {
            client.Send(request);
            var reply = (await client.Next())!;
            // The place is compared along with the code, so a failure tells which case it was. The
            // answers have different types, so the code is read by reflection, which finds only a
            // public field called errorCode.
            Assert.Equal((place, code), (place, reply.GetType().GetField("errorCode")!.GetValue(reply)));
        }

        Assert.Equal(before, await Possessions());
    }

    Task<T> Change<T>(Func<Player, T> work) => server.With("veteran", work);

    /// <summary>
    /// The server's work has to return something, so a plain action is wrapped and yields true,
    /// which callers can ignore.
    /// </summary>
    Task<bool> Change(Action<Player> work) =>
        Change(player =>
        {
            work(player);
            return true;
        });

    Task<long> Count(int itemId) => Change(player => player.User.m_InventoryData.GetCountMiscItem(itemId));

    /// <summary>
    /// The possessions are turned into text because the live objects would change along with the
    /// account and always equal themselves. Units, ships, operators and miscellaneous items are
    /// covered; a change to anything else, such as a squad, goes unnoticed.
    /// </summary>
    Task<string[]> Possessions() =>
        Change<string[]>(static player =>
            [
                .. player.User.m_ArmyData.m_dicMyUnit.Values.Select(static unit => unit.ToBase64()),
                .. player.User.m_ArmyData.m_dicMyShip.Values.Select(static ship => ship.ToBase64()),
                .. player.User.m_ArmyData.m_dicMyOperator.Values.Select(static one => one.ToBase64()),
                .. player.User.m_InventoryData.MiscItems.Values.Select(static item => item.ToBase64()),
            ]
        );

    /// <summary>
    /// The unit is granted and prepared in one piece of work, on the object the server itself uses,
    /// so the change holds for the next request.
    /// </summary>
    Task<long> Add(int unitId, Action<ZVMUnitData>? prepare = null) =>
        Change(player =>
        {
            var uid = player.Grant(ZVM_REWARD_TYPE.RT_UNIT, unitId).unitDataList[0].m_UnitUID;
            prepare?.Invoke(player.User.m_ArmyData.GetUnitFromUID(uid)!);
            return uid;
        });
}
