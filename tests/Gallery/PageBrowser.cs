using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>The gallery's window: a list of pages and a stage. The arrow keys turn pages, Tab gives the stage the whole
/// window, F5 reads the content anew.</summary>
sealed class PageBrowser : Component
{
    /// <summary>The stage's part of the window while the list is beside it.</summary>
    const float ScaleBesideList = 0.82f;

    public SceneObject m_Stage = null!;
    public SceneObject m_List = null!;
    public PageEntry m_Entry = null!;

    readonly List<PageEntry> entries = [];
    List<GalleryPage> pages = [];
    SceneObject? shown;
    int current = -1;

    public IReadOnlyList<GalleryPage> Pages => pages;

    /// <summary>Opens the first page whose name begins so.</summary>
    public void Open(string name) => Open(Math.Max(pages.FindIndex(page => page.IsCalled(name)), 0));

    public void Open(GalleryPage page) => Open(pages.IndexOf(page));

    public void ShowList(bool value)
    {
        m_List.SetActive(value);
        m_Stage.LocalScale = new Vector3(value ? ScaleBesideList : 1);
    }

    protected override void OnCreated()
    {
        pages = GalleryContent.FindPages();
        foreach (var page in pages)
        {
            var entry = m_Entry.Copy(m_Entry.Object.Parent);
            entry.Object.Show();
            entry.Show(this, page);
            entries.Add(entry);
        }

        ShowList(true);
    }

    protected override void OnFrame()
    {
        if (Input.IsPressed(Key.Tab))
        {
            ShowList(!m_List.ActiveSelf);
        }

        if (Input.IsPressed(Key.F5))
        {
            GalleryContent.Refresh();
            Open(current);
        }

        var step =
            (Input.IsPressed(Key.Down) || Input.IsPressed(Key.PageDown) ? 1 : 0)
            - (Input.IsPressed(Key.Up) || Input.IsPressed(Key.PageUp) ? 1 : 0);
        if (step != 0)
        {
            Open((current + step + pages.Count) % pages.Count);
        }
    }

    void Open(int index)
    {
        current = index;
        shown?.DestroyNow();
        shown = new SceneObject("Page", m_Stage);
        shown.FillParent();
        pages[index].Show(shown);
        for (var i = 0; i < entries.Count; i++)
        {
            entries[i].Mark(i == index);
        }
    }
}
