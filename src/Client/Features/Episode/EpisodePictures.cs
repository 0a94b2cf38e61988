using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>The pictures of episodes and stages.</summary>
static class EpisodePictures
{
    const string ThumbnailBundle = "AB_UI_ZVM_UI_OPERATION_EP_THUMBNAIL";
    const string MapPrefix = "AB_MAP_";

    /// <summary>What a locked picture is multiplied with.</summary>
    public static readonly Color Dimmed = new(0.42f, 0.45f, 0.55f);

    extension(ZVMEpisodeTemplet episode)
    {
        public Sprite? Thumbnail => GetOrLoadAssetResource<Sprite>(ThumbnailBundle, $"EP_THUMBNAIL_{episode.m_EPThumbnail}");

        public void PreloadThumbnail() => LoadAssetResourceTemp<Sprite>(ThumbnailBundle, $"EP_THUMBNAIL_{episode.m_EPThumbnail}");
    }

    extension(ZVMStageTemplet stage)
    {
        /// <summary>The portrait of whoever stands for it.</summary>
        public Sprite? Icon => Find("AB_INVEN_ICON_UNIT", "INVEN_ICON_", IconName(stage));

        /// <inheritdoc cref="get_Icon"/>
        public Sprite? FaceCard => Find("AB_UNIT_FACE_CARD", "FACE_CARD_", IconName(stage));

        /// <summary>A view of where it is fought; the company's office for a stage that is only told.</summary>
        public Sprite? Still => PlaceStill(PlaceOf(stage));

        /// <summary>The same place, small.</summary>
        public Sprite? Vignette => Find(Operations.SpriteBundle, "PLACE_", PlaceOf(stage));
    }

    static Sprite? PlaceStill(string place) => Find($"AB_UI_ZVM_UI_CUTSCEN_BG_{place}", "AB_UI_ZVM_UI_CUTSCEN_BG_", place);

    static string IconName(ZVMStageTemplet stage) =>
        stage.PhaseTemplet?.Icon ?? stage.DungeonTempletBase?.m_DungeonIcon ?? stage.WarfareTemplet?.m_WarfareIcon ?? "";

    static string PlaceOf(ZVMStageTemplet stage) =>
        stage.Dungeons.LastOrDefault()?.m_DungeonMapStrID is { } map && map.StartsWith(MapPrefix, StringComparison.Ordinal)
            ? map[MapPrefix.Length..]
            : "OFFICE";

    static Sprite? Find(string bundle, string prefix, string name) =>
        name.Length > 0 && ZVCAssetResourceManager.IsAssetExists(bundle, prefix + name, loadUnloadedBundle: true)
            ? GetOrLoadAssetResource<Sprite>(bundle, prefix + name)
            : null;
}
