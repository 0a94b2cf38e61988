/*
 * Covers a piece of equipment from its stats to its power: adding substats, upgrading to another
 * templet, rating the hidden option of a relic, and finding complete sets. Each test builds items
 * by hand and compares them with worked numbers, while SmallWorld supplies the item tables and
 * collects the error log. Options and set options are registered in static containers, which
 * Dispose empties so that no test sees the rows of another.
 */
namespace Veltrane.Model.Tests;

public sealed class EquipmentTests : IDisposable
{
    readonly SmallWorld tables = new();

    public void Dispose()
    {
        ZVMPotentialOptionTemplet.Drop();
        ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Drop();
        tables.Dispose();
    }

    [Fact]
    public void A_piece_has_a_main_stat_and_at_most_two_others()
    {
        var templet = new ZVMEquipTemplet
        {
            m_StatType = ZVM_STAT_TYPE.NST_HP,
            m_StatData = new() { m_fBaseValue = 50 },
        };
        // This constructor adds the main stat from the templet, so the list already holds one
        // entry before the loop starts.
        var item = new ZVMEquipItemData(7, templet);
        for (var count = 0; count < 3; count++)
        {
            item.AddSubStat(new() { type = ZVM_STAT_TYPE.NST_ATK });
        }

        // One main stat and two substats make 3; the third AddSubStat is refused with a log line
        // instead of an exception.
        Assert.Equal((3, 50f), (item.m_Stat.Count, item.m_Stat[0].stat_value));
        Assert.Equal(["[Equip] add substat failed. m_Stat.Count:3"], tables.Log.Errors);
        // The index counts the whole list. Index 0 is the main stat and therefore yields the
        // NST_RANDOM default, while index 2 is the second substat.
        Assert.Equal(ZVM_STAT_TYPE.NST_RANDOM, item.GetSubStatOrDefault(0).type);
        Assert.Equal(ZVM_STAT_TYPE.NST_ATK, item.GetSubStatOrDefault(2).type);
    }

    [Fact]
    public void An_upgraded_piece_keeps_the_kinds_of_its_stats_and_rolls_them_anew()
    {
        // The two precisions belong to the two substats in order, and the upgrade reuses them
        // instead of drawing new ones. That makes the new values predictable.
        var item = new ZVMEquipItemData
        {
            m_Precision = 50,
            m_Precision2 = 100,
            m_bLock = true,
        };
        item.AddSubStat(new() { type = ZVM_STAT_TYPE.NST_ATK, stat_value = 1 });
        item.AddSubStat(new() { type = ZVM_STAT_TYPE.NST_MOVE_SPEED_RATE, stat_value = 1 });
        var target = new ZVMEquipTemplet
        {
            m_ItemEquipID = 9,
            statGroups =
            [
                new(
                    1,
                    [
                        new()
                        {
                            m_StatType = ZVM_STAT_TYPE.NST_ATK,
                            m_MinStatValue = 10,
                            m_MaxStatValue = 25,
                        },
                    ]
                ),
                new(
                    2,
                    [
                        new()
                        {
                            m_StatType = ZVM_STAT_TYPE.NST_MOVE_SPEED_RATE,
                            m_MinStatRate = 0.02f,
                            m_MaxStatRate = 0.05f,
                        },
                    ]
                ),
            ],
        };

        item.UpgradeEquip(target, 3, 20);
        Assert.Equal((9, 3, 20, true), (item.m_ItemEquipID, item.m_EnchantLevel, item.m_EnchantExp, item.m_bLock));
        // Precision 50 in 10 to 25 gives 17.5, cut to 17. Precision 100 in 0.02 to 0.05 gives the
        // upper end, stored as a factor because that group is defined by rates. The old values of
        // 1 are gone.
        Assert.Equal((17f, 0.05f), (item.m_Stat[1].stat_value, item.m_Stat[2].stat_factor));
    }

    [Theory]
    [InlineData(SmallWorld.Relic, 2f, 0f)]
    [InlineData(SmallWorld.Relic, 6f, 1f)]
    [InlineData(SmallWorld.Relic, 4f, 0.5f)]
    [InlineData(SmallWorld.Rifle, 6f, 0f)]
    public void The_hidden_option_of_a_relic_is_rated_by_its_open_sockets(int templet, float rolled, float percent)
    {
        ZVMPotentialSocketTemplet range = new() { minStatValue = 2, maxStatValue = 6 };
        ZVMPotentialOptionTemplet.Add(new() { optionKey = 1, sockets = [range, range, range] });
        // The null in the middle is a closed socket. It must count neither as opened nor in the
        // rating: with it, two full rolls would rate 2/3 instead of 1.
        var option = new ZVMPotentialOption { optionKey = 1, sockets = [new() { statValue = rolled }, null, new() { statValue = rolled }] };
        var item = new ZVMEquipItemData { m_ItemEquipID = templet, potentialOption = option };

        Assert.Equal(2, option.OpenedSocketCount);
        // In the range 2 to 6 a roll of 4 gives (4 - 2) / (6 - 2) = 0.5. The rifle gets 0 even for
        // a full roll, since it is no relic.
        Assert.Equal(percent, item.CalculatePotentialPercent());
    }

    [Fact]
    public void Only_complete_sets_are_active()
    {
        SmallWorld.Add(new ZVMItemEquipSetOptionTemplet { m_EquipSetID = 1, m_EquipSetPart = 2 });
        // Builds pieces that differ in uid and set alone; set 0 means that the piece belongs to no
        // set.
        ZVMEquipItemData Piece(long uid, int set) =>
            new()
            {
                m_ItemUid = uid,
                m_ItemEquipID = SmallWorld.Rifle,
                m_SetOptionId = set,
            };

        var worn = new ZVMEquipmentSet(Piece(1, 1), Piece(2, 0), Piece(3, 1), Piece(4, 1));
        // Three pieces carry set 1, which needs two. Pieces 1 and 3 form the complete set, and
        // piece 4 is left over without a mark.
        Assert.Equal([1, 3], ZVMItemManager.GetSetItemActivatedMark(worn).Order());

        // Tier 5, grade SSR, no enchantment and no precision: 1250 and half of 232. A two-part set adds a tenth.
        Assert.Equal(1366, ZVMUnitData.CalculateEquipmentOperationPower(worn.Weapon, bSetOptionEnabled: false));
        // 1366 * 1.1 is 1502.6, and the fraction is dropped.
        Assert.Equal(1502, ZVMUnitData.CalculateEquipmentOperationPower(worn.Weapon, bSetOptionEnabled: true));
    }
}
