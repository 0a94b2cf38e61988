using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>The personnel office's tab on which a unit's pieces are exchanged for the unit.</summary>
[ScreenLayout(ZVCUIPersonnel.ASSET_BUNDLE_NAME, "ZVM_UI_PERSONNEL_SCOUT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIScout : SingleScreen<ZVCUIScout>
{
    /// <summary>Outlives the closing of the screen.</summary>
    ZVMPieceTemplet? m_SelectedPieceTemplet;
    /// <summary>
    /// Built anew by each Open; until the first one it is null and the list counts as empty.
    /// </summary>
    ZVCGenericUnitSort? m_UnitSortSystem;

    public ZVCUIPersonnelShortCutMenu m_ShortCutMenu = null!;
    public ZVCUICharInfoSummary m_UICharInfo = null!;
    public ZVCUICharacterView m_CharacterView = null!;
    public LoopingList m_List = null!;
    public ZVCUIScoutSelectListSlot m_pfbSlot = null!;
    public ZVCUIComUnitSortOptions m_SortOptions = null!;
    public ZVCUIScoutUnitPiece m_Piece = null!;
    public SceneObject m_objNoUnit = null!;
    public SceneObject m_objNotCollected = null!;
    public SceneObject m_objEmpty = null!;
    public ZVCUIComStateButton m_btnScout = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_PERSONNEL_SCOUT_TEXT");

    public override string GuideTempletID => "ARTICLE_SYSTEM_SCOUT";

    /// <summary>
    /// Filtered again at each enumeration, so it follows the tags as they are at that moment.
    /// </summary>
    static IEnumerable<ZVMPieceTemplet> Offered => ZVMTempletContainer<ZVMPieceTemplet>.Values.Where(static piece => piece.EnableByTag);

    public void Open()
    {
        m_UnitSortSystem = MakeScoutSortSystem();
        m_SortOptions.RegisterUnitSort(m_UnitSortSystem);
        m_SortOptions.ResetUI();
        Object.Show();
        m_ShortCutMenu.SetData(ZVC_SCEN_BASE.eUIOpenReserve.Personnel_Scout);
        // A piece with a red dot goes before the last selection. Showing it can switch its dot
        // off, so the next opening may lead to another piece.
        SetUnitData(FindReddotTargetUnit() ?? m_SelectedPieceTemplet);
        m_List.PrepareCells();
        OnSortChanged(bResetScroll: true);
        UIOpened();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Scout);
    }

    public void Refresh()
    {
        // The sort system caches the progress, so it is updated before the details and the cells
        // are drawn from the new counts.
        m_UnitSortSystem?.UpdateScoutProgressCache();
        SetUnitData(m_SelectedPieceTemplet);
        m_List.Refresh();
    }

    public override void UnHide()
    {
        base.UnHide();
        Refresh();
    }

    public override void OnInventoryChange(ZVMItemMiscData itemData)
    {
        // Other items cannot change this screen; an item without a templet is passed over too.
        if (ZVMItemManager.GetItemMiscTempletByID(itemData.ItemID)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_PIECE)
        {
            Refresh();
        }
    }

    public override void CloseInternal()
    {
        // The selected piece is kept, unlike the illustration, so the next Open can return to it.
        m_CharacterView.CleanUp();
        Object.Hide();
    }

    protected override void InitUI()
    {
        m_CharacterView.Init();
        m_UICharInfo.Init(bShowLevel: false);
        m_SortOptions.Init(OnSortChanged);
        m_SortOptions.RegisterCategories(
            [
                eFilterCategory.UnitType,
                eFilterCategory.UnitRole,
                eFilterCategory.UnitTargetType,
                eFilterCategory.Rarity,
                eFilterCategory.Cost,
                eFilterCategory.Collected,
                eFilterCategory.Scout,
            ],
            [eSortCategory.IDX, eSortCategory.Rarity, eSortCategory.UnitSummonCost, eSortCategory.ScoutProgress]
        );
        m_SortOptions.m_ZVCPopupSort.m_bUseDefaultSortAdd = false;
        _ = new CellPool<ZVCUIScoutSelectListSlot>(m_List, m_pfbSlot, ProvideData, static cell => cell.m_UnitSlot.Init());
        ZVCUtil.SetScrollHotKey(m_List);
        // Lets OnBtnScout answer a press on the locked button with the reason.
        m_btnScout.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_btnScout, OnBtnScout);
    }

    /// <summary>Stands for a piece in the list, and has the piece's id for its own.</summary>
    static ZVMUnitData FakeUnitOf(ZVMPieceTemplet piece)
    {
        var unit = MakeTempUnitData(piece.m_PieceGetUintId, 1, 0);
        // Lets PieceOf find the way back from a sorted unit, and keeps two pieces of the same unit
        // apart. It also makes sorting by UID a sorting by piece ID.
        unit.m_UnitUID = piece.m_PieceId;
        return unit;
    }

    /// <summary>
    /// Valid only for units made by FakeUnitOf; the UID of a real unit is not a piece ID.
    /// </summary>
    static ZVMPieceTemplet? PieceOf(ZVMUnitData fakeUnit) => ZVMTempletContainer<ZVMPieceTemplet>.Find((int)fakeUnit.m_UnitUID);

    /// <summary>Somebody who was never with the company is listed from the first piece on.</summary>
    static ZVCGenericUnitSort MakeScoutSortSystem()
    {
        // The filter function gives true for a collected unit with 0 pieces and for an uncollected
        // one with 1, but false for an uncollected one with 0.
        UnitListOptions options = new()
        {
            lstSortOption = [eSortOption.Rarity_High],
            lstDefaultSortOption = [eSortOption.Rarity_High, eSortOption.UID_First],
            bDescending = true,
            bIncludeUndeckableUnit = true,
            AdditionalExcludeFilterFunc = static unit =>
                PieceOf(unit) is { } piece && PieceCount.Of(piece) is { IsCollected: true } or { Held: > 0 },
        };
        ZVCGenericUnitSort list = new(ZVCScenManager.CurrentUserData(), options, [.. Offered.Select(FakeUnitOf)]);
        // Sorting by ScoutProgress relies on this cache, so it is filled before the list is handed
        // out.
        list.UpdateScoutProgressCache();
        return list;
    }

    /// <summary>
    /// Sets the visibility of the parts first, for null as well, so that an empty selection leaves
    /// a consistent screen before the early return.
    /// </summary>
    void SetUnitData(ZVMPieceTemplet? piece)
    {
        m_SelectedPieceTemplet = piece;
        m_objNoUnit.SetActive(piece is null);
        m_UICharInfo.Object.SetActive(piece is not null);
        m_Piece.Object.SetActive(piece is not null);
        m_objNotCollected.SetActive(piece is not null && !PieceCount.Of(piece).IsCollected);
        // Looks at the piece count alone; the full check by CanExchange follows at the press.
        m_btnScout.SetLock(piece is null || !PieceCount.Of(piece).IsReady);
        if (piece is null)
        {
            return;
        }

        var unit = FakeUnitOf(piece);
        // Refresh comes through here often, so the illustration is loaded only when there is none
        // or it shows another character.
        if (!m_CharacterView.HasCharacterIllust() || m_CharacterView.IsDiffrentCharacter(unit))
        {
            // Reading it would take half of the screen's opening.
            m_CharacterView.SetCharacterIllust(unit, bAsync: true);
        }

        m_UICharInfo.SetData(unit);
        m_Piece.SetData(piece);
        // Only a piece that suffices counts as looked at. Registering one with too few would
        // suppress its dot later, when enough have been gathered.
        if (!m_btnScout.m_bLock)
        {
            RegisterAlarmOff(piece.m_PieceId);
        }
    }

    void ProvideData(ZVCUIScoutSelectListSlot cell, int index)
    {
        // An index past the end gives null and hides the cell.
        if (m_UnitSortSystem?.SortedUnitList.ElementAtOrDefault(index) is { } unit && PieceOf(unit) is { } piece)
        {
            cell.Object.Show();
            cell.SetData(piece, unit, piece == m_SelectedPieceTemplet, OnSelectSlot);
        }
        else
        {
            cell.Object.Hide();
        }
    }

    void OnSelectSlot(ZVMPieceTemplet piece)
    {
        SetUnitData(piece);
        // Redraws the cells, since the old and the new one have to change their selection mark and
        // the dot may have gone out.
        m_List.Refresh();
    }

    void OnSortChanged(bool bResetScroll)
    {
        // A changed filter can alter the number of units, so the count is passed again and the
        // empty notice follows from it.
        m_List.Show(m_UnitSortSystem?.SortedUnitList.Count ?? 0, bResetScroll);
        m_objEmpty.SetActive(m_List.TotalCount == 0);
    }

    void OnBtnScout()
    {
        if (m_SelectedPieceTemplet is not { } piece || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // The pattern tests for anything but NEC_OK and keeps that code as the refusal to show.
        if (piece.CanExchange(user) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            ZVCPopupOKCancel.OpenOKBox(refusal);
        }
        else
        {
            // The lambda holds the piece chosen now, so a later selection does not change what is
            // sent: one exchange of this piece.
            ZVCUIPopupScoutConfirm.Instance?.Open(
                piece,
                () => ZVCPacketSender.Send_ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ(piece.m_PieceId, 1)
            );
        }
    }
}
