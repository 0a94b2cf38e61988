using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>What a player needs to enter any stage.</summary>
public static class StageEntry
{
    /// <summary>Whether there is room for what a battle may give. Battles give no ships, so those only must not be too many already.</summary>
    public static ZVM_ERROR_CODE CheckRoom(ZVMUserData? user) =>
        user is null ? NEC_FAIL_USER_DATA_NULL
        : !user.m_ArmyData.CanGetMoreUnit(1) ? NEC_FAIL_ARMY_FULL
        : !user.m_ArmyData.CanGetMoreShip(0) ? NEC_FAIL_SHIP_FULL
        : !user.m_InventoryData.CanGetMoreEquipItem(1) ? NEC_FAIL_EQUIP_ITEM_FULL
        : !user.m_ArmyData.CanGetMoreOperator(1) ? NEC_FAIL_OPERATOR_FULL
        : !user.m_ArmyData.CanGetMoreTrophy(1) ? NEC_FAIL_TROPHY_FULL
        : NEC_OK;

    /// <summary>Of the stage's entry item, after the company's buffs.</summary>
    public static int GetCost(ZVMUserData user, ZVMStageTemplet stage)
    {
        var cost = stage.m_StageReqItemCount;
        if (stage.m_StageReqItemID == ZVMMain.IMI_ZERODUZE)
        {
            ZVCCompanyBuff.SetDiscountOfZeroduzeInEnteringDungeon(user.m_companyBuffDataList, ref cost);
        }

        return cost;
    }
}
