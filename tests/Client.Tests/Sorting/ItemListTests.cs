using static Veltrane.Client.ZVCEquipSortSystem;
using static Veltrane.Client.ZVCEquipSortSystem.eFilterOption;
using static Veltrane.Client.ZVCEquipSortSystem.eSortOption;
using static Veltrane.Model.ITEM_EQUIP_POSITION;
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Client.Tests;

public sealed class ItemListTests : IDisposable
{
    const int MadeUp = 990_000;

    readonly ArmyStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Equipment_is_filtered_by_part_tier_and_stats()
    {
        Piece(1, IEP_WEAPON, tier: 7).m_Stat = [new() { type = NST_ATK }, new() { type = NST_HIT }];
        Piece(2, IEP_ACC2, tier: 7).m_Stat = [new() { type = NST_HIT }];
        Piece(3, IEP_DEFENCE, tier: 1).m_OwnerUnitUID = 9;
        (eFilterOption[] Chosen, long[] Listed)[] cases =
        [
            ([All], [1, 2, 3]),
            ([Equip_Stat], [1, 2, 3]),
            ([Equip_Acc, Equip_Armor], [2, 3]),
            ([Equip_Weapon, Equip_Armor, Equip_Tier_7], [1]),
            ([Equip_Tier_1, Equip_Rarity_N], [3]),
            ([Equip_Unused], [1, 2]),
        ];

        Assert.All(cases, one => Assert.Equal(one.Listed, Uids(new() { setFilterOption = [.. one.Chosen] })));
        Assert.Equal(
            [1],
            Uids(
                new()
                {
                    setFilterOption = [Equip_Stat],
                    FilterStatType_01 = NST_HIT,
                    FilterStatType_03 = NST_ATK,
                }
            )
        );
        Assert.Equal([3], Uids(new() { setExcludeFilterOption = [Equip_Tier_7], setOnlyIncludeEquipID = [] }));
    }

    [Theory]
    [InlineData(Equipped_First, new long[] { 4, 3, 2, 1, 5 })]
    [InlineData(Equipped_Last, new long[] { 1, 5, 2, 4, 3 })]
    [InlineData(SetOption_High, new long[] { 3, 1, 2, 4, 5 })]
    [InlineData(Tier_Low, new long[] { 4, 3, 2, 1, 5 })]
    [InlineData(OperationPower_High, new long[] { 1, 2, 3, 4, 5 })]
    [InlineData(CustomAscend1, new long[] { 5, 4, 3, 2, 1 })]
    [InlineData(CustomAscend2, new long[] { 1, 2, 3, 4, 5 })]
    public void Pieces_that_lack_the_key_of_an_order_come_last(eSortOption option, long[] expected)
    {
        Piece(1, IEP_WEAPON, tier: 4).m_SetOptionId = 1;
        Piece(2, IEP_WEAPON, tier: 3).m_OwnerUnitUID = 20;
        var third = Piece(3, IEP_WEAPON, tier: 2);
        (third.m_OwnerUnitUID, third.m_SetOptionId) = (30, 2);
        Piece(4, IEP_WEAPON, tier: 1).m_OwnerUnitUID = 40;
        Piece(5, IEP_WEAPON, tier: 1).m_ItemEquipID = 404;
        stage.Deck(ZVM_DECK_TYPE.NDT_NORMAL, 40);
        stage.Deck(ZVM_DECK_TYPE.NDT_NORMAL, 30);

        Assert.Equal(
            expected,
            Uids(
                new()
                {
                    lstSortOption = [option],
                    lstCustomSortFunc = new() { [eSortCategory.Custom1] = ("", CompareByUIDAscending) },
                }
            )
        );
    }

    [Theory]
    [InlineData(100, 0, 2048.25f)]
    [InlineData(0, 50, 1776.25f + 507.5f + 761.25f)]
    public void The_power_of_a_piece_counts_its_second_precision_from_one_on(int first, int second, float expected) =>
        Assert.Equal(expected, GetEquipOperationPower(6, 3, 10, first, second), 0.01f);

    [Theory]
    [InlineData(ZVM_UNIT_ROLE_TYPE.NURT_SNIPER, 1f)]
    [InlineData(ZVM_UNIT_ROLE_TYPE.NURT_STRIKER, 0.5f)]
    public void An_accessory_is_weighed_by_role_and_damage_to_what_cannot_be_hit_counts_nothing(ZVM_UNIT_ROLE_TYPE role, float fit)
    {
        var unit = new ZVMUnitTempletBase
        {
            m_ZVM_UNIT_ROLE_TYPE = role,
            m_ZVM_FIND_TARGET_TYPE = ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND,
        };
        var piece = new ZVMEquipItemData
        {
            m_EnchantLevel = 10,
            m_Precision = 100,
            m_Precision2 = 50,
            m_Stat =
            [
                new()
                {
                    type = NST_HIT,
                    stat_value = 100,
                    stat_level_value = 10,
                },
                new() { type = NST_MOVE_TYPE_AIR_DAMAGE_RATE },
                new() { type = NST_CRITICAL },
            ],
        };

        Assert.Equal(
            200 * (fit + (ZVMItemManager.GetOptionWeight(NST_CRITICAL, role) / 2)),
            GetEquipPriorityValueByClass(unit, piece, new() { m_ItemEquipPosition = IEP_ACC }),
            0.01f
        );
    }

