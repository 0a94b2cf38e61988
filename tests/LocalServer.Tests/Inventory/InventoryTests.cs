/*
 * Checks the equipment rules of a running local server: wearing, dismantling, opening boxes,
 * buying room and applying presets. xUnit builds a new instance for each test case, and
 * InitializeAsync has to finish first, since it joins the client and grants the unit the tests
 * dress. Goods are set up directly on the server through Give and Change, while the acts under
 * test go through the client as packets and are judged by their error codes. Two tests compare
 * Bags before and after refused requests, so a refusal that still changed the inventory would
 * fail.
 */
using static Veltrane.Model.ITEM_EQUIP_POSITION;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class InventoryTests : IAsyncLifetime
{
    const int Maren = 1001;
    const int CounterWeapon = 51101;
    const int CounterAccessory = 51301;
    const int SoldierWeapon = 52101;
    const int MarensUmbrella = 51154;
    const int ArmouryCrate = 2002;
    const int ArmouryKey = 2203;

    readonly RunningServer server = new();
    TestClient client = null!;
    /// <summary>
    /// UID of the granted unit, which differs from the templet id in Maren; requests about a unit
    /// take this one.
    /// </summary>
    long maren;

    public async ValueTask InitializeAsync()
    {
        client = await server.Join();
        maren = await Give(ZVM_REWARD_TYPE.RT_UNIT, Maren);
    }

    public ValueTask DisposeAsync()
    {
        client.Dispose();
        server.Dispose();
        return default;
    }

    [Fact]
    public async Task A_piece_goes_only_into_a_free_open_place_that_fits_it()
    {
        var (weapon, second, other, accessory) = (
            await Give(CounterWeapon),
            await Give(CounterWeapon),
            await Give(SoldierWeapon),
            await Give(CounterAccessory)
        );
        // Each refusal breaks one condition: a weapon of another kind, the wrong place, no place
        // at all, then a second accessory place that this new unit cannot use yet. The weapon is
        // still unworn after them, so the NEC_OK below also shows that none of them took effect.
        Assert.Equal(NEX_FAIL_CANNOT_EQUIP_ITEM, await Wear(maren, other, IEP_WEAPON));
        Assert.Equal(NEX_FAIL_CANNOT_EQUIP_ITEM, await Wear(maren, weapon, IEP_DEFENCE));
        Assert.Equal(NEX_FAIL_CANNOT_EQUIP_ITEM, await Wear(maren, weapon, IEP_NONE));
        Assert.Equal(NEX_FAIL_CANNOT_EQUIP_ITEM, await Wear(maren, accessory, IEP_ACC2));
        Assert.Equal(NEC_OK, await Wear(maren, weapon, IEP_WEAPON));
        Assert.Equal(NEX_FAIL_CANNOT_EQUIP_ITEM, await Wear(maren, second, IEP_WEAPON));
        // A second unit of the same id has its weapon place free, so the refusal comes from the
        // piece being worn by the first unit, and it has its own code.
        Assert.Equal(NEC_FAIL_UNIT_EQUIP_ITEM, await Wear(await Give(ZVM_REWARD_TYPE.RT_UNIT, Maren), weapon, IEP_WEAPON));
    }

    [Fact]
    public async Task One_unfit_piece_keeps_all_from_being_dismantled()
    {
        var (spare, worn, locked) = (await Give(CounterWeapon), await Give(CounterWeapon), await Give(CounterWeapon));
        await Wear(maren, worn, IEP_WEAPON);
        await client.Ask<ZVMPacket_LOCK_EQUIP_ITEM_ACK>(new ZVMPacket_LOCK_EQUIP_ITEM_REQ { equipItemUID = locked, isLock = true });
        var before = await Bags();
        // Each request puts the good spare first and an unfit piece second: worn, locked, the
        // spare itself again, or a UID that nobody holds. A server that removed pieces while still
        // checking the list would lose the spare and change the snapshot.
        foreach (var unfit in new[] { worn, locked, spare, long.MaxValue })
        {
            Assert.NotEqual(NEC_OK, await Dismantle(spare, unfit));
        }

        Assert.Equal(before, await Bags());
        Assert.Equal(NEC_OK, await Dismantle(spare));
        Assert.Equal(NEC_FAIL_INVALID_EQUIP_ITEM, await Dismantle(spare));
    }

    [Fact]
    public async Task Boxes_stay_shut_for_bad_counts_bad_choices_and_a_full_inventory()
    {
        await Give(ZVM_REWARD_TYPE.RT_MISC, ArmouryCrate, 3);
        await Give(ZVM_REWARD_TYPE.RT_MISC, ArmouryKey);
        // Leaves room for exactly two more pieces, so opening all three crates must fail for lack
        // of room although they are held.
        await Change(static player => player.User.m_InventoryData.m_MaxItemEqipCount = player.User.m_InventoryData.EquipItems.Count + 2);
        var set = await server.Do(static _ => ZVMEquipTemplet.Find(51104)!.SetGroupList![^1]);
        var before = await Bags();
        foreach (
            var (box, count) in new[]
            {
                (ArmouryCrate, 0),
                (ArmouryCrate, -1),
                (ArmouryCrate, 4),
                (ArmouryCrate, 3),
                (ArmouryKey, 1),
                (1, 1),
            }
        )
        {
            var reply = await client.Ask<ZVMPacket_RANDOM_ITEM_BOX_OPEN_ACK>(
                new ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ { itemID = box, count = count }
            );
            Assert.NotEqual(NEC_OK, reply.errorCode);
        }

        // The key fails with a reward it does not accept alongside this set, then with no set
        // chosen; the crate fails because it is not opened by choice. The single key must survive
        // all this for the last Choose to succeed.
        foreach (var (box, reward, option) in new[] { (ArmouryKey, 51105, set), (ArmouryKey, 51104, 0), (ArmouryCrate, 51104, 0) })
        {
            Assert.NotEqual(NEC_OK, (await Choose(box, reward, option)).errorCode);
        }

        Assert.Equal(before, await Bags());
        Assert.Equal(set, Assert.Single((await Choose(ArmouryKey, 51104, set)).rewardData!.equipItemDataList).m_SetOptionId);
    }

    /// <summary>
    /// Zero and negative counts are refused, as is a kind that names no inventory. 858993460 is a
    /// valid positive int, so a check for a count above zero would not be enough to stop it.
    /// </summary>
    [Theory]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP, 0)]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP, -1)]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP, 858993460)]
    [InlineData(ZVM_INVENTORY_EXPAND_TYPE.NIET_NONE, 1)]
    public async Task Room_is_sold_only_within_its_bounds(ZVM_INVENTORY_EXPAND_TYPE kind, int steps)
    {
        var reply = await client.Ask<ZVMPacket_INVENTORY_EXPAND_ACK>(
            new ZVMPacket_INVENTORY_EXPAND_REQ { inventoryExpandType = kind, count = steps }
        );
        Assert.Equal(NEC_FAIL_INVALID_REQUEST, reply.errorCode);
    }

    [Fact]
    public async Task A_preset_takes_its_pieces_from_their_wearer_but_leaves_what_is_made_for_another()
    {
        var (umbrella, accessory) = (await Give(MarensUmbrella), await Give(CounterAccessory));
        await Wear(maren, umbrella, IEP_WEAPON);
        await Wear(maren, accessory, IEP_ACC);
        await client.Ask<ZVMPacket_EQUIP_PRESET_REGISTER_ALL_ACK>(
            new ZVMPacket_EQUIP_PRESET_REGISTER_ALL_REQ { presetIndex = 1, unitUid = maren }
        );
        // Moving preset 1 to 0 without saying where 0 goes is refused. The full swap passes, and
        // the preset registered at index 1 is then applied from index 0.
        Assert.NotEqual(NEC_OK, await Reorder((1, 0)));
        Assert.Equal(NEC_OK, await Reorder((1, 0), (0, 1)));

        var suna = await Give(ZVM_REWARD_TYPE.RT_UNIT, 1006);
        var reply = await client.Ask<ZVMPacket_EQUIP_PRESET_APPLY_ACK>(
            new ZVMPacket_EQUIP_PRESET_APPLY_REQ { presetIndex = 0, applyUnitUid = suna }
        );
        Assert.Equal([suna, maren], reply.updateUnitDatas.Select(static one => one.unitUid));
        // The array follows the places: weapon at index 0, IEP_ACC at index 2, and 0 for an empty
        // place. The accessory moves to the new unit, while the umbrella stays with its wearer.
        Assert.Equal([0, 0, accessory, 0], reply.updateUnitDatas[0].equipUids);
        Assert.Equal([umbrella, 0, 0, 0], reply.updateUnitDatas[1].equipUids);
        Assert.Equal([umbrella, 0, 0, 0], await server.With("mara", player => player.User.m_ArmyData.GetUnitFromUID(maren)!.EquipItemUids));
    }

    /// <summary>
    /// Runs the work on the server inside Changes.Make and carries its result out through a
    /// captured local, which is read as soon as Make returns.
    /// </summary>
    Task<T> Change<T>(Func<Player, T> work) =>
        server.Do(game =>
        {
            T result = default!;
            game.Changes.Make(() => result = work(game.Players.Find("mara")!));
            return result;
        });

    Task<long> Give(int equipID) => Give(ZVM_REWARD_TYPE.RT_EQUIP, equipID);

    /// <summary>
    /// Returns the UID of the first unit granted, else of the first piece of equipment, else 0, as
    /// for crates and keys. With a count above one, the other UIDs are not reported.
    /// </summary>
    async Task<long> Give(ZVM_REWARD_TYPE type, int id, int count = 1)
    {
        var reward = await Change(player => player.Grant(type, id, count));
        return reward.unitDataList.FirstOrDefault()?.m_UnitUID ?? reward.equipItemDataList.FirstOrDefault()?.m_ItemUid ?? 0;
    }

    /// <summary>
    /// Turns the whole inventory into one string, so that two states can be compared by value.
    /// </summary>
    Task<string> Bags() => server.With("mara", static player => player.User.m_InventoryData.ToBase64());

    async Task<ZVM_ERROR_CODE> Wear(long unit, long piece, ITEM_EQUIP_POSITION place)
    {
        var request = new ZVMPacket_EQUIP_ITEM_EQUIP_REQ
        {
            isEquip = true,
            unitUID = unit,
            equipItemUID = piece,
            equipPosition = place,
        };
        return (await client.Ask<ZVMPacket_EQUIP_ITEM_EQUIP_ACK>(request)).errorCode;
    }

    /// <summary>
    /// The list is sent as given, duplicates included, which the test with the same spare twice
    /// depends on.
    /// </summary>
    async Task<ZVM_ERROR_CODE> Dismantle(params List<long> pieces) =>
        (
            await client.Ask<ZVMPacket_REMOVE_EQUIP_ITEM_ACK>(new ZVMPacket_REMOVE_EQUIP_ITEM_REQ { removeEquipItemUIDList = pieces })
        ).errorCode;

    Task<ZVMPacket_CHOICE_ITEM_USE_ACK> Choose(int box, int reward, int set) =>
        client.Ask<ZVMPacket_CHOICE_ITEM_USE_ACK>(
            new ZVMPacket_CHOICE_ITEM_USE_REQ
            {
                itemId = box,
                rewardId = reward,
                count = 1,
                setOptionId = set,
            }
        );

    /// <summary>
    /// Sends all moves in one request, so the server judges them together and a swap can be
    /// expressed.
    /// </summary>
    async Task<ZVM_ERROR_CODE> Reorder(params (int From, int To)[] moves)
    {
        var request = new ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ();
        request.changeIndices.AddRange(
            moves.Select(static move => new ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ.PresetIndexData
            {
                beforeIndex = move.From,
                afterIndex = move.To,
            })
        );
        return (await client.Ask<ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_ACK>(request)).errorCode;
    }
}
