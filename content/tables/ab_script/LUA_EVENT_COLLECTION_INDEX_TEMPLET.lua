-- Events with a home of their own, one at a time. Each screen named here is a layout in a bundle of the same name.
EVENT_COLLECTION_INDEX_TEMPLET = {
    {
        EventID = 1, OpenTag = "COLLECTION_EVENT", DateStrID = "INTERVAL_THIS_MONTH",
        EventBannerStrID = "BANNER_LOOSE_PAPER", EventBannerTitleStrID = "SI_EVENT_LOOSE_PAPER_TITLE", BgmAssetID = "UI_EVENT", BgmVolume = 100,
        EventContractID = 105, CollectionMergeID = 1, EventCollectionGroupID = 1, EventMissionTabID = { 17 }, EventMissionAllClearTabID = 18,
        ShopShortCutType = "SHORTCUT_SHOP", ShopShortCut = "TAB_EVENT",
        EventPrefabID = "AB_UI_LOOSE_PAPER", EventContractPrefabID = "", EventContractAnimationPrefabID = "AB_UI_LOOSE_PAPER_DRAWER",
        EventResultPrefabID = "AB_UI_LOOSE_PAPER_GAIN", EventMissionPrefabID = "", EventMissionSlotPrefabID = "PAPER_MISSION",
        EventMergePrefabID = "", EventMergeResultPrefabID = "AB_UI_LOOSE_PAPER_MERGED",
        EventCollectionPrefabID = "", EventCollectionSlotPrefabID = "PAPER_GRADE", EventShopPrefabID = "",
    },
}
