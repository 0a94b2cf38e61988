namespace Veltrane.Client;

public static class EventTabs
{
    extension(ZVMEventTabTemplet tab)
    {
        /// <summary>Open for the player, and on a platform that can show it.</summary>
        public bool IsAvailable =>
            tab.IsOpenFor(ZVCScenManager.CurrentUserData())
            && tab switch
            {
                { HasDateLimit: true, m_UnlockInfo.eReqType: STAGE_UNLOCK_REQ_TYPE.SURT_RETURN_USER } => true,
                // Gone with its offer, which the player may have used up.
                { m_EventType: ZVM_EVENT_TYPE.CONTRACT } when int.TryParse(tab.m_ShortCut, out var id) =>
                    ZVCContractDataMgr.Current.CheckOpenCond(ContractTempletBase.FindBase(id)),
                { m_EventBannerPrefabName: "EVENT_AP_PROMO_01" } => ZVCDefineManager.DEFINE_IOS,
                { m_EventBannerPrefabName: "EVENT_S_FOLLOW_WECHAT_01" } => ZVCPublisherModule.Marketing.IsEnableWechatFollowEvent(),
                _ => true,
            };

        public string GetTitle() => ZVCStringTable.GetString(tab.m_EventTabDesc);
    }
}
