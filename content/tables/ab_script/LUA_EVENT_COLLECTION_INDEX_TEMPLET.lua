-- Events with a screen of their own, one at a time.
EVENT_COLLECTION_INDEX_TEMPLET = {
    {
        EventID = 1, OpenTag = "COLLECTION_EVENT", DateStrID = "INTERVAL_THIS_MONTH",
        EventBannerStrID = "EVENT_CITY_LIGHTS", EventBannerTitleStrID = "SI_SHOP_TAB_FESTIVAL", BgmAssetID = "", BgmVolume = 100,
        EventContractID = 102, CollectionMergeID = 1, EventCollectionGroupID = 1, EventMissionTabID = { 20 }, EventMissionAllClearTabID = 0,
        ShopShortCutType = "SHORTCUT_SHOP", ShopShortCut = "TAB_EVENT",
        EventPrefabID = "", EventContractPrefabID = "", EventContractAnimationPrefabID = "", EventResultPrefabID = "",
        EventMissionPrefabID = "", EventMissionSlotPrefabID = "", EventMergePrefabID = "", EventMergeResultPrefabID = "",
        EventCollectionPrefabID = "", EventCollectionSlotPrefabID = "", EventShopPrefabID = "",
    },
}
