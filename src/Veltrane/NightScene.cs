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
        Add("Moon", new Vector3(230, 220, 900), new Vector2(240, 240), "#E0CD9D");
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

    static Color ColorOf(string text) => Color.TryParse(text, out var color) ? color : Color.White;
}
