namespace Veltrane.Client;

/// <summary>Asks before an action that costs something. Where the player has too little, OK tells what is lacking instead.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_RESOURCE_USE_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupResourceConfirmBox : Popup<ZVCPopupResourceConfirmBox>
{
    Action? dOnOKButton;
    Action? dOnCancelButton;
    bool m_bShowResource;

    public Label m_lbTitle = null!;
    public Label m_lbMessage = null!;
    public Label m_lbCountLimit = null!;
    public SceneObject m_objItemCostSlot = null!;
    public ZVCUIItemCostSlot m_ItemCostSlot = null!;
    public SceneObject m_CONTRACT_POINT = null!;
    public Image m_CONTRACT_POINT_ICON = null!;
    public Label m_CONTRACT_POINT_TEXT = null!;
    public ZVCUIComStateButton m_cbtnOK = null!;
    public ZVCUIComStateButton m_cbtnCancel = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => m_bShowResource ? ZVCUIUpsideMenu.eMode.ResourceOnly : base.eUpsideMenuMode;

    public void Open(
        string Title,
        string Content,
        int itemID,
        int requiredCount,
        Action? onOkButton,
        Action? onCancelButton = null,
        bool showResource = false
    ) => Open(Title, Content, itemID, requiredCount, Holdings.Count(itemID), onOkButton, onCancelButton, showResource);

    public void Open(
        string Title,
        string Content,
        int itemID,
        int requiredCount,
        long curItemCount,
        Action? onOkButton,
        Action? onCancelButton = null,
        bool showResource = false
    )
    {
        OpenForConfirm(Title, Content, onOkButton, onCancelButton, showResource);
        m_objItemCostSlot.Show();
        m_ItemCostSlot.SetData(itemID, requiredCount, curItemCount);
        if (curItemCount < requiredCount)
        {
            dOnOKButton = () => ZVCShopManager.OpenItemLackPopup(itemID, requiredCount);
        }
    }

    public void OpenWithLeftCount(
        string Title,
        string Content,
        int itemID,
        int requiredCount,
        int leftCount,
        int maxCount,
        Action? onOkButton,
        Action? onCancelButton = null
    )
    {
        Open(Title, Content, itemID, requiredCount, onOkButton, onCancelButton);
        m_lbCountLimit.Text = ZVCStringTable.GetString("SI_DP_REMAIN_COUNT_TWO_PARAM", leftCount, maxCount);
        m_lbCountLimit.Object.Show();
    }

    public void OpenForContract(
        string Title,
        string Content,
        int itemID,
        int requiredCount,
        Action? onOkButton,
        Action? onCancelButton = null,
        int contractID = 0,
        int contractCnt = 0
    )
    {
        Open(Title, Content, itemID, requiredCount, onOkButton, onCancelButton);
        m_objItemCostSlot.SetActive(itemID > 0 && requiredCount > 0);
        if (
            contractCnt > 0
            && ContractTempletV2.Find(contractID) is { MissionCountIgnore: false, m_ResultRewards: [var points, ..] }
            && ZVMItemMiscTemplet.Find(points.ItemID) is { } item
        )
        {
            m_CONTRACT_POINT_ICON.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(item);
            m_CONTRACT_POINT_TEXT.Text = ZVCStringTable.GetString(
                "SI_DP_POPUP_RESOURCE_CONFIRM_REWARD_DESC_02",
                item.GetItemName(),
                points.Count * contractCnt
            );
            m_CONTRACT_POINT.Show();
        }
    }

    /// <summary>The bare question, to which every other form adds its rows.</summary>
    public void OpenForConfirm(string title, string content, Action? onOkButton, Action? onCancelButton = null, bool showResource = false)
    {
        (m_lbTitle.Text, m_lbMessage.Text) = (title, content);
        (dOnOKButton, dOnCancelButton, m_bShowResource) = (onOkButton, onCancelButton, showResource);
        m_lbCountLimit.Object.Hide();
        m_objItemCostSlot.Hide();
        m_objInvenSlot.Hide();
        m_CONTRACT_POINT.Hide();
        m_cbtnOK.UseRed(false);
        UIOpened();
    }

    public void OnOK() => CloseThen(dOnOKButton);

    public void OnCancel() => CloseThen(dOnCancelButton);

    public override void OnBackButton() => OnCancel();

    protected override void InitUI()
    {
        m_lstInvenSlot.ForEach(static slot => slot.Init());
        Bind(m_cbtnOK, OnOK, HotkeyEventType.Confirm);
        Bind(m_cbtnCancel, OnCancel);
    }
}
