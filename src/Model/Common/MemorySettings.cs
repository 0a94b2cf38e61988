namespace Veltrane.Model;

/// <summary>Settings that last as long as the object: for tests, and for programs that keep none.</summary>
public sealed class MemorySettings : IStoredSettings
{
    readonly Dictionary<string, object> _values = [];

    public int GetInt(string key, int fallback = 0) => Get(key, fallback);

    public float GetFloat(string key, float fallback = 0) => Get(key, fallback);

    public string GetString(string key, string fallback = "") => Get(key, fallback);

    public void SetInt(string key, int value) => _values[key] = value;

    public void SetFloat(string key, float value) => _values[key] = value;

    public void SetString(string key, string value) => _values[key] = value;

    public bool Has(string key) => _values.ContainsKey(key);

    public void Delete(string key) => _values.Remove(key);

    public void Save() { }

    T Get<T>(string key, T fallback) => _values.GetValueOrDefault(key) is T value ? value : fallback;
}
