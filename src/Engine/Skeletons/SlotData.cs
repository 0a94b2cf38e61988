namespace Veltrane.Engine;

/// <summary>A place for a picture on a bone.</summary>
sealed record SlotData(string Name, int Bone, Attachment? Setup);
