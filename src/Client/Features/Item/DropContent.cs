/*
 * Sorts item sources into kinds, by which ItemSourceText.Of picks wording and shortcut.
 */
namespace Veltrane.Client;

/// <summary>Where items come from.</summary>
public enum DropContent
{
    Stage,
    Shop,
    WorldMapMission,
    Raid,
    Shadow,
    Dive,
    Fierce,
    RandomMoldBox,
    UnitDismiss,
    UnitExtract,
    Trim,
}
