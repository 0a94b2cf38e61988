/*
 * Turns a property's mode into the number, color or vector that Write puts into the shader. Write
 * asks ComputeFloat and ComputeColor first; where both give null, every mode but Texture goes on
 * to ComputeVector, whose fallback reads a place in the world. Time modes keep their running phase
 * in the property's own Constants, so computing such a value also moves it on, and must happen
 * once per step.
 */
using System.Numerics;

namespace Veltrane.Client;

public abstract partial class MaterialModule
{
    const float PhaseRate = 0.1f;
    const float AngleLimit = 360;
    const float OffsetLimit = 10;

    /// <summary>
    /// Weights per component: 1 takes the new value, 0 keeps the held one, so an XY mode leaves Z
    /// and W as they were.
    /// </summary>
    static readonly Vector4 FirstHalf = new(1, 1, 0, 0);
    static readonly Vector4 SecondHalf = new(0, 0, 1, 1);

    /// <summary>Scale and offset of a cell, counted as one reads from the upper left. The offset's y grows upward.</summary>
    static Vector4 AnimateTextureSheet(int _count, int _scaleX, int _scaleY, float _tileX = 1, float _tileY = 1)
    {
        // Zero columns would make DivRem throw and zero rows would give an infinite scale. Callers
        // cut fractions off, so 0.5 columns also end here.
        if (_scaleX == 0 || _scaleY == 0)
        {
            return Vector4.Zero;
        }

        // Cell 5 of a 4 by 2 sheet is row 1, column 1: scale (0.25, 0.5), offset (0.25, 0). The
        // count is not wrapped: cell 8 gives row 2 and a y of -0.5.
        var (row, column) = Math.DivRem(_count, _scaleX);
        return new Vector4(_tileX / _scaleX, _tileY / _scaleY, (float)column / _scaleX, 1 - ((row + 1f) / _scaleY));
    }

    float AnimateTime(float _data, float _value, float _rate, float _limit)
    {
        // One limit at most is taken off per call, which keeps the phase in range only while a
        // single step is no longer than the limit. With limit 10, 9.95 plus a step of 0.1 becomes
        // 0.05.
        var phase = _data + (deltaTime * _rate * _value);
        return phase > _limit ? phase - _limit
            : phase < -_limit ? phase + _limit
            : phase;
    }

    /// <summary>Null for the kinds that are no number.</summary>
    float? ComputeFloat(ZVC_FXM_PROPERTY property, bool reset) =>
        property.Mode switch
        {
            PropertyMode.Constant
            or PropertyMode.Boolean
            or PropertyMode.Slider
            or PropertyMode.RGBAChannel
            or PropertyMode.UVChannel
            or PropertyMode.BlendMode => property.ConstantX,
            PropertyMode.Curve => Evaluate(property.CurveX) * property.ConstantX,
            PropertyMode.Deltatime => deltaTime,
            PropertyMode.TimeConstant => Advance(property, Vector4.UnitX, Vector4.One, AngleLimit, reset).X,
            _ => null,
        };

    Color? ComputeColor(ZVC_FXM_PROPERTY property) =>
        property.Mode switch
        {
            PropertyMode.Color => property.Color,
            PropertyMode.Gradient => Evaluate(property.Gradient),
            PropertyMode.HSV => Color.FromHsv(Evaluate(property.CurveX), Evaluate(property.CurveY), Evaluate(property.CurveZ)),
            _ => null,
        };

    Vector4 ComputeVector(ZVC_FXM_PROPERTY property, bool reset)
    {
        var held = Values.GetVector(property.PropertyName);
        var constants = property.Constants;
        var curves = new Vector4(
            Evaluate(property.CurveX),
            Evaluate(property.CurveY),
            Evaluate(property.CurveZ),
            Evaluate(property.CurveW)
        );
        // The length of the step plays no part here: a curve at 0.5 with constant 2 gives held + 1
        // in additive mode and 1 otherwise.
        var curved = (curves * constants) + (AdditiveCurve ? held : Vector4.Zero);
        // Sheet modes read the grid from Z and W, which leaves X for the cell index or, when
        // tiled, X and Y for the tiling.
        var (columns, rows) = ((int)constants.Z, (int)constants.W);
        return property.Mode switch
        {
            PropertyMode.Vector => constants,
            PropertyMode.VectorXY => Vector4.Lerp(held, constants, FirstHalf),
            PropertyMode.VectorZW => Vector4.Lerp(held, constants, SecondHalf),
            PropertyMode.VectorXYCurve => Vector4.Lerp(held, curved, FirstHalf),
            PropertyMode.VectorZWCurve => Vector4.Lerp(held, curved, SecondHalf),
            PropertyMode.SheetIndex => AnimateTextureSheet((int)constants.X, columns, rows),
            PropertyMode.SheetAnimation => AnimateTextureSheet((int)curves.X, columns, rows),
            PropertyMode.TiledSheetAnimation => AnimateTextureSheet((int)curves.X, columns, rows, constants.X, constants.Y),
            PropertyMode.TimeVector => held + Advance(property, Vector4.One, Vector4.One, OffsetLimit, reset),
            PropertyMode.TimeVectorXY => held + Advance(property, FirstHalf, Vector4.One, OffsetLimit, reset),
            PropertyMode.TimeVectorZW => held + Advance(property, SecondHalf, Vector4.One, OffsetLimit, reset),
            PropertyMode.TimeVectorXYCurve => held + Advance(property, FirstHalf, curves, OffsetLimit, reset),
            PropertyMode.TimeVectorZWCurve => held + Advance(property, SecondHalf, curves, OffsetLimit, reset),
            _ => ReadPlace(property),
        };
    }

    /// <summary>Moves on the phases that the mask names, and returns them; the others count as 0.</summary>
    Vector4 Advance(ZVC_FXM_PROPERTY property, Vector4 mask, Vector4 curves, float limit, bool reset)
    {
        var (phases, speeds) = (property.Constants, new Vector4(property.TimeX, property.TimeY, property.TimeZ, property.TimeW));
        for (var i = 0; i < 4; i++)
        {
            if (mask[i] > 0)
            {
                // A speed near zero clears the phase instead of holding it. Otherwise a speed of
                // 10 at curve 1 moves it by 1 per unit of deltaTime.
                phases[i] = reset || speeds[i].IsNearlyZero() ? 0 : AnimateTime(phases[i], speeds[i] * curves[i], PhaseRate, limit);
            }
        }

        // Stored before masking, so components outside the mask keep their constants although they
        // are returned as 0.
        property.Constants = phases;
        return phases * mask;
    }

    /// <summary>The source object's position, angles or scale in the world.</summary>
    static Vector4 ReadPlace(ZVC_FXM_PROPERTY property)
    {
        if (property.Transform is not { IsDestroyed: false } source)
        {
            LogOnce.Warning("Null Transform");
            return Vector4.Zero;
        }

        var value = property.Mode switch
        {
            PropertyMode.Position => source.Position,
            PropertyMode.Rotation => Angles.Of(source.Rotation),
            _ => source.WorldScale,
        };
        return new Vector4(value, 0);
    }
}
