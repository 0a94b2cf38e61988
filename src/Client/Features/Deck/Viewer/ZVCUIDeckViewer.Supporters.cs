/*
 * Shows decks lent by other players in place of the player's own. OpenSupList drops the own
 * selection, sets it to NoDeck and fills the supporter list; UpdateSupporterUI then draws the
 * chosen supporter's deck with the same ship view, grid and title. CloseSupList hands those shared
 * views back to an own deck.
 */
namespace Veltrane.Client;

// A deck that another player lends takes the place of the own ones.
public sealed partial class ZVCUIDeckViewer
{
    static readonly ZVMDeckIndex NoDeck = new(ZVM_DECK_TYPE.NDT_NONE, byte.MaxValue);

    public void CloseSupList()
    {
        if (IsSupportMenu())
        {
            m_ZVCDeckViewSupportList.Close();
            SetUIBySupport(true);
            // OpenSupList left m_SelectDeckIndex at NoDeck, so an own deck has to be selected
            // again before this call for the grid to draw one.
            Grid.Open(m_SelectDeckIndex, m_ViewerOptions);
            UpdateUpsideMenu();
        }
    }

    void OpenSupList()
    {
        if (m_ViewerOptions.lstSupporter is not { } supporters)
        {
            return;
        }

        CloseDeckSelectList(bAnimate: false);
        // Set before the redraws below, since they read the selected deck. Slot and leader updates
        // addressed to an own deck are ignored from here on.
        m_SelectDeckIndex = NoDeck;
        Illust.SetUnitData(null, false, IsUnitChangePossible());
        SelectDeckViewUnit(NoSlot);
        m_ZVCDeckViewList.SetDeckListButton(IsMultiSelect(), ZVMArmyData, m_ViewerOptions, NoDeck.m_iIndex);
        m_ZVCDeckViewSupportList.Open(supporters, m_ViewerOptions.dIsValidSupport);
        ShowEditButtons(false);
        UpdateSupporterUI();
        UpdateUpsideMenu();
    }

    void UpdateSupporterUI()
    {
        var supporter = m_ZVCDeckViewSupportList.GetSelectedData();
        SetUIBySupport(supporter is not null);
        m_ZVCDeckViewSupportList.UpdateSelectUI();
        // The selection and the views' visibility are already updated by now. Without deck data
        // the name, ship, slots and power are not redrawn.
        if (supporter?.deckData is not { } deck)
        {
            return;
        }

        SetTitleActive(isSupporter: true);
        m_lbSupporterName.Text = supporter.commonProfile?.nickname ?? "";
        m_ZVCDeckViewShip.Open(deck.CreateShip(0), ShowsBans);
        Grid.OpenDummy(deck.List, deck.LeaderIndex);
        UpdateDeckOperationPower();
    }

    void SetUIBySupport(bool bShow)
    {
        Grid.Object.SetActive(bShow);
        m_ZVCDeckViewShip.Object.SetActive(bShow);
        m_objTitle.SetActive(bShow);
        m_objPower.SetActive(bShow);
        // Closed in both cases, since UpdateSupporterUI draws no operator for a lent deck.
        m_ZVCDeckViewOperator.Close();
    }

    void OnConfirmSuppoter(long selectedCode) => m_ViewerOptions.dOnSelectSupporter?.Invoke(selectedCode);
}
