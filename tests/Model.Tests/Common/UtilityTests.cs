/*
 * Pins down the exact results of the small helpers: half floats, byte order, clamping, text
 * formats, enum values, the atomic flag and error reporting. The cases sit mostly at edges where
 * another rounding or comparison order would give a different answer, so a changed expectation
 * means changed behaviour for callers. Only the error test touches shared state, through LogLines.
 */
namespace Veltrane.Model.Tests;

public class UtilityTests
{
    /// <summary>
    /// Two names for one value and a negative member, to show how EnumUtil counts and sorts.
    /// </summary>
    [Flags]
    enum Odd
    {
        Low = 1,
        AlsoLow = 1,
        Last = -1,
        High = 5,
    }

    /// <summary>
    /// Large values, infinity included, are capped at 0x7A1A, which is 49984, and keep their sign.
    /// 2^-15 is below the smallest normal half and becomes the subnormal 0x0200, 1e-30 drops to
    /// zero, and NaN stays NaN instead of being capped.
    /// </summary>
    [Theory]
    [InlineData(60000f, 0x7A1A)]
    [InlineData(float.PositiveInfinity, 0x7A1A)]
    [InlineData(-1e9f, 0xFA1A)]
    [InlineData(1f, 0x3C00)]
    [InlineData(0.1f, 0x2E66)]
    [InlineData(-0f, 0x8000)]
    [InlineData(3.0517578125e-05f, 0x0200)]
    [InlineData(1e-30f, 0)]
    [InlineData(float.NaN, 0x7E00)]
    public void Half_floats_round_toward_zero(float value, int expected) => Assert.Equal(expected, ZVMUtil.FloatToHalf(value));

    [Fact]
    public void Bytes_are_little_endian_and_bounds_are_checked()
    {
        var buffer = new byte[9];
        0x0102030405060708L.DirectWriteTo(buffer, 1);
        Assert.Equal([0, 8, 7, 6, 5, 4, 3, 2, 1], buffer);
        Assert.Equal(0x0102030405060708UL, buffer.DirectToUint64(1));
        Assert.Equal(0x0708, buffer.DirectToUint16(1));
        // Four bytes from index 6 would need index 9, one past the end of the buffer.
        Assert.Throws<IndexOutOfRangeException>(() => buffer.DirectToUint32(6));
        Assert.Throws<IndexOutOfRangeException>(() => 1.DirectWriteTo(buffer, -1));
    }

    [Fact]
    public void Inverted_bounds_have_an_answer()
    {
        // With the bounds the wrong way round the int version returns the second bound and the
        // float version the first, so the two are not interchangeable.
        Assert.Equal((0, 10f), (5.Clamp(10, 0), 5f.Clamp(10, 0)));
        // The limit itself, 0.00001, no longer counts as nearly zero.
        Assert.False(0.00001f.IsNearlyZero());
        Assert.True((-0.000009f).IsNearlyZero());
    }

    /// <summary>
    /// Units are steps of 1024, and one decimal is cut, not rounded: 2047 / 1024 is 1.999 and gives
    /// 1.9, while 1100 / 1024 is 1.07 and loses its zero decimal. Negative counts are not scaled.
    /// </summary>
    [Theory]
    [InlineData(5, "5b")]
    [InlineData(-5000, "-5000b")]
    [InlineData(1100, "1Kb")]
    [InlineData(1536, "1.5Kb")]
    [InlineData(2047, "1.9Kb")]
    [InlineData(long.MaxValue, "7.9Eb")]
    public void Byte_counts(long bytes, string text) => Assert.Equal(text, bytes.ToByteFormat());

    /// <summary>
    /// The unit is chosen before rounding, so 59999 ms stays in seconds and reads 60s. Hours wrap
    /// after a day: 25 hours read as 01.
    /// </summary>
    [Theory]
    [InlineData(999, "999ms")]
    [InlineData(1500, "1.5s")]
    [InlineData(59999, "60s")]
    [InlineData(61500, "01:01.50")]
    [InlineData(3723450, "01:02:03.45")]
    [InlineData(25 * 3600_000, "01:00:00.00")]
    public void Durations(long msec, string text) => Assert.Equal(text, msec.ToTimeFormat());

    [Fact]
    public void Names_that_share_a_value_count_separately()
    {
        Assert.Equal(4, EnumUtil<Odd>.Count);
        // The order is that of the unsigned values, which puts -1 last; AlsoLow appears as a
        // second Low.
        Assert.Equal([Odd.Low, Odd.Low, Odd.High, Odd.Last], EnumUtil<Odd>.GetValues());
    }

    [Fact]
    public void Only_one_of_several_threads_switches_a_flag()
    {
        var flag = new AtomicFlag(false);
        var winners = 0;
        // On returns true only to the call that changes the flag, so a thousand competing calls
        // add up to exactly one.
        Parallel.For(0, 1000, _ => Interlocked.Add(ref winners, flag.On() ? 1 : 0));
        Assert.Equal((1, true), (winners, flag.IsOn));
        Assert.True(flag.Off());
        Assert.False(flag.Off());
    }

    [Fact]
    public void A_failed_rule_is_logged_and_its_code_returned()
    {
        using var log = new LogLines();
        // NEC_OK is returned without a log line, which the single entry expected in Errors
        // confirms.
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMError.Build(ZVM_ERROR_CODE.NEC_OK, "x"));
        Assert.Equal(20332, (int)ZVMError.Build((ZVM_ERROR_CODE)20332, "x"));
        // A warning goes to Others, not Errors, and a null second argument leaves userUid blank
        // instead of failing.
        ZVMError.Warning((ZVM_ERROR_CODE)20332, null, new ZVMGameData { m_GameUID = 7 }, "x");
        Assert.Equal(["[NEC_FAIL_ITEM_INSUFFICIENT_COUNT] x"], log.Errors);
        Assert.Equal(["[NEC_FAIL_ITEM_INSUFFICIENT_COUNT] [userUid:] [gameUid:7] x"], log.Others);
    }
}
