namespace Veltrane.Model;

/// <summary>Values that survive restarts. A key that holds another type reads as the default.</summary>
public interface IStoredSettings
{
    int GetInt(string key, int fallback = 0);

    float GetFloat(string key, float fallback = 0);

    string GetString(string key, string fallback = "");

    void SetInt(string key, int value);

    void SetFloat(string key, float value);

    void SetString(string key, string value);

    bool Has(string key);

    void Delete(string key);

    void Save();
}
