using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>One of the two squads before a strategy match, and whose it is.</summary>
public sealed class GauntletReadySide : Component
{
    const string Unknown = "???";

    public GauntletPerson m_Who = null!;
    public Label Rank = null!;
    public Label Score = null!;
    public ZVCUIOperatorDeckSlot OperatorInfo = null!;
    public Image Ship = null!;
    public ZVCUIShipInfoSummary ShipInfo = null!;

    /// <summary>None on their side, where nothing can be changed.</summary>
    public ZVCUIComStateButton? m_btnShip;
    public List<ZVCDeckViewUnitSlot> Unit = [];
    public Label Power = null!;
    public Label AvgCost = null!;

    public void Init()
    {
        OperatorInfo.Init();
        Unit.ForEach(static slot => slot.Init(0));
    }

    /// <param name="edit">Leads to the choice of another squad.</param>
    public void BindEdit(Action edit)
    {
        Unit.ForEach(slot => ZVCUtil.SetBindFunction(slot.m_ZVCUIComButton, edit));
        ZVCUtil.SetBindFunction(m_btnShip, edit);
    }

    public void SetStanding(PvpTier? tier, int? score, int rank)
    {
        m_Who.SetTier(tier);
        (Score.Text, Rank.Text) = ($"{score:N0}", StrategyScore.RankText(rank));
    }

    /// <summary>Shows the player's own squad.</summary>
    public void SetSquad(ZVMArmyData army, ZVMDeckIndex index, bool showsBans = false)
    {
        if (army.GetDeckData(index) is not { } deck)
        {
            return;
        }

        var ship = army.GetShipFromUID(deck.m_ShipUID);
        ShowShip(ship);
        if (ship is null)
        {
            ShipInfo.m_lbName?.Text = ZVCStringTable.GetString("SI_DP_DECK_SELECT_SHIP");
        }

        OperatorInfo.SetData(army.GetOperatorFromUId(deck.m_OperatorUID), showsBans);
        HideOperator();
        foreach (var (i, slot) in Unit.Index())
        {
            ShowBans(slot, showsBans);
            slot.SetData(army.GetUnitFromUID(deck.m_listDeckUnitUID[i]));
            slot.SetLeader(i == deck.m_LeaderIndex && !slot.IsEmpty(), false);
        }

        Power.Text = $"{army.GetArmyAvarageOperationPower(index):N0}";
        AvgCost.Text = $"{army.CalculateDeckAvgSummonCost(index, BansIf(showsBans), BoostsIf(showsBans)):0.00}";
    }

    /// <summary>Shows the opponent's squad before a match between friends: who it is, but not with what.</summary>
    public void SetSquad(ZVMDummyDeckData squad, bool showsBans)
    {
        ShowShip(squad.Ship is { UnitId: > 0 } ship ? ship.ToUnitData(-1) : null);
        OperatorInfo.SetData(ZVMUnitManager.GetUnitTempletBase(squad.operatorUnit?.UnitId ?? 0), squad.operatorUnit?.UnitLevel ?? 0);
        HideOperator();
        foreach (var (i, slot) in Unit.Index())
        {
            ShowBans(slot, showsBans);
            if (squad.List.ElementAtOrDefault(i) is { UnitId: > 0 } unit)
            {
                slot.SetData(unit.ToUnitData(-1), bEnableButton: false);
                slot.SetLeader(i == squad.LeaderIndex, false);
            }
            else
            {
                slot.SetPrivate();
            }
        }

        Power.Text = $"{squad.CalculateArmyPower():N0}";
        AvgCost.Text = $"{squad.CalculateAvgSummonCost(BansIf(showsBans), BoostsIf(showsBans)):0.00}";
    }

    /// <summary>Shows the opponent's squad, as far as it may be seen.</summary>
    public void SetSquad(ZVMAsyncDeckData squad, bool showsBans)
    {
        ShowShip(squad.ship.ToUnit());
        OperatorInfo.SetData(ZVMUnitManager.GetUnitTempletBase(squad.operatorUnit?.id ?? 0), squad.operatorUnit?.level ?? 0);
        HideOperator();
        foreach (var (i, slot) in Unit.Index())
        {
            ShowBans(slot, showsBans);
            if (squad.units.ElementAtOrDefault(i) is { unitId: < 1 })
            {
                slot.SetPrivate();
            }
            else
            {
                slot.SetData(squad.units.ElementAtOrDefault(i).ToUnit(), bEnableButton: false);
            }
        }

        Power.Text = squad.operationPower < 0 ? Unknown : $"{squad.operationPower:N0}";
        AvgCost.Text = squad.units.Exists(static unit => unit.unitId < 1) ? Unknown : $"{CalculateDeckAvgSummonCost(squad):0.00}";
    }

    /// <summary>One of them leads, whichever it is, and comes cheaper by one.</summary>
    static float CalculateDeckAvgSummonCost(ZVMAsyncDeckData squad)
    {
        var costs = squad
            .units.Take(ZVMMain.DECK_UNIT_COUNT)
            .Select(static unit => ZVMUnitManager.GetUnitStatTemplet(unit.unitId)?.GetRespawnCost(false, null))
            .OfType<int>()
            .ToList();
        return costs.Count == 0 ? 0 : (costs.Sum() - 1) / (float)costs.Count;
    }

    static Dictionary<int, ZVMBanData>? BansIf(bool shown) => shown ? ZVCBanManager.GetBanData() : null;

    static Dictionary<int, ZVMUnitUpData>? BoostsIf(bool shown) => shown ? ZVCBanManager.m_dicZVMUpData : null;

    static void ShowBans(ZVCDeckViewUnitSlot slot, bool shown)
    {
        slot.SetEnableShowBan(shown);
        slot.SetEnableShowUpUnit(shown);
    }

    void ShowShip(ZVMUnitData? ship)
    {
        ZVCUtil.SetImageSprite(Ship, ship is null ? null : GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, ship), true);
        ShipInfo.SetShipData(ship, ship is null ? null : ZVMUnitManager.GetUnitTempletBase(ship.m_UnitID));
    }

    void HideOperator()
    {
        if (ZVCOperatorUtil.IsHide())
        {
            OperatorInfo.SetHide();
        }
    }
}
