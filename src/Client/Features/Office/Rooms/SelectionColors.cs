namespace Veltrane.Client;

/// <summary>How the cells of a plane are shown while furniture is placed.</summary>
public readonly record struct SelectionColors(Color Empty, Color Select, Color Occupied, Color Prohibited);
