/*
 * Displays nothing; s_bLogoPlayed turns true only once DisplayLogo's iterator is advanced, not
 * when the method is merely called.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>Still no logo.</summary>
public sealed class ZVCLogo : Component
{
    public static bool s_bLogoPlayed { get; private set; }

    public void Init()
    {
    }

    public IEnumerator DisplayLogo()
    {
        s_bLogoPlayed = true;
        yield break;
    }
}
