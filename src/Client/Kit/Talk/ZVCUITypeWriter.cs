using System.Text;

namespace Veltrane.Client;

/// <summary>Types a text into a label letter by letter. Its owner calls <see cref="Update"/> every frame.</summary>
public sealed class ZVCUITypeWriter
{
    readonly ZVCTextChunk m_ZVCTextChunk = new();
    readonly ZVCTextChunk m_ZVCTextChunkForName = new();
    readonly StringBuilder m_cStringBuilder = new();
    Label? m_lbTarget;
    string m_FinalText = "";

    /// <summary>Seconds for each character.</summary>
    float m_fCoolTime;
    float m_fElapsedTime;

    /// <summary>How many characters the next step shows.</summary>
    int m_strCurrentIndex = 1;
    int m_PureWordCount;
    int m_SpaceCount;
    bool m_bTyping;
    bool m_bUseTypingSound;
    bool m_bUseSpaceSound = true;

    /// <summary>Keeps the brackets in a player's name from being read as tags, or brings them back.</summary>
    public static string ReplaceNameString(string targetString, bool bBlock) =>
        bBlock ? targetString.Replace("<", "@111@").Replace(">", "@222@") : targetString.Replace("@111@", "<").Replace("@222@", ">");

    public bool IsTyping() => m_bTyping;

    public void SetTypingSound(bool bUse) => m_bUseTypingSound = bUse;

    public void SetSpaceSound(bool bUse) => m_bUseSpaceSound = bUse;

    public void Start(Label lbTarget, string goalStr, float fCoolTime, bool _bTalkAppend) =>
        Start(lbTarget, "", goalStr, fCoolTime, _bTalkAppend);

    /// <param name="_bTalkAppend">The text begins with the last one, which stays as it is.</param>
    public void Start(Label lbTarget, string nameStr, string goalStr, float fCoolTime, bool _bTalkAppend)
    {
        var fullText =
            nameStr.Length > 0 ? $"<color=#FFFFFFFF>{nameStr}</color>: {goalStr}" : goalStr.Replace("{{", "{").Replace("}}", "}");
        var lines = ZVCUtil.TextSplitLine(fullText, lbTarget);
        m_PureWordCount = Analyze(m_ZVCTextChunk, lines);
        m_FinalText = ReplaceNameString(lines, bBlock: false);
        (m_lbTarget, m_fCoolTime, m_fElapsedTime) = (lbTarget, fCoolTime, 0);
        if (!_bTalkAppend)
        {
            lbTarget.Text = "";
            (m_strCurrentIndex, m_SpaceCount) = (1 + Analyze(m_ZVCTextChunkForName, nameStr), 0);
        }

        m_bTyping = true;
        // A text with nothing left to type ends here, or nobody would hear of its end.
        if (m_strCurrentIndex > m_PureWordCount)
        {
            Finish();
        }
    }

    public void Update()
    {
        if (m_bTyping && m_fElapsedTime >= m_fCoolTime)
        {
            m_ZVCTextChunk.MakeText(m_strCurrentIndex, m_cStringBuilder);
            m_lbTarget?.Text = m_cStringBuilder.ToString();
            PlayTypingSound();
            m_fElapsedTime = 0;
            m_bTyping = ++m_strCurrentIndex <= m_PureWordCount;
        }

        m_fElapsedTime += m_bTyping ? Time.Delta : 0;
    }

    public void Finish()
    {
        m_lbTarget?.Text = m_FinalText;
        (m_bTyping, m_strCurrentIndex) = (false, m_PureWordCount);
    }

    static int Analyze(ZVCTextChunk chunk, string text)
    {
        chunk.TextAnalyze(text);
        chunk.ReplaceNameString();
        return chunk.GetPureTextCount();
    }

    void PlayTypingSound()
    {
        if (!m_bUseTypingSound)
        {
            return;
        }

        var spaces = m_bUseSpaceSound ? m_SpaceCount : m_ZVCTextChunk.GetSpaceCount(m_strCurrentIndex);
        if (spaces == m_SpaceCount)
        {
            ZVCSoundManager.PlaySound("TYPING", 1, 0, 0);
        }

        m_SpaceCount = spaces;
    }
}
