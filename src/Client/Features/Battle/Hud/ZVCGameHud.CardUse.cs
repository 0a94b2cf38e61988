/*
 * Keeps track of the selected hand card and the selected ship skill card, and passes requests to
 * move, play, return or show cards on to the card objects. Pressing, using or choosing a card by
 * hotkey drops the selection of the other kind. Selection itself happens on release, in
 * TouchUpDeck and TouchUpShipSkillDeck, and needs HasControl. A played unit card goes through
 * UseDeck and is released by one of the UseCompleteDeck methods, while TellDeployed raises the
 * event for it. Lookups by index give null when out of range, and the calls on them are then
 * skipped.
 */
namespace Veltrane.Client;

// Selecting, moving, playing and returning cards, as the game client decides.
public partial class ZVCGameHud
{
    /// <summary>
    /// Lies outside every card array, so a lookup with it yields null and nothing is done.
    /// </summary>
    const int NoCard = -1;

    int m_SelectUnitDeckIndex = NoCard;
    int m_SelectShipSkillDeckIndex = NoCard;

    public delegate void OnUseDeck(int unitDeckIndex);

    public delegate void OnUseSkill(int shipSkillDeckIndex);

    /// <summary>The host has answered, and the card's unit comes.</summary>
    public OnUseDeck? dOnUseDeck { get; set; }

    public OnUseSkill? dOnUseSkill { get; set; }

    /// <summary>
    /// Without a client or a team the comparison is made with null and gives false.
    /// </summary>
    bool HasAssist => m_GameClient?.GetMyTeamData()?.m_DeckData.GetAutoRespawnIndexAssist() >= 0;

    public int GetSelectUnitDeckIndex() => m_SelectUnitDeckIndex;

    public int GetSelectShipSkillDeckIndex() => m_SelectShipSkillDeckIndex;

    public int GetDeckIndex(SceneObject deckObject) => deckObject.GetComponent<ZVCUIHudDeck>()?.m_Index ?? NoCard;

    public int GetShipSkillDeckIndex(SceneObject deckObject) => deckObject.GetComponent<ZVCUIHudShipSkillDeck>()?.m_Index ?? NoCard;

    /// <summary>
    /// Gives 0 when there is no such card or it holds no unit.
    /// </summary>
    public long GetDeckUnitUID(int index) => UnitCard(index)?.m_UnitData?.m_UnitUID ?? 0;

    public ZVCUIHudShipSkillDeck? GetShipSkillDeck(int index) => m_ZVCUIHudShipSkillDeck.ElementAtOrDefault(index);

    public ZVCUIHudDeck? GetHudDeckByUnitID(int targetUnitID) =>
        Array.Find(m_ZVCUIHudDeck, card => card.m_UnitData?.m_UnitID == targetUnitID);

    public ZVCUIHudDeck? GetHudDeckByUnitUID(long targetUnitUID) =>
        Array.Find(m_ZVCUIHudDeck, card => card.m_UnitData?.m_UnitUID == targetUnitUID);

    public ZVCUIHudShipSkillDeck? GetHudSkillBySkillID(int skillID) =>
        Array.Find(m_ZVCUIHudShipSkillDeck, card => card.m_ZVMShipSkillTemplet?.m_ShipSkillID == skillID);

    public void ShowHudDeck(int targetUnitID) => GetHudDeckByUnitID(targetUnitID)?.Object.Show();

    /// <summary>Takes the cards away. See <see cref="HudCard.SetActive"/> for what a scripted event's control means.</summary>
    public void HideHud(bool bEventControl) => ShowCards(false, bEventControl);

    public void ShowHud(bool bEventControl) => ShowCards(true, bEventControl);

    /// <summary>
    /// A press selects nothing yet. If the card is already selected it stays so, because
    /// TouchUpDeck must still see the old index to let go of it.
    /// </summary>
    public void TouchDownDeck(int index)
    {
        UnitCard(index)?.TouchDown();
        UnselectAllButUnit(index);
    }

