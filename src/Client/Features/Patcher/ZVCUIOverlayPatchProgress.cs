namespace Veltrane.Client;

/// <summary>Follows a download that goes on behind the game, and leaves with it.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_DOWNLOAD", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIOverlayPatchProgress : SingleScreen<ZVCUIOverlayPatchProgress>
{
    public Label? m_lbCurrentPercent;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "Patch Progress Overlay";

    public void Open()
    {
        Object.Show();
        UIOpened();
    }

    protected override void OnFrame()
    {
        if (ZVCPatchDownloader.Instance is { } downloader)
        {
            SetLabelText(m_lbCurrentPercent, $"{(int)(downloader.DownloadPercent * 100)}%");
        }

        if (ZVCPatchDownloader.Instance is not { DownloadStatus: ZVCPatchDownloader.PatchDownloadStatus.Downloading })
        {
            Close();
        }
    }
}
