namespace Veltrane.Model;

/// <summary>The settings that the model's own rules keep; the program puts its store here at start.</summary>
public static class StoredSettings
{
    public static IStoredSettings Store { get; set; } = new MemorySettings();
}
