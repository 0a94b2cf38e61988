namespace Veltrane.Client;

/// <summary>Health and damage as shares of a boss's full health.</summary>
static class RaidShare
{
    public static float Of(float part, float whole) => whole.IsNearlyZero() ? 0 : part / whole;

    public static float Percent(float part, float whole) => 100 * Of(part, whole);

    public static string Text(float part, float whole) => $"{(long)part:N0} ({Percent(part, whole):0.##}%)";
}
