using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Input fields while the player writes: caret, selection, a text that is longer than its field.</summary>
sealed class TypingPage : GalleryPage
{
    public override string Name => "TYPING";

    public override void Show(SceneObject stage)
    {
        Add(stage, "INPUT", 300, "Captain Orrin").Object.Attach(new Opener());
        Add(stage, "INPUT", 200, "A name that is longer than the field that it is written in");
        Add(stage, "INPUT_AREA", 40, "처음 뵙겠습니다.\nLet us meet at the gate at 8.");
        Add(stage, "INPUT", -110, "secret").Kind = InputKind.Password;
    }

    static InputField Add(SceneObject stage, string layout, float y, string text)
    {
        var made = AssetSource.Load<Layout>("kit", layout)!.Create(stage);
        made.AnchoredPosition = new Vector2(0, y);
        var field = made.GetComponentBelow<InputField>()!;
        field.Text = text;
        return field;
    }

    /// <summary>Opens its field once that is laid out, and marks everything.</summary>
    sealed class Opener : Component
    {
        protected override void OnFirstFrame()
        {
            var field = GetComponent<InputField>()!;
            field.Activate();
            field.SelectAll();
        }
    }
}
