/*
 * Queues battle notices and plays them one at a time. AddAlert only stores a notice; OnStart shows
 * the banner with the first one, and OnUpdate moves on once the animator's current run has ended.
 * IsFinished turns true when the queue is empty and the last run is over, and OnCleanup drops what
 * is still waiting.
 */
namespace Veltrane.Client;

/// <summary>Shows its notices one after another, each for one run of its animation.</summary>
public sealed class ZVCGameHudAlertCommon : Component, IGameHudAlert
{
    readonly Queue<ZVCGameHudAlertData> m_qData = [];

    public Animator m_Animator = null!;
    public Image m_Image = null!;
    public Label m_Title = null!;
    public Label m_Desc = null!;

    public sealed record ZVCGameHudAlertData(string title, string desc, string iconName);

    public void AddAlert(string title, string desc, string iconName) => m_qData.Enqueue(new(title, desc, iconName));

    public void SetActive(bool value) => Object.SetActive(value);

    public void OnStart()
    {
        Object.Show();
        ShowNext();
    }

    public void OnUpdate()
    {
        if (m_Animator.Current.HasEnded)
        {
            ShowNext();
        }
    }

    public bool IsFinished() => m_qData.Count == 0 && m_Animator.Current.HasEnded;

    /// <summary>The banner outlives the battle; what it has not shown does not.</summary>
    public void OnCleanup()
    {
        m_qData.Clear();
        Object.Hide();
    }

    void ShowNext()
    {
        // On an empty queue nothing is touched, so the last notice keeps its text and its ended
        // animation while OnUpdate goes on calling.
        if (m_qData.TryDequeue(out var notice))
        {
            (m_Title.Text, m_Desc.Text) = (notice.title, notice.desc);
            m_Desc.Object.SetActive(notice.desc.Length > 0);
            m_Image.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_COMMON_BC", notice.iconName);
            m_Image.Object.SetActive(m_Image.Sprite is not null);
            m_Animator.Play("PLAY");
        }
    }
}
