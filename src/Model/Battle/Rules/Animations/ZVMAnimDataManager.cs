/*
 * Keeps one process-wide table of animation lengths, nested by bundle, model and animation. The
 * two load methods differ only in how they open the script; both hand it to Read, which adds its
 * rows to the table. GetAnimTimeMax reads from it, SetAnimTimeMax writes single lengths into it,
 * and Drop empties it.
 */
namespace Veltrane.Model;

/// <summary>How long the animations of units and damage effects are: battles run without the art.</summary>
public static class ZVMAnimDataManager
{
    const string AssetName = "AB_SCRIPT_ANIM_DATA";

    static readonly ZVMObjectAnimTimeBundleData m_ZVMObjectAnimTimeBundleData = new();

    public static ZVMObjectAnimTimeBundleData GetBundleData => m_ZVMObjectAnimTimeBundleData;

    public static Dictionary<string, ZVMObjectAnimTimeData> GetAnimBundleData => m_ZVMObjectAnimTimeBundleData.m_dicObjectAnimBundleData;

    public static bool LoadFromLUA(string fileName)
    {
        using var lua = new ZVMLua();
        return Read(lua, lua.LoadCommonPath(AssetName, fileName, bAddCompiledLuaPostFix: true));
    }

    /// <summary>Without the scripts of developers, and without a word about a missing file.</summary>
    public static bool LoadFromLUABasePath(string fileName)
    {
        using var lua = new ZVMLua();
        return Read(lua, lua.LoadCommonPathBase(AssetName, fileName, bAddCompiledLuaPostFix: true, bUseDevScript: false, out _));
    }

    /// <summary>0, after an error line, for an unknown one.</summary>
    public static float GetAnimTimeMax(string bundleName, string objectName, string animName)
    {
        // Bundle names match in any case, but model and animation names below must match exactly.
        if (!GetAnimBundleData.TryGetValue(bundleName, out var bundle))
        {
            Log.Error($"ZVMAnimDataManager No Exist ANIM Bundle: {bundleName} : {objectName} : {animName}");
            return 0;
        }

        // A missing model and a missing animation end in the same error line; only a missing
        // bundle has its own.
        if (
            bundle.m_dicObjectAnim.TryGetValue(objectName, out var animations)
            && animations.m_dicAnimTime.TryGetValue(animName, out var length)
        )
        {
            return length;
        }

        Log.Error($"ZVMAnimDataManager No Exist Anim: {objectName} : {animName}");
        return 0;
    }

    /// <summary>
    /// Creates the bundle and model if needed and replaces an existing length. Loading does the
    /// opposite: a model created here makes a later load skip that model's rows, so its other
    /// animations stay unknown.
    /// </summary>
    public static void SetAnimTimeMax(string bundleName, string objectName, string animName, float animTime)
    {
        var models = m_ZVMObjectAnimTimeBundleData.GetBundleData(bundleName).m_dicObjectAnim;
        if (!models.TryGetValue(objectName, out var animations))
        {
            models.Add(objectName, animations = new());
        }

        animations.m_dicAnimTime[animName] = animTime;
    }

    /// <summary>
    /// The dictionary itself stays, so references taken from GetAnimBundleData see the emptied
    /// table.
    /// </summary>
    public static void Drop() => GetAnimBundleData.Clear();

    /// <summary>
    /// The table is opened only after a successful load. Rows add to what earlier files brought,
    /// and the first file to name a model in a bundle wins.
    /// </summary>
    static bool Read(ZVMLua lua, bool loaded)
    {
        if (loaded && lua.OpenTable("m_dicUnitAnim"))
        {
            m_ZVMObjectAnimTimeBundleData.LoadFromLUA(lua);
        }

        return true;
    }
}
