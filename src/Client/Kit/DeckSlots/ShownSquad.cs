/*
 * Shows one squad on a row of unit cards, a ship picture and an operator slot. Each Show overload
 * takes another form of squad, but all go the same way: ShowFrame chooses between the squad and
 * the words for none, then ShowShip, ShowOperator and a loop over m_lstUnit fill the rest. The
 * cards set the number of places, so a squad's list may be shorter. Buttons are off on all cards,
 * as the squad is only looked at.
 */
using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>A squad as its owner shows it to others: eight faces, the ship and the operator. Without one it says so.</summary>
public sealed class ShownSquad : Component
{
    public SceneObject m_objSquad = null!;
    public List<ZVCDeckViewUnitSlot> m_lstUnit = [];
    public Image m_imgShip = null!;
    public ZVCUIOperatorDeckSlot m_operator = null!;
    public SceneObject m_objEmpty = null!;
    public Label m_lbEmpty = null!;

    public void Show(ZVMDummyDeckData? squad)
    {
        // ShowFrame has already answered false for null; the second test only lets the compiler
        // know that squad is there below.
        if (!ShowFrame(squad is not null, "SI_DP_FIREND_NO_EXIST_PVP_LOG") || squad is null)
        {
            return;
        }

        ShowShip(squad.GetShipUnitId());
        ShowOperator(squad.operatorUnit?.UnitId ?? 0, squad.operatorUnit?.UnitLevel ?? 0);
        foreach (var (place, slot) in m_lstUnit.Index())
        {
            // A place past the end of the list and one with unit ID 0 both become null, which
            // empties the card.
            slot.SetData(squad.List.ElementAtOrDefault(place) is { UnitId: > 0 } unit ? unit.ToUnitData(-1) : null, bEnableButton: false);
        }
    }

    /// <summary>The player's own, as it once fought: whoever has left since is an empty place.</summary>
    public void Show(ZVMEventDeckData? squad, ZVMArmyData army, string emptyKey)
    {
        if (!ShowFrame(squad is not null, emptyKey) || squad is null)
        {
            return;
        }

        var helper = army.GetOperatorFromUId(squad.m_OperatorUID);
        ShowShip(army.GetShipFromUID(squad.m_ShipUID)?.m_UnitID ?? 0);
        ShowOperator(helper?.id ?? 0, helper?.level ?? 0);
        foreach (var (place, slot) in m_lstUnit.Index())
        {
            slot.SetData(army.GetUnitFromUID(squad.GetUnitUID(place)), bEnableButton: false);
        }
    }

    /// <summary>Shows one of the player's own squads, as it is now.</summary>
    public void Show(ZVMDeckData squad, ZVMArmyData army)
    {
        var helper = army.GetOperatorFromUId(squad.m_OperatorUID);
        ShowFrame(isThere: true, "SI_DP_FIREND_NO_EXIST_PVP_LOG");
        ShowShip(army.GetShipFromUID(squad.m_ShipUID)?.m_UnitID ?? 0);
        ShowOperator(helper?.id ?? 0, helper?.level ?? 0);
        foreach (var (place, slot) in m_lstUnit.Index())
        {
            slot.SetData(army.GetUnitFromUID(squad.m_listDeckUnitUID.ElementAtOrDefault(place)), bEnableButton: false);
            // Has to follow SetData, which hides the leader mark and writes the cost of a unit
            // that does not lead.
            slot.SetLeader(place == squad.m_LeaderIndex, bEffect: false);
        }
    }

    /// <summary>Units that the owner keeps to himself are shown as such.</summary>
    public void Show(ZVMAsyncDeckData? squad)
    {
        // A ship or a single unit is enough: with ship ID 0 and units of ID 0 and 5 the squad is
        // shown, with nothing but zeros it is not.
        var isThere = squad is { ship.unitId: > 0 } || squad?.units.Exists(static unit => unit is { unitId: > 0 }) == true;
        if (!ShowFrame(isThere, "SI_PF_GAUNTLET_HAVE_NO_DEFENSE_DECK") || squad is null)
        {
            return;
        }

        ShowShip(squad.ship.unitId);
        ShowOperator(squad.operatorUnit?.id ?? 0, squad.operatorUnit?.level ?? 0);
        foreach (var (place, slot) in m_lstUnit.Index())
        {
            if (squad.units.ElementAtOrDefault(place) is { unitId: > 0 } unit)
            {
                var data = ZVMDungeonManager.MakeUnitDataFromID(unit.unitId, -1, unit.unitLevel, (short)unit.limitBreakLevel, unit.skinId);
                slot.SetData(data, bEnableButton: false);
            }
            else
            {
                // A missing, null or zero entry means a unit kept hidden here, not an empty place.
                slot.SetPrivate();
            }
        }
    }

    bool ShowFrame(bool isThere, string emptyKey)
    {
        m_objSquad.SetActive(isThere);
        m_objEmpty.SetActive(!isThere);
        m_lbEmpty.Text = ZVCStringTable.GetString(emptyKey);
        return isThere;
    }

    /// <summary>
    /// A ship ID of 0, or one without a picture, ends at the unknown ship, so no old picture stays.
    /// </summary>
    void ShowShip(int unitID) =>
        m_imgShip.Sprite =
            GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, ZVMUnitTempletBase.Find(unitID))
            ?? GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_DECK_VIEW_SPRITE", "ZVM_DECK_VIEW_SHIP_UNKNOWN");

    void ShowOperator(int unitID, int level)
    {
        if (ZVCOperatorUtil.IsHide())
        {
            m_operator.SetHide();
        }
        else
        {
            m_operator.SetData(ZVMUnitTempletBase.Find(unitID), level);
        }
    }
}
