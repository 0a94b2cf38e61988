/*
 * Opens the guide at an article or at the title page. Open first lets InitData build the category
 * rows and collect the pages by article id, then shows the article through OnClicked, which the
 * article rows also call when pressed. GuidePages puts the chosen pages into the carousel.
 * CloseInternal destroys the rows and clears what was collected, so the next Open builds the list
 * anew.
 */
namespace Veltrane.Client;

/// <summary>The help guide: categories that unfold into articles, and the pages of the chosen one.</summary>
[ScreenLayout("ab_ui_zvm_ui_tutorial", "ZVM_UI_TOTAL_GUIDE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopUpGuide : Popup<ZVCUIPopUpGuide>
{
    /// <summary>
    /// Also the fallback for an unknown article. IsSprite keeps its default of true, so the page is
    /// drawn as a picture.
    /// </summary>
    static readonly ZVCGuideTempletImage titlePage = new()
    {
        GUIDE_BUNDLE_PATH = "ab_ui_zvm_ui_tutorial_texutre",
        GUIDE_IMAGE_PATH = "AB_UI_ZVM_UI_TUTORIAL_TEXUTRE_TITLE",
    };

    readonly List<ZVCUIPopupGuideSlot> categories = [];

    /// <summary>The pages by article.</summary>
    readonly Dictionary<string, IReadOnlyList<ZVCGuideTempletImage>> m_dicBundleData = [];
    /// <summary>
    /// Made in InitUI, which must run before Open or CloseInternal.
    /// </summary>
    GuidePages pages = null!;
    string m_strPreOpendArticleID = "";

    public ScrollView m_ZVM_UI_TOTAL_GUIDE_SCROLL = null!;
    public ZVCUIPopupGuideSlot m_pfbGuideSlot = null!;
    public ZVCUIPopupGuideSubSlot m_pbfGuideSubSlot = null!;
    public ZVCUIComToggleGroup m_CONTENT_TOGGLE_GROUP = null!;
    public ZVCUIComStateButton m_ZVM_UI_TOTAL_GUIDE_CLOSE = null!;
    public ZVCUIComDragSelectablePanel m_ZVM_UI_TOTAL_GUIDE_IMAGE = null!;

    public override string MenuName => "Guide";

    SceneObject List => m_ZVM_UI_TOTAL_GUIDE_SCROLL.Content!;

    /// <param name="articleID">Empty: the title page.</param>
    public void Open(string articleID = "", int page = 0)
    {
        InitData();
        Object.Show();
        if (articleID.Length == 0)
        {
            pages.Show([titlePage], 0);
        }
        else
        {
            OnClicked(articleID, page);
        }

        // The list keeps its place when the same article is opened twice in a row. Only Open
        // remembers the id; a click in the list does not change it.
        if (articleID.Length == 0 || articleID != m_strPreOpendArticleID)
        {
            // FindIndex gives -1 for an empty or unknown id, which becomes 0, the top of the list.
            var category = Math.Max(categories.FindIndex(row => row.HasChild(articleID)), 0);
            m_ZVM_UI_TOTAL_GUIDE_SCROLL.StopMovement();
            // Skips the category rows above the wanted one: with rows 80 high, index 2 gives 160.
            // Unfolded article rows are not counted.
            List.AnchoredPosition = List.AnchoredPosition with { Y = m_pfbGuideSlot.Object.Size.Y * category };
            m_strPreOpendArticleID = articleID;
        }

        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public void OnClicked(string articleID, int page)
    {
        // Fails for an unknown id and also for an article whose guide FindPages could not find.
        if (!m_dicBundleData.TryGetValue(articleID, out var article))
        {
            Log.Error("식별할 수 없는 가이드 id : " + articleID);
            pages.Show([titlePage], 0);
            return;
        }

        pages.Show(article, page);
        // Every category is told, so that those without the article drop their selection.
        categories.ForEach(category => category.SelectSubSlot(articleID));
    }

    public override void CloseInternal()
    {
        Object.Hide();
        foreach (var category in categories)
        {
            // Article rows lie in the scroll content beside their category, not under it, so
            // destroying the category alone would leave them behind.
            category.Clear();
            category.Object.Destroy();
        }

        pages.ClearBannerData();
        categories.Clear();
        m_dicBundleData.Clear();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_ZVM_UI_TOTAL_GUIDE_CLOSE, Close);
        pages = new GuidePages(m_ZVM_UI_TOTAL_GUIDE_IMAGE);
    }

    void InitData()
    {
        // Builds only while there are no rows, so calling Open on an open guide does not double
        // them.
        foreach (var category in categories.Count == 0 ? ZVCGuideManualTemplet.Categories : [])
        {
            var row = m_pfbGuideSlot.Copy(List);
            row.Object.Show();
            row.Init(category.GetTitle(), m_CONTENT_TOGGLE_GROUP);
            categories.Add(row);
            row.SetArticles(category.lstManualTemplets, MakeArticle);
            foreach (var article in category.lstManualTemplets)
            {
                FindPages(article);
            }
        }
    }

    void FindPages(ZVCGuideManualTempletData article)
    {
        // The first article with an id keeps its pages and a duplicate is only logged. An article
        // without a guide gets no entry, and clicking it leads to the title page.
        if (ZVCGuideTemplet.Find(article.GUIDE_ID_STRING) is { } guide && !m_dicBundleData.TryAdd(article.ARTICLE_ID, guide.lstImages))
        {
            Log.Warn($"중복 타이틀이 있습니다. : id {article.CATEGORY_ID}({article.ARTICLE_ID})");
        }
    }

    ZVCUIPopupGuideSubSlot MakeArticle(ZVCGuideManualTempletData article)
    {
        var row = m_pbfGuideSubSlot.Copy(List);
        row.Init(ZVCStringTable.GetString(article.ARTICLE_STRING_ID), article.ARTICLE_ID, OnClicked);
        return row;
    }
}
