using System.Numerics;

namespace Veltrane.Client;

/// <summary>One line of subtitles.</summary>
public sealed class ZVCUIComCaption : Component
{
    public const int INVALID_SOUND_UID = int.MinValue;

    CaptionData? m_CaptionData;
    Vector2 m_OrgTextPos;
    Vector2? m_ReservedTextOffsetPos;

    public Label m_lbCaption = null!;
    public Image? m_Background;

    public enum CAPTION_POSITION
    {
        CP_TOP,
        CP_MID,
        CP_BOTTOM,
    }

    public bool IsActive => m_CaptionData is CaptionDataTime or { key: not INVALID_SOUND_UID } || Object.ActiveSelf;

    public CaptionData? GetCaptionData() => m_CaptionData;

    public bool SetData(string caption, int soundUID) => SetData(new CaptionData(caption, soundUID));

    /// <returns>Whether there is something to read now.</returns>
    public bool SetData(CaptionData data)
    {
        var timed = data as CaptionDataTime;
        if (data.caption.Length == 0 || (timed is null && data.key == INVALID_SOUND_UID))
        {
            CloseCaption();
            return false;
        }

        if (timed is null && m_ReservedTextOffsetPos is { } offset)
        {
            m_ReservedTextOffsetPos = null;
            m_lbCaption.Object.AnchoredPosition = m_OrgTextPos + offset;
        }

        m_CaptionData = data;
        SetEnableBackgound(timed is not { hideBackground: true });
        m_lbCaption.Text = data.caption;
        Object.Show();
        return true;
    }

    public void CloseCaption()
    {
        m_CaptionData?.key = INVALID_SOUND_UID;
        Object.Hide();
    }

    public void SetEnableBackgound(bool bEnable) => m_Background?.Enabled = bEnable;

    public void SaveOrgTextPos() => m_OrgTextPos = m_lbCaption.Object.AnchoredPosition;

    public void RestoreTextPos() => m_lbCaption.Object.AnchoredPosition = m_OrgTextPos;

    public void ResetCaption() => RestoreTextPos();

    /// <summary>For the next caption of a voice.</summary>
    public void SetTextPosOffset(float offsetX, float offsetY) => m_ReservedTextOffsetPos = new Vector2(offsetX, offsetY);

    public class CaptionData(string text, int soundUID)
    {
        public string caption { get; } = text;

        /// <summary>The voice that says it.</summary>
        public int key { get; set; } = soundUID;
    }

    /// <summary>A caption of a film, given by the second at which it starts and the seconds for which it stays.</summary>
    public sealed class CaptionDataTime(string text, int number, long start, long duration) : CaptionData(text, number)
    {
        public long startTime { get; private set; } = start;

        public long endTime { get; private set; } = duration;

        public bool hideBackground { get; init; }

        public CAPTION_POSITION position { get; init; }

        /// <summary>By the engine's clock, which the film follows too.</summary>
        internal static long NowTicks => (long)(Time.UnscaledNow * TimeSpan.TicksPerSecond);

        public void Postpone(long ticks) => (startTime, endTime) = (startTime + ticks, endTime + ticks);

        /// <summary>Turns delay and duration into points of the clock, counted from now.</summary>
        public void ConvertTimeToTick()
        {
            endTime = NowTicks + ((startTime + endTime) * TimeSpan.TicksPerSecond);
            startTime = NowTicks + (startTime * TimeSpan.TicksPerSecond);
        }
    }
}
