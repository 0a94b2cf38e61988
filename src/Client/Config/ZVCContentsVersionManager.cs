namespace Veltrane.Client;

/// <summary>Keeps the contents tags between the runs.</summary>
public static class ZVCContentsVersionManager
{
    /// <summary>Nobody knows the server's tags: the built-in ones stand in, and only a sign-in is possible.</summary>
    public static bool s_DefaultTagLoaded { get; set; }

    public static bool CheckSameTagList(IReadOnlyCollection<string> tags) =>
        tags.Count == ZVMContentsVersionManager.CurrentContentsTag.Count && tags.All(ZVMContentsVersionManager.CurrentContentsTag.Contains);

    public static void SetTagList(IEnumerable<string> tags)
    {
        ZVMContentsVersionManager.Drop();
        foreach (var tag in tags)
            ZVMContentsVersionManager.AddTag(tag);
    }

    /// <summary>When the server has not said which tags count: those of the last time, or else the built-in ones.</summary>
    public static void TryRecoverTag()
    {
        if (ZVMContentsVersionManager.CurrentContentsTag.Count > 0)
            return;

        var stored = StoredSettings.Store.GetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_KEY);
        s_DefaultTagLoaded = stored.Length == 0;
        SetTagList(stored.Split(';'));
    }

    public static void SaveTagToLocal() => StoredSettings.Store.SetString(
        ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_KEY, string.Join(';', ZVMContentsVersionManager.CurrentTagList));
}
