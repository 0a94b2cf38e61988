/*
 * Keeps two independent states of a card and turns them into visible marks: how it is selected,
 * and what its unit is busy with. SetSlotSelectState and SetSlotState store the values that a
 * click later hands to the list, then switch the matching objects. SetSlotState splits the work
 * between ShowBusy, ShowAway, the league marks and the tick. Some marks are not taken away by the
 * next state, so ClearStates resets both states and then hides those marks itself.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <remarks>Whether a card is chosen, and why it cannot be.</remarks>
public abstract partial class ZVCUIUnitSelectListSlotBase
{
    protected eUnitState m_eUnitSlotState;
    protected eUnitSlotSelectState m_eUnitSelectState;

    public SceneObject? m_objBusyRoot;
    public Label? m_lbBusyText;
    public SceneObject? m_objBusyDisable;
    public SceneObject? m_objInCityMission;
    public Label? m_lbMissionStatus;
    public SceneObject? m_objChecked;
    public SceneObject? m_objLeagueBanned;
    public SceneObject? m_objLeaguePicked;
    public Image? m_imgLeaguePicked;
    public Label? m_lbLeaguePicked;
    public Color m_colorLeaguePickedLeft = Palette.Ours;
    public Color m_colorLeaguePickedRight = Palette.Theirs;
    public Image? m_imgUsedIcon;
    public SceneObject? m_objSeized;
    public Sprite? m_spUsedCity;
    public Sprite? m_spUsedSeized;
    public SceneObject? m_objSelectedSlotHighlight;
    public SceneObject? m_objSelectedSlotHighlightCastingBan;
    public SceneObject? m_objDisableSelectSlot;
    public SceneObject? m_objDelete;

    public eUnitSlotSelectState UnitSelectState => m_eUnitSelectState;

    public virtual void SetSlotSelectState(eUnitSlotSelectState eUnitSelectState)
    {
        m_eUnitSelectState = eUnitSelectState;
        // Being selected lights one of two frames, chosen by m_bEnableShowCastingBan as it stands
        // at this moment. A change of that flag shows after the next call.
        m_objSelectedSlotHighlight?.SetActive(eUnitSelectState == eUnitSlotSelectState.SELECTED && !m_bEnableShowCastingBan);
        m_objSelectedSlotHighlightCastingBan?.SetActive(eUnitSelectState == eUnitSlotSelectState.SELECTED && m_bEnableShowCastingBan);
        m_objDisableSelectSlot?.SetActive(eUnitSelectState == eUnitSlotSelectState.DISABLE);
        // SetDelete switches the same object, so the later of the two calls decides whether it is
        // seen.
        m_objDelete?.SetActive(eUnitSelectState == eUnitSlotSelectState.DELETE);
    }

    public virtual void SetSlotState(eUnitState eUnitSlotState)
    {
        m_eUnitSlotState = eUnitSlotState;
        ShowBusy(eUnitSlotState);
        ShowAway(eUnitSlotState);
        // The league marks are touched for league states alone. Going from LEAGUE_BANNED to NONE
        // leaves the ban visible until ClearStates hides it.
        if (eUnitSlotState is eUnitState.LEAGUE_BANNED or eUnitState.LEAGUE_DECKED_LEFT or eUnitState.LEAGUE_DECKED_RIGHT)
        {
            m_objLeagueBanned?.SetActive(eUnitSlotState == eUnitState.LEAGUE_BANNED);
            m_objLeaguePicked?.SetActive(eUnitSlotState != eUnitState.LEAGUE_BANNED);
            var isOurs = eUnitSlotState == eUnitState.LEAGUE_DECKED_LEFT;
            m_imgLeaguePicked?.Color = isOurs ? m_colorLeaguePickedLeft : m_colorLeaguePickedRight;
            m_lbLeaguePicked?.Text = ZVCStringTable.GetString(isOurs ? "SI_CARD_OURS" : "SI_CARD_THEIRS");
        }

        // The tick follows the state, so a state other than CHECKED removes one set earlier
        // through SetChecked. Call SetChecked after SetSlotState to show a tick together with
        // another state.
        SetChecked(eUnitSlotState == eUnitState.CHECKED);
    }

    public virtual void SetDelete(bool bSet) => m_objDelete?.SetActive(bSet);

    public void SetChecked(bool bSet) => m_objChecked?.SetActive(bSet);

    /// <summary>Also the marks that no other state takes away, lest the next unit in a recycled card wear them.</summary>
    void ClearStates()
    {
        SetSlotSelectState(eUnitSlotSelectState.NONE);
        SetSlotState(eUnitState.NONE);
        // These come after SetSlotState because setting NONE does not reach them.
        m_objLeagueBanned?.Hide();
        m_objLeaguePicked?.Hide();
        m_objSeized?.Hide();
    }

    /// <summary>
    /// The reason key drives the whole block: a null key hides it and empties its text.
    /// </summary>
    void ShowBusy(eUnitState state)
    {
        var reason = state switch
        {
            eUnitState.DUPLICATE => "SI_DP_UNIT_SELECT_IMPOSSIBLE_DUPLICATE_ORGANIZE",
            eUnitState.DECKED => "SI_DP_DECK_UNIT_STATE_DECKED",
            eUnitState.MAINUNIT => "SI_DP_DECK_UNIT_STATE_MAINUNIT",
            eUnitState.LOCKED => "SI_DP_DECK_UNIT_STATE_LOCKED",
            eUnitState.LOBBY_UNIT => "SI_PF_SLOT_CARD_LOBBY_CAPTAIN",
            eUnitState.DUNGEON_RESTRICTED => "SI_DP_DECK_UNIT_STATE_CANNOT_USE",
            eUnitState.OFFICE_DORM_IN => "SI_DP_OFFICE_ROOM_IN",
            _ => null,
        };
        m_objBusyRoot?.SetActive(reason is not null);
        // A lobby unit gets the text without the disabling cover, so the card is labelled but does
        // not look blocked.
        m_objBusyDisable?.SetActive(reason is not null && state != eUnitState.LOBBY_UNIT);
        m_lbBusyText?.Text = reason is null ? "" : ZVCStringTable.GetString(reason);
    }

    void ShowAway(eUnitState state)
    {
        // Null and empty text differ here: null means the unit is not away and hides the block,
        // while the empty text of SEIZURE keeps the block visible with its icon and no words.
        var text = state switch
        {
            eUnitState.CITY_SET => ZVCStringTable.GetString("SI_DP_WORLDMAP_CITY_LEADER"),
            eUnitState.CITY_MISSION or eUnitState.WARFARE_BATCH or eUnitState.DIVE_BATCH => ZVCStringTable.GetString(
                "SI_DP_WORLDMAP_CITY_MISSION_DOING"
            ),
            eUnitState.SEIZURE => "",
            _ => null,
        };
        m_objInCityMission?.SetActive(text is not null);
        // Skipped when the unit is not away, so m_objSeized keeps its last setting; leaving
        // SEIZURE for NONE does not hide it, but ClearStates does.
        if (text is not null)
        {
            m_objSeized?.SetActive(state == eUnitState.SEIZURE);
            m_lbMissionStatus?.Text = text;
            m_imgUsedIcon?.Sprite = state == eUnitState.SEIZURE ? m_spUsedSeized : m_spUsedCity;
        }
    }
}
