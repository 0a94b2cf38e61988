/*
 * Loads asset bundles with what they need, at once or over several frames, and counts the
 * references to them. LoadAssetBundle passes a name to one of the two internal loaders and, if
 * that starts a new load, to LoadDependencies. Update drives the running operations, and Finish
 * moves each finished download into the loaded bundles or records its error. Callers then ask
 * GetLoadedAssetBundle, which gives a bundle only when its dependencies are there too. The
 * dictionaries share one kind of key, the name with its variant already chosen, so names must go
 * through RemapVariantName first.
 */
namespace Veltrane.Client;

/// <remarks>
/// Each request for a bundle adds a reference. What the bundle needs gains one each only when the bundle itself is loaded, and
/// loses it when the bundle goes.
/// </remarks>
public static partial class AssetBundleManager
{
    static readonly Dictionary<string, LoadedAssetBundle> m_LoadedAssetBundles = [];
    static readonly Dictionary<string, string> m_DownloadingErrors = [];
    /// <summary>
    /// Requests waiting for each bundle on its way; Finish turns the number into the reference
    /// count.
    /// </summary>
    static readonly Dictionary<string, int> m_DownloadingBundles = [];
    static readonly Dictionary<string, string[]> m_Dependencies = [];
    static readonly List<AssetBundleLoadOperation> m_InProgressOperations = [];
    static readonly HashSet<string> m_TotalLoadedAssetBundleNames = [];

    /// <summary>Something is still on its way.</summary>
    public static bool IsWorking => m_InProgressOperations.Count > 0;

    public static void LoadAssetBundle(string assetBundleName, bool async)
    {
        if (!IsSimulated)
        {
            LoadAssetBundle(RemapVariantName(assetBundleName), async, false);
        }
    }

    /// <summary>
    /// Expects a remapped name. The manifest itself is loaded with the last flag set, since it
    /// cannot require a manifest to exist or look up its own dependencies.
    /// </summary>
    public static void LoadAssetBundle(string assetBundleName, bool async, bool isLoadingAssetBundleManifest)
    {
        if (!isLoadingAssetBundleManifest && m_AssetBundleManifest is null)
        {
            Log(LogType.Error, ManifestMissing);
            return;
        }

        // True means that there is nothing more to load: the bundle gained a reference, is already
        // on its way, or has failed. Dependencies follow only on false, so three requests for one
        // bundle give it three references but each dependency just one from it.
        var handled = async ? LoadAssetBundleInternalAsync(assetBundleName) : LoadAssetBundleInternal(assetBundleName);
        if (!isLoadingAssetBundleManifest && !handled)
        {
            LoadDependencies(assetBundleName, async);
        }
    }

    /// <summary>None while the bundle or something it needs is not loaded; the error says that it never will be.</summary>
    public static LoadedAssetBundle? GetLoadedAssetBundle(string assetBundleName, out string? error)
    {
        // A null result with a null error means not loaded yet, because TryGetValue resets the
        // error when it finds none.
        if (
            m_DownloadingErrors.TryGetValue(assetBundleName, out error)
            || !m_LoadedAssetBundles.TryGetValue(assetBundleName, out var bundle)
        )
        {
            return null;
        }

        foreach (var dependency in m_Dependencies.GetValueOrDefault(assetBundleName) ?? [])
        {
            // A dependency's error is passed on as the bundle's own, so that waiting callers can
            // stop. Empty names are skipped here because LoadDependencies never loads them.
            if (
                dependency.Length > 0
                && (m_DownloadingErrors.TryGetValue(dependency, out error) || !m_LoadedAssetBundles.ContainsKey(dependency))
            )
            {
                return null;
            }
        }

        return bundle;
    }

    public static bool IsAssetBundleDownloaded(string name) => m_LoadedAssetBundles.ContainsKey(name);

    /// <summary>The name is taken as it stands: with its variant.</summary>
    public static bool IsAssetBundleLoaded(string name) => IsSimulated || GetLoadedAssetBundle(name, out _) is not null;

