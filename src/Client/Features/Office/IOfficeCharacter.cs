using System.Numerics;

namespace Veltrane.Client;

/// <summary>A figure in a room, as the rules of interaction see it.</summary>
public interface IOfficeCharacter : IZVCAnimationActor
{
    int UnitID { get; }

    int SkinID { get; }

    /// <summary>It goes its own ways: the player neither holds it nor is about to.</summary>
    bool IsInStateAI { get; }

    /// <summary>Seconds until another character may approach it again.</summary>
    float m_fUnitInteractionCooltime { get; }

    IOfficeBuilding m_OfficeBuilding { get; }

    /// <summary>The rows of <see cref="ZVCOfficeUnitInteractionTemplet.GetInteractionTempletList"/> that need a second character.</summary>
    IReadOnlyList<ZVCOfficeUnitInteractionTemplet> UnitInteractionCache { get; }

    bool HasInteractionTarget();

    void RegisterInteraction(IOfficeFurniture furniture, ZVCOfficeFurnitureInteractionTemplet templet);

    /// <param name="actionPosition">Where it stands meanwhile, in the room.</param>
    void RegisterInteraction(
        ZVCOfficeUnitInteractionTemplet templet,
        IOfficeCharacter targetCharacter,
        bool IsMainActor,
        Vector3 actionPosition
    );
}