    [Theory]
    [InlineData("HIGHEST_LEVEL", 1L)]
    [InlineData("HIGHEST_LEVEL, EXCLUDE_MAX_ITEM", 2L)]
    [InlineData("HIGHEST_LEVEL, EXCLUDE_MAX_ITEM, EXCLUDE_EQUIPPED_ITEM", 3L)]
    [InlineData("HIGHEST_LEVEL, EXCLUDE_MAX_ITEM, EXCLUDE_EQUIPPED_ITEM, UNSELECTED", 4L)]
    [InlineData("HIGHEST_LEVEL, EXCLUDE_MAX_ITEM, EXCLUDE_EQUIPPED_ITEM, UNSELECTED, EXCLUDE_LOCKED_ITEM", null)]
    public void A_lesson_points_at_the_piece_that_its_words_leave(string words, long? expected)
    {
        var best = Piece(1, IEP_WEAPON, tier: 1);
        best.m_EnchantLevel = ZVMItemManager.GetMaxEquipEnchantLevel(1);
        foreach (var uid in new[] { 2, 3, 4 })
        {
            var piece = Piece(uid, IEP_WEAPON, tier: 1);
            (piece.m_ItemEquipID, piece.m_EnchantLevel) = (best.m_ItemEquipID, best.m_EnchantLevel + 1 - uid);
            (piece.m_OwnerUnitUID, piece.m_bLock) = (uid == 2 ? 20 : ZVMEquipItemData.NoOwner, uid == 4);
        }

        var step = new ZVCGameEventTemplet(1, GameEventType.TUTORIAL_SELECT_ITEMLIST_EQUIP, "", best.m_ItemEquipID, words);
        Assert.Equal(expected, ZVCGameEventManager.FindPiece(stage.User, step, chosen: [3])?.m_ItemUid);
    }

    [Fact]
    public void Interiors_count_as_owned_when_placed_and_as_free_when_stored()
    {
        ZVMOfficeInteriorTemplet[] interiors =
        [
            .. Enumerable.Range(1, 3).Select(static id => new ZVMOfficeInteriorTemplet { m_ItemMiscID = MadeUp + id, InteriorScore = id }),
        ];
        Array.ForEach(interiors, static interior => ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Add(interior));
        stage.User.OfficeData.SetData(
            new()
            {
                interiors = [new() { itemId = MadeUp + 1, count = 2 }],
                rooms = [new() { furnitures = [new() { itemId = MadeUp + 2 }] }],
            }
        );
        var list = new ZVCMiscSortSystem(null, interiors, new() { lstSortOption = ZVCMiscSortSystem.GetDefaultInteriorSortList() });

        list.FilterSet = [ZVCMiscSortSystem.eFilterOption.Have, ZVCMiscSortSystem.eFilterOption.Theme];
        Assert.Equal([interiors[1], interiors[0]], list.SortedMiscList);
        list.FilterSet = [ZVCMiscSortSystem.eFilterOption.InteriorCanPlace];
        Assert.Equal([interiors[0]], list.SortedMiscList);
    }

    [Fact]
    public void Held_molds_lead_then_those_that_can_be_crafted_and_the_direction_turns_all()
    {
        const ZVM_CRAFT_TAB_TYPE tab = (ZVM_CRAFT_TAB_TYPE)99;
        foreach (var (id, permanent, tier, credits) in new[] { (1, true, 5, 999), (2, true, 1, 10), (3, false, 2, 999), (4, false, 7, 10) })
        {
            ZVMTempletContainer<ZVMItemMoldTemplet>.Add(
                new()
                {
                    m_MoldID = MadeUp + id,
                    m_TabType = tab,
                    m_bPermanent = permanent,
                    m_Tier = tier,
                    m_MaterialList = [new(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_CREDIT, credits)],
                }
            );
        }

        stage.User.m_CraftData.AddMoldItem(MadeUp + 3, 1);
        stage.User.m_InventoryData.AddItemMisc(new ZVMItemMiscData(ZVMMain.IMI_CREDIT, 35, 0));
        var list = new ZVCMoldSortSystem();

        list.FilterList([], tab);
        Assert.Equal([3, 2, 1], Listed());
        Assert.Equal(3, ZVCUtil.GetEquipCreatableCount(list.lstSortedList[1], stage.User.m_InventoryData));
        list.OnCheckAscend(true);
        list.Sort(ZVCMoldSortSystem.eSortOption.Tier_High);
        Assert.Equal([2, 1, 3], Listed());
        list.FilterList([ZVCMoldSortSystem.eFilterOption.Mold_Status_Disable, ZVCMoldSortSystem.eFilterOption.Mold_Tier_5], tab);
        Assert.Equal([1], Listed());

        IEnumerable<int> Listed() => list.lstSortedList.Select(static mold => mold.m_MoldID - MadeUp);
    }

    long[] Uids(EquipListOptions options) =>
        [.. new ZVCEquipSortSystem(stage.User, options).SortedEquipList.Select(static piece => piece.m_ItemUid)];

    ZVMEquipItemData Piece(int uid, ITEM_EQUIP_POSITION position, int tier)
    {
        var kind = new ZVMEquipTemplet
        {
            m_ItemEquipID = MadeUp + uid,
            m_ItemEquipPosition = position,
            m_ZVM_ITEM_TIER = tier,
        };
        ZVMTempletContainer<ZVMEquipTemplet>.Add(kind);
        return stage.User.m_InventoryData.m_ItemEquipData[uid] = new(uid, kind);
    }
}
