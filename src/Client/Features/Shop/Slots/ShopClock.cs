namespace Veltrane.Client;

/// <summary>One beat for all the shop's countdowns, so that they change together.</summary>
static class ShopClock
{
    /// <summary>True for one frame in each second.</summary>
    public static bool Ticks => (int)Time.UnscaledNow != (int)(Time.UnscaledNow - Time.UnscaledDelta);
}
