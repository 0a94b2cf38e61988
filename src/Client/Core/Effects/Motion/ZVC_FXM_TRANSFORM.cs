using System.Numerics;

namespace Veltrane.Client;

/// <summary>The base of modules that move, turn or scale objects by a curve times a factor, for all axes at once or for each.</summary>
public abstract class ZVC_FXM_TRANSFORM : ZVC_FXM_EVALUATER
{
    /// <summary>None: the own object.</summary>
    public SceneObject? Target;
    public SceneObject?[] Targets = [];
    public bool UseMultiTargets;

    /// <summary>Each of the targets has its own factors, in <see cref="RandomValues"/>.</summary>
    public bool UseMultiRandom;

    /// <summary>Off: only the curve and the factor of x count.</summary>
    public bool SeparateAxes;

    /// <summary>A note for whoever edits the curves; it changes nothing.</summary>
    public bool ExpandRange;
    public float FactorX = 1;
    public float FactorY = 1;
    public float FactorZ = 1;

    /// <summary>With <see cref="ZVC_FXM_EVALUATER.RandomValue"/> the factors are drawn from these ranges.</summary>
    public float minX;
    public float minY;
    public float minZ;
    public float maxX = 1;
    public float maxY = 1;
    public float maxZ = 1;
    public Curve CurveX = One;
    public Curve CurveY = One;
    public Curve CurveZ = One;
    public Vector3[] RandomValues = [];
    public DimensionMode Dimension;

    public override void Init()
    {
        Target ??= Object;
        init = UseMultiTargets ? CheckTargets() : Target != null || Refuse("Null Target.");
    }

    public override void SetRandomValue(bool _resimulate)
    {
        if (!RandomValue)
        {
            return;
        }

        if (UseMultiTargets && UseMultiRandom)
        {
            for (var i = 0; i < RandomValues.Length; i++)
            {
                RandomValues[i] = new Vector3(Draw(minX, maxX), Draw(minY, maxY), Draw(minZ, maxZ));
            }
        }
        else
        {
            (FactorX, FactorY, FactorZ) = (Draw(minX, maxX), Draw(minY, maxY), Draw(minZ, maxZ));
        }

        float Draw(float min, float max) => _resimulate ? EffectWorld.Between(min, max) : (min + max) / 2;
    }

    protected sealed override void OnExecute(bool _render)
    {
        var curves = new Vector3(Evaluate(CurveX), Evaluate(CurveY), Evaluate(CurveZ));
        var factors = new Vector3(FactorX, FactorY, FactorZ);
        if (!UseMultiTargets)
        {
            Apply(Target!, curves * factors);
            return;
        }

        for (var i = 0; i < Targets.Length; i++)
        {
            if (Targets[i] is { IsDestroyed: false } target)
            {
                Apply(target, curves * (UseMultiRandom && i < RandomValues.Length ? RandomValues[i] : factors));
            }
        }
    }

    /// <summary>The value is each axis' curve times its factor.</summary>
    protected abstract void Apply(SceneObject target, Vector3 value);

    /// <summary>A distance as a step in space: by axes, or along the way that the target looks.</summary>
    protected Vector3 Along(SceneObject target, Vector3 distance, bool flat)
    {
        if (SeparateAxes)
        {
            return flat ? distance with { Z = 0 } : distance;
        }

        return distance.X * (flat ? new Vector3(1, target.Right.Y, 0) : target.Forward with { Z = 1 });
    }

    bool CheckTargets()
    {
        if (Targets.Length == 0)
        {
            return Refuse("Empty Targets.");
        }

        if (RandomValue && UseMultiRandom && RandomValues.Length != Targets.Length)
        {
            RandomValues = new Vector3[Targets.Length];
        }

        var empty = Array.FindIndex(Targets, static target => target == null);
        return empty < 0 || Refuse($"Null Target. Index : {empty}");
    }
}
