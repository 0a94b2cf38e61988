/*
 * Creates the patcher from its layout and gives it texts and a progress by hand, so no download is
 * needed.
 */
namespace Veltrane.Gallery;

/// <summary>A download half way through.</summary>
sealed class PatchPage : GalleryPage
{
    public override string Name => "PATCH";

    public override void Show(SceneObject stage)
    {
        var patcher = AssetSource.Load<Layout>(PatchScene.Bundle, "PATCHER")!.Create(stage).GetComponent<ZVCPatcher>()!;
        patcher.NoticeText = ZVCStringTable.GetString("SI_DP_PATCHER_DOWNLOADING");
        patcher.lbIntegrityCheck?.Text = ZVCStringTable.GetString("SI_DP_PATCHER_CHECK_FILES");
        // 423 of 1000 is a progress of 42.3 percent.
        patcher.OnFileDownloadProgressTotal(423, 1000);
    }
}
