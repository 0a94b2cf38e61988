/*
 * Checks that a cleaner already at work queues further requests and calls each one back once, in
 * order.
 */
namespace Veltrane.Client.Tests;

public sealed class MemoryCleanerTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Cleanings_asked_for_while_one_runs_follow_it_and_all_call_back_once()
    {
        var cleaner = new SceneObject("Cleaner").AddComponent<ZVCMemoryCleaner>();
        var done = new List<int>();
        cleaner.DoUnloadUnusedAssetsAndGC();
        for (var i = 1; i <= 3; i++)
        {
            // A copy for each turn, as the lambdas would otherwise share i.
            var number = i;
            cleaner.Clean(() => done.Add(number), ZVCUIManager.eUIUnloadFlag.DEFAULT, true);
        }

        Assert.Empty(done);
        BundleFolder.FramesUntil("three cleanings", () => done.Count == 3);
        // Further frames give a repeated callback time to show up.
        UiStage.Frames(0.2f);
        Assert.Equal([1, 2, 3], done);
    }
}
