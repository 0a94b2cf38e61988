namespace Veltrane.Client;

/// <summary>The engine's settings as the model knows them.</summary>
sealed class DeviceSettings(ISettings settings) : IStoredSettings
{
    public int GetInt(string key, int fallback = 0) => settings.GetInt(key, fallback);

    public float GetFloat(string key, float fallback = 0) => settings.GetFloat(key, fallback);

    public string GetString(string key, string fallback = "") => settings.GetString(key, fallback);

    public void SetInt(string key, int value) => settings.SetInt(key, value);

    public void SetFloat(string key, float value) => settings.SetFloat(key, value);

    public void SetString(string key, string value) => settings.SetString(key, value);

    public bool Has(string key) => settings.Has(key);

    public void Delete(string key) => settings.Delete(key);

    public void Save() => settings.Save();
}
