namespace Veltrane.Client;

/// <summary>A download on a screen of its own.</summary>
public sealed class ZVCUIPatcher : ZVCUIBase
{
    public const string ASSET_BUNDLE_NAME = "ab_ui_patch";
    public const string UI_ASSET_NAME = "ZVM_UI_PATCH";

    static ZVCUIManager.LoadedUIData? s_LoadedUIData;

    public Label? m_lbAppVersion;
    public SceneObject? m_objBackgroundDownloadNotice;
    public Label? m_lbDownloadProgress;
    public Slider? m_slProgress;

    public static bool IsInstanceOpen => s_LoadedUIData is { IsUIOpen: true };

    public static bool IsInstanceLoaded => s_LoadedUIData is { IsLoadComplete: true };

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "패치";

    public static ZVCUIManager.LoadedUIData OpenNewInstanceAsync()
    {
        if (!ZVCUIManager.IsValid(s_LoadedUIData))
        {
            s_LoadedUIData = ZVCUIManager.OpenNewInstanceAsync<ZVCUIPatcher>(
                ASSET_BUNDLE_NAME,
                UI_ASSET_NAME,
                ZVCUIManager.eUIBaseRect.UIFrontCommon
            );
        }

        return s_LoadedUIData!;
    }

    public static ZVCUIPatcher? GetInstance() => IsInstanceLoaded ? s_LoadedUIData!.GetInstance<ZVCUIPatcher>() : null;

    public void Open()
    {
        Object.Show();
        SetLabelText(
            m_lbAppVersion,
            $"Veltrane {ZVCUtilString.GetAppVersionText()}({ZVCUtilString.ProtocolVersion}/{ZVMDataVersion.DataVersion})"
        );
        m_objBackgroundDownloadNotice?.SetActive(ZVCPatchDownloader.Instance is { BackgroundDownloadAvailble: true });
        UIOpened();
    }

    public void SetDownloadPercent(float percent)
    {
        SetLabelText(m_lbDownloadProgress, $"{(int)(percent * 100)}%");
        m_slProgress?.Value = percent;
    }

    public override void CloseInternal() => Object.Hide();

    protected override void OnFrame()
    {
        if (ZVCPatchDownloader.Instance is { } downloader)
        {
            SetDownloadPercent(downloader.DownloadPercent);
        }
    }
}
