using System.Numerics;

namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    static SceneObject? m_rectBackground;
    static Image? m_imgBackground;
    static ZVCUIBase? s_currentFullScreenUIBase;

    /// <summary>The current screen has a background past which the camera drifts.</summary>
    static bool s_bUseCameraFunctions;

    static void FindBackground()
    {
        m_rectBackground = rectMidCanvas?.FindDeep("NUM_Background");
        Report(m_rectBackground, "Background Object not found!");
        m_imgBackground = m_rectBackground?.GetComponent<Image>();
        m_rectBackground?.GetComponent<PointerTriggers>()?.Add(PointerEventKind.Drag, OnDragBackground);
    }

    static void SetBackground(ZVCUIBase fullScreenUI)
    {
        var sprite = fullScreenUI.GetBackgroundSprite();
        s_bUseCameraFunctions = sprite is not null;
        ZVCUtil.SetImageSprite(m_imgBackground, sprite, bDisableIfSpriteNull: true);
        if (sprite is null || m_rectBackground is null)
        {
            return;
        }

        var dimension = fullScreenUI.GetBackgroundDimension();
        m_rectBackground.SetSize(new Vector2(dimension.X, dimension.Y));
        m_rectBackground.LocalPosition = new Vector3(0, 0, dimension.Z);
        ZVCUtil.SetImageColor(m_imgBackground, fullScreenUI.GetBackgroundColor());
    }

    static void OnDragBackground(PointerEventData eventData)
    {
        if (s_currentFullScreenUIBase is { IsDestroyed: false } current)
        {
            current.OnDragBackground(eventData);
        }
    }
}
