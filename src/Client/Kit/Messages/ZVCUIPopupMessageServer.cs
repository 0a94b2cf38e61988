/*
 * Plays messages in a strip, one at a time and in the order of their arrival. Open shows a message
 * at once when none is playing and queues it otherwise; OnFrame moves the text and counts its
 * passes down, and at 0 ShowNext takes the next message or closes the strip. The close button is
 * bound to ShowNext too, so it skips one message and not the whole queue.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The ticker: a strip through which the server's messages slide, one after the other.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_MESSAGE_SERVER", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIPopupMessageServer : SingleScreen<ZVCUIPopupMessageServer>
{
    readonly Queue<MsgData> m_MessageQueue = new();
    Vector3 m_textOriginPos;
    Vector3 m_textPos;
    float m_iWidthOffset;
    /// <summary>
    /// Stays true from one queued message to the next; only CloseInternal resets it.
    /// </summary>
    bool m_bPlaying;

    /// <summary>Passes still to go. Below 0 the text stands until it is closed.</summary>
    int m_iLoopCnt;

    public ZVCUIComStateButton m_ZVM_UI_POPUP_MESSAGE_BUTTON_CLOSE = null!;
    public Label m_ZVM_UI_POPUP_MESSAGE_TEXT = null!;

    /// <summary>Units per frame.</summary>
    public float m_fMoveSpeed = 1;

    public enum eMessageStyle
    {
        Slide,
        FadeInOut,
        Typing,
    }

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "Message";

    /// <summary>Lets a text slide through once.</summary>
    public static void Announce(string message) => Instance?.Open(eMessageStyle.Slide, message, 1);

    public void Open(eMessageStyle style, string message, int loopCount)
    {
        if (m_bPlaying)
        {
            m_MessageQueue.Enqueue(new MsgData(style, message, loopCount));
            return;
        }

        m_bPlaying = true;
        SetData(new MsgData(style, message, loopCount));
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    public override void CloseInternal()
    {
        // Messages that still wait are dropped with the close, and the next Open shows its own at
        // once.
        m_MessageQueue.Clear();
        m_bPlaying = false;
        Object.Hide();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_ZVM_UI_POPUP_MESSAGE_BUTTON_CLOSE, ShowNext);
        // Every message starts from this resting place, so it has to be read before a text is
        // moved.
        m_textOriginPos = m_ZVM_UI_POPUP_MESSAGE_TEXT.Object.LocalPosition;
        Object.SetParent(ZVCUIManager.rectFrontCanvas, keepWorld: false);
    }

    protected override void OnFrame()
    {
        // A message with a loop count of 0 is passed over on the next frame.
        if (m_iLoopCnt == 0)
        {
            ShowNext();
        }
        else if (m_iLoopCnt > 0)
        {
            m_textPos.X -= m_fMoveSpeed;
            m_ZVM_UI_POPUP_MESSAGE_TEXT.Object.LocalPosition = m_textPos;
            if (m_textPos.X <= -m_iWidthOffset)
            {
                m_iLoopCnt--;
                // The text goes back to the right for its next pass. With a loop count of 2 this
                // happens twice, and the frame after the second calls ShowNext.
                m_textPos.X = m_iWidthOffset + m_textOriginPos.X;
            }
        }
    }

    void ShowNext()
    {
        if (m_MessageQueue.TryDequeue(out var next))
        {
            SetData(next);
        }
        else
        {
            Close();
        }
    }

    void SetData(MsgData data)
    {
        // The text comes first, because the offset below is worked out from its preferred width.
        SetLabelText(m_ZVM_UI_POPUP_MESSAGE_TEXT, data.msg);
        m_iLoopCnt = data.loopCnt;
        m_textPos = m_textOriginPos;
        if (data.style == eMessageStyle.Slide)
        {
            // In the canvas's units, and far enough for a long text to come and go whole.
            var width = Object.Size.X;
            // A strip of 1000 with a text of 400 gives 700, half of both together, which is more
            // than the 600 of the first term. A text of 100 would need only 550, so there the 600
            // holds.
            m_iWidthOffset = Math.Max(0.6f * width, (width + m_ZVM_UI_POPUP_MESSAGE_TEXT.PreferredWidth) / 2);
            m_textPos.X += m_iWidthOffset;
        }

        m_ZVM_UI_POPUP_MESSAGE_TEXT.Object.LocalPosition = m_textPos;
    }

    readonly record struct MsgData(eMessageStyle style, string msg, int loopCnt);
}