    /// <summary>Selects the card, or lets go of it if it was selected.</summary>
    public void TouchUpDeck(int index, bool bUseTouchScale)
    {
        foreach (var other in m_ZVCUIHudDeck)
        {
            if (other.m_Index != index && other.m_UnitData is not null)
            {
                // The assist card is returned as active only while the deck still names an assist
                // unit; the other cards always are.
                other.ReturnDeck(other.m_Index != m_ASSIST_DECK_INDEX || HasAssist);
                other.TouchUnSelectUnitDeck();
            }
        }

        // Tested before HasControl, so a selected card can be let go of even when control has been
        // lost.
        if (index == m_SelectUnitDeckIndex)
        {
            UnSelectUnitDeck();
        }
        else if (UnitCard(index) is { m_UnitData: not null } card && HasControl)
        {
            // The loop above has already unselected the other cards that hold a unit, so the index
            // can simply be replaced.
            m_SelectUnitDeckIndex = index;
            card.TouchSelectUnitDeck(bUseTouchScale);
        }
        else
        {
            UnSelectUnitDeck();
            UnitCard(index)?.TouchUp();
        }
    }

    public void TouchDownShipSkillDeck(int index)
    {
        GetShipSkillDeck(index)?.TouchDown();
        UnselectAllButShipSkill(index);
    }

    public void TouchUpShipSkillDeck(int index)
    {
        // Must be read before the next call, which sets the index to NoCard. Read afterwards, a
        // second release would select the card again instead of letting go of it.
        var wasSelected = index == m_SelectShipSkillDeckIndex;
        UnSelectShipSkillDeckAll();
        if (!wasSelected && GetShipSkillDeck(index) is { HasActiveSkill: true } card && HasControl)
        {
            m_SelectShipSkillDeckIndex = index;
            card.TouchSelectShipSkillDeck();
        }
    }

    public void UnSelectUnitDeck()
    {
        UnitCard(m_SelectUnitDeckIndex)?.TouchUnSelectUnitDeck();
        m_SelectUnitDeckIndex = NoCard;
    }

    public void UnSelectShipSkillDeck()
    {
        GetShipSkillDeck(m_SelectShipSkillDeckIndex)?.TouchUnSelectShipSkillDeck();
        m_SelectShipSkillDeckIndex = NoCard;
    }

    /// <summary>
    /// Resets every card's look, whereas UnSelectUnitDeck touches only the card at the stored
    /// index.
    /// </summary>
    public void UnSelectUnitDeckAll()
    {
        Array.ForEach(m_ZVCUIHudDeck, static card => card.TouchUnSelectUnitDeck());
        m_SelectUnitDeckIndex = NoCard;
    }

    public void UnSelectShipSkillDeckAll()
    {
        Array.ForEach(m_ZVCUIHudShipSkillDeck, static card => card.TouchUnSelectShipSkillDeck());
        m_SelectShipSkillDeckIndex = NoCard;
    }

    public void OnDeckHotkey(int index)
    {
        // Unlike a second touch, a repeated hotkey leaves the selected card selected.
        if (index != m_SelectUnitDeckIndex)
        {
            // With both kinds selected, the field would not know which one is meant.
            UnSelectShipSkillDeck();
            TouchUpDeck(index, bUseTouchScale: false);
            // Called whether or not TouchUpDeck could select the card.
            m_GameClient?.OnUnitDeckHotkey(index);
        }
    }

    public void OnShipSkillDeck(int index)
    {
        if (index != m_SelectShipSkillDeckIndex)
        {
            // The card must be returned before it is unselected: afterwards the index is NoCard
            // and ReturnDeck would find nothing.
            ReturnDeck(m_SelectUnitDeckIndex);
            UnSelectUnitDeck();
            TouchUpShipSkillDeck(index);
            m_GameClient?.OnShipSkillhotkey(index);
        }
    }

    public void MoveDeck(int index, float fPosX, float fPosY) => UnitCard(index)?.MoveTo(new(fPosX, fPosY));

