/*
 * Shows one deck as a button: its number, name or state, filled slots, and a lock with its price.
 * SetData stores the deck and draws the fixed parts, then UpdateUI draws what can change and may
 * be called again by itself when the deck's units or state change. SetMultiSelect has to come
 * before SetData, which reads the flag to choose between the toggle and the unit count.
 */
namespace Veltrane.Client;

/// <summary>One deck in the squad screen's column.</summary>
public sealed class ZVCDeckListButton : Component
{
    ShownDeck deck;
    /// <summary>
    /// Empty means that no text stands in for the name; SetData turns null into this.
    /// </summary>
    string m_stateText = "";
    bool isMulti;

    public ZVCUIComStateButton m_cbtnButton = null!;
    public SceneObject m_objTextRoot = null!;
    public Label m_lbIndex = null!;
    public Label m_lbDeckState = null!;
    public Label m_lbLocked = null!;
    public Label m_lbPrice = null!;

    /// <summary>How many of its slots are filled.</summary>
    public Label m_lbUnitCount = null!;
    public ZVCUIComToggle m_ctToggleForMulti = null!;
    public Label m_lbMultiSelectedSeq = null!;
    public Color m_colTextNormal = Color.White;
    public Color m_colTextUnusable = Color.White;

    public ZVMDeckIndex m_DeckIndex => deck.Index;

    public void SetMultiSelect(bool bValue) => isMulti = bValue;

    /// <param name="stateText">Stands in place of the name, and makes a busy deck count as usable.</param>
    public void SetData(ZVMDeckIndex deckIndex, bool isLocal, bool isLocked, string? stateText)
    {
        (deck, m_stateText) = (new(deckIndex, isLocal), stateText ?? "");
        m_cbtnButton.SetLock(isLocked);
        m_lbLocked.Text = ZVCUIDeckViewer.GetDeckDefaultName(deckIndex);
        m_lbPrice.Text = $"{ZVMMain.CASH_COST_UNLOCK_ARMY_SLOT:N0}";
        m_objTextRoot.SetActive(!isLocked);
        m_ctToggleForMulti.Object.SetActive(isMulti && !isLocked);
        m_lbUnitCount.Object.SetActive(!isMulti);
        UpdateUI();
    }

    public void ShowChosenAs(int place)
    {
        m_ctToggleForMulti.Select(true, bForce: true);
        m_lbMultiSelectedSeq.Text = $"{place}";
    }

    public void UpdateUI()
    {
        var units = deck.UnitUids;
        // Indexes start at 0 and the player counts from 1, so index 0 shows as 1.
        m_lbIndex.Text = $"{m_DeckIndex.m_iIndex + 1}";
        // Empty slots hold uid 0: five units in eight slots read 5 / 8.
        m_lbUnitCount.Text = $"{units.Count(static uid => uid != 0)} / {units.Count}";
        m_lbDeckState.Color = m_stateText.Length > 0 || BusyKey(deck.Record) is null ? m_colTextNormal : m_colTextUnusable;
        m_lbDeckState.Text = GetStateText();
    }

    /// <summary>
    /// The first that applies wins: the given text, the busy state, the default name of a local
    /// deck, then the deck's own name.
    /// </summary>
    string GetStateText() =>
        m_stateText.Length > 0 ? m_stateText
        : BusyKey(deck.Record) is { } busy ? ZVCStringTable.GetString(busy)
        : deck.IsLocal ? ZVCUIDeckViewer.GetDeckDefaultName(m_DeckIndex)
        : ZVCUIDeckViewer.GetDeckName(m_DeckIndex);

    /// <summary>
    /// Null stands for not busy, which also covers a missing record.
    /// </summary>
    static string? BusyKey(ZVMDeckData? deckData) =>
        deckData?.m_DeckState switch
        {
            ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION => "SI_DP_DECK_STATE_DOING_MISSION",
            ZVM_DECK_STATE.DECK_STATE_WARFARE => "SI_DP_DECK_STATE_DOING_WARFARE",
            ZVM_DECK_STATE.DECK_STATE_DIVE => "SI_DP_DECK_STATE_DOING_DIVE",
            _ => null,
        };
}
