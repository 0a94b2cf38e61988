namespace Veltrane.Client;

/// <summary>Lends a swiped panel its three pages: copies of one template.</summary>
public static class PagePool
{
    /// <param name="init">Runs once for each new page.</param>
    public static void Lend<T>(ZVCUIComDragSelectablePanel panel, T template, Action<T, int> fill, Action<T>? init = null)
        where T : Component
    {
        panel.dOnGetObject = () =>
        {
            var page = template.Copy(panel.m_rtContentRect);
            init?.Invoke(page);
            return page.Object;
        };
        panel.dOnReturnObject = static page => page.Destroy();
        panel.dOnProvideData = (page, index) => fill(page.GetComponent<T>()!, index);
    }
}
