namespace Veltrane.Client;

/// <summary>A name on a list that is changed where it stands: the pencil or a tap on it begins, Enter or a press elsewhere ends.</summary>
public sealed class InPlaceName
{
    readonly InputField field;
    readonly ZVCUIComDragScrollInputField cover;
    readonly ZVCUIComStateButton pencil;
    readonly Action<string> renamed;
    string stored = "";

    public InPlaceName(
        InputField field,
        ZVCUIComDragScrollInputField cover,
        ZVCUIComStateButton pencil,
        ScrollArea list,
        int longest,
        Action<string> renamed
    )
    {
        (this.field, this.cover, this.pencil, this.renamed) = (field, cover, pencil, renamed);
        cover.ScrollRect = list;
        field.CharacterLimit = longest;
        field.Validator = ZVCFilterManager.FilterEmojiInput;
        field.ValueChanged.Add(OnTyped);
        field.EditEnded.Add(OnEnded);
        ZVCUtil.SetBindFunction(pencil, Begin);
    }

    public void Show(string? name) => field.Text = stored = name ?? "";

    void Begin()
    {
        if (pencil.HasEnded(field))
        {
            return;
        }

        (cover.ActiveInput, field.Enabled) = (true, true);
        field.Select();
        field.Activate();
    }

    void OnTyped(string text)
    {
        if (ZVCFilterManager.CheckBadChat(text) is var clean && clean != text)
        {
            field.Text = clean;
        }
    }

    void OnEnded(string text)
    {
        (cover.ActiveInput, field.Enabled) = (false, false);
        var name = field.Text = ZVCFilterManager.CheckBadChat(text);
        if (name != stored)
        {
            renamed(name);
        }
    }
}
