/*
 * Shows one ship at a time out of a list to leaf through. Open first settles the two flags, for a
 * ship without a squad and for one of a match, and then gives the ships to the carousel, whose
 * callback ChangeUnit reads those flags as it fills the page. When the server confirms a squad
 * change, OnRecv updates the number alone.
 */
namespace Veltrane.Client;

/// <summary>A ship's page in the collection, and that of a ship of a past match.</summary>
[ScreenLayout("ab_ui_zvm_ui_ship_info", "ZVM_UI_SHIP_INFO_COLLECTION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUICollectionShipInfo : SingleScreen<ZVCUICollectionShipInfo>
{
    ZVMUnitData m_ZVMUnitData = new();

    /// <summary>Opened without a squad: the others to leaf through have none either.</summary>
    bool m_bNonePlatoon;

    /// <summary>The ship of a match, which need not be the player's.</summary>
    bool m_isGauntlet;

    public UnitCarousel m_Carousel = null!;
    public ZVCUIShipInfoSummary m_Summary = null!;
    public ShipOverview m_Overview = null!;
    public ZVCUIShipInfoMoveType m_MoveType = null!;
    public ZVCUIComToggle m_tglMoveRange = null!;
    public SceneObject m_objNotGet = null!;
    public ZVCUIComStateButton m_btnIllust = null!;
    public ZVCUIComStateButton m_btnPractice = null!;
    public ZVCUIComStateButton m_btnGuide = null!;
    public string m_GuideStrID = "";

    public override string MenuName => ZVCStringTable.GetString("SI_DP_SHIP_INFO");

    /// <param name="openOption">The ships to leaf through.</param>
    /// <param name="listZVMEquipItemData">What the squad of a match wore.</param>
    public void Open(
        ZVMUnitData? shipData,
        ZVMDeckIndex deckIndex,
        ZVCUIUnitInfo.OpenOption? openOption = null,
        List<ZVMEquipItemData>? listZVMEquipItemData = null,
        bool isGauntlet = false
    )
    {
        if (shipData is null)
        {
            return;
        }

        m_bNonePlatoon = deckIndex.m_eDeckType == ZVM_DECK_TYPE.NDT_NONE;
        // A list of equipment marks a match by itself, even when it is empty; only null leaves the
        // choice to isGauntlet.
        m_isGauntlet = isGauntlet || listZVMEquipItemData is not null;
        // Toggle and panel are reset together, so each opening starts with the move range hidden
        // and the two in agreement.
        m_tglMoveRange.Select(false, bForce: true, bImmediate: true);
        m_MoveType.Object.Hide();
        // The flag holds for the whole opening, so leafing need not touch this button.
        m_btnPractice.Object.SetActive(!m_isGauntlet);
        Object.Show();
        var ships = openOption?.m_lstUnitData ?? [];
        // The opened ship must be among those to leaf through; a list without it gives way to that
        // ship alone.
        m_Carousel.SetUnits(ships.Contains(shipData) ? ships : [shipData], shipData.m_UnitUID, followsArmy: false);
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public void OnRecv(ZVMPacket_DECK_SHIP_SET_ACK sPacket)
    {
        // A reply about a ship that has been leafed past must not change the number of the one on
        // screen.
        if (sPacket.shipUID == m_ZVMUnitData.m_UnitUID)
        {
            SetDeckNumber(sPacket.deckIndex);
        }
    }

    public override void CloseInternal()
    {
        m_Carousel.BannerCleanUp();
        ZVCUIPopupIllustView.CheckInstanceAndClose();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_Carousel.Init(ChangeUnit);
        m_Overview.Init(() => ZVCPopupSkillFullInfo.ShipInstance?.OpenForShip(m_ZVMUnitData.m_UnitID, -1));
        // The toggle's value goes straight to SetActive of the object found here, so m_MoveType
        // must be assigned before InitUI runs.
        ZVCUtil.SetToggleValueChangedDelegate(m_tglMoveRange, m_MoveType.Object.SetActive);
        ZVCUtil.SetBindFunction(m_btnIllust, () => ZVCUIPopupIllustView.Instance?.Open(m_ZVMUnitData));
        ZVCUtil.SetBindFunction(m_btnPractice, () => ProfilePractice.Ask(m_ZVMUnitData));
        ZVCUtil.SetBindFunction(m_btnGuide, () => ZVCUIPopUpGuide.Instance?.Open(m_GuideStrID));
    }

    void ChangeUnit(ZVMUnitData ship)
    {
        m_ZVMUnitData = ship;
        var (kind, army) = (ZVMUnitTempletBase.Find(ship.m_UnitID), ZVCScenManager.CurrentUserData()?.m_ArmyData);
        m_Summary.SetShipData(ship, kind);
        // The squads are searched only if the page was opened with one; a ship in none, or missing
        // user data, gives None.
        SetDeckNumber(
            m_bNonePlatoon ? ZVMDeckIndex.None : army?.GetShipDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, ship.m_UnitUID) ?? ZVMDeckIndex.None
        );
        // Without a template there is no move type to show, so the toggle goes and the panel gets
        // the default style.
        m_tglMoveRange.Object.SetActive(kind is not null);
        m_MoveType.SetData(kind?.m_ZVM_UNIT_STYLE_TYPE ?? default);
        m_Overview.SetData(ship);
        // Asked by kind and not by uid. Ships of a match are left unmarked, whoever owns them.
        m_objNotGet.SetActive(!m_isGauntlet && !ZVCUICollectionUnitList.IsHasUnit(ZVM_UNIT_TYPE.NUT_SHIP, ship.m_UnitID));
    }

    /// <summary>Display copies and the ships of a match are in no squad of the player's.</summary>
    void SetDeckNumber(ZVMDeckIndex deckIndex)
    {
        // Either flag wins over the index passed in, so a reply in OnRecv cannot bring the number
        // back on such a page.
        if (m_isGauntlet || m_bNonePlatoon)
        {
            m_Summary.HideDeckNumber();
        }
        else
        {
            m_Summary.SetDeckNumber(deckIndex);
        }
    }
}
