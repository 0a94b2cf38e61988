using System.Numerics;

namespace Veltrane.Client;

/// <summary>The base of modules that drive values of a shader for one target.</summary>
public abstract partial class MaterialModule : ZVC_FXM_EVALUATER
{
    /// <summary>Tells the types of the values.</summary>
    protected Shader? shader;

    public ZVC_FXM_PROPERTY[] Properties = [];

    /// <summary>The target is shown only during the module's time.</summary>
    public bool SyncRenderer = true;

    /// <summary>The curves of vector kinds add to what the value is already, at every step.</summary>
    public bool AdditiveCurve = true;

    protected abstract Drawable? Driven { get; }

    /// <summary>Where values are read and written.</summary>
    protected abstract PropertySet Values { get; }

    public override void SetRandomValue(bool _resimulate)
    {
        if (_resimulate && RandomValue && init)
        {
            ExecuteProperty(_random: true, _reset: false);
        }
    }

    /// <summary>The target looks as it does without the module, and what was added up in this run is forgotten.</summary>
    protected abstract void Restore();

    /// <summary>Makes the target show what was written.</summary>
    protected virtual void Publish() { }

    protected override void OnExecute(bool _render)
    {
        if (Driven is not { IsDestroyed: false } target)
        {
            return;
        }

        if (SyncRenderer)
        {
            target.Enabled = _render;
        }

        ExecuteProperty(_random: false, _reset: !_render);
    }

    protected override void OnDeactivated()
    {
        if (init)
        {
            Restore();
        }
    }

    /// <summary>Logs the error and returns false.</summary>
    protected bool Fail(string error)
    {
        EngineLog.Error(error + EffectWorld.Whereabouts(this));
        return false;
    }

    void ExecuteProperty(bool _random, bool _reset)
    {
        if (Properties.Length == 0)
        {
            return;
        }

        foreach (var property in Properties)
        {
            if (!property.Enable)
            {
                continue;
            }

            if (shader!.TypeOf(property.PropertyName) is not { } type)
            {
                property.Enable = Refuse("Property does not exist : " + property.PropertyName);
                continue;
            }

            if (_random && property.RandomValue)
            {
                property.Draw();
            }

            property.Enable = Write(property, type, _reset);
        }

        if (_reset)
        {
            Restore();
        }
        else
        {
            Publish();
        }
    }

    /// <summary>False where the shader's value is of another type.</summary>
    bool Write(ZVC_FXM_PROPERTY property, PropertyType type, bool reset)
    {
        var name = property.PropertyName;
        var (number, color) = (ComputeFloat(property, reset), ComputeColor(property));
        var wanted =
            number is not null ? PropertyType.Float
            : color is not null ? PropertyType.Color
            : property.Mode == PropertyMode.Texture ? PropertyType.Texture
            : PropertyType.Vector;
        if (wanted != (type == PropertyType.Range ? PropertyType.Float : type))
        {
            return Refuse($"{(number is null ? wanted : "Float 또는 Range")} 타입만 넣을 수 있습니다, ({name} : {type})");
        }

        switch (wanted)
        {
            case PropertyType.Float:
                Values.Set(name, number!.Value);
                break;
            case PropertyType.Color:
                Values.Set(name, color!.Value);
                break;
            case PropertyType.Texture:
                Values.Set(name, property.Texture ?? Texture.White);
                break;
            default:
                Values.Set(name, ComputeVector(property, reset));
                break;
        }

        return true;
    }
}
