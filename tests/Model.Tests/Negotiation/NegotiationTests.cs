/*
 * Checks what a negotiation with a unit costs and yields, and when it may start. The constructor
 * loads the constants from the game's scripts, gives the soldier an experience table and the user
 * a company buff that takes 10 percent off the price. The tests then ask ZVCNegotiateManager with
 * a list of used items and a chosen answer. The script source and the buff templets are static, so
 * Dispose resets them.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model.Tests;

/// <summary>With the game's own rules: item 1031 gives 200 experience and 20 loyalty for 500 credits.</summary>
public sealed class NegotiationTests : IDisposable
{
    const int Material = 1031;

    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();
    readonly ZVMUnitData unit = new() { m_UnitID = SmallWorld.Soldier, m_UnitLevel = 1 };

    public NegotiationTests()
    {
        ZVMLua.Source = OwnTables.Scripts();
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
        // Find needs the templets that the field initializer of tables has already set up. The
        // ranger gets no table, which the last row of the start test relies on.
        ZVMUnitTempletBase.Find(SmallWorld.Soldier)!.ExpTable = SmallWorld.ExpTable(levels: 10, expRequired: 10);
        SmallWorld.Add(
            new ZVMCompanyBuffTemplet
            {
                m_CompanyBuffID = 1,
                m_CompanyBuffInfoList =
                [
                    new()
                    {
                        m_CompanyBuffType = ZVMConst.Buff.BuffType.BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT,
                        m_CompanyBuffRatio = 10,
                    },
                ],
            }
        );
        user.m_companyBuffDataList.Add(new(1, 0));
    }

    public void Dispose()
    {
        ZVMTempletContainer<ZVMCompanyBuffTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
        tables.Dispose();
    }

    /// <summary>
    /// Two items cost 1000 before the discount: 1000 * 1.3 * 0.9 = 1170, 1000 * 0.9 = 900 and 1000
    /// * 0.7 * 0.9 = 630. Their loyalty of 40 rises by a tenth for RAISE and is lost for PASSION.
    /// </summary>
    [Theory]
    [InlineData(NEGOTIATE_BOSS_SELECTION.RAISE, 1170, 44)]
    [InlineData(NEGOTIATE_BOSS_SELECTION.OK, 900, 40)]
    [InlineData(NEGOTIATE_BOSS_SELECTION.PASSION, 630, 0)]
    public void The_answer_to_the_unit_changes_price_and_loyalty(NEGOTIATE_BOSS_SELECTION selection, long salary, int loyalty)
    {
        Assert.Equal(salary, ZVCNegotiateManager.GetNegotiateSalary(user, Used(2), selection));
        Assert.Equal(loyalty, ZVCNegotiateManager.GetNegotiateLoyalty(Used(2), selection));
        // Two items give 400, and the permanent contract adds a fifth.
        Assert.Equal(480, ZVCNegotiateManager.GetNegotiateExp(Used(2), bPermanentContract: true));
    }

    /// <summary>
    /// The stock is 200, so 101 items are owned but too many for one negotiation. With 201 the
    /// missing stock is reported first, and in both rows the lack of credit does not show.
    /// </summary>
    [Theory]
    [InlineData(SmallWorld.Soldier, 2, 900, NEC_OK)]
    [InlineData(SmallWorld.Soldier, 2, 899, NEC_FAIL_INSUFFICIENT_CREDIT)]
    [InlineData(SmallWorld.Soldier, 101, 900, NEC_FAIL_NEGOTIATION_INVALID_MATERIAL_COUNT)]
    [InlineData(SmallWorld.Soldier, 201, 900, NEC_FAIL_INSUFFICIENT_ITEM)]
    [InlineData(SmallWorld.Ranger, 2, 900, NEC_FAIL_GET_UNIT_EXP_TEMPLET_NULL)]
    public void It_starts_only_with_what_it_takes(int unitID, int count, int credit, ZVM_ERROR_CODE answer)
    {
        unit.m_UnitID = unitID;
        user.m_InventoryData.AddItemMisc(Material, 200, 0);
        user.m_InventoryData.AddItemMisc(ZVMMain.IMI_CREDIT, credit, 0);

        Assert.Equal(answer, ZVCNegotiateManager.CanStartNegotiate(user, unit, NEGOTIATE_BOSS_SELECTION.OK, Used(count)));
    }

    static List<MiscItemData> Used(int count) => [new() { itemId = Material, count = count }];
}
