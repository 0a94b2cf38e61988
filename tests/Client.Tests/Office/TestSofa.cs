/*
 * Plays a seat of group SEAT whose interaction point lies at the given x, without an actor to
 * animate.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

sealed record TestSofa(float X) : IOfficeFurniture
{
    public ZVMOfficeInteriorTemplet? m_Templet { get; } = new() { InteractionGroupID = "SEAT" };

    /// <summary>
    /// The same number that a test writes into the floor map to mark the sofa's own cell.
    /// </summary>
    public long m_uid => 1;

    public IZVCAnimationActor? Actor => null;

    public SceneObject? GetInteractionPoint() => new() { LocalPosition = new Vector3(X, 0, 0) };

    public bool HasInteractionTarget() => false;
}
