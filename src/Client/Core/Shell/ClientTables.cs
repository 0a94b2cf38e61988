using static Veltrane.Model.TableFiles;

namespace Veltrane.Client;

/// <summary>The tables that only screens read. They load after the shared ones, and none of those may need them.</summary>
public static class ClientTables
{
    public static void Load()
    {
        ZVMItemManager.LoadFromLua_Item_Mold_Tab("LUA_ITEM_MOLD_TAB");
        Rows(ZVCContractCategoryTemplet.LoadFromLUA, "LUA_CONTRACT_CATEGORY", "CONTRACT_CATEGORY");
        ZVCNewsManager.LoadFromLua();
        ZVCFilterManager.LoadFromLua();
        ZVCTutorialManager.LoadFromLua();
        Rows(ZVCCollectionVoiceTemplet.LoadFromLUA, "LUA_COLLECTION_VOICE_TEMPLET", "COLLECTION_VOICE_TEMPLET");
        ZVCLobbyIconTemplet.LoadFromLua();
        Rows(ZVCShopBannerTemplet.LoadFromLUA, "LUA_SHOP_BANNER_TEMPLET", "SHOP_BANNER_TEMPLET");
        ZVCShopCategoryTemplet.Load();
        ZVCEventMissionTemplet.LoadFromLua();
        ZVCBackgroundTemplet.LoadFromLua();
        ZVCLoginCutSceneManager.LoadFromLua();
        Rows(ZVCMovieCaptionTemplet.LoadFromLUA, "LUA_MOVIE_CAPTION_TEMPLET", "MOVIE_CAPTION_TEMPLET");
        ZVCLoadingScreenManager.LoadFromLua();
        Rows(ZVCStatInfoTemplet.LoadFromLUA, "LUA_STAT_INFO_TEMPLET", "STAT_INFO_TEMPLET");
        ZVCStatInfoTemplet.MakeGroups();
        ZVCVoiceActorNameTemplet.LoadFromLua();
        ZVCVoiceActorStringTemplet.LoadFromLua();
        ZVCItemDropInfoTemplet.LoadFromLua();
        Rows(ZVCMonsterTagTemplet.LoadFromLUA, "LUA_MONSTER_TAG_TEMPLET", "MONSTER_TAG");
        Rows(ZVCMonsterTagInfoTemplet.LoadFromLUA, "LUA_MONSTER_TAG_INFO_TEMPLET", "MONSTER_TAG_INFO");
        ZVCBGMInfoTemplet.LoadFromLua();
    }

    /// <summary>The managers that build their lists from the joined tables.</summary>
    public static void Initialize()
    {
        ZVCDiveManager.Initialize();
        ZVCLeaderBoardManager.Initialize();
        ZVCGuildManager.Initialize();
        ZVCChatManager.Initialize();
        ZVCUnitMissionManager.Init();
    }

    /// <summary>For the content check: the tables that the game reads only when it first needs them.</summary>
    public static void LoadLateOnes()
    {
        LateShopTables.Check();
        ZVCShopFeaturedTemplet.LoadOnce();
        ZVCShopCustomTabTemplet.LoadOnce();
        ZVCSoundManager.LoadFromLUA("LUA_SCEN_MUSIC");
        ZVCUIVoiceManager.Init();
        NegotiationTalk.LoadFromLua();
        ZVCGameEventManager.GetEventTempletList(0);
        ZVCThemeGroupTemplet.Load();
        ZVMEventRaceTemplet.Load();
        ZVCGuideManualTemplet.LoadFromLua();
        ZVCGuideTemplet.LoadFromLua();
        ZVCAnimationEventManager.LoadFromLua();
        ZVCOfficeManager.LoadTemplets();
        ZVCOfficeFurnitureInteractionTemplet.LoadFromLua();
        ZVCOfficeUnitInteractionTemplet.LoadFromLua();
        ZVCCollectionManager.Init();
        ZVCDescMgr.Init();
        ZVCEventRaceAnimationManager.LoadFromLua();
        foreach (var npc in Enum.GetValues<NPC_TYPE>())
        {
            ZVCUINPCBase.GetNPCTempletDic(npc);
        }

        Rows(ZVMPvpNpcBotTemplet.LoadFromLUA, "LUA_PVP_NPC_BOT", "PVP_NPC_BOT");
    }
}
