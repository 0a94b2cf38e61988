/*
 * Builds one cut from the row that is open in a Lua table. LoadFromLUA copies the columns into a
 * new cut through ReadColumns and then lets ParsePosCommand turn the text of m_Pos into slot,
 * action and offsets, so the columns must be read first. Lists of numbers go through Read, and
 * colours through ReadColor on top of it. The caller opens and closes the row; Read does the same
 * for the nested list. Texts are taken from the column of the current language, so a cut keeps the
 * language in which it was loaded.
 */
using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCCutTemplet
{
    /// <summary>
    /// Gives a cut in any case: a wrong m_Pos is logged but does not drop the row, so the cuts
    /// after it keep their index. The scene's name and the row number serve the log message alone.
    /// </summary>
    public static ZVCCutTemplet LoadFromLUA(ZVMLua lua, string cutsceneStrID, int rowIndex)
    {
        var cut = ReadColumns(lua);
        // The parser fills the position fields of the cut as it goes and returns a text when it
        // refuses the command, so a match here means an error.
        if (cut.ParsePosCommand(cut.m_Pos) is { } reason)
        {
            Log.Error($"Invalid m_Pos Command. {reason} m_Pos [{cut.m_Pos}], CutSceneStrID [{cutsceneStrID}], CutIndex [{rowIndex}]");
        }

        return cut;
    }

    /// <summary>
    /// The fallbacks here decide what an absent column means, whatever the fields start with. A
    /// bare row waits for a click, writes titles at 0.15 seconds a letter and leaves the background
    /// at scale 1, whereas m_CharScale falls back to 0. m_Bounce is one list split over two fields:
    /// { 3, 0.5 } gives a count of 3 and a time of 0.5, and the cast cuts off any fraction of the
    /// count. A new column needs its field, its line here and a fallback that leaves existing rows
    /// as they are.
    /// </summary>
    static ZVCCutTemplet ReadColumns(ZVMLua lua) =>
        new()
        {
            m_bWaitClick = lua.GetBoolean("m_bWaitClick", true),
            m_fWaitTime = lua.GetFloat("m_fWaitTime", 0),
            m_bTitleClear = lua.GetBoolean("m_bTitleClear", false),
            m_bTitleFadeOut = lua.GetBoolean("m_bTitleFadeOut", false),
            m_fTitleFadeOutTime = lua.GetFloat("m_fTitleFadeOutTime", 0),
            m_Title = lua.GetText("m_Title" + ZVCCutScenManager.Language),
            m_fTitleTalkTime = lua.GetFloat("m_fTitleTalkTime", 0.15f),
            m_SubTitle = lua.GetText("m_SubTitle" + ZVCCutScenManager.Language),
            m_fSubTitleTalkTime = lua.GetFloat("m_fSubTitleTalkTime", 0.15f),
            m_bTalkCenterFadeIn = lua.GetBoolean("m_bTalkCenterFadeIn", false),
            m_bTalkCenterFadeOut = lua.GetBoolean("m_bTalkCenterFadeOut", false),
            m_bTalkCenterFadeTime = lua.GetFloat("m_bTalkCenterFadeTime", 0),
            m_FilterType = lua.GetEnum("m_FilterType", ZVC_CUTSCEN_FILTER_TYPE.NCFT_NONE),
            m_fBGFadeInTime = lua.GetFloat("m_fBGFadeInTime", 0),
            m_easeBGFadeIn = lua.GetEnum("m_easeBGFadeIn", Ease.Linear),
            m_colBGFadeInStart = ReadColor(lua, "m_colBGFadeInStart"),
            m_colBGFadeIn = ReadColor(lua, "m_colBGFadeIn"),
            m_fBGFadeOutTime = lua.GetFloat("m_fBGFadeOutTime", 0),
            m_easeBGFadeOut = lua.GetEnum("m_easeBGFadeOut", Ease.Linear),
            m_colBGFadeOut = ReadColor(lua, "m_colBGFadeOut"),
            m_bGameObjectBGType = lua.GetBoolean("m_bGameObjectBGType", false),
            m_BGFileName = lua.GetText("m_BGFileName"),
            m_GameObjectBGAniName = lua.GetText("m_GameObjectBGAniName"),
            m_bGameObjectBGLoop = lua.GetBoolean("m_bGameObjectBGLoop", true),
            m_bNoWaitBGAni = lua.GetBoolean("m_bNoWaitBGAni", false),
            m_BGCrash = lua.GetInt32("m_BGCrash", 0),
            m_fBGCrashTime = lua.GetFloat("m_fBGCrashTime", 0),
            m_fBGAnITime = lua.GetFloat("m_fBGAnITime", 0),
            m_bBGAniPos = lua.GetBoolean("m_bBGAniPos", false),
            m_BGOffsetPose = Read(lua, "m_BGOffsetPose", 0).AsVector2(),
            m_tdtBGPos = lua.GetEnum("m_tdtBGPos", TRACKING_DATA_TYPE.TDT_NORMAL),
            m_bBGAniScale = lua.GetBoolean("m_bBGAniScale", false),
            m_BGOffsetScale = Read(lua, "m_BGOffsetScale", 1).AsVector3(),
            m_tdtBGScale = lua.GetEnum("m_tdtBGScale", TRACKING_DATA_TYPE.TDT_NORMAL),
            m_bLooseShake = lua.GetBoolean("m_bLooseShake", false),
            m_bFadeIn = lua.GetBoolean("m_bFadeIn", false),
            m_fFadeTime = lua.GetFloat("m_fFadeTime", 0),
            m_bFadeWhite = lua.GetBoolean("m_bFadeWhite", false),
            m_fFlashBangTime = lua.GetFloat("m_fFlashBangTime", 0),
            m_StartBGMFileName = lua.GetText("m_StartBGMFileName"),
            m_EndBGMFileName = lua.GetText("m_EndBGMFileName"),
            m_StartFXSoundControl = lua.GetEnum("m_StartFXSoundControl", ZVC_CUTSCEN_SOUND_CONTROL.NCSC_ONE_TIME_PLAY),
            m_StartFXSoundName = lua.GetText("m_StartFXSoundName"),
            m_EndFXSoundControl = lua.GetEnum("m_EndFXSoundControl", ZVC_CUTSCEN_SOUND_CONTROL.NCSC_ONE_TIME_PLAY),
            m_EndFXSoundName = lua.GetText("m_EndFXSoundName"),
            m_VoiceFileName = lua.GetText("m_VoiceFileName"),
            m_CharStrID = lua.GetText("m_CharStrID"),
            m_bClear = lua.GetBoolean("m_bClear", false),
            m_bFlip = lua.GetBoolean("m_bFlip", false),
            m_Pos = lua.GetText("m_Pos"),
            m_CharOffSet = Read(lua, "m_CharOffSet", 0).AsVector2(),
            m_TrackingTime = lua.GetFloat("m_TrackingTime", 0.6f),
            m_BounceCount = (int)Read(lua, "m_Bounce", 0).X,
            m_BounceTime = Read(lua, "m_Bounce", 0).Y,
            m_bCharHologramEffect = lua.GetBoolean("m_bCharHologramEffect", false),
            m_bCharPinup = lua.GetBoolean("m_bCharPinup", false),
            m_bCharPinupEasingTime = lua.GetFloat("m_bCharPinupEasingTime", 0),
            m_bCharFadeOut = lua.GetBoolean("m_bCharFadeOut", false),
            m_bCharFadeIn = lua.GetBoolean("m_bCharFadeIn", false),
            m_CharScale = Read(lua, "m_CharScale", 0).AsVector2(),
            m_CharScaleTime = lua.GetFloat("m_CharScaleTime", 0),
            m_Face = lua.GetEnum("m_Face", ZVCASUIUnitIllust.eAnimation.NONE),
            m_bFaceLoop = lua.GetBoolean("m_bFaceLoop", true),
            m_Crash = lua.GetInt32("m_Crash", 0),
            m_Talk = lua.GetText("m_Talk" + ZVCCutScenManager.Language),
            m_fTalkTime = lua.GetFloat("m_fTalkTime", 0),
            m_bTalkAppend = lua.GetBoolean("m_bTalkAppend", false),
            m_CloseTalkBox = lua.GetBoolean("m_CloseTalkBox", false),
            m_ImageName = lua.GetText("m_ImageName"),
            m_fImageScale = lua.GetFloat("m_fImageScale", 1),
            m_ImageOffsetPos = Read(lua, "m_ImageOffsetPos", 0).AsVector2(),
            m_bMovieSkipEnable = lua.GetBoolean("m_bMovieSkipEnable", true),
            m_MovieName = lua.GetText("m_MovieName"),
            m_Action = lua.GetEnum("m_Action", eCutsceneAction.NONE),
            m_ActionStrKey = lua.GetString("m_ActionStrKey", null),
        };

    /// <summary>A list of up to four numbers.</summary>
    static Vector4 Read(ZVMLua lua, string column, float whereMissing)
    {
        // All four components start with the fallback, so a column that is absent gives the same
        // value throughout, such as (1, 1, 1, 1) for a scale.
        var numbers = new Vector4(whereMissing);
        if (lua.OpenTable(column))
        {
            for (var i = 0; i < 4; i++)
            {
                // Lua lists count from 1 and the vector from 0. A list may be shorter than four: {
                // 20, 5 } with a fallback of 0 becomes (20, 5, 0, 0), of which AsVector2 keeps the
                // first two.
                lua.GetData(i + 1, out float number, whereMissing);
                numbers[i] = number;
            }

            // Closed only when it was opened; otherwise the row itself would be closed and the
            // columns after this one would be read from the wrong table.
            lua.CloseTable();
        }

        return numbers;
    }

    /// <summary>
    /// Red, green, blue and alpha in that order. With 1 as the fallback, an absent column is opaque
    /// white, and { 0, 0, 0 } is opaque black because the missing alpha becomes 1.
    /// </summary>
    static Color ReadColor(ZVMLua lua, string column)
    {
        var parts = Read(lua, column, 1);
        return new Color(parts.X, parts.Y, parts.Z, parts.W);
    }
}
