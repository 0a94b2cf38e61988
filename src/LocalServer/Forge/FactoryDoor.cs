namespace Veltrane.LocalServer;

/// <summary>The factory, and each of its trades, opens as the company grows.</summary>
static class FactoryDoor
{
    /// <summary>Refuses a player for whom the factory or that trade is still closed.</summary>
    public static void Pass(Player player, ContentsType trade) =>
        RefusedException.Unless(
            player.HasOpened(ContentsType.BASE_FACTORY) && player.HasOpened(trade),
            ZVM_ERROR_CODE.NEC_FAIL_INVALID_CONTENT_UNLOCK
        );
}
