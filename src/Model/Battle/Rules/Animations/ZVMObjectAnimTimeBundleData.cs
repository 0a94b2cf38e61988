namespace Veltrane.Model;

/// <summary>The lengths of all animations, by bundle, model and animation. The case of bundle names does not count.</summary>
public sealed class ZVMObjectAnimTimeBundleData
{
    public Dictionary<string, ZVMObjectAnimTimeData> m_dicObjectAnimBundleData = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Adds an empty one for a new bundle.</summary>
    public ZVMObjectAnimTimeData GetBundleData(string bundleName)
    {
        if (!m_dicObjectAnimBundleData.TryGetValue(bundleName, out var bundle))
        {
            m_dicObjectAnimBundleData.Add(bundleName, bundle = new());
        }

        return bundle;
    }

    /// <summary>Reads the models of the open list. Those that are there already stay as they are.</summary>
    public void LoadFromLUA(ZVMLua cZVMLua)
    {
        foreach (var _ in cZVMLua.OpenRows())
        {
            var (bundleName, model) = ("", "");
            cZVMLua.GetData("bundleName", ref bundleName);
            cZVMLua.GetData("animName", ref model);
            var animations = new ZVMAnimTimeData();
            if (GetBundleData(bundleName).m_dicObjectAnim.TryAdd(model, animations))
            {
                animations.LoadFromLUA(cZVMLua);
            }
        }
    }
}
