namespace Veltrane.Client.Tests;

static class Spin
{
    static readonly TimeSpan longest = TimeSpan.FromMinutes(2);

    /// <summary>Asks again and again; fails with the name of what never came.</summary>
    public static void Until(Func<bool> condition, string what) =>
        Assert.True(SpinWait.SpinUntil(condition, longest), $"never came: {what}");
}
