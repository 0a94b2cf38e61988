namespace Veltrane.Client;

static class MissionSprites
{
    public const string Bundle = "ab_ui_zvm_ui_mission_sprite";
    public const string GuideBundle = "ui_mission_guide_sprite";

    /// <summary>A table may also name a picture of another bundle, as <c>bundle@NAME</c>.</summary>
    public static Sprite? Get(string name, string bundle = Bundle) =>
        name.Length == 0 ? null : ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(bundle, name, tryParseAssetName: true);
}
