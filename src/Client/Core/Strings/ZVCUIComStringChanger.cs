namespace Veltrane.Client;

/// <summary>Puts the texts of the player's language into a layout's labels, fields and text tweens.</summary>
public sealed class ZVCUIComStringChanger : Component
{
    [LayoutRecord]
    public sealed class TargetStringInfoToChange
    {
        public string m_Key = "";
        public Label? m_lbText;

        /// <summary>Animates the label towards the new text.</summary>
        public TweenAnimation? m_doTweenAni;

        public InputField? m_inputField;
    }

    /// <summary>Translates just before the first frame, not when the object comes to life.</summary>
    public bool m_bTranslateAtStart;

    public List<TargetStringInfoToChange> m_lstTargetStringInfoToChange = [];

    public void Translate()
    {
        foreach (var info in m_lstTargetStringInfoToChange)
        {
            var text = ZVCStringTable.GetString(info.m_Key);
            ZVCUtil.SetLabelText(info.m_lbText, text);
            if (info.m_doTweenAni is { IsDestroyed: false, Kind: TweenKind.Text } tween)
            {
                tween.EndText = text;
            }

            if (info.m_inputField is { IsDestroyed: false } field)
            {
                field.Text = text;
            }
        }
    }

    protected override void OnCreated()
    {
        if (!m_bTranslateAtStart)
        {
            Translate();
        }
    }

    protected override void OnFirstFrame()
    {
        if (m_bTranslateAtStart)
        {
            Translate();
        }
    }
}
