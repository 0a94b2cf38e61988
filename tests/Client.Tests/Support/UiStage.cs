using System.Numerics;

namespace Veltrane.Client.Tests;

/// <summary>The real layers of the UI in an empty world without a window, a hand that works the mouse, and layouts from the content.</summary>
sealed class UiStage : IDisposable
{
    static readonly ContentFolder Content = new(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));

    readonly Sprite picture = new(Texture.White);

    public UiStage()
    {
        World.Reset();
        ComponentTypes.AddHome(typeof(StartOptions).Assembly);
        ComponentTypes.AddHome(typeof(UiStage).Assembly);
        AssetSource.Loader = (bundle, asset, type) => type == typeof(Sprite) ? picture : Content.Load(bundle, asset, type);
        Veltrane.Tests.ContentTexts.Load(Content.Root, ZVM_NATIONAL_CODE.NNC_ENG);
        AssetSource.Load<Layout>("zvm_scen_app", "ZVM_SCEN_UI")!.Create();
        ZVCUIManager.Init();
        // One that an earlier test has left running locks the keys.
        ZVCUIFadeInOut.Finish();
        Frame();
    }

    public static SceneObject Common => ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon)!;

    public void Dispose()
    {
        World.Reset();
        AssetSource.Loader = null;
        ZVCStringTable.Clear();
    }

    /// <summary>Makes a layout that the test writes, on the panel of the screens.</summary>
    public static SceneObject Make(string xml)
    {
        var source = MarkupFile.Parse("TEST.xml", xml);
        var made = Layout.Read("kit", "TEST", source)!.Create(Common);
        Assert.Empty(source.Mistakes);
        Frame();
        return made;
    }

    public static void Frame(float seconds = 1f / 60)
    {
        World.Step(seconds);
        ZVCUIManager.Update(seconds);
        World.EndFrame();
    }

    public static void Frames(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1f / 60)
        {
            Frame();
        }
    }

    public static void Press(Component target) => Mouse(target, Vector2.Zero, down: true);

    public static void Release(Component target) => Mouse(target, Vector2.Zero, down: false);

    public static void Click(Component target)
    {
        Release(target);
        Press(target);
        Release(target);
    }

    /// <summary>Moves the mouse to a distance from an object's middle.</summary>
    public static void Mouse(Component target, Vector2 distance, bool down)
    {
        var center = target.Object.GetCenterWorldPos() + new Vector3(distance, 0);
        var point = Canvas.Of(target.Object)!.Camera!.WorldToScreen(center);
        Input.SetPointer(new Vector2(point.X, point.Y), down);
        Frame();
    }
}
