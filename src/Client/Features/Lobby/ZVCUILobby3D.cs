using System.Numerics;

namespace Veltrane.Client;

/// <summary>The back layer of the home screen: the player's characters in the place that he has chosen, and the menu beside them.</summary>
public sealed class ZVCUILobby3D : Component
{
    const string UsualBackground = "AB_UI_BG_SPRITE_CITY_NIGHT";
    const string FittedPart = "Stretch/Background";
    const float CameraDistance = -1000;
    const float WidestDrag = 50;

    /// <summary>What the camera sees more by moving.</summary>
    static readonly Vector2 CameraMargin = new(200, 200);

    SceneObject? m_objBackground;
    SceneObject? m_rtBackground;
    bool m_bUseBGDrag;
    Action? TouchCallback;

    public SceneObject? m_rtRoot;
    public SceneObject m_rtBackgroundRoot = null!;
    public List<ZVCUICharacterView> m_lstCvLobbyUnit = [];
    public ZVCUILobbyMenu? m_UIMenu;
    public OpacityGroup? m_MenuCanvasGroup;

    public void Init(ZVCUILobby lobby)
    {
        m_UIMenu?.Init(lobby);
        AdjustPositionByScreenRatio();
        m_lstCvLobbyUnit.ForEach(view => view.Init(OnDrag));
    }

    public void SetData(ZVMUserData? userData)
    {
        if (userData is not null)
        {
            m_UIMenu?.SetData(userData);
            SetUnitIllusts(userData);
        }

        SetBackground(userData);
    }

    public void SetUnitIllusts(ZVMUserData userData)
    {
        foreach (var (place, view) in m_lstCvLobbyUnit.Index())
        {
            if (userData.GetBackgroundUnitInfo(place) is { } unit)
            {
                view.SetCharacterIllust(unit);
            }
            else
            {
                view.CloseCharacterIllust();
            }
        }
    }

    public void PlayIntro() => m_UIMenu?.PlayIntro();

    public void SetTouchCallback(Action callback) => TouchCallback = callback;

    /// <summary>The camera may drift and be dragged.</summary>
    public bool CameraTracking() => m_bUseBGDrag;

    public void CleanUp()
    {
        m_lstCvLobbyUnit.ForEach(static view => view.CleanUp());
        m_objBackground?.Destroy();
        (m_objBackground, m_rtBackground) = (null, null);
    }

    public void AdjustPositionByScreenRatio()
    {
        m_rtRoot?.SetWidth(ZVCCamera.GetScreenRatio(bSafeRect: false) * m_rtRoot.Size.Y);
        m_UIMenu?.SetRelativePostionByCamera();
        FitBackground(CameraMargin);
    }

    void SetBackground(ZVMUserData? userData)
    {
        var background = ZVCBackgroundTemplet.Find(userData?.BackgroundID ?? 0) ?? ZVCBackgroundTemplet.Find(ZVMConst.Background.defaultID);
        m_bUseBGDrag = background?.m_bBackground_CamMove ?? true;
        SetBackground(background?.m_Background_Prefab ?? UsualBackground, m_bUseBGDrag);
    }

    void SetBackground(string assetName, bool bCamMove)
    {
        m_objBackground?.Destroy();
        m_objBackground = ZVCResourceUtility.GetOrLoadAssetResource<Layout>(assetName, assetName)?.Create(m_rtBackgroundRoot);
        m_rtBackground = m_objBackground?.Find(FittedPart);
        if (m_rtBackground is null)
        {
            return;
        }

        ZVCCamera.SetPos(0, 0, CameraDistance, bTrackingStop: true, bForce: false);
        FitBackground(bCamMove ? CameraMargin : Vector2.Zero);
        var triggers = m_rtBackground.GetComponent<PointerTriggers>() ?? m_rtBackground.AddComponent<PointerTriggers>();
        triggers.Clear();
        triggers.Add(PointerEventKind.Drag, OnDrag);
        triggers.Add(PointerEventKind.PointerClick, _ => TouchCallback?.Invoke());
    }

    void FitBackground(Vector2 margin) =>
        ZVCCamera.RescaleRectToCameraFrustrum(m_rtBackground, ZVCCamera.GetCamera(), margin, CameraDistance);

    void OnDrag(PointerEventData eventData)
    {
        if (m_bUseBGDrag)
        {
            ZVCCamera.TrackingPos(
                1,
                Dragged(ZVCCamera.GetPosNowX(), eventData.Delta.X),
                Dragged(ZVCCamera.GetPosNowY(), eventData.Delta.Y),
                -1
            );
        }
    }

    static float Dragged(float now, float movement) => Math.Clamp(now + (movement * -10), -WidestDrag, WidestDrag);
}
