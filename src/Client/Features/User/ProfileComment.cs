/*
 * Shows the profile comment and lets the player edit it. Show stores the filtered text as the last
 * known comment, and the end of an edit compares against it to decide whether a request is needed.
 * Text in the Info colour is edited but not yet confirmed; the next Show brings back the normal
 * colour.
 */
namespace Veltrane.Client;

/// <summary>The words that others read on the player's profile, and he himself writes here.</summary>
public sealed class ProfileComment : Component
{
    string shown = "";

    public InputField m_IFComment = null!;
    public ZVCUIComStateButton m_csbtnCommentChange = null!;

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_csbtnCommentChange, OnClickChangeComment);
        m_IFComment.Validator = ZVCFilterManager.FilterEmojiInput;
        m_IFComment.CharacterLimit = ZVMConst.Profile.CommentLength;
        m_IFComment.ValueChanged.Add(_ => m_IFComment.Label?.Color = Palette.Info);
        m_IFComment.EditEnded.Add(OnDoneComment);
    }

    public void Show(string? comment)
    {
        m_IFComment.Text = shown = ZVCFilterManager.CheckBadChat(comment);
        // Set after the text, so that this colour wins even if the assignment raises ValueChanged.
        m_IFComment.Label?.Color = Palette.Text;
    }

    void OnClickChangeComment()
    {
        // A click that HasEnded counts as the end of an edit must not open the field again.
        if (!m_csbtnCommentChange.HasEnded(m_IFComment))
        {
            m_IFComment.Activate();
        }
    }

    void OnDoneComment(string text)
    {
        var comment = m_IFComment.Text = ZVCFilterManager.CheckBadChat(text);
        // Compared after filtering, so an edit that filters back to the old comment sends nothing
        // and merely resets the colour.
        if (comment == shown)
        {
            Show(shown);
        }
        else
        {
            // The field shown keeps the old comment here; a later Show sets it to whatever then
            // holds.
            ZVCPacketSender.Send_ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ(comment);
        }
    }
}
