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
}
