/*
 * Hands ZVMRewardData to a user and checks that experience, items, units and buffs arrive where
 * they belong. GetReward is the single entry point of all tests; what follows is read from the
 * user, its army and its inventory, or caught through events. The constructor builds a table of
 * three user levels. It and the other templets are static, so they are dropped again after use.
 */
namespace Veltrane.Model.Tests;

public sealed class RewardTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();

    public RewardTests()
    {
        for (var level = 1; level <= 3; level++)
        {
            // Level 1 needs 100 and level 2 needs 200; the last level has 0 because nothing
            // follows it.
            SmallWorld.Add(new ZVMUserExpTemplet { m_iLevel = level, m_lExpRequired = level == 3 ? 0 : level * 100 });
        }
    }

    public void Dispose()
    {
        ZVMTempletContainer<ZVMUserExpTemplet>.Drop();
        ZVMTempletContainer<ZVMCompanyBuffTemplet>.Drop();
        tables.Dispose();
    }

    /// <summary>
    /// The user starts with 50. Gaining 60 makes 110, which is level 2 with 10 left; gaining 250
    /// makes 300, which pays for both steps and leaves 0 at level 3.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 50, "")]
    [InlineData(49, 1, 99, "")]
    [InlineData(60, 2, 10, "1->2")]
    [InlineData(250, 3, 0, "1->3")]
    public void Experience_raises_the_level_and_screens_hear_of_it_twice(int gained, int level, int left, string reported)
    {
        user.m_lUserLevelEXP = 50;
        var levels = new List<int>();
        var report = "";
        user.dOnUserLevelUpdate += one => levels.Add(one.UserLevel);
        ModelCallbacks.UserLevelChanged = (from, to) => report += $"{from}->{to}";
        try
        {
            user.GetReward(new ZVMRewardData { userExp = gained });
        }
        finally
        {
            ModelCallbacks.UserLevelChanged = null;
        }

        Assert.Equal((level, left, reported), (user.UserLevel, user.UserLevelEXP, report));
        // The event comes twice, first with the old level and then with the new one, even when
        // nothing was gained. The callback with both levels is called only on a real change.
        Assert.Equal([1, level], levels);
    }

    [Fact]
    public void Everything_granted_reaches_its_place()
    {
        SmallWorld.Add(new ZVMCompanyBuffTemplet { m_CompanyBuffID = 6, m_CompanyBuffTime = 60 });
        var buffNotices = 0;
        user.dOnCompanyBuffUpdate += _ => buffNotices++;
        user.GetReward(
            new ZVMRewardData
            {
                unitDataList = [Unit(1, SmallWorld.Soldier), Unit(2, SmallWorld.Ship), Unit(3, SmallWorld.Operator)],
                contractList = [new() { units = [Unit(4, SmallWorld.Ranger)] }],
                operatorList = [new() { uid = 5, id = SmallWorld.Operator }],
                miscItemDataList = [new(1, 10, 0), new(1, 5, 0)],
                equipItemDataList = [new() { m_ItemUid = 6 }],
                skinIdList = [7],
                moldItemDataList = [new(8, 2)],
                companyBuffDataList = [new(6, 0), new(6, 0)],
                interiors = [new() { itemId = 9, count = 1 }],
                achievePoint = 11,
            }
        );

        var army = user.m_ArmyData;
        // The two units are the Soldier and the Ranger from the contract. The operator ID among
        // the units is turned away and logged, so the one operator comes from operatorList.
        Assert.Equal((2, 1, 1), (army.GetCurrentUnitCount(), army.GetCurrentShipCount(), army.GetCurrentOperatorCount()));
        Assert.Equal((15, 1), (user.GetCredit(), user.m_InventoryData.GetCountEquipItemTypes()));
        Assert.Equal((2, 11), (user.m_CraftData.GetMoldCount(8), user.GetMissionAchievePoint()));
        Assert.True(user.m_InventoryData.HasItemSkin(7));
        // A buff time of 60 becomes one hour of ticks. The same buff granted twice leaves one
        // entry, no longer time and a single notice.
        Assert.Equal((TimeSpan.FromHours(1).Ticks, 1), (Assert.Single(user.m_companyBuffDataList).ExpireTicks, buffNotices));
        Assert.Equal(["Undefined Unittype, unitID : 3001"], tables.Log.Errors);
    }

    [Fact]
    public void Units_gain_levels_up_to_their_cap()
    {
        // Each level costs 10, and the limit break row caps the level at 4, well below the table's
        // 10.
        ZVMUnitTempletBase.Find(SmallWorld.Soldier)!.ExpTable = SmallWorld.ExpTable(levels: 10, expRequired: 10);
        SmallWorld.Add(new ZVMLimitBreakTemplet { m_iMaxLevel = 4 });
        user.m_ArmyData.AddNewUnit(Unit(1, SmallWorld.Soldier));

        void Gain(int exp, int bonus) =>
            user.GetReward(
                new ZVMRewardData
                {
                    unitExpDataList =
                    [
                        new()
                        {
                            m_UnitUid = 1,
                            m_Exp = exp,
                            m_BonusExp = bonus,
                        },
                    ],
                }
            );

        var unit = user.m_ArmyData.GetUnitFromUID(1)!;
        Gain(10, 5);
        // Both parts count: 10 + 5 = 15 pays for one level and leaves 5.
        Assert.Equal((2, 5), (unit.m_UnitLevel, unit.m_iUnitLevelEXP));
        Gain(500, 0);
        // The 505 now at hand would reach far beyond the cap. Level 4 stops it, and the rest is
        // discarded and not stored.
        Assert.Equal((4, 0), (unit.m_UnitLevel, unit.m_iUnitLevelEXP));
        // Dispose does not drop this container, so the cap has to be removed here.
        ZVMTempletContainer<ZVMLimitBreakTemplet>.Drop();
    }

    static ZVMUnitData Unit(long uid, int id) => new() { m_UnitUID = uid, m_UnitID = id };
}
