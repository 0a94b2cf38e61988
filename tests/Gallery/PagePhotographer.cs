using System.Collections;

namespace Veltrane.Gallery;

/// <summary>Saves a picture of each page and ends the program.</summary>
sealed class PagePhotographer : Component
{
    public PageBrowser Browser { get; set; } = null!;

    public string Folder { get; set; } = "";

    public string Wanted { get; set; } = "";

    protected override void OnFirstFrame() => StartRoutine(TakeAll());

    IEnumerator TakeAll()
    {
        Browser.ShowList(false);
        foreach (var page in Browser.Pages.Where(page => page.Name.StartsWith(Wanted, StringComparison.OrdinalIgnoreCase)))
        {
            Browser.Open(page);
            yield return Wait.RealSeconds(page.Settles);
            yield return Wait.EndOfFrame;
            Picture.OfScreen()?.SavePng(Path.Combine(Folder, page.Name + ".png"));
        }

        App.Quit();
    }
}
