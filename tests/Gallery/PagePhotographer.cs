using System.Collections;

namespace Veltrane.Gallery;

/// <summary>Saves a picture of each page and ends the program.</summary>
sealed class PagePhotographer : Component
{
    string shown = "";

    public PageBrowser Browser { get; set; } = null!;

    public string Folder { get; set; } = "";

    public string Wanted { get; set; } = "";

    /// <summary>A page has logged an error.</summary>
    public bool HasFailed { get; private set; }

    protected override void OnFirstFrame() => StartRoutine(TakeAll());

    void Tell(string message, string stack, EngineLogType type)
    {
        if (type is EngineLogType.Error or EngineLogType.Exception)
        {
            HasFailed = true;
            Console.Error.WriteLine($"{shown}: {message}");
        }
    }

    IEnumerator TakeAll()
    {
        EngineLog.ToConsole = false;
        EngineLog.Logged += Tell;
        Browser.ShowList(false);
        foreach (var page in Browser.Pages.Where(page => page.Name.StartsWith(Wanted, StringComparison.OrdinalIgnoreCase)))
        {
            shown = page.Name;
            Browser.Open(page);
            // Nobody watches meanwhile, and without a graphics card drawing takes most of the time.
            var camera = Browser.Object.GetComponentBelow<Camera>()!;
            while (!page.IsReady)
            {
                camera.Enabled = false;
                yield return null;
            }

            camera.Enabled = true;
            yield return Wait.RealSeconds(page.Settles);
            yield return Wait.EndOfFrame;
            Picture.OfScreen()?.SavePng(Path.Combine(Folder, page.Name + ".png"));
        }

        App.Quit();
    }
}
