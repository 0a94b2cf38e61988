namespace Veltrane.Model;

/// <summary>The fixed numbers and names of the game that no table changes, by topic.</summary>
public static partial class ZVMConst
{
    public const int MAX_AUTO_SUPPLY_ACCUMULATE_MINUTES = 480;

    /// <summary>Reports each fixed item that the item table lacks.</summary>
    public static void Validate()
    {
        CheckItem(Unit.ContractDocumentId, "채용계약서");
        CheckItem(Unit.PermanentContractDocumentId, "종신고용서");
        CheckItem(Unit.ContractInstantCouponId, "긴급채용쿠폰");
        CheckItem(Unit.ContractMilesageItemId, "특별채용권");
        CheckItem(Unit.ShipContractDoc, "함선건조권");
        CheckItem(Account.NicknameChangeItemId, "닉네임변경권");
        CheckItem(ZVMMain.IMI_ASYNC_PVP_TICKET, "전략전 티켓");
    }

    static void CheckItem(int itemId, string name)
    {
        if (ZVMItemManager.GetItemMiscTempletByID(itemId) is null)
        {
            Log.ErrorAndExit($"{name} id가 올바르지 않음. id:{itemId}");
        }
    }
}