    public void MoveShipSkillDeck(int index, float fPosX, float fPosY) => GetShipSkillDeck(index)?.MoveTo(new(fPosX, fPosY));

    public void ReturnDeck(int index) => UnitCard(index)?.ReturnDeck(bReturnDeckActive: true);

    public void ReturnShipSkillDeck(int index) => GetShipSkillDeck(index)?.ReturnShipSkillDeck();

    public void ReturnDeckByShipSkillID(int shipSkillID) => GetHudSkillBySkillID(shipSkillID)?.ReturnShipSkillDeck();

    public void ReturnDeckByTacticalCommandID(int TCID) =>
        Array.Find(m_ZVCUIHudTacticalCommandDeck, card => card.m_ZVMTacticalCommandTemplet?.m_TCID == TCID)?.ReturnTacticalCommandDeck();

    public void UseDeck(int unitDeckIndex, bool bRetreat)
    {
        UnselectAllButUnit(unitDeckIndex);
        UnitCard(unitDeckIndex)?.UseDeck(bRetreat);
    }

    /// <summary>
    /// The card is found by the unit it holds, so this has to be called before another unit is laid
    /// on it; otherwise the event is not raised.
    /// </summary>
    public void TellDeployed(long unitUID)
    {
        if (GetHudDeckByUnitUID(unitUID) is { } card)
        {
            dOnUseDeck?.Invoke(card.m_Index);
        }
    }

    public void UseShipSkillDeck(int shipSkillDeckIndex)
    {
        UnselectAllButShipSkill(shipSkillDeckIndex);
        GetShipSkillDeck(shipSkillDeckIndex)?.SetActive(false, bEventControl: false);
        // Raised at once, while dOnUseDeck is raised separately by TellDeployed.
        dOnUseSkill?.Invoke(shipSkillDeckIndex);
    }

    public void UseCompleteDeckByUnitUID(long unitUID, bool bReturnDeckActive) =>
        CompleteCards(card => card.m_UnitData!.m_UnitUID == unitUID, bReturnDeckActive);

    public void UseCompleteDeckAssist(bool bReturnDeckActive) =>
        CompleteCards(static card => card.m_Index == m_ASSIST_DECK_INDEX, bReturnDeckActive);

    /// <summary>Ends the waiting of all cards for an answer.</summary>
    public void UseCompleteDeck() => CompleteCards(static _ => true, isShown: true);

    void CompleteCards(Predicate<ZVCUIHudDeck> isMeant, bool isShown)
    {
        foreach (var card in m_ZVCUIHudDeck)
        {
            // The test for a unit comes first, so the predicates may read m_UnitData without
            // checking it.
            if (card.m_UnitData is not null && isMeant(card))
            {
                card.UseCompleteDeck(isShown);
            }
        }
    }

    /// <summary>
    /// Used when a unit card is pressed or played: that card keeps its selection if it has it, and
    /// a ship skill never does.
    /// </summary>
    void UnselectAllButUnit(int index)
    {
        UnSelectShipSkillDeck();
        if (index != m_SelectUnitDeckIndex)
        {
            UnSelectUnitDeck();
        }
    }

    void UnselectAllButShipSkill(int index)
    {
        UnSelectUnitDeck();
        if (index != m_SelectShipSkillDeckIndex)
        {
            UnSelectShipSkillDeck();
        }
    }

    void ShowCards(bool areShown, bool bEventControl)
    {
        foreach (var card in m_ZVCUIHudDeck)
        {
            // Hiding takes the assist card too, but showing leaves it out: it may have no unit,
            // and SetAssistDeck decides whether it is seen.
            if (!areShown || card.m_Index != m_ASSIST_DECK_INDEX)
            {
                card.SetActive(areShown, bEventControl);
            }
        }

        Array.ForEach(m_ZVCUIHudShipSkillDeck, card => card.SetActive(areShown, bEventControl));
    }
}
