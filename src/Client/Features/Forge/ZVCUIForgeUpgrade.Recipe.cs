/*
 * Draws the chosen recipe with its core piece, the expected result and the price, and carries the
 * upgrade through. SetRightSide works from m_LatestSelectedTemplet and coreUID; the picker changes
 * coreUID and refreshes the screen, and a confirmed click sends the request. UpgradeFinished then
 * starts the animation and sets bIsPlayingAni, which holds back RefreshUI and the back button.
 * ShowResultPopup ends that state, redraws and presents the upgraded piece.
 */
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

// The chosen recipe. Only the wait box stands in the way while the server is asked, so that a refusal or a lost connection leaves
// nothing to release.
public sealed partial class ZVCUIForgeUpgrade
{
    const string StartAnimation = "ZVM_UI_FACTORY_UPGRADE_START";

    /// <summary>The piece that the player has picked to be upgraded; 0 for none.</summary>
    long coreUID;

    /// <summary>
    /// While this is set RefreshUI returns at once, so whatever sets it must make sure that Release
    /// follows.
    /// </summary>
    bool bIsPlayingAni;

    public SceneObject m_objUpgradeInfo = null!;
    public SceneObject m_objEmpty = null!;
    public Animator m_ani = null!;
    public Label m_lbEquipName = null!;
    public SceneObject m_objEquipNeedSelect = null!;
    public SceneObject m_objEquipNotHave = null!;
    public ZVCUISlotEquip m_slotSourceEquip = null!;
    public ZVCUISlotEquip m_slotTargetEquip = null!;
    public List<ZVCUIForgeUpgradeStatSlot> m_lstStatSlot = [];
    public List<ZVCUIItemCostSlot> m_lstCostSlot = [];
    public ZVCUIComStateButton m_btnUpgrade = null!;
    public SceneObject m_objNoTouchPanel = null!;

    /// <summary>Called before the reply changes the player's record, so that the screen keeps the old piece while it plays.</summary>
    public void UpgradeFinished(ZVMEquipItemData equipData)
    {
        bIsPlayingAni = true;
        m_objNoTouchPanel.Show();
        m_ani.Play(StartAnimation);
        ZVCSoundManager.PlaySound("FX_UI_UNIT_ENCHANT_START", 1, 0, 0);
        // A missing clip gives a delay of 0, so the result still appears and the touch block is
        // still lifted.
        CallLater(() => ShowResultPopup(equipData), m_ani.FindClip(StartAnimation)?.Length ?? 0);
    }

    public override void OnBackButton()
    {
        if (!bIsPlayingAni)
        {
            base.OnBackButton();
        }
    }

    /// <summary>
    /// If the screen goes away in mid-animation, the pending popup is cancelled and the block
    /// removed, so the next opening starts free.
    /// </summary>
    protected override void OnDeactivated() => Release();

    void Release()
    {
        CancelCalls();
        bIsPlayingAni = false;
        m_objNoTouchPanel.Hide();
    }

    void ShowResultPopup(ZVMEquipItemData upgraded)
    {
        // Has to come before RefreshUI, which does nothing while bIsPlayingAni is set.
        Release();
        RefreshUI();
        ZVCPopupItemEquipBox.OpenForConfirm(upgraded, null, bShowCancel: false);
        ZVCPopupItemEquipBox.ShowTitle(ZVCUtilString.GET_STRING_FACTORY_UPGRADE_COMPLETE);
        ZVCPopupItemEquipBox.ShowUpgradeCompleteEffect();
    }

