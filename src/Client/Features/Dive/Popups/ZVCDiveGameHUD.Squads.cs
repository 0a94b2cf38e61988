/*
 * Keeps the list of squads in step with the run and shows one squad in detail. UpdateSquadListUI
 * makes slots on demand, keeps them for reuse and fills them from the player's squads. A click on
 * a slot comes back to OnClickSquadSlot, which opens the ship popup or, before a battle, picks the
 * squad and opens its view. OpenSquadView remembers the squad in m_LastSelectedDeckIndex, which is
 * read again when the battle needs a squad or the view is reopened.
 */
namespace Veltrane.Client;

// The squads of the run, and one of them in detail: the one that would fight.
public sealed partial class ZVCDiveGameHUD
{
    const int NoDeck = -1;

    readonly List<ZVCDiveGameSquadSlot> m_lstZVCDiveGameSquadSlot = [];
    /// <summary>
    /// Starts at deck 0 and changes only when OpenSquadView has found the deck, so a failed lookup
    /// keeps the earlier choice.
    /// </summary>
    ZVMDeckIndex m_LastSelectedDeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    public SceneObject m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SCROLL = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_CONTENT = null!;
    public SceneObject m_ZVM_UI_DIVE_PROCESS_SQUAD_VIEW = null!;
    public Label m_ZVM_UI_DIVE_SQUAD_TITLE_TEXT1 = null!;
    public ZVCUIShipInfoSummary m_UIShipInfo = null!;
    public ShownSquad m_Squad = null!;

    public void OpenSquadList() => OnChangedSquadList(true);

    public void OnChangedSquadList(bool bSet) => m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_SCROLL.SetActive(bSet);

    public void UpdateSquadListUI()
    {
        if (GetDiveGameData()?.Player is not { } player)
        {
            return;
        }

        // Slots are added but not removed: 3 slots and 5 squads make two more, 5 slots and 3
        // squads make none. A null from GetNewInstance must end the loop, since the count would no
        // longer grow.
        while (
            m_lstZVCDiveGameSquadSlot.Count < player.Squads.Count
            && ZVCDiveGameSquadSlot.GetNewInstance(m_ZVM_UI_DIVE_PROCESS_SQUAD_LIST_CONTENT, OnClickSquadSlot) is { } made
        )
        {
            m_lstZVCDiveGameSquadSlot.Add(made);
        }

        foreach (var (index, slot) in m_lstZVCDiveGameSquadSlot.Index())
        {
            // Past the last squad the slot is handed null, which SetUI ignores, and the next line
            // hides it.
            slot.SetUI(player.Squads.Values.ElementAtOrDefault(index));
            slot.Object.SetActive(index < player.Squads.Count);
        }
    }

    /// <param name="deckIndex">-1: none.</param>
    public void SetSelectedSquadSlot(int deckIndex) =>
        m_lstZVCDiveGameSquadSlot.ForEach(slot => slot.SetSelected(deckIndex != NoDeck && slot.GetDeckIndex() == deckIndex));

    /// <summary>Before a battle a click chooses who fights it, at other times it shows the squad.</summary>
    public void OnClickSquadSlot(ZVMDiveSquad? squad)
    {
        if (squad is null || GetDiveGameData()?.Player is not { PlayerBase.State: var state })
        {
            return;
        }

        // In BattleReady a squad with no CurHp matches neither branch, so its click does nothing.
        // In other states it can still be looked at.
        if (state != ZVMDivePlayerState.BattleReady)
        {
            ZVCPopupWarfareSelectShip.Instance?.OpenForMyShipInDive(new(ZVM_DECK_TYPE.NDT_NORMAL, squad.DeckIndex));
        }
        else if (squad.CurHp > 0)
        {
            ZVCDiveGame.OpenedInstance?.SelectWaitingBattle();
            OpenSquadView(squad.DeckIndex);
        }
    }

    public void OpenSquadView(int deckIndex)
    {
        var index = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, deckIndex);
        SetSelectedSquadSlot(deckIndex);
        m_ZVM_UI_DIVE_PROCESS_SQUAD_VIEW.Show();
        ZVCCamera.EnableBlur(true, 2, 2);
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData is not { } army || army.GetDeckData(index) is not { } deck)
        {
            return;
        }

        // Set only after the army and the deck were found, because GetLastSelectedDeckIndex hands
        // this value out as the squad to fight.
        m_LastSelectedDeckIndex = index;
        var ship = army.GetShipFromUID(deck.m_ShipUID);
        // Deck indexes count from 0 but the title counts from 1: deck 0 is shown as 1.
        m_ZVM_UI_DIVE_SQUAD_TITLE_TEXT1.Text = ZVCStringTable.GetString("SI_DP_SQUAD_ONE_PARAM", deckIndex + 1);
        m_UIShipInfo.SetShipData(ship, ZVMUnitManager.GetUnitTempletBase(ship?.m_UnitID ?? 0), index);
        m_Squad.Show(deck, army);
    }

    public void CloseSquadView()
    {
        // Undoes both steps of OpenSquadView, the view and the camera blur; hiding the view alone
        // would leave the board blurred.
        m_ZVM_UI_DIVE_PROCESS_SQUAD_VIEW.Hide();
        ZVCCamera.EnableBlur(false);
    }

    public bool IsOpenSquadView() => m_ZVM_UI_DIVE_PROCESS_SQUAD_VIEW.ActiveSelf;

    /// <summary>The squad that fights next, or is given up.</summary>
    public ZVMDeckIndex GetLastSelectedDeckIndex() => m_LastSelectedDeckIndex;

    void InitSquads()
    {
        m_Squad.m_operator.Init();
        foreach (var (place, unit) in m_Squad.m_lstUnit.Index())
        {
            unit.Init(place);
        }
    }
}
