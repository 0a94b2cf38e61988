using System.Numerics;

namespace Veltrane.Client;

/// <summary>One value of a shader that a material module drives.</summary>
[LayoutRecord]
public sealed class ZVC_FXM_PROPERTY
{
    static readonly Curve Flat = Curve.Constant(1);
    static readonly Gradient White = new(Color.White);

    /// <summary>Switched off for good when the shader's value is of another type.</summary>
    public bool Enable = true;
    public bool RandomValue;
    public PropertyMode Mode;
    public string PropertyName = "";

    /// <summary>The time kinds keep their running phases in these. Sheets: x is the cell or the tiling, z and w are columns and rows.</summary>
    public float ConstantX;
    public float ConstantY;
    public float ConstantZ;
    public float ConstantW;

    /// <summary>The first random value lies between x and y, the second between z and w.</summary>
    public float rndX;
    public float rndY;
    public float rndZ;
    public float rndW;

    /// <summary>Speeds of the time kinds: 1 advances a phase by a tenth each second.</summary>
    public float TimeX;
    public float TimeY;
    public float TimeZ;
    public float TimeW;
    public float rndTimeX;
    public float rndTimeY;
    public float rndTimeZ;
    public float rndTimeW;
    public Curve CurveX = Flat;
    public Curve CurveY = Flat;
    public Curve CurveZ = Flat;
    public Curve CurveW = Flat;
    public Color Color;

    /// <summary>Also where random colours come from.</summary>
    public Gradient Gradient = White;
    public SceneObject? Transform;
    public Texture? Texture;

    internal Vector4 Constants
    {
        get => new(ConstantX, ConstantY, ConstantZ, ConstantW);
        set => (ConstantX, ConstantY, ConstantZ, ConstantW) = (value.X, value.Y, value.Z, value.W);
    }

    internal void Draw()
    {
        var values = (EffectWorld.Between(rndX, rndY), EffectWorld.Between(rndZ, rndW));
        var speeds = (EffectWorld.Between(rndTimeX, rndTimeY), EffectWorld.Between(rndTimeZ, rndTimeW));
        switch (Mode)
        {
            case PropertyMode.Constant or PropertyMode.Curve:
                ConstantX = values.Item1;
                break;
            case PropertyMode.VectorXY or PropertyMode.VectorXYCurve:
                (ConstantX, ConstantY) = values;
                break;
            case PropertyMode.VectorZW or PropertyMode.VectorZWCurve:
                (ConstantZ, ConstantW) = values;
                break;
            case PropertyMode.Color:
                Color = Gradient.Evaluate(EffectWorld.Chance);
                break;
            case PropertyMode.TimeConstant:
                TimeX = speeds.Item1;
                break;
            case PropertyMode.TimeVectorXY or PropertyMode.TimeVectorXYCurve:
                (TimeX, TimeY) = Mode == PropertyMode.TimeVectorXY ? speeds : values;
                break;
            case PropertyMode.TimeVectorZW or PropertyMode.TimeVectorZWCurve:
                (TimeZ, TimeW) = speeds;
                break;
        }
    }
}
