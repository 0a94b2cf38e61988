using System.Numerics;

namespace Veltrane.Client;

/// <summary>How much of something the player has, on a dial.</summary>
public sealed class ZVCUICollectionRate : Component
{
    public Image m_imgBar = null!;
    public Label m_lbRate = null!;
    public Label m_lbPercent = null!;
    public Label m_lbCount = null!;

    /// <summary>Turns about its own place, which is the dial's middle.</summary>
    public SceneObject m_objHandle = null!;

    public void SetData(ZVCUICollection.CollectionType type, int iCur, int iTotal)
    {
        m_lbRate.Text = ZVCUtilString.GetCollectionRateStrByType(type);
        var rate = Show(m_imgBar, m_lbPercent, m_lbCount, iCur, iTotal);
        m_objHandle.LocalAngles = new Vector3(0, 0, -MathF.Floor(rate * 360));
    }

    /// <summary>Also for the goals, which have a bar of their own.</summary>
    internal static float Show(Image bar, Label percent, Label count, int iCur, int iTotal)
    {
        var rate = iTotal == 0 ? 0 : Math.Clamp((float)iCur / iTotal, 0, 1);
        bar.FillAmount = rate;
        (percent.Text, count.Text) = ($"{iCur * 100L / Math.Max(iTotal, 1)}%", $"{iCur}/{iTotal}");
        return rate;
    }
}
