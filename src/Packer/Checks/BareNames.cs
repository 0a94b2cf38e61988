/*
 * Turns bare names in table cells into the asset names that the code would build from them, and
 * tells which of those the content lacks. Assets maps a column to a pattern; Missing walks one
 * row, puts each cell into its column's pattern and asks CheckedContent for the result. A pattern
 * with an @ names both bundle and asset, while one without is looked up by asset name across the
 * bundles. Nothing is kept between rows, so another column needs just its entry in Assets.
 */
namespace Veltrane.Packer;

/// <summary>
/// The columns whose pictures, layouts, sounds and cutscenes the code finds by a name alone, or by a part of it. A player would only miss one
/// where it is due.
/// </summary>
static class BareNames
{
    /// <summary>What the code makes of a value, which stands for the asterisk. Without a bundle: it depends on the row.</summary>
    static readonly Dictionary<string, string> Assets = new()
    {
        ["BACKGROUND_FILENAME"] = "ab_ui_dive_backdrop@*",
        ["BgmAssetID"] = "ab_music/*@*",
        ["BTAsset"] = "ab_ui_office_bt@*",
        ["DIVE_BOSS_AFTER_CUTSCENE"] = "ab_script_cutscene@*",
        ["DIVE_BOSS_BEFORE_CUTSCENE"] = "ab_script_cutscene@*",
        ["DIVE_ENTER_CUTSCENE"] = "ab_script_cutscene@*",
        ["DIVE_START_CUTSCENE"] = "ab_script_cutscene@*",
        ["EventBannerStrID"] = "ab_ui_zvm_ui_lobby_texture@*",
        ["EventCollectionSlotPrefabID"] = "*",
        ["EventContractAnimationPrefabID"] = "*@*",
        ["EventMergeResultPrefabID"] = "*@*",
        ["EventMissionSlotPrefabID"] = "*",
        ["EventPrefabID"] = "*@*",
        ["EventResultPrefabID"] = "*@*",
        ["GroupIconName"] = "ab_inven_icon_fnc_theme@*",
        ["GUIDE_IMAGE_PATH"] = "ab_ui_guide@*",
        ["ICON_PATH"] = "ab_ui_zvm_ui_world_map_renewal_building_icon@*",
        ["m_ArtifactMiscIconName"] = "ab_ui_zvm_ui_world_map_dive_artifact@*",
        ["m_Background_Music"] = "ab_music/*@*",
        ["m_Background_Prefab"] = "*@*",
        ["m_BadgeFrameImg"] = "ab_ui_zvm_ui_consortium_mark@*",
        ["m_BadgeMarkImg"] = "ab_ui_zvm_ui_consortium_mark@*",
        ["m_BCondInfoIcon"] = "ab_ui_zvm_ui_common_bc@*",
        ["m_BCondMapStrID"] = "ab_fx_env@*",
        ["m_BCondWarfareIcon"] = "ab_ui_zvm_ui_warfare@*",
        ["m_BGFileName"] = "*",
        ["m_BGThumbnailFileName"] = "ab_ui_zvm_ui_collection_thumbnail@*",
        ["m_BoardBackgroundImg"] = "ab_ui_zvm_ui_leader_board_bg@*",
        ["m_CardImage"] = "ab_ui_zvm_ui_shop_img@*",
        ["m_CompanyBuffIcon"] = "ab_ui_zvm_ui_common_eventbuff_icon@*",
        ["m_CompanyBuffItemIcon"] = "ab_inven_icon_item_misc@AB_INVEN_*",
        ["m_CoverIllust"] = "*@*",
        ["m_CutscenePurchase"] = "ab_script_cutscene@*",
        ["m_CutsceneLifetime_End"] = "ab_script_cutscene@*",
        ["m_CutsceneLifetime_Start"] = "ab_script_cutscene@*",
        ["m_DonateImgFileName"] = "ab_ui_zvm_ui_consortium_texture@*",
        ["m_DungeonIcon"] = "ab_inven_icon_unit@INVEN_ICON_*",
        ["m_EmoticonaIconName"] = "ab_ui_zvm_ui_emoticon_icon@AB_UI_ZVM_UI_EMOTICON_ICON_*",
        ["m_EmoticonAssetName"] = "*",
        ["m_EmoticonSound"] = "ab_sound@AB_FX_UI_EMOTICON_*",
        ["m_EPThumbnail"] = "EP_THUMBNAIL_*",
        ["m_EquipSetIcon"] = "ab_ui_zvm_ui_common_equip_set_icon@*",
        ["m_EventBannerPrefabName"] = "*",
        ["m_EventPointColorName"] = "ab_ui_zvm_ui_world_map_renewal_event_thumbnail@*",
        ["m_EventTabImage"] = "ab_ui_zvm_ui_event_texture@*",
        ["m_FaceCardName"] = "ab_unit_face_card@*",
        ["m_HitSoundName"] = "ab_sound@*",
        ["m_IconName"] = "ab_unit_game_zvm_unit_sprite@*",
        ["m_Image"] = "ab_ui_zvm_ui_contract_v2_tab_bg@*",
        ["m_InvenIconName"] = "ab_inven_icon_unit@*",
        ["m_ItemEquipIconName"] = "ab_inven_icon_item_equip@AB_INVEN_ICON_IQI_EQUIP_*",
        ["m_ItemMiscIconName"] = "AB_INVEN_*",
        ["m_LobbyIconName"] = "ab_ui_zvm_ui_lobby_sprite@*",
        ["m_MainBannerFileName"] = "*",
        ["m_MiniMapFaceName"] = "ab_unit_mini_map_face@*",
        ["m_MissionIcon"] = "AB_UI_*",
        ["m_MoldIconName"] = "AB_INVEN_*",
        ["m_MoldTabIconName"] = "ab_ui_zvm_ui_factory_sprite@*",
        ["m_MusicName"] = "ab_music/*@*",
        ["m_OperSkillIcon"] = "ab_ui_tactical_command_icon@*",
        ["m_PhaseIcon"] = "ab_inven_icon_unit@INVEN_ICON_*",
        ["m_PrefabName"] = "ab_ui_zvm_ui_attendance@*",
        ["m_PrefabStr"] = "AB_UNIT_ILLUST_*",
        ["m_PVPMusicName"] = "ab_music/*@*",
        ["m_RaidBossFaceCardName"] = "ab_unit_face_card@*",
        ["m_RaidBossSDName"] = "*@*",
        ["m_SeasonBgPrefabName"] = "*@*",
        ["m_ShipSkillIcon"] = "ab_ui_ship_skill_icon@*",
        ["m_SoundName"] = "ab_sound@*",
        ["m_SpineIllustName"] = "*@*",
        ["m_SpineSDName"] = "*@*",
        ["m_Stage_Viewer_Prefab"] = "*@*",
        ["m_StageCharStr"] = "*@*",
        ["m_TCEffectSound"] = "ab_sound@*",
        ["m_TCIconName"] = "ab_ui_tactical_command_icon@*",
        ["m_TeamABubbleHappy"] = "ab_ui_zvm_ui_event_race_bubble@*",
        ["m_TeamABubbleSad"] = "ab_ui_zvm_ui_event_race_bubble@*",
        ["m_TeamBBubbleHappy"] = "ab_ui_zvm_ui_event_race_bubble@*",
        ["m_TeamBBubbleSad"] = "ab_ui_zvm_ui_event_race_bubble@*",
        ["m_ThumbnailImg"] = "ab_ui_zvm_ui_shop_thumbnail@*",
        ["m_UnitSkillIcon"] = "ab_ui_unit_skill_icon@*",
        ["m_VoiceFileName"] = "*",
        ["m_WarfareBG_Playing"] = "ab_ui_zvm_ui_warfare_texture@*",
        ["m_WarfareBG_Stop"] = "ab_ui_zvm_ui_warfare_texture@*",
        ["m_WarfareBGM"] = "ab_music/*@*",
        ["m_WarfareIcon"] = "ab_inven_icon_unit@INVEN_ICON_*",
        ["m_WorldMapMissionThumbnailFile"] = "ab_ui_zvm_ui_world_map_renewal_mission_thumbnail@*",
        ["PALACE_BATTLE_IMG"] = "ab_unit_face_card@*",
        ["PlayBGM"] = "ab_music/*@*",
        ["PointExchangeBannerID"] = "ab_ui_zvm_ui_lobby_texture@*",
        ["PointExchangeBannerTitleID"] = "ab_ui_zvm_ui_lobby_texture@*",
        ["PointExchangePrefabID"] = "*@*",
        ["STAGE_MUSIC_NAME"] = "ab_music/*@*",
        ["THUMBNAIL"] = "ab_ui_zvm_ui_world_map_renewal_event_thumbnail@*",
        ["TouchSound"] = "ab_sound@*",
        ["UI_BossFaceCard"] = "ab_unit_face_card@*",
        ["UI_BossFaceSlot"] = "ab_ui_zvm_ui_fierce_battle_boss_thumbnail@*",
        ["WORLDMAP_EVENT_SD"] = "*",
    };

