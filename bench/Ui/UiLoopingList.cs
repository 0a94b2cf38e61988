/*
 * Checks that the cost of scrolling does not grow with the length of the list. Frame builds a list
 * whose callbacks take cells from a pool and put them back, then scrolls it to and fro while
 * FrameTimes measures. The limit is on the ratio of long to short, so it depends little on the
 * machine's speed.
 */
using System.Numerics;

namespace Veltrane.Bench;

/// <summary>A list that is scrolled by more than two views a frame, short and long.</summary>
public sealed class UiLoopingList : UiFigure
{
    public override void Measure(Figures figures)
    {
        using var loop = new GameLoop(new NullPlatform());
        var few = Frame(loop, 100);
        var many = Frame(loop, 100_000);
        Figures.Say("frame of a list of 100 rows, scrolled fast", $"{few.Milliseconds:0.000} ms");
        figures.AtMost("the same with 100,000 rows", many.Milliseconds / few.Milliseconds, "times", 1.25);
        figures.AtMost("garbage of such a frame", many.Bytes, "bytes", 0);
    }

    static FrameTimes Frame(GameLoop loop, int rows)
    {
        var root = new SceneObject("Canvas");
        root.AddComponent<CanvasScaler>();
        root.AddComponent<Canvas>();
        var list = new SceneObject("List", root) { SizeDelta = new Vector2(800, 900) }.AddComponent<LoopingList>();
        list.Object.AddComponent<Mask>();
        list.Content = new SceneObject("Content", list.Object);
        list.Content.FillParent();
        list.Content.AddComponent<VerticalGroup>();
        var pool = new Stack<SceneObject>();
        var park = new SceneObject("Park", root);
        // A row is built only when the pool is empty; the index is ignored because all rows are
        // built alike.
        list.GetCell = _ => pool.TryPop(out var cell) ? cell : Row(park);
        list.ReturnCell = cell =>
        {
            cell.Hide();
            // Parked cells stay under root, so destroying root at the end takes them along.
            cell.SetParent(park, keepWorld: false);
            pool.Push(cell);
        };
        // The first child is the first part made by Row; index 37 fills it to 0.7.
        list.FillCell = static (cell, index) => cell.GetChild(0).GetComponent<Image>()!.FillAmount = index % 10 / 10f;
        list.TotalCount = rows;
        list.PrepareCells();
        var way = 2000f;
        var times = FrameTimes.Measure(() =>
        {
            // The direction turns only at an end and is kept in between. A step of 2000 is a
            // little over two views of 900.
            way =
                list.VerticalPosition >= 1 ? -2000
                : list.VerticalPosition <= 0 ? 2000
                : way;
            list.MoveContent(new Vector2(0, way));
            loop.RunFrame();
        });
        root.DestroyNow();
        return times;
    }

    static SceneObject Row(SceneObject park)
    {
        var row = new SceneObject("Row", park) { SizeDelta = new Vector2(800, 90) };
        row.AddComponent<Image>();
        // The middles of the parts run from -320 to 7 * 90 - 320 = 310, within a row 800 wide.
        for (var i = 0; i < 8; i++)
        {
            new SceneObject("Part", row)
            {
                SizeDelta = new Vector2(60),
                AnchoredPosition = new Vector2((i * 90) - 320, 0),
            }.AddComponent<Image>();
        }

        return row;
    }
}
