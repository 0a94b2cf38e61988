/*
 * Plays an office character without a figure or AI, for tests of the manager's choices. Each
 * registration is written down as a short text, which the tests compare, and the same list decides
 * whether the clerk counts as busy.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

/// <summary>It can sit and wave, but not dance.</summary>
sealed class TestClerk(TestRoom room, int unitID, float x = 0) : IOfficeCharacter
{
    public List<string> Registered { get; } = [];

    public int UnitID => unitID;

    public int SkinID { get; init; }

    public bool IsInStateAI { get; init; } = true;

    public float m_fUnitInteractionCooltime { get; init; }

    public IOfficeBuilding m_OfficeBuilding => room;

    /// <summary>
    /// Worked out anew at each access from the loaded unit table, for this clerk's own IDs, with
    /// solo actions left out.
    /// </summary>
    public IReadOnlyList<ZVCOfficeUnitInteractionTemplet> UnitInteractionCache =>
        ZVCOfficeUnitInteractionTemplet.GetInteractionTempletList(this).FindAll(static row => !row.IsSoloAction);

    public Animator? Animator => null;

    public SceneObject? SDParent => null;

    public SceneObject Transform { get; } = new() { LocalPosition = new Vector3(x, 0, 0) };

    /// <summary>
    /// One registration makes him busy for good, as nothing here takes an entry out again.
    /// </summary>
    public bool HasInteractionTarget() => Registered.Count > 0;

    public void RegisterInteraction(IOfficeFurniture furniture, ZVCOfficeFurnitureInteractionTemplet templet) =>
        Registered.Add($"row {templet.IDX}");

    /// <summary>
    /// Notes just the x of the place, which is enough because clerks stand along that axis.
    /// </summary>
    public void RegisterInteraction(ZVCOfficeUnitInteractionTemplet templet, IOfficeCharacter other, bool isMain, Vector3 place) =>
        Registered.Add($"{(isMain ? "greets" : "answers")} {other.UnitID} at {place.X}");

    /// <summary>
    /// Refusing "dance" lets a test see rows dropped for a move the character lacks; the overload
    /// for eAnimation accepts any value.
    /// </summary>
    public bool CanPlaySpineAnimation(string name) => name != "dance";

    public bool CanPlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim) => true;

    public bool IsSpineAnimationFinished(ZVCASUIUnitIllust.eAnimation eAnim) => true;

    public bool IsSpineAnimationFinished(string name) => true;

    public Vector3 GetBonePosition(string name) => default;

    public void PlaySpineAnimation(string name, bool loop, float timeScale) { }

    public void PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim, bool loop, float timeScale, bool bDefaultAnim) { }

    public void PlayEmotion(string animName, float speed) { }
}
