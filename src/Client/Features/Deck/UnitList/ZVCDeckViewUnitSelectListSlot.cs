/*
 * Adds to the common unit card a city leader tag, texts for the states that matter in a squad, and
 * marks for its special modes. The overrides for data, state and mode let the base class do its
 * work first and then adjust the result. SetMode clears the city leader tag, so the tag has to be
 * set after the mode.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>A unit's card in the squad screen's list. It can also stand for clearing or completing the deck.</summary>
public sealed class ZVCDeckViewUnitSelectListSlot : ZVCUIUnitSelectListSlot
{
    public SceneObject? m_objRemove;
    public SceneObject? m_objAutoSelect;
    public SceneObject? m_objClearDeck;
    public CityLeaderTag? m_cityLeader;

    public void SetCityLeaderTag(ZVMWorldMapManager.WorldMapLeaderState eWorldmapState) => m_cityLeader?.Show(eWorldmapState);

    /// <summary>A draft shows the plain cost, whatever is asked.</summary>
    public override void SetDataForBan(
        ZVMUnitTempletBase? templetBase,
        bool bEnableLayoutElement,
        OnSelectThisSlot? onSelectThisSlot,
        bool bUp = false,
        bool bSetOriginalCost = false
    )
    {
        // The caller's bSetOriginalCost is not passed on; the base always gets true.
        base.SetDataForBan(templetBase, bEnableLayoutElement, onSelectThisSlot, bUp, bSetOriginalCost: true);
        // The highest grade is given for both star values, and 0 for both without a templet.
        m_comStarRank?.SetStarRank(templetBase?.m_StarGradeMax ?? 0, templetBase?.m_StarGradeMax ?? 0, false);
    }

    public override void SetSlotState(eUnitState eUnitSlotState)
    {
        base.SetSlotState(eUnitSlotState);
        // States without a case keep what the base class has set.
        switch (eUnitSlotState)
        {
            case eUnitState.DUPLICATE:
                m_lbBusyText?.Text = ZVCStringTable.GetString("SI_DP_DECK_UNIT_STATE_DUPLICATE");
                break;
            case eUnitState.CITY_MISSION:
                m_lbMissionStatus?.Text = ZVCStringTable.GetString("SI_DP_DECK_UNIT_STATE_MISSION");
                break;
            case eUnitState.WARFARE_BATCH or eUnitState.DIVE_BATCH:
                m_lbMissionStatus?.Text = ZVCStringTable.GetString("SI_DP_DECK_UNIT_STATE_DOING");
                break;
            case eUnitState.SEIZURE:
                // The text set next takes the place of the seized mark.
                m_objSeized?.Hide();
                m_lbMissionStatus?.Text = ZVCStringTable.GetString("SI_DP_DECK_UNIT_STATE_SEIZURE");
                break;
        }
    }

    protected override void SetMode(eUnitSlotMode mode)
    {
        base.SetMode(mode);
        // Cells are used again, so the tag of the unit shown before would otherwise stay on a card
        // that now clears the deck.
        SetCityLeaderTag(ZVMWorldMapManager.WorldMapLeaderState.None);
        // Modes other than these three show the status object, Empty among them.
        m_objSlotStatus?.SetActive(mode is not (eUnitSlotMode.Character or eUnitSlotMode.ClearAll or eUnitSlotMode.AutoComplete));
        m_objRemove?.SetActive(mode == eUnitSlotMode.Empty);
        m_objAutoSelect?.SetActive(mode == eUnitSlotMode.AutoComplete);
        m_objClearDeck?.SetActive(mode == eUnitSlotMode.ClearAll);
    }

    protected override void OnClick()
    {
        // These league states swallow the tap here. With any other state it goes on to the base
        // class.
        if (m_eUnitSlotState is not (eUnitState.LEAGUE_BANNED or eUnitState.LEAGUE_DECKED_LEFT or eUnitState.LEAGUE_DECKED_RIGHT))
        {
            base.OnClick();
        }
    }
}
