namespace Veltrane.Client;

/// <summary>One movement, once.</summary>
public sealed class BTOfficePlaySingleSpineAnimation : BTOfficeActionBase
{
    public string AnimName = "";

    /// <summary>To the left.</summary>
    public bool bInvert;

    /// <summary>Instead of all that he is about to do.</summary>
    public bool bNow;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        character.EnqueueSimpleAni(AnimName, bNow, bInvert);
        return true;
    }
}
