using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model.Tests;

public sealed class ShipRulesTests : IDisposable
{
    const int Credit = 1;
    const int Plate = 70;
    const int First = 21050;
    const int Second = 22050;

    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();
    readonly ZVMUnitData ship = new()
    {
        m_UnitUID = 1,
        m_UnitID = First,
        m_UnitLevel = 10,
    };

    public ShipRulesTests()
    {
        SmallWorld.Add(new ZVMUnitTempletBase { m_UnitID = Second, m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_SHIP });
        SmallWorld.Add(
            new ZVMShipBuildTemplet
            {
                m_ShipID = First,
                m_ShipUpgradeTarget1 = Second,
                m_BuildMaterialList = [new(Plate, 5)],
            }
        );
        SmallWorld.Add(
            new ZVMShipBuildTemplet
            {
                m_ShipID = Second,
                m_ShipUpgradeCredit = 300,
                m_UpgradeMaterialList = [new(Plate, 4)],
            }
        );
        ZVMLua.Source = new ScriptTexts
        {
            ["LEVELS"] = """
                T = {
                    { m_ShipRareGrade = "NUG_SR", m_ShipStarGrade = 5, m_ShipMaxLevel = 11, m_Credit = 10, m_Zeroduze = 0 },
                    { m_ShipRareGrade = "NUG_SR", m_ShipStarGrade = 6, m_ShipMaxLevel = 20, m_Credit = 100, m_Zeroduze = 0,
                        m_LevelupMaterialItemID1 = 70, m_LevelupMaterialCount1 = 2 },
                }
                """,
            ["BREAKS"] = """
                T = { { ID = 1, OpenTag = "", ShipID = 21050, ShipLimitBreakGrade = 1, ShipLimitBreakMaxLevel = 30, UnitType = "NUT_SHIP",
                    ShipLimitBreakItemID1 = 70, ShipLimitBreakItemValue1 = 3, ListMaterialShipID = { 21050 } } }
                """,
        };
        ZVMShipLevelUpTemplet.LoadFromLua("LEVELS", "T");
        ZVMTempletContainer<ZVMShipLimitBreakTemplet>.Load("AB_SCRIPT", "BREAKS", "T", ZVMShipLimitBreakTemplet.LoadFromLUA);
        ZVMOpenTagManager.SetTagList([ZVMShipManager.SHIP_LIMITBREAK_TAG]);
        user.m_ArmyData.AddNewShip(ship);
    }

    public void Dispose()
    {
        ZVMTempletContainer<ZVMShipBuildTemplet>.Drop();
        ZVMTempletContainer<ZVMShipLimitBreakTemplet>.Drop();
        ZVMOpenTagManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(5, 6, false)]
    [InlineData(5, 10005, true)]
    [InlineData(21003, 25003, true)]
    [InlineData(21003, 21004, false)]
    public void Forms_of_a_ship_are_told_by_their_ids(int ship, int other, bool expected) =>
        Assert.Equal(expected, ZVMShipManager.IsSameKindShip(ship, other));

    [Theory]
    [InlineData(10, 0, 0, NEC_OK)]
    [InlineData(12, 110, 2, NEC_OK)]
    [InlineData(12, 109, 2, NEC_FAIL_INVALID_ITEM_ID)]
    [InlineData(12, 110, 1, NEC_FAIL_INVALID_ITEM_ID)]
    [InlineData(20, 910, 18, NEC_OK)]
    [InlineData(21, 9999, 99, NEC_FAIL_SHIP_MAX_LEVEL)]
    public void Each_level_has_its_price(int nextLevel, int credit, int plates, ZVM_ERROR_CODE expected)
    {
        Hold(credit, plates);
        Assert.Equal(expected, ZVMShipManager.CanShipLevelup(user, ship, nextLevel));
    }

