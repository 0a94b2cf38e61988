using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Draws what the <see cref="ParticleSystem"/> on its object has let go.</summary>
public sealed class ParticleRenderer : Drawable
{
    const int Steps = 32;

    readonly uint[] colors = new uint[Steps + 1];
    readonly float[] sizes = new float[Steps + 1];
    ParticleSystem? system;
    ParticleData? prepared;
    Color preparedTint;

    public override Bounds WorldBounds
    {
        get
        {
            var bounds = Bounds.Empty;
            if (System is { } own)
            {
                foreach (ref readonly var particle in own.Particles)
                {
                    bounds = bounds.Include(particle.Position);
                }

                return own.FliesInWorld ? bounds : bounds.Transform(Object.WorldMatrix);
            }

            return bounds;
        }
    }

    ParticleSystem? System => system is { IsDestroyed: false } ? system : system = GetComponent<ParticleSystem>();

    public override void Draw(DrawList list, in Color tint)
    {
        if (System is not { Count: > 0, Data: { } data } own)
        {
            return;
        }

        Prepare(data, Color * tint);
        var corners = list.AddQuads(own.Count, data.Sprite?.Texture ?? Texture.White, Material);
        var place = Object.WorldMatrix;
        var scale = new Vector3(place.M11, place.M12, place.M13).Length();
        var flat = own.FliesInWorld ? Matrix4x4.Identity with { M11 = scale, M22 = scale } : place;
        var (right, up) = (new Vector3(flat.M11, flat.M12, flat.M13), new Vector3(flat.M21, flat.M22, flat.M23));
        var toWorld = own.FliesInWorld ? Matrix4x4.Identity : place;
        var at = 0;
        foreach (ref readonly var particle in own.Particles)
        {
            Write(corners.Slice(at, 4), data, particle, Vector3.Transform(particle.Position, toWorld), right, up);
            at += 4;
        }
    }

    void Write(Span<Vertex> corners, ParticleData data, in Particle particle, Vector3 center, Vector3 right, Vector3 up)
    {
        var step = (int)(particle.Age * Steps);
        var half = particle.Size * sizes[step] / 2;
        var angle = particle.Angle;
        var length = half;
        if (data.Follow)
        {
            angle += MathF.Atan2(particle.Velocity.Y, particle.Velocity.X);
            length += particle.Velocity.Length() * data.Stretch / 2;
        }

        var (sin, cos) = angle == 0 ? (0, 1) : MathF.SinCos(angle);
        var x = ((right * cos) + (up * sin)) * length;
        var y = ((up * cos) - (right * sin)) * half;
        var color = particle.OwnColor == 0 ? colors[step] : particle.OwnColor;
        var (upperLeft, lowerRight) = data.UvsAt(particle.Age);
        corners[0] = new Vertex(center - x - y, new Vector2(upperLeft.X, lowerRight.Y), color);
        corners[1] = new Vertex(center - x + y, upperLeft, color);
        corners[2] = new Vertex(center + x + y, new Vector2(lowerRight.X, upperLeft.Y), color);
        corners[3] = new Vertex(center + x - y, lowerRight, color);
    }

    /// <summary>Colours and sizes over the life, in steps too fine to see: thousands of particles then only look them up.</summary>
    void Prepare(ParticleData data, in Color tint)
    {
        if (ReferenceEquals(prepared, data) && preparedTint == tint)
        {
            return;
        }

        (prepared, preparedTint) = (data, tint);
        for (var i = 0; i <= Steps; i++)
        {
            var age = (float)i / Steps;
            var color = ((data.Tint?.Evaluate(age) ?? Color.White) * tint).ToPremultiplied();
            colors[i] = data.Adds ? color & 0x00FFFFFF : color;
            sizes[i] = data.Growth?.Evaluate(age) ?? 1;
        }
    }
}
