/*
 * Shows a deck's units as cards and turns clicks and drags on them into two callbacks with slot
 * indexes. Init numbers the cards and binds their input, so it comes before Open or OpenDummy;
 * OpenInstance does it for a loaded grid. Showing a deck or a changed unit leads to Fill, which
 * draws one card. A drag runs through DeckViewUnitBeginDrag, DeckViewUnitDrag and
 * DeckViewUnitEndDrag, with MakeRoomFor finding the card below.
 */
using static Veltrane.Client.ZVCUIDeckViewer;

namespace Veltrane.Client;

/// <summary>The cards of a deck. It only finds out which was dropped on which; what that means is the screen's business.</summary>
public sealed class ZVCDeckViewUnit : ZVCUIInstantiatable
{
    const float ScaleSeconds = 0.3f;

    Action<int>? dOnClickUnit;
    Action<int, int>? dOnDragUnitEnd;
    /// <summary>
    /// -1 means that none is selected, as slots count from 0. UpdateUnit reads it to apply the
    /// selection again after refilling cards.
    /// </summary>
    int m_iSelectedSlotIndex = -1;

    public SceneObject m_rectAnchor = null!;
    public List<ZVCDeckViewUnitSlot> m_listZVCDeckViewUnitSlot = [];
    public float m_fSelectedScale = 1;
    public float m_fDeselectedScale = 0.7f;

    public List<ZVCDeckViewUnitSlot> DeckViewUnitSlotList => m_listZVCDeckViewUnitSlot;

    public static ZVCDeckViewUnit? OpenInstance(
        string bundleName,
        string assetName,
        SceneObject? trParent,
        Action<int> onClick,
        Action<int, int> onDragUnitEnd
    )
    {
        var grid = OpenInstance<ZVCDeckViewUnit>(bundleName, assetName, trParent);
        grid?.Init(onClick, onDragUnitEnd);
        return grid;
    }

    public void CloseResource(string bundleName, string assetName) => CloseInstance(bundleName, assetName);

    public void Init(Action<int> onClick, Action<int, int> onDragUnitEnd)
    {
        (dOnClickUnit, dOnDragUnitEnd) = (onClick, onDragUnitEnd);
        foreach (var (index, card) in DeckViewUnitSlotList.Index())
        {
            card.Init(index, bEnableDrag: true);
            ZVCUtil.SetBindFunction(card.m_ZVCUIComButton, () => OnClick(index));
            // Cards without a drag part simply get no drag handlers.
            card.m_ZVCUIComDrag?.BeginDrag.Add(() => DeckViewUnitBeginDrag(card));
            card.m_ZVCUIComDrag?.Drag.Add(pointer => DeckViewUnitDrag(card, pointer));
            card.m_ZVCUIComDrag?.EndDrag.Add(() => DeckViewUnitEndDrag(card));
        }
    }

    public void Open(ZVMDeckIndex deckIndex, DeckViewerOption deckViewerOption)
    {
        Object.Show();
        foreach (var card in DeckViewUnitSlotList)
        {
            card.SetEnableShowBan(ZVCUtil.CheckPossibleShowBan(deckViewerOption.eDeckviewerMode));
            card.SetEnableShowUpUnit(ZVCUtil.CheckPossibleShowUpUnit(deckViewerOption.eDeckviewerMode));
        }

        SetDeckListButton(deckIndex, deckViewerOption);
    }

    /// <summary>Shows another player's deck.</summary>
    public void OpenDummy(ZVMDummyUnitData?[] dummyUnitList, int leaderIndex)
    {
        Object.Show();
        foreach (var card in DeckViewUnitSlotList)
        {
            // Cards beyond the end of the list become empty.
            var unit = dummyUnitList.ElementAtOrDefault(card.m_Index) is { } dummy ? new ZVMUnitData(dummy) : null;
            card.SetEnableShowBan(false);
            // Another player's cards stay fixed; SetUnitSlotData allows dragging again when an own
            // deck is shown.
            card.EnableDrag(false);
            card.SetData(unit, bEnableButton: false);
            card.SetLeader(unit is not null && card.m_Index == leaderIndex, bEffect: false);
        }
    }

    public void Close()
    {
        CancelAllDrag();
        Object.Hide();
    }

    public void SetDeckListButton(ZVMDeckIndex deckIndex, DeckViewerOption deckViewerOption) =>
        DeckViewUnitSlotList.ForEach(card => SetUnitSlotData(deckIndex, card.m_Index, bEffect: false, deckViewerOption));

