/*
 * Carries the data of one step of a cutscene: title, talk, background, sound, character, picture
 * and flow. The fields are filled by LoadFromLUA from one row, and the position fields by
 * ParsePosCommand from m_Pos. The properties at the end derive what other code asks for, such as
 * the sounds of the cut or whether it shows a background. Fields that do not apply stay at their
 * fallback, so an empty name means that the cut has none.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>One step of a cutscene. Times are seconds; a talk time is that of one letter.</summary>
public sealed partial class ZVCCutTemplet
{
    public bool m_bWaitClick;
    public float m_fWaitTime;

    // Title
    public bool m_bTitleClear;
    public bool m_bTitleFadeOut;
    public float m_fTitleFadeOutTime;
    public string m_Title = "";
    public float m_fTitleTalkTime;
    public string m_SubTitle = "";
    public float m_fSubTitleTalkTime;

    // Words in the middle of the screen
    public bool m_bTalkCenterFadeIn;
    public bool m_bTalkCenterFadeOut;
    /// <summary>
    /// Seconds, in spite of the prefix; the two switches above are the flags.
    /// </summary>
    public float m_bTalkCenterFadeTime;

    // Background
    public ZVC_CUTSCEN_FILTER_TYPE m_FilterType;
    public float m_fBGFadeInTime;
    public Ease m_easeBGFadeIn;
    public Color m_colBGFadeInStart;
    public Color m_colBGFadeIn;
    public float m_fBGFadeOutTime;
    public Ease m_easeBGFadeOut;
    public Color m_colBGFadeOut;
    public bool m_bGameObjectBGType;
    /// <summary>
    /// May also hold CutPictures.CLOSE_BG_RESERVED, which is no picture; ask HasBackground before
    /// building an asset name from it.
    /// </summary>
    public string m_BGFileName = "";
    public string m_GameObjectBGAniName = "";
    public bool m_bGameObjectBGLoop;
    public bool m_bNoWaitBGAni;
    public int m_BGCrash;
    public float m_fBGCrashTime;
    public float m_fBGAnITime;
    public bool m_bBGAniPos;
    public Vector2 m_BGOffsetPose;
    public TRACKING_DATA_TYPE m_tdtBGPos;
    public bool m_bBGAniScale;
    public Vector3 m_BGOffsetScale;
    public TRACKING_DATA_TYPE m_tdtBGScale;

    // The whole screen
    public bool m_bLooseShake;
    public bool m_bFadeIn;
    public float m_fFadeTime;
    public bool m_bFadeWhite;
    public float m_fFlashBangTime;

    // Sound
    public string m_StartBGMFileName = "";
    /// <summary>
    /// Ranks after the action's music and the start music when GetLastMusicAssetName looks for what
    /// plays at the end.
    /// </summary>
    public string m_EndBGMFileName = "";
    public ZVC_CUTSCEN_SOUND_CONTROL m_StartFXSoundControl;
    public string m_StartFXSoundName = "";
    public ZVC_CUTSCEN_SOUND_CONTROL m_EndFXSoundControl;
    public string m_EndFXSoundName = "";
    public string m_VoiceFileName = "";

    // Character
    public string m_CharStrID = "";
    public bool m_bClear;
    public bool m_bFlip;
    /// <summary>
    /// The command as written; its parsed form is in the position fields, and a change here has no
    /// effect on them without ParsePosCommand.
    /// </summary>
    public string m_Pos = "";
    public Vector2 m_CharOffSet;
    /// <summary>
    /// Set by an entering command in X; zero otherwise.
    /// </summary>
    public Vector2 m_StartPos;
    /// <summary>
    /// Set by a leaving command, in X to the side or in Y when the character sinks.
    /// </summary>
    public Vector2 m_TargetPos;
    public bool m_bMoveVertical;
    public float m_TrackingTime;
    /// <summary>
    /// The slot that a MOVE comes from; NONE for the other actions.
    /// </summary>
    public CutUnitPosType m_StartPosType = CutUnitPosType.NONE;
    public int m_BounceCount;
    public float m_BounceTime;
    public bool m_bCharHologramEffect;
    public bool m_bCharPinup;
    /// <summary>
    /// Also a time, not a switch.
    /// </summary>
    public float m_bCharPinupEasingTime;
    public bool m_bCharFadeOut;
    public bool m_bCharFadeIn;
    public Vector2 m_CharScale;
    public float m_CharScaleTime;
    public ZVCASUIUnitIllust.eAnimation m_Face;
    public bool m_bFaceLoop;
    public int m_Crash;

    // Talk
    public string m_Talk = "";
    public float m_fTalkTime;
    public bool m_bTalkAppend;
    public bool m_CloseTalkBox;

    // Inset and film
    public string m_ImageName = "";
    public float m_fImageScale;
    public Vector2 m_ImageOffsetPos;
    public bool m_bMovieSkipEnable;
    public string m_MovieName = "";

    // What m_Pos says
    public CutUnitPosType m_cutUnitPosType = CutUnitPosType.NONE;
    public CutUnitPosAction m_cutUnitPosAction = CutUnitPosAction.NONE;

    // Flow
    public eCutsceneAction m_Action;
    /// <summary>
    /// Its meaning depends on m_Action: the name of a MARK, which FindMark compares exactly, the
    /// target of a SELECT, or for PLAY_MUSIC a list whose first token is the music.
    /// </summary>
    public string? m_ActionStrKey;

    public enum eCutsceneAction
    {
        NONE,
        MARK,
        JUMP,

        /// <summary>An option of a choice: the talk is its label, the key the mark that it leads to.</summary>
        SELECT,
        PLAY_MUSIC,
    }

    public CutUnitPosType CutUnitPos => m_cutUnitPosType;

    public CutUnitPosAction CutUnitAction => m_cutUnitPosAction;

    /// <summary>
    /// True for a background that is a game object too, so code that wants a still must also check
    /// m_bGameObjectBGType, as CutPictures.Of does.
    /// </summary>
    public bool HasBackground => m_BGFileName is not ("" or CutPictures.CLOSE_BG_RESERVED);

    public string ActionMusic => m_Action == eCutsceneAction.PLAY_MUSIC ? GetActionFirstToken() : "";

    /// <summary>Empty where the cut has none of a kind.</summary>
    public IEnumerable<string> Sounds =>
        [m_StartBGMFileName, m_EndBGMFileName, m_StartFXSoundName, m_EndFXSoundName, ActionMusic, m_VoiceFileName];

    /// <summary>
    /// "theme, 2" gives "theme" and "2", because runs of separators leave no empty tokens. A null
    /// key gives an empty array.
    /// </summary>
    public string[] GetActionTokens() => (m_ActionStrKey ?? "").Split([',', ' ', '\t', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Empty instead of null when there is no token, which lets ActionMusic be tested by its
    /// length.
    /// </summary>
    public string GetActionFirstToken() => GetActionTokens().FirstOrDefault("");
}
