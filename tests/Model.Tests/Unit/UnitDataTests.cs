/*
 * Checks what a single unit knows and does: its skills, stars, equipment, ship power, loyalty,
 * office gauge and the copy that goes into battle. SmallWorld supplies the unit tables and the
 * time, and Dispose takes them away again. Units and inventories are built anew in each test.
 */
namespace Veltrane.Model.Tests;

public sealed class UnitDataTests : IDisposable
{
    readonly SmallWorld tables = new();

    public void Dispose() => tables.Dispose();

    [Fact]
    public void A_recruit_has_level_one_in_each_of_its_skills()
    {
        var unit = new ZVMUnitData(SmallWorld.Soldier, 5, false, false, false, fromContract: true);
        // The soldier has three skills; the other two of the five slots stay 0.
        Assert.Equal([1, 1, 1, 0, 0], unit.m_aUnitSkillLevel);
        // Index 3 holds 0 but reads as level 1, while index 5 lies past the array and reads as 0.
        Assert.Equal((1, 0), (unit.GetSkillLevelByIndex(3), unit.GetSkillLevelByIndex(5)));
        Assert.Equal((1, SmallWorld.Now), (unit.m_UnitLevel, unit.m_regDate));
        Assert.Equal((2, 0), (unit.GetSkillIndex("S_PASSIVE"), unit.GetSkillLevel("S_OTHER")));
    }

    /// <summary>
    /// Limit break 5 takes the soldier from 3 stars to 6, not 8.
    /// </summary>
    [Theory]
    [InlineData(SmallWorld.Soldier, 0, 3)]
    [InlineData(SmallWorld.Soldier, 5, 6)]
    [InlineData(SmallWorld.Ship, 0, 6)]
    public void Limit_breaks_show_as_stars_but_not_on_ships(int id, short limitBreak, int stars) =>
        Assert.Equal(stars, new ZVMUnitData { m_UnitID = id, m_LimitBreakLevel = limitBreak }.GetStarGrade());

    [Fact]
    public void A_unit_takes_equipment_on_and_off()
    {
        var inventory = new ZVMInventoryData();
        inventory.InitItemEquip(new() { m_ItemUid = 1 });
        inventory.InitItemEquip(new() { m_ItemUid = 2 });
        var unit = new ZVMUnitData { m_UnitUID = 9 };

        Assert.True(unit.EquipItem(inventory, 1, out var taken, ITEM_EQUIP_POSITION.IEP_ACC));
        Assert.Equal(0, taken);
        Assert.True(unit.EquipItem(inventory, 2, out taken, ITEM_EQUIP_POSITION.IEP_ACC));
        // The accessory place was in use, so the item that had to leave it is handed back through
        // taken and loses its owner.
        Assert.Equal(1, taken);
        Assert.Equal((ZVMEquipItemData.NoOwner, 9), (inventory.GetItemEquip(1)!.m_OwnerUnitUID, inventory.GetItemEquip(2)!.m_OwnerUnitUID));
        // Uid 0 means no item, so there is nothing to put on.
        Assert.False(unit.EquipItem(inventory, 0, out _, ITEM_EQUIP_POSITION.IEP_WEAPON));
        Assert.Equal([2], unit.GetValidEquipUids());

        // Item 1 was replaced by item 2 and is no longer worn.
        Assert.False(unit.UnEquipItem(inventory, 1));
        Assert.True(unit.UnEquipItem(inventory, 2));
        // Both items are unworn again, so the count is 2 and the difference 1.
        Assert.Equal((0, 1), (unit.GetEquipItemAccessoryUid(), inventory.GetCountUnEquipedItem() - 1));
    }

    [Fact]
    public void A_ship_counts_its_level_grade_stars_and_rolled_modules()
    {
        SmallWorld.Add(
            new ZVMUnitTempletBase
            {
                m_UnitID = 26100,
                m_ShipGroupID = 4,
                m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_SHIP,
                m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_R,
            }
        );
        var ship = new ZVMUnitData { m_UnitID = 26100, m_UnitLevel = 10 };
        Assert.Equal(1260, ship.CalculateOperationPower(null));
        // Power grows in line with the level: 126 for each, so 20 in place of 10 doubles it.
        Assert.Equal(2520, ship.CalculateOperationPower(null, checkLv: 20));

        // Three bans take 60 percent, and single precision ends a hair below 504.
        Assert.Equal(503, ship.CalculateOperationPower(null, 0, new() { [4] = new() { m_BanLevel = 3 } }));

        // Only the one filled slot adds power, 500 here; the module without slots and the null
        // slot add nothing.
        ship.ShipCommandModule = [new(), new() { slots = [null, new() { statType = ZVM_STAT_TYPE.NST_HP }] }];
        Assert.Equal(1760, ship.CalculateOperationPower(null));
    }

    [Fact]
    public void Full_loyalty_counts_like_a_permanent_contract()
    {
        var unit = new ZVMUnitData { loyalty = 10000 };
        unit.SetOfficeRoomId(1, OfficeGrade.GradeS, default);
        Assert.True(unit.IsPermanentContractEnable());
        Assert.Equal(0.02f, unit.GetMultiplierByPermanentContract());
        Assert.False(unit.CheckOfficeRoomHeartFull());
    }

    [Fact]
    public void A_heart_gauge_fills_in_the_time_of_the_rooms_grade()
    {
        // This table has its own Add and Drop, and Dispose does not clear it, so the test does so
        // at its end.
        ZVMOfficeGradeTemplet.Add(new() { Grade = OfficeGrade.GradeS, ChargingTime = TimeSpan.FromHours(8) });
        var unit = new ZVMUnitData();
        unit.SetOfficeRoomId(1, OfficeGrade.GradeS, ServiceTime.Recent.AddHours(-2));
        // Two of eight hours have passed, a quarter of the gauge.
        Assert.Equal((0.25f, false), (unit.GetOfficeRoomHeartGauge(), unit.CheckOfficeRoomHeartFull()));

        unit.officeGaugeStartTime = ServiceTime.Recent.AddHours(-9);
        // Nine of eight hours would be 1.125; the gauge stops at 1.
        Assert.Equal((1f, true), (unit.GetOfficeRoomHeartGauge(), unit.CheckOfficeRoomHeartFull()));
        ZVMOfficeGradeTemplet.Drop();
    }

    [Fact]
    public void A_battle_gets_copies_of_the_unit_and_of_what_it_wears()
    {
        var inventory = new ZVMInventoryData();
        inventory.InitItemEquip(new() { m_ItemUid = 1, m_EnchantLevel = 4 });
        var unit = new ZVMUnitData { m_UnitUID = 9 };
        // The inventory has no item 2, so only item 1 goes along into the battle.
        unit.InitEquipItemFromDb(1, 2, 0, 0);

        var fighter = new GameUnitData(unit, inventory);
        // The changes come after the copy was made and must not reach it: it keeps level 1 and
        // enchant level 4.
        unit.m_UnitLevel = 50;
        inventory.GetItemEquip(1)!.m_EnchantLevel = 9;
        Assert.Equal((9, 1), (fighter.unit!.m_UnitUID, fighter.unit.m_UnitLevel));
        Assert.Equal(4, Assert.Single(fighter.equip_item_list).m_EnchantLevel);
    }
}
