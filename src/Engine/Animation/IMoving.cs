namespace Veltrane.Engine;

/// <summary>
/// Something that moves by itself as long as it is enabled. Its owner may switch it off and step it by hand instead.
/// </summary>
interface IMoving
{
    /// <summary>Lower ones move first: animators switch effects on, which shall start in the same frame.</summary>
    int MovingOrder { get; }

    void StepFrame();
}
