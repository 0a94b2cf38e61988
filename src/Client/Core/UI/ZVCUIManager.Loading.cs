namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    /// <summary>Megabytes from which on a change of scene keeps the screens.</summary>
    const int MemoryToKeepScreens = 4000;

    /// <summary>Bytes in use from which on it keeps none. A desktop never tells that memory runs short.</summary>
    const long MostMemoryWithScreens = 800_000_000;

    static readonly SortedList<int, LoadedUIData> s_dicLoadedUI = [];
    static int UIKeySeed;

    public static int GetUIKey() => ++UIKeySeed;

    public static LoadedUIData? GetUIData(int key) => s_dicLoadedUI.GetValueOrDefault(key);

    public static bool IsValid(LoadedUIData? uiData) => uiData is { HasAssetResourceData: true } && s_dicLoadedUI.ContainsKey(uiData.key);

    /// <summary>Whether it has not been given up: one that has lives to the end of the frame.</summary>
    public static bool Holds(ZVCUIBase? screen) => screen is not null && FindLoaded(uiData => uiData.Holds(screen)) is not null;

    /// <summary>Gives up the screen and its layout now, open or not.</summary>
    public static void CloseInstance(ZVCUIBase? screen)
    {
        if (screen is not null)
        {
            FindLoaded(uiData => uiData.Holds(screen))?.CloseInstance();
        }
    }

    public static LoadedUIData? GetInstance(string bundleName, string assetName, bool OpenedUIOnly) =>
        FindLoaded(uiData => uiData.bundleName == bundleName && uiData.assetName == assetName && (!OpenedUIOnly || uiData.IsUIOpen));

    public static LoadedUIData OpenNewInstance<T>(
        ZVMAssetName assetName,
        SceneObject? parent,
        LoadedUIData.OnCleanupInstance? onCleanupInstance
    )
        where T : ZVCUIBase => OpenNewInstance<T>(assetName.m_BundleName, assetName.m_AssetName, parent, onCleanupInstance);

    public static LoadedUIData OpenNewInstance<T>(
        string bundleName,
        string assetName,
        eUIBaseRect baseRect,
        LoadedUIData.OnCleanupInstance? onCleanupInstance
    )
        where T : ZVCUIBase => OpenNewInstance<T>(bundleName, assetName, GetUIBaseRect(baseRect), onCleanupInstance);

    public static LoadedUIData OpenNewInstanceAsync<T>(string bundleName, string assetName, eUIBaseRect baseRect)
        where T : ZVCUIBase => OpenNewInstanceAsync<T>(bundleName, assetName, GetUIBaseRect(baseRect));

    /// <summary>Loads over the coming frames, while a scene loads.</summary>
    public static LoadedUIData OpenNewInstanceAsync<T>(string bundleName, string assetName, SceneObject? parent)
        where T : ZVCUIBase => OpenNewInstance<T>(bundleName, assetName, parent, null, bAsync: true);

    /// <summary>The record of a screen to open: one that is loaded and closed is taken again.</summary>
    public static LoadedUIData OpenNewInstance<T>(
        string bundleName,
        string assetName,
        SceneObject? parent,
        LoadedUIData.OnCleanupInstance? onCleanupInstance,
        bool bAsync = false
    )
        where T : ZVCUIBase
    {
        if (GetReuseableUIData<T>(bundleName, assetName) is { } reusable)
        {
            return reusable;
        }

        var assetData = ZVCAssetResourceManager.OpenResource<Layout>(bundleName, assetName, bAsync);
        var uiData = new LoadedUIData(GetUIKey(), assetData, parent, onCleanupInstance) { IsOpenReserved = bAsync };
        s_dicLoadedUI.Add(uiData.key, uiData);
        return uiData;
    }

    public static LoadedUIData? GetReuseableUIData<T>(string bundleName, string assetName)
        where T : ZVCUIBase =>
        FindLoaded(uiData =>
            uiData.bundleName == bundleName
            && uiData.assetName == assetName
            && IsValid(uiData)
            && (!uiData.HasInstance || uiData.GetInstance<T>() is { IsOpen: false })
        );

    public static void InstanceClosed(LoadedUIData? uiData)
    {
        if (uiData is not null && !s_dicLoadedUI.Remove(uiData.key))
        {
            Log.Warn("bad UI Key. UI Already unloaded maybe?");
        }
    }

    /// <summary>A scene runs: what was loaded for it stands on its own now.</summary>
    public static void OnSceneOpenComplete()
    {
        foreach (var uiData in s_dicLoadedUI.Values)
        {
            uiData.IsOpenReserved &= !uiData.IsLoadComplete;
        }
    }

    public static bool IsUnloadUIOnScenChange() =>
        (ZVCScenManager.GetScenManager()?.GetSystemMemorySize() ?? int.MaxValue) < MemoryToKeepScreens
        || GC.GetTotalMemory(forceFullCollection: false) >= MostMemoryWithScreens;

    /// <summary>The old scene has ended, the new one is not there yet.</summary>
    public static void OnScenEnd(eUIUnloadFlag unloadFlag)
    {
        ZVCPopupMessageToastSimple.CheckInstanceAndClose();
        UnloadAllUI(unloadFlag, dontCloseOpenedUI: false);
    }

    /// <summary>Closes the open screens and unloads those whose time has come. Open overlays stay.</summary>
    public static void UnloadAllUI(eUIUnloadFlag unloadFlag, bool dontCloseOpenedUI)
    {
        var keepInstances = unloadFlag == eUIUnloadFlag.DEFAULT && !IsUnloadUIOnScenChange();
        foreach (var uiData in s_dicLoadedUI.Values.ToArray())
        {
            if (uiData.IsOpenOverlay || (dontCloseOpenedUI && (uiData.IsOpenReserved || uiData.IsUIOpen)))
            {
                continue;
            }

            uiData.CloseScreen();
            if (uiData.eUnloadFlag <= unloadFlag && !(uiData.HasInstance && keepInstances))
            {
                Unload(uiData);
            }
        }

        if (!keepInstances)
        {
            ReadAheadScreens.ForgetAssets();
        }
    }

    /// <summary>Removes screens that failed half-way and would stay in sight for ever. True: there were some.</summary>
    public static bool CheckUIOpenError()
    {
        var failed = s_dicLoadedUI.Values.Where(static uiData => uiData.HasFailedToOpen).ToList();
        failed.ForEach(Unload);
        return failed.Count > 0;
    }

    static void Unload(LoadedUIData uiData)
    {
        // The screen's own clean-up may have unloaded it already.
        if (s_dicLoadedUI.Remove(uiData.key))
        {
            uiData.DestroyInstance();
            ZVCAssetResourceManager.CloseResource(uiData.bundleName, uiData.assetName);
        }
    }

    static LoadedUIData? FindLoaded(Predicate<LoadedUIData> wanted)
    {
        foreach (var uiData in s_dicLoadedUI.Values)
        {
            if (wanted(uiData))
            {
                return uiData;
            }
        }

        return null;
    }
}
