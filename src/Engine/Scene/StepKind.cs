namespace Veltrane.Engine;

/// <summary>Which of a component's steps a list runs.</summary>
enum StepKind
{
    Frame,

    /// <summary>Animators, skeletons and particles that no owner steps by hand.</summary>
    Motion,
    Late,
}
