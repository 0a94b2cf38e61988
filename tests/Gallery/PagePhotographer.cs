namespace Veltrane.Gallery;

/// <summary>Saves a picture of each page. Only the frames of a picture are drawn, and none takes its time.</summary>
sealed class PagePhotographer(GameLoop loop, PageBrowser browser, string folder)
{
    const float FrameTime = 1f / 60;

    string shown = "";
    bool hasFailed;

    /// <returns>False where a page has logged an error, which has been told with its name, or where there is no page.</returns>
    public bool TakeAll(string wanted)
    {
        (EngineLog.ToConsole, Time.MaxDelta) = (false, FrameTime);
        EngineLog.Logged += Tell;
        browser.ShowList(false);
        var pages = browser.Pages.Where(page => page.IsCalled(wanted)).ToList();
        if (pages.Count == 0)
        {
            Console.Error.WriteLine($"No page is called {wanted}.");
            return false;
        }

        foreach (var page in pages)
        {
            shown = page.Name;
            try
            {
                Take(page);
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault);
            }
        }

        return !hasFailed;
    }

    void Take(GalleryPage page)
    {
        browser.Open(page);
        for (var left = page.Settles; left > 2 * FrameTime || !page.IsReady; left -= FrameTime)
        {
            World.Step(FrameTime);
            World.EndFrame();
        }

        // What one camera draws for another one is there a frame later.
        loop.RunFrame();
        Picture.RequestScreen(picture => picture?.SavePng(Path.Combine(folder, page.Name + ".png")));
        loop.RunFrame();
    }

    void Tell(string message, string stack, EngineLogType type)
    {
        // Sounds are found by a list that only packed content has, figures in a pool that only the whole game has.
        var isOfGame =
            message.StartsWith("GetBundleName Null: FX_", StringComparison.Ordinal)
            || message.StartsWith("Skin Spineillust load failed", StringComparison.Ordinal);
        if (!isOfGame && type is EngineLogType.Error or EngineLogType.Exception)
        {
            hasFailed = true;
            Console.Error.WriteLine($"{shown}: {message}");
        }
    }
}
