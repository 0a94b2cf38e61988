namespace Veltrane.LocalServer;

/// <summary>Something that a player has done and that missions may count.</summary>
/// <param name="Times">How often, or how much.</param>
/// <param name="Subject">The id of the item, unit, dungeon ... that it is about; 0 for none.</param>
public readonly record struct Deed(ZVM_MISSION_COND Kind, long Times, int Subject);
