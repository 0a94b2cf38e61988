namespace Veltrane.Client;

/// <summary>Says what is to be done now.</summary>
public sealed class DraftGuide : Component
{
    const string Intro = "ZVM_UI_GAUNTLET_LEAGUE_SEQUENCE_GUIDE_INTRO";
    const string Outro = "ZVM_UI_GAUNTLET_LEAGUE_SEQUENCE_GUIDE_OUTRO";

    public Label m_lbText = null!;
    public Animator? m_Animator;

    public void Show(string text)
    {
        // The count within a turn changes often, and need not arrive each time.
        var isNew = !Object.ActiveSelf || m_Animator?.Current.Name == Outro;
        Object.Show();
        m_lbText.Text = text;
        if (isNew)
        {
            m_Animator?.Play(Intro);
        }
    }

    public void Hide() => m_Animator?.Play(Outro);
}
