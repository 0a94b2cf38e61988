namespace Veltrane.Engine;

/// <summary>Marks what is loaded by bundle and name: a field of such a type holds "BUNDLE@ASSET" in a layout, and copies share it.</summary>
public interface IAsset;
