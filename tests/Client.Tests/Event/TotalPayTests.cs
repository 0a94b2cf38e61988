/*
 * Checks the return on a payment: 15 for each unit up to 3000, 10 beyond.
 */
namespace Veltrane.Client.Tests;

public class TotalPayTests
{
    [Theory]
    [InlineData(100, 1_500)]
    [InlineData(3_000, 45_000)]
    [InlineData(3_100, 46_000)]
    public void The_first_3000_bring_half_as_much_again(double paid, double quartz) =>
        Assert.Equal(quartz, ZVCUIEventSubUITotalPay.GetReturn(paid));
}
