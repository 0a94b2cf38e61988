namespace Veltrane.LocalServer;

/// <summary>The factory, and each of its trades, opens as the company grows.</summary>
static class FactoryDoor
{
    /// <summary>Refuses a player for whom the factory or that trade is still closed.</summary>
    public static void Pass(Player player, ContentsType trade) =>
        RefusedException.Unless(
            player.User.IsSuperUser()
                || ZVMTempletContainer<ZVMContentUnlockTemplet>
                    .Values.Where(lockUp => lockUp.m_eContentsType == ContentsType.BASE_FACTORY || lockUp.m_eContentsType == trade)
                    .All(lockUp => ZVMContentUnlockManager.IsContentUnlocked(player.User, lockUp.m_UnlockInfo)),
            ZVM_ERROR_CODE.NEC_FAIL_INVALID_CONTENT_UNLOCK
        );
}
