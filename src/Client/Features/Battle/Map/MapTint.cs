using System.Numerics;

namespace Veltrane.Client;

/// <summary>Gives all of a map one colour, holds it, and brings every part back to its own.</summary>
sealed class MapTint
{
    readonly List<(SpriteRenderer Part, Vector3 Own)> sprites = [];
    readonly List<MeshRenderer> meshes = [];
    readonly PropertyBlock m_MPB = new();
    Vector3 color;
    float m_fMapColorKeepTime;
    float m_fMapColorReturnTime;

    /// <summary>From 1, where all has the fade's colour, to 0.</summary>
    float strength;

    public float Brightness => Vector3.Sum(Overall) / 3;

    Vector3 Overall => Vector3.Lerp(Vector3.One, color, strength);

    public void Collect(SceneObject map)
    {
        Release();
        foreach (var sprite in map.GetComponentsBelow<SpriteRenderer>(withInactive: true))
        {
            sprites.Add((sprite, new Vector3(sprite.Color.R, sprite.Color.G, sprite.Color.B)));
        }

        map.CollectComponents(meshes, withInactive: true);
    }

    /// <summary>The map is used again, so it gets its own colours back.</summary>
    public void Release()
    {
        strength = m_fMapColorKeepTime = m_fMapColorReturnTime = 0;
        Paint();
        sprites.Clear();
        meshes.Clear();
    }

    /// <summary>Without a time to return in, the colour stays until the next fade.</summary>
    public void Fade(Vector3 to, float keepSeconds, float returnSeconds)
    {
        (color, strength, m_fMapColorKeepTime, m_fMapColorReturnTime) = (to, 1, keepSeconds, returnSeconds);
        Paint();
    }

    public void Update(float seconds)
    {
        if (m_fMapColorKeepTime > 0)
        {
            m_fMapColorKeepTime -= seconds;
        }
        else if (m_fMapColorReturnTime > 0)
        {
            var left = Math.Max(m_fMapColorReturnTime - seconds, 0);
            strength *= left / m_fMapColorReturnTime;
            m_fMapColorReturnTime = left;
            Paint();
        }
    }

    void Paint()
    {
        foreach (var (sprite, own) in sprites)
        {
            var now = Vector3.Lerp(own, color, strength);
            sprite.Color = new Color(now.X, now.Y, now.Z, sprite.Color.A);
        }

        m_MPB.Set("_Color", new Color(Overall.X, Overall.Y, Overall.Z, 1));
        foreach (var mesh in meshes)
        {
            mesh.Properties = Overall == Vector3.One ? null : m_MPB;
        }
    }
}
