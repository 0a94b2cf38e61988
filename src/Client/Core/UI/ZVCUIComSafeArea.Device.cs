using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCUIComSafeArea
{
    static bool m_sbCalculatedSafeArea;

    /// <summary>Pixels cut off at each side, and at top and bottom.</summary>
    static Vector2 m_sfSafeArea;

    static Vector2 m_sfSafeAreaPrev;
    static float m_sfSafeAreaScale = 1;

    public static bool IsSafeAreaRequired() => Screen.SafeArea.Left > 0 || Screen.SafeArea.Bottom > 0;

    /// <summary>Measures the device, until the next change of its screen.</summary>
    public static void InitSafeArea()
    {
        if (m_sbCalculatedSafeArea)
        {
            return;
        }

        m_sbCalculatedSafeArea = true;
        m_sfSafeAreaPrev = m_sfSafeArea;
        m_sfSafeArea = Screen.SafeArea.Min;
        var left = Screen.SafeArea.Size / Screen.Size;
        m_sfSafeAreaScale = Math.Min(left.X, left.Y);
    }

    public static void RevertCalculatedSafeArea() => m_sbCalculatedSafeArea = false;

    public static Vector2 GetSafeAreaPos(Vector2 position, bool left, bool right, bool top, bool bottom)
    {
        InitSafeArea();
        return position + Shift(m_sfSafeArea, left, right, top, bottom);
    }

    /// <summary>Corrects all rectangles of the scene anew after the screen has changed.</summary>
    public static void RefreshAll()
    {
        RevertCalculatedSafeArea();
        InitSafeArea();
        foreach (var root in World.Roots)
        {
            foreach (var area in root.GetComponentsBelow<ZVCUIComSafeArea>(withInactive: true))
            {
                if (area.Enabled)
                {
                    area.Rollback();
                    area.SetSafeAreaBase();
                }
            }
        }
    }

    static Vector2 Shift(Vector2 cut, bool left, bool right, bool top, bool bottom) =>
        cut * new Vector2((left ? 1 : 0) - (right ? 1 : 0), (bottom ? 1 : 0) - (top ? 1 : 0));
}
