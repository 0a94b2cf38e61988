/*
 * Shows an emoticon by its ID: the templet found for it gives the label its text, and a prefix, a
 * manner and the templet's animation name are joined into the animator state to play.
 */
namespace Veltrane.Client;

/// <summary>The speech bubble of a written emoticon. Outside of battles a click shows it again.</summary>
public sealed class ZVCGameHudEmoticonComment : Component
{
    const string StatePrefix = "FX_UI_HUD_EMOTICON_COMMENT_";

    int m_LastEmoticonID = -1;

    public Label m_lbComment = null!;
    public Animator m_amtorComment = null!;
    public ZVCUIComStateButton m_csbtnComment = null!;
    public Graphic m_crtComment = null!;

    public void SetEnableBtn(bool bSet) => m_csbtnComment.Enabled = m_crtComment.CatchesHits = bSet;

    public void Play(int emoticonID) => Show(emoticonID, "BASE_");

    /// <summary>Shows a preview, whose bubble stays.</summary>
    public void PlayPreview(int emoticonID) => Show(emoticonID, "STOP_");

    public void Stop() => m_amtorComment.Play(StatePrefix + "IDLE");

    protected override void OnFirstFrame() => ZVCUtil.SetButtonClickDelegate(m_csbtnComment, () => PlayPreview(m_LastEmoticonID));

    void Show(int emoticonID, string manner)
    {
        // An ID without a templet changes nothing: text, animation and the remembered ID stay as
        // they were, so a later click repeats the last emoticon that was found.
        if (ZVMEmoticonTemplet.Find(emoticonID) is { } emoticon)
        {
            m_LastEmoticonID = emoticonID;
            m_lbComment.Text = emoticon.GetEmoticonName();
            m_amtorComment.Play(StatePrefix + manner + emoticon.m_EmoticonaAnimationName);
        }
    }
}