    /// <summary>The bundle's file as the engine reads it: with its head restored.</summary>
    public static Stream OpenCryptoBundleFileStream(string path)
    {
        if (path.Contains("jar:", StringComparison.Ordinal))
        {
            return new ZVCAssetbundleInnerStream(path);
        }

        // Also true when there are no packaged files at all; the path is then opened as an
        // ordinary file.
        if (ZVCPatchUtility.PackagedFiles?.IsInside(path) != true)
        {
            return new ZVCAssetbundleCryptoStream(path, FileMode.Open, FileAccess.Read);
        }

        using var entry = ZVCPatchUtility.Open(path);
        var bytes = new byte[entry.Length];
        // A short read throws EndOfStreamException, which is an IOException, so TryOpen reports it
        // as a failed opening.
        entry.ReadExactly(bytes);
        return new ZVCAssetbundleCryptoStreamMem(bytes, path);
    }

    public static void Update()
    {
        // The index moves on only past operations still running. With A, B and C, removing B at 1
        // puts C at 1, where the next round finds it.
        for (var i = 0; i < m_InProgressOperations.Count; )
        {
            var operation = m_InProgressOperations[i];
            if (operation.Update())
            {
                i++;
                continue;
            }

            m_InProgressOperations.RemoveAt(i);
            if (operation is AssetBundleDownloadOperation download)
            {
                Finish(download);
            }
        }
    }

    static T Start<T>(T operation)
        where T : AssetBundleLoadOperation
    {
        m_InProgressOperations.Add(operation);
        return operation;
    }

    static void Finish(AssetBundleDownloadOperation download)
    {
        var name = download.assetBundleName;
        // Set when LoadAssetBundleInternal overtook this download and took over its waiting
        // requests, so the late copy is unloaded, not stored.
        if (download.bForceFlush)
        {
            // The name may stand for a later download by now.
            download.assetBundle?.OnUnload();
            return;
        }

        if (download.assetBundle is { } bundle)
        {
            // Three requests made during the download become three references.
            bundle.m_ReferencedCount = m_DownloadingBundles.GetValueOrDefault(name, 1);
            m_LoadedAssetBundles[name] = bundle;
        }
        else
        {
            m_DownloadingErrors.TryAdd(name, $"Failed downloading bundle {name} from {download.GetSourceURL()}: {download.error}");
        }

        m_DownloadingBundles.Remove(name);
    }

    /// <summary>False where the bundle has been loaded anew, and what it needs is still to come.</summary>
    static bool LoadAssetBundleInternal(string name)
    {
        if (m_LoadedAssetBundles.TryGetValue(name, out var loaded))
        {
            loaded.m_ReferencedCount++;
            return true;
        }

        // A recorded failure is not tried again here; true keeps the caller from loading
        // dependencies for it.
        if (m_DownloadingErrors.TryGetValue(name, out var error))
        {
            Log(LogType.Error, error);
            return true;
        }

        if (GetBundleFilePath(name) is not { Length: > 0 } path || !TryOpen(path, out var stream))
        {
            m_DownloadingErrors[name] = name + " Bundle Not Exists";
            Log(LogType.Error, $"assetbundle {name} does not exists!");
            return true;
        }

        if (BundleLoader.Load(stream) is not { } bundle)
        {
            // No LoadedAssetBundle takes over the stream on this path, so it has to be closed
            // here.
            stream.Dispose();
            m_DownloadingErrors[name] = name + " is not a valid asset bundle.";
            Log(LogType.Error, m_DownloadingErrors[name]);
            return true;
        }

        // This request counts as one. If two were waiting for the download, the bundle starts with
        // three references.
        var count = 1;
        if (m_DownloadingBundles.Remove(name, out var waiting))
        {
            // Whoever waits for the slow way gets this bundle too.
            count = waiting + 1;
            FindDownload(name)?.bForceFlush = true;
        }

        m_LoadedAssetBundles[name] = new LoadedAssetBundle(bundle, stream) { m_ReferencedCount = count };
        AddToTotalLoadedAssetBundle(name, path);
        return false;
    }

    /// <summary>
    /// Skips overtaken downloads, which can still be in the list beside a newer one for the same
    /// name.
    /// </summary>
    static AssetBundleDownloadOperation? FindDownload(string name) =>
        m_InProgressOperations
            .OfType<AssetBundleDownloadOperation>()
            .FirstOrDefault(download => download.assetBundleName == name && !download.bForceFlush);

