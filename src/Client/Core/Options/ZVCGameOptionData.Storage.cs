using System.Globalization;

namespace Veltrane.Client;

public sealed partial class ZVCGameOptionData
{
    const char Separator = ':';
    const string VolumesKey = "ZVM_LOCAL_SAVE_GAME_OPTION_SOUND_VOLUMES";
    const string AlarmsKey = "ZVM_LOCAL_SAVE_GAME_OPTION_ALLOW_ALARMS_";
    const string PushesKey = "ZVM_LOCAL_SAVE_GAME_OPTION_ALLOW_PUSHES";

    // The language is asked for before there are any options: in the patch scene.
    public static ZVM_NATIONAL_CODE LoadLanguageCode(ZVM_NATIONAL_CODE defaultValue) =>
        (ZVM_NATIONAL_CODE)StoredSettings.Store.GetInt(StoredOption.Language.Key, (int)defaultValue);

    public static void SaveOnlyLang(ZVM_NATIONAL_CODE eCode) => StoredSettings.Store.SetInt(StoredOption.Language.Key, (int)eCode);

    public static void DeleteLanguageCode() => StoredSettings.Store.Delete(StoredOption.Language.Key);

    public static bool LoadOptionValue(string prefKey, bool defaultValue) =>
        StoredSettings.Store.GetInt(prefKey, defaultValue ? 1 : 0) == 1;

    public static void SaveOptionValue(string prefKey, bool value) => StoredSettings.Store.SetInt(prefKey, value ? 1 : 0);

    /// <summary>What the device stored. Alarms and the account's options come with the join.</summary>
    public void LoadLocal()
    {
        foreach (var option in StoredOption.All)
        {
            option.Load(m_DataSt);
        }

        LoadTalkBoxTypeOption();
        ReadVolumes(StoredSettings.Store.GetString(VolumesKey));
        ReadFlags(StoredSettings.Store.GetString(PushesKey), m_DataSt.m_bAllowPushes);
        ApplyToGame();
    }

    public void LoadTalkBoxTypeOption() => StoredOption.TalkBox.Load(m_DataSt);

    /// <summary>On the device. A volume key saves too, so what the server keeps stays marked until that has answered.</summary>
    public void Save()
    {
        StoredOption.TalkBox.Save(m_DataSt);
        if (!m_bChanged)
        {
            return;
        }

        foreach (var option in StoredOption.All)
        {
            option.Save(m_DataSt);
        }

        var store = StoredSettings.Store;
        store.SetString(VolumesKey, string.Join(Separator, m_DataSt.m_SoundVolumes));
        store.SetString(GetAccountLocalSaveKey(AlarmsKey), string.Join(Separator, m_DataSt.m_bAllowAlarms));
        SaveOnlyPush();
        ApplyToGame();
        m_bChanged = false;
    }

    /// <summary>Empty while nobody is signed in.</summary>
    public static string GetAccountLocalSaveKey(string defaultKey) =>
        ZVCScenManager.CurrentUserData() is { } user ? string.Create(CultureInfo.InvariantCulture, $"{defaultKey}{user.m_UserUID}") : "";

    void SaveOnlyPush() => StoredSettings.Store.SetString(PushesKey, string.Join(Separator, m_DataSt.m_bAllowPushes));

    /// <summary>Groups without a part keep their volume, and so do those with a part that is no number.</summary>
    void ReadVolumes(string stored)
    {
        var parts = stored.Split(Separator);
        for (var i = 0; i < Math.Min(parts.Length, m_DataSt.m_SoundVolumes.Length); i++)
        {
            if (int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out var volume))
            {
                m_DataSt.m_SoundVolumes[i] = volume;
            }
        }
    }

    /// <summary>Whatever is not a plain "False" counts as allowed.</summary>
    static void ReadFlags(string stored, bool[] flags)
    {
        if (stored.Length == 0)
        {
            return;
        }

        var parts = stored.Split(Separator);
        for (var i = 0; i < Math.Min(parts.Length, flags.Length); i++)
        {
            flags[i] = !bool.TryParse(parts[i], out var allowed) || allowed;
        }
    }
}
