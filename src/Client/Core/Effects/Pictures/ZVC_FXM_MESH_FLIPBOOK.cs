/*
 * Finds the mesh renderers in Init, draws an index and shuffles a copy of the meshes in
 * SetRandomValue, and gives all targets the same mesh in OnExecute. Init must run before the other
 * two, because it fills targets and the copy. The draw is skipped while the module is disabled or
 * init is false.
 */
namespace Veltrane.Client;

/// <summary>Shows one mesh after another, or one picked for the run.</summary>
public sealed class ZVC_FXM_MESH_FLIPBOOK : ZVC_FXM_EVALUATER
{
    MeshRenderer[] targets = [];
    Mesh[] shuffleMeshs = [];
    int currentIndex;

    /// <summary>None: the one on the own object.</summary>
    public MeshRenderer? Target;
    public MeshRenderer?[] Targets = [];
    public bool UseMultiTargets;
    public bool RandomMesh;
    public bool ShuffleStart;
    public bool ShuffleArray;
    public Mesh[] Meshs = [];

    /// <summary>The place in the list over time.</summary>
    public Curve Frame = Rising;

    public override void Init()
    {
        Target = UseMultiTargets ? null : Target ?? GetComponent<MeshRenderer>();
        // An empty Meshs keeps init false, so no index is drawn for a list without entries.
        init = Validate(UseMultiTargets, Target, Targets, ValidTarget) && Meshs.Length > 0;
        targets = Choose(UseMultiTargets, Target, Targets);
        // A copy, so that shuffling leaves the order of Meshs alone; later changes to Meshs reach
        // it only through another Init.
        shuffleMeshs = ShuffleArray ? [.. Meshs] : [];
    }

    public override void SetRandomValue(bool _resimulate)
    {
        if (_resimulate && Enabled && init)
        {
            currentIndex = Random.Shared.Next(Meshs.Length);
            Shuffle(shuffleMeshs);
        }
    }

    protected override void OnExecute(bool _render)
    {
        // RandomMesh overrides both shuffle options. Otherwise the drawn index is passed on only
        // with ShuffleStart.
        var mesh = RandomMesh
            ? Meshs[currentIndex]
            : PickFrame(ShuffleArray ? shuffleMeshs : Meshs, Frame, ShuffleStart ? currentIndex : null);
        foreach (var target in targets)
        {
            target.Mesh = mesh;
        }
    }

    bool ValidTarget(MeshRenderer? t) =>
        t == null
            ? Refuse("MeshFilter not found :: " + Name)
            : t.Mesh is not null || Refuse("MeshFilter Mesh not found -> " + EffectWorld.Whereabouts(t));
}
