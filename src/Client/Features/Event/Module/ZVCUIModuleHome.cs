using static Veltrane.Client.ZVCSynchronizedTime;

namespace Veltrane.Client;

/// <summary>The home of the month's event: its pages, and a tab for each.</summary>
public sealed class ZVCUIModuleHome : ZVCUIBase
{
    readonly Dictionary<int, ZVCUIModuleSubUIBase> m_dicSubUI = [];
    ZVMEventCollectionIndexTemplet? m_eventCollectionIndexTemplet;

    public List<ZVCUIComToggle> m_lstTabButtons = null!;
    public SceneObject? m_objMissionRedDot;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Label? m_lbEventTimeLeft;
    public eMenutype m_eUIType = eMenutype.FullScreen;
    public string m_menuName = "";

    public override eMenutype eUIType => m_eUIType;
    public override string MenuName => m_menuName;
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public ZVMEventCollectionIndexTemplet? EventCollectionIndexTemplet => m_eventCollectionIndexTemplet;

    /// <summary>The open event homes, while the player is at home.</summary>
    public static List<ZVCUIModuleHome> Opened =>
        ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME ? ZVCUIManager.GetOpenedUIsByType<ZVCUIModuleHome>() : [];

    public static ZVCUIModuleHome? MakeInstance(string bundleName, string assetName)
    {
        var home = ZVCUIManager
            .OpenNewInstance<ZVCUIModuleHome>(bundleName, assetName, ZVCUIManager.eUIBaseRect.UIFrontCommon, null)
            .GetInstance<ZVCUIModuleHome>();
        home?.InitialiseOnce(home.Init);
        return home;
    }

    /// <summary>The event's own screens give the music back with this.</summary>
    public static void PlayBGMMusic() => Opened.FirstOrDefault()?.PlayEventBGM();

    public static void RefreshOpened() => Opened.ForEach(static home => home.UpdateUI());

    public void Init()
    {
        foreach (var page in Object.GetComponentsBelow<ZVCUIModuleSubUIBase>(withInactive: true))
        {
            if (m_dicSubUI.TryAdd(page.ModuleID, page))
            {
                page.Init();
            }
            else
            {
                page.Object.Hide();
                Log.Error($"Module of same ID {page.ModuleID} exist!");
            }
        }

        m_lstTabButtons.ForEach(tab => tab.OnValueChangedWithData = OnSelectTab);
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
    }

    public void Open(ZVMEventCollectionIndexTemplet running, int tabID)
    {
        m_eventCollectionIndexTemplet = running;
        // The tab may still be on from the last visit, and would not tell of a change.
        m_lstTabButtons.Find(tab => tab.m_DataInt == tabID)?.Select(true, bForce: true);
        SelectTab(tabID);
        PlayEventBGM();
        ShowPeriod(running.Intervaltemplet);
        ShowMissionRedDot();
        UIOpened();
    }

    public void UpdateUI()
    {
        foreach (var page in m_dicSubUI.Values)
        {
            page.Refresh();
        }

        ShowMissionRedDot();
    }

    public IEnumerable<T> GetSubUIs<T>()
        where T : ZVCUIModuleSubUIBase => m_dicSubUI.Values.OfType<T>();

    public void PlayEventBGM()
    {
        if (m_eventCollectionIndexTemplet is { BgmAssetId: { Length: > 0 } music } running)
        {
            ZVCSoundManager.PlayMusic(music, bLoop: true, running.BgmVolume / 100f, bForce: false, 0);
        }
    }

    public override void RefreshPrices() => UpdateUI();

    public override void UnHide()
    {
        base.UnHide();
        foreach (var page in m_dicSubUI.Values)
        {
            page.UnHide();
        }
    }

    public override void CloseInternal()
    {
        foreach (var page in m_dicSubUI.Values)
        {
            page.OnClose();
        }

        Object.Hide();
    }

    void OnSelectTab(bool value, int tabID)
    {
        if (value)
        {
            SelectTab(tabID);
        }
    }

    void SelectTab(int tabID)
    {
        foreach (var (id, page) in m_dicSubUI)
        {
            if (id != tabID && page.Object.IsActive)
            {
                page.OnClose();
            }

            page.Object.SetActive(id == tabID);
            if (id == tabID && m_eventCollectionIndexTemplet is { } running)
            {
                page.OnOpen(running);
            }
        }
    }

    /// <summary>Where the dot of the banner at home leads to.</summary>
    void ShowMissionRedDot() => ZVCUtil.SetGameobjectActive(m_objMissionRedDot, ZVCUIModuleLobby.CheckMissionCompleteEnable());

    void ShowPeriod(ZVMIntervalTemplet? interval)
    {
        ZVCUtil.SetGameobjectActive(m_lbEventTimeLeft, interval is not null);
        if (interval is not null)
        {
            ZVCUtil.SetLabelText(
                m_lbEventTimeLeft,
                GetTimeLeft(ZVMTime.LocalToUTC(interval.EndDate)).TotalDays > UNLIMITD_REMAIN_DAYS
                    ? ZVCUtilString.GET_STRING_EVENT_DATE_UNLIMITED_TEXT
                    : ZVCUtilString.GetTimeIntervalString(interval.StartDate, interval.EndDate, ZVMTime.INTERVAL_FROM_UTC)
            );
        }
    }
}
