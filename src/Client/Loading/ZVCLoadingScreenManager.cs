/*
 * Gives callers the types and entry points for loading screens, with fixed answers for the content
 * and the picture. Only the progress is passed on, to the loading UI.
 */
namespace Veltrane.Client;

/// <summary>Chooses the picture and the tip of a loading screen; still without tables.</summary>
public static partial class ZVCLoadingScreenManager
{
    public enum eGameContentsType
    {
        NONE,
        WARFARE,
        DUNGEON,
        DIVE,
        FIERCE,
        GAUNTLET,
        RAID,
        SHADOW_PALACE,
        EPISODE,
        DEFAULT,
        TRIM,
    }

    public enum eImgType
    {
        FULL,
        CARTOON,
    }

    /// <summary>
    /// Without a loading UI the progress is dropped.
    /// </summary>
    public static void SetLoadingProgress(float progress) => ZVCUIManager.LoadingUI?.SetLoadingProgress(progress);

    public static eGameContentsType GetGameContentsType(ZVM_GAME_TYPE gameType) => eGameContentsType.DEFAULT;

    /// <summary>
    /// The answer is the same for all arguments: no picture and an empty tip key, so callers must
    /// cope with a null Picture.
    /// </summary>
    public static (ZVCLoadingImgTemplet? Picture, string TipKey) GetLoadingScreen(eGameContentsType contentType, int contentValue, int dungeonID) => (null, "");

    public sealed record ZVCLoadingImgTemplet(int m_imgID, eImgType m_eImgType, string m_ImgAssetName);
}
