/*
 * Shows a page's name as a row in a list and passes a click on it to the browser given in Show;
 * until Show has run, clicks do nothing.
 */
namespace Veltrane.Gallery;

/// <summary>A page's name in the list.</summary>
sealed class PageEntry : Component, IPointerClick
{
    public Label m_Name = null!;
    public SceneObject m_Selected = null!;

    PageBrowser? browser;
    GalleryPage? page;

    public void Show(PageBrowser owner, GalleryPage shown)
    {
        (browser, page) = (owner, shown);
        m_Name.Text = shown.Name;
    }

    public void Mark(bool selected) => m_Selected.SetActive(selected);

    public void OnPointerClick(PointerEventData eventData) => browser?.Open(page!);
}
