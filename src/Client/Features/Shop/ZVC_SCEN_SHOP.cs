namespace Veltrane.Client;

/// <summary>The shop as a scene of its own, for those who come from another scene. It starts with a fresh list.</summary>
public sealed class ZVC_SCEN_SHOP() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_SHOP)
{
    const float FIVE_SECONDS = 5;

    float m_deltaTime;
    (string Type, int SubIndex, int ProductID)? m_ReservedOpenTab;

    public static void GoTo(string shopType, int tabIndex, int productID)
    {
        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_SHOP()?.SetReservedOpenTab(shopType, tabIndex, productID);
        if (scenes?.GetNowScenID() == ZVM_SCEN_ID.NSI_SHOP)
        {
            scenes.Get_ZVC_SCEN_SHOP()?.MoveToReservedTab();
        }
        else
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_SHOP);
        }
    }

    public void SetReservedOpenTab(string shopType, int tabIndex = 0, int productID = 0) =>
        m_ReservedOpenTab = (shopType, tabIndex, productID);

    /// <summary>The visit for which it was reserved has come to nothing.</summary>
    public void ForgetReserved() => m_ReservedOpenTab = null;

    public void MoveToReservedTab()
    {
        if (m_ReservedOpenTab is var (type, subIndex, productID))
        {
            m_ReservedOpenTab = null;
            ZVCUIShop.Instance?.Open(
                ZVCShopManager.GetCategoryFromTab(type)?.m_eCategory ?? ZVCShopManager.ShopTabCategory.PACKAGE,
                type,
                subIndex,
                productID
            );
        }
    }

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        m_deltaTime = 0;
        if (!ZVCEmoticonManager.m_bReceivedEmoticonData)
        {
            ZVCPacketSender.Send_ZVMPacket_EMOTICON_DATA_REQ(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
        }

        ZVCShopManager.RequestShopItemList(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID, bForceRefreshServerItemList: true);
    }

    public override void ScenLoadUIUpdate()
    {
        if (ZVCShopManager.IsShopItemListReady && ZVCEmoticonManager.m_bReceivedEmoticonData)
        {
            base.ScenLoadUIUpdate();
        }
        else if ((m_deltaTime += Time.Delta) > FIVE_SECONDS)
        {
            Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_FAIL);
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        m_ReservedOpenTab ??= (ShopTabTemplet.MainTabName, 0, 0);
        MoveToReservedTab();
        ZVCCamera.EnableBloom(false);
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIShop.CheckInstanceAndClose();
        UnloadUI();
    }
}
