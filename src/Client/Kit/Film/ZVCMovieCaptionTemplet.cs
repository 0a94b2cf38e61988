/*
 * Holds the subtitle rows of films and turns them into the captions that a playing film shows.
 * LoadFromLUA builds one row from the script data; CaptionsOf later searches the loaded rows by
 * film name, and the video player hands the result to the caption overlay when a film begins.
 */
using static Veltrane.Client.ZVCUIComCaption;

namespace Veltrane.Client;

/// <summary>A subtitle of a film.</summary>
public sealed class ZVCMovieCaptionTemplet : IZVMTemplet
{
    /// <summary>
    /// In seconds, for rows that give no m_ShowSecond.
    /// </summary>
    const int DEFAULT_DISPLAY_CAPTION_TIME = 3;

    public int m_Idx;
    public string m_MovieName = "";
    public string m_Caption = "";
    public int m_StartSecond;
    public int m_ShowSecond;
    public bool m_bHideBackground;
    public CAPTION_POSITION m_CaptionPos;

    public int Key => m_Idx;

    public static IEnumerable<ZVCMovieCaptionTemplet> Values => ZVMTempletContainer<ZVCMovieCaptionTemplet>.Values;

    /// <summary>A row without a text in the player's language is left out.</summary>
    public static ZVCMovieCaptionTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVCMovieCaptionTemplet
        {
            m_ShowSecond = lua.GetInt32("m_ShowSecond", DEFAULT_DISPLAY_CAPTION_TIME),
            m_bHideBackground = lua.GetBoolean("m_bHideBackground", false),
            m_CaptionPos = lua.GetEnum("m_CaptionPos", CAPTION_POSITION.CP_TOP),
        };
        // These four values are required, and the first one missing drops the row. The caption is
        // read from the column whose name ends in the postfix of the current language.
        return
            lua.GetData("m_Idx", ref templet.m_Idx)
            && lua.GetData("m_MovieName", ref templet.m_MovieName)
            && lua.GetData("m_Caption" + ZVCStringTable.GetNationalPostfix(ZVCStringTable.GetNationalCode()), ref templet.m_Caption)
            && lua.GetData("m_StartSecond", ref templet.m_StartSecond)
            ? templet
            : null;
    }

    /// <summary>Of every film whose name contains this one, the earliest first.</summary>
    public static List<CaptionDataTime> CaptionsOf(string fileName) =>
        [
            .. Values
                .Where(row => row.m_MovieName.Contains(fileName, StringComparison.Ordinal))
                .GroupBy(static row => row.m_MovieName)
                .SelectMany(static film => film.Select(static (row, index) => row.ToCaption(index + 1)))
                .OrderBy(static caption => caption.startTime),
        ];

    /// <summary>
    /// The key counts from 1 within one film, in the order of the rows and before sorting by start.
    /// If two films match, both have a key 1.
    /// </summary>
    CaptionDataTime ToCaption(int key) =>
        new(m_Caption, key, m_StartSecond, m_ShowSecond) { hideBackground = m_bHideBackground, position = m_CaptionPos };
}
