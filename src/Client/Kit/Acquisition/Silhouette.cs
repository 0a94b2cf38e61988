using System.Numerics;

namespace Veltrane.Client;

/// <summary>A figure as a dark shape against the light, before one may know who it is.</summary>
public sealed class Silhouette
{
    ZVCASUIUnitIllust? m_Figure;

    public static ZVCASUIUnitIllust? OpenFigure(ZVMUnitTempletBase unit, int skinID, SceneObject place, Color color)
    {
        var figure = ZVCResourceUtility.OpenSpineIllust(unit, skinID);
        figure?.SetParent(place, worldPositionStays: false);
        figure?.SetAnchoredPosition(Vector2.Zero);
        figure?.SetDefaultAnimation(unit);
        figure?.SetIllustBackgroundEnable(skinID == 0);
        figure?.SetColor(color);
        return figure;
    }

    public void Open(ZVMUnitTempletBase unit, int skinID, SceneObject place)
    {
        Close();
        m_Figure = OpenFigure(unit, skinID, place, Color.Black);
        m_Figure?.SetVFX(false);
    }

    public void Close()
    {
        // The pool hands the figure out again in the colour in which it comes back.
        m_Figure?.SetColor(Color.White);
        m_Figure?.SetVFX(true);
        ZVCResourceUtility.CloseSpineIllust(m_Figure);
        m_Figure = null;
    }
}
