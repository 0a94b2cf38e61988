using System.Numerics;

namespace Veltrane;

/// <summary>A moon over a town: stands in until the first screen of the game does.</summary>
static class NightScene
{
    public static void Create()
    {
        var camera = new SceneObject("Camera") { LocalPosition = new Vector3(0, 0, -1000) }.AddComponent<Camera>();
        camera.ClearColor = ColorOf("#0E1420");
        camera.Orthographic = false;
        AddDisc("Halo", new Vector3(230, 220, 901), 380, "#1C2233");
        AddDisc("Moon", new Vector3(230, 220, 900), 240, "#E0CD9D");
        var random = new Random(7);
        for (var house = 0; house < 40; house++)
        {
            var near = house % 2;
            var size = new Vector2(random.Next(80, 160), random.Next(160, 420));
            var at = new Vector3((house - 20) * 70, -360 + (size.Y / 2), near == 1 ? 200 : 600);
            Add("House", at, size, near == 1 ? "#141D30" : "#1C2639");
        }
    }

    static void Add(string name, Vector3 at, Vector2 size, string color)
    {
        var house = new SceneObject(name) { LocalPosition = at, LocalScale = new Vector3(size * 100, 1) };
        house.Attach(new SpriteRenderer { Sprite = new Sprite(Texture.White), Color = ColorOf(color) });
    }

    static void AddDisc(string name, Vector3 at, float radius, string color)
    {
        const int Corners = 96;
        var corners = new Vector3[Corners];
        var triangles = new ushort[(Corners - 2) * 3];
        for (var i = 0; i < Corners; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / Corners);
            corners[i] = new Vector3(x, y, 0);
        }

        for (var i = 0; i < Corners - 2; i++)
        {
            (triangles[i * 3], triangles[(i * 3) + 1], triangles[(i * 3) + 2]) = (0, (ushort)(i + 1), (ushort)(i + 2));
        }

        var disc = new SceneObject(name) { LocalPosition = at, LocalScale = new Vector3(radius, radius, 1) };
        disc.Attach(new MeshRenderer { Mesh = new Mesh(corners, new Vector2[Corners], triangles), Color = ColorOf(color) });
    }

    static Color ColorOf(string text) => Color.TryParse(text, out var color) ? color : Color.White;
}
