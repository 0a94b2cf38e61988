/*
 * Chooses a line for an occasion and speaks it, one current voice at a time. The PlayVoice
 * overloads look up the unit, let Roll decide by chance whether anything is said and which rows
 * hold, and hand those to the overload that takes a list. That one keeps the rows with a
 * recording, draws one, and yields to a current voice of higher rank. PlayOnUI skips the table and
 * the ranking. Both end in Speak, which records the number that StopVoice and the next ranking
 * rely on.
 */
using static Veltrane.Client.VOICE_CONDITION;

namespace Veltrane.Client;

// Every PlayVoice answers the number of the sound that now speaks, or 0.
public static partial class ZVCUIVoiceManager
{
    /// <summary>
    /// Stays set after the sound has ended or was stopped, so a number other than 0 does not mean
    /// that something is heard; IsPlayingVoice tells that.
    /// </summary>
    static int m_CurrentSoundUID;
    static ZVCVoiceTemplet? m_CurrentVoiceTemplet;

    public static int GetCurrentSoundUID() => m_CurrentSoundUID;

    public static bool IsPlayingVoice(int soundUID = -1) => ZVCSoundManager.IsPlayingVoice(soundUID);

    /// <summary>
    /// Conditions are checked against this very unit, such as its level. Without a unit the answer
    /// is 0 and no chance is rolled.
    /// </summary>
    public static int PlayVoice(
        VOICE_TYPE type,
        ZVMUnitData? unitData,
        bool bIgnoreShowNormalAfterLifeTimeOption = false,
        bool bShowCaption = false
    ) =>
        unitData is null
            ? 0
            : PlayVoice(
                VOICE_TYPE.VT_NONE,
                ZVMUnitTempletBase.Find(unitData.m_UnitID),
                unitData.m_SkinID,
                Roll(type, row => CheckCondition(unitData, row.Condition, row.ConditionValue)),
                bIgnoreShowNormalAfterLifeTimeOption,
                bShowCaption,
                bStopCurrentVoice: true
            );

    public static int PlayVoice(
        VOICE_TYPE type,
        int unitID,
        int skinID = 0,
        bool bIgnoreShowNormalAfterLifeTimeOption = false,
        bool bShowCaption = false
    )
    {
        // An ID without a name is logged and answered with 0, before any roll.
        if (ZVMUnitManager.GetUnitStrID(unitID) is not { Length: > 0 } unitStrID)
        {
            Log.Error($"VoiceManager : unitID -> unitStrID Error ({unitID})");
            return 0;
        }

        return PlayVoice(type, unitStrID, skinID, bIgnoreShowNormalAfterLifeTimeOption, bShowCaption);
    }

    /// <summary>For a unit that the player need not own: lines with a condition are left out.</summary>
    public static int PlayVoice(
        VOICE_TYPE type,
        string unitStrID,
        int skinID = 0,
        bool bIgnoreShowNormalAfterLifeTimeOption = false,
        bool bShowCaption = false
    ) =>
        PlayVoice(
            VOICE_TYPE.VT_NONE,
            ZVMUnitManager.GetUnitTempletBase(unitStrID),
            skinID,
            Roll(type, static row => row.Condition == VC_NONE),
            bIgnoreShowNormalAfterLifeTimeOption,
            bShowCaption,
            bStopCurrentVoice: true
        );

    public static int PlayOperatorVoice(VOICE_TYPE type, ZVMOperator? operatorData, bool bShowCaption = false) =>
        PlayVoice(type, operatorData, bShowCaption, bStopCurrentVoice: true);

    /// <summary>
    /// Operators are looked up as units with skin 0, so only the unit's own and common bundles are
    /// searched.
    /// </summary>
    public static int PlayVoice(VOICE_TYPE type, ZVMOperator? operatorData, bool bShowCaption = false, bool bStopCurrentVoice = true) =>
        operatorData is null
            ? 0
            : PlayVoice(
                VOICE_TYPE.VT_NONE,
                ZVMUnitTempletBase.Find(operatorData.id),
                0,
                Roll(type, row => CheckCondition(operatorData, row.Condition, row.ConditionValue)),
                bIgnoreShowNormalAfterLifeTimeOption: false,
                bShowCaption,
                bStopCurrentVoice
            );

