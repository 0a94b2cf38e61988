/*
 * Checks the packets that ZVCPacketSender builds and the cases in which it refuses to send. Host
 * and Rules of the sender are static, so the constructor gives each test a fresh RecordingHost and
 * TestRules. A test prepares user data or rules, calls one of the sender's methods and compares
 * the packets in Sent or the texts in Events. No server takes part.
 */
namespace Veltrane.Client.Tests;

public class RequestTests
{
    readonly RecordingHost host = new();
    readonly TestRules rules = new();

    public RequestTests()
    {
        ZVCPacketSender.Host = host;
        ZVCPacketSender.Rules = rules;
    }

    [Theory]
    [InlineData(100, new[] { 100 })]
    [InlineData(250, new[] { 100, 100, 50 })]
    public void Units_leave_in_batches(int count, int[] expected)
    {
        var uids = AddUnits(count);
        ZVCPacketSender.Send_ZVMPacket_REMOVE_UNIT_REQ(uids);
        // The call without a list plays the part of a server answer and sends the next batch. Five
        // calls are more than needed: 250 units are done after two, and the rest must send
        // nothing.
        for (var answer = 0; answer < 5; answer++)
        {
            ZVCPacketSender.Send_ZVMPacket_REMOVE_UNIT_REQ();
        }

        var batches = host.Sent.Cast<ZVMPacket_REMOVE_UNIT_REQ>().Select(packet => packet.removeUnitUIDList).ToList();
        Assert.Equal(expected, batches.Select(batch => batch.Count));
        // Joined together, the batches must give the units in their first order, with none lost or
        // doubled.
        Assert.Equal(uids, batches.SelectMany(batch => batch));
    }

    [Fact]
    public void One_unit_that_may_not_leave_keeps_all()
    {
        var uids = AddUnits(5);
        rules.Locked = uids[2];
        // A list left from before shows that a refusal changes nothing: 77 must still be there,
        // and none of the five units may be added.
        host.CurrentUserData!.m_ArmyData.SetUnitDeleteList([77]);

        ZVCPacketSender.Send_ZVMPacket_REMOVE_UNIT_REQ(uids);

        Assert.Equal(["SI_DP_REMOVE_UNIT_FAIL: SI_DP_REMOVE_UNIT_FAIL_LOCKED"], host.Events);
        Assert.Equal([77], host.CurrentUserData.m_ArmyData.GetUnitDeleteList());
    }

    [Fact]
    public void A_local_battle_is_loaded_without_the_server()
    {
        // A dungeon name that is not known becomes the ID 0 in the packet. The packet goes the
        // local way first, and the wait box is opened after it.
        ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(new ZVMEventDeckData(), 1, 2, "NO_SUCH_DUNGEON", 4, bLocal: true, 5, 6);

        var packet = Assert.IsType<ZVMPacket_GAME_LOAD_REQ>(host.Sent.Single());
        Assert.Equal((0, 1, 2, 0, 4), (packet.selectDeckIndex, packet.stageID, packet.diveStageID, packet.dungeonID, packet.palaceID));
        Assert.Equal(["local", "wait NOWBT_NORMAL"], host.Events);
    }

    /// <summary>
    /// A replay comes before the local flag: the first row sets both and expects "replay". Only a
    /// battle that is neither is reported to the server.
    /// </summary>
    [Theory]
    [InlineData(true, true, "replay")]
    [InlineData(false, true, "local")]
    [InlineData(false, false, "server NOWBT_INVALID")]
    public void The_loaded_battle_is_reported_to_whoever_runs_it(bool isReplay, bool isLocal, string expected)
    {
        host.IsPlayingReplay = isReplay;
        host.GameData = new ZVMGameData { m_bLocal = isLocal };

        ZVCPacketSender.Send_Packet_GAME_LOAD_COMPLETE_REQ(bIntrude: false);

        Assert.Equal([expected], host.Events);
    }

