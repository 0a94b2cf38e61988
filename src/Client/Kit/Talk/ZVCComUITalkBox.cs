using System.Numerics;

namespace Veltrane.Client;

/// <summary>A speech bubble as large as its text. It can spell the text out, and goes by itself when it has been read.</summary>
public sealed partial class ZVCComUITalkBox : Component
{
    Vector2 m_OffsetMin;
    Vector2 m_OffsetMax;
    bool wrapsByItself;
    string m_TextOrg = "";
    string m_Text = "";
    string m_ReservedText = "";

    /// <summary>Around the text, to the edge of the bubble.</summary>
    public float m_BASE_WIDTH = 100;

    public float m_BASE_HEIGHT = 100;

    /// <summary>Wider texts get more lines.</summary>
    public float MAX_PREFERRED_WIDTH = 500;

    public float TEXT_PADDING = 30;

    public SceneObject? m_AB_UI_TALK_BOX_BG_RectTransform;

    /// <summary>Stands in the bubble, so that it is readable again when both are mirrored.</summary>
    public SceneObject? m_AB_UI_TALK_BOX_TEXT_RectTransform;

    public Label? m_AB_UI_TALK_BOX_TEXT_Text;

    public ZVC_UI_TALK_BOX_DIR m_ZVC_UI_TALK_BOX_DIR;

    /// <summary>Characters after which a line ends at the latest; 0: anywhere.</summary>
    public int m_NextLineCount;

    /// <summary>Shows the text as soon as the object is there again.</summary>
    public void SetText(string text, float fadeTime = 0, float delayTime = 0)
    {
        m_TextOrg = text;
        if (m_AB_UI_TALK_BOX_TEXT_Text is { } label)
        {
            var laidOut = WithBreaks(ZVCUtil.TextSplitLine(text, label, MAX_PREFERRED_WIDTH), m_NextLineCount);
            label.Text = laidOut;
            if (laidOut != m_Text)
            {
                m_Text = laidOut;
                ReSize(label);
            }
        }

        RestartTimes(fadeTime, delayTime);
    }

    /// <summary>Keeps a text to be shown later.</summary>
    public void ReserveText(string text) => m_ReservedText = text;

    public void ShowReservedText(float fadeTime)
    {
        if (m_ReservedText.Length > 0)
        {
            SetText(m_ReservedText, fadeTime);
            m_ReservedText = "";
        }
    }

    public void SetDir(ZVC_UI_TALK_BOX_DIR eZVC_UI_TALK_BOX_DIR)
    {
        m_ZVC_UI_TALK_BOX_DIR = eZVC_UI_TALK_BOX_DIR;
        var isLeft = eZVC_UI_TALK_BOX_DIR is ZVC_UI_TALK_BOX_DIR.NTBD_LEFT or ZVC_UI_TALK_BOX_DIR.NTBD_LEFT_DOWN;
        var isDown = eZVC_UI_TALK_BOX_DIR is ZVC_UI_TALK_BOX_DIR.NTBD_RIGHT_DOWN or ZVC_UI_TALK_BOX_DIR.NTBD_LEFT_DOWN;
        var mirrored = new Vector3(isLeft ? -1 : 1, isDown ? -1 : 1, 1);
        m_AB_UI_TALK_BOX_BG_RectTransform?.LocalScale = mirrored;
        m_AB_UI_TALK_BOX_TEXT_RectTransform?.LocalScale = mirrored;
    }

    protected override void OnCreated()
    {
        m_OffsetMin = m_AB_UI_TALK_BOX_TEXT_RectTransform?.OffsetMin ?? default;
        m_OffsetMax = m_AB_UI_TALK_BOX_TEXT_RectTransform?.OffsetMax ?? default;
        wrapsByItself = m_AB_UI_TALK_BOX_TEXT_Text is { Wrap: true };
        m_TextOrg = m_AB_UI_TALK_BOX_TEXT_Text?.Text ?? "";
    }

    protected override void OnActivated()
    {
        SetText(m_TextOrg, m_fadeTime);
        SetDir(m_ZVC_UI_TALK_BOX_DIR);
    }

    protected override void OnDeactivated()
    {
        // What has been said is not said again when the screen comes back.
        if (m_fadeTime > 0)
        {
            Object.Hide();
        }
    }

    /// <summary>No line gets longer than that many characters.</summary>
    static string WithBreaks(string text, int length) =>
        length < 1
            ? text
            : string.Join(
                '\n',
                text.Split('\n').SelectMany(line => line.Length == 0 ? [""] : line.Chunk(length).Select(static part => new string(part)))
            );

    void ReSize(Label label)
    {
        label.Wrap = wrapsByItself;
        var width = label.PreferredWidth;
        var height = label.GetPreferredHeight(width);
        var isTooWide = width > MAX_PREFERRED_WIDTH;
        if (isTooWide)
        {
            height += width / (MAX_PREFERRED_WIDTH - (2 * TEXT_PADDING)) * (label.LineSpacing + label.Size);
            width = MAX_PREFERRED_WIDTH;
        }

        label.Wrap |= isTooWide;
        if (m_AB_UI_TALK_BOX_TEXT_RectTransform is { } area)
        {
            area.OffsetMin = isTooWide ? new Vector2(TEXT_PADDING) : m_OffsetMin;
            area.OffsetMax = isTooWide ? new Vector2(-TEXT_PADDING, 0) : m_OffsetMax;
        }

        m_AB_UI_TALK_BOX_BG_RectTransform?.SetSize(new Vector2(width + m_BASE_WIDTH, height + m_BASE_HEIGHT));
    }
}
