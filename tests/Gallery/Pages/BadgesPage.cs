namespace Veltrane.Gallery;

/// <summary>The badge of every league.</summary>
sealed class BadgesPage : GalleryPage
{
    public override string Name => "BADGES";

    public override void Show(SceneObject stage)
    {
        for (var tier = LEAGUE_TIER_ICON.LTI_BRONZE; tier <= LEAGUE_TIER_ICON.LTI_CHALLENGER; tier++)
        {
            var badge = AssetSource.Load<Layout>("kit", "LEAGUE_TIER")!.Create(stage);
            badge.AnchoredPosition = new(((int)tier - 4.5f) * 180, 100);
            badge.GetComponent<ZVCUILeagueTier>()!.SetUI(tier, ((int)tier % 3) + 1);
        }

        AssetSource.Load<Layout>("kit", "GUILD_BADGE")!.Create(stage).AnchoredPosition = new(0, -120);
    }
}
