using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class ParticleSystem
{
    Particle[] particles = [];

    /// <summary>Parts of particles that are due by the rate.</summary>
    float owed;

    public int Count { get; private set; }

    internal ReadOnlySpan<Particle> Particles => particles.AsSpan(0, Count);

    internal bool FliesInWorld => (Space ?? Data?.Space) == ParticleSpace.World;

    /// <summary>Lets some go at once, also while the system rests.</summary>
    public void Emit(int count, ParticleEmission? emission = null)
    {
        if (Data is { } data && !IsDestroyed)
        {
            isRunning = true;
            Add(data, count, emission);
        }
    }

    void Advance(float seconds)
    {
        if (Data is not { } data)
        {
            return;
        }

        for (var left = seconds; left > 0; left -= Time.MaxParticleDelta)
        {
            var step = Math.Min(left, Time.MaxParticleDelta);
            Fly(data, step);
            if (IsEmitting)
            {
                Release(data, step);
            }
        }

        CheckEnd();
    }

    /// <summary>Those that are over drop out, and the others keep their order: they must not flicker over one another.</summary>
    void Fly(ParticleData data, float seconds)
    {
        var kept = 0;
        var all = particles.AsSpan(0, Count);
        var slower = data.Drag > 0 ? MathF.Exp(-data.Drag * seconds) : 1;
        var fall = new Vector3(0, data.Gravity * seconds, 0);
        for (var i = 0; i < all.Length; i++)
        {
            ref var particle = ref all[i];
            particle.Age += particle.Aging * seconds;
            if (particle.Age >= 1)
            {
                continue;
            }

            particle.Velocity = (particle.Velocity * slower) + fall;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            if (kept != i)
            {
                all[kept] = particle;
            }

            kept++;
        }

        Count = kept;
    }

    void Release(ParticleData data, float seconds)
    {
        var before = time;
        time += seconds;
        if (time < 0)
        {
            return;
        }

        var due = BurstsWithin(data, before, time);
        owed += data.Rate * Math.Min(seconds, time);
        if (data.Loops && time >= data.Time)
        {
            // The rest of the step belongs to the next pass, with what bursts at its very start.
            time = data.Time > 0 ? time % data.Time : 0;
            due += BurstsWithin(data, 0, time);
        }

        due += (int)owed;
        owed -= (int)owed;
        if (EmissionEnabled)
        {
            Add(data, due, null);
        }

        IsEmitting = data.Loops || time < data.Time;
    }

    int BurstsWithin(ParticleData data, float from, float to)
    {
        var due = 0;
        for (var i = 0; i < data.Bursts.Count; i++)
        {
            var burst = data.Bursts[i];
            if (burst.Time >= from && burst.Time < to)
            {
                due += (int)MathF.Round(burst.Count.Draw(ref random));
            }
        }

        return due;
    }

    void Add(ParticleData data, int count, ParticleEmission? emission)
    {
        count = Math.Min(count, data.Limit - Count);
        if (count <= 0)
        {
            return;
        }

        if (particles.Length < Count + count)
        {
            Array.Resize(ref particles, Math.Min(data.Limit, Math.Max(Count + count, particles.Length * 2)));
        }

        if (emission?.Seed is { } seed)
        {
            random = new ParticleRandom(seed);
        }

        var place = FliesInWorld ? Object.WorldMatrix : Matrix4x4.Identity;
        for (var i = 0; i < count; i++)
        {
            particles[Count++] = Make(data, emission, place);
        }
    }

    Particle Make(ParticleData data, ParticleEmission? emission, in Matrix4x4 place)
    {
        var (start, direction) = PickStart(data);
        var position = Vector3.Transform(start, place);
        if (emission?.Position is { } wanted)
        {
            position = emission.AppliesShape ? wanted + Vector3.TransformNormal(start, place) : wanted;
        }

        var velocity = emission?.Velocity ?? Vector3.TransformNormal(direction * data.Speed.Draw(ref random), place);
        return new Particle
        {
            Position = position,
            Velocity = velocity,
            Aging = 1 / Math.Max(0.001f, emission?.Life ?? data.Life.Draw(ref random)),
            Size = emission?.Size ?? data.Scale.Draw(ref random),
            Angle = (emission?.Angle ?? data.Angle.Draw(ref random)) * (MathF.PI / 180),
            Spin = (emission?.Spin ?? data.Spin.Draw(ref random)) * (MathF.PI / 180),
            OwnColor = emission?.Color?.ToPremultiplied() ?? 0,
        };
    }

    (Vector3 Start, Vector3 Direction) PickStart(ParticleData data)
    {
        var (start, angle) = data.Shape switch
        {
            ParticleShape.Cone => (
                new Vector2(0, ((random.Next() * 2) - 1) * data.Size.Y),
                ((random.Next() * 2) - 1) * data.Spread * (MathF.PI / 180)
            ),
            ParticleShape.Box => ((new Vector2(random.Next(), random.Next()) - new Vector2(0.5f)) * data.Size, MathF.PI / 2),
            _ => (Vector2.Zero, random.Next() * MathF.Tau),
        };
        var (sin, cos) = MathF.SinCos(angle);
        if (data.Shape is ParticleShape.Circle or ParticleShape.Ring)
        {
            start = new Vector2(cos, sin) * data.Size * (data.Shape == ParticleShape.Ring ? 1 : MathF.Sqrt(random.Next()));
        }

        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, ShapeAngle * (MathF.PI / 180));
        return (Vector3.Transform(new Vector3(start * ShapeScale, 0), turn), Vector3.Transform(new Vector3(cos, sin, 0), turn));
    }
}
