namespace Veltrane.Packer;

/// <param name="Folder">Where the current version lies.</param>
/// <param name="Written">How many of the files had to be made; the others were there.</param>
public sealed record PackResult(string Folder, int Files, int Written, IReadOnlyList<Finding> Findings);
