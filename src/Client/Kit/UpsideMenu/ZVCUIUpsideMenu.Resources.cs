namespace Veltrane.Client;

public sealed partial class ZVCUIUpsideMenu
{
    IReadOnlyList<int>? m_lstShowResourceList;
    SceneObject? resourceHome;
    int resourcePlace;

    /// <summary>One for each item that a screen may want to show at the same time.</summary>
    public List<ZVCUIComItemCount> m_lstUICountEtc = [];

    /// <summary>How full the player's store of eternium is. It lies on whichever counter shows eternium.</summary>
    public Image? m_imgZeroduzeCap;

    /// <summary>Stands beside the counters while one of them shows arena tickets.</summary>
    public ZVCUIRechargePvpAsyncTicket? m_RechargeAsyncTicket;

    /// <summary>Called after a join. Does nothing: the bar shows nothing that runs out.</summary>
    public void UpdateTimeContents() { }

    public void RegisterUserdataCallback(ZVMUserData userData) => userData.m_InventoryData.dOnMiscInventoryUpdate += OnInventoryChange;

    public void OnInventoryChange(ZVMItemMiscData itemData)
    {
        if (!IsRunning || m_lstShowResourceList is null)
        {
            return;
        }

        GetUIItemCount(itemData.ItemID)?.UpdateData(itemData);
        if (itemData.ItemID == ZVMMain.IMI_ZERODUZE)
        {
            UpdateZeroduzeCap();
        }

        m_RechargeAsyncTicket?.UpdateData();
    }

    /// <summary>The counter that shows the item now.</summary>
    public ZVCUIComItemCount? GetUIItemCount(int itemID) => m_lstUICountEtc.Find(counter => counter.CurrentItemID == itemID);

    public void UpdateZeroduzeCap()
    {
        var counter = GetUIItemCount(ZVMMain.IMI_ZERODUZE);
        ZVCUtil.SetGameobjectActive(m_imgZeroduzeCap, counter is not null);
        if (counter is not null)
        {
            m_imgZeroduzeCap?.Object.SetParent(counter.Object, keepWorld: false);
            ZVCUtil.SetImageFillAmount(m_imgZeroduzeCap, ZVCScenManager.CurrentUserData()?.GetZeroduzeCapProgress() ?? 0);
        }
    }

    void FindResourceRow()
    {
        resourceHome = objResourceRoot.Parent;
        resourcePlace = objResourceRoot.SiblingIndex;
        foreach (var counter in m_lstUICountEtc)
        {
            counter.SetOnClickPlusBtn(counter.OpenMoveToShopPopup);
        }
    }

    void UpdateResourceUI(ZVMUserData? userData, IReadOnlyList<int> lstResource)
    {
        m_lstShowResourceList = lstResource;
        var shown = 0;
        foreach (var itemID in lstResource)
        {
            if (shown == m_lstUICountEtc.Count)
            {
                Log.Error("not enough Upsidemenu Item show ui buffer");
                break;
            }

            if (ZVMItemManager.GetItemMiscTempletByID(itemID) is { EnableByTag: true })
            {
                var counter = m_lstUICountEtc[shown++];
                counter.Object.Show();
                counter.SetData(userData, itemID);
            }
        }

        for (; shown < m_lstUICountEtc.Count; shown++)
        {
            m_lstUICountEtc[shown].CleanUp();
            m_lstUICountEtc[shown].Object.Hide();
        }

        UpdateZeroduzeCap();
        ZVCUtil.SetGameobjectActive(m_RechargeAsyncTicket, lstResource.Contains(ZVMMain.IMI_ASYNC_PVP_TICKET));
        m_RechargeAsyncTicket?.UpdateData();
    }

    /// <summary>Above popups the counts keep their place on the screen.</summary>
    void SetParentOfResources(bool abovePopups)
    {
        if (abovePopups)
        {
            objResourceRoot.SetParent(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontPopup));
            objResourceRoot.MakeLast();
            objResourceRoot.Show();
        }
        else if (objResourceRoot.Parent != resourceHome)
        {
            objResourceRoot.SetParent(resourceHome);
            objResourceRoot.SiblingIndex = resourcePlace;
        }
    }
}
