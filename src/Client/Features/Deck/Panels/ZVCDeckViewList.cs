/*
 * Keeps a column of reusable deck buttons and the ordered list of decks ticked in multi-selection.
 * Init supplies the callbacks; Open then fills the buttons through SetDeckListButton and takes
 * over the choice that the options bring. A click goes to DeckViewListClick, which either selects
 * an owned deck or asks to unlock one. A toggle goes to OnChangedMultiSelectedCount, which updates
 * the ordered list, redraws the places and reports the count.
 */
using static Veltrane.Client.ZVCUIDeckViewer;

namespace Veltrane.Client;

/// <summary>The column of decks of one type: those that the player has, those that can be bought, and the supporters' button.</summary>
public sealed class ZVCDeckViewList : Component
{
    readonly List<ZVCDeckListButton> m_listDeckListButton = [];

    /// <summary>In the order in which they were chosen.</summary>
    readonly List<int> m_lstMultiSelectedIndex = [];
    Action<ZVMDeckIndex>? dOnSelectDeck;
    Action<ZVMDeckIndex>? dOnDeckUnloakRequest;
    Action<int>? dOnChangedMuiltiSelectedDeckCount;
    ZVM_DECK_TYPE m_eCurrentDeckType;
    /// <summary>
    /// Buttons below this index belong to owned decks, those from it on are locked: with three
    /// owned, 0 to 2 are open and 3 is not.
    /// </summary>
    int m_iUnlockedDeckCount;

    public ZVCDeckListButton m_pfbButton = null!;
    public ScrollView m_scrollRect = null!;
    public ZVCUIComToggleGroup m_ToggleGroup = null!;
    public ZVCUIComStateButton m_supportListButton = null!;

    public void Init(
        Action<ZVMDeckIndex> onSelectDeck,
        Action<ZVMDeckIndex> onDeckUnlockRequest,
        Action<int> onChangedMuiltiSelectedDeckCount,
        Action onSupportList
    )
    {
        (dOnSelectDeck, dOnDeckUnloakRequest) = (onSelectDeck, onDeckUnlockRequest);
        dOnChangedMuiltiSelectedDeckCount = onChangedMuiltiSelectedDeckCount;
        ZVCUtil.SetBindFunction(m_supportListButton, onSupportList);
    }

    public void Open(bool bMultiSelect, ZVMArmyData? armyData, int selectedIndex, DeckViewerOption deckViewOption)
    {
        Object.Show();
        SetDeckListButton(bMultiSelect, armyData, deckViewOption, selectedIndex);
        m_scrollRect.VerticalPosition = 1;
        m_lstMultiSelectedIndex.Clear();
        // Outside multi-selection the option's list is ignored and the choice is left empty.
        var chosen = bMultiSelect ? deckViewOption.lstMultiSelectedDeckIndex : null;
        m_lstMultiSelectedIndex.AddRange(chosen?.Select(static deck => (int)deck.m_iIndex) ?? []);
        UpdateMultiSelectedSeqUI();
    }

    public void Close() => Object.Hide();

    /// <param name="selectedIndex">One that no deck has lights the supporters' button.</param>
    public void SetDeckListButton(bool bMultiSelect, ZVMArmyData? armyData, DeckViewerOption deckViewOption, int selectedIndex)
    {
        var (isLocal, shown) = (deckViewOption.eDeckviewerMode == DeckViewerMode.PrepareLocalDeck, deckViewOption.ShowDeckIndexList);
        m_ToggleGroup.m_MaxMultiCount = deckViewOption.maxMultiSelectCount;
        m_eCurrentDeckType = deckViewOption.DeckIndex.m_eDeckType;
        var most = armyData?.GetMaxDeckCount(m_eCurrentDeckType) ?? 0;
        // Local decks are not bought.
        m_iUnlockedDeckCount = isLocal ? most : armyData?.GetUnlockedDeckCount(m_eCurrentDeckType) ?? 0;
        // Until several decks are allowed a single button is shown, whatever the player owns. The
        // larger number is used so that an owned deck keeps its button even above the type's
        // maximum.
        var count = isLocal || MayHaveSeveralDecks() ? Math.Max(most, m_iUnlockedDeckCount) : 1;
        AddButtons(count);
        foreach (var (i, button) in m_listDeckListButton.Index())
        {
            // Surplus buttons from a longer type are hidden, not removed. A null or empty index
            // list filters nothing.
            button.Object.SetActive(i < count && (shown is not { Count: > 0 } || shown.Contains(i)));
            button.SetMultiSelect(bMultiSelect);
            button.SetData(new(m_eCurrentDeckType, i), isLocal, i >= m_iUnlockedDeckCount, deckViewOption.DeckListButtonStateText);
        }

        m_supportListButton.Object.SetActive(deckViewOption.bUsableSupporter);
        // Comes after the owned count is set, since the supporters' button is judged by it.
        SelectDeckList(selectedIndex);
    }

