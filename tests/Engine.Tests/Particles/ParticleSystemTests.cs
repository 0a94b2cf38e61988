using System.Numerics;
using System.Text;

namespace Veltrane.Engine.Tests;

public sealed class ParticleSystemTests
{
    readonly SceneObject place;
    readonly ParticleSystem system;
    int stopped;

    public ParticleSystemTests()
    {
        World.Reset();
        place = new SceneObject("effect");
        system = place.Attach(
            new ParticleSystem { Data = Read("burst=\"5\" rate=\"10\" time=\"0.5\" life=\"1\" speed=\"100\" shape=\"Cone\" size=\"8\"") }
        );
        system.Stopped += _ => stopped++;
    }

    static ParticleData Read(string attributes)
    {
        var text = Encoding.UTF8.GetBytes($"<Particles {attributes}/>");
        return (ParticleData)AssetReaders.Read(new AssetFile("fx", "TEST", "TEST.xml", text), "<Particles>", typeof(ParticleData))!;
    }

    static void Run(float seconds)
    {
        for (var i = 0; i < MathF.Round(seconds * 20); i++)
        {
            World.Step(0.05f);
            World.EndFrame();
        }
    }

    Vertex[] Drawn()
    {
        var list = new DrawList();
        place.GetComponent<ParticleRenderer>()!.Draw(list, Color.White);
        return list.Vertices.ToArray();
    }

    [Fact]
    public void They_come_for_a_time_and_the_end_is_told_once()
    {
        Run(0.3f);
        Assert.Equal((8, true), (system.Count, system.IsEmitting));
        Run(0.3f);
        Assert.Equal((10, false, true), (system.Count, system.IsEmitting, system.IsAlive()));
        Run(1.5f);
        Assert.Equal((0, true, 1), (system.Count, system.IsStopped, stopped));

        system.Play();
        Run(0.1f);
        place.Hide();
        Assert.Equal(0, system.Count);
        place.Show();
        Run(0.1f);
        Assert.NotEqual(0, system.Count);
    }

    [Fact]
    public void A_loop_runs_until_it_is_stopped_and_those_in_the_air_finish()
    {
        system.Data = Read("rate=\"20\" loop=\"true\" time=\"0.5\" life=\"0.5\"");
        Run(3);
        Assert.Equal((10, true), (system.Count, system.IsEmitting));
        system.Stop();
        Run(0.2f);
        Assert.Equal((true, 0), (system.IsAlive(), stopped));
        Run(0.5f);
        Assert.Equal((false, 1), (system.IsAlive(), stopped));
    }

    [Fact]
    public void Each_pass_of_a_loop_has_its_bursts()
    {
        // Steps of 0.05 seconds never meet the end of a pass.
        system.Data = Read("burst=\"3\" loop=\"true\" time=\"0.12\" life=\"9\"");
        system.Simulate(0.4f);
        Assert.Equal(4 * 3, system.Count);
    }

    [Fact]
    public void The_same_seed_gives_the_same_picture()
    {
        system.Data = Read("burst=\"20\" life=\"1..2\" speed=\"50..100\" shape=\"Circle\" area=\"30 30\" angle=\"0..360\"");
        (system.AutoSeed, system.Seed) = (false, 7);
        system.Simulate(0.5f);
        var first = Drawn();
        system.Simulate(0.5f);
        Assert.Equal(80, first.Length);
        Assert.Equal(first, Drawn());
    }

    [Fact]
    public void In_the_world_they_stay_where_they_were_let_go()
    {
        place.LocalScale = new Vector3(2);
        system.Data = Read("burst=\"1\" life=\"9\" speed=\"0\" size=\"8\" space=\"World\"");
        system.Simulate(0.1f);
        place.LocalPosition = new Vector3(500, 0, 0);
        Assert.Equal(new Vector3(-8, -8, 0), Drawn()[0].Position);

        system.Emit(
            1,
            new ParticleEmission
            {
                Position = new Vector3(40, 0, 0),
                Size = 2,
                Color = Color.Black,
            }
        );
        Assert.Equal((new Vector3(38, -2, 0), 0xFF000000), (Drawn()[4].Position, Drawn()[4].Color));
    }
}