    [Theory]
    [InlineData(9, 100, "SI_DP_ERROR: NEC_FAIL_INSUFFICIENT_RESOURCE")]
    [InlineData(10, 29, "lack of 3 2")]
    public void A_refused_contract_names_the_item_that_is_short(int heldFirst, int heldSecond, string expected)
    {
        // The rules ask for 1 of item 1 and 3 of item 2 for each try, so ten tries need 10 and 30.
        // With 9 of item 1 the plain error is shown. With 29 of item 2 the popup names 3, the
        // amount for one try, and not the 1 that is missing.
        rules.ContractAnswer = ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_RESOURCE;
        host.CurrentUserData!.m_InventoryData.AddItemMisc(1, heldFirst, 0);
        host.CurrentUserData.m_InventoryData.AddItemMisc(2, heldSecond, 0);

        Assert.False(ZVCPacketSender.Send_ZVMPacket_CONTRACT_REQ(5, ContractCostType.Money, 10));
        Assert.Equal([expected], host.Events);
    }

    [Fact]
    public void A_review_waits_for_the_answer_before_it_but_a_tag_does_not()
    {
        // An open wait box means that an answer is still due. The score vote is then dropped,
        // while the tag vote goes out and is the single packet sent.
        host.IsOpenedWaitBox = true;

        ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_SCORE_VOTE_REQ(1, 5);
        ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ(1, 2);

        Assert.IsType<ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ>(host.Sent.Single());
    }

    [Fact]
    public void Negotiation_sends_only_the_materials_used()
    {
        var unit = new ZVMUnitData { m_UnitUID = 3 };
        // The first material has the default count of 0 and counts as not used.
        MiscItemData unused = new() { itemId = 1 },
            used = new() { itemId = 2, count = 4 };

        // The rules below allow each negotiation, so this refusal comes from the sender, which
        // finds no material with a count.
        Assert.False(ZVCPacketSender.Send_ZVMPacket_NEGOTIATE_REQ2(unit, NEGOTIATE_BOSS_SELECTION.OK, [unused]));
        Assert.True(ZVCPacketSender.Send_ZVMPacket_NEGOTIATE_REQ2(unit, NEGOTIATE_BOSS_SELECTION.OK, [unused, used]));

        Assert.Equal(["SI_DP_ERROR: SI_DP_NOT_ENOUGH_NEGOTIATE_MATERIALS", "server NOWBT_SMALL"], host.Events);
        Assert.Equal([used], Assert.IsType<ZVMPacket_NEGOTIATE_REQ>(host.Sent.Single()).materials);
    }

    [Fact]
    public void A_deck_name_is_one_trimmed_line()
    {
        // Outer spaces are cut and the line break is removed with nothing in its place, so the two
        // words run together.
        ZVCPacketSender.Send_ZVMPacket_DECK_NAME_UPDATE_REQ(ZVMDeckIndex.None, "  First\r\nsquad ");

        Assert.Equal("Firstsquad", Assert.IsType<ZVMPacket_DECK_NAME_UPDATE_REQ>(host.Sent.Single()).name);
    }

    /// <summary>
    /// Adds units numbered from 1 to count to the player's army, each under its own number, so that
    /// the sender can look them up. Returns the numbers in ascending order.
    /// </summary>
    List<long> AddUnits(int count)
    {
        var uids = Enumerable.Range(1, count).Select(uid => (long)uid).ToList();
        foreach (var uid in uids)
        {
            host.CurrentUserData!.m_ArmyData.m_dicMyUnit[uid] = new ZVMUnitData { m_UnitUID = uid };
        }

        return uids;
    }

    /// <summary>
    /// Gives fixed answers in place of the game's rules. Locked is 0 unless a test sets it, and
    /// AddUnits hands out no such number, so by default each unit may leave.
    /// </summary>
    sealed class TestRules : RequestRules
    {
        public long Locked { get; set; }

        public ZVM_ERROR_CODE ContractAnswer { get; set; }

        public override ZVM_ERROR_CODE GetCanDeleteUnit(ZVMUnitData unit, ZVMUserData userData) =>
            unit.m_UnitUID == Locked ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_LOCKED : ZVM_ERROR_CODE.NEC_OK;

        public override ZVM_ERROR_CODE CanTryContract(ZVMUserData? userData, int contractID, ContractCostType costType, int count) =>
            ContractAnswer;

        public override ZVM_ERROR_CODE CanStartNegotiate(
            ZVMUserData? userData,
            ZVMUnitData unit,
            NEGOTIATE_BOSS_SELECTION bossSelection,
            List<MiscItemData> materials
        ) => ZVM_ERROR_CODE.NEC_OK;

        public override IEnumerable<(int itemID, long count)> GetSingleTryRequireItems(int contractID) => [(1, 1), (2, 3)];
    }
}
