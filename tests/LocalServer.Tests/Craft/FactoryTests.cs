/*
 * Runs crafting, enchanting, tuning, socket and upgrade requests against a running server and
 * checks the answers. Requests travel over a client connection, while setup and checks reach into
 * the same player's live data through Look. Veteran sets up the sample account and joins as it,
 * and Piece finds items of that account by equip id. Refuses is the shared check for a bad
 * request: it compares the error code, and a snapshot of the goods before and after. xUnit builds
 * a new test object for each test, so each gets its own server and its changes don't reach the
 * others.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class FactoryTests : IDisposable
{
    /// <summary>
    /// Blade and Keepsake are mold ids, passed to Start; Relic is an equip id, looked up with
    /// Piece.
    /// </summary>
    const int Blade = 70011;
    const int Keepsake = 70201;
    const int Relic = 51105;

    readonly RunningServer server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task A_craft_is_collected_once_when_it_is_ready_and_there_is_room()
    {
        using var client = await Veteran();
        var collect = new ZVMPacket_CRAFT_COMPLETE_REQ { index = 1 };
        // Counted before the craft, so the limits below can be set relative to it: held + 1 leaves
        // room for one piece, held + 2 for both.
        var held = await Look(static user => user.m_InventoryData.EquipItems.Count);
        await client.Ask<ZVMPacket_CRAFT_START_ACK>(Start(1, Blade, 2));

        await Refuses(client, Start(1, Blade, 1), NEC_FAIL_CRAFT_SLOT_NOT_EMPTY);
        await Refuses(client, collect, NEC_FAIL_CRAFT_SLOT_NOT_COMPLETED);
        // Two pieces take two hours.
        await Look(static user => user.m_CraftData.GetSlotData(1)!.CompleteDate -= TimeSpan.FromHours(1).Ticks);
        // One of the two hours is gone, so the slot is still at work.
        await Refuses(client, collect, NEC_FAIL_CRAFT_SLOT_NOT_COMPLETED);
        // Two hours less twice one hour puts the end at the moment of the start, which has already
        // passed.
        await Look(static user => user.m_CraftData.GetSlotData(1)!.CompleteDate -= TimeSpan.FromHours(1).Ticks);
        // Instant completion is for a craft under way, and this one is already finished.
        await Refuses(client, new ZVMPacket_CRAFT_INSTANT_COMPLETE_REQ { index = 1 }, NEC_FAIL_CRAFT_SLOT_NOT_CREATING);
        // One free place for two pieces: the craft must be refused whole, not handed over in part.
        await Look(user => user.m_InventoryData.m_MaxItemEqipCount = held + 1);
        await Refuses(client, collect, NEC_FAIL_EQUIP_ITEM_FULL);
        // The limit is now held + 2, exactly enough.
        await Look(static user => user.m_InventoryData.m_MaxItemEqipCount++);
        await client.Ask<ZVMPacket_CRAFT_COMPLETE_ACK>(collect);

        Assert.Equal(held + 2, await Look(static user => user.m_InventoryData.EquipItems.Count));
        await Refuses(client, collect, NEC_FAIL_CRAFT_SLOT_NOT_COMPLETED);
        // The slot is free again, but held + 2 pieces fill the limit of held + 2, so a craft of
        // equipment is turned down at its start and not just when collected.
        await Refuses(client, Start(1, Blade, 1), NEC_FAIL_EQUIP_ITEM_FULL);
    }

    [Fact]
    public async Task Bad_requests_change_nothing()
    {
        using var client = await Veteran();
        var (relic, spare, locked, worn) = (await Piece(Relic), await Piece(51101), await Piece(51102), await Piece(51103));
        await Look(user => user.m_InventoryData.EquipItems[locked].m_bLock = true);
        // A piece counts as worn once it names a unit as its owner; any unit of the army will do.
        await Look(user => user.m_InventoryData.EquipItems[worn].m_OwnerUnitUID = user.m_ArmyData.m_dicMyUnit.Keys.First());
        // The first test starts two blades from the untouched sample. After this change the same
        // request must fail for lack of items.
        await Look(static user => user.m_InventoryData.GetItemMisc(1061)!.CountFree = 15);
        (ISerializable, ZVM_ERROR_CODE)[] cases =
        [
            (Start(1, Blade, 0), NEC_FAIL_INVALID_ITEM_COUNT),
            (Start(1, Blade, -1), NEC_FAIL_INVALID_ITEM_COUNT),
            (Start(1, Blade, 11), NEC_FAIL_CRAFT_EXCEEDED_MAX_START_COUNT),
            (Start(1, Blade, 2), NEC_FAIL_INSUFFICIENT_ITEM),
            (Start(1, Keepsake, 4), NEC_FAIL_CRAFT_NOT_ENOUGH_MOLD),
            (Start(3, Blade, 1), NEC_FAIL_CRAFT_INVALID_SLOT_INDEX),
            (Enchant(relic), NEC_FAIL_INVALID_ITEM_UID),
            (Enchant(relic, spare, spare), NEC_FAIL_INVALID_ITEM_UID),
            (Enchant(spare, spare), NEC_FAIL_INVALID_ITEM_UID),
            (Enchant(relic, spare, 999_999), NEC_FAIL_INVALID_ITEM_UID),
            (Enchant(relic, spare, locked), NEC_FAIL_ITEM_LOCKED),
            (Enchant(relic, spare, worn), NEC_FAIL_UNIT_EQUIP_ITEM),
            (Enchant(await Piece(51104), spare), NEC_FAIL_EQUIP_ITEM_ENCHANT_MAX),
            (new ZVMPacket_EQUIP_TUNING_REFINE_REQ { equipUID = spare, equipOptionID = 2 }, NEC_FAIL_EQUIP_TUNING_RANDOM_STAT_EMPTY),
            (new ZVMPacket_EQUIP_TUNING_REFINE_REQ { equipUID = relic, equipOptionID = 0 }, NEC_FAIL_EQUIP_TUNING_RANDOM_STAT_EMPTY),
            (
                new ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_REQ { equipUID = relic, equipOptionID = 1 },
                NEC_FAIL_EQUIP_TUNING_RESERVED_STAT_EMPTY
            ),
            (new ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_REQ { equipUID = relic }, NEC_FAIL_INVALID_SET_OPTION_ID),
            (new ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ { equipUID = relic }, NEC_FAIL_ALREADY_APPLY_SET_OPTION),
            (new ZVMPacket_EQUIP_OPEN_SOCKET_REQ { equipUid = relic, socketIndex = 1 }, NEC_FAIL_EQUIP_INVALID_SOCKET_INDEX),
            (new ZVMPacket_EQUIP_OPEN_SOCKET_REQ { equipUid = await Piece(52105) }, NEC_FAIL_EQUIP_NOT_ENOUGH_CHCHANT_LEVEL),
            (new ZVMPacket_EQUIP_OPEN_SOCKET_REQ { equipUid = spare }, NEC_FAIL_EQUIP_NOT_RELIC),
            (new ZVMPacket_EQUIP_UPGRADE_REQ { equipUid = await Piece(52104) }, NEC_FAIL_EQUIP_UPGRADE_CONDITION),
            (new ZVMPacket_EQUIP_UPGRADE_REQ { equipUid = await Piece(51104) }, NEC_FAIL_INSUFFICIENT_ITEM),
        ];

        // The cases share one account, which works because a refusal leaves the goods as they
        // were, so no case spoils the next. For enchanting, an empty material list, a material
        // named twice, the piece as its own material and an unknown uid all give the same invalid
        // uid error.
        foreach (var (request, refusal) in cases)
        {
            await Refuses(client, request, refusal);
        }
    }

    [Fact]
    public async Task The_factory_is_closed_below_its_level()
    {
        using var client = await Veteran();
        var (relic, spare) = (await Piece(Relic), await Piece(51101));
        // One level short of the factory's. The pieces were looked up beforehand, so the requests
        // name real items.
        await Look(static user => user.m_UserLevel = 4);
        ISerializable[] requests =
        [
            Start(1, Blade, 1),
            new ZVMPacket_CRAFT_UNLOCK_SLOT_REQ(),
            Enchant(relic, spare),
            new ZVMPacket_EQUIP_TUNING_REFINE_REQ { equipUID = relic, equipOptionID = 1 },
        ];

        foreach (var request in requests)
        {
            await Refuses(client, request, NEC_FAIL_INVALID_CONTENT_UNLOCK);
        }

        // The first request of the list now succeeds with nothing but the level changed, which
        // puts the limit at exactly 5.
        await Look(static user => user.m_UserLevel = 5);
        await client.Ask<ZVMPacket_CRAFT_START_ACK>(Start(1, Blade, 1));
    }

    [Fact]
    public async Task Rolls_for_both_options_wait_side_by_side()
    {
        using var client = await Veteran();
        var relic = await Piece(Relic);
        await client.Ask<ZVMPacket_EQUIP_TUNING_STAT_CHANGE_ACK>(
            new ZVMPacket_EQUIP_TUNING_STAT_CHANGE_REQ { equipUID = relic, equipOptionID = 1 }
        );
        // This reply is kept because it carries the candidates of both rolls, while its item still
        // has the old stats.
        var rolled = await client.Ask<ZVMPacket_EQUIP_TUNING_STAT_CHANGE_ACK>(
            new ZVMPacket_EQUIP_TUNING_STAT_CHANGE_REQ { equipUID = relic, equipOptionID = 2 }
        );
        var taken = await client.Ask<ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_ACK>(
            new ZVMPacket_EQUIP_TUNING_STAT_CHANGE_CONFIRM_REQ { equipUID = relic, equipOptionID = 1 }
        );

        Assert.NotEqual(rolled.equipItemData!.m_Stat[1].type, taken.equipItemData!.m_Stat[1].type);
        // Option 1 lives at m_Stat[1], and confirming moves its candidate there.
        Assert.Equal(rolled.equipTuningCandidate.option1, taken.equipItemData.m_Stat[1].type);
        // NST_RANDOM marks an option with no candidate waiting, so option 1 is used up while
        // option 2 below keeps its roll.
        Assert.Equal(ZVM_STAT_TYPE.NST_RANDOM, taken.equipTuningCandidate.option1);
        Assert.Equal(rolled.equipTuningCandidate.option2, taken.equipTuningCandidate.option2);
    }

    /// <summary>Critical resistance was never of use on a piece.</summary>
    [Fact]
    public async Task An_old_piece_gets_an_option_that_counts_and_can_be_tuned()
    {
        // Veteran would join at once; here the piece has to be altered before the client joins, so
        // the steps are written out.
        await server.Tell("sample veteran");
        var coat = await Piece(51203);
        await Look(user => user.m_InventoryData.EquipItems[coat].m_Stat[1].type = ZVM_STAT_TYPE.NST_CRITICAL_RESIST);
        await Look(user => user.m_InventoryData.EquipItems[coat].m_Precision = 0);
        using var client = await server.Join("veteran", "");

        var refined = await client.Ask<ZVMPacket_EQUIP_TUNING_REFINE_ACK>(
            new ZVMPacket_EQUIP_TUNING_REFINE_REQ { equipUID = coat, equipOptionID = 1 }
        );

        Assert.Equal(ZVM_STAT_TYPE.NST_CRITICAL_DAMAGE_RESIST_RATE, refined.equipItemData!.m_Stat[1].type);
    }

    static ZVMPacket_CRAFT_START_REQ Start(byte slot, int mold, int count) =>
        new()
        {
            index = slot,
            moldID = mold,
            count = count,
        };

    /// <summary>
    /// Without materials the params list is empty, not null, which the case Enchant(relic) uses.
    /// </summary>
    static ZVMPacket_EQUIP_ITEM_ENCHANT_REQ Enchant(long piece, params List<long> materials) =>
        new() { equipItemUID = piece, consumeEquipItemUIDList = materials };

    /// <summary>
    /// Serialises crafts, misc items and equipment into one string, so a change in any serialised
    /// field of them shows. Units, level and limits are not covered.
    /// </summary>
    static string Goods(ZVMUserData user) =>
        user.m_CraftData.ToBase64()
        + string.Concat(user.m_InventoryData.MiscItems.Values.Select(static item => item.ToBase64()))
        + string.Concat(user.m_InventoryData.EquipItems.Values.Select(static piece => piece.ToBase64()));

    async Task<TestClient> Veteran()
    {
        await server.Tell("sample veteran");
        return await server.Join("veteran", "");
    }

    /// <summary>
    /// Returns what the function yields. Setup passes an assignment, whose value serves as that
    /// result.
    /// </summary>
    Task<T> Look<T>(Func<ZVMUserData, T> at) => server.With("veteran", player => at(player.User));

    /// <summary>
    /// Throws when the account has no such piece. With several of one id it takes the first, so
    /// repeated calls give the same uid while the inventory is unchanged.
    /// </summary>
    Task<long> Piece(int id) => Look(user => user.m_InventoryData.EquipItems.Values.First(piece => piece.m_ItemEquipID == id).m_ItemUid);

    /// <summary>
    /// Uses Send and Next instead of Ask because the reply type differs by request; errorCode is
    /// read by reflection for the same reason. The next message is taken as the answer, so nothing
    /// else may be waiting.
    /// </summary>
    async Task Refuses(TestClient client, ISerializable request, ZVM_ERROR_CODE refusal)
    {
        var before = await Look(Goods);
        client.Send(request);
        var reply = (await client.Next())!;

        Assert.Equal(refusal, reply.GetType().GetField("errorCode")!.GetValue(reply));
        Assert.Equal(before, await Look(Goods));
    }
}
