/*
 * Keeps two lists, voices and the captions of a film, and writes them onto the lines in
 * m_lstCaptions. Voices fill the lines in order through RefreshData, whereas a film uses the first
 * line alone. OnFrame looks at the lists at intervals and takes voices first, so a film's captions
 * wait while a voice is listed. Opening a film drops the voices.
 */
using static Veltrane.Client.ZVCUIComCaption;

namespace Veltrane.Client;

/// <summary>Subtitles above everything: of voices while they speak, or of a film by its times.</summary>
public sealed class ZVCUIOverlayCaption : ZVCUIBase
{
    const float SecondsBetweenVoiceChecks = 1;
    const float SecondsBetweenTimeChecks = 0.1f;

    /// <summary>The oldest first.</summary>
    readonly List<CaptionData> m_lstCaptionSound = [];
    readonly List<CaptionDataTime> m_lstCaptionTime = [];
    double m_fNextCheckTime;

    /// <summary>When the film was halted.</summary>
    long? halted;

    /// <summary>The lines; so many voices can be read at once.</summary>
    public List<ZVCUIComCaption> m_lstCaptions = [];

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "";

    public void OpenCaption(string caption, int soundUID)
    {
        if (m_lstCaptions.Count == 0 || !ZVCUtil.CheckFinalCaptionEnabled() || soundUID < 0 || string.IsNullOrWhiteSpace(caption))
        {
            return;
        }

        if (m_lstCaptionSound.Count >= m_lstCaptions.Count)
        {
            // Makes room for the new voice at the place of the first idle line. If all lines are
            // in use, FindIndex gives -1, which Max turns into 0, so the oldest voice goes.
            m_lstCaptionSound.RemoveAt(Math.Max(m_lstCaptions.FindIndex(static line => !line.IsActive), 0));
        }

        m_lstCaptionSound.Add(new CaptionData(caption, soundUID));
        RefreshData();
    }

    public void OpenCaption(List<CaptionDataTime> captions)
    {
        // One unusable entry rejects the whole film, and what shows now stays.
        if (
            captions.Count == 0
            || captions.Exists(static one => string.IsNullOrWhiteSpace(one.caption) || one.startTime < 0 || one.endTime < 0)
        )
        {
            return;
        }

        CloseAllCaption();
        // CloseAllCaption leaves this list alone, and voices left in it would hold back the film
        // in OnFrame.
        m_lstCaptionSound.Clear();
        m_lstCaptionTime.AddRange(captions);
        // Changes the entries themselves, so they must come in as seconds: start 2 and duration 3
        // become now + 2 s and now + 5 s.
        m_lstCaptionTime.ForEach(static caption => caption.ConvertTimeToTick());
        Object.Show();
    }

    /// <summary>A film that stands still keeps its subtitle.</summary>
    public void HaltFilm(bool value)
    {
        if (value)
        {
            // A second halt keeps the first moment, so the whole pause counts.
            halted ??= CaptionDataTime.NowTicks;
        }
        else if (halted is { } since)
        {
            halted = null;
            // After a halt of 4 s, starts and ends move 4 s later.
            m_lstCaptionTime.ForEach(caption => caption.Postpone(CaptionDataTime.NowTicks - since));
        }
    }

    public void CloseCaption(int key)
    {
        if (m_lstCaptionSound.RemoveAll(caption => caption.key == key) > 0)
        {
            RefreshData();
        }
    }

    public void CloseAllCaption()
    {
        m_lstCaptions.ForEach(static line => line.CloseCaption());
        m_lstCaptionTime.Clear();
        halted = null;
    }

    public void RefreshData()
    {
        Object.SetActive(m_lstCaptionSound.Count > 0 || m_lstCaptionTime.Count > 0);
        foreach (var (i, line) in m_lstCaptions.Index())
        {
            if (i < m_lstCaptionSound.Count)
            {
                // Passes text and key, not the entry: the line builds its own data, so closing the
                // line leaves the key in the list intact.
                line.SetData(m_lstCaptionSound[i].caption, m_lstCaptionSound[i].key);
            }
            else
            {
                line.CloseCaption();
            }
        }
    }

    public override void CloseInternal()
    {
        CloseAllCaption();
        Object.Hide();
    }

    protected override void OnFrame()
    {
        if (Time.UnscaledNow < m_fNextCheckTime)
        {
            return;
        }

        if (m_lstCaptionSound.Count > 0)
        {
            m_fNextCheckTime = Time.UnscaledNow + SecondsBetweenVoiceChecks;
            DropFinishedVoice();
        }
        else if (m_lstCaptionTime.Count > 0 && m_lstCaptions.Count > 0)
        {
            m_fNextCheckTime = Time.UnscaledNow + SecondsBetweenTimeChecks;
            ShowTimedCaption();
        }
    }

    void DropFinishedVoice()
    {
        // Removes one voice per check; a second one that has ended goes at the next check.
        if (m_lstCaptionSound.FindIndex(static caption => !ZVCSoundManager.IsPlayingVoice(caption.key)) is >= 0 and var finished)
        {
            m_lstCaptionSound.RemoveAt(finished);
            RefreshData();
        }
    }

    void ShowTimedCaption()
    {
        var now = halted ?? CaptionDataTime.NowTicks;
        // Relies on captions ordered by start. Where two overlap the later one wins; in a gap the
        // last one started has already ended, and the line closes. While halted, the time stands
        // still.
        if (m_lstCaptionTime.FindLast(caption => caption.startTime < now) is { } current && current.endTime >= now)
        {
            m_lstCaptions[0].SetData(current);
        }
        else
        {
            m_lstCaptions[0].CloseCaption();
        }
    }
}
