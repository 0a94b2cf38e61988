namespace Veltrane.Client;

/// <summary>Rooms and floors are bought in the same way.</summary>
static class OfficeSpaceExtensions
{
    extension(ZVMOfficeSpace space)
    {
        /// <summary>What the room or floor waits for, in words.</summary>
        public string ConditionText =>
            space.HasUnlockType ? ZVCContentManager.MakeUnlockConditionString(space.Condition, bSimple: false) : "";

        public string PriceText => space.PriceItem is { } item ? $"{space.Price:#,##0} {item.GetItemName()}" : "";

        UnlockInfo Condition => new(space.UnlockReqType, space.UnlockReqValue);

        /// <summary>Nothing but its price stands in the way, also not for those who may do everything.</summary>
        public bool IsWithinReachOf(ZVMUserData? user) =>
            !space.HasUnlockType || ZVMContentUnlockManager.IsContentUnlocked(user, space.Condition, ignoreSuperUser: true);

        public void AskToBuy(string question, Action buy)
        {
            var title = ZVCStringTable.GetString("SI_DP_UNLOCK");
            if (space.PriceItem is { } item)
            {
                ZVCPopupResourceConfirmBox.Instance?.Open(title, question, item.m_ItemMiscID, space.Price, buy, showResource: true);
            }
            else
            {
                ZVCPopupOKCancel.OpenOKCancelBox(title, question, () => buy());
            }
        }
    }
}
