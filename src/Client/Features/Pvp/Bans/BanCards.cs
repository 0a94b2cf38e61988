using static Veltrane.Client.ZVCBanManager;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

/// <summary>Units, ships or operators as cards, one kind at a time: whom a list holds back or favours, or whom the player votes for.</summary>
public sealed class BanCards : Component
{
    /// <summary>A ship stands for all of its group.</summary>
    List<int> ids = [];

    /// <summary>None for votes, which have no level yet.</summary>
    BAN_DATA_TYPE? list;
    bool showsBoosts;

    public LoopingList m_lvsrUnit = null!;
    public LoopingList m_lvsrShip = null!;
    public LoopingList m_lvsrOper = null!;
    public ZVCUIUnitSelectListSlot m_pfbUnitSlotForBan = null!;
    public ZVCUIShipSelectListSlot m_pfbShipSlotForBan = null!;
    public ZVCUIOperatorSelectListSlot m_pfbOperSlotForBan = null!;
    public SceneObject m_objNone = null!;

    /// <summary>The banned units, the highest level first.</summary>
    public static IEnumerable<int> GetBanned(ZVM_UNIT_TYPE type, BAN_DATA_TYPE list) =>
        type switch
        {
            NUT_SHIP => GetBanDataShip(list)
                .Values.OrderByDescending(static ban => ban.m_BanLevel)
                .Select(static ban => ZVMUnitManager.GetUnitTempletBaseByShipGroupID(ban.m_ShipGroupID)?.m_UnitID ?? 0),
            NUT_OPERATOR => GetBanDataOperator(list)
                .Values.OrderByDescending(static ban => ban.m_BanLevel)
                .Select(static ban => ban.m_OperatorID),
            _ => GetBanData(list).Values.OrderByDescending(static ban => ban.m_BanLevel).Select(static ban => ban.m_UnitID),
        };

    public void Init()
    {
        _ = new CellPool<ZVCUIUnitSelectListSlot>(m_lvsrUnit, m_pfbUnitSlotForBan, FillUnit, static card => card.Init());
        _ = new CellPool<ZVCUIShipSelectListSlot>(m_lvsrShip, m_pfbShipSlotForBan, FillShip, static card => card.Init());
        _ = new CellPool<ZVCUIOperatorSelectListSlot>(m_lvsrOper, m_pfbOperSlotForBan, FillOperator, static card => card.Init());
        ZVCUtil.SetScrollHotKey(m_lvsrUnit);
        ZVCUtil.SetScrollHotKey(m_lvsrShip);
        ZVCUtil.SetScrollHotKey(m_lvsrOper);
    }

    public void ShowBans(ZVM_UNIT_TYPE type, BAN_DATA_TYPE banType) => Show(type, GetBanned(type, banType), banType);

    /// <summary>Shows the units that come cheaper.</summary>
    public void ShowBoosts() =>
        Show(
            NUT_NORMAL,
            m_dicZVMUpData.Values.OrderByDescending(static boost => boost.upLevel).Select(static boost => boost.unitId),
            BAN_DATA_TYPE.ROTATION,
            boosts: true
        );

    public void ShowVotes(ZVM_UNIT_TYPE type, IEnumerable<int> votes) => Show(type, votes, null);

    void Show(ZVM_UNIT_TYPE type, IEnumerable<int> shown, BAN_DATA_TYPE? banType, bool boosts = false)
    {
        (ids, list, showsBoosts) = ([.. shown], banType, boosts);
        foreach (var (kind, cards) in new[] { (NUT_NORMAL, m_lvsrUnit), (NUT_SHIP, m_lvsrShip), (NUT_OPERATOR, m_lvsrOper) })
        {
            cards.Object.SetActive(kind == type && ids.Count > 0);
            cards.Show(kind == type ? ids.Count : 0, fromFirst: true);
        }

        m_objNone.SetActive(ids.Count == 0);
    }

    void FillUnit(ZVCUIUnitSelectListSlot card, int index)
    {
        Prepare(card);
        card.SetDataForBan(ZVMUnitManager.GetUnitTempletBase(ids[index]), true, null, showsBoosts, bSetOriginalCost: list is null);
        card.SetSlotSelectState(ZVCUIUnitSelectList.eUnitSlotSelectState.NONE);
    }

    void FillShip(ZVCUIShipSelectListSlot card, int index)
    {
        Prepare(card);
        card.SetDataForBan(ZVMUnitManager.GetUnitTempletBase(ids[index]), true, null);
    }

    void FillOperator(ZVCUIOperatorSelectListSlot card, int index)
    {
        Prepare(card);
        card.SetDataForBan(ZVCOperatorUtil.GetDummyOperator(ids[index]), true, null);
        card.SetSlotSelectState(ZVCUIUnitSelectList.eUnitSlotSelectState.NONE);
    }

    void Prepare(ZVCUIUnitSelectListSlotBase card)
    {
        card.SetBanDataType(list ?? BAN_DATA_TYPE.FINAL);
        card.SetEnableShowUpUnit(showsBoosts);
        card.SetEnableShowBan(list is not null);
    }
}
