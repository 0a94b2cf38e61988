/*
 * Chooses, loads and keeps the pages of the event window. OnSelectTab is the way in: it marks the
 * tabs, then either refreshes the page in view or hides it and opens another, loaded through
 * LayoutOf and LoadPage if it isn't kept yet. m_dicSubUI finds a kept page by event ID, while
 * m_listZVCAssetResourceData holds the loaded instances until OnDestroyed closes them.
 */
using static Veltrane.Model.ZVM_EVENT_TYPE;

namespace Veltrane.Client;

// The pages. Each is loaded when its tab is first chosen, and stays for as long as the window does.
public sealed partial class ZVCUIEvent
{
    /// <summary>
    /// Holds only pages that did load. A failed load leaves no entry, so choosing the tab again
    /// tries again.
    /// </summary>
    readonly OrderedDictionary<int, ZVCUIEventSubUI> m_dicSubUI = [];
    readonly List<ZVCAssetInstanceData> m_listZVCAssetResourceData = [];

    /// <summary>At most one page, except while the chosen page is being exchanged.</summary>
    List<ZVCUIEventSubUI> ShownPages => [.. m_dicSubUI.Values.Where(static page => page.Object.ActiveSelf)];

    public ZVCUIEventSubUI? GetEverOpenedEventSubUI(int eventID) => m_dicSubUI.GetValueOrDefault(eventID);

    protected override void OnDestroyed() => m_listZVCAssetResourceData.ForEach(ZVCAssetResourceManager.CloseInstance);

    static ZVMAssetName LayoutOf(ZVMEventTabTemplet tab)
    {
        var name = tab.m_EventBannerPrefabName;
        var (bundle, asset) = tab.m_EventType switch
        {
            ONTIME => ("AB_UI_ZVM_UI_EVENT_PF_ONTIME", name),
            CONTRACT => ("AB_UI_ZVM_UI_EVENT_PF_CONTRACT", "ZVM_UI_EVENT_CONTRACT"),
            RACE => ("AB_UI_ZVM_UI_EVENT_PF_RACE", name),
            _ => (name, name),
        };
        return ZVMAssetName.ParseBundleName(bundle, asset);
    }

    void OnSelectTab(ZVMEventTabTemplet tab)
    {
        // Set before anything is drawn: Fill compares with it when it fills cells that aren't
        // shown now.
        m_SelectedTabID = tab.m_EventID;
        foreach (var cell in cells.Shown)
        {
            cell.SetToggle(cell.EventID == tab.m_EventID, bForce: true, bImmediate: true);
        }

        var page = m_dicSubUI.GetValueOrDefault(tab.m_EventID);
        // Choosing the tab in view again must not open its page anew; it is only brought up to
        // date.
        if (page is { Object.ActiveSelf: true })
        {
            page.Refresh();
            return;
        }

        ShownPages.ForEach(static shown => shown.Object.Hide());
        if (page is not null)
        {
            page.Object.Show();
        }
        else if ((page = LoadPage(LayoutOf(tab))) is not null)
        {
            m_dicSubUI.Add(tab.m_EventID, page);
            // Init runs once for each loaded page, and before its first Open, because it collects
            // the parts that Open is passed on to.
            page.Init();
        }

        // If loading failed, no page is in view, but the tab stays chosen and the menu still
        // changes to its resources.
        page?.Open(tab);
        RESOURCE_LIST = tab.m_lstResourceTypeID;
        UpdateUpsideMenu();
    }

    ZVCUIEventSubUI? LoadPage(ZVMAssetName name)
    {
        if (ZVCAssetResourceManager.OpenPart<ZVCUIEventSubUI>(name, m_objSubUIParent, out var instance) is not { } page)
        {
            return null;
        }

        m_listZVCAssetResourceData.Add(instance!);
        return page;
    }
}
