/*
 * Lets the player pick an emblem for one place of the profile. Open builds the list of ids,
 * ProvideEmblemSlot draws each cell, and Choose records the pick in m_SelectedID and redraws.
 * OnClickOK passes the pick to the confirmation popup, and the caller's action runs only once the
 * player agrees there.
 */
namespace Veltrane.Client;

/// <summary>The emblems that the player has and does not show yet, for one place of his profile. The caller sends the choice.</summary>
[ScreenLayout("AB_UI_ZVM_UI_FRIEND", "ZVM_UI_POPUP_EMBLEM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEmblemList : Popup<ZVCPopupEmblemList>
{
    /// <summary>
    /// Must differ from NoEmblem, which is a real choice; otherwise OK without a pick would ask to
    /// take the emblem off.
    /// </summary>
    const int NothingChosen = -1;

    /// <summary>Choosing it takes the emblem off.</summary>
    const int NoEmblem = 0;

    List<int> m_lstEmblem = [];
    int m_SelectedID;
    int m_EquippedEmblemID;
    Action<int>? m_dOnClickOK;

    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public PointerTriggers m_etBG = null!;
    public ZVCPopupEmblemBigSlot m_ZVCPopupEmblemBigSlot = null!;
    public SceneObject m_objSlotList = null!;
    public SceneObject m_objNoSlotList = null!;
    public LoopingList m_lsrEmblem = null!;
    public ZVCUISlot m_pfbSlot = null!;

    /// <param name="bUseEmpty">Offers to take the emblem off.</param>
    public void Open(int equippedEmblemID, bool bUseEmpty, Action<int> onOK)
    {
        // Without the profile it is unknown which emblems are already shown, so the popup does not
        // open and onOK is not called.
        if (ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData is not { } profile)
        {
            return;
        }

        (m_dOnClickOK, m_SelectedID, m_EquippedEmblemID) = (onOK, NothingChosen, equippedEmblemID);
        // Cleared first because SetData ignores an id without an item, which would leave the
        // emblem from the last opening on view.
        m_ZVCPopupEmblemBigSlot.SetEmpty("");
        m_ZVCPopupEmblemBigSlot.SetData(equippedEmblemID);
        // The entry for taking off comes first: with emblems 12 and 7 on offer the list is 0, 12,
        // 7. It counts as an entry, so with bUseEmpty the list shows even if the player has no
        // other emblem to offer.
        m_lstEmblem = [.. bUseEmpty ? [NoEmblem] : Array.Empty<int>(), .. Offered(profile)];
        m_objSlotList.SetActive(m_lstEmblem.Count > 0);
        m_ZVCPopupEmblemBigSlot.Object.SetActive(m_lstEmblem.Count > 0);
        m_objNoSlotList.SetActive(m_lstEmblem.Count == 0);
        UIOpened();
        m_lsrEmblem.TotalCount = m_lstEmblem.Count;
        m_lsrEmblem.JumpTo(0);
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        // The question must not outlive the list, or agreeing to it would still send a choice from
        // a closed popup.
        ZVCPopupEmblemChangeConfirm.CheckInstanceAndClose();
    }

    protected override void InitUI()
    {
        m_ZVCPopupEmblemBigSlot.m_ZVCUISlot.Init();
        _ = new CellPool<ZVCUISlot>(m_lsrEmblem, m_pfbSlot, ProvideEmblemSlot, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_lsrEmblem, this);
        Bind(m_csbtnOK, OnClickOK, HotkeyEventType.Confirm);
        Bind(m_csbtnCancel, Close);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
    }

    /// <summary>The best first.</summary>
    static IEnumerable<int> Offered(ZVMUserProfileData profile) =>
        (ZVCScenManager.CurrentUserData()?.m_InventoryData.GetEmblemData() ?? [])
            .Where(item => !profile.emblems.Exists(shown => shown.id == item.ItemID))
            .OrderByDescending(static item => item.GetTemplet()?.m_ZVM_ITEM_GRADE)
            .ThenBy(static item => item.ItemID)
            .Select(static item => item.ItemID);

    /// <summary>
    /// A cell may have shown another emblem before, so contents, name and selection are set afresh
    /// on each call.
    /// </summary>
    void ProvideEmblemSlot(ZVCUISlot slot, int index)
    {
        var itemID = m_lstEmblem[index];
        if (itemID == NoEmblem)
        {
            slot.SetEmpty((_, _) => Choose(NoEmblem));
        }
        else
        {
            slot.SetMiscItemData(itemID, Holdings.Count(itemID), false, true, false, (_, _) => Choose(itemID));
        }

        slot.Object.Name = $"Emblem{itemID}";
        slot.SetSelected(m_SelectedID == itemID);
    }

    void Choose(int itemID)
    {
        m_SelectedID = itemID;
        // For NoEmblem this text remains, since SetData finds no item for it. For an emblem
        // SetData overwrites the slot, name and description.
        m_ZVCPopupEmblemBigSlot.SetEmpty(ZVCStringTable.GetString("SI_DP_EMBLEM_EQUIPPED_EMBLEM_UNEQUIP"));
        m_ZVCPopupEmblemBigSlot.SetData(itemID);
        // Redraws the cells so that the one chosen before loses its mark.
        m_lsrEmblem.Refresh(force: true);
    }

    /// <summary>Stays open until the server has answered.</summary>
    void OnClickOK()
    {
        if (m_SelectedID == NothingChosen)
        {
            Close();
        }
        else
        {
            // Copied so that the action gets the id the question was about, even if m_SelectedID
            // changes in the meantime.
            var chosen = m_SelectedID;
            ZVCPopupEmblemChangeConfirm.Instance?.Open(m_EquippedEmblemID, chosen, () => m_dOnClickOK?.Invoke(chosen));
        }
    }
}
