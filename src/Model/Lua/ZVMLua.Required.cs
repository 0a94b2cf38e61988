using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

// Reads a field and returns its value. Without a default the field must be there: a missing one is an error line with file, table and row,
// and the type's empty value, and the row is left out.
public sealed partial class ZVMLua
{
    public int GetInt32(string keyName) => Required(GetData(keyName, out int value, 0), value, keyName);

    public int GetInt32(string keyName, int defaultValue) => GetData(keyName, out int value, defaultValue) ? value : defaultValue;

    public long GetInt64(string keyName) => Required(GetData(keyName, out long value, 0), value, keyName);

    public float GetFloat(string keyName) => Required(GetData(keyName, out float value, 0), value, keyName);

    public float GetFloat(string keyName, float defaultValue) => GetData(keyName, out float value, defaultValue) ? value : defaultValue;

    public bool GetBoolean(string keyName) => Required(GetData(keyName, out var value, false), value, keyName);

    public bool GetBoolean(string keyName, bool defaultValue) => GetData(keyName, out var value, defaultValue) ? value : defaultValue;

    /// <summary>Null when the field is missing or a number.</summary>
    public string GetString(string keyName) => Required(GetData(keyName, out var value, null), value, keyName)!;

    [return: NotNullIfNotNull(nameof(defaultValue))]
    public string? GetString(string keyName, string? defaultValue) => GetData(keyName, out var value, defaultValue) ? value : defaultValue;

    public DateTime GetDateTime(string keyName) => Required(GetData(keyName, out DateTime value, DateTime.MinValue), value, keyName);

    public DateTime GetDateTime(string keyName, DateTime defaultValue) =>
        GetData(keyName, out DateTime value, defaultValue) ? value : defaultValue;

    public TimeSpan GetTimeSpan(string keyName) => Required(GetData(keyName, out TimeSpan value, TimeSpan.MinValue), value, keyName);

    public TimeSpan GetTimeSpan(string keyName, TimeSpan defaultValue) =>
        GetData(keyName, out TimeSpan value, defaultValue) ? value : defaultValue;

    public T GetEnum<T>(string keyName)
        where T : struct, Enum => Required(GetDataEnum<T>(keyName, out var value), value, keyName);

    public T GetEnum<T>(string keyName, T defaultValue)
        where T : struct, Enum => GetDataEnum<T>(keyName, out var value) ? value : defaultValue;

    T Required<T>(bool found, T value, string keyName)
    {
        if (!found)
        {
            IsWholeRow = false;
            Log.ErrorAndExit($"get lua value failed. keyName:{keyName} filename:{Place}");
        }

        return value;
    }
}
