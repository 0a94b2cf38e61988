/*
 * Checks that a new tag list opens features and then runs the actions registered for
 * recalculation. Tags and actions live in a static manager, so they are dropped after the test.
 */
namespace Veltrane.Model.Tests;

public sealed class OpenTagTests : IDisposable
{
    public void Dispose() => ZVMOpenTagManager.Drop();

    [Fact]
    public void A_new_tag_list_opens_features_and_rebuilds_what_depends_on_it()
    {
        var ran = new List<string>();
        // Actions run in the order they were added. A key that is already taken keeps its first
        // action, so the third one never runs.
        ZVMOpenTagManager.AddRecalculateAction("Mission_9", () => ran.Add("first"));
        ZVMOpenTagManager.AddRecalculateAction("Mission_7", () => ran.Add("second"));
        ZVMOpenTagManager.AddRecalculateAction("Mission_9", () => ran.Add("never"));
        Assert.True(ZVMOpenTagManager.IsOpened(null) && ZVMOpenTagManager.IsOpened("   "));
        Assert.False(ZVMOpenTagManager.IsOpened("DIMENSION_TRIM"));

        // The repeated tag counts once, hence a count of 2.
        ZVMOpenTagManager.SetTagList(["DIMENSION_TRIM", "PVP_REPLAY", "DIMENSION_TRIM"]);
        Assert.Equal(2, ZVMOpenTagManager.TagCount);
        Assert.True(ZVMOpenTagManager.IsOpened("DIMENSION_TRIM"));
        Assert.True(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_REPLAY));
        Assert.Equal(["first", "second"], ran);

        ZVMOpenTagManager.Drop();
        ZVMOpenTagManager.SetTagList([]);
        Assert.False(ZVMOpenTagManager.IsOpened("PVP_REPLAY"));
        // Drop removed the actions too, so the new list runs none and the count stays at 2.
        Assert.Equal(2, ran.Count);
        Assert.Throws<ArgumentException>(() => ZVMOpenTagManager.SetTagList([""]));
    }
}
