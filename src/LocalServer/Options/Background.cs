namespace Veltrane.LocalServer;

/// <summary>Who stands on the player's home screen, and where.</summary>
sealed class Background : Feature
{
    const int Places = 6;

    public Background(GameServer server)
        : base(server) => Change<ZVMPacket_BACKGROUND_CHANGE_REQ>(ChangeTo);

    /// <summary>A ship that stood at home may have been taken apart since: its place is empty, and the others stay.</summary>
    static ZVMPacket_BACKGROUND_CHANGE_ACK ChangeTo(Player player, ZVMPacket_BACKGROUND_CHANGE_REQ request)
    {
        if (
            request.backgroundInfo is not { } background
            || background.unitInfoList.Count > Places
            || !HasPlace(player.User, background.backgroundItemId)
            || !background.unitInfoList.TrueForAll(IsSound)
        )
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_BACKGROUND_INFO);
        }

        foreach (var gone in background.unitInfoList.Where(unit => !IsOwned(player.User.m_ArmyData, unit.unitUid)))
        {
            gone.unitUid = 0;
        }

        player.User.backGroundInfo = background;
        return new() { backgroundInfo = background };
    }

    static bool IsSound(ZVMBackgroundUnitInfo? unit) =>
        unit is not null
        && Enum.IsDefined(unit.unitType)
        && float.IsFinite(unit.unitSize)
        && float.IsFinite(unit.unitPosX)
        && float.IsFinite(unit.unitPosY);

    static bool IsOwned(ZVMArmyData army, long uid) => army.GetUnitOrShipFromUID(uid) is not null || army.IsHaveOperatorFromUID(uid);

    static bool HasPlace(ZVMUserData user, int itemId) =>
        itemId is 0 or ZVMConst.Background.defaultID
        || (
            ZVMItemManager.GetItemMiscTempletByID(itemId)?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_BACKGROUND && user.CheckPrice(1, itemId)
        )
        || user.OfficeData.GetInteriorCount(itemId) > 0;
}
