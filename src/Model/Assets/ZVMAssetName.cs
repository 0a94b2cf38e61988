namespace Veltrane.Model;

/// <summary>Names an asset of a bundle, in tables as "bundle@asset" or {bundle, asset}.</summary>
public sealed class ZVMAssetName(string bundleName = "", string assetName = "") : IEquatable<ZVMAssetName>
{
    const char Separator = '@';

    public string m_BundleName = bundleName;
    public string m_AssetName = assetName;

    /// <summary>A text without a bundle's name means the default bundle.</summary>
    public static ZVMAssetName ParseBundleName(string defaultBundleName, string assetName)
    {
        var parts = assetName.Split(Separator, StringSplitOptions.RemoveEmptyEntries);
        return parts.Length >= 2 ? new(parts[0], parts[1]) : new(defaultBundleName, assetName);
    }

    public static ZVMAssetName ParseBundleName(string defaultBundleName, string assetName, string assetNamePrefix)
    {
        var name = ParseBundleName(defaultBundleName, assetName);
        if (assetName.Length > 0)
        {
            name.m_AssetName = assetNamePrefix + name.m_AssetName;
        }

        return name;
    }

    public void Init() => m_BundleName = m_AssetName = "";

    public void DeepCopyFromSource(ZVMAssetName source) => (m_BundleName, m_AssetName) = (source.m_BundleName, source.m_AssetName);

    /// <summary>From the open table {bundle, asset}.</summary>
    public void LoadFromLua(ZVMLua cZVMLua)
    {
        cZVMLua.GetData(1, ref m_BundleName);
        cZVMLua.GetData(2, ref m_AssetName);
    }

    public bool LoadFromLua(ZVMLua cZVMLua, string pKey) => Load(cZVMLua, pKey);

    public bool LoadFromLua(ZVMLua cZVMLua, int index) => Load(cZVMLua, index);

    public bool Equals(ZVMAssetName? other) => other is not null && m_BundleName == other.m_BundleName && m_AssetName == other.m_AssetName;

    public override bool Equals(object? obj) => Equals(obj as ZVMAssetName);

    public override int GetHashCode() =>
        unchecked(m_BundleName.GetHashCode(StringComparison.Ordinal) * 31 + m_AssetName.GetHashCode(StringComparison.Ordinal));

    public override string ToString() => $"{m_BundleName}{Separator}{m_AssetName}";

    bool Load(ZVMLua lua, LuaKey key)
    {
        if (!lua.OpenTable(key))
        {
            return false;
        }

        LoadFromLua(lua);
        return lua.CloseTable();
    }
}
