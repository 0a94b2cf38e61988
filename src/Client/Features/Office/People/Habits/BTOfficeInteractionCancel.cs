namespace Veltrane.Client;

/// <summary>Gives up the interaction that the character had in mind.</summary>
public sealed class BTOfficeInteractionCancel : BTOfficeActionBase
{
    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        character.UnregisterInteraction();
        return true;
    }
}
