/*
 * Takes the running total through SetData and pays gains out to the screen in OnFrame, at least a
 * short delay apart. The first total after a Reset appears at once and without a gain.
 */
namespace Veltrane.Client;

/// <summary>The running score of a boss fight or a trim run. Gains that come close together are shown as one.</summary>
public sealed class ZVCGameHUDFierceScore : Component
{
    /// <summary>Seconds between two gains.</summary>
    const float CONST_ANI_DELAY_TIME = 0.3f;
    const string ANI_PLAY = "PLAY";

    bool m_bFirstOpen;
    /// <summary>
    /// The total on the screen, which lags behind the real one by the gain still waiting.
    /// </summary>
    int m_iTotalScore;
    int m_iAddScore;
    float m_fCurTime;

    public Label m_FIERCE_BATTLE_SCORE = null!;
    public Animator m_aniFIERCE_BATTLE_SCORE_ADD_ANI = null!;
    public Label m_FIERCE_BATTLE_SCORE_ADD = null!;
    public SceneObject m_FIERCE_BATTLE_SCORE_TEXT = null!;
    public SceneObject m_TRIM_BATTLE_SCORE_TEXT = null!;

    public enum SCORE_TYPE
    {
        FIERCE,
        TRIM,
    }

    /// <summary>
    /// The old score stays visible until the next SetData, which then counts as the first.
    /// </summary>
    public void Reset() => (m_bFirstOpen, m_iAddScore, m_fCurTime) = (false, 0, 0);

    public void SetData(int totalScore, SCORE_TYPE scoreType)
    {
        if (m_bFirstOpen)
        {
            // Replaced, not added up, because it is measured against the shown total: with 100
            // shown, totals of 130 and then 150 leave a gain of 50. An equal or lower total keeps
            // the waiting gain.
            m_iAddScore = totalScore > m_iTotalScore ? totalScore - m_iTotalScore : m_iAddScore;
            return;
        }

        (m_bFirstOpen, m_iTotalScore) = (true, totalScore);
        m_aniFIERCE_BATTLE_SCORE_ADD_ANI.Object.Hide();
        m_FIERCE_BATTLE_SCORE.ShowNumber(totalScore);
        m_FIERCE_BATTLE_SCORE_TEXT.SetActive(scoreType == SCORE_TYPE.FIERCE);
        m_TRIM_BATTLE_SCORE_TEXT.SetActive(scoreType == SCORE_TYPE.TRIM);
        Object.Show();
    }

    protected override void OnFrame()
    {
        // The clock also runs while no gain waits, so one that comes after a quiet spell shows on
        // the next frame.
        m_fCurTime += Time.Delta;
        if (m_iAddScore > 0 && m_fCurTime > CONST_ANI_DELAY_TIME)
        {
            m_iTotalScore += m_iAddScore;
            m_FIERCE_BATTLE_SCORE.ShowNumber(m_iTotalScore);
            m_FIERCE_BATTLE_SCORE_ADD.ShowNumber(m_iAddScore, before: "+ ");
            m_aniFIERCE_BATTLE_SCORE_ADD_ANI.Object.Show();
            m_aniFIERCE_BATTLE_SCORE_ADD_ANI.Play(ANI_PLAY);
            (m_iAddScore, m_fCurTime) = (0, 0);
        }
    }
}
