namespace Veltrane.Packer;

/// <summary>What a piece does when the game plays that name.</summary>
readonly record struct FurnitureMovement(string Name, float Seconds);
