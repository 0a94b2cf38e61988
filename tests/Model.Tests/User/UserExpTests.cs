/*
 * Checks how a level's supply grows with the minutes passed and what its validation reports. The
 * levels are built by hand, so no tables are needed.
 */
namespace Veltrane.Model.Tests;

public sealed class UserExpTests
{
    [Fact]
    public void The_supply_grows_by_the_minute_up_to_its_limit()
    {
        var level = new ZVMUserExpTemplet
        {
            m_iLevel = 1,
            m_iCreditMaxSupply = 4800,
            m_iZeroduzeMaxSupply = 100,
            m_RechargeZeroduze = 1,
        };
        // Ten credits a minute, so 59 minutes give 590, and 480 minutes reach the limit of 4800.
        Assert.Equal([590, 4800, 4800], new[] { 59, 480, 100000 }.Select(level.CalculateAutoSupplyCredit));
        Assert.Equal(1, level.CalculateAutoSupplyZeroduze(5));
        // A limit of 100 over 480 minutes is 4.8 minutes for each one, rounded down: 4 for one and
        // 48 for ten.
        Assert.Equal([4, 48], new[] { 1L, 10L }.Select(level.CalcAutoSupplyZeroduzeRemainMinute));
        // A level without a limit gives 0 instead of failing on a division.
        Assert.Equal(0, new ZVMUserExpTemplet().CalcAutoSupplyZeroduzeRemainMinute(10));
    }

    [Fact]
    public void A_level_must_have_a_number_and_a_recharge()
    {
        using var log = new LogLines();
        // Both faults are logged in one run, so the first does not end the check.
        new ZVMUserExpTemplet().Validate();
        Assert.Equal(
            ["[AutoSupply] m_iLevel <= 0, id:0 m_iLevel:0", "[AutoSupply] m_RechargeZeroduze <= 0, id:0 m_RechargeZeroduze:0"],
            log.Errors
        );
    }
}
