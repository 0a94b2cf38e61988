/*
 * Checks how random stats are computed, validated and drawn, and how the sockets of a hidden
 * option open. A stat needs Initialize before CalcResultStat or Validate, and the tests keep that
 * order; precision then picks a point between the ends of its range. Errors are collected by
 * LogLines and compared as text. Open tags are static, so Dispose drops them after each test.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model.Tests;

public sealed class RolledStatTests : IDisposable
{
    readonly LogLines log = new();

    public void Dispose()
    {
        ZVMOpenTagManager.Drop();
        log.Dispose();
    }

    /// <summary>
    /// Precision is a percentage of the way through the range: 0.02 + 0.03 * 0.5 = 0.035. Rates are
    /// cut to four decimals, so 0.123456 becomes 0.1234, and plain values to whole numbers toward
    /// zero: 17.5 becomes 17 and -3.7 becomes -3. For the reduce rate full precision means the
    /// strongest reduction, hence -0.3 and not -0.1.
    /// </summary>
    [Theory]
    [InlineData(NST_MOVE_SPEED_RATE, 0.02f, 0.05f, 0, 0.02f)]
    [InlineData(NST_MOVE_SPEED_RATE, 0.02f, 0.05f, 50, 0.035f)]
    [InlineData(NST_MOVE_SPEED_RATE, 0.02f, 0.05f, 100, 0.05f)]
    [InlineData(NST_MOVE_SPEED_RATE, 0.123456f, 0.123456f, 100, 0.1234f)]
    [InlineData(NST_HP, 10, 25, 50, 17)]
    [InlineData(NST_HEAL_REDUCE_RATE, -0.3f, -0.1f, 100, -0.3f)]
    [InlineData(NST_HP, -3.7f, -3.7f, 0, -3)]
    public void A_stat_follows_from_its_range_and_precision(ZVM_STAT_TYPE type, float min, float max, int precision, float expected)
    {
        var stat = new ZVMEquipRandomStatTemplet
        {
            m_StatType = type,
            m_MinStatValue = min,
            m_MaxStatValue = max,
        };
        Assert.True(stat.Initialize());
        Assert.Equal(expected, stat.CalcResultStat(precision));
    }

    /// <summary>
    /// NST_HP may not start below 1, while NST_HEAL_RATE accepts 0.5 to 0.6 without an error. An
    /// upper rate of exactly 1 is already reported. The range 0.5 to -0.5 breaks two rules, order
    /// and equal sign, and so logs two errors.
    /// </summary>
    [Theory]
    [InlineData(NST_HP, 0, 5, 0, 0, "수치값으로 타입을 정할 수 없음.")]
    [InlineData(NST_HP, 0.5f, 5, 0, 0, "1차스탯 min~max 덧셈(value) 수치 1.0 미만. value:0.5~5")]
    [InlineData(NST_HIT, 0, 0, 0.5f, 1, "multipliable min~max 수치 1.0 초과. value:0.5~1")]
    [InlineData(
        NST_HEAL_RATE,
        0.5f,
        -0.5f,
        0,
        0,
        "addable min~max 수치이상. value:0.5~-0.5|addable min~max값의 부호가 다름. value:0.5~-0.5"
    )]
    [InlineData(NST_HEAL_RATE, 0.5f, 0.6f, 0, 0, "")]
    public void Ranges_that_make_no_sense_are_reported(
        ZVM_STAT_TYPE type,
        float minValue,
        float maxValue,
        float minRate,
        float maxRate,
        string expected
    )
    {
        var stat = new ZVMEquipRandomStatTemplet
        {
            m_StatGroupID = 3,
            m_StatType = type,
            m_MinStatValue = minValue,
            m_MaxStatValue = maxValue,
            m_MinStatRate = minRate,
            m_MaxStatRate = maxRate,
        };
        // Validate runs after a successful Initialize alone, so a row refused there shows just
        // what Initialize logged.
        if (stat.Initialize())
        {
            stat.Validate();
        }

        // The row's own name is stripped and the errors are joined in the order logged, so their
        // number and order are checked too.
        Assert.Equal(expected, string.Join('|', log.Errors.Select(error => error.Replace(stat.DebugName + " ", ""))));
    }

    [Fact]
    public void A_group_draws_any_but_the_excepted_stat()
    {
        var group = new ZVMEquipStatGroupTemplet(
            1,
            [new() { m_StatType = NST_HP }, new() { m_StatType = NST_ATK }, new() { m_StatType = NST_HP }]
        );
        Assert.Equal(["[EquipStat] duplicated type exist. groupId:1 stats:NST_HP"], log.Errors);
        // Both NST_HP entries are excepted, which leaves NST_ATK as the one possible draw; the
        // result is fixed although the pick is random.
        Assert.True(group.PickRandomStat(NST_HP, out var other) && other.m_StatType == NST_ATK);
        // When the exception empties the group, the pick returns false instead of falling back to
        // the excepted stat.
        Assert.False(new ZVMEquipStatGroupTemplet(2, [new() { m_StatType = NST_HP }]).PickRandomStat(NST_HP, out _));
    }

    [Fact]
    public void Hidden_options_open_socket_by_socket()
    {
        var option = new ZVMPotentialOptionTemplet { optionKey = 1, StatType = NST_HP };
        for (var i = 0; i < 3; i++)
        {
            option.sockets[i] = new()
            {
                owner = option,
                minStatFactor = 0.01f,
                maxStatFactor = 0.03f,
            };
        }

        ZVMOpenTagManager.SetTagList([ZVMPotentialOptionGroupTemplet.OpenTag]);
        option.Validate();

        // Halfway between 0.01 and 0.03 lies 0.02. The range is given in factors, so the plain
        // value stays 0.
        Assert.Equal((0.02f, 0f, 50), Read(option.GeneratePotentialOption([50, -1, 80])!.sockets[0]!));
        // A precision of -1 leaves the second socket closed, and the third stays closed as well in
        // spite of its 80.
        Assert.Equal(1, option.GeneratePotentialOption([50, -1, 80])!.OpenedSocketCount);
        // Without a first socket there is no option at all.
        Assert.Null(option.GeneratePotentialOption([-1, 50, 50]));
        // Two precisions for three sockets are refused; the list must match the number of sockets.
        Assert.Null(option.GeneratePotentialOption([50, 50]));
        // The counts rise at levels 2, 5 and 7, which are the levels that open the first, second
        // and third socket.
        Assert.Equal([0, 1, 1, 1, 2, 2, 3], Enumerable.Range(1, 7).Select(CountOpen));

        // Tries four socket numbers, one more than an option has here, so a fourth socket opening
        // by level 7 would show in the counts.
        static int CountOpen(int level) =>
            Enumerable.Range(0, 4).Count(socket => ZVMPotentialOptionTemplet.CanOpenSocket(new() { m_EnchantLevel = level }, socket));

        static (float, float, int) Read(ZVMPotentialOption.SocketData socket) => (socket.statFactor, socket.statValue, socket.precision);
    }
}
