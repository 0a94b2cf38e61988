using System.Collections;

namespace Veltrane.Client;

/// <summary>Slides in for each piece of news, one after another. Closing it drops those that still wait.</summary>
public abstract class NewsBanner<T> : SingleScreen<T>
    where T : NewsBanner<T>
{
    const float MESSAGE_STAY_TIME = 3;

    public Animator m_Ani = null!;

    /// <summary>None where all news has the same picture.</summary>
    public Image? m_imgIcon;
    public Label m_lbTitle = null!;
    public Label m_lbMessage = null!;

    readonly Queue<News> waiting = [];

    public override eMenutype eUIType => eMenutype.Overlay;
    public override string MenuName => "Message";

    public override void CloseInternal()
    {
        waiting.Clear();
        base.CloseInternal();
    }

    protected void Announce(News news)
    {
        waiting.Enqueue(news);
        if (!IsOpen)
        {
            UIOpened();
            StartRoutine(ShowAll());
        }
    }

    IEnumerator ShowAll()
    {
        while (waiting.TryDequeue(out var next))
        {
            SetImageSprite(m_imgIcon, next.Picture);
            m_lbTitle.Text = next.Title;
            m_lbMessage.Text = next.Text;
            m_Ani.Play(next.IsGood ? "ZVM_UI_POPUP_MESSAGE_EVENTBUFF_INTRO" : "ZVM_UI_POPUP_MESSAGE_EVENTBUFF_OFF");
            yield return Wait.Seconds(MESSAGE_STAY_TIME);
        }

        Close();
    }

    protected sealed record News(string Title, string Text, bool IsGood, Sprite? Picture = null);
}
