namespace Veltrane.Client;

/// <summary>Follows a download that goes on behind the game, and leaves with it.</summary>
public sealed class ZVCUIOverlayPatchProgress : ZVCUIBase
{
    public const string ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_popup_ok_cancel_box";
    public const string UI_ASSET_NAME = "ZVM_UI_POPUP_DOWNLOAD";

    static ZVCUIOverlayPatchProgress? m_Instance;

    public Label? m_lbCurrentPercent;

    public static ZVCUIOverlayPatchProgress? Instance =>
        HasInstance
            ? m_Instance
            : m_Instance = ZVCUIManager
                .OpenNewInstance<ZVCUIOverlayPatchProgress>(
                    ASSET_BUNDLE_NAME,
                    UI_ASSET_NAME,
                    ZVCUIManager.eUIBaseRect.UIOverlay,
                    CleanupInstance
                )
                .GetInstance<ZVCUIOverlayPatchProgress>();

    public static bool HasInstance => m_Instance is { IsDestroyed: false };

    public static bool IsInstanceOpen => HasInstance && m_Instance!.IsOpen;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "Patch Progress Overlay";

    public static void CleanupInstance() => m_Instance = null;

    public static void CheckInstanceAndClose()
    {
        if (IsInstanceOpen)
        {
            m_Instance!.Close();
        }
    }

    public void Open()
    {
        Object.Show();
        UIOpened();
    }

    public override void CloseInternal() => Object.Hide();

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

    protected override void OnDestroyed() => CleanupInstance();
}
