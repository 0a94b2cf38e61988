/*
 * Lays units, ship skills and tactical commands on the HUD's cards. InitUI_TeamDeck has to run
 * first, as it finds the card objects and fills the three arrays; before that they are empty and
 * the setters have nothing to work on. LoadDeck starts loading the pictures, ShowCardsOf lays out
 * a whole team, and SetSyncDeck then follows single changes in the hand. Cards of the hand and the
 * next card go through Fill, which finds the unit by its id and works out the leader and auto
 * marks; the assist card is set directly in SetAssistDeck.
 */
using static Veltrane.Client.ZVCResourceUtility;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// What lies on the cards. The host draws them; the HUD only follows.
public partial class ZVCGameHud
{
    /// <summary>Before it come the four cards of the hand and the next one.</summary>
    public const int m_ASSIST_DECK_INDEX = 5;
    public const int SHIP_SKILL_DECK_COUNT = 2;
    public const int TACTICAL_COMMAND_DECK_COUNT = 1;
    /// <summary>
    /// Index 4, straight after the hand's 0 to 3.
    /// </summary>
    public const int NextDeckIndex = m_ASSIST_DECK_INDEX - 1;

    // Seconds in which a card slides into its place.
    const float DealTimePerCard = 0.1f;
    const float RefillTime = 0.3f;

    /// <summary>
    /// Holds the hand, the next card and the assist card together, so loops over it must single out
    /// the assist card where it differs.
    /// </summary>
    ZVCUIHudDeck[] m_ZVCUIHudDeck = [];
    ZVCUIHudShipSkillDeck[] m_ZVCUIHudShipSkillDeck = [];
    ZVCUIHudTacticalCommandDeck[] m_ZVCUIHudTacticalCommandDeck = [];
    SceneObject? m_NUF_GAME_HUD_SHIP_SKILL;
    int m_AutoRespawnIndex;

    protected ZVCUIHudRespawnGage? m_ZVCUIHudRespawnGage { get; private set; }

    /// <summary>In these matches a side's first unit stands for it, not its leader.</summary>
    public static bool IsFristUnitMain(ZVM_GAME_TYPE gameType) => gameType == NGT_ASYNC_PVP || IsStrategy(gameType);

    public ZVCUIHudDeck? UnitCard(int index) => m_ZVCUIHudDeck.ElementAtOrDefault(index);

    public bool IsNotAllowUpBan() => IsStrategy(GameType);

    /// <summary>
    /// In strategy matches the answer is false whatever the client says; without a client it is
    /// false as well.
    /// </summary>
    public bool IsBanUnit(int unitID) => !IsNotAllowUpBan() && m_GameClient?.IsBanUnit(unitID) == true;

    public bool IsUpUnit(int unitID) => !IsNotAllowUpBan() && m_GameClient?.IsUpUnit(unitID) == true;

    /// <summary>
    /// Gives 0 while there is no client, the same value that the two gauge setters below fall back
    /// on.
    /// </summary>
    public int GetRespawnCost(ZVMUnitStatTemplet? cZVMUnitStatTemplet, bool bLeader) =>
        m_GameClient?.GetRespawnCost(cZVMUnitStatTemplet, bLeader, CurrentViewTeamType) ?? 0;

    public void SetRespawnCost() => m_ZVCUIHudRespawnGage?.SetRespawnCost(m_GameClient?.GetRespawnCostClient(CurrentViewTeamType) ?? 0);

    public void SetRespawnCostAssist() =>
        m_ZVCUIHudRespawnGage?.SetRespawnCostAssist(m_GameClient?.GetRespawnCostAssistClient(CurrentViewTeamType) ?? 0);

    public static void LoadUnitDeck(ZVMUnitData? unit)
    {
        PreloadUnitResource(eUnitResourceType.INVEN_ICON, unit);
        PreloadUnitResource(eUnitResourceType.INVEN_ICON_GRAY, unit);
    }

    public void SetDeck(ZVMGameData cZVMGameData)
    {
        if (cZVMGameData.GetTeamData(CurrentViewTeamType) is { } team)
        {
            SetDeck(team);
            SetAssistDeck(team);
        }
    }

    public void SetDeck(ZVMGameTeamData cZVMGameTeamData)
    {
        var deck = cZVMGameTeamData.m_DeckData;
        var count = deck.GetListUnitDeckCount();
        // Ends at the deck's count or at the first index without a card, whichever comes first.
        for (var index = 0; index < count && UnitCard(index) is { } card; index++)
        {
            card.SetActive(true, bEventControl: false);
            // Cards further to the front slide longer: with 4 units, card 0 takes 0.4 seconds and
            // card 3 takes 0.1.
            Fill(card, cZVMGameTeamData, deck.GetListUnitDeck(index), (count - index) * DealTimePerCard);
            ReturnDeck(index);
        }

        SetNextDeck(cZVMGameTeamData);
        // Comes last because Fill still used the earlier index; this call goes over all cards
        // again and corrects their marks.
        SetAutoRespawnIndex(deck.GetAutoRespawnIndex());
    }

