namespace Veltrane.Packer.Tests;

public sealed class CommonConstantsTests : IClassFixture<LoadedTables>
{
    [Fact]
    public void The_start_joins_them_with_the_items_that_they_name()
    {
        Assert.NotEmpty(ZVMCommonConst.Negotiation.ValidMaterials);
        Assert.All(ZVMCommonConst.Negotiation.ValidMaterials, static material => Assert.NotNull(material.ItemTemplet), throwIfEmpty: true);
        Assert.All(ZVMCommonConst.Guild.Creation.ReqMiscItems, static item => Assert.NotNull(item.Templet), throwIfEmpty: true);
        // Without their odds all negotiations would just be complete.
        Assert.Contains(
            NEGOTIATE_RESULT.SUCCESS,
            Enumerable.Range(0, 1000).Select(static _ => ZVMCommonConst.Negotiation.DecideResult(NEGOTIATE_BOSS_SELECTION.RAISE))
        );
    }

    /// <summary>Whoever is called back on a warfare map has full supplies: nobody should lose a squad to save on them.</summary>
    [Fact]
    public void Calling_a_lost_squad_back_costs_no_less_than_supplies() =>
        Assert.All(
            ZVMWarfareTemplet.Values,
            static map =>
                Assert.InRange(map.StageTemplet!.m_StageReqSupply * map.m_RewardMultiplyMax, 1, ZVMCommonConst.WarfareRecoverItemCost),
            throwIfEmpty: true
        );
}
