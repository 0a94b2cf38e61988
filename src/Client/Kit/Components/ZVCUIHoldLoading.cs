using System.Numerics;

namespace Veltrane.Client;

/// <summary>The ring that fills where a button is held.</summary>
public sealed class ZVCUIHoldLoading : Component
{
    const string BUNDLE_NAME = "ab_ui_zvm_ui_popup_ok_cancel_box";
    const string ASSET_NAME = "ZVM_UI_POPUP_DETAIL_LOADING";

    /// <summary>Seconds until the ring is full where nobody says otherwise.</summary>
    const float FillTime = 0.5f;

    static ZVCUIHoldLoading? m_instance;

    float filled = 1;
    float fillTime = FillTime;

    public Image? m_imgRing;

    /// <summary>Loaded when it is first needed, and kept.</summary>
    public static ZVCUIHoldLoading? Instance
    {
        get
        {
            if (m_instance is null or { IsDestroyed: true })
            {
                var overlay = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIOverlay);
                m_instance = ZVCAssetResourceManager
                    .OpenInstance<Layout>(BUNDLE_NAME, ASSET_NAME, parent: overlay)
                    ?.m_Instant?.GetComponent<ZVCUIHoldLoading>();
                if (m_instance is null)
                {
                    Log.Error(ASSET_NAME + " 없음");
                }
            }

            return m_instance;
        }
    }

    public static bool IsOpen => m_instance is { IsDestroyed: false } ring && ring.Object.IsActive;

    /// <param name="touchPos">Screen pixels.</param>
    /// <param name="waitTime">Seconds until the ring is full; below 0: its own time.</param>
    public void Open(Vector2 touchPos, float waitTime)
    {
        if (Object.Parent is { } parent && ScreenPoints.TryToWorld(parent, touchPos, null, out var place))
        {
            Object.Position = place;
        }

        fillTime = waitTime > 0 ? waitTime : FillTime;
        filled = 0;
        ZVCUtil.SetImageFillAmount(m_imgRing, 0);
        Object.Show();
    }

    public bool IsPlaying() => filled < 1;

    public void Close() => Object.Hide();

    protected override void OnFrame()
    {
        filled = Math.Min(filled + (Time.Delta / fillTime), 1);
        ZVCUtil.SetImageFillAmount(m_imgRing, filled);
    }
}
