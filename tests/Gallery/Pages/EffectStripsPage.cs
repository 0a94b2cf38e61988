using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>
/// Effects as strips of film, a row each. Every frame is a copy of its own, started so much later than its neighbour that all reach
/// their moment together; then the clock stops. So trails and particles look just as they do in the game.
/// </summary>
sealed class EffectStripsPage(string name, IReadOnlyList<EffectShot> shots) : GalleryPage
{
    static readonly Vector2 Sheet = new(1920, 1080);

    readonly List<(float Time, Action Start)> frames = [];
    bool hasStopped;

    public override string Name => name;

    public override bool IsReady => hasStopped;

    /// <summary>Pages for all effects whose names contain one of the words; without words, for all.</summary>
    public static IEnumerable<EffectStripsPage> For(params string[] words) =>
        EffectShot
            .FindAll()
            .Where(shot => words.Length == 0 || words.Any(word => shot.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
            .GroupBy(static shot => shot.Framing)
            .SelectMany(static group => group.Chunk(group.Key.Rows))
            .Select(static (shots, index) => new EffectStripsPage($"STRIPS {index + 1:00} {shots[0].Title}", shots));

    public override void Show(SceneObject stage)
    {
        frames.Clear();
        hasStopped = false;
        foreach (var (row, shot) in shots.Index())
        {
            var framing = shot.Framing;
            var cell = Sheet / new Vector2(framing.Columns, framing.Rows);
            for (var column = 0; column < framing.Columns; column++)
            {
                var frame = new SceneObject("Frame", stage)
                {
                    AnchoredPosition = ((new Vector2(column + 0.5f, framing.Rows - row - 0.5f) * cell) - (Sheet / 2)),
                    SizeDelta = cell - new Vector2(2),
                };
                var (start, length) = shot.Stage(frame);
                var time = length * framing.PartAt(column);
                frames.Add((time, start));
                Caption(frame, column == 0 ? $"{shot.Title}  {time:0.00}" : $"{time:0.00}");
            }
        }

        frames.Sort(static (a, b) => b.Time.CompareTo(a.Time));
        stage.Attach(new Projector(this));
    }

    static void Caption(SceneObject frame, string text)
    {
        var line = new SceneObject("Caption", frame);
        line.FillParent();
        line.OffsetMin = new Vector2(6, 0);
        line.Attach(
            new Label
            {
                Text = text,
                Size = 17,
                Align = TextAlign.UpperLeft,
                Wrap = false,
            }
        );
    }

    sealed class Projector(EffectStripsPage page) : Component
    {
        readonly float maxDelta = Time.MaxDelta;
        float left = page.frames[0].Time;

        /// <summary>However slowly the machine draws, effects advance in the steps of a fluent game.</summary>
        protected override void OnActivated() => Time.MaxDelta = 1f / 60;

        protected override void OnLateFrame()
        {
            left -= Time.Delta;
            while (page.frames is [var next, ..] && next.Time >= left)
            {
                next.Start();
                page.frames.RemoveAt(0);
            }

            if (left <= 0)
            {
                (Time.Scale, page.hasStopped) = (0, true);
            }
        }

        protected override void OnDeactivated() => (Time.Scale, Time.MaxDelta) = (1, maxDelta);
    }
}
