/*
 * Follows a talk box through waiting, spelling, reading time and disappearance, and checks its
 * forced line breaks. Make builds a box with a bubble and a label, and takes further attributes of
 * the component as text.
 */
namespace Veltrane.Client.Tests;

public sealed class TalkBoxTests : IDisposable
{
    readonly UiStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_bubble_waits_spells_its_text_and_goes_when_it_has_been_read()
    {
        var box = Make("""m_fSpreadTime="0.1" """);
        // The times add up: 0.5 s of delay, five characters at 0.1 s each until 1.0, then 1 s for
        // reading until 2.0. The checks fall at 0.4, 0.75, 1.95 and 2.15 s.
        box.SetText("Hello", fadeTime: 1, delayTime: 0.5f);
        var label = box.m_AB_UI_TALK_BOX_TEXT_Text!;

        UiStage.Frames(0.4f);
        Assert.Equal("", label.Text);
        UiStage.Frames(0.35f);
        // At 0.75 s two characters are due; the "<" after them begins the tag around the rest of
        // the text.
        Assert.StartsWith("He<", label.Text, StringComparison.Ordinal);

        UiStage.Frames(1.2f);
        Assert.True(box.Object.IsActive);
        UiStage.Frames(0.2f);
        Assert.False(box.Object.IsActive);
    }

    [Fact]
    public void Lines_end_at_the_latest_after_a_number_of_characters()
    {
        var box = Make("""m_NextLineCount="4" """);

        box.SetText("abcdefghij");

        Assert.Equal("abcd\nefgh\nij", box.m_AB_UI_TALK_BOX_TEXT_Text!.Text);
    }

    static ZVCComUITalkBox Make(string settings) =>
        UiStage
            .Make(
                $"""
                <Object name="Box">
                  <ZVCComUITalkBox m_AB_UI_TALK_BOX_BG_RectTransform="#Bubble" m_AB_UI_TALK_BOX_TEXT_Text="#Text" {settings}/>
                  <Object name="Bubble"><Object name="Text"><Label/></Object></Object>
                </Object>
                """
            )
            .GetComponent<ZVCComUITalkBox>()!;
}
