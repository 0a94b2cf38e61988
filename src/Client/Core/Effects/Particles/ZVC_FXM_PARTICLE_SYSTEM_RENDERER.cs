/*
 * Takes control of particle systems in Init by stopping them and turning off their own seeding and
 * self-start. SetRandomValue then gives them seeds for a resimulated run, and OnStart plays or
 * stops them as ActionType says. Init must have succeeded first, as the later steps rely on a list
 * without nulls.
 */
namespace Veltrane.Client;

/// <summary>Starts or stops particle systems at its start time, and seeds them for each run. They then run by themselves.</summary>
public sealed class ZVC_FXM_PARTICLE_SYSTEM_RENDERER : ZVC_FXM_EVALUATER
{
    public ActionMode ActionType;
    public SeedMode SeedType;
    public int[] Seed = [];
    public ParticleSystem?[] Targets = [];

    public override void Init()
    {
        init = Targets.Length > 0;
        foreach (var target in Targets)
        {
            if (target == null)
            {
                // Systems listed before the empty entry have already been stopped and changed by
                // now.
                init = Refuse($"Particle System(s) not found -> {Name} -> {EffectWorld.RootOf(Object).Name}");
                return;
            }

            target.Stop();
            (target.AutoSeed, target.PlaysAtOnce) = (false, false);
        }
    }

    public override void SetRandomValue(bool _resimulate)
    {
        // Seeding clears the particles, so it is kept to Play; the Continue kinds must leave
        // running systems as they are.
        if (!_resimulate || !init || ActionType != ActionMode.Play || SeedType == SeedMode.None)
        {
            return;
        }

        var shared = DrawSeed();
        foreach (var target in Targets)
        {
            // Emptied first, so that no particles of the old seed remain in the new run.
            target!.Stop(clear: true);
            target.Seed = (uint)(SeedType is SeedMode.RandomEach or SeedMode.CustomEach ? DrawSeed() : shared);
        }
    }

    /// <summary>
    /// The index must lie within Seed, as the list is not enlarged here.
    /// </summary>
    public void GenerateSeed(int _index) => Seed[_index] = GetRandomSeed();

    protected override void OnStart()
    {
        foreach (var target in Targets)
        {
            // PlayContinue skips a system that is emitting, and StopContinue one that is stopped.
            if (ActionType == ActionMode.Play || (ActionType == ActionMode.PlayContinue && !target!.IsEmitting))
            {
                target!.Play();
            }
            else if (ActionType == ActionMode.Stop || (ActionType == ActionMode.StopContinue && !target!.IsStopped))
            {
                target!.Stop();
            }
        }
    }

    static int GetRandomSeed() => Random.Shared.Next(-int.MaxValue, int.MaxValue);

    int DrawSeed()
    {
        if (SeedType is SeedMode.Random or SeedMode.RandomEach)
        {
            return GetRandomSeed();
        }

        if (Seed.Length > 0)
        {
            // Entries are drawn with repetition, so with CustomEach two systems can get the same
            // seed.
            return Seed[Random.Shared.Next(Seed.Length)];
        }

        LogOnce.Warning("Seed List is Empty, Force Set RandomSeed -> " + Name);
        return GetRandomSeed();
    }
}
