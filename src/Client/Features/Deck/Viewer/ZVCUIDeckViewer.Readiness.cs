/*
 * Works out whether the selected deck may be used and shows its strength and average cost.
 * UpdateDeckReadyState asks the opener's callback first and the rule of the current mode second,
 * then passes the resulting code to the side panel's buttons. Power and cost come from one of
 * three sources: a local deck, a deck of the player's army, or a deck lent by a supporter.
 * RefreshState joins these steps with the redraw of the deck list and the edit buttons, and the
 * reply handlers call it once a deck has changed.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// Whether the deck may go, how strong it is and what it costs to deploy.
public sealed partial class ZVCUIDeckViewer
{
    public SceneObject m_objPower = null!;
    public Label m_lbOperationPower = null!;
    public Label m_lbAvgCost = null!;

    /// <summary>
    /// Null when bans are not shown, and the cost and power calculations are then handed null
    /// instead of a table. Boosts follows the same rule.
    /// </summary>
    Dictionary<int, ZVMBanData>? Bans => ShowsBans ? ZVCBanManager.GetBanData() : null;

    Dictionary<int, ZVMUnitUpData>? Boosts => ShowsBoosts ? ZVCBanManager.m_dicZVMUpData : null;

    public void UpdateDeckReadyState()
    {
        // A missing callback counts as NEC_OK. Any other code from it is final: the mode's own
        // check below is skipped, so it cannot turn a refusal into a pass.
        var readiness = m_ViewerOptions.dCheckSideMenuButton?.Invoke(m_SelectDeckIndex) ?? NEC_OK;
        if (readiness == NEC_OK)
        {
            readiness = ZVMArmyData is { } army ? CheckByMode(army, m_SelectDeckIndex) : NEC_FAIL_DECK_DATA_INVALID;
        }

        m_ZVCDeckViewSide.SetEnableButtons(readiness);
        if (Mode == DeckViewerMode.WorldMapMissionDeckSelect)
        {
            m_ZVCDeckViewSide.SetSuccessRate(MissionSuccessRate(), readiness == NEC_OK);
        }
    }

    public float CalculateDeckAvgSummonCost(ZVMDeckIndex deckIndex) =>
        ZVMArmyData?.CalculateDeckAvgSummonCost(deckIndex, Bans, Boosts) ?? 0;

    /// <summary>
    /// Empty slots are dropped before averaging, so costs of 3, 4 and 5 give 4 however many slots
    /// are free. DefaultIfEmpty supplies a single 0 for a deck without units, because Average
    /// throws on an empty sequence of ints.
    /// </summary>
    public float CalculateLocalDeckAvgSummonCost(int deckIndex)
    {
        var leader = ZVCLocalDeckDataManager.GetLocalLeaderUnitUId(deckIndex);
        var units = ZVCLocalDeckDataManager.GetLocalUnitDeckUnitData(deckIndex).OfType<ZVMUnitData>();
        return (float)units.Select(unit => CostOf(unit, unit.m_UnitUID == leader)).DefaultIfEmpty().Average();
    }

    /// <summary>
    /// A unit without a stat templet is logged and costs 0, but it still counts in the average:
    /// costs of 4 and 0 give 2.
    /// </summary>
    int CostOf(ZVMUnitData unit, bool isLeader)
    {
        var stats = ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID);
        if (stats is null)
        {
            Log.Error($"Cannot found UnitStatTemplet. UserUid:{unit.m_UserUID}, UnitId:{unit.m_UnitID}");
        }

        return stats?.GetRespawnCost(isLeader, Bans, Boosts) ?? 0;
    }

    /// <summary>
    /// Picks the rule by mode. The modes that map straight to NEC_OK have no rule here, and
    /// unlisted modes get the general check without a game type. MainDeckSelect needs the deck's
    /// record for its check, so a deck that is not found fails before the check is made.
    /// </summary>
    ZVM_ERROR_CODE CheckByMode(ZVMArmyData army, ZVMDeckIndex deck) =>
        Mode switch
        {
            DeckViewerMode.PvPBattleFindTarget => ZVMMain.IsValidDeck(army, deck, ZVM_GAME_TYPE.NGT_PVP_RANK),
            DeckViewerMode.AsyncPvPBattleStart or DeckViewerMode.AsyncPvpDefenseDeck => ZVMMain.IsValidDeck(
                army,
                deck,
                ZVM_GAME_TYPE.NGT_ASYNC_PVP
            ),
            DeckViewerMode.WorldMapMissionDeckSelect => ZVMWorldMapManager.IsValidDeckForWorldMapMission(
                army.Owner,
                deck,
                m_ViewerOptions.WorldMapMissionCityID
            ),
            DeckViewerMode.WarfareBatch_Assault => CheckAssault(army, deck),
            DeckViewerMode.WarfareRecovery or DeckViewerMode.DeckMultiSelect or DeckViewerMode.PrepareLocalDeck => NEC_OK,
            DeckViewerMode.MainDeckSelect => army.GetDeckData(deck) is { } record
                ? ZVMMain.IsValidDeckCommon(army, record, deck, ZVM_GAME_TYPE.NGT_INVALID)
                : NEC_FAIL_DECK_DATA_INVALID,
            _ => ZVMMain.IsValidDeck(army, deck),
        };

    /// <summary>
    /// The general fault takes precedence. The ship is only looked at when the deck is otherwise
    /// valid, so the assault code means that nothing else was found wrong.
    /// </summary>
    static ZVM_ERROR_CODE CheckAssault(ZVMArmyData army, ZVMDeckIndex deck)
    {
        var fault = ZVMMain.IsValidDeck(army, deck);
        return fault == NEC_OK && !ZVCWarfareManager.CheckAssaultShip(army.Owner, deck)
            ? NEC_FAIL_WARFARE_GAME_CANNOT_ASSAULT_POSITION
            : fault;
    }

    /// <summary>
    /// Gives 0 when there is no army, owner or mission templet. Otherwise the rate for the mission,
    /// army and city is passed by reference to the company buffs, which may change it before it is
    /// returned.
    /// </summary>
    int MissionSuccessRate()
    {
        if (
            ZVMArmyData?.Owner is not { } user
            || ZVMWorldMapManager.GetMissionTemplet(m_ViewerOptions.WorldMapMissionID) is not { } mission
        )
        {
            return 0;
        }

        var city = user.m_WorldmapData.GetCityData(m_ViewerOptions.WorldMapMissionCityID);
        var rate = ZVMWorldMapManager.GetMissionSuccessRate(mission, user.m_ArmyData, city);
        ZVCCompanyBuff.IncreaseMissioRateInWorldMap(user.m_companyBuffDataList, ref rate);
        return rate;
    }

    void RefreshState()
    {
        UpdateDeckReadyState();
        m_ZVCDeckViewList.UpdateDeckState();
        UpdateDeckOperationPower();
        ShowEditButtons(IsUnitChangePossible() == ZVCDeckViewSideUnitIllust.eUnitChangePossible.OK);
    }

    void ShowEditButtons(bool isShown)
    {
        m_csbtnClear.Object.SetActive(isShown);
        m_csbtnAutoComplete.Object.SetActive(isShown);
    }

    /// <summary>
    /// A local deck is tried first, then the player's own deck, then the lent one. In the support
    /// menu with no deck selected none of the branches runs, and both labels keep their last text.
    /// </summary>
    void UpdateDeckOperationPower()
    {
        if (IsLocal)
        {
            var power = ZVCLocalDeckDataManager.GetOperationPower(LocalIndex, IsPVPMode(Mode), ShowsBans, ShowsBoosts);
            ShowPower(power, CalculateLocalDeckAvgSummonCost(LocalIndex));
        }
        else if (!IsSupportMenu())
        {
            var power = ZVMArmyData?.GetArmyAvarageOperationPower(m_SelectDeckIndex, IsPVPMode(Mode), Bans, Boosts) ?? 0;
            ShowPower(power, CalculateDeckAvgSummonCost(m_SelectDeckIndex));
        }
        else if (m_ZVCDeckViewSupportList.GetSelectedData()?.deckData is { } lent)
        {
            // The nulls leave bans and boosts out of a lent deck's cost, whatever the viewer shows
            // for own decks.
            ShowPower(lent.CalculateArmyPower(), lent.CalculateAvgSummonCost(null, null));
        }
    }

    /// <summary>
    /// Whole numbers with group separators for power, two decimals for cost: 12345 and 3.456 become
    /// 12,345 and 3.46 in a culture that writes numbers that way.
    /// </summary>
    void ShowPower(int power, float averageCost) => (m_lbOperationPower.Text, m_lbAvgCost.Text) = ($"{power:N0}", $"{averageCost:0.00}");
}
