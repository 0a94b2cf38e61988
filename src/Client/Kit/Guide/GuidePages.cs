/*
 * Feeds a drag carousel with one article's pages through callbacks that make, take back and fill
 * banner objects. Show replaces the article and sends the carousel to a page; ProvideData then
 * puts a sprite or a layout on the banner for an index. Banners are pooled in a stack, while
 * opened layouts are kept by page index until ClearBannerData closes them.
 */
namespace Veltrane.Client;

/// <summary>Fills a carousel with the pages of one article: pictures, or layouts that are made when they first come into view.</summary>
public sealed class GuidePages
{
    readonly ZVCUIComDragSelectablePanel carousel;
    readonly Stack<SceneObject> m_stkBannerObjects = new();

    /// <summary>By page.</summary>
    readonly Dictionary<int, ZVCAssetInstanceData> made = [];
    IReadOnlyList<ZVCGuideTempletImage> pages = [];

    public GuidePages(ZVCUIComDragSelectablePanel carousel)
    {
        this.carousel = carousel;
        carousel.Init(bBannerRotation: false, bUseHotkey: true);
        carousel.dOnGetObject = MakeBannerObject;
        carousel.dOnReturnObject = ReturnObject;
        carousel.dOnProvideData = ProvideData;
    }

    public void Show(IReadOnlyList<ZVCGuideTempletImage> article, int page)
    {
        // Layouts are kept by page index alone, so without this page 2 of the last article would
        // be reused as page 2 of the new one.
        ClearBannerData();
        // Set before the carousel is touched, because ProvideData reads its page from this list.
        pages = article;
        carousel.TotalCount = article.Count;
        carousel.SetIndex(page);
    }

    public void ClearBannerData()
    {
        foreach (var page in made.Values)
        {
            // The stat rows are given back before the layout that holds them is closed.
            page.m_Instant?.GetComponent<ZVCUIPopupGuideStatInfo>()?.Clear();
            ZVCAssetResourceManager.CloseInstance(page);
        }

        made.Clear();
    }

    SceneObject MakeBannerObject()
    {
        if (!m_stkBannerObjects.TryPop(out var banner))
        {
            banner = new SceneObject("Banner", carousel.m_rtContentRect);
            banner.Attach(new Image { KeepAspect = true });
        }

        return banner;
    }

    void ReturnObject(SceneObject banner)
    {
        banner.Hide();
        m_stkBannerObjects.Push(banner);
    }

    void ProvideData(SceneObject banner, int idx)
    {
        banner.SetSize(carousel.m_rtContentRect!.Size);
        // A banner serves several pages in turn. A layout left on it by an earlier page would show
        // through, so it is hidden but stays in the dictionary for its own page.
        foreach (var earlier in made.Values.Where(page => page.m_Instant?.Parent == banner))
        {
            earlier.m_Instant!.Hide();
        }

        var page = pages[idx];
        var image = banner.GetComponent<Image>()!;
        image.Sprite = page.IsSprite
            ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(page.GUIDE_BUNDLE_PATH, page.GUIDE_IMAGE_PATH)
            : null;
        // Off for layout pages and also when the sprite could not be loaded.
        image.Enabled = image.Sprite is not null;
        if (page.IsSprite)
        {
            return;
        }

        // Only a layout that really opened is stored below, so a failed page is tried again the
        // next time it is asked for.
        var instance =
            made.GetValueOrDefault(idx)
            ?? ZVCAssetResourceManager.OpenInstance<Layout>(page.GUIDE_BUNDLE_PATH, page.GUIDE_IMAGE_PATH, parent: banner);
        if (instance?.m_Instant is { } layout)
        {
            made[idx] = instance;
            // A layout made earlier may still hang on another banner, so it moves to the one that
            // now shows its page.
            layout.SetParent(banner, keepWorld: false);
            layout.Show();
            layout.GetComponent<ZVCUIPopupGuideStatInfo>()?.SetData();
        }
    }
}
