namespace Veltrane.Client;

/// <summary>Whatever he had in mind, he does no longer.</summary>
public sealed class BTOfficeInteractionCancel : BTOfficeActionBase
{
    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        character.UnregisterInteraction();
        return true;
    }
}
