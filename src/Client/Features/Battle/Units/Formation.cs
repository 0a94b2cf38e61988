namespace Veltrane.Client;

/// <summary>
/// Lets a melee be read. The simulation lets fighters stand in one another, all those who strike the same enemy at the same spot. Here
/// each in turn looks for the place near its own where it hides the others least, and they it. It never goes so far that a skill aimed
/// at what one sees would miss.
/// </summary>
public sealed class Formation
{
    const int CrowdBegins = 9;
    const int CrowdEnds = 5;

    const float MostAside = 140;
    const float AsideStep = 35;

    /// <summary>Further to the front, the rings at their feet would meet the cards.</summary>
    const float Front = -60;
    const float Back = 180;

    /// <summary>Room before and behind it, so that those who fight it find places near its row.</summary>
    const float BossDepth = 120;
    const float DepthStep = 60;

    /// <summary>Units per second.</summary>
    const float Speed = 400;

    /// <summary>Smaller gains are not worth a step, nor is another one so soon: people would fidget. Among few, each is seen.</summary>
    const float LeastGain = 0.6f;
    const float LeastGainInCrowd = 0.45f;
    const float RestSeconds = 0.5f;

    /// <summary>Width of a figure with arms and weapons, relative to its width in the simulation.</summary>
    const float Spread = 1.8f;
    const float FaceFrom = 0.55f;
    const float FaceCounts = 3;
    const float BarWidth = 120;
    const float BarHeight = 26;
    const float ShrinksWithDepth = 0.001f;
    const float BarCounts = 1;
    const float StrayCounts = 0.15f;
    const float WrongSide = 10;

    /// <summary>For each step of depth between a fighter and the enemy before him: a shot should fly at whom it hits.</summary>
    const float PastEnemyCounts = 0.6f;
    const float ArmsLength = 50;

    readonly List<Stand> stands = [];
    int turn;

    /// <summary>So many fight on foot that each has to say less. It stays one until few are left.</summary>
    public bool IsCrowd { get; private set; }

    public void Clear()
    {
        stands.Clear();
        IsCrowd = false;
    }

    /// <summary>Must be called in every frame: a unit that is not kept counts as gone.</summary>
    public void Keep(Stand stand)
    {
        stand.IsHere = true;
        if (stands.Contains(stand))
        {
            return;
        }

        stand.Goal = (0, stand.FixedDepth ?? (stand.IsBoss ? BossDepth : Back));
        if (!stand.IsBoss)
        {
            Choose(stand, leastGain: 0);
        }

        (stand.Aside, stand.Depth) = stand.Goal;
        stands.Add(stand);
    }

    public void Step(float seconds)
    {
        stands.RemoveAll(static stand => !stand.IsHere);
        var onFoot = 0;
        foreach (var stand in stands)
        {
            onFoot += stand.Flies ? 0 : 1;
            stand.IsHere = false;
            stand.Rest -= seconds;
            stand.Aside = Approach(stand.Aside, stand.Goal.Aside, Speed * seconds);
            stand.Depth = Approach(stand.Depth, stand.Goal.Depth, Speed * seconds);
        }

        IsCrowd = onFoot >= (IsCrowd ? CrowdEnds + 1 : CrowdBegins);
        if (stands.Count > 0 && stands[turn = (turn + 1) % stands.Count] is { IsBoss: false, Rest: <= 0 } next)
        {
            Choose(next, IsCrowd ? LeastGainInCrowd : LeastGain);
        }
    }

    static float Approach(float from, float to, float most) => from + Math.Clamp(to - from, -most, most);

    void Choose(Stand stand, float leastGain)
    {
        var best = stand.Goal;
        var least = CostOf(stand, best.Aside, best.Depth) - leastGain;
        for (var depth = Front; depth <= Back; depth += DepthStep)
        {
            for (var aside = -MostAside; aside <= MostAside; aside += AsideStep)
            {
                if (CostOf(stand, aside, depth) is var cost && cost < least)
                {
                    (best, least) = ((aside, depth), cost);
                }
            }
        }

        if (stand.Goal != best)
        {
            (stand.Goal, stand.Rest) = (best, RestSeconds);
        }
    }

    float CostOf(Stand stand, float aside, float depth)
    {
        var stray = aside / MostAside;
        var cost = StrayCounts * stray * stray;
        var (nearest, past) = (float.MaxValue, 0f);
        foreach (var other in stands)
        {
            if (ReferenceEquals(other, stand))
            {
                continue;
            }

            var apart = stand.X + aside - other.X - other.Goal.Aside;
            var reach = (stand.Width + other.Width) / 2 * Spread;
            if (other.IsTheirs != stand.IsTheirs)
            {
                // An opponent must stay on the same side, or the unit would strike with its back to the enemy.
                var before = stand.X - other.X;
                cost += apart * MathF.Sign(before) < Math.Min(Math.Abs(before), ArmsLength) ? WrongSide : 0;
                if (Math.Abs(before) < nearest)
                {
                    // Ships and flying units are above all rows, so no depth leads past them.
                    (nearest, past) = (Math.Abs(before), other.Flies ? 0 : Math.Abs(depth - other.Goal.Depth));
                }
            }

            apart = Math.Abs(apart);
            if (apart < reach)
            {
                cost +=
                    depth <= other.Goal.Depth
                        ? Hidden(stand, depth, other, other.Goal.Depth, apart, reach)
                        : Hidden(other, other.Goal.Depth, stand, depth, apart, reach);
            }

            var touches = apart < BarWidth && Math.Abs(BarOf(stand, depth) - BarOf(other, other.Goal.Depth)) < BarHeight;
            cost += touches ? BarCounts : 0;
        }

        return IsCrowd ? cost : cost + (PastEnemyCounts * past / DepthStep);
    }

    static float BarOf(Stand stand, float depth) => stand.Up + depth + (stand.BarAt * (1 - (depth * ShrinksWithDepth)));

    /// <summary>How much of the figure behind the nearer one covers; its face counts most. Depth is drawn as height.</summary>
    static float Hidden(Stand near, float nearDepth, Stand far, float farDepth, float apart, float reach)
    {
        var (feet, top) = (near.Up + nearDepth, near.Up + nearDepth + near.Height);
        var (farFeet, farTop) = (far.Up + farDepth, far.Up + farDepth + far.Height);
        var face = farFeet + (far.Height * FaceFrom);
        var body = Math.Max(0, Math.Min(top, farTop) - Math.Max(feet, farFeet)) / far.Height;
        var head = Math.Max(0, Math.Min(top, farTop) - Math.Max(feet, face)) / (farTop - face);
        return (1 - (apart / reach)) * (body + (FaceCounts * head));
    }
}
