/*
 * Ties together the scenery, the character views and the menu of the lobby's back layer. Init
 * creates the scenery, so it has to come before SetData, which otherwise shows no background.
 * Drags on the scenery and on the characters both end in OnDrag, which moves the camera only while
 * the scenery lets it be followed. CleanUp empties the views and the scenery but keeps the objects
 * for the next SetData.
 */
namespace Veltrane.Client;

/// <summary>The back layer of the home screen: the player's characters in the place that he has chosen, and the menu beside them.</summary>
public sealed class ZVCUILobby3D : Component
{
    const float WidestDrag = 50;

    LobbyScenery? scenery;
    Action? TouchCallback;

    public SceneObject? m_rtRoot;
    public SceneObject m_rtBackgroundRoot = null!;
    public List<ZVCUICharacterView> m_lstCvLobbyUnit = [];
    public ZVCUILobbyMenu? m_UIMenu;
    public OpacityGroup? m_MenuCanvasGroup;

    public void Init(ZVCUILobby lobby)
    {
        // The lambda reads TouchCallback only when it is invoked. The lobby sets the callback
        // after Init, so passing the field's value here would hand over null.
        scenery = new(m_rtBackgroundRoot, OnDrag, () => TouchCallback?.Invoke());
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

        // Runs without a user too, and then asks for background 0.
        scenery?.Show(userData?.BackgroundID ?? 0);
    }

    public void SetUnitIllusts(ZVMUserData userData)
    {
        // The index in the list is the place asked for. A place without a unit closes its view, so
        // a character who was removed does not linger.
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
    public bool CameraTracking() => scenery is { FollowsCamera: true };

    public void CleanUp()
    {
        m_lstCvLobbyUnit.ForEach(static view => view.CleanUp());
        scenery?.Clear();
    }

    public void AdjustPositionByScreenRatio()
    {
        // The width follows from the height: at a ratio of 2 and a height of 1000 the root becomes
        // 2000 wide.
        m_rtRoot?.SetWidth(ZVCCamera.GetScreenRatio(bSafeRect: false) * m_rtRoot.Size.Y);
        m_UIMenu?.SetRelativePostionByCamera();
        scenery?.Fit();
    }

    void OnDrag(PointerEventData eventData)
    {
        if (CameraTracking())
        {
            ZVCCamera.TrackingPos(
                1,
                Dragged(ZVCCamera.GetPosNowX(), eventData.Delta.X),
                Dragged(ZVCCamera.GetPosNowY(), eventData.Delta.Y),
                -1
            );
        }
    }

    /// <summary>
    /// The camera moves against the pointer, ten units for each unit of movement, within 50 on
    /// either side. From 20, a movement of 3 leads to -10; a movement of 10 would lead to -80 and
    /// is held at -50.
    /// </summary>
    static float Dragged(float now, float movement) => Math.Clamp(now + (movement * -10), -WidestDrag, WidestDrag);
}
