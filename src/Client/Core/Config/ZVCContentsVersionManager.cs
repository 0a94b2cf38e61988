namespace Veltrane.Client;

/// <summary>Keeps the contents tags between the runs: the data has to be filtered before any server answers.</summary>
public static class ZVCContentsVersionManager
{
    /// <summary>Name of the built-in script, and of the list in it that is read.</summary>
    public const string LUA_DEFAULT_CONTENTS_TAG = "LUA_DEFAULT_CONTENTS_TAG";

    const char Separator = ';';

    public static string TagVariableName { get; set; } = "KOR";

    /// <summary>Nobody knows the server's tags: the built-in ones stand in, and only a sign-in is possible.</summary>
    public static bool s_DefaultTagLoaded { get; set; }

    public static IReadOnlySet<string> CurrentContentsTag => ZVMContentsVersionManager.CurrentContentsTag;

    /// <summary>When the server has not said which tags count: those of the last time, or else the built-in ones.</summary>
    public static void TryRecoverTag()
    {
        if (CurrentContentsTag.Count > 0)
        {
            return;
        }

        if (StoredSettings.Store.GetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_KEY) is { Length: > 0 } stored)
        {
            SetTagList(stored);
        }
        else
        {
            LoadDefaultTags();
        }
    }

    public static void SetTagList(string tags) => SetTagList(tags.Split(Separator));

    public static void SetTagList(IEnumerable<string> tags)
    {
        ZVMContentsVersionManager.Drop();
        foreach (var tag in tags)
        {
            ZVMContentsVersionManager.AddTag(tag);
        }
    }

    /// <summary>Also notes which server gave them.</summary>
    public static void SaveTagToLocal()
    {
        var (address, port) = (ZVCConnectionInfo.ServiceIP, ZVCConnectionInfo.ServicePort);
        var store = StoredSettings.Store;
        store.SetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_KEY, string.Join(Separator, CurrentContentsTag));
        store.SetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP, address);
        store.SetInt(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT, port);
        Log.Info($"SaveTagInfo IP[{address}] PORT[{port}]");
    }

    /// <summary>The order does not matter.</summary>
    public static bool CheckSameTagList(IReadOnlyCollection<string> tags)
    {
        if (tags.Count == CurrentContentsTag.Count && tags.All(CurrentContentsTag.Contains))
        {
            return true;
        }

        Log.Warn("client tagList:" + string.Join(", ", CurrentContentsTag));
        Log.Warn("server tagList:" + string.Join(", ", tags));
        return false;
    }

    static void LoadDefaultTags()
    {
        if (BuiltInAssets.ReadText(LUA_DEFAULT_CONTENTS_TAG) is not { Length: > 0 } script)
        {
            Log.ErrorAndExit("[ContentsVersion] Cannot find file :" + LUA_DEFAULT_CONTENTS_TAG);
            return;
        }

        using var lua = new ZVMLua();
        if (!lua.DoString(script))
        {
            Log.ErrorAndExit("[ContentsVersion] loading file failed:" + LUA_DEFAULT_CONTENTS_TAG);
        }

        Log.Debug("TagVariableName : " + TagVariableName);
        var tags = new List<string>();
        if (!lua.GetData(TagVariableName, tags))
        {
            Log.ErrorAndExit("[ContentsVersion] loading default tag failed:" + TagVariableName);
        }

        foreach (var tag in tags)
        {
            ZVMContentsVersionManager.AddTag(tag);
            Log.Debug("ZVMContentsVersionManager AddTag : " + tag);
            s_DefaultTagLoaded = true;
        }
    }
}
