namespace Veltrane.Client;

/// <summary>One side of a past match: the squad as it was then, and who was banned. Each of them can be looked at closely.</summary>
public sealed class GauntletRecordSide : Component
{
    /// <summary>In the order in which the close look leafs through them.</summary>
    readonly List<ZVMUnitData> units = [];
    ZVMAsyncDeckData? squad;
    ZVMUnitData? ship;

    public GauntletReadySide m_Side = null!;
    public ZVCUIComStateButton m_btnShip = null!;
    public SceneObject m_objBans = null!;

    /// <summary>The one whom the other side took out of this squad.</summary>
    public ZVCDeckViewUnitSlot m_slotLocalBan = null!;
    public List<ZVCDeckViewUnitSlot> m_lstGlobalBan = [];

    static bool ShowsDetails => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_DETAIL_HISTORY);

    public void Init()
    {
        m_Side.Init();
        m_Side.OperatorInfo.Init(_ => OnSelectOperator());
        ZVCUtil.SetBindFunction(m_btnShip, OnSelectShip);
        foreach (var ban in m_lstGlobalBan.Append(m_slotLocalBan))
        {
            ban.Init(0);
        }
    }

    /// <param name="score">None where no score is at stake.</param>
    public void SetStanding(PvpTier? tier, int? score)
    {
        m_Side.m_Who.SetTier(tier);
        m_Side.Score.Text = $"{score:N0}";
    }

    /// <param name="bans">Unit ids; null in a match without bans.</param>
    public void SetRecord(ZVMAsyncDeckData? deck, PVP_RESULT result, List<int>? bans)
    {
        squad = deck ?? new();
        units.Clear();
        ship = Make(squad.ship);
        m_Side.SetSquad(squad, showsBans: false);
        (m_Side.Rank.Text, m_Side.Rank.Color) = ZVCPopupGauntletBRSlot.Describe(result);
        foreach (var (index, slot) in m_Side.Unit.Index())
        {
            var (unit, isLeader) = (Add(squad.units.ElementAtOrDefault(index)), index == squad.leaderIndex);
            slot.SetData(unit);
            slot.SetLeader(isLeader && unit is not null, false);
            slot.SetUpBanData(unit, squad.unitBanData, squad.unitUpData, isLeader);
            ZVCUtil.SetBindFunction(slot.m_ZVCUIComButton, () => OnSelectUnit(slot, unit));
        }

        m_objBans.SetActive(bans is not null);
        if (bans is null)
        {
            return;
        }

        ShowBan(m_slotLocalBan, Add(squad.banishedUnit));
        foreach (var (index, slot) in m_lstGlobalBan.Index())
        {
            ShowBan(slot, Add(new() { unitId = bans.ElementAtOrDefault(index), unitLevel = 1 }));
            slot.SetEnableShowLevelText(false);
        }
    }

    static void ShowBan(ZVCDeckViewUnitSlot slot, ZVMUnitData? unit)
    {
        slot.SetData(unit, bEnableButton: false);
        slot.SetLeagueBan(unit is not null);
    }

    static ZVMUnitData? Make(ZVMAsyncUnitData source)
    {
        var unit = source.ToUnit();
        unit?.FillDataFromAsyncUnitData(source);
        return unit;
    }

    /// <summary>Numbers them: a record has no uids, and 0 would be an empty place.</summary>
    ZVMUnitData? Add(ZVMAsyncUnitData? source)
    {
        if (source is null || Make(source) is not { } unit)
        {
            return null;
        }

        units.Add(unit);
        unit.m_UnitUID = units.Count;
        return unit;
    }

    /// <summary>Whoever was looked at stays marked.</summary>
    void OnSelectUnit(ZVCDeckViewUnitSlot chosen, ZVMUnitData? unit)
    {
        m_Side.Unit.ForEach(slot => slot.SetSelectable(slot == chosen && ShowsDetails));
        if (unit is not null && ShowsDetails)
        {
            ZVCUICollectionUnitInfo.CheckInstanceAndOpen(
                unit,
                new(units, units.IndexOf(unit)),
                squad?.equips,
                ZVCUICollectionUnitInfo.eCollectionState.CS_STATUS,
                isGauntlet: true
            );
        }
    }

    void OnSelectShip()
    {
        if (ship is not null && ShowsDetails)
        {
            ZVCUICollectionShipInfo.Instance?.Open(ship, ZVMDeckIndex.None, null, squad?.equips, isGauntlet: true);
        }
    }

    void OnSelectOperator()
    {
        if (squad?.operatorUnit is { id: > 0 } one && ShowsDetails)
        {
            ZVCUICollectionOperatorInfo.Instance?.Open(
                one,
                startingState: ZVCUICollectionOperatorInfo.eCollectionState.CS_STATUS,
                isGauntlet: true
            );
        }
    }
}
