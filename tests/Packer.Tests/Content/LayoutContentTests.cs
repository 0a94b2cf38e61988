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
                AssetSource.Load<Layout>(bundle, name)?.Create(sleeping).Copy(sleeping);
            }
        }

        Assert.Empty(complaints);
        Assert.NotEqual(0, sleeping.ChildCount);
    }

    [Fact]
    public void Every_animator_can_be_read()
    {
        Assert.NotEmpty(LoadAll<AnimatorData>());
        Assert.Empty(complaints);
    }

    [Fact]
    public void Every_skeleton_has_the_pictures_of_all_its_movements()
    {
        var list = new DrawList();
        foreach (var data in LoadAll<SkeletonData>())
        {
            var shown = new SceneObject().Attach(new SkeletonGraphic { Data = data });
            foreach (var (name, clip) in data.Animations)
            {
                shown.State!.SetAnimation(0, name, loop: false);
                for (var time = 0f; time < clip.Duration; time += 0.05f)
                {
                    shown.Step(0.05f);
                    list.Clear();
                    shown.Draw(list, Color.White);
                }
            }
        }

        Assert.Empty(complaints);
    }

    static List<T> LoadAll<T>()
        where T : class
    {
        var content = new ContentFolder(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        AssetSource.Loader = content.Load;
        return [.. content.Bundles.SelectMany(bundle => content.NamesOf<T>(bundle).Select(name => AssetSource.Load<T>(bundle, name))).OfType<T>()];
    }

    void Note(string message, string stack, EngineLogType type) => complaints.Add(message);
}
