/*
 * Opens, closes and reopens pooled objects from a bundle folder made for the test, and checks that
 * the same object comes back complete and reset.
 */
namespace Veltrane.Client.Tests;

public sealed class ObjectPoolTests : IDisposable
{
    readonly BundleFolder folder = new();
    readonly ZVCObjectPool pool = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void What_was_given_back_while_it_loaded_is_whole_for_its_next_user_and_comes_only_once()
    {
        folder.Add("effects", [], ("SPARK.xml", "<Object name=\"SPARK\"/>"));
        folder.Start();
        var slow = Open(bAsync: true);
        Assert.False(slow.m_bIsLoaded);

        // Closing and unloading come while the load is still under way. The next open, which is
        // not asynchronous, must hand out the same object and finish it at once.
        pool.CloseObj(slow);
        pool.Unload();
        Assert.Same(slow, Open(bAsync: false));
        Assert.True(slow.m_bIsLoaded);
        // The first load now ends as well; it must not enter the object a second time, which the
        // count of 0 at the end would show.
        BundleFolder.FramesUntil("the end of loading", ZVCAssetResourceManager.IsLoadEnd);
        pool.Update();
        Assert.True(pool.IsLoadComplete());

        pool.CloseObj(slow);
        pool.Unload();
        BundleFolder.Frame();
        Assert.Equal((0, 0), (pool.ObjectCount, BundleFolder.References("effects")));
    }

    [Fact]
    public void Nobody_finds_a_figure_in_the_mood_of_its_last_user()
    {
        folder.Add(
            "people",
            [],
            ("ANN.xml", "<Object name=\"ANN\"><SkeletonGraphic Data=\"BODY\" Animation=\"IDLE\"/></Object>"),
            ("BODY.xml", "<Skeleton><Animation name=\"IDLE\" time=\"1\"/><Animation name=\"DESPAIR\" time=\"1\"/></Skeleton>")
        );
        folder.Start();
        var ann = OpenAnn();
        ann.SetDefaultAnimation(ZVCASUIUnitIllust.eAnimation.UNIT_DESPAIR);
        pool.CloseObj(ann);

        Assert.Same(ann, OpenAnn());
        // Opening sets the figure back to idle, although its last user had made DESPAIR the
        // default.
        Assert.Equal(ZVCASUIUnitIllust.eAnimation.UNIT_IDLE, ann.GetCurrentAnimation());

        ZVCASUIUnitIllust OpenAnn() => (ZVCASUIUnitIllust)pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUISpineIllust, "people", "ANN")!;
    }

    ZVMObjectPoolData Open(bool bAsync) => pool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, "effects", "SPARK", bAsync)!;
}
