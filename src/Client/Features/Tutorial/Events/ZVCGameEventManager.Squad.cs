/*
 * Plays the steps of the squad screen, which PlayScreenStep passes on only while the deck viewer
 * is open. Units and ships in the list are captured as cards, places in a squad are found by
 * FindPlace, and decks go through CaptureDeck. That method opens the guide before it takes over
 * the press, and each of its conditions must hold for the next to run.
 */
using static Veltrane.Client.GameEventType;
using static Veltrane.Client.ZVCUIOverlayTutorialGuide;
using static Veltrane.Model.ZVM_DECK_TYPE;

namespace Veltrane.Client;

// The steps of the squad screen.
public static partial class ZVCGameEventManager
{
    /// <summary>
    /// The last arm takes whatever else lies in the caller's range and reads StringValue as a slot
    /// type. If that fails, the viewer is not touched and the result is false.
    /// </summary>
    static bool PlayDeckStep(ZVCUIDeckViewer squads, ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            TUTORIAL_UNLOCK_DECK_BUTTON => PointAtDeck(squads, step),
            TUTORIAL_UNLOCK_DECK_BUTTON_LAST => PointAtFirstLockedDeck(squads, step),
            TUTORIAL_SELECT_DECKVIEWER_DECK => SetButtonClickSteal(FindPlace(squads, step), step),
            TUTORIAL_HIGHLIGHT_DECKVIEWER_DECK => Point(FindPlace(squads, step), ClickGuideType.None, step),
            TUTORIAL_SELECT_DECKVIEWER_SHIP => SetButtonClickSteal(squads.GetShipSelectButton().Object, step),
            TUTORIAL_SELECT_DECKVIEWERLIST_UNIT => CaptureCard(squads.SetTutorialSelectUnit(ZVM_UNIT_TYPE.NUT_NORMAL, step.Value), step),
            TUTORIAL_SELECT_DECKVIEWERLIST_SHIP => CaptureCard(squads.SetTutorialSelectUnit(ZVM_UNIT_TYPE.NUT_SHIP, step.Value), step),
            _ => ZVMUtil.TryParse(step.StringValue, out ZVCDeckViewUnitSelectList.SlotType kind)
                && CaptureCard(squads.GetTutorialSelectSlotType(kind), step),
        };

    /// <summary>
    /// The press is passed on to this very card through InvokeClick. False when the viewer has no
    /// such card.
    /// </summary>
    static bool CaptureCard(ZVCUIUnitSelectListSlotBase? card, ZVCGameEventTemplet step) =>
        card is not null && Capture(card.Object, step, card.InvokeClick);

    static bool PointAtDeck(ZVCUIDeckViewer squads, ZVCGameEventTemplet step)
    {
        // Deck indexes start at 0. With a Value of 2 the first deck is selected here, and the
        // guide then points at the third.
        squads.SelectDeck(new ZVMDeckIndex(NDT_NORMAL, 0));
        return CaptureDeck(squads, step, step.Value);
    }

    static bool PointAtFirstLockedDeck(ZVCUIDeckViewer squads, ZVCGameEventTemplet step)
    {
        // Gives up before the viewer is scrolled if there is no user or no deck is left to unlock.
        if (User?.m_ArmyData is not { } army || army.GetUnlockedDeckCount(NDT_NORMAL) >= army.GetMaxDeckCount(NDT_NORMAL))
        {
            return false;
        }

        // The number of unlocked decks is also the index of the first locked one: with 3 unlocked,
        // they are 0 to 2 and the next is 3.
        squads.SetDeckScroll(army.GetUnlockedDeckCount(NDT_NORMAL));
        return CaptureDeck(squads, step, army.GetUnlockedDeckCount(NDT_NORMAL));
    }

    /// <summary>The press selects the deck, or offers to unlock it.</summary>
    static bool CaptureDeck(ZVCUIDeckViewer squads, ZVCGameEventTemplet step, int index) =>
        squads.m_ZVCDeckViewList.GetDeckListButton(index) is { } button
        && OpenTutorialGuide(button.m_cbtnButton.Object, ClickGuideType.Touch, step.Text, null)
        && StealPress(AndGoOn(() => squads.DeckViewListClick(new ZVMDeckIndex(NDT_NORMAL, index))));

    /// <summary>The number counts all places, or with "UNIT" or "EMPTY" only such. With "ID" it is the unit that stands there.</summary>
    static SceneObject? FindPlace(ZVCUIDeckViewer squads, ZVCGameEventTemplet step)
    {
        var slots = squads.m_ZVCDeckViewUnit.m_listZVCDeckViewUnitSlot;
        // With a unit, an empty place and a unit in the slots, "UNIT" and 1 give the third slot,
        // while no text and 1 give the second. An index out of range gives null, as does a text
        // that is none of these.
        var place =
            step.StringValue == "ID"
                ? slots.Find(slot => slot.m_ZVMUnitData?.m_UnitID == step.Value)
                : slots
                    .Where(slot => step.StringValue.Length == 0 || step.StringValue == (slot.IsEmpty() ? "EMPTY" : "UNIT"))
                    .ElementAtOrDefault(step.Value);
        return place?.m_ZVCUIComButton?.Object;
    }
}
