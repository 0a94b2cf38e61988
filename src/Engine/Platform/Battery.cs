namespace Veltrane.Engine;

/// <summary>The machine's battery, where the system tells of it through files, as Linux does.</summary>
public static class Battery
{
    const string Supplies = "/sys/class/power_supply";

    /// <summary>From 0 to 1; none where there is no battery, or no telling.</summary>
    public static float? Level
    {
        get
        {
            try
            {
                var battery = Directory.Exists(Supplies) ? Directory.EnumerateDirectories(Supplies, "BAT*").FirstOrDefault() : null;
                return battery is not null && int.TryParse(File.ReadAllText($"{battery}/capacity"), out var percent)
                    ? percent / 100f
                    : null;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return null;
            }
        }
    }
}