    void SetRightSide()
    {
        m_objEmpty.SetActive(m_LatestSelectedTemplet is null);
        m_objUpgradeInfo.SetActive(m_LatestSelectedTemplet is not null);
        if (m_LatestSelectedTemplet is not { CoreEquipTemplet: { } coreKind, UpgradeEquipTemplet: { } resultKind } recipe)
        {
            return;
        }

        // A uid whose piece is gone or is of another kind than the core counts as nothing picked,
        // so a stale coreUID is not drawn as the source.
        var picked = Holdings.Equip(coreUID) is { } held && held.m_ItemEquipID == coreKind.Key ? held : null;
        var hasCore = StateOf(recipe) != ZVC_EQUIP_UPGRADE_STATE.NOT_HAVE;
        // With nothing picked, a made-up piece of the core kind stands in, so that the preview and
        // the stat rows still have something to compare.
        var source = picked ?? MakeTempEquipData(coreKind.Key, 0, bMaxValue: true);
        var result = PreviewOf(source, resultKind);
        m_lbEquipName.Text = resultKind.GetItemName();
        m_objEquipNeedSelect.SetActive(hasCore && picked is null);
        m_objEquipNotHave.SetActive(!hasCore);
        // An owned core that is not picked yet leaves an empty slot that opens the picker. A
        // picked one is shown and can be exchanged by a click; with no core owned, the made-up
        // piece is shown and a click does nothing.
        if (hasCore && picked is null)
        {
            m_slotSourceEquip.SetEmptyMaterial((_, _) => OnSelectTargetEquipSlot(coreKind));
        }
        else
        {
            // Without a listener of its own the slot would keep that of the last recipe.
            m_slotSourceEquip.SetData(source, hasCore ? (_, _) => OnSelectTargetEquipSlot(coreKind) : static (_, _) => { });
        }

        m_slotTargetEquip.SetData(result, null);
        foreach (var (i, row) in m_lstStatSlot.Index())
        {
            row.SetData(i, source, result);
        }

        var prices = FactoryPrices.OfUpgrade(recipe);
        Bill.Show(m_lstCostSlot, prices);
        // The button opens up when the price can be paid and the picked piece is itself
        // UPGRADABLE; the state of the recipe as a whole is not enough, since another piece may be
        // the ready one.
        m_btnUpgrade.SetLock(!Bill.CanPay(prices) || ZVMItemManager.CanUpgradeEquipByCoreID(picked) != ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE);
    }

    /// <summary>The piece that comes of a core which meets the requirements, however far it is now.</summary>
    static ZVMEquipItemData PreviewOf(ZVMEquipItemData source, ZVMEquipTemplet resultKind)
    {
        // The source may be the piece the player holds, so the precision is raised on a copy;
        // otherwise drawing the preview would alter the holdings.
        var finished = source.DeepCopy();
        (finished.m_Precision, finished.m_Precision2) = (ZVMEquipTuningManager.MAX_PRECISION, ZVMEquipTuningManager.MAX_PRECISION);
        return EquipGrowth.Upgraded(finished, resultKind);
    }

    /// <summary>
    /// Opens an inventory limited to the core kind. Choosing a piece stores its uid, or 0 for none,
    /// closes the picker and redraws both the list and the right side.
    /// </summary>
    void OnSelectTargetEquipSlot(ZVMEquipTemplet coreKind)
    {
        var picker = ZVCUIInventory.OpenNewInstance();
        var options = new ZVCUIInventory.EquipSelectListOptions(ZVC_INVENTORY_OPEN_TYPE.NIOT_EQUIP_SELECT, false)
        {
            m_EquipListOptions = { setOnlyIncludeEquipID = [coreKind.Key] },
            bShowEquipUpgradeState = true,
            m_ButtonMenuType = ZVCPopupItemEquipBox.EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_OK,
            lstSortOption = [eSortOption.CustomDescend1, .. DEFAULT_EQUIP_SORT_LIST],
            m_dOnSelectedEquipSlot = (_, piece) =>
            {
                coreUID = piece?.m_ItemUid ?? 0;
                picker?.Close();
                RefreshUI();
            },
        };
        options.m_EquipListOptions.lstCustomSortFunc = ByReadiness(SortByEquipCanUpgrade);
        picker?.Open(options);
    }

    /// <summary>
    /// Compares by the order of the enum values alone, so two pieces in the same state are equal
    /// here.
    /// </summary>
    static int SortByEquipCanUpgrade(ZVMEquipItemData left, ZVMEquipItemData right) =>
        ZVMItemManager.CanUpgradeEquipByCoreID(left).CompareTo(ZVMItemManager.CanUpgradeEquipByCoreID(right));

    void OnClickUpgrade() => Prompts.AskText(ZVCUtilString.GET_STRING_FACTORY_UPGRADE_CONFIRM_POPUP, ProcessUpgrade);

    /// <summary>
    /// Runs on confirmation, so it sends the coreUID of that moment and not the one from when the
    /// question was put.
    /// </summary>
    void ProcessUpgrade() => ZVCPacketSender.Send_ZVMPacket_EQUIP_UPGRADE_REQ(coreUID, []);
}
