/*
 * Lists the techniques that a cocktail row may name.
 */
namespace Veltrane.Model;

public enum ManufacturingTechnique
{
    /// <summary>
    /// The default value. It is a defined member, so ZVMEventBarTemplet.Validate accepts it.
    /// </summary>
    none,
    stir,
    shake,
}
