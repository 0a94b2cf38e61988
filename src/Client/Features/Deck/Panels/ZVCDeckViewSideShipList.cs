/*
 * Lists the player's ships in rows and slides the panel in and out. Init records the home
 * position, so it must run before Open; Open fills the rows through SetShipListData. Enable sets
 * the target of the slide, OnFrame carries it out and hides the panel once it is out. A click on a
 * row only marks it, while the row's change button goes to the callback given to Init.
 */
using static Veltrane.Client.ZVCDeckViewShipListSlot;

namespace Veltrane.Client;

/// <summary>All the player's ships with the decks that they serve, in a panel that slides in from the right.</summary>
public sealed class ZVCDeckViewSideShipList : Component
{
    const float SlideSeconds = 0.3f;
    const float RoomBelow = 100;

    readonly ZVMTrackingFloat m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_PosX = new();
    readonly List<ZVCDeckViewShipListSlot> m_ZVCDeckViewShipListSlot = [];
    ZVCDeckViewShipListSlot? m_SelectShipListSlot;
    Action<long>? dOnShipChange;
    float m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_OrgX;
    /// <summary>
    /// Changed by Open and Close alone. Enable can put an opened panel aside without touching this,
    /// and Enable(true) then brings it back, since Open does nothing while this is set.
    /// </summary>
    bool m_bOpen;
    bool m_ShipListEnable = true;

    public SceneObject m_rectListContent = null!;

    public void Init(Action<long>? dOnShipChange)
    {
        this.dOnShipChange = dOnShipChange;
        Object.Hide();
        // The X of the layout is taken as home, so the panel must not have been moved yet.
        m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_OrgX = Object.AnchoredPosition.X;
        m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_PosX.SetNowValue(m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_OrgX + SlideDistance);
    }

    public bool IsActive() => Object.ActiveSelf;

    public void Open(ZVMArmyData armyData, ZVMDeckIndex SelectedIndex)
    {
        if (!m_bOpen)
        {
            m_bOpen = true;
            Object.Show();
            SetShipListData(armyData, SelectedIndex.m_eDeckType, SelectedIndex, bAnimate: true);
            Enable(true);
        }
    }

    public void Close()
    {
        if (m_bOpen)
        {
            m_bOpen = false;
            Enable(false);
        }
    }

    public void Enable(bool bEnable)
    {
        if (bEnable == m_ShipListEnable)
        {
            return;
        }

        m_ShipListEnable = bEnable;
        // With a home X of 100, the panel's target is 100 when in and 1000 when out.
        var target = m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_OrgX + (bEnable ? 0 : SlideDistance);
        m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_PosX.SetTracking(target, SlideSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        if (bEnable)
        {
            Object.Show();
            m_ZVCDeckViewShipListSlot.ForEach(static slot => slot.FadeInMove());
            m_rectListContent.AnchoredPosition = m_rectListContent.AnchoredPosition with { Y = 0 };
        }
    }

    public void SetShipListData(ZVMArmyData armyData, ZVM_DECK_TYPE eCurrentDeckType, ZVMDeckIndex SelectedIndex, bool bAnimate)
    {
        var ships = armyData.m_dicMyShip.Values.ToList();
        AddSlots(ships.Count);
        // Rows are not removed: those beyond the last ship get null and hide themselves.
        foreach (var (i, slot) in m_ZVCDeckViewShipListSlot.Index())
        {
            var ship = ships.ElementAtOrDefault(i);
            var serves = ship is null ? ZVMDeckIndex.None : armyData.GetShipDeckIndex(SelectedIndex.m_eDeckType, ship.m_UnitUID);
            slot.SetData(ship, eCurrentDeckType, serves, bAnimate);
            // Marks the ship of the selected deck; without such a deck the comparison with null is
            // false and no row is marked here.
            if (ship is not null && ship.m_UnitUID == armyData.GetDeckData(SelectedIndex)?.m_ShipUID)
            {
                DeckViewShipListSlotClick(slot);
            }
        }

        // Three ships need 3 * 230 + 100 = 790.
        m_rectListContent.SizeDelta = m_rectListContent.SizeDelta with { Y = HeightOf(ships.Count) + RoomBelow };
    }

    public void DeckViewShipListSlotClick(ZVCDeckViewShipListSlot cZVCDeckViewShipListSlot)
    {
        // The old row is switched off first, so clicking the marked row again ends with it on.
        m_SelectShipListSlot?.DeSelect();
        m_SelectShipListSlot = cZVCDeckViewShipListSlot;
        m_SelectShipListSlot.Select();
    }

    protected override void OnFrame()
    {
        var position = m_ZVM_DECK_VIEW_SIDE_SHIP_LIST_PosX;
        if (position.IsTracking())
        {
            position.Update(Time.Delta);
            Object.AnchoredPosition = Object.AnchoredPosition with { X = position.GetNowValue() };
        }
        else if (!m_ShipListEnable)
        {
            // Hidden only after the slide has ended, or the way out would not be seen.
            Object.Hide();
        }
    }

    void AddSlots(int count)
    {
        var slots = m_ZVCDeckViewShipListSlot;
        // Stops when a row can't be made, as retrying could loop forever. The count before adding
        // is the new row's index and so fixes its place in the list.
        while (slots.Count < count && GetNewInstance(slots.Count, m_rectListContent, dOnShipChange) is { } slot)
        {
            ZVCUtil.SetBindFunction(slot.GetZVCUIComButton(), () => DeckViewShipListSlotClick(slot));
            slots.Add(slot);
        }
    }
}
