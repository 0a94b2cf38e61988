namespace Veltrane.Client;

/// <summary>A placed piece of furniture, as the rules of interaction see it.</summary>
public interface IOfficeFurniture
{
    ZVMOfficeInteriorTemplet? m_Templet { get; }

    long m_uid { get; }

    /// <summary>None for a piece that does not move.</summary>
    IZVCAnimationActor? Actor { get; }

    /// <summary>Where a character stands to use it.</summary>
    SceneObject? GetInteractionPoint();

    bool HasInteractionTarget();
}
