namespace Veltrane.Client;

/// <summary>Somebody who belongs to the house and not to the roster.</summary>
// TODO(ZVCOfficeCharacterNPC): figure, habits and voice
public class ZVCOfficeCharacterNPC : ZVCOfficeCharacter;