    [Fact]
    public void A_ship_on_its_way_stays_as_it_is()
    {
        Hold(9999, 99);
        ship.m_UnitLevel = 20;
        Assert.Equal(NEC_OK, ZVMShipManager.CanShipUpgrade(user, ship, Second));

        user.m_ArmyData.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL)
            .AddDeck(new(ZVM_DECK_TYPE.NDT_NORMAL) { m_ShipUID = 1, m_DeckState = ZVM_DECK_STATE.DECK_STATE_DIVE });
        Assert.Equal(NEC_FAIL_DIVE_DOING, ZVMShipManager.CanShipUpgrade(user, ship, Second));
        Assert.Equal(NEC_FAIL_DIVE_DOING, ZVMShipManager.CanShipLevelup(user, ship, 20));
        Assert.Equal(NEC_FAIL_DIVE_DOING, ZVMShipManager.CanModuleOptionChange(ship, user.m_ArmyData));
        Assert.Equal(NEC_FAIL_UNIT_IN_DECK, ZVMShipManager.CanShipDivision(user, ship));
    }

    [Theory]
    [InlineData(19, Second, 300, 4, NEC_FAIL_SHIP_REMODEL_NOT_ENOUGH_LEVEL)]
    [InlineData(20, First, 300, 4, NEC_FAIL_SHIP_INVALID_SHIP_ID)]
    [InlineData(20, 29050, 300, 4, NEC_FAIL_SHIP_INVALID_SHIP_ID)]
    [InlineData(20, Second, 299, 4, NEC_FAIL_INSUFFICIENT_ITEM)]
    [InlineData(20, Second, 300, 3, NEC_FAIL_INSUFFICIENT_ITEM)]
    [InlineData(20, Second, 300, 4, NEC_OK)]
    public void Only_a_grown_ship_becomes_another(int level, int next, int credit, int plates, ZVM_ERROR_CODE expected)
    {
        Hold(credit, plates);
        ship.m_UnitLevel = level;
        Assert.Equal(expected, ZVMShipManager.CanShipUpgrade(user, ship, next));
    }

    [Theory]
    [InlineData(-1, 3, NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID)]
    [InlineData(9, 3, NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID)]
    [InlineData(2, 3, NEC_OK)]
    [InlineData(2, 2, NEC_FAIL_INSUFFICIENT_ITEM)]
    [InlineData(3, 3, NEC_FAIL_SHIP_LIMITBREAK_LOCKED_CONSUMED_SHIP)]
    [InlineData(4, 3, NEC_FAIL_SHIP_LIMITBREAK_INVALID_CONSUMED_SHIP_ID)]
    public void A_limit_break_consumes_a_ship_of_its_kind(long consumed, int plates, ZVM_ERROR_CODE expected)
    {
        user.m_ArmyData.AddNewShip(new() { m_UnitUID = 2, m_UnitID = First });
        user.m_ArmyData.AddNewShip(
            new()
            {
                m_UnitUID = 3,
                m_UnitID = First,
                m_bLock = true,
            }
        );
        user.m_ArmyData.AddNewShip(new() { m_UnitUID = 4, m_UnitID = Second });
        Hold(0, plates);
        ship.m_UnitLevel = 20;

        Assert.Equal(expected, ZVMShipManager.CanShipLimitBreak(user, ship, consumed));
        Assert.Equal((false, true), (ZVMShipManager.IsMaxLimitBreak(First, 0), ZVMShipManager.IsMaxLimitBreak(First, 1)));
    }

    [Theory]
    [InlineData(ZVMShipBuildTemplet.BuildUnlockType.BUT_PLAYER_LEVEL, 1, true)]
    [InlineData(ZVMShipBuildTemplet.BuildUnlockType.BUT_PLAYER_LEVEL, 99, false)]
    [InlineData(ZVMShipBuildTemplet.BuildUnlockType.BUT_DUNGEON_CLEAR, 5, false)]
    [InlineData(ZVMShipBuildTemplet.BuildUnlockType.BUT_SHIP_LV100, Second, false)]
    [InlineData(ZVMShipBuildTemplet.BuildUnlockType.BUT_SHADOW_CLEAR, 1, true)]
    [InlineData(ZVMShipBuildTemplet.BuildUnlockType.BUT_SHADOW_CLEAR, 2, false)]
    [InlineData(ZVMShipBuildTemplet.BuildUnlockType.BUT_UNABLE, 0, false)]
    public void Ships_are_built_once_they_are_unlocked(ZVMShipBuildTemplet.BuildUnlockType type, int value, bool expected)
    {
        SmallWorld.Add(new ZVMShadowPalaceTemplet { PALACE_ID = 1, BATTLE_GROUP_ID = 1 });
        SmallWorld.Add(new ZVMShadowPalaceTemplet { PALACE_ID = 2, BATTLE_GROUP_ID = 2 });
        ZVMShadowPalaceManager.dicShadowBattleTemplet = new()
        {
            [1] = [new() { DUNGEON_ID = 7 }],
            [2] = [new() { DUNGEON_ID = 7 }, new() { DUNGEON_ID = 8 }],
        };
        foreach (var palace in (int[])[1, 2])
        {
            user.m_ShadowPalace.palaceDataList.Add(
                new() { palaceId = palace, dungeonDataList = [new() { dungeonId = 7, bestTime = 30 }, new() { dungeonId = 8 }] }
            );
        }

        var build = ZVMShipBuildTemplet.Find(First)!;
        (build.m_BuildUnlockType, build.m_UnlockValue) = (type, value);

        Assert.Equal(NEC_FAIL_INSUFFICIENT_ITEM, ZVMShipManager.CanShipBuild(user, First));
        Hold(0, 5);
        Assert.Equal(expected ? NEC_OK : NEC_FAIL_SHIP_NOT_UNLOCKED, ZVMShipManager.CanShipBuild(user, First));
        ZVMTempletContainer<ZVMShadowPalaceTemplet>.Drop();
        ZVMShadowPalaceManager.dicShadowBattleTemplet = [];
    }

    void Hold(int credit, int plates)
    {
        user.m_InventoryData.AddItemMisc(Credit, credit, 0);
        user.m_InventoryData.AddItemMisc(Plate, plates, 0);
    }
}
