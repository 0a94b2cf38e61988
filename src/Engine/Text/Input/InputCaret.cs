using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Draws the caret and the selection of an input field over its label. The field puts it there.</summary>
sealed class InputCaret : Graphic
{
    const float Width = 2;
    const double Blink = 0.5;

    public InputCaret() => CatchesHits = false;

    [NotInLayout]
    public InputField? Field { get; set; }

    public override void Draw(DrawList list, in Color tint)
    {
        if (Field is not { IsEditing: true, Label: { } label } field)
        {
            return;
        }

        if (field.Edit.HasSelection)
        {
            DrawSelection(list, field, label, (field.SelectionColor * tint).ToPremultiplied());
        }

        if ((int)((Time.UnscaledNow - field.CaretMovedAt) / Blink) % 2 == 0)
        {
            var at = field.Edit.Caret - field.ShownFrom;
            var x = label.Characters[Math.Clamp(at, 0, label.Characters.Length - 1)].X;
            var line = label.Lines[InputField.LineOf(label.Lines, at)];
            Add(list, x, x + Width, line, (label.Color * tint).ToPremultiplied());
        }
    }

    void DrawSelection(DrawList list, InputField field, Label label, uint color)
    {
        var places = label.Characters;
        var start = Math.Clamp(field.Edit.SelectionStart - field.ShownFrom, 0, places.Length - 1);
        var end = Math.Clamp(field.Edit.SelectionEnd - field.ShownFrom, 0, places.Length - 1);
        var lines = label.Lines;
        for (var i = 0; i < lines.Length; i++)
        {
            var from = Math.Max(start, lines[i].FirstCharacter);
            var to = Math.Min(end, i + 1 < lines.Length ? lines[i + 1].FirstCharacter - 1 : places.Length - 1);
            if (from < to)
            {
                Add(list, places[from].X, places[to].X, lines[i], color);
            }
        }
    }

    void Add(DrawList list, float left, float right, in TextLine line, uint color)
    {
        var corners = list.AddQuads(1, Texture.White);
        corners[0] = Corner(left, line.Top - line.Height, color);
        corners[1] = Corner(left, line.Top, color);
        corners[2] = Corner(right, line.Top, color);
        corners[3] = Corner(right, line.Top - line.Height, color);
    }

    Vertex Corner(float x, float y, uint color) => new(Object.ToWorld(new Vector3(x, y, 0)), new Vector2(0.5f), color);
}