    /// <summary>Another unit comes into the hand.</summary>
    public void SetDeck(ZVMGameTeamData cZVMGameTeamData, int unitDeckIndex, long unitDeckUID)
    {
        m_GameClient?.OnCardReplaced(unitDeckIndex);
        // The selection was meant for the unit that is leaving, so it must not pass to the one
        // that takes its place.
        if (unitDeckIndex == m_SelectUnitDeckIndex)
        {
            UnSelectUnitDeck();
        }

        // Only a card that already holds a unit is refilled here; the next card is set in either
        // case.
        if (UnitCard(unitDeckIndex) is { m_UnitData: { } before } card)
        {
            // Both flags belong to the unit and not to the card. If the same unit is sent again
            // they are kept.
            if (before.m_UnitUID != unitDeckUID)
            {
                card.m_bRespawnReady = card.m_bRetreatReady = false;
            }

            card.SetActive(true, bEventControl: false);
            Fill(card, cZVMGameTeamData, unitDeckUID, RefillTime);
            // Gives the new unit its cost and cool-downs now instead of at the next pass of
            // UpdateHand.
            Refresh(card, cZVMGameTeamData);
        }

        SetNextDeck(cZVMGameTeamData);
    }

    public void SetNextDeck(ZVMGameTeamData cZVMGameTeamData)
    {
        if (UnitCard(NextDeckIndex) is { } card)
        {
            Fill(card, cZVMGameTeamData, cZVMGameTeamData.m_DeckData.GetNextDeck(), dealTime: 0);
        }
    }

    public void SetAssistDeck(ZVMGameTeamData cZVMGameTeamData)
    {
        var index = cZVMGameTeamData.m_DeckData.GetAutoRespawnIndexAssist();
        // A negative index stands for no assist unit, and the card is then hidden below.
        var unit = index < 0 ? null : cZVMGameTeamData.GetAssistUnitDataByIndex(index);
        var card = UnitCard(m_ASSIST_DECK_INDEX);
        card?.SetActive(unit is not null, bEventControl: false);
        if (unit is not null)
        {
            // Bypasses Fill, because an assist unit is neither leader nor played by the auto mark.
            card?.SetDeckSprite(unit, bLeader: false, bAssist: true, bAutoRespawn: false, fTime: 0);
            ReturnDeck(m_ASSIST_DECK_INDEX);
        }
    }

    /// <summary>Marks the card that the host would play next by itself.</summary>
    public void SetAutoRespawnIndex(int index)
    {
        // Must be stored before the loop, as IsNextForAuto compares each card with it.
        m_AutoRespawnIndex = index;
        foreach (var card in m_ZVCUIHudDeck)
        {
            card.ShowAutoMark(IsNextForAuto(card));
        }
    }

    public void SetSyncDeck(ZVMGameSyncData_Deck cSyncData)
    {
        // Changes to the side not in view are ignored here.
        if (cSyncData.m_ZVM_TEAM_TYPE == CurrentViewTeamType && GetCurrentViewTeamData() is { } team)
        {
            // The auto index goes first, so that Fill inside SetDeck already marks the card by the
            // new value.
            SetAutoRespawnIndex(team.m_DeckData.GetAutoRespawnIndex());
            SetDeck(team, cSyncData.m_UnitDeckIndex, cSyncData.m_UnitDeckUID);
        }
    }

    public void SetShipSkillDeck(ZVMUnitData? ship)
    {
        var skills = SkillsOf(ship);
        // Passive skills take no card: passive, A, B puts A on card 0 and B on card 1. An entry
        // without a templet is not passive by this test, so it keeps its place in the list.
        var active = skills.FindAll(static skill => skill?.m_ZVM_SKILL_TYPE != ZVM_SKILL_TYPE.NST_PASSIVE);
        foreach (var (index, card) in m_ZVCUIHudShipSkillDeck.Index())
        {
            card.SetDeckSprite(ship, active.ElementAtOrDefault(index));
            // Counts all skills, passive ones included. Without a ship the cards still return to
            // their places; they are hidden only for a ship that has no skills at all.
            if (ship is null || skills.Count > 0)
            {
                card.ReturnShipSkillDeck();
            }
            else
            {
                card.SetActive(false, bEventControl: false);
            }
        }
    }

    /// <summary>An operator gives either this card or a combo.</summary>
    public void SetTacticalCommandDeck(ZVMGameTeamData cZVMGameTeamData)
    {
        foreach (var (index, card) in m_ZVCUIHudTacticalCommandDeck.Index())
        {
            var command = cZVMGameTeamData.m_listTacticalCommandData.ElementAtOrDefault(index);
            var templet = command is null ? null : ZVMTacticalCommandTemplet.Find(command.m_TCID);
            // A command of another type is passed as null, which leaves the card without one.
            card.SetDeckSprite(templet?.m_ZVM_TACTICAL_COMMAND_TYPE == ZVM_TACTICAL_COMMAND_TYPE.NTCT_ACTIVE ? templet : null);
        }
    }

    public void RefreshDeckAwaken() => Array.ForEach(m_ZVCUIHudDeck, static card => card.UpdateAwakenAni());

