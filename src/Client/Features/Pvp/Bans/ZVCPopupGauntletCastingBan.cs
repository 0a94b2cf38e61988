using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Model.ZVM_UNIT_TYPE;
using OperatorSort = Veltrane.Client.ZVCOperatorSortSystem;

namespace Veltrane.Client;

/// <summary>Whom the player wants held back next week: up to three units, ships and operators.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_POPUP_BANNED_LIST_CASTING", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletCastingBan : Popup<ZVCPopupGauntletCastingBan>
{
    readonly FrameTimer everySecond = new();
    List<int> m_lstCastingVotedUnits = [];
    ZVM_UNIT_TYPE m_SelectTabType = NUT_NORMAL;

    public ZVCUIComStateButton m_etBG = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnVote = null!;
    public Label m_lbVote = null!;
    public Label m_lbRemainTime = null!;
    public ZVCUIComToggle m_ctglUnit = null!;
    public ZVCUIComToggle m_ctglShip = null!;
    public ZVCUIComToggle m_ctglOper = null!;
    public BanCards m_Cards = null!;

    public override string MenuName => "PopupGauntletBanList";

    public void Open()
    {
        m_ctglUnit.Select(true, bForce: true);
        m_SelectTabType = NUT_NORMAL;
        UpdateUI();
        RefreshClock();
        UIOpened();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        SparePicker.Close();
    }

    public void UpdateUI()
    {
        var votes = ZVCBanManager.m_CastingVoteData;
        m_lstCastingVotedUnits =
        [
            .. (
                m_SelectTabType switch
                {
                    NUT_SHIP => Offers(NUT_SHIP).Where(ship => votes?.shipIdList.Contains(ship.m_ShipGroupID) == true).Select(IdOf),
                    NUT_OPERATOR => votes?.operatorIdList ?? [],
                    _ => votes?.unitIdList ?? [],
                }
            )
                .Where(static id => id > 0)
                .Order(),
        ];
        m_lbVote.Text = m_SelectTabType switch
        {
            NUT_SHIP => ZVCUtilString.GET_STRING_GAUNTLET_CASTING_BAN_SELECT_SHIP,
            NUT_OPERATOR => ZVCUtilString.GET_STRING_GAUNTLET_CASTING_BAN_SELECT_OPER,
            _ => ZVCUtilString.GET_STRING_GAUNTLET_CASTING_BAN_SELECT_UNIT,
        };
        m_Cards.ShowVotes(m_SelectTabType, m_lstCastingVotedUnits);
    }

    public void OnChangeTab(ZVM_UNIT_TYPE newTab)
    {
        if (newTab != m_SelectTabType)
        {
            m_SelectTabType = newTab;
            UpdateUI();
        }
    }

    protected override void InitUI()
    {
        Bind(m_etBG, Close);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnVote, OnClickVote);
        m_Cards.Init();
        m_ctglOper.Object.SetActive(ZVCOperatorUtil.IsActiveCastingBan());
        foreach (var (toggle, type) in new[] { (m_ctglUnit, NUT_NORMAL), (m_ctglShip, NUT_SHIP), (m_ctglOper, NUT_OPERATOR) })
        {
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    if (isOn)
                    {
                        OnChangeTab(type);
                    }
                }
            );
        }
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            RefreshClock();
        }
    }

    static int IdOf(ZVMUnitTempletBase kind) => kind.m_UnitID;

    /// <summary>One ship for each group: its grades are voted for together.</summary>
    static IEnumerable<ZVMUnitTempletBase> Offers(ZVM_UNIT_TYPE type)
    {
        var kinds = ZVCCollectionManager.GetUnitList(type).Select(ZVMUnitManager.GetUnitTempletBase).OfType<ZVMUnitTempletBase>();
        return type == NUT_SHIP ? kinds.DistinctBy(static ship => ship.m_ShipGroupID) : kinds;
    }

    static bool IsHeld(ZVMUnitTempletBase kind) =>
        ZVMPvpCommonConst.HeldBanLevel
        <= kind.m_ZVM_UNIT_TYPE switch
        {
            NUT_SHIP => ZVCBanManager.GetShipBanLevel(kind.m_ShipGroupID),
            NUT_OPERATOR => ZVCBanManager.GetOperBanLevel(kind.m_UnitID),
            _ => ZVCBanManager.GetUnitBanLevel(kind.m_UnitID),
        };

    /// <summary>While the week is counted nobody votes.</summary>
    void RefreshClock()
    {
        var isOpen = ZVCUIGauntletLobbyRightSideRank.CheckCanPlayPVPRankGame();
        m_csbtnVote.SetLock(!isOpen);
        if (isOpen)
        {
            m_lbRemainTime.Text = ZVCStringTable.GetString(
                "SI_PVP_CASTING_BAN_SELECT_FINISH_DATE",
                ZVCUtilString.GetRemainTimeStringForGauntletWeekly()
            );
        }
    }

    void OnClickVote() => SparePicker.Open(MakeOptions(), OnChosen, keepsPopup: true);

    ZVCUIUnitSelectList.UnitSelectListOptions MakeOptions()
    {
        var options = new ZVCUIUnitSelectList.UnitSelectListOptions(
            m_SelectTabType,
            _bMultipleSelect: true,
            ZVM_DECK_TYPE.NDT_NORMAL,
            ZVCUIUnitSelectList.eUnitSelectListMode.CUSTOM_LIST
        )
        {
            strUpsideMenuName = ZVCUtilString.GET_STRING_GAUNTLET_CASTING_BAN_SELECT_LIST_TITLE,
            iMaxMultipleSelect = ZVMPvpCommonConst.MAX_CASTING_BAN_CNT,
            setSelectedUnitUID = [.. m_lstCastingVotedUnits.Select(static id => (long)id)],
            bShowHideDeckedUnitMenu = false,
            m_bHideUnitCount = true,
            bShowBanMsg = true,
            bOpenedAtRearmExtract = true,
            setUnitFilterCategory =
            [
                eFilterCategory.UnitType,
                eFilterCategory.UnitRole,
                eFilterCategory.UnitMoveType,
                eFilterCategory.UnitTargetType,
                eFilterCategory.Rarity,
                eFilterCategory.Cost,
            ],
            setUnitSortCategory = [eSortCategory.Rarity, eSortCategory.UnitSummonCost],
            setShipFilterCategory = [eFilterCategory.ShipType, eFilterCategory.Rarity],
            setShipSortCategory = [eSortCategory.Rarity],
            setOperatorFilterCategory = [OperatorSort.eFilterCategory.Rarity],
            setOperatorSortCategory = [OperatorSort.eSortCategory.Rarity],
        };
        List<eSortOption> order =
            m_SelectTabType == NUT_NORMAL ? [eSortOption.Rarity_High, eSortOption.Unit_SummonCost_High] : [eSortOption.Rarity_High];
        options.lstSortOption = AddDefaultSortOptions(order, m_SelectTabType, bIsCollection: false);
        options.lstOperatorSortOption = [OperatorSort.eSortOption.Rarity_High];
        options.bPushBackUnselectable = false;
        options.setOnlyIncludeUnitID =
        [
            .. Offers(m_SelectTabType).Where(static kind => kind.PickupEnableByTag && !IsHeld(kind)).Select(IdOf),
        ];
        return options;
    }

    /// <summary>The made-up entries of such a list have their unit's id as their uid.</summary>
    void OnChosen(List<long> chosen)
    {
        SparePicker.Close();
        List<int> ids = [.. chosen.Select(static uid => (int)uid)];
        switch (m_SelectTabType)
        {
            case NUT_SHIP:
                var ships = ids.Select(ZVMUnitManager.GetUnitTempletBase).OfType<ZVMUnitTempletBase>();
                ZVCPacketSender.Send_ZVMPacket_PVP_CASTING_VOTE_SHIP_REQ([.. ships.Select(static ship => ship.m_ShipGroupID)]);
                break;
            case NUT_OPERATOR:
                ZVCPacketSender.Send_ZVMPacket_PVP_CASTING_VOTE_OPERATOR_REQ(ids);
                break;
            default:
                ZVCPacketSender.Send_ZVMPacket_PVP_CASTING_VOTE_UNIT_REQ(ids);
                break;
        }
    }
}
