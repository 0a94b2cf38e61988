namespace Veltrane.Packer;

/// <summary>
/// The columns that name an item, without their numbers. Those of rewards are missing here: a type stands beside them. Where a column
/// means something else in another table, it has its own before it.
/// </summary>
static class ItemColumns
{
    /// <summary>What players pay with it, or need it for.</summary>
    public static readonly string[] Taking =
    [
        "ConsumeRequireItemID",
        "CorePassPlusPriceID",
        "CorePassPriceID",
        "DiveStormCostMiscId",
        "EQUIP_PRESET_EXPAND_COST_ITEM_ID",
        "IEP_IMPRINT_COST_ITEM_ID",
        "IEP_RE_IMPRINT_COST_ITEM_ID",
        "ItemId",
        // A drink is mixed, and then served.
        "LUA_EVENT_BAR_TEMPLET.RewardItemID",
        "LUA_LIMITBREAK_SUBSTITUTE_ITEM.m_ItemID",
        "m_BingoTryItemID",
        "m_DonateRequireItemID",
        "m_LevelupMaterialItemID",
        "m_MaterialID",
        "m_MissionRefreshReqItemID",
        "m_PrecisionReqItem",
        "m_PriceItemID",
        "m_RaceTryItemID",
        "m_RandomSetReqItemID",
        "m_RearmUseItemID",
        "m_ShipBuildMaterialID",
        "m_SingleTryRequireItemID",
        "m_StageReqItemID",
        "m_UnlockItemID",
        "m_UpgradeReqtemID",
        "m_WelfareRequireItemID",
        "Material1_ItemID",
        "Material2_ItemID",
        "MaterialID",
        "ModuleReqItemID",
        "ModuleSlot1_LockItemID",
        "ModuleSlot2_LockItemID",
        "PassLevelUpMiscID",
        "PriceItemID",
        "RestoreLimitReqItemID",
        "ShipLimitBreakItemID",
        "STAGE_REQ_ITEM_ID",
        "StageReqItemID",
        "UseResourceId",
    ];

    public static readonly string[] Giving =
    [
        "ArtifactReturnItemId",
        "DiveStormRewardMiscId",
        "LUA_EVENT_BAR_TEMPLET.DeliveryRewardItemID",
        "LUA_EVENT_BAR_TEMPLET.RewardItemID",
        "m_ExtractBonusItemID",
        "m_OnExtractItemID",
        "m_OnExtractItemID_Contract",
        "m_OnRemoveItemID",
        "m_OnRemoveItemID_Contract",
    ];

    /// <summary>Where it is only shown or spoken of, or goes either way.</summary>
    public static readonly string[] Others =
    [
        "ITEM_ID",
        "LUA_CONTENTS_UNLOCK_TEMPLET.m_ItemID",
        "LUA_ITEM_DROP_LIST.ItemID",
        "LUA_PIECE_TEMPLET.m_PieceID",
        "m_ResourceTypeID",
        "m_ReturnPriceID",
        "MiscItemId",
        "RefundItemID",
        "UsePointID",
    ];
}
