using System.Numerics;

namespace Veltrane.Client;

/// <summary>Lets a slider scale the unit of a preview.</summary>
public sealed class ZVC_FX_UNIT_SCALE_CTRL : Component
{
    /// <summary>None: the object named UNIT.</summary>
    public SceneObject? unitRoot;

    public void SetScaleFactor(float _scale)
    {
        if (unitRoot == null)
        {
            EngineLog.Warning("Null Unit.");
        }

        unitRoot?.LocalScale = new Vector3(_scale, _scale, 1);
    }

    protected override void OnFirstFrame() => unitRoot ??= World.Find("UNIT");
}