    static bool TryOpen(string path, out Stream stream)
    {
        try
        {
            stream = OpenCryptoBundleFileStream(path);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log(LogType.Error, $"{path}: {fault.Message}");
            stream = Stream.Null;
            return false;
        }
    }

    static bool LoadAssetBundleInternalAsync(string name)
    {
        if (m_LoadedAssetBundles.TryGetValue(name, out var loaded))
        {
            loaded.m_ReferencedCount++;
            return true;
        }

        if (m_DownloadingBundles.TryGetValue(name, out var waiting))
        {
            m_DownloadingBundles[name] = waiting + 1;
            return true;
        }

        var path = GetBundleFilePath(name);
        if (string.IsNullOrWhiteSpace(path))
        {
            EngineLog.Warning("path is invalid, assetBundleName : " + name);
        }

        AddToTotalLoadedAssetBundle(name, path);
        try
        {
            // The operation is built before Start adds it to the list, and the waiting count is
            // set only afterwards, so a failure to open leaves neither behind.
            Start(new AssetBundleLoadFromFileOperation(name, path));
        }
        catch (Exception fault) when (fault is IOException or ArgumentException or UnauthorizedAccessException)
        {
            // LoadDependency catches this exception; for a bundle requested directly it reaches
            // the caller of LoadAssetBundle.
            throw new InvalidOperationException("Could not load asset : " + name, fault);
        }

        m_DownloadingBundles[name] = 1;
        return false;
    }

    /// <summary>Developers of that region must name each bundle that a run has used, once.</summary>
    static void AddToTotalLoadedAssetBundle(string name, string path)
    {
        // The name is added only when both switches are on, and Add gives false for a name already
        // noted.
        if (!ZVCDefineManager.DEFINE_PIRREK_CHN || !ZVCDefineManager.DEFINE_USE_CHEAT || !m_TotalLoadedAssetBundleNames.Add(name))
        {
            return;
        }

        EngineLog.Info("[ASSETBUNDLE_LOAD] NAME " + name);
        EngineLog.Info("[ASSETBUNDLE_LOAD] PATH " + path);
    }

    static void LoadDependencies(string name, bool async)
    {
        if (m_AssetBundleManifest is null)
        {
            Log(LogType.Error, ManifestMissing);
            return;
        }

        var dependencies = m_AssetBundleManifest.GetAllDependencies(name);
        if (dependencies.Length == 0)
        {
            return;
        }

        // A bundle that was on its way and is now needed at once has counted them already.
        var isCounted = m_Dependencies.ContainsKey(name);
        dependencies = Array.ConvertAll(dependencies, RemapVariantName);
        // Stored before the loads start, so that GetLoadedAssetBundle holds the bundle back until
        // they are done.
        m_Dependencies[name] = dependencies;
        foreach (var dependency in dependencies)
        {
            if (dependency.Length == 0)
            {
                EngineLog.Warning($"Assetbundle {name} has empty dependancy. check for missing texture/reference");
                continue;
            }

            // Loads the dependency alone, without looking up what it needs in turn, so the
            // manifest's list has to be complete.
            LoadDependency(dependency, async);
            // Takes back the reference just added. If A was on its way and B had one waiting
            // request from it, loading A at once gives B 1 + 1 = 2, and this returns it to 1.
            if (isCounted && m_LoadedAssetBundles.TryGetValue(dependency, out var loaded))
            {
                loaded.m_ReferencedCount--;
            }
        }
    }

    /// <summary>One that cannot be opened must not keep the others from loading, nor those who wait for the bundle from an answer.</summary>
    static void LoadDependency(string name, bool async)
    {
        // The immediate loader records missing or unreadable files itself, whereas the other one
        // throws and needs the catch below.
        if (!async)
        {
            LoadAssetBundleInternal(name);
            return;
        }

        try
        {
            LoadAssetBundleInternalAsync(name);
        }
        catch (InvalidOperationException fault)
        {
            m_DownloadingErrors.TryAdd(name, fault.Message);
        }
    }
}
