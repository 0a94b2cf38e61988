namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    /// <summary>What a voice clip says; players do not see the keys of missing texts.</summary>
    public static string GetVoiceCaption(ZVMAssetName? cZVMAssetName)
    {
        if (cZVMAssetName is not { } clip)
        {
            return "";
        }

        var key = $"{clip.m_BundleName}@{clip.m_AssetName}";
        return !ZVCDefineManager.DEFINE_SERVICE || ZVCStringTable.CheckExistString(key) ? ZVCStringTable.GetString(key) : "";
    }

    public static string GetStringVoiceCategory(bool lifetime) =>
        ZVCStringTable.GetString(lifetime ? "SI_DP_STRING_VOICE_CATEGORY_LIFETIME" : "SI_DP_STRING_VOICE_CATEGORY_NORMAL");
}
