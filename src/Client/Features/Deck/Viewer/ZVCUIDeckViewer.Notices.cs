using static Veltrane.Model.ZVMUserData;

namespace Veltrane.Client;

// Changes that were made elsewhere, such as on a unit's own screen.
public sealed partial class ZVCUIDeckViewer
{
    public override void OnInventoryChange(ZVMItemMiscData itemData) => m_ZVCDeckViewSide.UpdateCostUI(itemData);

    public override void OnCompanyBuffUpdate(ZVMUserData userData)
    {
        if (IsDungeonAtkReadyScen(Mode) && CheckUseCost() && ReadyScene?.GetStageTemplet() is { } stage)
        {
            m_ViewerOptions.CostItemCount = stage.EntryCost();
            UpdateEnterLimitUI();
        }

        UpdateDeckReadyState();
    }

    public override void OnDeckUpdate(ZVMDeckIndex deckIndex, ZVMDeckData deckData)
    {
        m_ZVCDeckViewList.UpdateDeckState();
        if (!IsSupportMenu())
        {
            SelectCurrentDeck();
        }
    }

    public override void OnEquipChange(eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem)
    {
        if (eType == eChangeNotifyType.Update && Illust.GetUnitData() is { } unit && unit.EquipItemUids.Contains(equipUID))
        {
            SelectCurrentDeck();
        }
    }

    public override void OnUnitUpdate(eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        if (eEventType != eChangeNotifyType.Update)
        {
            UnitList.InvalidateSortData(eUnitType);
        }
        else if (ZVMArmyData?.GetUnitOrShipFromUID(uid) is { } unit && !IsSupportMenu())
        {
            m_ViewerOptions.DeckIndex = m_SelectDeckIndex;
            Grid.UpdateUnit(unit, m_ViewerOptions);
            SetShipSlotData();
            m_ZVCDeckViewSide.UpdateUnitData(unit);
            Illust.UpdateUnit(unit);
            UnitList.UpdateSlot(unit);
        }

        UpdateDeckOperationPower();
    }

    public override void OnOperatorUpdate(eChangeNotifyType eEventType, long uid, ZVMOperator? operatorData)
    {
        if (eEventType != eChangeNotifyType.Update)
        {
            UnitList.InvalidateSortData(ZVM_UNIT_TYPE.NUT_OPERATOR);
        }
        else if (operatorData is not null && !IsSupportMenu())
        {
            // The one who has changed need not be this deck's.
            UpdateOperator(Deck.Operator);
            m_ZVCDeckViewSide.UpdateOperatorData(operatorData);
            Illust.UpdateOperator(operatorData);
            UnitList.UpdateSlot(operatorData);
        }

        UpdateDeckOperationPower();
    }
}
