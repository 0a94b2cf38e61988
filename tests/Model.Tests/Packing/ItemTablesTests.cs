namespace Veltrane.Model.Tests;

/// <summary>Loads the game's own tables of items, equipment, ships and operators as the start does, and checks them.</summary>
public sealed class ItemTablesTests : IDisposable
{
    readonly LogLines log = new();

    public ItemTablesTests()
    {
        ZVMLua.Source = OwnTables.Scripts();
        ZVMTempletContainer<ZVMUnitTempletBase>.Load(
            "AB_SCRIPT_UNIT_DATA",
            "LUA_UNIT_TEMPLET_BASE",
            "m_dicZVMUnitTempletBaseByStrID",
            ZVMUnitTempletBase.LoadFromLUA,
            unit => unit.m_UnitStrID
        );
        OwnTables.Load();
        ZVMOpenTagManager.SetTagList([
            ZVMPotentialOptionGroupTemplet.OpenTag,
            ZVMShipManager.SHIP_LIMITBREAK_TAG,
            ZVMShipManager.SHIP_COMMONDMODULE_TAG,
        ]);
    }

    public void Dispose()
    {
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void They_are_complete_and_fit_together()
    {
        ZVMShipModuleGroupTemplet.Join();
        Check<ZVMItemMiscTemplet>();
        Check<ZVMPotentialOptionGroupTemplet>();
        Check<ZVMEquipTemplet>();
        Check<ZVMItemEquipSetOptionTemplet>();
        Check<ZVMItemEquipUpgradeTemplet>();
        Check<ZVMItemMoldTemplet>();
        Check<ZVMShipBuildTemplet>();
        Check<ZVMShipLimitBreakTemplet>();
        Check<ZVMShipCommandModuleTemplet>();
        ZVMEquipTuningManager.Validate();
        ZVMShipModuleGroupTemplet.Validate();
        ZVMConst.Validate();
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void Every_ship_and_operator_has_its_skills()
    {
        foreach (var unit in ZVMUnitTempletBase.Values)
        {
            if (unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)
            {
                Assert.All(
                    unit.m_lstSkillStrID,
                    skill => Assert.NotNull(ZVMShipSkillManager.GetShipSkillTempletByStrID(skill)),
                    throwIfEmpty: true
                );
            }

            if (unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR)
            {
                Assert.NotNull(ZVCOperatorUtil.GetMainSkill(unit.m_UnitID));
            }
        }
    }

    [Fact]
    public void Every_item_and_skill_has_a_picture()
    {
        var pictures = OwnTables.Pictures();
        string[] names =
        [
            .. ZVMItemMiscTemplet.Values.Select(item => ZVMAssetName.ParseBundleName("", item.m_ItemMiscIconName, "AB_INVEN_").m_AssetName),
            .. ZVMTempletContainer<ZVMEquipTemplet>.Values.Select(equip => "AB_INVEN_ICON_IQI_EQUIP_" + equip.m_ItemEquipIconName),
            .. ZVMItemMoldTemplet.Values.Select(mold => "AB_INVEN_" + mold.m_MoldIconName),
            .. ZVMTempletContainer<ZVMItemEquipSetOptionTemplet>.Values.Select(set => set.m_EquipSetIcon),
            .. ZVMTempletContainer<ZVMShipSkillTemplet>.Values.Select(skill => skill.m_ShipSkillIcon),
            .. ZVMTempletContainer<ZVMOperatorSkillTemplet>.Values.Select(skill => skill.m_OperSkillIcon),
        ];
        Assert.Empty(names.Except(pictures));
    }

    [Fact]
    public void Molds_give_what_the_crafting_screen_promises()
    {
        var boxes = ZVMTempletLoader<ZVMRandomBoxItemTemplet>.LoadGroup(
            "AB_SCRIPT",
            "LUA_RANDOM_ITEM_BOX",
            "RANDOM_ITEM_BOX",
            ZVMRandomBoxItemTemplet.LoadFromLUA
        )!;
        foreach (var row in boxes.Values.SelectMany(rows => rows))
        {
            row.Validate();
        }

        Assert.Empty(log.Errors);
        foreach (var mold in ZVMItemMoldTemplet.Values)
        {
            Assert.Equal(
                boxes[mold.m_RewardGroupID].Select(row => row.m_RewardID).Order(),
                ZVMItemManager.m_dicRandomMoldBox[mold.m_RewardGroupID].Order()
            );
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(10)]
    [InlineData(22)]
    public void A_ship_can_be_raised_to_its_last_level(int kind)
    {
        var user = new ZVMUserData();
        foreach (var item in ZVMItemMiscTemplet.Values)
        {
            user.m_InventoryData.AddItemMisc(item.m_ItemMiscID, int.MaxValue, 0);
        }

        user.m_ArmyData.AddNewShip(new() { m_UnitUID = 2, m_UnitID = ZVMShipManager.GetMinLevelShipID(kind) });

        var ship = new ZVMUnitData
        {
            m_UnitUID = 1,
            m_UnitID = ZVMShipManager.GetMinLevelShipID(kind),
            m_UnitLevel = 1,
        };
        for (var last = ZVMShipManager.GetMaxLevelShipID(kind); ship.m_UnitID < last; ship.m_UnitID += 1000)
        {
            RaiseLevel(user, ship);
            Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMShipManager.CanShipUpgrade(user, ship, ship.m_UnitID + 1000));
        }

        for (; !ZVMShipManager.IsMaxLimitBreak(ship); ship.m_LimitBreakLevel++)
        {
            RaiseLevel(user, ship);
            Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMShipManager.CanShipLimitBreak(user, ship, 2));
        }

        Assert.Equal((3, 110), (ship.m_LimitBreakLevel, ZVMShipManager.GetShipMaxLevel(ship)));
        Assert.True(ZVMShipManager.HasZVMShipCommandModuleTemplet(ship));
    }

    static void RaiseLevel(ZVMUserData user, ZVMUnitData ship)
    {
        var cap = ZVMShipManager.GetShipMaxLevel(ship);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMShipManager.CanShipLevelup(user, ship, cap));
        ship.m_UnitLevel = cap;
    }

    static void Check<T>()
        where T : class, IZVMTemplet
    {
        Assert.True(ZVMTempletContainer<T>.HasValue);
        ZVMTempletContainer<T>.Join();
        ZVMTempletContainer<T>.Validate();
    }
}
