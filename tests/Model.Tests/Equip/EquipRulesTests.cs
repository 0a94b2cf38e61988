/*
 * Checks the rules for wearing, matching and enchanting equipment. Wearing is asked of
 * ZVMEquipTemplet, sets and enchanting of the static ZVMItemManager, and the choice of materials
 * of EquipGrowth. Enchanting tests first call LoadEnchantLevels for the level table, then set the
 * rifle's feed value where they need it and put pieces into the user's inventory with Hold.
 * SmallWorld provides the unit and item templets. Level tables, set options and the script source
 * are static, so Dispose clears them.
 */
using static Veltrane.Model.ITEM_EQUIP_POSITION;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model.Tests;

public sealed class EquipRulesTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();

    public void Dispose()
    {
        ZVMItemManager.Drop();
        ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    /// <summary>
    /// The rearmed soldier may wear a piece reserved to the plain one although his id differs. The
    /// seized ranger would also fail on style, but the seizure is reported first. A unit whose deck
    /// is in warfare or on a dive cannot change equipment.
    /// </summary>
    [Theory]
    [InlineData(SmallWorld.Soldier, false, ZVM_DECK_STATE.DECK_STATE_NORMAL, NEC_OK)]
    [InlineData(SmallWorld.RearmedSoldier, false, ZVM_DECK_STATE.DECK_STATE_NORMAL, NEC_OK)]
    [InlineData(SmallWorld.Ranger, false, ZVM_DECK_STATE.DECK_STATE_NORMAL, NEX_FAIL_CANNOT_EQUIP_ITEM)]
    [InlineData(SmallWorld.Ranger, true, ZVM_DECK_STATE.DECK_STATE_NORMAL, NEC_FAIL_UNIT_IS_SEIZED)]
    [InlineData(SmallWorld.Soldier, false, ZVM_DECK_STATE.DECK_STATE_WARFARE, NEC_FAIL_WARFARE_DOING)]
    [InlineData(SmallWorld.Soldier, false, ZVM_DECK_STATE.DECK_STATE_DIVE, NEC_FAIL_DIVE_DOING)]
    public void Equipment_suits_its_style_and_whom_it_is_reserved_to(
        int unitID,
        bool isSeized,
        ZVM_DECK_STATE state,
        ZVM_ERROR_CODE expected
    )
    {
        var templet = new ZVMEquipTemplet
        {
            m_EquipUnitStyleType = ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER,
            m_lstPrivateUnitID = [SmallWorld.Soldier],
        };
        var unit = new ZVMUnitData
        {
            m_UnitUID = 1,
            m_UnitID = unitID,
            isSeized = isSeized,
        };
        user.m_ArmyData.AddNewUnit(unit);
        var deck = new ZVMDeckData(ZVM_DECK_TYPE.NDT_NORMAL) { m_DeckState = state };
        // The link between unit and deck state is this uid: the templet is given just the user and
        // the unit, so the state has to be found through the deck that holds uid 1.
        deck.m_listDeckUnitUID[0] = 1;
        user.m_ArmyData.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).AddDeck(deck);

        Assert.Equal(expected, templet.CanEquipByUnit(user, unit));
    }

    /// <summary>
    /// IEP_ENCHANT fits no place, not even its own, so equal values alone are not enough.
    /// </summary>
    [Theory]
    [InlineData(IEP_ACC, IEP_ACC2, true)]
    [InlineData(IEP_WEAPON, IEP_WEAPON, true)]
    [InlineData(IEP_WEAPON, IEP_ACC2, false)]
    [InlineData(IEP_ENCHANT, IEP_ENCHANT, false)]
    public void An_accessory_fits_both_places(ITEM_EQUIP_POSITION kind, ITEM_EQUIP_POSITION place, bool expected) =>
        Assert.Equal(expected, new ZVMEquipTemplet { m_ItemEquipPosition = kind }.IsValidEquipPosition(place));

    [Fact]
    public void Another_set_option_is_another()
    {
        var templet = new ZVMEquipTemplet { m_lstSetGroup = [1, 2, 1] };
        // With option 1 in use, 2 is all that is left of [1, 2, 1]. The choice is random, hence
        // the repeats. When nothing else is left, or the group is missing, the answer is 0.
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(2, templet.MakeSetOption(1)));
        Assert.Equal(0, new ZVMEquipTemplet { m_lstSetGroup = [1] }.MakeSetOption(1));
        Assert.Equal(0, new ZVMEquipTemplet().MakeSetOption(0));
    }

    // Uids 1 to 4 by place. A piece shows how many of its set stand together; the first places fill up first.
    [Theory]
    [InlineData(2, "1 1 1 0", new[] { 2, 2, 1, 0 }, 1)]
    [InlineData(2, "1 1 1 1", new[] { 2, 2, 2, 2 }, 2)]
    [InlineData(4, "1 0 1 1", new[] { 3, 0, 3, 3 }, 0)]
    [InlineData(1, "1 0 0 1", new[] { 1, 0, 0, 1 }, 2)]
    public void Sets_fill_up_place_by_place(int part, string worn, int[] together, int complete)
    {
        // With two parts per set, three pieces form one pair and a remainder, giving 2 2 1, while
        // four form two pairs. With four parts, three pieces show 3 each but complete nothing. Set
        // 0 means no set and shows 0.
        SmallWorld.Add(new ZVMItemEquipSetOptionTemplet { m_EquipSetID = 1, m_EquipSetPart = part });
        var items = worn.Split(' ')
            .Select((set, place) => new ZVMEquipItemData { m_ItemUid = place + 1, m_SetOptionId = int.Parse(set) })
            .ToArray();
        var equipment = new ZVMEquipmentSet(items[0], items[1], items[2], items[3]);

        Assert.Equal(together, items.Select(item => ZVMItemManager.GetMatchingSetOptionItem(item, equipment)));
        // A set completed twice is listed twice, so the count is one of completions, not of
        // different sets.
        Assert.Equal(complete, ZVMItemManager.GetActivatedSetItem(equipment).Count);
        // The two ways to ask must agree on the active pieces. Sorting by uid leaves the order of
        // the marks out of the comparison.
        Assert.Equal(
            items.Where(item => ZVMItemManager.IsActiveSetOptionItem(item, equipment)).Select(item => item.m_ItemUid),
            ZVMItemManager.GetSetItemActivatedMark(equipment).Order()
        );
    }

    /// <summary>
    /// The 100 experience costs 8 credits per point, so 800 is just enough. The refusals use 9999
    /// credits to keep money out of the way: no material, the target itself, the same piece twice,
    /// a locked one, one worn by a unit, and one at level 9, which the table does not have.
    /// </summary>
    [Theory]
    [InlineData(800, new long[] { 2 }, NEC_OK)]
    [InlineData(799, new long[] { 2 }, NEC_FAIL_INSUFFICIENT_CREDIT)]
    [InlineData(9999, new long[0], NEC_FAIL_INVALID_ITEM_UID)]
    [InlineData(9999, new long[] { 2, 1 }, NEC_FAIL_INVALID_ITEM_UID)]
    [InlineData(9999, new long[] { 2, 2 }, NEC_FAIL_INVALID_ITEM_UID)]
    [InlineData(9999, new long[] { 3 }, NEC_FAIL_ITEM_LOCKED)]
    [InlineData(9999, new long[] { 4 }, NEC_FAIL_UNIT_EQUIP_ITEM)]
    [InlineData(9999, new long[] { 5 }, NEC_FAIL_INVALID_EQUIP_ITEM)]
    public void Enchanting_uses_up_loose_pieces_and_credits(long credit, long[] materials, ZVM_ERROR_CODE expected)
    {
        LoadEnchantLevels();
        ZVMEquipTemplet.Find(SmallWorld.Rifle)!.m_FeedEXP = 67;
        var target = Hold(new() { m_ItemUid = 1 });
        Hold(new() { m_ItemUid = 2, m_EnchantLevel = 1 });
        Hold(new() { m_ItemUid = 3, m_bLock = true });
        Hold(new() { m_ItemUid = 4, m_OwnerUnitUID = 8 });
        Hold(new() { m_ItemUid = 5, m_EnchantLevel = 9 });
        user.m_InventoryData.AddItemMisc(ZVMMain.IMI_CREDIT, credit, 0);

        // Level 1 gives one and a half times 67, cut to 100.
        Assert.Equal(expected, ZVMItemManager.CanEnchantItem(user, target, materials));
    }

    // The highest level is 60 away. Levels 0, 1 and 2 give 20, 30 and 40.
    [Theory]
    [InlineData(new[] { 0, 0 }, new[] { 0, 0 })]
    [InlineData(new[] { 0, 0, 0, 0 }, new[] { 0, 0, 0 })]
    [InlineData(new[] { 2, 0, 0, 0 }, new[] { 0, 0, 0 })]
    [InlineData(new[] { 0, 1, 2 }, new[] { 0, 2 })]
    public void Nothing_is_melted_that_the_highest_level_does_not_need(int[] chosen, int[] taken)
    {
        // Levels 0 to 2 need 10 + 20 + 30 = 60. Pieces of 20 and 40 would meet that, but three of
        // 20 are preferred, which spares the enchanted one. From 20, 30 and 40 the middle one is
        // left out, since 20 + 40 is exactly enough. If all pieces together fall short, all are
        // taken.
        LoadEnchantLevels();
        ZVMEquipTemplet.Find(SmallWorld.Rifle)!.m_FeedEXP = 20;
        var target = Hold(new() { m_ItemUid = 1 });
        var materials = chosen.Select((level, i) => Hold(new() { m_ItemUid = i + 2, m_EnchantLevel = level }).m_ItemUid).ToList();

        var enough = EquipGrowth.Enough(user.m_InventoryData, target, materials);
        Assert.Equal(taken, enough.Select(uid => user.m_InventoryData.GetItemEquip(uid)!.m_EnchantLevel));
    }

    [Fact]
    public void Enchant_levels_end_at_the_first_gap()
    {
        LoadEnchantLevels();
        // Level 5 has a row but cannot be reached past the gap, so the highest level is 3. A tier
        // without rows gives -1, as does a grade without a column.
        Assert.Equal((3, -1), (ZVMItemManager.GetMaxEquipEnchantLevel(5), ZVMItemManager.GetMaxEquipEnchantLevel(6)));
        Assert.Equal(30, ZVMItemManager.GetEnchantRequireExp(5, 2, ZVM_ITEM_GRADE.NIG_SSR));
        Assert.Equal(-1, ZVMItemManager.GetEnchantRequireExp(5, 2, (ZVM_ITEM_GRADE)9));
        Assert.Equal(60, ZVMItemManager.GetMaxEquipEnchantExp(SmallWorld.Rifle));
        // Level 1 still needs 20 and level 2 needs 30; the 5 points already gained bring 50 down
        // to 45.
        Assert.Equal(
            45,
            ZVMItemManager.GetNeedExpToMaxLevel(
                new()
                {
                    m_ItemEquipID = SmallWorld.Rifle,
                    m_EnchantLevel = 1,
                    m_EnchantExp = 5,
                }
            )
        );
    }

    /// <summary>
    /// Makes the piece a rifle whatever the caller set, so the tier 5 table applies to it, and
    /// returns it for use as target or material.
    /// </summary>
    ZVMEquipItemData Hold(ZVMEquipItemData item)
    {
        item.m_ItemEquipID = SmallWorld.Rifle;
        user.m_InventoryData.AddItemEquip(item);
        return item;
    }

    /// <summary>Levels 0 to 3 need 10 more each, 3 nothing; 4 is missing.</summary>
    static void LoadEnchantLevels()
    {
        // The loop runs over the listed values, so the fifth row is level 5. The needs are 10, 20,
        // 30, 0 and 0, and the feed rates for levels 0, 1 and 2 are 1, 1.5 and 2.
        ZVMLua.Source = new ScriptTexts
        {
            ["LEVELS"] = """
                EQUIP_ENCHANT_EXP_TABLE = {}
                for i, level in ipairs { 0, 1, 2, 3, 5 } do
                    EQUIP_ENCHANT_EXP_TABLE[i] = { m_EquipTier = 5, m_EquipEnchantLevel = level, m_ReqLevelupEXP_SSR = level < 3 and level * 10 + 10 or 0,
                        m_ReqEnchantFeedEXPBonusRate = 1 + level / 2 }
                end
                """,
        };
        Assert.True(ZVMItemManager.LoadFromLUA_EquipEnchantExp("LEVELS"));
    }
}
