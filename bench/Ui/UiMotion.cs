using System.Numerics;
using Veltrane.Packer;

namespace Veltrane.Bench;

/// <summary>A crowd that fights: figures of the game with all their pictures, and sparks everywhere.</summary>
public sealed class UiMotion : UiFigure
{
    const int People = 300;
    const int Particles = 5000;
    const int Systems = 20;

    static readonly string[] Movements = ["RUN", "ASTAND", "SLASH", "SHOOT_BURST", "WIN"];

    public override void Measure(Figures figures)
    {
        SvgPictures.Register();
        Drawings.Register();
        var content = new ContentFolder(Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content"));
        AssetSource.Loader = content.Load;
        var people = new Cast(content.Root)
            .Names.Where(name => content.NamesOf<SkeletonData>("ab_unit_" + name).Any())
            .Select(static name => AssetSource.Load<SkeletonData>("ab_unit_" + name, name)!)
            .ToList();
        for (var i = 0; i < People; i++)
        {
            new SceneObject("Figure") { LocalPosition = new Vector3(i * 5, 0, 0), LocalScale = new Vector3(100) }.Attach(
                new SkeletonAnimation { Data = people[i % people.Count], Animation = Movements[i % Movements.Length] }
            );
        }

        var sparks = new ParticleData
        {
            Loops = true,
            Rate = Particles / Systems,
            Life = 1,
            Speed = new NumberRange(50, 200),
            Shape = ParticleShape.Circle,
            Spin = 90,
            Gravity = -100,
        };
        for (var i = 0; i < Systems; i++)
        {
            new SceneObject("Sparks").Attach(new ParticleSystem { Data = sparks });
        }

        var list = new DrawList();
        var drawn = World.Roots.Select(static root => root.GetComponent<Drawable>()).OfType<Drawable>().ToList();
        for (var i = 0; i < 90; i++)
        {
            Frame();
        }

        Figures.Say("quads of such a frame", $"{list.VertexCount / 4:N0}");
        var frames = FrameTimes.Measure(Frame);
        figures.AtMost($"frame with {People} figures and 5,000 particles, stepped and submitted", frames.Milliseconds, "ms", 5);
        figures.AtMost("garbage of such a frame", frames.Bytes, "bytes", 0);
        AssetSource.Loader = null;

        void Frame()
        {
            World.Step(1f / 60);
            list.Clear();
            foreach (var shown in drawn)
            {
                shown.Draw(list, Color.White);
            }

            World.EndFrame();
        }
    }
}
