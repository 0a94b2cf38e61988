/*
 * Resolves Source to a scene object anew at each activation, then hands it with Weight to the
 * constraint on the same object and enables that. If either the source or the constraint is
 * missing, it only warns and leaves the constraint untouched.
 */
namespace Veltrane.Client;

/// <summary>At each activation gives the <see cref="ScaleConstraint"/> of its object a source that no layout can name.</summary>
public sealed class ZVC_FX_CONSTRAINT : Component
{
    public SourceType Source;
    public float Weight;

    public enum SourceType
    {
        Root,
        Parent,
        FrontCanvas,
        MidCanvas,
        MainCamera,
    }

    protected override void OnActivated()
    {
        // Root has no case of its own: it takes the default branch, as would a value outside the
        // enum.
        var source = Source switch
        {
            SourceType.Parent => Object.Parent,
            SourceType.FrontCanvas => ZVCUIManager.rectFrontCanvas,
            SourceType.MidCanvas => ZVCUIManager.rectMidCanvas,
            SourceType.MainCamera => EffectWorld.FindMainCamera()?.Object,
            _ => EffectWorld.RootOf(Object),
        };
        if (source == null)
        {
            EffectWorld.Warn(this, "Can not found sourceTransform.");
        }
        else if (GetComponent<ScaleConstraint>() is { } scaleConstraint)
        {
            (scaleConstraint.Source, scaleConstraint.Weight, scaleConstraint.Enabled) = (source, Weight, true);
        }
        else
        {
            EffectWorld.Warn(this, "Null Constraint.");
        }
    }
}