    /// <summary>One of the listed lines that the unit has a recording of; the type says nothing here.</summary>
    public static int PlayVoice(
        VOICE_TYPE type,
        ZVMUnitTempletBase? unitTempletBase,
        int skinID,
        List<ZVCVoiceTemplet> templetList,
        bool bIgnoreShowNormalAfterLifeTimeOption,
        bool bShowCaption,
        bool bStopCurrentVoice
    )
    {
        var lines = unitTempletBase is null ? [] : FindLines(unitTempletBase, skinID, templetList);
        // Lines with a condition normally push out the plain ones. With two plain lines and one
        // VC_LIFETIME line, the draw is among all three if the player's option is on and the
        // caller does not override it; otherwise only the VC_LIFETIME line is left.
        var isMixed =
            !bIgnoreShowNormalAfterLifeTimeOption
            && ZVCScenManager.GetScenManager()?.GetGameOptionData() is { UseShowNormalSubtitleAfterLifeTime: true }
            && lines.Exists(static line => line.Row.Condition == VC_LIFETIME);
        if (!isMixed && lines.Exists(static line => line.Row.Condition != VC_NONE))
        {
            lines.RemoveAll(static line => line.Row.Condition == VC_NONE);
        }

        if (lines.Count == 0)
        {
            return 0;
        }

        var (row, clip) = lines[ZVMRandom.Range(0, lines.Count)];
        // The smaller number ranks higher. While a line of priority 1 plays, one of 5 is dropped
        // and the playing number returned; an equal priority takes over. The line must be drawn
        // first, since the priority belongs to the row.
        if (IsPlayingVoice(m_CurrentSoundUID) && m_CurrentVoiceTemplet?.Priority < row.Priority)
        {
            return m_CurrentSoundUID;
        }

        Log.Debug($"[Voice] play {clip.m_BundleName} - {clip.m_AssetName}(voiceTemplet:{row.Index}");
        // The row is remembered only if a sound began, as its priority guards that sound against
        // later lines.
        if (Speak(clip, row.Volume, bStopCurrentVoice, bShowCaption) > 0)
        {
            m_CurrentVoiceTemplet = row;
        }

        return m_CurrentSoundUID;
    }

    /// <summary>One given line, whatever the table says. Null when there is no recording of it.</summary>
    /// <param name="vol">Percent.</param>
    public static ZVMAssetName? PlayOnUI(
        string unitStrID,
        int skinID,
        string fileName,
        float vol,
        VOICE_BUNDLE bundleType,
        bool bShowCaption = false
    )
    {
        // The list runs skin, unit, common, so the first entry is the most particular recording
        // among the places asked for.
        if (GetAssetList(unitStrID, skinID, fileName, bundleType) is not [var clip, ..])
        {
            return null;
        }

        Speak(clip, vol, bStopCurrentVoice: true, bShowCaption);
        return clip;
    }

    public static void StopVoice()
    {
        if (m_CurrentSoundUID != 0)
        {
            ZVCSoundManager.StopSound(m_CurrentSoundUID);
            // The caption is closed by the same number as the sound, so this must come before
            // Speak stores a new one.
            ZVCUIManager.ZVCUIOverlayCaption?.CloseCaption(m_CurrentSoundUID);
        }
    }

    /// <summary>
    /// One roll serves the whole type, using the rate of its first row. A rate of 100 is reached by
    /// any roll from 0 to 100. FindAll makes a new list, so the table itself stays as it is.
    /// </summary>
    static List<ZVCVoiceTemplet> Roll(VOICE_TYPE type, Predicate<ZVCVoiceTemplet> holds) =>
        GetVoiceTempletByType(type) is [var first, ..] rows && first.Rate >= ZVMRandom.Range(0, 101) ? rows.FindAll(holds) : [];

    /// <summary>A skin that has any of the lines speaks only with its own.</summary>
    static List<(ZVCVoiceTemplet Row, ZVMAssetName Clip)> FindLines(ZVMUnitTempletBase unit, int skinID, List<ZVCVoiceTemplet> rows)
    {
        const VOICE_BUNDLE Plain = VOICE_BUNDLE.UNIT | VOICE_BUNDLE.COMMON;
        VOICE_BUNDLE[] places = skinID > 0 ? [VOICE_BUNDLE.SKIN, Plain] : [Plain];
        // The place varies slowest: skin by unit, skin by base unit, then plain by unit, plain by
        // base unit. The first pair with any line wins, and the rest are not searched.
        foreach (var (place, speaker) in from place in places from speaker in Speakers(unit) select (place, speaker))
        {
            // A row recorded in both the unit's and the common bundle gives two entries, and so
            // has twice the chance in the draw.
            var lines = (from row in rows from clip in GetAssetList(speaker, skinID, row.FileName, place) select (row, clip)).ToList();
            if (lines.Count > 0)
            {
                return lines;
            }
        }

        return [];
    }

    static int Speak(ZVMAssetName clip, float percent, bool bStopCurrentVoice, bool bShowCaption)
    {
        if (bStopCurrentVoice)
        {
            StopVoice();
        }

        // The new number replaces the old one even if that voice was not stopped, so StopVoice
        // then reaches only the newer. The volume goes from percent to a fraction, 80 becoming
        // 0.8.
        return m_CurrentSoundUID = ZVCSoundManager.PlayVoice(
            clip.m_BundleName,
            clip.m_AssetName,
            gameUnitUID: 0,
            bClearVoice: bStopCurrentVoice,
            bIgnoreSameVoice: false,
            fLocalVol: percent * 0.01f,
            fSoundPosX: 0,
            fRange: 0,
            bShowCaption: bShowCaption
        );
    }
}