    public void SelectDeckList(int selectedIndex)
    {
        foreach (var (i, button) in m_listDeckListButton.Index())
        {
            button.m_cbtnButton.Select(i == selectedIndex);
        }

        m_supportListButton.Select(selectedIndex >= m_iUnlockedDeckCount);
    }

    public void UpdateDeckListButton(ZVMDeckIndex targetindex) => GetDeckListButton(targetindex.m_iIndex)?.UpdateUI();

    public void UpdateDeckState() => m_listDeckListButton.ForEach(static button => button.UpdateUI());

    public ZVCDeckListButton? GetDeckListButton(int index) => m_listDeckListButton.ElementAtOrDefault(index);

    public int GetMultiSelectedCount() => m_lstMultiSelectedIndex.Count;

    public List<ZVMDeckIndex> GetMultiSelectedDeckIndexList() =>
        m_lstMultiSelectedIndex.ConvertAll(index => new ZVMDeckIndex(m_eCurrentDeckType, index));

    /// <summary>
    /// Goes by the count that SetDeckListButton last stored, so a newly bought deck becomes
    /// selectable after the next call of that.
    /// </summary>
    public void DeckViewListClick(ZVMDeckIndex index) =>
        (index.m_iIndex < m_iUnlockedDeckCount ? dOnSelectDeck : dOnDeckUnloakRequest)?.Invoke(index);

    /// <summary>
    /// Position 1 is the top: with ten buttons, index 5 gives 0.5. The cast prevents integer
    /// division, and Max keeps an empty column from dividing by zero.
    /// </summary>
    public void SetScrollPosition(int index) =>
        m_scrollRect.VerticalPosition = 1 - ((float)index / Math.Max(1, m_listDeckListButton.Count));

    static bool MayHaveSeveralDecks() =>
        ZVCContentManager.IsContentsUnlocked(ContentsType.DECKVIEW_LIST)
        || ZVCTutorialManager.TutorialCompleted(TutorialStep.SecondDeckSetup);

    void AddButtons(int count)
    {
        while (m_listDeckListButton.Count < count)
        {
            // The index is fixed for each button in its own variable, while the click handler
            // reads the deck type when clicked, so a reused button reports the type now shown.
            var (index, button) = (m_listDeckListButton.Count, m_pfbButton.Copy(m_scrollRect.Content));
            ZVCUtil.SetBindFunction(button.m_cbtnButton, () => DeckViewListClick(new(m_eCurrentDeckType, index)));
            ZVCUtil.SetToggleValueChangedDelegate(button.m_ctToggleForMulti, isOn => OnChangedMultiSelectedCount(index, isOn));
            // The group then switches off a surplus choice before it reports the change.
            button.m_ctToggleForMulti.SetbReverseSeqCallbackCall(true);
            button.m_ctToggleForMulti.SetToggleGroup(m_ToggleGroup);
            m_listDeckListButton.Add(button);
        }
    }

    void OnChangedMultiSelectedCount(int index, bool bSet)
    {
        // Removed first so that an index can't stand twice; a deck chosen anew goes to the end.
        // Switching off 0 in 2, 0, 4 leaves 2, 4, and deck 4 moves from third place to second.
        m_lstMultiSelectedIndex.Remove(index);
        if (bSet)
        {
            m_lstMultiSelectedIndex.Add(index);
        }

        UpdateMultiSelectedSeqUI();
        dOnChangedMuiltiSelectedDeckCount?.Invoke(GetMultiSelectedCount());
    }

    void UpdateMultiSelectedSeqUI()
    {
        // All off first: the group would refuse one of the new choice while the old one is still on.
        m_ToggleGroup.SetAllToggleUnselected();
        // Nothing called in this loop may change the list, since altering a List while it is
        // enumerated throws.
        foreach (var (place, index) in m_lstMultiSelectedIndex.Index())
        {
            GetDeckListButton(index)?.ShowChosenAs(place + 1);
        }
    }
}
