namespace Veltrane.Client;

/// <summary>Plays one movement, once.</summary>
public sealed class BTOfficePlaySingleSpineAnimation : BTOfficeActionBase
{
    public string AnimName = "";

    /// <summary>Plays it facing left.</summary>
    public bool bInvert;

    /// <summary>Replaces all that the character is about to do.</summary>
    public bool bNow;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        character.EnqueueSimpleAni(AnimName, bNow, bInvert);
        return true;
    }
}
