/*
 * Gives every ICompany the same short ways to its user's army, stock and means, read afresh on
 * each call.
 */
namespace Veltrane.Bench;

static class Companies
{
    extension(ICompany company)
    {
        public ZVMArmyData Army => company.User.m_ArmyData;

        public long Held(int item) => company.User.m_InventoryData.GetCountMiscItem(item);

        // Compares with the count written in the stage itself.
        public bool CanPay(ZVMStageTemplet stage) => company.User.CheckPrice(stage.m_StageReqItemCount, stage.m_StageReqItemID);
    }
}
