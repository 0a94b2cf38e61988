using static Veltrane.Client.ZVCDiveManager;

namespace Veltrane.Client;

/// <summary>The colour of each kind of sector, on the board and beside its description.</summary>
public static class DiveSigns
{
    public static Color ColourOf(ZVM_DIVE_SECTOR_TYPE type) =>
        IsGauntletSectorType(type) ? Palette.Info
        : IsReimannSectorType(type) ? Palette.GradeSR
        : IsPoincareSectorType(type) ? Palette.TheirsText
        : IsEuclidSectorType(type) ? Palette.Good
        : IsBossSectorType(type) ? Palette.Harm
        : Palette.Foam;
}
