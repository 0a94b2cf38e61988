using System.Numerics;

namespace Veltrane.Client;

// What he does with furniture, with others or by himself.
public partial class ZVCOfficeCharacter
{
    public bool IsInStateAI => true;

    public float m_fUnitInteractionCooltime => 0;

    public IReadOnlyList<ZVCOfficeUnitInteractionTemplet> UnitInteractionCache => [];

    /// <summary>What he does by himself.</summary>
    public IReadOnlyList<ZVCOfficeUnitInteractionTemplet> SoloInteractionCache => [];

    /// <summary>He is at it now, and not on his way.</summary>
    public bool PlayingInteractionAnimation { get; private set; }

    public void SetPlayingInteractionAnimation(bool value) => PlayingInteractionAnimation = value;

    public bool HasInteractionTarget() => false;

    /// <summary>Where he goes for it, in the room.</summary>
    public Vector3 GetInteractionPosition() => Object.LocalPosition;

    public void RegisterInteraction(IOfficeFurniture furniture, ZVCOfficeFurnitureInteractionTemplet templet) { }

    public void RegisterInteraction(
        ZVCOfficeUnitInteractionTemplet templet,
        IOfficeCharacter targetCharacter,
        bool IsMainActor,
        Vector3 actionPosition
    ) { }

    public void RegisterInteraction(ZVCOfficeUnitInteractionTemplet soloTemplet) { }

    public void UnregisterInteraction() { }

    public void ResetUnitInteractionCooltime() { }
}