    /// <summary>
    /// Yields the cell's own text and a message for every asset that is not found, and nothing when
    /// the names all exist. It is an iterator: the lookups run while the caller enumerates, so a
    /// result that nobody walks through checks nothing, and walking it twice does the work twice.
    /// </summary>
    public static IEnumerable<(string Text, string Message)> Missing(ScriptRow row, CheckedContent content)
    {
        // Columns without an entry in Assets are passed over silently, and the keys are compared
        // with case, so a misspelt key there turns its check off instead of failing. Empty cells
        // name nothing, and FollowLobby is exempt in whatever column it stands. TryGetValue comes
        // last in the condition, so pattern is set whenever the loop gets past it.
        foreach (var (column, text) in row.Columns)
        {
            // A name that gives its bundle, as in "bundle@asset", is checked with all the others.
            if (text is "" or ZVCScenMusicData.FollowLobby || text.Contains('@') || !Assets.TryGetValue(column, out var pattern))
            {
                continue;
            }

            var asset = pattern.Replace("*", text);
            // The text holds no @ by now, so the pattern alone decides how many parts there are:
            // two ask for that asset in that bundle, one asks whether any bundle has it. Both
            // lookups ignore case, and neither looks at the asset's type: a pass says that
            // something has this name, not of what kind it is.
            if (!(asset.Split('@') is [var bundle, var name] ? content.Has(bundle, name) : content.Has(asset)))
            {
                // The message shows the filled-in name, because that is what has to exist, and the
                // first item is the cell as written. The loop goes on afterwards, so one row can
                // yield several, even for the same text in two columns.
                yield return (text, $"There is no asset {asset}");
            }
        }
    }
}
