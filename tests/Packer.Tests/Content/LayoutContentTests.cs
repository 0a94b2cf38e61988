/*
 * Loads the layouts and animators of the real content folder and fails if anything is logged
 * meanwhile. The constructor hooks Note to the engine's log, the tests load asset by asset, and
 * complaints must be empty at the end.
 */
using Veltrane.Engine;

namespace Veltrane.Packer.Tests;

public sealed class LayoutContentTests : IDisposable
{
    readonly List<string> complaints = [];

    public LayoutContentTests()
    {
        World.Reset();
        SvgPictures.Register();
        ComponentTypes.AddHome(typeof(Client.StartOptions).Assembly);
        EngineLog.Logged += Note;
    }

    public void Dispose()
    {
        // The event is static and would otherwise keep this object alive and collecting during
        // later tests.
        EngineLog.Logged -= Note;
        AssetSource.Loader = null;
        World.Reset();
    }

    [Fact]
    public void Every_layout_can_be_made_and_copied_without_a_complaint()
    {
        var content = new ContentFolder(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        AssetSource.Loader = content.Load;

        // Sleeping: what the layouts say is checked here, not what their classes do.
        var sleeping = SceneObject.Hold("Sleeping", null);
        foreach (var bundle in content.Bundles)
        {
            foreach (var name in content.NamesOf<Layout>(bundle))
            {
                // Each layout is made and the result copied, as copying can fail by itself. One
                // that loads as null is skipped here, so a complaint in the log has to tell of it.
                AssetSource.Load<Layout>(bundle, name)?.Create(sleeping).Copy(sleeping);
            }
        }

        Assert.Empty(complaints);
        // With no layouts found there would be no complaints either.
        Assert.NotEqual(0, sleeping.ChildCount);
    }

    [Fact]
    public void Every_animator_can_be_read()
    {
        var content = new ContentFolder(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        AssetSource.Loader = content.Load;
        foreach (var bundle in content.Bundles)
        {
            foreach (var name in content.NamesOf<AnimatorData>(bundle))
            {
                // The result isn't needed: loading reads the data, and the log tells what went
                // wrong.
                AssetSource.Load<AnimatorData>(bundle, name);
            }
        }

        Assert.Empty(complaints);
    }

    /// <summary>
    /// The type is ignored, so even a plain message fails the test.
    /// </summary>
    void Note(string message, string stack, EngineLogType type) => complaints.Add(message);
}
