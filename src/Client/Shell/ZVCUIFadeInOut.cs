/*
 * Calls the callback, if there is one, before FadeIn or FadeOut returns; times and colour have no
 * effect. IsFinshed is constantly true, so waiting for it ends at once.
 */
namespace Veltrane.Client;

/// <summary>Still no darkness: every fade is over at once.</summary>
public static class ZVCUIFadeInOut
{
    public delegate void FadeCallBack();

    public static void FadeIn(float fTime, FadeCallBack? callBack = null, bool bWhite = false) => callBack?.Invoke();

    public static void FadeOut(float fTime, FadeCallBack? callBack = null, bool bWhite = false, float fTimeOutForFadeOut = 0) => callBack?.Invoke();

    public static void Update(float deltaTime)
    {
    }

    public static bool IsFinshed() => true;
}
