/*
 * Holds the rows of two tables, loading pictures and tips, each built from a script row by a
 * static LoadFromLUA that returns null to turn the row down. Pictures are found by their id; tips
 * have no key and are drawn at random from those the player has unlocked.
 */
namespace Veltrane.Client;

public static partial class ZVCLoadingScreenManager
{
    public enum eImgType
    {
        FULL,

        /// <summary>Shown in the frame of a comic.</summary>
        CARTOON,
    }

    public sealed class ZVCLoadingImgTemplet : IZVMTemplet
    {
        public int m_imgID;
        public eImgType m_eImgType;
        public string m_ImgAssetName = "";

        public int Key => m_imgID;

        public static ZVCLoadingImgTemplet? LoadFromLUA(ZVMLua lua)
        {
            var picture = new ZVCLoadingImgTemplet();
            // The version check comes first and spares the rest of a row that does not apply. The
            // single & then reads all three fields even when one is missing; any miss rejects the
            // row.
            return
                ZVMContentsVersionManager.CheckContentsVersion(lua)
                && lua.GetData("m_imgID", ref picture.m_imgID)
                    & lua.GetData("m_eImgType", out picture.m_eImgType)
                    & lua.GetData("m_ImgAssetName", ref picture.m_ImgAssetName)
                ? picture
                : null;
        }

        public void Join() { }

        public void Validate()
        {
            if (m_ImgAssetName.Length == 0)
            {
                Log.Error($"{m_imgID} : m_ImgAssetName null!");
            }
        }
    }

    /// <summary>A tip.</summary>
    public sealed class ZVCLoadingDescTemplet
    {
        public string m_StrTooltipDesc = "";

        public LoadingUnlock Unlock { get; private init; } = null!;

        public static ZVCLoadingDescTemplet? LoadFromLUA(ZVMLua lua)
        {
            // Unlock can be set only in the initialiser, so it is read before the version check.
            var tip = new ZVCLoadingDescTemplet { Unlock = new LoadingUnlock(UnlockInfo.LoadFromLua(lua, nullable: true)) };
            return ZVMContentsVersionManager.CheckContentsVersion(lua) && lua.GetData("m_StrTooltipDesc", ref tip.m_StrTooltipDesc)
                ? tip
                : null;
        }
    }
}
