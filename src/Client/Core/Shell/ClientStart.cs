namespace Veltrane.Client;

/// <summary>Joins engine, model and client, and opens the first scene.</summary>
public static class ClientStart
{
    const string SettingsFile = "settings.json";

    public static void Begin(StartOptions options)
    {
        StartOptions.Current = options;
        ShownNumbers.BeginAsOnThisMachine();
        options.Edition.Choose();
        PublisherAddresses.Current = PublisherAddresses.Read(options.Edition.Name);
        ComponentTypes.AddHome(typeof(ClientStart).Assembly);
        ModelCallbacks.Log = static (level, text, _) => Write(level, text);
        PlayerProgress.Follow();
        var settings = new JsonSettings(Path.Combine(options.DataFolder, SettingsFile), WholeFile.Write);
        StoredSettings.Store = new DeviceSettings(settings);
        CredentialStore.Current = options.IsUnattended
            ? new MemoryCredentials()
            : SystemCredentials.Open(options.DataFolder, ZVCPMNone.AuthNone.PasswordEntry);
        World.Quitting += settings.Save;
        World.Quitting += static () => ZVCPatcher.ReserveIntegrityCheck(ZVCPatcher.IsIntegrityCheckReserved());
        ServiceTime.Clock = ZVCSynchronizedTime.Clock;
        ZVMLua.Source = new BundleScripts(Path.Combine(options.DataFolder, "ExtraAsset"));
        ContentsVersionChecker.Host = new VersionCheckHost();
        ZVCLogManager.SavePath = options.DataFolder;
        ReplayRecorder.ReplaySavePath = Path.Combine(options.DataFolder, "Replay");
        if (options.ShippedFolder is { } shipped)
        {
            BuiltInAssets.Folder = shipped;
        }

        StoreFirstLogin(options.Login);
        StoreFirstLanguage(options.Language);
        PatchScene.Open();
    }

    /// <summary>Developers' machines need no panel that asks for an account.</summary>
    static void StoreFirstLogin(string id)
    {
        if (id.Length > 0 && !StoredSettings.Store.Has(ZVCPMNone.AuthNone.LoginIdKey))
        {
            StoredSettings.Store.SetString(ZVCPMNone.AuthNone.LoginIdKey, id);
        }
    }

    static void StoreFirstLanguage(ZVM_NATIONAL_CODE? language)
    {
        if (language is { } chosen && ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END) == ZVM_NATIONAL_CODE.NNC_END)
        {
            ZVCGameOptionData.SaveOnlyLang(chosen);
        }
    }

    static void Write(LogLevel level, string text)
    {
        switch (level)
        {
            case LogLevel.Error:
                EngineLog.Error(text);
                break;
            case LogLevel.Warn:
                EngineLog.Warning(text);
                break;
            default:
                EngineLog.Info(text);
                break;
        }
    }
}