    public void SetUnitSlotData(ZVMDeckIndex deckIndex, int unitSlotIndex, bool bEffect, DeckViewerOption deckViewerOption)
    {
        // An index without a card, such as -1, is ignored.
        if (DeckViewUnitSlotList.ElementAtOrDefault(unitSlotIndex) is not { } card)
        {
            return;
        }

        var deck = new ShownDeck(deckIndex, deckViewerOption.eDeckviewerMode == DeckViewerMode.PrepareLocalDeck);
        card.EnableDrag(true);
        Fill(card, deck.UnitAt(unitSlotIndex), deck.LeaderIndex == unitSlotIndex, deckViewerOption);
        if (bEffect)
        {
            card.PlayEffect();
        }
    }

    public void UpdateUnit(ZVMUnitData unitData, DeckViewerOption deckViewerOption)
    {
        foreach (var card in DeckViewUnitSlotList.Where(card => card.m_ZVMUnitData?.m_UnitUID == unitData.m_UnitUID))
        {
            // Passes on the leader mark that the card has, since the unit alone doesn't tell it.
            Fill(card, unitData, card.m_bLeader, deckViewerOption);
        }

        SelectDeckViewUnit(m_iSelectedSlotIndex);
    }

    public void SetLeader(int leaderIndex, bool bEffect) =>
        DeckViewUnitSlotList.ForEach(card => card.SetLeader(card.m_Index == leaderIndex, bEffect));

    public void SelectDeckViewUnit(int selectedIndex)
    {
        m_iSelectedSlotIndex = selectedIndex;
        DeckViewUnitSlotList.ForEach(card => card.m_ZVCUIComButton?.Select(card.m_Index == selectedIndex));
    }

    public void Enable() => ScaleTo(m_fSelectedScale);

    public void Disable()
    {
        // The shrunken cards carry no selection. Enable only restores the size, so the caller has
        // to select again.
        SelectDeckViewUnit(-1);
        ScaleTo(m_fDeselectedScale);
    }

    public void CancelAllDrag() => DeckViewUnitSlotList.ForEach(static card => card.EndDrag());

    public void SlotResetPos(bool bImmediate) => DeckViewUnitSlotList.ForEach(card => card.ResetPos(bImmediate));

    static void Fill(ZVCDeckViewUnitSlot card, ZVMUnitData? unit, bool isLeader, DeckViewerOption option)
    {
        card.SetData(unit);
        card.SetCityLeaderTag(option.CityStateOf(unit));
        // The mark needs all three: a screen that marks leaders, the leader's slot and a unit in
        // it.
        card.SetLeader(option.MarksLeader && isLeader && unit is not null, bEffect: false);
    }

    void ScaleTo(float scale)
    {
        // Stops a running scale so that Enable and Disable in quick succession don't compete.
        Tweens.Stop(m_rectAnchor);
        m_rectAnchor.TweenScale(scale, ScaleSeconds).Eased(Ease.OutCubic);
    }

    void OnClick(int index)
    {
        // The callback comes first, so the clicked card ends up selected even if the callback
        // selects another.
        dOnClickUnit?.Invoke(index);
        SelectDeckViewUnit(index);
    }

    void DeckViewUnitBeginDrag(ZVCDeckViewUnitSlot card)
    {
        // Ends whatever an earlier drag left, so that one card at most is being dragged.
        CancelAllDrag();
        card.BeginDrag();
    }

    void DeckViewUnitDrag(ZVCDeckViewUnitSlot card, PointerEventData eventData)
    {
        // A drag may have been cancelled while the pointer is still down; its later moves are then
        // ignored.
        if (card.GetInDrag())
        {
            card.Drag(eventData);
            MakeRoomFor(card);
        }
    }

    void DeckViewUnitEndDrag(ZVCDeckViewUnitSlot card)
    {
        // Looks for the target anew at the release. A drag already cancelled, or let go over no
        // other card, ends in CancelAllDrag without a report.
        if (card.GetInDrag() && MakeRoomFor(card) is { } target)
        {
            card.Swap(target);
            card.ReturnToParent();
            // Dragged first, target second: card 1 dropped on card 4 reports 1 and 4.
            dOnDragUnitEnd?.Invoke(card.m_Index, target.m_Index);
        }
        else
        {
            CancelAllDrag();
        }
    }

    /// <summary>The card below the dragged one slides to where that came from, and all others go home.</summary>
    ZVCDeckViewUnitSlot? MakeRoomFor(ZVCDeckViewUnitSlot dragged)
    {
        // The dragged card is left out, or it could be found as its own target.
        var target = DeckViewUnitSlotList.Find(card => card != dragged && card.IsEnter(dragged.m_objMain.Position));
        // Runs on each move, so a card that slid aside goes back once the dragged one has left it.
        foreach (var card in DeckViewUnitSlotList.Where(card => card != dragged && card != target))
        {
            card.ReturnToOrg();
        }

        target?.Swap(dragged);
        return target;
    }
}
