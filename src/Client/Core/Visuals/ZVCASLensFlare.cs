/*
 * Holds one layout instance with a LensFlare on it. The constructor starts the load; LoadComplete
 * then hangs the instance under the scene's flare list, if there is one, and picks up the
 * component that the brightness methods use.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A light of a battle map that dazzles the camera.</summary>
public sealed class ZVCASLensFlare : ZVCASInstance
{
    const float Keep = -1;

    LensFlare? m_LensFlare;
    float m_LensFlareBrightOrg;

    public ZVCASLensFlare(string bundleName, string name, bool bAsync)
        : base(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASLensFlare, bundleName, name)
    {
        m_bUnloadable = true;
        Load(bAsync);
    }

    public float m_LensFlareBrightNow { get; private set; }

    public override bool LoadComplete()
    {
        if (Instance is not { } flare)
        {
            return false;
        }

        if (World.Find("ZVM_LENS_FLARE_LIST") is { } list)
        {
            flare.SetParent(list, keepWorld: false);
        }

        m_LensFlare = flare.GetComponent<LensFlare>();
        // Read before anybody can dim the flare, so that it stays the value to scale from; 0 if
        // the layout has no LensFlare.
        m_LensFlareBrightOrg = m_LensFlare?.Brightness ?? 0;
        return true;
    }

    /// <summary>A coordinate of -1 stays as it is.</summary>
    public void SetPos(float fX, float fY, float fZ)
    {
        if (Instance is { Position: var now } flare)
        {
            // With the flare at (10, 5, 2), SetPos(-1, 8, -1) gives (10, 8, 2).
            flare.Position = new Vector3(fX == Keep ? now.X : fX, fY == Keep ? now.Y : fY, fZ == Keep ? now.Z : fZ);
        }
    }

    public void SetLensFlareBright(float fBright)
    {
        m_LensFlareBrightNow = fBright;
        m_LensFlare?.Brightness = fBright;
    }

    /// <summary>The brightness that the map's makers have set.</summary>
    public float GetLensFlareBrightOrg() => m_LensFlareBrightOrg;
}
