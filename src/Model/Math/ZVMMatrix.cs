/*
 * Does the arithmetic of 4 by 4 matrices for points written as row vectors: rotations, view,
 * product, determinant, inverse and point transform. The sixteen fields are also read as one flat
 * run of floats through Elements, on which the scaling operators, Each, the product and the
 * determinant rely. Matrices are passed by value, so the caller's operands keep their numbers.
 * Methods with an out matrix both fill it and return it, so that calls can be nested. The inverse
 * is put together from products, traces and the determinant.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Veltrane.Model;

/// <summary>
/// A 4 by 4 matrix for row vectors: a point stands on the left, the translation in the fourth row, and a product
/// applies its left matrix first.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct ZVMMatrix
{
    const int Size = 4;

    /// <summary>
    /// The order of declaration is the order in memory, row by row. Elements and the index
    /// arithmetic depend on it, so moving, adding or retyping a field breaks them.
    /// </summary>
    public float _11,
        _12,
        _13,
        _14;
    public float _21,
        _22,
        _23,
        _24;
    public float _31,
        _32,
        _33,
        _34;
    public float _41,
        _42,
        _43,
        _44;

    /// <summary>
    /// Views the fields of this very struct, not a copy, so writing through the span changes the
    /// matrix: index 0 is _11, 4 is _21 and 15 is _44. The span must not outlive the variable it
    /// was taken from.
    /// </summary>
    [UnscopedRef]
    Span<float> Elements => MemoryMarshal.CreateSpan(ref _11, Size * Size);

    public static ZVMMatrix operator -(ZVMMatrix a) => a * -1;

    public static ZVMMatrix operator +(ZVMMatrix a, ZVMMatrix b) => Each(a, b, (left, right) => left + right);

    public static ZVMMatrix operator -(ZVMMatrix a, ZVMMatrix b) => Each(a, b, (left, right) => left - right);

    public static ZVMMatrix operator *(ZVMMatrix a, float b)
    {
        // The parameter is already a copy, so it can be scaled in place and returned.
        foreach (ref var element in a.Elements)
        {
            element *= b;
        }

        return a;
    }

    public static ZVMMatrix operator /(ZVMMatrix a, float b)
    {
        foreach (ref var element in a.Elements)
        {
            element /= b;
        }

        return a;
    }

    public static float ToRadian(float degree) => ZVMUtil.ZVMToRadian(degree);

    public static float ToDegree(float radian) => ZVMUtil.ZVMToDegree(radian);

    public static ZVMMatrix MatrixIdentity(out ZVMMatrix pOut) =>
        pOut = new()
        {
            _11 = 1,
            _22 = 1,
            _33 = 1,
            _44 = 1,
        };

    /// <summary>
    /// Angle is in radians, as in the other rotations; the row vector (0, 1, 0) turns into (0, cos,
    /// sin).
    /// </summary>
    public static ZVMMatrix MatrixRotationX(out ZVMMatrix pOut, float Angle)
    {
        var (sin, cos) = (ZVMMathf.SinRad(Angle), ZVMMathf.CosRad(Angle));
        return pOut = new()
        {
            _11 = 1,
            _22 = cos,
            _23 = sin,
            _32 = -sin,
            _33 = cos,
            _44 = 1,
        };
    }

    /// <summary>
    /// The row vector (0, 0, 1) turns into (sin, 0, cos).
    /// </summary>
    public static ZVMMatrix MatrixRotationY(out ZVMMatrix pOut, float Angle)
    {
        var (sin, cos) = (ZVMMathf.SinRad(Angle), ZVMMathf.CosRad(Angle));
        return pOut = new()
        {
            _11 = cos,
            _13 = -sin,
            _22 = 1,
            _31 = sin,
            _33 = cos,
            _44 = 1,
        };
    }

    /// <summary>
    /// The row vector (1, 0, 0) turns into (cos, sin, 0).
    /// </summary>
    public static ZVMMatrix MatrixRotationZ(out ZVMMatrix pOut, float Angle)
    {
        var (sin, cos) = (ZVMMathf.SinRad(Angle), ZVMMathf.CosRad(Angle));
        return pOut = new()
        {
            _11 = cos,
            _12 = sin,
            _21 = -sin,
            _22 = cos,
            _33 = 1,
            _44 = 1,
        };
    }

    public static ZVMMatrix MatrixRotationYawPitchRoll(out ZVMMatrix pout, float yaw, float pitch, float roll)
    {
        // The left factor acts first: roll about z, then pitch about x, then yaw about y. Swapping
        // factors gives a different rotation.
        MatrixMultiply(out pout, MatrixRotationZ(out _, roll), MatrixRotationX(out _, pitch));
        // pout can be operand and result at once, because the operand is copied before the callee
        // clears its out parameter.
        return MatrixMultiply(out pout, pout, MatrixRotationY(out _, yaw));
    }

    public static ZVMMatrix MatrixMultiply(out ZVMMatrix pOut, ZVMMatrix pM1, ZVMMatrix pM2)
    {
        pOut = default;
        var left = pM1.Elements;
        var right = pM2.Elements;
        var product = pOut.Elements;
        for (var i = 0; i < product.Length; i++)
        {
            // The index of the row's first element, not the row's number: for i = 6, row is 4 and
            // column 2, so elements 4 to 7 on the left meet 2, 6, 10 and 14 on the right.
            var row = i / Size * Size;
            var column = i % Size;
            product[i] =
                left[row] * right[column]
                + left[row + 1] * right[column + 4]
                + left[row + 2] * right[column + 8]
                + left[row + 3] * right[column + 12];
        }

        return pOut;
    }

    /// <summary>Left-handed.</summary>
    public static ZVMMatrix MatrixLookAtLH(out ZVMMatrix pOut, ZVMVector3 pEye, ZVMVector3 pAt, ZVMVector3 pUp)
    {
        // z runs from the eye to the target, x stands at right angles to up and z, and y follows
        // from these two unit axes without normalizing. The eye must differ from the target and up
        // must not be parallel to the view, or an axis has no direction.
        var z = pAt - pEye;
        z.Normalize();
        ZVMVector3.Vec3Cross(out var x, pUp, z);
        x.Normalize();
        ZVMVector3.Vec3Cross(out var y, z, x);
        return pOut = new()
        {
            _11 = x.x,
            _12 = y.x,
            _13 = z.x,
            _21 = x.y,
            _22 = y.y,
            _23 = z.y,
            _31 = x.z,
            _32 = y.z,
            _33 = z.z,
            _41 = -ZVMVector3.Vec3Dot(x, pEye),
            _42 = -ZVMVector3.Vec3Dot(y, pEye),
            _43 = -ZVMVector3.Vec3Dot(z, pEye),
            _44 = 1,
        };
    }

    public static float MatrixDeterminant(ZVMMatrix pM)
    {
        // Expansion by the upper and the lower two rows: six pairs of 2 by 2 determinants.
        var m = pM.Elements;
        // Index 0 starts the upper two rows and 8 the lower two. For the identity only the first
        // product is not 0, which gives 1 * 1 = 1.
        return Pair(m, 0, 0, 1) * Pair(m, 8, 2, 3)
            - Pair(m, 0, 0, 2) * Pair(m, 8, 1, 3)
            + Pair(m, 0, 0, 3) * Pair(m, 8, 1, 2)
            + Pair(m, 0, 1, 2) * Pair(m, 8, 0, 3)
            - Pair(m, 0, 1, 3) * Pair(m, 8, 0, 2)
            + Pair(m, 0, 2, 3) * Pair(m, 8, 0, 1);

        static float Pair(Span<float> m, int row, int left, int right) =>
            m[row + left] * m[row + Size + right] - m[row + right] * m[row + Size + left];
    }

    public static float MatrixTrace(ZVMMatrix pM) => pM._11 + pM._22 + pM._33 + pM._44;

    public static ZVMMatrix MatrixInverse(out ZVMMatrix pOut, float pDeterminant, ZVMMatrix pM) =>
        MatrixInverseTrace(out pOut, pDeterminant, pM);

    /// <summary>
    /// The inverse from the traces of the matrix's powers. The determinant is worked out here, whatever is given; 0
    /// yields elements that are no finite numbers.
    /// </summary>
    public static ZVMMatrix MatrixInverseTrace(out ZVMMatrix pOut, float pDeterminant, ZVMMatrix pM)
    {
        MatrixMultiply(out var square, pM, pM);
        MatrixMultiply(out var cube, square, pM);
        var (t1, t2, t3) = (MatrixTrace(pM), MatrixTrace(square), MatrixTrace(cube));
        // By the Cayley-Hamilton theorem, the inverse times the determinant is a sum of the
        // identity, the matrix, its square and its cube. For twice the identity the traces are 8,
        // 16 and 32, so the diagonal goes 32, -16, 16, 8, and 8 / 16 gives 0.5.
        var inverse = MatrixIdentity(out _) * ((t1 * -3 * t2 + t1 * t1 * t1 + t3 + t3) / 6);
        inverse += pM * ((t1 * t1 - t2) * -0.5f);
        inverse += square * t1;
        inverse -= cube;
        return pOut = inverse / MatrixDeterminant(pM);
    }

    /// <summary>
    /// Takes the point as (x, y, z, 1), so the fourth row shifts it. The fourth component is
    /// returned as it comes out, without dividing the others by it.
    /// </summary>
    public static ZVMVector4 Vec3Transform(out ZVMVector4 pOut, ZVMVector3 pV, ZVMMatrix pM) =>
        pOut = new(
            pV.x * pM._11 + pV.y * pM._21 + pV.z * pM._31 + pM._41,
            pV.x * pM._12 + pV.y * pM._22 + pV.z * pM._32 + pM._42,
            pV.x * pM._13 + pV.y * pM._23 + pV.z * pM._33 + pM._43,
            pV.x * pM._14 + pV.y * pM._24 + pV.z * pM._34 + pM._44
        );

    /// <summary>
    /// The results overwrite the copy of the left operand, which is then returned.
    /// </summary>
    static ZVMMatrix Each(ZVMMatrix a, ZVMMatrix b, Func<float, float, float> combine)
    {
        for (var i = 0; i < Size * Size; i++)
        {
            a.Elements[i] = combine(a.Elements[i], b.Elements[i]);
        }

        return a;
    }
}
