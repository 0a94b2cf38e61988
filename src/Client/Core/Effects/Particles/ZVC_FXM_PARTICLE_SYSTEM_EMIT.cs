using System.Numerics;

namespace Veltrane.Client;

/// <summary>Lets particles go from where its own object is: in bursts, by time and by the way that it has moved.</summary>
public sealed partial class ZVC_FXM_PARTICLE_SYSTEM_EMIT : ZVC_FXM_EVALUATER
{
    float emissionTime;
    float mileage;
    Vector3 previousPos;

    public ParticleSystem[] Targets = [];
    public BurstInfo[] BurstSequence = [];

    /// <summary>Particles a second.</summary>
    public float RateOverTime;

    /// <summary>Emissions for each unit of the way.</summary>
    public float RateOverDistance;

    public override void Init() => (previousPos, init) = (Object.Position, true);

    public override void SetRandomValue(bool _resimulate)
    {
        if (!_resimulate)
        {
            return;
        }

        var seed = Random.Shared.Next();
        foreach (var target in Targets)
        {
            var action =
                target.GetComponent<ZVC_FX_PARTICLE_SYSTEM_STOP_ACTION>()
                ?? target.Object.AddComponent<ZVC_FX_PARTICLE_SYSTEM_STOP_ACTION>();
            (action.EnableReseed, action.Seed) = (true, seed);
        }
    }

    protected override void OnStart()
    {
        previousPos = Object.Position;
        Array.ForEach(BurstSequence, static burst => burst.Count = 0);
    }

    protected override void OnExecute(bool _render)
    {
        if (!_render || !IsRunning)
        {
            return;
        }

        EmitBurst();
        if (playbackTime > 0)
        {
            EmitRateOverTime();
            EmitRateOverDistance();
        }
    }

    void EmitBurst()
    {
        foreach (var burst in BurstSequence)
        {
            if (burst.Count > burst.Cycles || burst.StartTime + (burst.Interval * burst.Count) > playbackTime)
            {
                continue;
            }

            burst.Count++;
            if (EffectWorld.Chance <= burst.Probability)
            {
                Emit(Random.Shared.Next(burst.BurstCountMin, Math.Max(burst.BurstCountMin, burst.BurstCountMax)), Object.Position);
            }
        }
    }

    void EmitRateOverTime()
    {
        if (RateOverTime <= 0)
        {
            return;
        }

        var rate = 1 / RateOverTime;
        if (emissionTime > rate)
        {
            emissionTime -= rate;
            Emit(Math.Max(1, (int)MathF.Ceiling(deltaTime / rate)), Object.Position);
        }
        else
        {
            emissionTime += deltaTime;
        }
    }

    /// <summary>A long step is filled from the new place back towards the old one.</summary>
    void EmitRateOverDistance()
    {
        var place = Object.Position;
        mileage += Vector3.Distance(place, previousPos) * Math.Max(0, RateOverDistance);
        if (mileage > 1)
        {
            var step = (int)MathF.Ceiling(mileage * RateOverDistance);
            for (var i = 0; i < step; i++)
            {
                Emit(1, Vector3.Lerp(place, previousPos, (float)i / step));
            }

            mileage = 0;
        }

        previousPos = place;
    }

    [LayoutRecord]
    public sealed class BurstInfo
    {
        /// <summary>Seconds after the module's start.</summary>
        public float StartTime;
        public int BurstCountMin;

        /// <summary>Exclusive, unless it equals the minimum.</summary>
        public int BurstCountMax;

        /// <summary>Repeats after the first burst.</summary>
        public int Cycles;
        public float Interval;
        public float Probability = 1;

        /// <summary>When the last repeat is due.</summary>
        public float TotalTime => StartTime + (Interval * Cycles);

        /// <summary>Bursts of this run so far.</summary>
        internal int Count { get; set; }
    }
}
