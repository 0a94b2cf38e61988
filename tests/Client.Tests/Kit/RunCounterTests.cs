/*
 * Holds a run counter at 1 for a player who can pay for one run, although SetData asks for 2 with
 * a minimum of 2, and whichever way the wheel turns.
 */
namespace Veltrane.Client.Tests;

public sealed class RunCounterTests : IDisposable
{
    const int Entry = 2;

    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Whoever_can_pay_for_one_run_gets_no_more_however_the_count_is_changed(float wheel)
    {
        var counter = UiStage.Make("""<Use layout="COUNTER_MULTIPLY"/>""").GetComponent<ZVCUIOperationMultiply>()!;
        // Starting from 0 shows that the callback really came with 1.
        var reported = 0;
        counter.Init(count => reported = count, null);
        counter.SetData(0, 0, Entry, 1, currCount: 2, minCount: 2, maxCount: 5);
        Assert.Equal(1, counter.Count);

        Input.Wheel = new(0, wheel);
        counter.OnScroll(new());
        Assert.Equal((1, 1), (counter.Count, reported));
    }
}