    protected virtual void InitUI_TeamDeck()
    {
        m_NUF_GAME_HUD_SHIP_SKILL = Find("NUF_GAME_HUD_SHIP_SKILL");
        m_ZVCUIHudRespawnGage = Find<ZVCUIHudRespawnGage>("ZVM_UI_HUD_RESPAWN_GAGE");
        m_NUF_GAME_HUD_DECK_REMAINED_UNITS = Find<Label>("NUF_GAME_HUD_DECK_REMAINED_UNITS");
        // The assist card has the highest index, 5, so six cards are looked for, numbered 0 to 5.
        m_ZVCUIHudDeck = FindCards<ZVCUIHudDeck>("NUF_GAME_HUD_DECK", m_ASSIST_DECK_INDEX + 1);
        m_ZVCUIHudShipSkillDeck = FindCards<ZVCUIHudShipSkillDeck>("ZVM_UI_SHIP_SKILL_DECK", SHIP_SKILL_DECK_COUNT);
        m_ZVCUIHudTacticalCommandDeck = FindCards<ZVCUIHudTacticalCommandDeck>("ZVM_UI_TACTICAL_COMMAND_DECK", TACTICAL_COMMAND_DECK_COUNT);
        // Hidden until SetAssistDeck finds a unit for it.
        UnitCard(m_ASSIST_DECK_INDEX)?.SetActive(false, bEventControl: false);
    }

    protected void ShowCardsOf(ZVMGameTeamData team)
    {
        SetDeck(team);
        SetAssistDeck(team);
        SetShipSkillDeck(team.m_MainShip);
        SetTacticalCommandDeck(team);
    }

    /// <summary>Begins to load the pictures of the cards.</summary>
    protected virtual void LoadDeck(ZVMGameData cZVMGameData) => LoadDeck(cZVMGameData.GetTeamData(CurrentViewTeamType));

    protected void LoadDeck(ZVMGameTeamData? team)
    {
        // The frames do not depend on a team, so they are loaded even when there is none.
        ZVCUIHudDeck.PreloadFrames();
        if (team is null)
        {
            return;
        }

        LoadTacticalCommandDeck(team);
        LoadShipSkillDeck(team.m_MainShip);
        team.m_listUnitData.ForEach(LoadUnitDeck);
        team.m_listAssistUnitData.ForEach(LoadUnitDeck);
    }

    static bool IsStrategy(ZVM_GAME_TYPE type) => type is NGT_PVP_STRATEGY or NGT_PVP_STRATEGY_REVENGE or NGT_PVP_STRATEGY_NPC;

    /// <summary>
    /// Gives one entry per skill index of the ship's templet, null where no skill is found, so
    /// callers must allow for null. A ship without a templet gives an empty list.
    /// </summary>
    static List<ZVMShipSkillTemplet?> SkillsOf(ZVMUnitData? ship) =>
        ZVMUnitManager.GetUnitTempletBase(ship) is { } templet
            ?
            [
                .. Enumerable
                    .Range(0, templet.GetSkillCount())
                    .Select(index => ZVMShipSkillManager.GetShipSkillTempletByIndex(templet, index)),
            ]
            : [];

    static void LoadTacticalCommandDeck(ZVMGameTeamData team)
    {
        foreach (var command in team.m_listTacticalCommandData)
        {
            if (ZVMTacticalCommandTemplet.Find(command.m_TCID) is { } templet)
            {
                LoadAssetResourceTemp<Sprite>(ZVCUIHudTacticalCommandDeck.IconBundle, templet.m_TCIconName);
            }
        }
    }

    void LoadShipSkillDeck(ZVMUnitData? ship)
    {
        // Without a ship the whole skill area is switched off, not just its cards.
        m_NUF_GAME_HUD_SHIP_SKILL?.SetActive(ship is not null);
        SkillsOf(ship).ForEach(ZVCUIHudShipSkillDeck.PreloadIcon);
    }

    T[] FindCards<T>(string name, int count)
        where T : HudCard
    {
        // Objects that are not found are left out and the rest move up. The numbers in the names
        // must therefore run from 0 without a gap, or a card's index would no longer match its
        // name.
        T[] cards = [.. Enumerable.Range(0, count).Select(index => Find<T>($"{name}{index}")).OfType<T>()];
        foreach (var (index, card) in cards.Index())
        {
            card.InitUI(this, index);
        }

        return cards;
    }

    /// <summary>
    /// Both parts are needed: the index alone marks nothing while auto play cannot be used.
    /// </summary>
    bool IsNextForAuto(ZVCUIHudDeck card) => card.m_Index == m_AutoRespawnIndex && IsAutoRespawnUsable();

    /// <summary>
    /// Expects m_AutoRespawnIndex to be up to date, or a SetAutoRespawnIndex call to follow, since
    /// the mark is worked out here. The deal time is in seconds; the next card passes 0.
    /// </summary>
    void Fill(ZVCUIHudDeck card, ZVMGameTeamData team, long unitUID, float dealTime) =>
        card.SetDeckSprite(
            team.GetUnitDataByUnitUID(unitUID),
            unitUID == team.m_LeaderUnitUID,
            bAssist: false,
            IsNextForAuto(card),
            dealTime
        );
}
